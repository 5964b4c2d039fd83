/*
 * Gives the community pages one function for each request, with its address, parameters and type
 * of reply. Replies that carry posts or comments go through `noted`, together with a function that
 * picks the posts out of them. Joining, leaving, writing and deleting go through `changing`; likes
 * and collecting do not. The class keeps no state, so calls need no order, except that taking back
 * a collected post needs the number that collecting it gave.
 */
import type { PageBean } from '@common/bean/commonBeans';
import { changing } from '@common/ground/ground';
import { listOf } from '@common/helper/load/listOf';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import type { GroupDetailBean, GroupItemBean, PlateBean } from '../bean/groupRecords';
import type { CommentItemBean, CommunityItemBean, PostDetail } from '../bean/postRecords';
import type { CommunityPostType, GroupType } from '../enum/communityEnums';
import { noted } from '../store/reactions';

/** Which posts a list shows. */
export interface PostQuery {
  group_type: GroupType;
  /**
   * The order of the posts, such as `hot` or `new`.
   */
  tab?: string;
  group_id?: number;
  /** Empty for all plates. */
  plate_id?: number | '';
}

/**
 * Sent as the body just as it is, so renaming a field here changes the request.
 */
interface NewPost {
  title: string;
  content: string;
  resource_type: CommunityPostType;
  group_id: number;
  /** What the school calls the uploaded files. */
  resources: string[];
  plate_id: number;
}

/**
 * An absent `query` spreads to nothing and leaves only `page`. Page 1 with `{ tab: 'hot',
 * group_type: 2 }` becomes `page=1&tab=hot&group_type=2`.
 */
const getPosts = (address: string, page: number, query?: PostQuery) =>
  noted(Http.get<PageBean<CommunityItemBean>>(address, { page, ...query }), (reply) => reply?.list);

/**
 * No method uses `this`, so pages can hand over a method itself, as with `onFetch:
 * CommunityApi.getMyPost`.
 */
export class CommunityApi {
  /** `group_id`: "community" for all interest groups, nothing for those of classes. */
  static async getCommunityPlate(group_id: number | 'community' | '' = '') {
    const reply = await Http.get<{ plates?: PlateBean[] }>('api/app/community/plate', { group_id });
    // The plates come inside an object or as the bare list. A list has no `plates`, so `??` goes
    // on to the reply itself.
    return listOf<PlateBean>(reply?.plates ?? reply);
  }

  static getPostList(page: number, query: PostQuery) {
    return getPosts('api/app/community/post', page, query);
  }

  /**
   * Asks for the hot groups or for a page, not both; without a query the address names neither.
   */
  static getCommunityGroup(query?: { hot: 1 } | { page: number }) {
    return Http.get<PageBean<GroupItemBean>>('api/app/community/group', query);
  }

  static getMyGroup(page: number, query?: PostQuery) {
    return Http.get<PageBean<GroupItemBean>>('api/app/community/group/myGroup', { page, ...query });
  }

  /**
   * A GET that nevertheless changes something, the user's membership, so it is wrapped like the
   * requests that write.
   */
  static addGroup(id: number) {
    return changing(Http.get(path`api/app/community/group/addGroup/${id}`));
  }

  static outGroup(id: number) {
    return changing(Http.get(path`api/app/community/group/outGroup/${id}`));
  }

  static getGroupDetail(id: number) {
    return Http.get<GroupDetailBean>(path`api/app/community/group/detail/${id}`);
  }

  static postDetail(id: number, group_id: number) {
    return noted(Http.get<PostDetail>(path`api/app/community/post/${id}`, { group_id }), (post) => post);
  }

  /**
   * The reply is only a list, so the post's number is added for `noted`. The comments go under
   * `allComments`, apart from the few in `comments` that came with the post.
   */
  static postComment(post_id: number) {
    const request = Http.get<CommentItemBean[]>('api/app/community/comment', { post_id });
    return noted(request, (allComments) => ({ id: post_id, allComments }));
  }

  /** Deletes a post. */
  static deleteComment(postId: number) {
    return changing(Http.delete(path`api/app/community/post/${postId}`));
  }

  /** Deletes a comment. */
  static deleteReply(commentId: number) {
    return changing(Http.delete(path`api/app/community/comment/${commentId}`));
  }

  /** Gives what takes it back. */
  static postCollect(post_id: number) {
    return Http.post<number>('api/app/community/collect', { post_id });
  }

  /**
   * Takes the number that `postCollect` gave, not the post's: after a 55 the request goes to
   * `collect/55`.
   */
  static postCollectCancel(collectId: number) {
    return Http.put(path`api/app/community/collect/${collectId}`);
  }

  /** Likes a post, or takes that back. */
  static postLike(post_id: number) {
    // The same request serves both ways, so sending it twice undoes the first.
    return Http.post('api/app/community/post/like', { post_id });
  }

  /** Gives the comment's id. `reply_id`: the comment that this one answers. */
  static sendComment(comment: { post_id: number; reply_id: number | ''; content: string }) {
    return changing(Http.post<number>('api/app/community/comment', comment));
  }

  static postSubmit(post: NewPost) {
    return changing(Http.post('api/app/community/post', post));
  }

  /**
   * Entries may carry their number in `post_id` instead of `id`.
   */
  static getMyPost(page: number, query?: PostQuery) {
    return getPosts('api/app/community/myPost', page, query);
  }

  static getMyParticipate(page: number, query?: PostQuery) {
    return getPosts('api/app/community/myParticipate', page, query);
  }

  static getCollect(page: number, query?: PostQuery) {
    return getPosts('api/app/community/collect', page, query);
  }
}
