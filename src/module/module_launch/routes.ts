import { publicPages } from '@common/navigation/routes';
import { LaunchScreen } from './screen/LaunchScreen';

declare module '@common/navigation/routes' {
  interface RouteParams {
    launch: {};
  }
}

export const LaunchRoutes = publicPages({
  // Phones start here, so its code is there from the start.
  launch: { screen: LaunchScreen, path: 'launch', title: 'launch'.itn() },
});
