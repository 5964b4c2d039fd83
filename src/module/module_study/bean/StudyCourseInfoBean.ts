import { ValidStatusEnum } from '@common/enum/StudyConstants';

/** A course that a student has. */
export class StudyCourseInfoBean {
  course_id = 0;
  title = '';
  course_type = 0;
  /** How many lessons it has. */
  section_num = 0;
  /** Whether the school sells it, a `CourseStatusEnum`, and whether its owners go on studying when not. */
  status = 0;
  is_go_to_study = 1;
  /** 0: given to the student or paid back. */
  is_buy_order = 0;
  valid_status = ValidStatusEnum.NOTYETDUE;
  /** A date, or '长期有效'. */
  valid_end_time = '';
  valid_end_timestamp = 0;
  /** 2 while it is hidden from my courses. */
  my_study_status = 1;
  is_comment = 0;
  comment_grade = 0;
  comment_content = '';

  isExpired() {
    return this.valid_status === ValidStatusEnum.OVERDUE;
  }

  isHidden() {
    return this.my_study_status === 2;
  }
}
