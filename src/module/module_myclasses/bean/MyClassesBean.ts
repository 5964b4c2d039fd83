import { CourseValidType } from '@common/enum/CourseStatus';
import { formatTime, schoolTime } from '@common/helper/value/date';

/** Which of the user's own classes. */
export enum MyClassesStatusEnum {
  IN_CLASS = 1,
  DONE = 2,
  ALL = 3,
}

/** How long a class lasts: `time` is a moment in seconds or a number of days. */
function validText(type: number, time: number, gap = '') {
  if (type === CourseValidType.END_TIME) return `有效期至${gap}${schoolTime(time, 'yyyy/MM/dd')}`;
  return type === CourseValidType.DAYS ? `有效期${gap}${time}天` : '长期有效';
}

/** A class of the user's own, as lists show it. */
export class MyClassesBean {
  class_id = 0;
  class_name = '';
  cover_image = '';
  courseNum = 0;
  is_processing = MyClassesStatusEnum.IN_CLASS;
  valid_type = 0;
  valid_time = 0;

  isDone() {
    return this.is_processing === MyClassesStatusEnum.DONE;
  }

  getValidTime() {
    return validText(this.valid_type, this.valid_time);
  }
}

/** The same, as its own page shows it. */
export class MyClassDetailBean {
  id = 0;
  class_name = '';
  cover_image = '';
  head_teacher_name = '';
  course_num = 0;
  course_classify_name = '';
  grade_name = '';
  /** In seconds. */
  join_time = 0;
  valid_type = 0;
  valid_end_time = 0;
  /** Pictures: the timetable, and the code of the students' chat. */
  schedule_image = '';
  qrcode_url = '';
  /** In the community. */
  group_id = 0;
  is_go_to_study = 0;
  status = 0;

  /** Off the shelf, and closed for its students too. */
  isWithdrawn() {
    return this.is_go_to_study === 2 && this.status === 2;
  }

  getValidTime() {
    return validText(this.valid_type, this.valid_end_time, ' ');
  }

  getJoinTime() {
    return `入班时间 ${formatTime(this.join_time, 'yyyy/MM/dd')}`;
  }
}
