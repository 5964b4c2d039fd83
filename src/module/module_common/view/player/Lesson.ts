import type { RoomTypeEnum } from '@common/enum/PlayEnums';

/** What a launch reads of a lesson, whichever list it stands in. */
export interface Lesson {
  id: number;
  course_type?: number;
  course_basis_id?: number;
  course_id?: number;
  periods_id?: number;
  period_id?: number;
  periods_title?: string;
  play_type?: number;
  live_status?: number;
  content?: string;
  type?: number;
  arrange_id?: number;
  min_class?: number;
  min_play_type?: number;
  appRoom?: AppRoom;
}

/** And of the course that the lesson belongs to. */
export interface LessonCourse {
  course_type: number;
  course_id?: number;
  id?: number;
}

/** Which room of a lesson is asked for in a browser. */
export interface RoomQuery {
  type?: RoomTypeEnum;
  arrange_id?: number;
  meeting_id?: number;
}

/** The numbers by which the phone app asks for a lesson's room, where a browser asks by others. */
export interface AppRoom {
  chapter_id: number;
  period_id?: number;
  arrange_id: number;
}

/** Of a lesson with two teachers: the hall, or the group with the second one. */
export type RoomSize = '' | 'small' | 'big';
