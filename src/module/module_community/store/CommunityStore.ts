import { COMMUNITY_LIST_KEY, LoginEvent } from '@common/event/eventNames';
import { RefreshListenerDelegate } from '@common/event/refresh';
import { mapRecords } from '@common/helper/mapRecord';
import { warn } from '@common/helper/warn';
import { observableRef } from 'mobx';
import { CommunityApi } from '../api/CommunityApi';
import { GroupItemBean } from '../bean/groupRecords';
import { GroupType } from '../enum/communityEnums';
import { BoardStore } from './BoardStore';
import { HotGroupListKey } from './refreshCommunity';

/** The posts of all interest groups, and the groups that many are in. */
export class CommunityStore extends BoardStore {
  /** Nothing until the school has answered. */
  @observableRef accessor groupList: GroupItemBean[] | undefined;
  /** Groups were joined or left on another page, or by another user. */
  private isGroupListOld = false;
  private readonly changes = new RefreshListenerDelegate();

  constructor() {
    super({ group_type: GroupType.COMMUNITY });
    this.changes.registerListeners([HotGroupListKey, COMMUNITY_LIST_KEY, LoginEvent.LoginSuccess], () => {
      this.isGroupListOld = true;
    });
  }

  /** Loads what stands above the posts. */
  init() {
    return Promise.all([this.getMenu('community'), this.getGroupList()]);
  }

  onFocus() {
    if (this.isGroupListOld) this.getGroupList().catch(warn('the hot groups may be old'));
  }

  dispose() {
    this.changes.unRegisterListeners();
  }

  private async getGroupList() {
    this.isGroupListOld = false;
    try {
      const reply = await CommunityApi.getCommunityGroup({ hot: 1 });
      this.groupList = mapRecords(GroupItemBean, reply?.list);
    } catch (failure) {
      this.groupList ??= [];
      throw failure;
    }
  }
}
