/*
 * Declares the three booking pages twice over: their parameters for the type checker, and the
 * table with screen, path and title that navigation uses. All three are marked public.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** The teachers of one-to-one lessons. */
    appointment: {};
    appointment_search: {};
    /** When the teacher `id` can be booked. */
    appointment_plan: { id: number };
  }
}

/**
 * The import stands in a function, so the screens are loaded on demand and not together with this
 * table.
 */
const screen = lazyScreens(() => import('./screens'));

export const AppointmentRoutes: RouteTable = {
  appointment: { screen: screen('AppointmentScreen'), path: 'oto', title: 'appointment'.itn(), isPublic: true },
  appointment_search: {
    screen: screen('AppointmentSearchScreen'),
    path: 'appointment_search',
    title: 'search'.itn(),
    isPublic: true,
  },
  appointment_plan: {
    screen: screen('AppointmentPlanScreen'),
    path: 'appointment_plan',
    title: 'appointment_detail'.itn(),
    params: { id: number },
    isPublic: true,
  },
};
