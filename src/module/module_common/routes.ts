import { isWebAddress } from '@common/helper/link/openLink';
import { itnFormat } from '@common/i18n/translations';
import { lazyScreens } from '@common/navigation/lazyScreens';
import { flag, number, ownRecord, ownText, type ParamKind, secret, text } from '@common/navigation/params';
import type { RouteParams, RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** Reports a comment; `type` says what kind of thing it is about. */
    tip: { id: number; type: number };
    web: {
      uri: string;
      title?: string;
      /** What the page finds in its storage, for the customer service's chat. */
      jsremarkKey?: string;
      /** Offers the page as a lesson's file to keep, with its course, class and kind; the phone spells that so. */
      needDownload?: boolean;
      id?: number;
      className?: string;
      warkType?: number;
    };
    videoPlay: { url: string };
    /** Pictures to look at closely; `index` is the one to begin with. */
    bigImage: { images: { url: string }[]; index?: number };
  }
}

type Pictures = RouteParams['bigImage']['images'];

/** Those that a text carries in itself are too long to keep. */
const pictures: ParamKind<Pictures> = {
  ...ownRecord<Pictures>(),
  write: (images) => ownRecord<Pictures>().write(images.filter(({ url }) => isWebAddress(url))),
};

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
    params: { url: ownText },
  },
  // It has no address: links could lead to any other site.
  web: {
    screen: screen('WebViewScreen'),
    params: {
      uri: secret,
      title: text,
      jsremarkKey: secret,
      needDownload: flag,
      id: number,
      className: text,
      warkType: number,
    },
  },
  bigImage: {
    screen: screen('BigImageScreen'),
    path: 'big_image',
    title: itnFormat('watchImage'),
    params: { images: pictures, index: number },
  },
};
