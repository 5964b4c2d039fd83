/*
 * Joins one item of an order to the general `CouponRow`: it looks up the item's coupons in the
 * store, puts their state into words and sends a choice back together with the item's position.
 */
import { YesOrNoEnum } from '@common/enum/CommonEnums';
import { itemWords } from '@feature/coupon/store/couponWords';
import { observer } from 'mobx-react-lite';
import type { OrderItemBean } from '../../bean/ShopInfoBean';
import type { PayConfirmStore } from '../../store/PayConfirmStore';
import type { UsableCoupon } from '../../store/UsableCoupons';
import { CouponRow } from './CouponRow';

/**
 * The order of the checks matters: an order that takes no coupons says so even if one is recorded,
 * then a chosen coupon wins over the list. An undefined list leaves the text empty, so that "none"
 * is said only of a list that is known to be empty.
 */
function couponName({ checked_coupon }: OrderItemBean, use_coupon = YesOrNoEnum.NO, coupons?: UsableCoupon[]) {
  if (use_coupon !== YesOrNoEnum.YES) return 'noUse'.itn();
  if (checked_coupon.coupon_id) return itemWords(checked_coupon);
  if (!coupons) return '';
  return (coupons.length > 0 ? 'pleaseSelect' : 'noneUse').itn();
}

interface ItemCouponProps {
  store: PayConfirmStore;
  label: string;
  item: OrderItemBean;
  index: number;
}

/** The coupon of one item among several. */
export const ItemCoupon = observer(({ store, label, item, index }: ItemCouponProps) => {
  const coupons = store.coupons.of(item.id);
  return (
    <CouponRow
      hasArrow
      label={label}
      text={couponName(item, store.quote?.info.use_coupon, coupons)}
      coupons={coupons}
      onChoose={(id) => store.userCoupon(id, index)}
    />
  );
});
