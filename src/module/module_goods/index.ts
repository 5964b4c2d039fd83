import type { Pictures } from '@common/res/globalImages';
import { goodsImages } from './res/images';
import { GoodsItem } from './view/GoodsItem';

declare module '@common/res/globalImages' {
  interface ImageTable extends Pictures<typeof goodsImages> {}
}

export function GoodsModuleIndex() {
  registerImages(goodsImages);
  globalComponentManager.register('goods_item', GoodsItem);
}
