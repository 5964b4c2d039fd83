/*
 * Wraps a raw record as a card and turns presses into changes of the reactions that all cards of
 * the same post share. `like` and `collect` work out the new marks and pass them with the request
 * to `act`, which checks the login, shows the marks and reports failures.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';
import { ifSilent } from '@common/network/failures';
import { CommunityApi } from '../api/CommunityApi';
import { CommunityItemBean, PostResource } from '../bean/postRecords';
import { RefreshKey } from '../enum/communityEnums';
import { type Marks, reactionsTo } from './reactions';

/** A post on one of its cards. */
export class PostStore {
  readonly post: CommunityItemBean;

  /** `place`: where the card is. */
  constructor(
    record: object,
    private readonly place: RefreshKey,
  ) {
    this.post = mapRecord(CommunityItemBean, record);
    // Lets a record that has just a post_id be opened, liked and collected by the same `id` as
    // others.
    this.post.id ||= this.post.post_id;
    this.post.resources = mapRecords(PostResource, this.post.resources);
  }

  /** Asked for each time: another user may have logged in. */
  get reactions() {
    return reactionsTo(this.post);
  }

  get comments() {
    const { comments, preview } = this.reactions;
    return this.place === RefreshKey.POSTDETAILKEY ? comments : preview;
  }

  open() {
    globalRouter.push('communityPostDetail', { groupId: this.post.group_id, postId: this.post.id });
  }

  like() {
    const { is_liked, like_num, liked_names } = this.reactions.marks;
    const { nickname } = globalStore.accountStore.userInfo;
    // Splitting an empty text gives one empty name. Without the filter a first like by A would
    // read '、A' instead of 'A'.
    const names = liked_names.split('、').filter(Boolean);
    const own = names.indexOf(nickname);
    // Drops one entry at most, so a namesake stays: 'A、B、A' becomes 'B、A' for user A. If the name
    // is not listed, `own` is -1 and nothing is dropped.
    const others = names.filter((_, index) => index !== own);
    const marks = is_liked
      ? { is_liked: 0, like_num: like_num - 1, liked_names: others.join('、') }
      : { is_liked: 1, like_num: like_num + 1, liked_names: [...names, nickname].join('、') };
    return this.act(marks, () => CommunityApi.postLike(this.post.id));
  }

  collect() {
    const { reactions } = this;
    const { is_collected } = reactions.marks;
    // The mark is also the number of the collect record, which cancelling needs, so it is read
    // before `act` sets it to 0.
    if (is_collected) return this.act({ is_collected: 0 }, () => CommunityApi.postCollectCancel(is_collected));
    // Any number shows it, until the school names the record.
    return this.act({ is_collected: 1 }, async () =>
      reactions.mark({ is_collected: await CommunityApi.postCollect(this.post.id) }),
    );
  }

  private act(marks: Partial<Marks>, tell: () => Promise<unknown>) {
    if (!globalStore.accountStore.checkLogin()) return;
    // Held in a constant because the getter looks up the present user each time: a late failure
    // must undo the marks it changed, not those of the next user.
    const { reactions } = this;
    const { id, group_id } = this.post;
    const change = () => reactions.change(marks, tell).catch(ifSilent(() => CommunityApi.postDetail(id, group_id)));
    return reactions.acting.run(change).catch(showFailure);
  }
}
