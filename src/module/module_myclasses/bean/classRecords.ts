/** What the head teacher tells the class. */
export interface Announcement {
  title: string;
  /** HTML. */
  content: string;
  /** In seconds. */
  created_at: number;
}

export enum MyClassesFileEnum {
  NORMAL_FILE = 1,
  DYNAMIC_FILE = 2,
  VIDEO_FILE = 3,
}

/** A file for the class. */
export class Courseware {
  id = 0;
  ware_name = '';
  /** Empty while the school has not sent the file. */
  ware_url = '';
  ware_type = MyClassesFileEnum.NORMAL_FILE;
}

/** How far a meeting is. */
export enum LiveStatus {
  WILL = 1,
  PLAYING = 2,
  FINISH = 3,
}

/** A live meeting of the whole class. */
export class ClassMeeting {
  id = 0;
  meeting_name = '';
  live_status = LiveStatus.WILL;
  /** 1: it can be watched again. */
  qvn_encode_status = 0;
  /** In seconds. */
  start_time = 0;
  end_time = 0;
  teacher_name = '';
}
