import { YesOrNoExEnum } from '@common/enum/CommonEnums';
import { CommunityPostType, GroupType } from '../enum/communityEnums';
import type { PlateBean } from './groupRecords';

export class CommentItemBean {
  id = 0;
  post_id = 0;
  user_id = 0;
  username = '';
  content = '';
  /** The comment that this one answers; 0 for a comment on the post. */
  reply_id = 0;
  reply: { id: number; user_id: number; username: string } | null = null;
}

export class PostResource {
  resource_url = '';
  type = CommunityPostType.IMAGE;
}

export class CommunityItemBean {
  id = 0;
  /** Names the post where there is no `id`. */
  post_id = 0;
  group_id = 0;
  group_name = '';
  group_type = GroupType.COMMUNITY;
  user_id = 0;
  nickname = '';
  avatar = '';
  /** A `UseTypeEnum`, or any other number for an ordinary member. */
  user_type = 0;
  created_at = 0;
  title = '';
  content = '';
  plate_name = '';
  plate: Partial<PlateBean> = {};
  is_top = YesOrNoExEnum.NO;
  is_fine = YesOrNoExEnum.NO;
  click_num = 0;
  like_num = 0;
  is_liked = YesOrNoExEnum.NO;
  /** The nicknames with "、" between them. */
  liked_names = '';
  /** The record to take back, or 0. */
  is_collected = 0;
  resources: PostResource[] = [];
  comments: CommentItemBean[] = [];
}

/** What a post's own page is sent: it keeps author and text apart. */
export interface PostDetail extends CommunityItemBean {
  user?: { avatar: string; name: string };
  main?: { content: string; title: string };
}
