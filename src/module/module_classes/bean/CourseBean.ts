/** A course that comes with a class. Prices in fen, times in seconds. */
export class CourseBean {
  id = 0;
  title = '';
  cover_img = '';
  price = 0;
  underlined_price = 0;
  /** 0 where its lessons have no date. */
  start_play_date = 0;
  end_play_date = 0;
  section_num = 0;
  teachers: { teacher_name: string; teacher_avatar: string }[] = [];
}
