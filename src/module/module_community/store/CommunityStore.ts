import { warn } from '@common/helper/failure/warn';
import { mapRecords } from '@common/helper/load/mapRecord';
import { observableRef } from 'mobx';
import { CommunityApi } from '../api/CommunityApi';
import { GroupItemBean } from '../bean/groupRecords';
import { GroupType } from '../enum/communityEnums';
import { BoardStore } from './BoardStore';

/** The posts of all interest groups, and the groups that many are in. */
export class CommunityStore extends BoardStore {
  /** Nothing until the school has answered. */
  @observableRef accessor groupList: GroupItemBean[] | undefined;

  constructor() {
    super({ group_type: GroupType.COMMUNITY });
  }

  /** Loads what stands above the posts. */
  init() {
    return Promise.all([this.getMenu('community'), this.getGroupList()]);
  }

  /** Groups were joined or left on another page. */
  renew() {
    this.getGroupList().catch(warn('the hot groups may be old'));
  }

  private async getGroupList() {
    try {
      const reply = await CommunityApi.getCommunityGroup({ hot: 1 });
      this.groupList = mapRecords(GroupItemBean, reply?.list);
    } catch (failure) {
      this.groupList ??= [];
      throw failure;
    }
  }
}
