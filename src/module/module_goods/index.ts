/*
 * Adds the goods' texts and registers their row as 'goods_item'.
 */
import { goodsTexts } from './res/texts';
import { GoodsItem } from './view/GoodsItem';

export function GoodsModuleIndex() {
  addTranslations(goodsTexts);
  globalComponentManager.register('goods_item', GoodsItem);
}
