import { TeacherInfoBean } from '@feature/teacher/bean/teacherRecords';

export interface Named {
  id: number;
  name: string;
}

/** A teacher whose lessons are paid by lesson hours. */
export class InviteTeacherBean extends TeacherInfoBean {
  /** The lesson hours that one lesson costs. */
  section_price = 0;
  grade: Named[] = [];
  course_classify: Named[] = [];
  subjects: Named[] = [];
}

/** The same as a row of a list. */
export class InviteTeacherItemBean {
  teacher_id = 0;
  avatar = '';
  teacher_name = '';
  /** May have several lines. */
  introduction = '';
  real_teach_age = 0;
  /** How often the teacher was booked. */
  invite = 0;
}

/** What teachers can be chosen by. */
export interface InviteTeacherOptionsBean {
  grades?: Named[];
  courseClassify?: { id: number; classify_name: string }[];
  subjects?: { id: number; sub_name: string }[];
}

/** A lesson that a teacher offers. */
export class InviteCourseBean {
  id = 0;
  teacher_id = 0;
  /** Its day, like 2027-01-31. */
  start_play_date = '';
  /** A `CourseTimeBean`. */
  timetable_id = 0;
  /** 1: live, else face to face. */
  type = 0;
  is_expired = 0;
  /** Who has booked it; 0 for nobody. */
  user_id = 0;
  confirm_at = 0;
  start_play = 0;
  end_play = 0;
}

/** A part of the teacher's day. */
export interface CourseTimeBean {
  id: number;
  time_name: string;
}

/** A week, from Monday on. */
export interface InviteCourseWeekBean {
  date?: string[];
  invite_course?: Partial<InviteCourseBean>[];
  course_time?: CourseTimeBean[];
}
