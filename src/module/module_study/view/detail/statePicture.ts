/*
 * Picks the picture for a lesson's state of play. Both kinds of not started share one, and a
 * status not named here gets the picture of an ended lesson.
 */
import { PlayStatus } from '@common/enum/CourseStatus';

/** Tells how far a lesson is. */
export function statePicture(status: PlayStatus) {
  if (status === PlayStatus.NOT_START || status === PlayStatus.UN_START) {
    return globalImages.module_course_ic_course_status_unstart;
  }
  if (status === PlayStatus.LOADING) return globalImages.module_course_ic_course_live_loading;
  if (status === PlayStatus.END_PLAY_BACK) return globalImages.module_study_play_back_icon;
  return globalImages.module_course_ic_course_status_end;
}
