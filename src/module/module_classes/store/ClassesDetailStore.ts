/*
 * Holds the state of a class's page and turns presses on its buttons into navigation.
 * `requestData` gathers and shapes the replies without touching the fields; `setData` then writes
 * them in one action, so observers see class, offer and groups change together. The buying methods
 * consult `ClassesHelper.normalBuyStatus`, and those that lead to a purchase end in `order`, which
 * opens `payConfirm` with or without group data.
 */
import type { CommissionInfoBean } from '@common/distribute/distributeBeans';
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { warn } from '@common/helper/failure/warn';
import { listOf } from '@common/helper/load/listOf';
import { mapRecord } from '@common/helper/load/mapRecord';
import { Once } from '@common/helper/send/Once';
import type { ScreenProps } from '@common/navigation/routes';
import { Gone, orGone } from '@common/network/failures';
import type { CouponBean } from '@feature/coupon/bean/CouponBean';
import { CourseHelper } from '@feature/course/store/CourseHelper';
import { GroupApi } from '@feature/group/api/GroupApi';
import type { OpenGroup } from '@feature/group/bean/groupRecords';
import { SpellGroupInfoBean } from '@feature/group/bean/SpellGroupInfoBean';
import { GroupHelper } from '@feature/group/store/GroupHelper';
import { action, observableRef } from 'mobx';
import { ClassesApi } from '../api/ClassesApi';
import { ClassesDetailBean, ClassesDetailInfoBean } from '../bean/ClassesDetailBean';
import { ClassesBuyStatus } from '../enum/ClassesBuyStatus';
import { ClassesHelper } from './ClassesHelper';

const MISSING = '商品不存在';

/** A class with its offer to groups, and the ways to buy it. */
export class ClassesDetailStore {
  /**
   * Id 0 means that nothing has loaded yet. The object is replaced as a whole, since a reference
   * observable does not notice changes inside it.
   */
  @observableRef accessor classesInfo = new ClassesDetailInfoBean();
  @observableRef accessor groupInfo = new SpellGroupInfoBean();
  /** The groups that one can join. */
  @observableRef accessor groupJoinBeans: OpenGroup[] = [];
  @observableRef accessor couponList: CouponBean[] = [];
  /** What it earns who recommends the class. */
  @observableRef accessor distribute: CommissionInfoBean | undefined;
  readonly id: number;
  private readonly promoter_id: number;
  readonly buying = new Once();

  constructor(screen: ScreenProps<'classesDetail'>) {
    // Absent ids become 0, and a `promoter_id` of 0 is sent along with the order like any other.
    const { id = 0, promoter_id = 0, distribute_uid } = globalRouter.getParams(screen);
    this.id = id;
    this.promoter_id = promoter_id;
    globalStore.distributeStore.noteInviter(distribute_uid);
  }

  /**
   * Class and offer are requested side by side, and a rejection of either fails the whole load.
   * The open groups need the offer's id, so they come afterwards and only where the group buy is
   * shown; if that request fails, a warning is noted and the page loads with an empty list.
   */
  async requestData() {
    const [reply, offer] = await Promise.all([
      orGone(ClassesApi.getClassesDetail(this.id), MISSING),
      ClassesApi.spellGroupInfo(this.id),
    ]);
    const detail = mapRecord(ClassesDetailBean, reply);
    // The buying rules call `isBuy()` on this object, so it has to be mapped to its own class and
    // cannot stay the plain part of the reply.
    const info = mapRecord(ClassesDetailInfoBean, detail.info);
    const group = mapRecord(SpellGroupInfoBean, offer);
    const groups = CourseHelper.isShowGroup(info, group)
      ? await GroupApi.spellGroupJoin(group.id).catch(warn('no open groups'))
      : undefined;
    return { ...detail, info, group, groups: listOf(groups?.list) };
  }

  @action setData(data: Awaited<ReturnType<ClassesDetailStore['requestData']>>) {
    // A reply without an id counts as a missing class too. Throwing before the first assignment
    // leaves the fields as they were.
    if (!data.info.id) throw new Gone(MISSING);
    this.classesInfo = data.info;
    this.groupInfo = data.group;
    this.groupJoinBeans = data.groups;
    this.couponList = data.coupon;
    this.distribute = data.distribute_item;
  }

  isShowGroup() {
    return CourseHelper.isShowGroup(this.classesInfo, this.groupInfo);
  }

  /** Beside a group buy the class cannot be bought alone while the user's own group waits. */
  canBuyAlone() {
    // True for a user without a group and for one whose group is complete; false for one who has
    // joined a group that is not complete yet.
    return !this.groupInfo.isJoinGroup() || this.groupInfo.isGroupBuySuccess();
  }

  /**
   * A user who owns the class goes to `min_class_id`, not to the `id` on sale. `FREE` and `BUY`
   * both fall to the default, so a free class is ordered like a paid one.
   */
  onSubmit() {
    if (!globalStore.accountStore.checkLogin()) return;
    switch (ClassesHelper.normalBuyStatus(this.classesInfo)) {
      case ClassesBuyStatus.SELL_OUT:
        return;
      case ClassesBuyStatus.GO_STUDY:
        return globalRouter.push('myClassDetail', { id: this.classesInfo.min_class_id });
      default:
        this.order();
    }
  }

  /**
   * Login is settled before the user's group is looked at. The rest is left to `onSubmit`, so an
   * owner or a sold-out class is treated just as without a group buy.
   */
  buyAlone() {
    if (!globalStore.accountStore.checkLogin()) return;
    if (this.canBuyAlone()) this.onSubmit();
  }

  buyInGroup() {
    return GroupHelper.buyInGroup(this.groupInfo, this.buying, () => this.openGroup());
  }

  /**
   * Called back by `GroupHelper.buyInGroup`. The order names the offer in `spell_id` and has
   * `group_id` 0, as the group is yet to be opened. Where `onSubmit` stays silent on a sold-out
   * class, this shows a toast.
   */
  private openGroup() {
    switch (ClassesHelper.normalBuyStatus(this.classesInfo)) {
      case ClassesBuyStatus.SELL_OUT:
        return showToast('已售罄，你来晚了哦~');
      case ClassesBuyStatus.GO_STUDY:
        return globalRouter.push('classesDetail', { id: this.id, dis_type: 2 });
      default:
        this.order({ spell_id: this.groupInfo.id, group_id: 0 });
    }
  }

  /**
   * Spreading an absent `group` adds no keys, so a purchase alone carries neither `spell_id` nor
   * `group_id`.
   */
  private order(group?: { spell_id: number; group_id: number }) {
    const { id, promoter_id } = this;
    globalRouter.push('payConfirm', { id, type: ShopTypeEnum.CLASSES, promoter_id, ...group });
  }
}
