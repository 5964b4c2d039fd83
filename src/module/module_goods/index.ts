import { goodsImages } from './res/images';
import { GoodsItem } from './view/GoodsItem';

export function GoodsModuleIndex() {
  registerImages(goodsImages);
  globalComponentManager.register('goods_item', GoodsItem);
}
