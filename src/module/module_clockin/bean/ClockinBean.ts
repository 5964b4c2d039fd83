import type { QuestionTypeKey } from '@feature/practise/enum/practise';
import type { ClockinActivityItemTypeEnum } from '../enum/ClockinEnums';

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
  /** Whether the user has joined: a `YesOrNoEnum`. */
  participate = 0;
  /** Whether today's punch is done: a `YesOrNoExEnum`. */
  is_take = 0;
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

export interface ClockinStep {
  id: number;
  type: ClockinActivityItemTypeEnum;
  item_detail: ClockinStepEntry[];
  /** It is complete, and all of it is right. */
  is_question?: boolean;
  is_right?: boolean;
}

/** A question of a step, with all its own fields; or the step's video. */
export interface ClockinStepEntry {
  id: number;
  /** Whether it is done: a `YesOrNoExEnum`. */
  is_question: number;
  /** How it was answered: 1 right, 2 wrong. */
  status: number;
  ques_type: QuestionTypeKey;
  answer?: string | number;
  /** The id of the video, whatever its name says. */
  video_url?: string | number;
  is_right?: number;
  user_answer?: unknown;
}
