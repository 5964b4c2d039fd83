import { lazyScreens } from '@common/navigation/lazyScreens';
import { number, text } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    schedule: {};
    /**
     * What the student or the teacher thinks of a lesson: the `role` is 'student' or 'teacher', `id` the number of the
     * student's attendance, and `type` 2 for lessons of classes, else 1.
     */
    scheduleComment: { id: number; role: string; type: number; title?: string };
    /** What the student and the teacher write each other about the lesson `id`. */
    scheduleCommunicate: { id: number };
  }
}

const screen = lazyScreens(() => import('./screens'));

export const ScheduleRoutes: RouteTable = {
  schedule: { screen: screen('ScheduleScreen'), path: 'schedule', title: 'schedule'.itn() },
  scheduleComment: {
    screen: screen('ScheduleCommentScreen'),
    path: 'schedule_comment',
    title: 'scheduleComment'.itn(),
    params: { id: number, role: text, type: number, title: text },
  },
  scheduleCommunicate: {
    screen: screen('ScheduleCommunicateScreen'),
    path: 'schedule_communicate',
    title: 'communicateRecord'.itn(),
    params: { id: number },
  },
};
