/*
 * Registers the public page for choosing a school, with its path, title and `source` parameter.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { type ParamKind, text } from '@common/navigation/params';
import { publicPages } from '@common/navigation/routes';

type Source = 'register' | 'select';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** "register": a new user says which school to register with. */
    campus: { source?: Source };
  }
}

/**
 * The screens are imported through a function, so loading the routes does not by itself load them.
 */
const screen = lazyScreens(() => import('./screens'));

export const CampusRoutes = publicPages({
  campus: {
    screen: screen('CampusScreen'),
    path: 'campus',
    title: 'campus'.itn(),
    params: { source: text as ParamKind<Source> },
  },
});
