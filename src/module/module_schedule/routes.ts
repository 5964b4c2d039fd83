import type { RouteTable } from '@common/navigation/routes';
import type { ArrangeKind } from './api/ScheduleApi';

declare module '@common/navigation/routes' {
  interface RouteParams {
    schedule: {};
    /** What the student or the teacher thinks of a lesson; `id`: of the student's attendance. */
    scheduleComment: { id: number; role: 'student' | 'teacher'; type: ArrangeKind; title?: string };
    /** What the student and the teacher of a lesson write each other. */
    scheduleCommunicate: { id: number };
  }
}

export const ScheduleRoutes: RouteTable = {};
