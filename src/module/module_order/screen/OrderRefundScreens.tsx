import type { ScreenProps } from '@common/navigation/routes';
import { RefundForm } from '../view/refund/RefundForm';

type Screen = ScreenProps<'orderRefund'>;

/** Gives back each thing as a whole, with the freight. */
export const OrderRefundScreen = (screen: Screen) => <RefundForm kind="order" screen={screen} />;

export const OrderCoursePackageRefundScreen = (screen: Screen) => <RefundForm kind="coursePackage" screen={screen} />;

/** Gives back lesson hours. */
export const OrderPeriodPackageRefundScreen = (screen: Screen) => <RefundForm kind="periodPackage" screen={screen} />;
