/**
 * Chinese titles of the goods pages, looked up by key.
 */
export const goodsTexts = { zh: { goods: '实体商城', goods_detail: '商品详情' } };
