export class GroupUsers {
  uid = 0;
  avatar = '';
}

/** A group as its page shows it. */
export class GroupDetailBean {
  spell_id = 0;
  /** The kind of product, a `GroupBuyType`. */
  type = 0;
  course_basis_id = 0;
  course_type = 0;
  /** The course's or class's title; empty for goods, which have a `book`. */
  course = '';
  period_number = 0;
  book = '';
  book_id = 0;
  goods_id = 0;
  cover_img = '';
  /** In fen. */
  spell_price = 0;
  user_num = 0;
  join_num = 0;
  /** When the group closes, in seconds. */
  end_time = 0;
  /** 0 hides the countdown. */
  spell_group_end_time = 0;
  /** A `GroupJoinStatus`. */
  group_status = 0;
  /** A `GroupActivityStatus`. */
  spell_group_status = 0;
  sold_out = 0;
  /** Who opened it stands first. */
  group_users: GroupUsers[] = [];
  is_join_group = 0;
  /** The user's own order in this group, and how far its payment is. */
  order_id = 0;
  pay_status = 0;
}
