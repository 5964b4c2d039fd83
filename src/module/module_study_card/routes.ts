/*
 * Declares the study card pages: their parameters for the type checker, and their paths, titles
 * and screens for the router.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { secret, text } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

/**
 * Merged into the shared `RouteParams`, so a page name here must match its key in
 * `StudyCardRoutes`.
 */
declare module '@common/navigation/routes' {
  interface RouteParams {
    studyCardList: {};
    /** A card's number and its password. */
    studyCardExchange: { card?: string; psw?: string };
  }
}

/**
 * The screens are loaded through a dynamic import, by the names that `screens.ts` exports.
 */
const screen = lazyScreens(() => import('./screens'));

export const StudyCardRoutes: RouteTable = {
  studyCardList: { screen: screen('StudyCardListScreen'), path: 'study_card_list', title: 'studyCard'.itn() },
  studyCardExchange: {
    screen: screen('SudtyCardExchangeScreen'),
    path: 'study_card_exchange',
    title: 'studyCardExchange'.itn(),
    params: { card: text, psw: secret },
  },
};
