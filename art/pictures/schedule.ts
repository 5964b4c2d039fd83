/*
 * Gathers the schedule's pictures, borrowing the lesson states from the course pictures so that
 * both places show the same sign.
 */
import { grey, icon, type Picture, red, scaled } from '../draw';
import type { Pictures } from '../render';
import { pictures as common } from './common';
import { pictures as course } from './course';

/**
 * The file icon grows by 49 / 40, so 40 points become 49. The cast vouches for an entry that the
 * table's type alone does not promise.
 */
export const pictures: Pictures = {
  calendarlist_time: icon('clock', { size: 14, color: red, stroke: 1.2 }),
  will: course.ic_course_status_unstart,
  doing: course.ic_course_live_loading,
  finish: course.ic_course_status_end,
  cancel: icon('circle-x', { size: 15, pad: 0.5, color: grey.light, stroke: 1.2 }),
  ic_schedule_message: icon('message-2', { size: 22, pad: 1 }),
  more: icon('dots', { size: 16, pad: 1, color: grey.light }),
  chat_fileIcon: scaled(common.ic_file_undefined as Picture, 49 / 40),
};
