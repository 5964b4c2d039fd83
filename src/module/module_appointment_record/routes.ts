import { lazyScreens } from '@common/navigation/lazyScreens';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    appointmentRecordList: {};
  }
}

const screen = lazyScreens(() => import('./screens'));

export const AppointmentRecordRoutes: RouteTable = {
  appointmentRecordList: {
    screen: screen('AppointmentRecordListScreen'),
    path: 'appointment_record_list',
    title: 'appointmentRecord'.itn(),
  },
};
