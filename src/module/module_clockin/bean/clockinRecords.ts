import type { YesOrNoEnum } from '@common/enum/CommonEnums';
import type { ClockinBean } from './ClockinBean';

// Amounts are in fen, times in seconds since the epoch.

/** A challenge as lists show it. */
export type ClockinRow = Partial<ClockinBean>;

export interface MyClockins {
  /** All bonuses together. */
  reward: number;
  data: ClockinRow[];
}

export interface PunchRecord {
  num: number;
  created_at: number;
}

/** What a punch sends of a question, or of a video: then the seconds that were watched. */
export interface PunchItem {
  activity_item_detail_id: number;
  user_answer: string | number;
}

export interface WithdrawalSummary {
  reward_balance: number;
  info: WithdrawalRecord[];
}

export interface WithdrawalRecord {
  id: number;
  drawal_time: number;
  drawal_price: number;
  /** 1 succeeded, 2 failed. */
  drawal_type: YesOrNoEnum;
}

export interface PayoutAccount {
  id: number;
  /** Of its holder. */
  name: string;
  account: string;
}
