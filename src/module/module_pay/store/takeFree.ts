import { PayStatusEnum } from '@common/enum/PayEnums';
import { warn } from '@common/helper/failure/warn';
import { notePage } from '@common/helper/page/notePage';
import type { SendOnce } from '@common/helper/send/SendOnce';
import { orRefusal, Refusal } from '@common/network/failures';
import { quietly } from '@common/network/quietly';
import type { PlacedOrder } from '@common/pay/payBeans';
import { askOrder } from './paidOrder';

async function isUnpaid(order_id: number) {
  const order = await quietly(() => askOrder(order_id)).catch(warn('nobody knows whether this is to be paid'));
  return order?.pay_status === PayStatusEnum.UNPAID;
}

/**
 * Orders what costs this user nothing. Where that has changed meanwhile, as when a membership has ended, the order waits to
 * be paid: then it leads there, and gives false.
 */
export async function takeFree(taking: SendOnce, order: () => Promise<PlacedOrder | null>, shop_id: number) {
  const isHere = notePage();
  const placed = await taking.send(() => orRefusal(order()), shop_id);
  const isRefused = placed instanceof Refusal;
  const order_id = (isRefused ? placed.order_id : !placed?.is_zero_buy && placed?.id) || 0;
  if (order_id && (await isUnpaid(order_id))) {
    if (isHere()) globalRouter.push('pay', { order_id, shop_id });
    return false;
  }
  if (isRefused) throw placed;
  return true;
}
