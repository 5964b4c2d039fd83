/*
 * Sends the user from a coupon to where it can be spent, or says that it can't be used.
 */
import type { CouponBean } from '../bean/CouponBean';
import { CouponScopTypeEnum, CouponStatusEnum, CouponTypeEnum } from '../enum/CouponEnums';

const lists: Record<number, string> = {
  [CouponTypeEnum.COURSE]: 'courseList',
  [CouponTypeEnum.GOODS]: 'goods',
  [CouponTypeEnum.OTO]: 'appointment',
  [CouponTypeEnum.CLASSES]: 'classes',
};

/** Shows what the user's coupon can be spent on. */
export function openCouponGoods({ id, status, dis_type, scope_type }: CouponBean) {
  if (status === CouponStatusEnum.USED || status === CouponStatusEnum.EXPIRE) return showToast('优惠券不可用');
  // Any narrower scope needs the coupon's own list of goods.
  if (scope_type !== CouponScopTypeEnum.ALL) return globalRouter.push('couponGoods', { type: dis_type, id });
  // A kind without a list, such as `LIBRARY`, opens nothing.
  if (lists[dis_type]) globalRouter.open(lists[dis_type]);
}
