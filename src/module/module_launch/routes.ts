/*
 * Registers the launch page as a public one and types its route as taking no parameters.
 */
import { publicPages } from '@common/navigation/routes';
import { LaunchScreen } from './startScreen';

declare module '@common/navigation/routes' {
  interface RouteParams {
    launch: {};
  }
}

export const LaunchRoutes = publicPages({
  launch: { screen: LaunchScreen, path: 'launch', title: 'launch'.itn() },
});
