import { mapRecord } from '@common/helper/mapRecord';
import { warn } from '@common/helper/warn';
import { observableRef } from 'mobx';
import { CommunityApi } from '../api/CommunityApi';
import { GroupDetailBean } from '../bean/groupRecords';
import { GroupType, IsAddGroupEnum } from '../enum/communityEnums';
import { BoardStore } from './BoardStore';

/** An interest group and its posts. */
export class GroupDetailStore extends BoardStore {
  /** Nothing until it is loaded. */
  @observableRef accessor detail: GroupDetailBean | undefined;

  constructor(readonly id: number) {
    super({ group_type: GroupType.COMMUNITY, group_id: id });
  }

  /** Loads what stands above the posts. */
  init() {
    return Promise.all([this.getMenu(this.id), this.getGroupDetail()]);
  }

  get isJoin() {
    return this.detail?.is_user_add === IsAddGroupEnum.YES;
  }

  /** The user has joined or left the group. */
  renew() {
    return this.getGroupDetail().catch(warn('the group may have changed'));
  }

  private async getGroupDetail() {
    this.detail = mapRecord(GroupDetailBean, await CommunityApi.getGroupDetail(this.id));
  }
}
