/*
 * Turns a priced purchase into the request that places the order, sends it through SendOnce and
 * leads the buyer on by the reply. A refusal is shown first; it goes back to the caller only if it
 * names no order, otherwise that order is opened. An order with something to pay leads to the pay
 * page, a free one to its group or to what was bought. Each of these moves depends on isHere(),
 * asked again after the waiting.
 */
import type { AddressItemBean } from '@common/bean/AddressItemBean';
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { notePage } from '@common/helper/page/notePage';
import type { SendOnce } from '@common/helper/send/SendOnce';
import { orRefusal, Refusal } from '@common/network/failures';
import { TimeManager } from '@common/network/TimeManager';
import { PayApi } from '@common/pay/PayApi';
import { OrderTypeEnum } from '@common/pay/payBeans';
import { Toast } from '@common/ui';
import { readInvitation } from '@feature/group/store/invitation';
import { kindOfExistingOrder } from '@feature/order/store/orderKinds';
import { isMixed, type PayConfirmBean } from '../bean/PayConfirmBean';
import { PayUtils } from './PayUtils';
import { hasCoupon, mixedItems, needsAddress, type Quote, singleItem } from './quote';

export function orderBody(purchase: PayConfirmBean, { num, info, checked_coupon }: Quote, address?: AddressItemBean) {
  const { id, order_type, discountId, spell_id, group_id, promoter_id } = purchase;
  // Several items go out as an array with the discount or package, a single one as JSON text.
  const items = isMixed(purchase)
    ? {
        shop_infos: mixedItems(purchase, info),
        discount_id: discountId,
        package_id: order_type === OrderTypeEnum.CoursePackage ? id : '',
      }
    : { shop_infos: JSON.stringify([singleItem(purchase, num, checked_coupon.coupon_id)]) };
  // A spell_id of 0 leaves out all group fields. Otherwise group_id 4 gives join_from 1, and
  // group_id 0, a new group, gives 0.
  return {
    order_type,
    ...items,
    address_id: (needsAddress(purchase, info) && address?.id) || 0,
    ...(spell_id !== 0 && { spell_id, group_id, join_from: group_id ? 1 : 0, ...readInvitation(group_id) }),
    promoter_id,
  };
}

/** Orders, and leads on: to pay, to what costs nothing, or to an order that stands in the way. Gives any other refusal. */
export async function submitOrder(
  submitting: SendOnce,
  purchase: PayConfirmBean,
  quote: Quote,
  address?: AddressItemBean,
) {
  const isHere = notePage();
  // Taken before the request and rounded down: a press at 100.7 counts as 100, so an order dated
  // 100 is not older than it.
  const pressedAt = Math.floor(TimeManager.getInstance().getServerTimeSec());
  const send = () => orRefusal(PayApi.submitOrder(orderBody(purchase, quote, address)));
  // Without an answer its number is known: the pay page finds out whether something is left to pay.
  const order = (await submitting.send(send, pressedAt)) ?? { id: Number(submitting.foundRecord) };
  if (order instanceof Refusal) {
    const { message, order_id } = order;
    // Resolves when the toast closes, so the message can be read before the page changes.
    await new Promise<void>((close) => Toast.info(message, 1, close, false));
    if (!order_id) return order;
    if (isHere()) globalRouter.replace('orderDetail', { order_id, order_type: kindOfExistingOrder(purchase) });
    return;
  }
  // Stands before the isHere check, so the lists reload even if the buyer has moved on.
  if (order.is_zero_buy && !purchase.spell_id) PayUtils.refreshPages();
  if (!isHere()) return;
  // A found record holds only an id: order_id falls back to it, type and shop_id to the purchase,
  // and the missing is_zero_buy leads to the pay page.
  const { id, order_id = id, type = purchase.type, shop_id = purchase.id, spell_id, group_id } = order;
  if (!order.is_zero_buy) {
    const isEntityPay = purchase.type === ShopTypeEnum.GOODS ? 1 : 0;
    const shown = { shown_price: quote.order_price, with_coupon: hasCoupon(purchase, quote) };
    globalRouter.replace('pay', { order_id, ...shown, type, shop_id, spell_id, group_id, isEntityPay });
  } else if (purchase.spell_id)
    globalRouter.openInPlace('groupDetail', { group_id: group_id ?? 0, invite_uid: undefined });
  else PayUtils.toOrder(purchase.type, { shop_id: purchase.id });
}
