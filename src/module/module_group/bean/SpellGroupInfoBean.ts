import { GroupJoinStatus } from '../enum/GroupEnums';

/** A product's offer to groups, and where the user stands in it. Prices in fen. */
export class SpellGroupInfoBean {
  /** 0: the product has none. */
  id = 0;
  price = 0;
  spell_price = 0;
  /** What the one who opens a group pays, where that is less. */
  head_price = 0;
  stock = 0;
  sales_num = 0;
  /** How many make a group. */
  user_num = 0;
  /** How many have joined so far. */
  join_num = 0;
  /** In seconds. */
  end_time = 0;
  /** The user's own group. */
  group_id = 0;
  is_join_spell = 0;
  group_status = 0;
  course_type = 0;
  goods_id = 0;
  is_show_group = 0;

  isJoinGroup() {
    return this.is_join_spell > 0;
  }

  isGroupBuySuccess() {
    return this.isJoinGroup() && this.group_status === GroupJoinStatus.SUCCESS;
  }

  /** Whether the open groups can be joined from the product's page. */
  canJoinHere() {
    return this.is_show_group !== 2;
  }

  /** Whether the user has a group, or can still open one. */
  hasGroup() {
    return this.isJoinGroup() || this.stock !== this.sales_num;
  }
}
