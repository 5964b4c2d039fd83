import { mapRecord, mapRecords } from '@common/helper/mapRecord';
import { Once } from '@common/helper/Once';
import { showFailure } from '@common/helper/showFailure';
import { observable, observableRef } from 'mobx';
import { CommunityApi } from '../api/CommunityApi';
import { CommentItemBean, CommunityItemBean, PostResource } from '../bean/postRecords';

/** What a card shows of the user's own doing. */
type Marks = Partial<Pick<PostStore, 'isLiked' | 'likes' | 'likedNames' | 'isCollected'>>;

/** A post on its card, with what the user does to it there. */
export class PostStore {
  readonly post: CommunityItemBean;
  @observable accessor isLiked: boolean;
  @observable accessor likes: number;
  @observableRef accessor likedNames: string[];
  @observable accessor isCollected: boolean;
  @observableRef accessor comments: CommentItemBean[];
  private readonly acting = new Once();

  constructor(data: object) {
    const post = mapRecord(CommunityItemBean, data);
    post.id ||= post.post_id;
    post.resources = mapRecords(PostResource, post.resources);
    this.post = post;
    this.isLiked = Boolean(post.is_liked);
    this.likes = post.like_num;
    this.likedNames = post.liked_names.split('、').filter(Boolean);
    this.isCollected = post.is_collected > 0;
    this.comments = mapRecords(CommentItemBean, post.comments);
  }

  open() {
    globalRouter.push('communityPostDetail', { groupId: this.post.group_id, postId: this.post.id });
  }

  like() {
    const { isLiked, likes, likedNames } = this;
    const { nickname } = globalStore.accountStore.userInfo;
    const own = likedNames.indexOf(nickname);
    const marks = isLiked
      ? { isLiked: false, likes: likes - 1, likedNames: likedNames.filter((_, i) => i !== own) }
      : { isLiked: true, likes: likes + 1, likedNames: [...likedNames, nickname] };
    return this.act(marks, () => CommunityApi.postLike(this.post.id));
  }

  collect() {
    const { id, is_collected } = this.post;
    return this.act({ isCollected: !this.isCollected }, async () => {
      if (is_collected) await CommunityApi.postCollectCancel(is_collected);
      this.post.is_collected = is_collected ? 0 : await CommunityApi.postCollect(id);
    });
  }

  addComment(comment: CommentItemBean) {
    this.comments = [...this.comments, comment];
  }

  removeComment(id: number) {
    this.comments = this.comments.filter((comment) => comment.id !== id);
  }

  /** Shows at once what the school is told, and takes it back when that fails. */
  private act(marks: Marks, tell: () => Promise<unknown>) {
    if (!globalStore.accountStore.checkLogin()) return;
    const change = async () => {
      const { isLiked, likes, likedNames, isCollected } = this;
      Object.assign(this, marks);
      try {
        await tell();
      } catch (failure) {
        Object.assign(this, { isLiked, likes, likedNames, isCollected });
        throw failure;
      }
    };
    return this.acting.run(change).catch(showFailure);
  }
}

const stores = new WeakMap<object, PostStore>();

/** One for each record, so that a card which scrolls out of sight and back shows what the user did to it. */
export function postStoreOf(record: object): PostStore {
  const store = stores.get(record) ?? new PostStore(record);
  stores.set(record, store);
  return store;
}
