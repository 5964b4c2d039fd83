import { listOf } from '@common/helper/load/listOf';
import { GroupType, IsAddGroupEnum } from '../enum/communityEnums';

/** A section of a group's posts. */
export class PlateBean {
  id = 0;
  name = '';
  /** The roles that may write posts, comment on them, and answer comments. */
  who_can_post: string[] = [];
  who_can_reply_post: string[] = [];
  who_can_reply_comment: string[] = [];
}

/** Whoever uses the app is a student, whatever else the school knows of the person. */
export const isAllowed = (roles: unknown) => listOf(roles).includes('student');

export class GroupItemBean {
  id = 0;
  name = '';
  image = '';
  group_type = GroupType.COMMUNITY;
  is_user_add = IsAddGroupEnum.No;
  post_num = 0;
  user_num = 0;
}

export class GroupDetailBean extends GroupItemBean {
  introduction = '';
  announcement = '';
}
