/** A lesson that the school arranged under a contract. */
export class ScheduleList {
  id = 0;
  arrange_id = 0;
  /** The student's attendance: evaluations and leave go by it. */
  student_times_id = 0;
  /** A `ClassLiveStatus`. */
  type = 0;
  /** A `TeachingType`. */
  class_type = 0;
  course_type = 0;
  times_status = 0;
  /** In seconds. */
  start_time = 0;
  end_time = 0;
  subject_name = '';
  classify_name = '';
  grade_name = '';
  teacher_name = '';
  class_name = '';
  room_name = '';
  province = '';
  city = '';
  distinct = '';
  address = '';
  notes_url = '';
  notes_name = '';
  attend_status = 0;
  s_remark = '';
  t_remark = '';
  is_leave = 0;
  /** 0 while the teacher has written something new. */
  is_read = 1;
  room_video_id = 0;
}

/** How far it is (`times_status`). */
export enum TimesStatus {
  WILL = 1,
  DOING = 2,
  FINISH = 3,
  CANCEL = 4,
}

export const ScheduleStatus: Record<number, string> = {
  [TimesStatus.WILL]: '未开始',
  [TimesStatus.DOING]: '上课中',
  [TimesStatus.FINISH]: '已结束',
  [TimesStatus.CANCEL]: '已取消',
};
