/*
 * Describes three browser routes: the types of their parameters, and for each a path, a title, a
 * screen and the readers that parse its parameters. Types and readers are separate lists, so a new
 * parameter has to be added to both.
 */
import type { RoomTypeEnum } from '@common/enum/PlayEnums';
import { itnFormat } from '@common/i18n/translations';
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number, ownText } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

/**
 * Merges into the interface of the routes module. It exists for the compiler only; at run time the
 * table below counts.
 */
declare module '@common/navigation/routes' {
  interface RouteParams {
    video: { chapter_id: number; course_id: number; title?: string };
    livePlay: {
      course_id: number;
      chapter_id: number;
      period_id?: number;
      type?: RoomTypeEnum;
      arrange_id?: number;
      meeting_id?: number;
    };
    playMiddle: { chapter_id?: number; period_id?: number; arrange_id?: number | ''; course_id?: number };
  }
}

/**
 * The import sits in a function, so it runs only when called. The names used below must be exports
 * of that module.
 */
const screen = lazyScreens(() => import('./screens'));

/** Where lessons take place in a browser. They belong to no feature: every page with lessons leads here. */
export const PlayRoutes: RouteTable = {
  video: {
    screen: screen('VideoScreen'),
    path: 'video',
    title: itnFormat('video'),
    params: { chapter_id: number, course_id: number, title: ownText },
  },
  livePlay: {
    screen: screen('LivePlayScreen'),
    path: 'live_play',
    title: itnFormat('livePlay'),
    params: {
      course_id: number,
      chapter_id: number,
      period_id: number,
      type: number,
      arrange_id: number,
      meeting_id: number,
    },
  },
  playMiddle: {
    screen: screen('PlayMiddleScreen'),
    path: 'play_middle',
    title: itnFormat('playMiddle'),
    params: { chapter_id: number, period_id: number, arrange_id: number, course_id: number },
  },
};
