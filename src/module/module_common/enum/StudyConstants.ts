export { CourseDetailStatusEnum as CourseStatusEnum } from './CourseStatus';

/** The lists of bought courses. */
export const MY_STUDY_COURSE_TYPE_OPEN = 0;
export const MY_STUDY_COURSE_TYPE_HIDE = 1;
export const MY_STUDY_COURSE_TYPE_EXPIRE = 2;
export const MY_STUDY_COURSE_TYPE_CALENDAR = 3;

/** The height of the lesson player as a share of the screen's width. */
export const MY_STUDY_COURSE_PLAY_SCALE = 0.5625;

/** Whether a bought course can still be studied (`valid_status`). */
export enum ValidStatusEnum {
  NOTYETDUE = 1,
  OVERDUE = 2,
}

/** Whether its owners may go on studying a course that is no longer sold (`is_go_to_study`). */
export enum IsGoToStudyEnum {
  NO = 0,
  YES = 1,
}
