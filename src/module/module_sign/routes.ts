/*
 * Registers the sign page, which takes no parameters, and leaves the import of its screens to
 * lazyScreens as a function.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    sign: {};
  }
}

const screen = lazyScreens(() => import('./screens'));

export const SignRoutes: RouteTable = {
  sign: { screen: screen('SignScreen'), path: 'sign', title: 'sign'.itn() },
};
