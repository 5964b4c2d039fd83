/** What a comment is about. */
export enum CommentTypeEnun {
  COURSE = 1,
  TEACHER = 2,
  GOODS = 3,
  COMMUNITY = 4,
  COMMUNITYCOMMENT = 5,
}

export class CommentBean {
  id = 0;
  /** Who wrote it. */
  uid = 0;
  avatar = '';
  user_name = '';
  nickname = '';
  created_at = 0;
  /** In stars. */
  grade = 0;
  content = '';
}
