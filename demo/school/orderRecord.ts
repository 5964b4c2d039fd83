/*
 * Works out how an order stands from its moments, its refunds and its group, and builds the record
 * that is shown of it. No state is written back: the functions compare stored times with the
 * clock, so the same order can give another answer a minute later. A failed group outweighs the
 * other signs, which is why the functions for order, payment and lines ask for it early.
 * `recordOf` brings their answers together.
 */
import { ShopTypeEnum as Kind } from '@common/enum/ShopEnums';
import { HOUR, seconds } from '../kit';
import { hoursLeftOf } from './arranged';
import { courseOf } from './catalogue';
import { endOfStudy } from './enrolments';
import { groupOf, groupStatus, offerOf } from './groups';
import type { Order } from './orders';

/** Unpaid orders are cancelled after this, shipped ones count as received after a week. */
const TO_PAY = HOUR / 2;
const TO_RECEIVE = 7 * 24 * HOUR;

export const isSent = ({ shop_type }: Order) => shop_type === Kind.GOODS;
/**
 * 0 without a group, 1 when it is complete, 2 while members are missing, 3 when it failed. An
 * order gets its `group_id` on payment, so an unpaid one gives 0 here even if it is meant for a
 * group.
 */
export const groupState = ({ group_id }: Order) => {
  const group = groupOf(group_id);
  return group ? groupStatus(group) : 0;
};

/**
 * An unpaid order lapses without any job that closes it: from exactly half an hour after
 * `created_at` this is true. A paid order counts as cancelled too once its group has failed.
 */
export const isCancelled = (order: Order) =>
  order.cancelled_at > 0 || (!order.isPaid && order.created_at + TO_PAY <= seconds()) || groupState(order) === 3;

const isReceived = (order: Order) =>
  order.received_at > 0 || (order.shipped_at > 0 && order.shipped_at + TO_RECEIVE <= seconds());

/** 1 under way, 2 complete, 3 closed. */
function orderStatus(order: Order) {
  if (isCancelled(order)) return 3;
  // Goods are complete on receipt, other things as soon as they are paid, unless their group still
  // waits for members.
  const isDone = order.isPaid && (isSent(order) ? isReceived(order) : groupState(order) !== 2);
  return isDone ? 2 : 1;
}

function shipStatus(order: Order) {
  if (!isSent(order)) return 2;
  // Must come before the look at `shipped_at`, which stays set after receipt and would keep the
  // order at 3.
  if (isReceived(order)) return 4;
  return order.shipped_at ? 3 : 1;
}

/** How an order or a thing of it stands after a refund was asked for. Who is refused sees it, and may ask again. */
const afterRefund: Record<number, number> = { 1: 3, 2: 5, 4: 6, 5: 6, 6: 4 };

/** Whether all pieces of a line were paid back. */
const isReturned = ({ refunds }: Order, { id, product_number }: Order['priced']['items'][number]) =>
  refunds
    .filter(({ status }) => status === 2)
    .flatMap(({ items }) => items)
    .filter(({ shop_id }) => shop_id === id)
    .reduce((sum, { refund_num }) => sum + refund_num, 0) >= product_number;

/** Of an order whose group failed the money goes back. */
export function payStatus(order: Order) {
  if (!order.isPaid) return 1;
  if (groupState(order) === 3) return 5;
  // The latest application alone decides, so a new one after a refusal replaces the old answer.
  const last = order.refunds.at(-1);
  // Once a part is paid back, the rest goes on.
  const isPart = last?.status === 2 && order.priced.items.some((item) => !isReturned(order, item));
  // Without a refund the lookup of 0 finds nothing and the order stays at 2, paid. If one of two
  // lines was paid back it is 2 as well; with both paid back, status 2 turns into 5.
  return (!isPart && afterRefund[last?.status ?? 0]) || 2;
}

const paidBack = ({ refunds }: Order) =>
  refunds.reduce((sum, { status, refund_price }) => sum + (status === 2 ? refund_price : 0), 0);

