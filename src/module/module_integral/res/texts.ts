/**
 * Holds a Chinese title for each points route, under the route's own name.
 */
export const integralTexts = {
  zh: {
    integral: '我的积分',
    integralMall: '积分商城',
    integralEarn: '积分赚取',
    exchangeRecord: '兑换记录',
    integralGoods: '积分商品',
    integralSearch: '搜索',
    integralRule: '积分规则',
  },
};
