import { mapRecord } from '@common/helper/mapRecord';
import { Once } from '@common/helper/Once';
import { showFailure } from '@common/helper/showFailure';
import { observable, observableRef } from 'mobx';
import { CommunityApi } from '../api/CommunityApi';
import { type CommentItemBean, CommunityItemBean } from '../bean/postRecords';

/** A post on its card, with what the user does to it there. */
export class PostStore {
  readonly post: CommunityItemBean;
  @observable accessor isLiked: boolean;
  @observable accessor likes: number;
  @observableRef accessor likedNames: string[];
  /** What takes the user's collecting back; 0 for a post that is not collected. */
  @observable accessor collectId: number;
  @observableRef accessor comments: CommentItemBean[];
  private readonly acting = new Once();

  constructor(data: object) {
    const post = mapRecord(CommunityItemBean, data);
    post.id ||= post.post_id;
    this.post = post;
    this.isLiked = Boolean(post.is_liked);
    this.likes = post.like_num;
    this.likedNames = post.liked_names.split('、').filter(Boolean);
    this.collectId = post.is_collected;
    this.comments = post.comments;
  }

  open() {
    globalRouter.push('communityPostDetail', { groupId: this.post.group_id, postId: this.post.id });
  }

  like() {
    return this.act(async () => {
      await CommunityApi.postLike(this.post.id);
      const { nickname } = globalStore.accountStore.userInfo;
      const own = this.likedNames.indexOf(nickname);
      this.likedNames = this.isLiked ? this.likedNames.filter((_, i) => i !== own) : [...this.likedNames, nickname];
      this.likes += this.isLiked ? -1 : 1;
      this.isLiked = !this.isLiked;
    });
  }

  collect() {
    return this.act(async () => {
      if (this.collectId) await CommunityApi.postCollectCancel(this.collectId);
      this.collectId = this.collectId ? 0 : await CommunityApi.postCollect(this.post.id);
    });
  }

  addComment(comment: CommentItemBean) {
    this.comments = [...this.comments, comment];
  }

  removeComment(id: number) {
    this.comments = this.comments.filter((comment) => comment.id !== id);
  }

  private act(action: () => Promise<void>) {
    if (globalStore.accountStore.checkLogin()) return this.acting.run(action).catch(showFailure);
  }
}

const stores = new WeakMap<object, PostStore>();

/** One for each record, so that a card which scrolls out of sight and back shows what the user did to it. */
export function postStoreOf(record: object): PostStore {
  const store = stores.get(record) ?? new PostStore(record);
  stores.set(record, store);
  return store;
}
