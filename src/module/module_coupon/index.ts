/*
 * Registers the coupon texts and makes `CouponItem` available by name.
 */
import { couponTexts } from './res/texts';
import { CouponItem } from './view/CouponItem';

export function CouponModuleIndex() {
  addTranslations(couponTexts);
  globalComponentManager.register('CouponItem', CouponItem);
}
