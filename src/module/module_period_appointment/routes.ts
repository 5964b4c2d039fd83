/*
 * Declares the pages for booking lessons paid by lesson hours, once as types and once as a table.
 * The types fix which parameters a caller must pass; the table gives each page its screen, path,
 * title and the parameters it takes. The same names have to stand in both.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

/**
 * Merges into the shared `RouteParams`, so these names are known wherever routes are typed. A page
 * without parameters is given as an empty object.
 */
declare module '@common/navigation/routes' {
  interface RouteParams {
    /** The teachers whose lessons are paid by lesson hours. */
    periodAppointment: {};
    periodAppointmentSearch: {};
    PeriodsTeacherDetail: { teacher_id: number };
    /** Books a lesson. `section_price`: in lesson hours; `type`: 1 for a live one; its times in seconds. */
    periodsClassAction: {
      invite_course_id: number;
      teacher_id: number;
      section_price: number;
      type: number;
      start_play: number;
      end_play: number;
    };
    appointSuccess: { teacher_id: number };
  }
}

/**
 * The dynamic import keeps the screens out of the start of the app; they are named by text below,
 * so a renamed export must be changed there too.
 */
const screen = lazyScreens(() => import('./screens'));

/**
 * Three pages are marked `isPublic`; the one that books and the one that follows a booking are
 * not. Each parameter is listed with `number`, in line with its type above.
 */
export const PeriodAppointmentRoutes: RouteTable = {
  periodAppointment: {
    screen: screen('PeriodAppointmentScreen'),
    path: 'period_appointment',
    title: 'period_appointment'.itn(),
    isPublic: true,
  },
  periodAppointmentSearch: {
    screen: screen('PeriodAppointmentSearchScreen'),
    path: 'period_appointment_search',
    title: 'period_appointment_search'.itn(),
    isPublic: true,
  },
  PeriodsTeacherDetail: {
    screen: screen('PeriodsTeacherDetailScreen'),
    path: 'periods_teacher_detail',
    title: 'periods_teacher_detail'.itn(),
    params: { teacher_id: number },
    isPublic: true,
  },
  periodsClassAction: {
    screen: screen('PeriodClassActionScreen'),
    path: 'periods_class_action',
    title: 'periods_class_action'.itn(),
    params: {
      invite_course_id: number,
      teacher_id: number,
      section_price: number,
      type: number,
      start_play: number,
      end_play: number,
    },
  },
  appointSuccess: {
    screen: screen('AppointSuccessScreen'),
    path: 'appoint_success',
    title: 'appoint_success'.itn(),
    params: { teacher_id: number },
  },
};
