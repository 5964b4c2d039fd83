import type { YesOrNoEnum } from '@common/enum/CommonEnums';

/** A group that waits for others. */
export interface OpenGroup {
  group_id: number;
  spell_id: number;
  group_leader_avatar: string;
  group_leader_nickname: string;
  /** How many are missing. */
  left_num: number;
  /** In seconds. */
  end_time: number;
  /** Not 0: the user is in it. */
  is_join_spell_item: number;
}

export interface GroupMember {
  avatar: string;
  nickname: string;
  /** In seconds. */
  join_at: number;
  /** 1 for who opened the group. */
  is_open_user: YesOrNoEnum;
}

/** A product that is sold to groups, as lists show it: a course, a class or goods. */
export interface GroupOffer {
  spell_id?: number;
  type?: number;
  course?: string;
  course_id?: number;
  course_basis_id?: number;
  course_type?: number;
  has_coupon?: number;
  goods_id?: number;
  goods?: string;
  title?: string;
  author?: string;
  instruction?: string;
  cover_img: string;
  price: number;
  spell_price: number;
  user_num: number;
  start_time: number;
  end_time: number;
}
