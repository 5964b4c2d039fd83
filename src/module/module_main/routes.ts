import type { TagCategory, UserTag } from '@common/bean/mainBeans';
import { lazyScreens } from '@common/navigation/lazyScreens';
import { flag, secret, text } from '@common/navigation/params';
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
    /** Its second page: `selectItems` are the chosen categories, `defultData` the user's goals so far. */
    tagScreen2: { selectItems: TagCategory[]; defultData: UserTag[] };
    /** Agreements that courses want signed. */
    myApply: {};
  }
}

const screen = lazyScreens(() => import('./screens'));

export const MainRoutes: RouteTable = {
  home: {
    // Most visits begin here, so its code is there from the start. It runs when the page opens.
    get screen() {
      return MainScreen;
    },
    path: 'home',
    title: '首页',
    gestureEnabled: false,
    params: { screen: text, params: secret },
    isPublic: true,
  },
  tagScreen: { screen: screen('TagScreen'), path: 'tag_screen', title: '标签', params: { isshowHeader: flag } },
  tagScreen2: {
    screen: screen('TagScreen2'),
    path: 'tag_screen2',
    title: '标签详情',
    params: { selectItems: secret, defultData: secret },
  },
  myApply: { screen: screen('MyApplyScreen'), path: 'myApply', title: '课程协议' },
  abc: {
    screen: screen('BookScreen'),
    path: 's/:id',
    title: 'Tolvery',
    gestureEnabled: false,
    params: { id: text },
    isPublic: true,
  },
};
