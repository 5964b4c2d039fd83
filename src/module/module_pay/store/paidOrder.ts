import { PayStatusEnum } from '@common/enum/PayEnums';
import { mapRecord } from '@common/helper/load/mapRecord';
import type { RouteParams } from '@common/navigation/routes';
import { orRefusal, Refusal } from '@common/network/failures';
import { PayApi } from '@common/pay/PayApi';
import { PaidOrder } from '@common/pay/payBeans';
import { GroupApi } from '@feature/group/api/GroupApi';
import { PayOrderBean } from '../bean/PayOrderBean';

/** A thing as orders name it: by its kind and id. */
type Thing = Record<'shop_id' | 'shop_type', number>;

/** Whether all of these things were ordered with it, and not before `since`, in seconds of the school's clock. */
export async function isOrderOf(order_id: number, things: Thing[], since = 0) {
  const { items, created_at } = await askOrder(order_id);
  if (created_at && created_at < since) return false;
  const isSame = (a: Thing, b: Thing) =>
    Number(a.shop_id) === Number(b.shop_id) && Number(a.shop_type) === Number(b.shop_type);
  return things.every((thing) => items.some((item) => isSame(item, thing)));
}

export const askOrder = async (order_id: number) => mapRecord(PayOrderBean, await PayApi.getOrderInfo(order_id));

/** What a payment has bought; nothing while it has not arrived. One in WeChat's browser has no number: its order tells. */
export async function askPayment(payment: Partial<RouteParams['payMiddle']>): Promise<PaidOrder | undefined> {
  const { payment_number, pay_type = '', order_id = 0 } = payment;
  if (!payment_number) return askPaidOrder(order_id);
  const reply = await orRefusal(PayApi.getPaySyncNotify(payment_number, pay_type));
  return !reply || reply instanceof Refusal ? undefined : mapRecord(PaidOrder, reply);
}

/** The same where only the order is known. */
export async function askPaidOrder(order_id: number): Promise<PaidOrder | undefined> {
  const { pay_status, group_id, items } = await askOrder(order_id);
  return pay_status === PayStatusEnum.PAID ? mapRecord(PaidOrder, { ...items[0], group_id }) : undefined;
}

/** The buyer's own group while others are missing. It may be new: then nobody but the paid order knows it. */
export async function waitingGroup(order_id: number, spell_id: number): Promise<number> {
  if (!spell_id) return 0;
  const unknown = () => undefined;
  const [order, groups] = await Promise.all([
    askOrder(order_id).catch(unknown),
    GroupApi.spellGroupJoin(spell_id).catch(unknown),
  ]);
  const open = groups?.list ?? [];
  const own = order?.group_id ? open.find(({ group_id }) => Number(group_id) === order.group_id) : open[0];
  return own && Number(own.left_num) > 0 ? own.group_id : 0;
}