const lineStatus = (order: Order, item: Order['priced']['items'][number]) => {
  if (groupState(order) === 3) return 5;
  // The latest refund that names this line, which need not be the latest of the order.
  const refund = order.refunds.findLast(({ items }) => items.some(({ shop_id }) => shop_id === item.id));
  // Some pieces are back but not all: of 3 books 1 was paid back, so the sum 1 is below 3. This
  // has to precede the table, which would give 5 for the whole line.
  if (refund?.status === 2 && !isReturned(order, item)) return 8;
  const refunded = afterRefund[refund?.status ?? 0];
  if (refunded) return refunded;
  if (!order.isPaid) return isCancelled(order) ? 12 : 1;
  return { 1: 9, 2: 2, 3: 10, 4: 11 }[shipStatus(order)] ?? 2;
};

/** How long a bought course can be studied. */
function validityOf({ pay_time }: Order, id: number) {
  const course = courseOf(id);
  // An id that is no course falls back to type 1 and no time, and its end becomes 0.
  const { valid_type = 1, valid_time = 0 } = course ?? {};
  return { valid_type, valid_time, valid_end_time: course ? endOfStudy(course, pay_time) : 0 };
}

/** The order as records show it: here `order_price` is without the freight. */
export function recordOf(order: Order) {
  const { priced, address, created_at } = order;
  // Looked up apart from the offer, because an unpaid group order knows its offer but has no group
  // yet; its `join_num` is then 0. A group that is found must have at least one member.
  const group = groupOf(order.group_id);
  const offer = offerOf(order.spell_id);
  // Amounts are in fen. `order_time_out` counts down in seconds: 600 after ordering, 1200 are
  // left. `fact_price` is rounded per piece, so 1000 for 3 pieces gives 333, and times 3 it need
  // not match `paid_price`.
  return {
    id: order.id,
    order_number: order.order_number,
    order_type: order.order_type,
    title: order.title,
    shop_type: order.shop_type,
    shop_ids: String(order.shop_id),
    spell_id: order.spell_id,
    group_id: order.group_id || order.wantedGroup,
    user_num: offer?.user_num ?? 0,
    group_status: groupState(order),
    group_info: offer
      ? {
          group_bn: String(order.group_id),
          group_status: groupState(order),
          join_num: group?.members.length ?? 0,
          open_group_uid: group?.members[0].uid ?? 0,
          user_num: offer.user_num,
        }
      : undefined,
    order_status: orderStatus(order),
    pay_status: payStatus(order),
    ship_status: shipStatus(order),
    pay_type: order.pay_type,
    pay_time: order.pay_time,
    created_at,
    order_price: order.price - priced.ship_price,
    ship_price: priced.ship_price,
    original_price: priced.price,
    coupon_discount: priced.coupon_price,
    other_discount: priced.discount_price,
    refund_price: groupState(order) === 3 ? order.price : paidBack(order),
    order_time_out: order.isPaid || isCancelled(order) ? 0 : created_at + TO_PAY - seconds(),
    is_virtual: isSent(order) ? 2 : 1,
    is_overtime: 2,
    is_can_refund: payStatus(order) === 2 && !order.points ? 1 : 0,
    is_comment: order.is_comment,
    address_id: address?.id ?? 0,
    address_info: address && {
      consignee: address.user_name,
      consignee_mobile: address.mobile,
      province_name: address.province_name,
      city_name: address.city_name,
      district_name: address.district_name,
      address: address.address,
    },
    logistics_info:
      address && isSent(order) && order.shipped_at
        ? [
            {
              ...address,
              logistics_no: `SF${order.order_number}`,
              logistics_name: '顺丰速运',
              consignee: address.user_name,
              material_content: order.title,
              auto_confirm_at: order.shipped_at + TO_RECEIVE,
            },
          ]
        : [],
    items: priced.items.map((item) => ({
      shop_id: item.id,
      shop_type: item.shop_type,
      shop_name: item.title,
      cover_img: item.cover_img,
      periods_num: item.section_num,
      product_number: item.product_number,
      product_price: item.price,
      paid_price: item.paid_price,
      id: item.id,
      price: item.price * item.product_number,
      coupon_price: item.checked_coupon.discounted_price2 ?? 0,
      discount_price: item.discount_price,
      can_refund: !order.isPaid || [3, 4, 5].includes(lineStatus(order, item)) ? 2 : 1,
      can_refund_num: item.shop_type === Kind.PERIODS_PACKAGE ? hoursLeftOf(order) : item.product_number,
      fact_price: Math.round(item.paid_price / item.product_number),
      shop_status: lineStatus(order, item),
      ...validityOf(order, item.id),
    })),
  };
}
