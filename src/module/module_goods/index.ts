import { GoodsItem } from './view/GoodsItem';

export function GoodsModuleIndex() {
  globalComponentManager.register('goods_item', GoodsItem);
}
