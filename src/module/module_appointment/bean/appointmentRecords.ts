import { AppointmentSexEnum } from '@feature/appointment_record/enum/AppointmentEnums';

/** A teacher as the page with the slots shows them. */
export class TeacherItemBean {
  id = 0;
  teacher_name = '';
  avatar = '';
  sex = AppointmentSexEnum.MALE;
  /** Years of teaching. */
  teach_age = 0;
}

export enum InviteStatus {
  /** Free as well. */
  OPEN = -1,
  FREE = 0,
  FULL = 1,
  /** By the user. */
  BOOKED = 2,
  EXPIRED = 3,
}

/** A lesson that a teacher offers. */
export class LessonSlot {
  /** Also its number as a product. */
  oto_course_id = 0;
  start_play = 0;
  invite_status = InviteStatus.FREE;
}

/** What the school says of a slot before it is booked. */
export interface BookingInfo {
  teacher_name?: string;
  /** Only the number 0 is free. */
  section_price?: number | string;
}

/** Something that teachers can be chosen by, such as the grade. */
export interface TeacherAttribute {
  attr_name: string;
  child?: { attr_val_id: number | string; attr_val_name: string }[];
}

export interface TeacherLevel {
  level_id: number | string;
  level_name: string;
}
