/*
 * Describes the `communicate` page to the navigation: its parameters, address, title and screen.
 * The screen comes through a dynamic import, so this table can be read without loading the
 * module's screens.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

/**
 * Merging into the shared interface is what makes `ScreenProps<'communicate'>` typed elsewhere.
 */
declare module '@common/navigation/routes' {
  interface RouteParams {
    /** What student and teacher have written about the one-to-one lesson `id`. */
    communicate: { id: number; teacher_id: number };
  }
}

const screen = lazyScreens(() => import('./screens'));

export const CommunicateRoutes: RouteTable = {
  communicate: {
    screen: screen('CommunicateScreen'),
    path: 'communicate',
    title: 'communicateRecord'.itn(),
    params: { id: number, teacher_id: number },
  },
};
