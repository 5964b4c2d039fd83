export { ExchangeRecordScreen } from './screen/ExchangeRecordScreen';
export { IntegralEarnScreen } from './screen/IntegralEarnScreen';
export { IntegralMallScreen } from './screen/IntegralMallScreen';
export { IntegralRule } from './screen/IntegralRule';
export { IntegralScreen } from './screen/IntegralScreen';
export { IntegralSearchScreen } from './screen/IntegralSearchScreen';
export { IntergralGoodsScreen } from './screen/IntergralGoodsScreen';
