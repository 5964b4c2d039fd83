/** A one-to-one lesson that the user has booked. */
export class AppointmentRecordBean {
  id = 0;
  teacher_id = 0;
  avatar = '';
  nickname = '';
  /** In words. */
  course_time = '';
  /** In minutes. */
  chapter_time = 0;
  course_tips = '';
  /** 1: there is a handout. */
  file_status = 0;
  file_url = '';
  file_name = '';
  /** Where a browser shows the handout. */
  preview_url = '';
  /** What the teacher says of the student. */
  comment_info?: { content?: string } | null;
  /** The id of the student's rating, once there is one. */
  is_comment = 0;
  cancel_at = 0;
}
