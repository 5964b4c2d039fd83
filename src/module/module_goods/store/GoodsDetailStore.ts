/*
 * Loads goods with their group offer and turns a press on a button into the next page. loadData
 * asks for both at once, and setData takes the replies in the same order; if there is an offer, it
 * then asks for the open groups, which arrive later. The beans are replaced as a whole: a field
 * changed in place would not redraw the page.
 */
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { warn } from '@common/helper/failure/warn';
import { mapRecord } from '@common/helper/load/mapRecord';
import { Once } from '@common/helper/send/Once';
import type { ScreenProps } from '@common/navigation/routes';
import { orGone } from '@common/network/failures';
import { GroupApi } from '@feature/group/api/GroupApi';
import type { OpenGroup } from '@feature/group/bean/groupRecords';
import { SpellGroupInfoBean } from '@feature/group/bean/SpellGroupInfoBean';
import { GroupHelper } from '@feature/group/store/GroupHelper';
import { action, observableRef } from 'mobx';
import { GoodsApi } from '../api/GoodsApi';
import { GoodsDetailBean } from '../bean/GoodsDetailBean';

/** Goods with their offer to groups, and the ways to buy them. */
export class GoodsDetailStore {
  @observableRef accessor data = new GoodsDetailBean();
  @observableRef accessor groupInfo = new SpellGroupInfoBean();
  @observableRef accessor groupJoinBeans: OpenGroup[] = [];
  readonly id: number;
  private readonly promoter_id: number;
  /**
   * Shared by all presses on the group button, so that two quick ones lead to one order; the foot
   * reads isRunning from it.
   */
  readonly buying = new Once();

  constructor(private readonly screen: ScreenProps<'goodsDetail'>) {
    const { id = 0, promoter_id = 0, distribute_uid } = globalRouter.getParams(screen);
    this.id = id;
    this.promoter_id = promoter_id;
    globalStore.distributeStore.noteInviter(distribute_uid);
  }

  loadData() {
    const detail = orGone(GoodsApi.getGoodsDetail(this.id, this.promoter_id), '商品不存在');
    // If either request fails, the whole load fails, because Promise.all rejects with the first
    // rejection.
    return Promise.all([detail, GoodsApi.spellGroupGoodsInfo(this.id)]);
  }

  @action setData([detail, group]: unknown[]) {
    this.data = mapRecord(GoodsDetailBean, detail);
    this.groupInfo = mapRecord(SpellGroupInfoBean, group);
    if (this.isShowGroup()) {
      // Not awaited, so the page need not wait for the groups. A failure ends in the warning and
      // leaves the list as it was.
      GroupApi.spellGroupJoin(this.groupInfo.id).then(
        (groups) => this.setGroupJoinBeans(groups?.list ?? []),
        warn('no open groups'),
      );
    }
  }

  private setGroupJoinBeans(groups: OpenGroup[]) {
    this.groupJoinBeans = groups;
  }

  isShowGroup() {
    return this.groupInfo.id !== 0;
  }

  private isPromotion() {
    return globalStore.distributeStore.isPromotion(globalRouter.getParams(this.screen));
  }

  buyText(aloneText: string) {
    if (this.data.price === 0) return '免费领取';
    return this.isPromotion() ? '立即推广' : aloneText;
  }

  buy() {
    const { id, promoter_id } = this;
    // The login comes first, so a visitor is sent through checkLogin even for sold-out goods. With
    // 10 in stock and 12 sold, left is 0 and the press ends here.
    if (!globalStore.accountStore.checkLogin() || this.data.left === 0) return;
    if (this.isPromotion()) return globalRouter.push('promotionNow', { goods_id: id, goods_type: 2 });
    globalRouter.push('payConfirm', { id, type: ShopTypeEnum.GOODS, isEntityGoods: true, promoter_id });
  }

  buyInGroup() {
    const { id, promoter_id, groupInfo } = this;
    const order = { id, type: ShopTypeEnum.GOODS, spell_id: groupInfo.id, group_id: 0, promoter_id };
    return GroupHelper.buyInGroup(groupInfo, this.buying, () => globalRouter.push('payConfirm', order), 0);
  }
}
