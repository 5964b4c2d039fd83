/** What opens a room or a recording. */
export class TokenInfo {
  course_periods_id = 0;
  video_id = 0;
  student_code = 0;
  /** 2 is a video. */
  type = 0;
  sub_type: 'huifang' | 'zhibo' = 'huifang';
  room_id = 0;
  token = '';
}

export type VideoParams = Pick<TokenInfo, 'video_id' | 'token'> & { video_url?: string };

/** The user's place in a room. */
export class RoomInfo {
  room_id = 0;
  user_number = 0;
  user_name = '';
  user_role = 0;
  user_avatar = '';
  sign = '';
  group_id = 0;
  class_type = 0;
}

export class PlayBean {
  course_id = 0;
  enable_live_sell = 0;
  double_speed_play = 0;
  user_info = { user_name: '', user_number: '' };
  course_type = 0;
  live_type = 1;
  type = 0;
}

/** The server's answer for a student's room: of a list the first entry counts. */
export interface StudentRoom extends PlayBean {
  token_info: TokenInfo | TokenInfo[];
  room_info: RoomInfo | RoomInfo[];
}

/** The same for a one-to-one lesson, in one record. */
export class OTOTokenInfo {
  course_periods_id = 0;
  course_chapter_id = 0;
  video_id = 0;
  student_code = 0;
  type = 0;
  sub_type: 'huifang' | 'zhibo' = 'huifang';
  room_id = 0;
  token = '';
  user_number = 0;
  user_name = '';
  user_role = 0;
  user_avatar = '';
  sign = '';
  group_id = 0;
  class_type = 0;
}
