import type { PlayStatus } from '@common/enum/CourseStatus';
import { CourseTypeEnum, isMultipleClass } from '@common/enum/CourseType';
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { IsGoToStudyEnum, ValidStatusEnum } from '@common/enum/StudyConstants';
import { LeaveStatusEnum } from './StudyDetailBean';

/** A lesson of a day: of a course, arranged under a contract, or a meeting of a class. */
export class CalendarLesson {
  id = 0;
  course_type: number = ShopTypeEnum.PERIODS_PACKAGE;
  periods_type = 0;
  /** Of lessons that the school arranges: a `ClassLiveStatus`, a `TeachingType`, and their number. */
  type = 0;
  class_type = 0;
  arrange_id = 0;
  /** How far it is, and its small room. */
  live_status = 0;
  min_live_status = 0;
  /** In seconds. */
  start_play = 0;
  end_play = 0;
  title = '';
  sub_name = '';
  meeting_name = '';
  course_title = '';
  classify_name = '';
  grade_name = '';
  oto_desc = '';
  teacher_name = '';
  class_teacher_name = '';
  class_name = '';
  course_chapter_id = 0;
  student_times_id = 0;
  course_basis_id = 0;
  periods_id = 0;
  periods_title = '';
  class_min_id = 0;
  /** Of its course. */
  is_buy_order = 1;
  valid_status = ValidStatusEnum.NOTYETDUE;
  status = 0;
  is_go_to_study = IsGoToStudyEnum.YES;
  /** The text of a lesson on site. */
  content = '';
  notes_url = '';
  attend_status = 0;
  s_remark = '';
  t_remark = '';
  is_leave = 0;
  leave_allow = 0;
  leave_status = LeaveStatusEnum.NORMAL;
  is_approve = 0;

  realType() {
    return isMultipleClass(this.course_type) ? this.periods_type : this.course_type;
  }

  isMeeting() {
    return this.realType() === CourseTypeEnum.ALL;
  }

  /** How far it is: the school counts the states of arranged lessons from 1, and those of others from 0. */
  playStatus(room: 'live_status' | 'min_live_status' = 'live_status'): PlayStatus {
    return this.arrange_id ? this[room] : this[room] + 1;
  }
}
