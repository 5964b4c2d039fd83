/*
 * Lists what the coupon in the route's parameters can be spent on; a missing `id` or `type` is
 * passed on as 0.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { HeaderView } from '@common/view/header/HeaderView';
import { CouponGoodsList } from '../view/CouponGoodsList';

export function CouponGoodsScreen(screen: ScreenProps<'couponGoods'>) {
  const { id = 0, type = 0 } = globalRouter.getParams(screen);
  return wrapWithSafe(
    <>
      <HeaderView title={'couponGoods'.itn()} />
      <CouponGoodsList isAfterCoupon id={id} type={type} />
    </>,
  );
}
