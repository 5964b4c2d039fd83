export { CouponAddScreen } from './screen/CouponAddScreen';
export { CouponGoodsScreen } from './screen/CouponGoodsScreen';
export { CouponListScreen } from './screen/CouponListScreen';
export { CouponUseRulesScreen } from './screen/CouponUseRulesScreen';
