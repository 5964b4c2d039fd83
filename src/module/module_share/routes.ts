import { lazyScreens } from '@common/navigation/lazyScreens';
import { flag, number, ownText } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** `shareUrl`, `shareTitle` and `abstract` stand on the poster; a clock-in challenge (`punchClock`) has its own. */
    share: { id?: number; shareUrl?: string; abstract?: string; shareTitle?: string; punchClock?: boolean };
  }
}

const screen = lazyScreens(() => import('./screens'));

export const ShareRoutes: RouteTable = {
  share: {
    screen: screen('ShareScreenContainter'),
    path: 'share',
    title: '生成海报',
    params: { id: number, shareUrl: ownText, abstract: ownText, shareTitle: ownText, punchClock: flag },
  },
};
