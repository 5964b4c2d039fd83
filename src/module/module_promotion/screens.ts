export { PromotionNowScreen } from './screen/PromotionNowScreen';
export { PromotionOrderDetailScreen } from './screen/PromotionOrderDetailScreen';
export { PromotionPicShareIsWeb } from './screen/PromotionPicShareIsWeb';
export { PromotionRecruitScreen } from './screen/PromotionRecruitScreen';
export { PromotionScreen } from './screen/PromotionScreen';
