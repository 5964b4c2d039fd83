/*
 * Declares the two library pages with their addresses, titles and parameters, and imports their
 * code through a function instead of at the start.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number } from '@common/navigation/params';
import { publicPages } from '@common/navigation/routes';

/**
 * Merged into the shared interface, so that the compiler knows which parameters belong to each of
 * these pages.
 */
declare module '@common/navigation/routes' {
  interface RouteParams {
    library: {};
    libraryDetail: { id: number };
  }
}

const screen = lazyScreens(() => import('./screens'));

export const LibraryRoutes = publicPages({
  library: { screen: screen('LibraryScreenContainter'), path: 'library', title: 'library'.itn() },
  libraryDetail: {
    screen: screen('LibraryDetailScreenContainter'),
    path: 'library_detail',
    title: 'library_detail'.itn(),
    params: { id: number },
  },
});
