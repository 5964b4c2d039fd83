export { GoodsDetailScreen } from './screen/GoodsDetailScreen';
export { GoodsScreen } from './screen/GoodsScreen';
export { GoodsSearchScreen } from './screen/GoodsSearchScreen';
