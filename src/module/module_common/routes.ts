import { itnFormat } from '@common/i18n/translations';
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number, text } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** Reports a comment; `type` says what kind of thing it is about. */
    tip: { id: number; type: number };
    /** `jsremarkKey`: what the page finds in its storage, for the customer service's chat. */
    web: { uri: string; title?: string; jsremarkKey?: string };
    videoPlay: { url: string };
    /** Pictures to look at closely; `index` is the one to begin with. */
    bigImage: { images: { url: string }[]; index?: number };
  }
}

const screen = lazyScreens(() => import('./screens'));

/** Pages that every feature opens. */
export const CommonRoutes: RouteTable = {
  tip: {
    screen: screen('TipScreen'),
    path: 'tip',
    title: itnFormat('commentToReport'),
    params: { id: number, type: number },
  },
  videoPlay: {
    screen: screen('VideoPlayScreen'),
    path: 'video_play',
    title: itnFormat('videoPlay'),
    params: { url: text },
  },
};
