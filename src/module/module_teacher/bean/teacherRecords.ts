/** A teacher as the page about them shows it. */
export class TeacherInfoBean {
  teacher_id = 0;
  avatar = '';
  real_name = '';
  teacher_name = '';
  /** Empty: no lessons for money. */
  level_name = '';
  /** 0: male. */
  sex = 0;
  age = 0;
  teach_age = 0;
  tag_content: string[] = [];
}

export interface TeacherAttribute {
  attr_name: string;
  attr_value: { attr_value_name: string }[];
}

/** What a student says of a lesson that was paid by lesson hours. */
export interface HourComment {
  avatar: string;
  nickname: string;
  s_created_at: number | string;
  s_remark: string;
  course_time: string;
  /** Of the grade. */
  name: string;
  classify_name: string;
  sub_name: string;
}
