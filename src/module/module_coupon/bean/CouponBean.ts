import { YesOrNoExEnum } from '@common/enum/CommonEnums';
import { CouponStatusEnum } from '../enum/CouponEnums';

export class CouponBean {
  id = 0;
  /** A `DiscountTypeEnum`. */
  type = 0;
  /** In fen; of a rate the share that is paid, in ten-thousandths: 8500 reads 8.5折. */
  discounted_price = 0;
  /** From which order amount on it counts, in fen. */
  full_reduction = 0;
  dis_type = 0;
  scope_type = 0;
  valid_type = 0;
  /** In seconds, or ready to be shown. */
  valid_start = '';
  valid_end = '';
  /** How long it can be used once claimed. */
  valid_day = 0;
  /** Of the user's own coupons. */
  status = CouponStatusEnum.UNUSED;
  /** Of those that are offered: whether the user can claim it now. */
  is_can_get = YesOrNoExEnum.NO;
}
