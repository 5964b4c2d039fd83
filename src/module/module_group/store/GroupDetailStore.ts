/*
 * Holds one group and turns its state into the texts and buttons of its page. The constructor
 * takes the group and the inviter from the route, `loadData` fetches, and `setData` stores what
 * the page then reads. `isInviter` splits the rest: status and buttons are chosen separately for
 * the invited and for members, so a change to one choice usually needs a look at the other.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { NativeAction } from '@common/host/NativeAction';
import type { ScreenProps } from '@common/navigation/routes';
import { orGone } from '@common/network/failures';
import type { ShareInfoBean } from '@common/view/share/ShareInfoBean';
import { observableRef } from 'mobx';
import { GroupApi } from '../api/GroupApi';
import { GroupDetailBean } from '../bean/GroupDetailBean';
import { GroupDetailActionText as Action, GroupActivityStatus, GroupJoinStatus } from '../enum/GroupEnums';
import { invitationTo, noteInvitation } from './invitation';

const { SUCCESS, WAIT, CANCEL } = GroupJoinStatus;

/**
 * The union of the button texts themselves, which lets `GroupButtons` look up an action by the
 * text it shows.
 */
type ActionText = (typeof Action)[keyof typeof Action];

/** A group as the two kinds of people see it who open its page: members, and those who may join them. */
export class GroupDetailStore {
  readonly group_id: number;
  /** Whose link led here; 0: nobody's. */
  readonly inviter_uid: number;
  /**
   * Only the reference is observed: replace the whole group, as `setData` does, since changing a
   * field in place redraws nothing.
   */
  @observableRef accessor data = new GroupDetailBean();

  constructor(screen: ScreenProps<'groupDetail'>) {
    const { group_id = 0, invite_uid = 0, join_from } = globalRouter.getParams(screen);
    this.group_id = group_id;
    this.inviter_uid = invite_uid;
    // Skipped when nobody invited, so that opening the page directly does not overwrite an
    // invitation noted earlier for this group.
    if (invite_uid) noteInvitation(group_id, invite_uid, join_from);
    globalStore.accountStore.loadUseInfo();
  }

  /**
   * Returns the group without storing it; the page passes it to `setData`. `mapRecord` is given
   * the bean class, whose fields have defaults.
   */
  async loadData() {
    return mapRecord(GroupDetailBean, await orGone(GroupApi.groupDetail(this.group_id), '拼团不存在'));
  }

  setData(group: GroupDetailBean) {
    this.data = group;
  }

  /**
   * With `user_num` 3 and `join_num` 2, one is missing.
   */
  leftNumber() {
    return this.data.user_num - this.data.join_num;
  }

  /** Whether the viewer sees what the invited see. The address alone may have been passed on too. */
  isInviter() {
    // A link that names an inviter wins over membership: a member who opens a friend's link gets
    // the invited view.
    return this.inviter_uid !== 0 || !this.data.is_join_group;
  }

  groupStatusText() {
    return this.isInviter() ? this.inviterGroupStatusText() : this.otherGroupStatusText();
  }

  /**
   * The first match wins, so the order is the priority. A full group of a sold-out offer reads as
   * sold out, not as full.
   */
  inviterGroupStatusText() {
    const { group_status, is_join_group, sold_out } = this.data;
    if (!this.isOffered() || group_status === CANCEL) return '来晚了，活动已结束~';
    if (is_join_group) return '你已经参团了~';
    if (sold_out) return '来晚了，拼团课程已售罄啦~';
    if (group_status === SUCCESS) return '来晚了，该团已满，重新开个团吧~';
    return group_status === WAIT ? `仅剩${this.leftNumber()}人，快加入我的团吧` : '';
  }

  /**
   * Every status other than WAIT and SUCCESS reads as failed. A filled `course` decides between
   * going to study and opening another group.
   */
  otherGroupStatusText() {
    const { group_status, course } = this.data;
    if (group_status === WAIT) return `仅差${this.leftNumber()} 人拼团成功`;
    if (group_status !== SUCCESS) return '还需努力，这个团没拼成功哦~';
    return course ? ' 恭喜，拼团成功，赶快前往学习吧~' : '恭喜，拼团成功，可以再开一次团哦~';
  }

  /**
   * An empty text means that no button is drawn.
   */
  leftBtnText(): ActionText | '' {
    if (!this.isInviter()) return Action.ORDER_DETAIL;
    return this.data.sold_out ? Action.BUY : '';
  }

  /**
   * For the invited, the checks before WAIT mirror those of the status text: sold out gives 单独购买
   * on the left and 随便逛逛 here. For members, a complete group leads to study if it has a `course`,
   * and to a new group if it has a `book`.
   */
  rightBtnText(): ActionText | '' {
    const { group_status, is_join_group, sold_out, course, book } = this.data;
    if (this.isInviter()) {
      if (!this.isOffered() || is_join_group || sold_out) return Action.LOOK_AROUND;
      if (group_status === WAIT) return Action.JOIN_GROUP;
      return group_status === SUCCESS || group_status === CANCEL ? Action.RE_OPEN : '';
    }
    if (group_status === SUCCESS && course) return Action.GO_STUDY;
    if ((group_status === SUCCESS && book) || group_status === CANCEL) return Action.RE_OPEN;
    return group_status === WAIT ? Action.INVITE_FRIENDS_JOIN_GROUP : '';
  }

  /** Whether an empty seat shows. */
  showOther() {
    // Counts the listed users, not `join_num`: with two of them in a waiting group the seat shows,
    // with three it does not.
    return this.data.group_users.length < 3 && this.data.group_status === WAIT;
  }

  /** `poster`: the address of its picture. */
  getShareInfo(poster: string): Partial<ShareInfoBean> {
    return {
      id: this.group_id,
      title: this.groupStatusText(),
      cover_img: poster,
      content: '我已下单，快来和我一起拼团购买学习吧!',
      url: NativeAction.getBaseH5Url() + invitationTo(this.group_id),
    };
  }

  /**
   * An offer that has not started counts as not offered, just like one that has ended.
   */
  private isOffered() {
    return this.data.spell_group_status === GroupActivityStatus.LOADING;
  }
}
