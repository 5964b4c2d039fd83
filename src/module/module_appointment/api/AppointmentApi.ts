import type { PageBean } from '@common/bean/commonBeans';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import type { AppointmentItem } from '@feature/appointment_record/view/AppointmentItem';
import type { ComponentProps } from 'react';
import type {
  BookingInfo,
  LessonSlot,
  TeacherAttribute,
  TeacherItemBean,
  TeacherLevel,
} from '../bean/appointmentRecords';

export interface TeacherQuery {
  teacher_name: string;
  start_time: string;
  end_time: string;
  level_id: number | string;
  /** Ids with commas between them. */
  attr_val_id: string;
}

/** One-to-one lessons, which are booked one by one. Where an envelope can come back, the school refused. */
export class AppointmentApi {
  /** What teachers can be chosen by. */
  static getOtoCourseOptions() {
    return Http.get<{ otoTeacherLevel?: TeacherLevel[]; attrList?: TeacherAttribute[] }>('api/app/otoCourseOptions');
  }

  static getSearchList(page: number, query: TeacherQuery) {
    const asked = { limit: 20, page, ...query };
    return Http.get<PageBean<ComponentProps<typeof AppointmentItem>['data']>>('api/app/otoCourse', asked);
  }

  static getTeacher(id: number) {
    return Http.get<{ teacher?: Partial<TeacherItemBean> }>(path`api/app/teacher/${id}`);
  }

  /** The lessons of a day, from 1 for Monday; `is_next`: 1 for that of next week. */
  static getTeacherInvite(day: { teacher_id: number; week_day: number; is_next: 0 | 1 }) {
    return Http.post<{ otoCourseList?: Partial<LessonSlot>[] }>('api/app/teacher/invite', day);
  }

  static getInviteConfirm(oto_course_id: number) {
    return Http.post<BookingInfo>('api/app/oto/inviteConfirm', { oto_course_id });
  }
}
