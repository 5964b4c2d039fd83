/*
 * Loads a post and its comments side by side and flattens the post for display. `loadingSuccess`
 * expects exactly what `load` resolves to, and either request failing fails both.
 */
import type { ScreenProps } from '@common/navigation/routes';
import { orGone } from '@common/network/failures';
import { observableRef } from 'mobx';
import { CommunityApi } from '../api/CommunityApi';

/** One post with all its comments. */
export class PostDetailStore {
  readonly postId: number;
  readonly groupId: number;
  /** Nothing until it is loaded. */
  @observableRef accessor postDetail: object | undefined;

  constructor(screen: ScreenProps<'communityPostDetail'>) {
    const { postId = 0, groupId = 0 } = globalRouter.getParams(screen);
    this.postId = postId;
    this.groupId = groupId;
  }

  load() {
    const post = orGone(CommunityApi.postDetail(this.postId, this.groupId), '帖子不存在');
    return Promise.all([post, CommunityApi.postComment(this.postId)]);
  }

  /**
   * Takes the post alone from the pair. The spread order matters: `main` overrides the post's own
   * title and content, and a missing `user` or `main` overrides nothing.
   */
  loadingSuccess([{ user, main, ...post }]: Awaited<ReturnType<PostDetailStore['load']>>) {
    const author = user && { avatar: user.avatar, nickname: user.name };
    const text = main && { content: main.content, title: main.title };
    this.postDetail = { ...post, ...author, ...text };
  }
}
