import type { PageBean } from '@common/bean/commonBeans';
import { changing } from '@common/ground/ground';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import type { HourComment } from '@feature/teacher/bean/teacherRecords';
import type {
  InviteCourseWeekBean,
  InviteTeacherBean,
  InviteTeacherItemBean,
  InviteTeacherOptionsBean,
} from '../bean/inviteRecords';

type Id = number | string;

export interface InviteTeacherQuery {
  grade_id: Id;
  subjects_id: Id;
  course_classify_id: Id;
  /** In seconds; empty for any. */
  start_time: string;
  end_time: string;
  teacher_name: string;
}

interface Booking {
  invite_course_id: number;
  teacher_id: number;
  /** Null and an empty text where the school does not ask for them. */
  grade_id: Id | null;
  course_classify_id: Id;
  subject_id: Id;
}

/** Lessons that are paid by lesson hours. */
export class PeriodAppointmentApi {
  static getPeriodsTeacherOptions() {
    return Http.get<InviteTeacherOptionsBean>('api/app/inviteTeacher/extra');
  }

  static getSearchList(page: number, query: InviteTeacherQuery) {
    return Http.get<PageBean<Partial<InviteTeacherItemBean>>>('api/app/inviteTeacher', { limit: 20, page, ...query });
  }

  static getTeacherInfo(id: number) {
    return Http.get<{ inviteTeacher?: Partial<InviteTeacherBean> }>(path`api/app/teacher/${id}`);
  }

  /** `week`: from 0 for this one. */
  static getInviteCourse(week: number, teacher_id: number) {
    return Http.get<InviteCourseWeekBean>('api/app/inviteTeacher/getInviteCourseList', { week, teacher_id });
  }

  static getTeacherEvaluate(teacher_id: number) {
    return Http.post<{ inviteComment?: PageBean<HourComment> }>('api/app/teacher/comment', undefined, { teacher_id });
  }

  /** `error`: why the lesson is not booked. */
  static appointClass(booking: Booking) {
    return changing(Http.post<{ error?: string }>('api/app/inviteTeacher/inviteTeacherCourse', booking));
  }
}
