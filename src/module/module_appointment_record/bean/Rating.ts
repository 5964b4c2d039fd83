export interface Rating {
  /** From 1 to 5 stars. */
  grade: number;
  content: string;
  /** The ids of the chosen tags, as a list or with commas between them. */
  tag_id?: string | number[];
}

export interface LessonRating extends Rating {
  teacher_id?: number;
  oto_course_id: number | string;
  comment_id: number;
  user_id: number;
}

/** What is rated: a one-to-one lesson, or the goods of an order. */
export interface RatedItem {
  /** The lesson, or the goods. */
  id: number | string;
  /** Of the goods' order. */
  order_id?: number;
  order_number?: string;
  teacher_id?: number;
  teacher_name?: string;
  course_time?: string;
  /** The id of the lesson's rating, once it has one. */
  is_comment?: number;
  grade?: number;
  content?: string;
  /** The tags to choose from. */
  tag?: { id: number; title: string }[];
}
