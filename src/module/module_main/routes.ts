import { lazyScreens } from '@common/navigation/lazyScreens';
import { secret, text } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';
import { MainScreen } from './screen/MainScreen';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** `screen`: the tab to show, with its own parameters in `params`. */
    home: { screen?: string; params?: object };
    /** A short link, as in text messages. */
    abc: { id: string };
    /** The choice of exam goals. */
    tagScreen: { isshowHeader?: boolean };
    /** Agreements that courses want signed. */
    myApply: {};
  }
}

const screen = lazyScreens(() => import('./screens'));

export const MainRoutes: RouteTable = {
  home: {
    // Most visits begin here, so its code is there from the start.
    screen: MainScreen,
    path: 'home',
    title: '首页',
    gestureEnabled: false,
    params: { screen: text, params: secret },
  },
  myApply: { screen: screen('MyApplyScreen'), path: 'myApply', title: '课程协议' },
  abc: { screen: screen('BookScreen'), path: 's/:id', title: 'Tolvery', gestureEnabled: false, params: { id: text } },
};
