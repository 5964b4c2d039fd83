/*
 * Feeds raw order fields through `readOrder` and checks two results together: the state label from
 * `getListDescData` and the buttons from `actionsOf`. The rows build on a few base orders and
 * override the fields that matter, so a row shows what tips the decision. The buttons are compared
 * as one string joined by spaces, which pins their order as well as their presence.
 */
import { OrderTypeEnum as Kind } from '@common/enum/OrderEnums';
import { OrderListBean, readOrder } from '../bean/OrderListBean';
import { actionsOf } from './orderActions';
import { getListDescData } from './orderStates';

/**
 * Paid but not yet sent: with `pay_status` 2 and `ship_status` 1 it reads 待发货.
 */
const goods = { shop_type: 12, order_status: 1, pay_status: 2, ship_status: 1, is_overtime: 2, is_can_refund: 1 };
const complete = { ...goods, order_status: 2, ship_status: 4 };
/**
 * A course has nothing to send, so no shipping rule matches `ship_status` 2; `order_status` 2 is
 * what makes it complete.
 */
const course = { ...goods, shop_type: 5, order_status: 2, ship_status: 2 };
/**
 * Back to `order_status` 1, or the order would count as done; the rows then add the
 * `group_status`.
 */
const group = { ...course, order_status: 1, spell_id: 7 };

test.each<[string, object, Kind, string, string]>([
  ['unpaid goods', { ...goods, pay_status: 1 }, Kind.GOODS, '待支付', '取消订单 立即支付 修改地址'],
  ['cancelled goods', { ...goods, pay_status: 1, order_status: 3 }, Kind.GOODS, '交易关闭', '修改地址'],
  ['paid goods', goods, Kind.GOODS, '待发货', '申请退款 修改地址'],
  ['shipped goods', { ...goods, ship_status: 3 }, Kind.GOODS, '已发货', '确认收货 申请退款 修改地址'],
  ['received goods', complete, Kind.GOODS, '交易完成', '申请退款 去评价 修改地址'],
  ['rated goods', { ...complete, is_overtime: 1, is_comment: 1 }, Kind.GOODS, '交易完成', '已评价 修改地址'],
  ['a course', course, Kind.COURSE, '交易完成', '申请退款'],
  ['a one-to-one lesson', course, Kind.OTO, '交易完成', ''],
  ['a course for nothing', { ...course, order_price: 0 }, Kind.COURSE, '交易完成', ''],
  ['a course for a study card', { ...course, pay_type: 5 }, Kind.COURSE, '交易完成', ''],
  ['a course as a gift', { ...course, pay_type: 6 }, Kind.COURSE, '交易完成', ''],
  ['a course paid at the school', { ...course, pay_type: 8 }, Kind.COURSE, '交易完成', ''],
  ['a waiting group', { ...group, group_status: 2 }, Kind.COURSE, '拼团中', '拼团详情 邀请参团'],
  ['a failed group', { ...group, group_status: 3 }, Kind.COURSE, '退款中', '退款记录 拼团详情'],
  ['a failed refund', { ...course, pay_status: 6 }, Kind.COURSE, '退款失败', '退款记录 重新退款'],
  [
    'a refund of one of two courses',
    { ...course, items: [{ shop_status: 5 }, { shop_status: 2 }] },
    Kind.COURSE,
    '部分退款',
    '退款记录 申请退款',
  ],
])('%s', (_, fields, kind, state, actions) => {
  // `fields` comes last so that a row can replace the price or the way of paying.
  const order = readOrder(OrderListBean, { order_price: 100, pay_type: 2, ...fields });
  expect([getListDescData(order).text.list, actionsOf(order, kind, true).join(' ')]).toEqual([state, actions]);
  // Its own page offers another way to the address.
  expect(actionsOf(order, kind, false).join(' ')).toBe(actions.replace(/ ?修改地址/, ''));
});
