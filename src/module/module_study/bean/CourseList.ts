import { StudyCourseInfoBean } from './StudyCourseInfoBean';

/** A course of the student's own, as lists show it. */
export class CourseList extends StudyCourseInfoBean {
  /** In the list of a class its courses go by this number. */
  course_basis_id = 0;
  /** When its lessons begin and end, in seconds. */
  start_play_date = 0;
  end_play_date = 0;
  /** Live lessons today or now, and lessons of any kind. */
  now_course_num = 0;
  today_course_num = 0;
  /** '1' while it stands first. */
  is_top = '';
}
