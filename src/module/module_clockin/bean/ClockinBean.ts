import { YesOrNoEnum, YesOrNoExEnum } from '@common/enum/CommonEnums';

/** A challenge. Amounts are in fen, times in seconds since the epoch. */
export class ClockinBean {
  id = 0;
  /** Its id in the user's own list. */
  activity_id = 0;
  title = '';
  cover_img = '';
  /** HTML. */
  rule = '';
  start_time = 0;
  end_time = 0;
  /** A `ClockinStatusEnum`. */
  status = 0;
  /** A `ClockinTypeEnum`. */
  type = 0;
  price = 0;
  /** Shared out among those who hold out. */
  bonus = 0;
  per_bonus = 0;
  /** The user's own part of it. */
  reward = 0;
  /** How often a participant must punch in. */
  clock_num = 0;
  /** Whether the user has joined. */
  participate = YesOrNoEnum.NO;
  /** Whether today's punch is done. */
  is_take = YesOrNoExEnum.NO;
  /** Some replies count the participants in the second field. */
  user_num = 0;
  part_num = 0;
  rabbit_activity_user: Participant[] = [];
  rabbit_activity: ClockinStep[] = [];
  completeCount = 0;
}

export interface Participant {
  id: number;
  avatar?: string;
  user?: { avatar?: string };
}

export class ClockinStep {
  id = 0;
  /** A `ClockinActivityItemTypeEnum`. */
  type = 0;
  item_detail: ClockinStepEntry[] = [];
  /** It is complete, and all of it is right. */
  is_question = false;
  is_right = false;
}

/** A question of a step, with all its own fields; or the step's video. */
export class ClockinStepEntry {
  id = 0;
  /** Whether it is done. */
  is_question = YesOrNoExEnum.NO;
  /** How it was answered: 1 right, 2 wrong. */
  status = 0;
  /** A `QuestionTypeKey`. */
  ques_type = 0;
  answer = '';
  /** The id of the video, whatever its name says. */
  video_url = '';
  is_right = 0;
  user_answer?: unknown;
}
