export { OrderDetailScreen } from './screen/OrderDetailScreen';
export { OrderListScreen } from './screen/OrderListScreen';
export { OrderLogisticsDetailScreen } from './screen/OrderLogisticsDetailScreen';
export { OrderRefundRecordScreen } from './screen/OrderRefundRecordScreen';
export {
  OrderCoursePackageRefundScreen,
  OrderPeriodPackageRefundScreen,
  OrderRefundScreen,
} from './screen/OrderRefundScreens';
export { OrderRefundSuccessScreen } from './screen/OrderRefundSuccessScreen';
