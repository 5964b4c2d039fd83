import { OrderTypeRespEnum } from '@common/enum/OrderEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { laterOnPage } from '@common/helper/page/laterOnPage';
import { notePage } from '@common/helper/page/notePage';
import type { Once } from '@common/helper/send/Once';
import { orRefusal, Refusal } from '@common/network/failures';
import { PayApi } from '@common/pay/PayApi';
import type { SpellGroupInfoBean } from '../bean/SpellGroupInfoBean';
import { GroupBuyStatus, GroupBuyStatusText } from '../enum/GroupEnums';

/** What every page that sells to groups asks and says. */
export class GroupHelper {
  static groupBuyStatus({ is_join_spell }: SpellGroupInfoBean) {
    return is_join_spell ? GroupBuyStatus.GROUP_INFO : GroupBuyStatus.GROUP_BUY;
  }

  static groupBuyText(offer: SpellGroupInfoBean) {
    return GroupBuyStatusText[GroupHelper.groupBuyStatus(offer)];
  }

  /** Whether the user may order in a group, and still wants to. Who has an open order already is led to it. */
  static async CheckSpell({ spell_id = 0, group_id = 0 }: { spell_id?: number; group_id?: number }): Promise<boolean> {
    const isHere = notePage();
    const reply = await orRefusal(PayApi.checkSpell(spell_id, group_id));
    if (!isHere()) return false;
    if (!(reply instanceof Refusal)) return true;
    const { message, order_id } = reply;
    showToast(message);
    const openOrder = (id: number) =>
      globalRouter.push('orderDetail', { order_id: id, order_type: OrderTypeRespEnum.GROUP });
    if (order_id) laterOnPage(1000, () => openOrder(order_id));
    return false;
  }

  /**
   * Shows the user's own group, or lets `open` begin one once the school has agreed. The offer may name a group that has
   * ended: `group_id` is what the school is asked about.
   */
  static buyInGroup(offer: SpellGroupInfoBean, sending: Once, open: () => void, group_id = offer.group_id) {
    if (!globalStore.accountStore.checkLogin()) return;
    const { id: spell_id } = offer;
    if (offer.isJoinGroup()) return globalRouter.push('groupDetail', { group_id: offer.group_id });
    return sending.run(async () => (await GroupHelper.CheckSpell({ spell_id, group_id })) && open()).catch(showFailure);
  }
}
