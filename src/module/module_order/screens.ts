export { OrderDetailScreen } from './screen/OrderDetailScreen';
export { OrderListScreen } from './screen/OrderListScreen';
export { OrderLogisticsDetailScreen } from './screen/OrderLogisticsDetailScreen';
