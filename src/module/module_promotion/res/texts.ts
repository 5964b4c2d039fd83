/**
 * Chinese titles, under the keys that routes and screens pass to `itn()`.
 */
export const promotionTexts = {
  zh: {
    promotionCenter: '推广中心',
    promotionGoods: '推广商品',
    PromotionOrderDetail: '订单明细',
    PromotionNow: '立即推广',
    PromotionPicShareIsWeb: '推广商品',
  },
};
