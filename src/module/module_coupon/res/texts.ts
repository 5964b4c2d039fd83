/**
 * Chinese coupon texts by key, read as in `'coupon'.itn()`.
 */
export const couponTexts = {
  zh: {
    coupon: '优惠券',
    couponGoods: '优惠券商品',
    couponUseRules: '使用协议',
  },
};
