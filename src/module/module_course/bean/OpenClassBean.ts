/** A live lesson that everybody may watch. */
export class OpenClassBean {
  id = 0;
  course_type = 0;
  title = '';
  teachers_list?: { teacher_name?: string; teacher_avatar?: string }[];
  /** In seconds, as the end. */
  start_play_date = 0;
  end_play_date = 0;
}
