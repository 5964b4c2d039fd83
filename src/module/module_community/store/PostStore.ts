import { mapRecord, mapRecords } from '@common/helper/mapRecord';
import { Once } from '@common/helper/Once';
import { showFailure } from '@common/helper/showFailure';
import { ifSilent } from '@common/network/failures';
import { observable, observableRef } from 'mobx';
import { CommunityApi } from '../api/CommunityApi';
import { CommentItemBean, CommunityItemBean, PostResource } from '../bean/postRecords';

/** What a card shows of the user's own doing. */
type Marks = Partial<Pick<PostStore, 'isLiked' | 'likes' | 'likedNames' | 'isCollected'>>;

/** A post on its card, with what the user does to it there. */
export class PostStore {
  readonly post: CommunityItemBean;
  @observable accessor isLiked = false;
  @observable accessor likes = 0;
  @observableRef accessor likedNames: string[] = [];
  @observable accessor isCollected = false;
  @observableRef accessor comments: CommentItemBean[];
  private readonly acting = new Once();

  constructor(data: object) {
    const post = mapRecord(CommunityItemBean, data);
    post.id ||= post.post_id;
    post.resources = mapRecords(PostResource, post.resources);
    this.post = post;
    this.comments = mapRecords(CommentItemBean, post.comments);
    this.showMarks(post);
  }

  private showMarks({ is_liked, like_num, liked_names, is_collected }: CommunityItemBean) {
    this.isLiked = Boolean(is_liked);
    this.likes = like_num;
    this.likedNames = liked_names.split('、').filter(Boolean);
    this.isCollected = is_collected > 0;
    this.post.is_collected = is_collected;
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

  /** Some comments may be gone. */
  async dropDeleted() {
    const left = mapRecords(CommentItemBean, await CommunityApi.postComment(this.post.id)).map(({ id }) => id);
    this.comments = this.comments.filter(({ id }) => left.includes(id));
  }

  /** Shows at once what the school is told, and takes it back when that fails. */
  private act(marks: Marks, tell: () => Promise<unknown>) {
    if (!globalStore.accountStore.checkLogin()) return;
    const change = async () => {
      const { isLiked, likes, likedNames, isCollected } = this;
      const takeBack = (failure: unknown) => {
        Object.assign(this, { isLiked, likes, likedNames, isCollected });
        throw failure;
      };
      Object.assign(this, marks);
      await tell()
        .catch(takeBack)
        .catch(ifSilent(() => this.loadMarks()));
    };
    return this.acting.run(change).catch(showFailure);
  }

  private async loadMarks() {
    const { id, group_id } = this.post;
    this.showMarks(mapRecord(CommunityItemBean, await CommunityApi.postDetail(id, group_id)));
  }
}

const stores = new WeakMap<object, PostStore>();

/** One for each record, so that a card which scrolls out of sight and back shows what the user did to it. */
export function postStoreOf(record: object): PostStore {
  const store = stores.get(record) ?? new PostStore(record);
  stores.set(record, store);
  return store;
}
