import { warn } from '@common/helper/failure/warn';
import { mapRecord } from '@common/helper/load/mapRecord';
import { Gone, orGone } from '@common/network/failures';
import { observableRef } from 'mobx';
import { CommunityApi, type PostQuery } from '../api/CommunityApi';
import { GroupDetailBean } from '../bean/groupRecords';
import { GroupType, IsAddGroupEnum } from '../enum/communityEnums';
import { BoardStore } from './BoardStore';

/** An interest group and its posts. */
export class GroupDetailStore extends BoardStore {
  /** Nothing until it is loaded. */
  @observableRef accessor detail: GroupDetailBean | undefined;
  private loading?: Promise<void>;

  constructor(readonly id: number) {
    super({ group_type: GroupType.COMMUNITY, group_id: id });
  }

  /** Loads what stands above the posts. */
  init() {
    this.loading = this.getGroupDetail();
    return Promise.all([this.getMenu(this.id), this.loading]);
  }

  /** Fails where there is no such group. */
  getPosts = async (page: number, query: PostQuery) => {
    const posts = await CommunityApi.getPostList(page, query);
    await this.loading?.catch((failure) => {
      if (failure instanceof Gone) throw failure;
    });
    return posts;
  };

  get isJoin() {
    return this.detail?.is_user_add === IsAddGroupEnum.YES;
  }

  /** The user has joined or left the group. */
  renew() {
    return this.getGroupDetail().catch(warn('the group may have changed'));
  }

  private async getGroupDetail() {
    this.detail = mapRecord(GroupDetailBean, await orGone(CommunityApi.getGroupDetail(this.id), '圈子不存在'));
  }
}
