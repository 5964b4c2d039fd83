/*
 * Reduces the several status fields of an order to one `DescId` and supplies the words for it.
 * `stateOf` runs the order through the ordered `rules`, and both the list and the order's own page
 * go through it, so they can't disagree on the state. They differ just in which columns of `texts`
 * they take. The id is returned along with the text because the choice of buttons depends on it
 * too.
 */
import { GroupStatusEnum as Group, ShipStatusEnum as Ship, OrderStatusEnum as Status } from '@common/enum/OrderEnums';
import { PayStatusEnum as Pay } from '@common/enum/PayEnums';
import { ShopStatusEnum, ShopTypeEnum } from '@common/enum/ShopEnums';
import { decide, type Rules } from '@common/helper/value/decide';

/** Where an order stands, as users see it. The school tells that in several fields. */
export enum DescId {
  UNPAID = 1,
  /** Paid, while the group waits for others. */
  GROUPING = 2,
  /**
   * Like `UNSHIP`, but for a group that has filled up.
   */
  GROUPED_UNSHIP = 3,
  UNSHIP = 4,
  SHIPED = 5,
  GROUPED_COMPLETE = 6,
  COMPLETE = 7,
  /**
   * Also the fallback for an order that no rule matches.
   */
  CLOSED = 10,
  REFUND_APPLING = 11,
  REFUNDING = 12,
  REFUND_FAIL = 13,
  REFUNDED_CLOSE = 14,
  /**
   * Comes from the items, not from the order's `pay_status`.
   */
  REFUND_PART = 15,
}

/**
 * The fields the rules read; any bean that has them will do.
 */
interface OrderState {
  order_status: number;
  pay_status: number;
  ship_status: number;
  group_status: number;
  spell_id: number;
  items: { shop_status: number }[];
}

const RETURNED = [ShopStatusEnum.REFUNDED, ShopStatusEnum.REFUND_PART];
/**
 * `spell_id` is tested too, so that a `group_status` on an ordinary order doesn't make it a group
 * order.
 */
const isGrouped = ({ spell_id, group_status }: OrderState) => spell_id !== 0 && group_status === Group.GROUPED;
/**
 * Either sign is enough: goods that were received count as done even if the trade status lags
 * behind.
 */
const isDone = ({ order_status, ship_status }: OrderState) =>
  order_status === Status.TRADE_COMPLETE || ship_status === Ship.RECEIVED;

/**
 * The first match wins, so the order of the rules matters. A cancelled order that was never paid
 * meets both the `TRADE_CLOSE` and the `UNPAID` rule and must read 交易关闭, not 待支付. Returned items
 * are checked before `isDone`, or a finished order with one refunded course would look complete.
 * The grouped variants come before the plain ones, which would otherwise swallow them.
 */
const rules: Rules<OrderState, DescId> = [
  [({ pay_status }) => pay_status === Pay.REFUND_APPLING, DescId.REFUND_APPLING],
  [({ pay_status }) => pay_status === Pay.REFUNDING, DescId.REFUNDING],
  [({ pay_status }) => pay_status === Pay.REFUND_FAIL, DescId.REFUND_FAIL],
  [({ pay_status }) => pay_status === Pay.REFUNDED, DescId.REFUNDED_CLOSE],
  // The school pays back by itself.
  [({ pay_status, group_status }) => pay_status === Pay.PAID && group_status === Group.GROUP_FAIL, DescId.REFUNDING],
  [({ order_status }) => order_status === Status.TRADE_CLOSE, DescId.CLOSED],
  [({ pay_status }) => pay_status === Pay.UNPAID, DescId.UNPAID],
  [({ items }) => items.some(({ shop_status }) => RETURNED.includes(shop_status)), DescId.REFUND_PART],
  [({ spell_id, group_status }) => spell_id !== 0 && group_status === Group.UNGROUP, DescId.GROUPING],
  [(order) => isDone(order) && isGrouped(order), DescId.GROUPED_COMPLETE],
  [isDone, DescId.COMPLETE],
  [({ ship_status }) => ship_status === Ship.SHIPPED, DescId.SHIPED],
  [(order) => order.ship_status === Ship.UNSHIP && isGrouped(order), DescId.GROUPED_UNSHIP],
  [({ ship_status }) => ship_status === Ship.UNSHIP, DescId.UNSHIP],
  // Nothing is sent: what was paid for is there.
  [({ pay_status }) => pay_status === Pay.PAID, DescId.COMPLETE],
];

/** On the order's card, and on top of its own page: a title and a sentence. */
const texts: Record<DescId, [list: string, title: string, more: string]> = {
  [DescId.UNPAID]: ['待支付', '等待支付', ''],
  [DescId.GROUPING]: ['拼团中', '拼团中', '人数凑齐后即可成团，快邀请好友参团吧'],
  [DescId.GROUPED_UNSHIP]: ['已成团，待发货', '拼团成功，等待发货', '商家正在为您准备商品，请耐心等待'],
  [DescId.UNSHIP]: ['待发货', '等待发货', '商家正在为您准备商品，请耐心等待'],
  [DescId.SHIPED]: ['已发货', '已发货', ''],
  [DescId.GROUPED_COMPLETE]: ['交易完成', '交易完成', '拼团成功，感谢您的支持'],
  [DescId.COMPLETE]: ['交易完成', '交易完成', '感谢您的支持'],
  [DescId.CLOSED]: ['交易关闭', '交易关闭', '订单已取消'],
  [DescId.REFUND_APPLING]: ['退款申请中', '退款申请中', '您的退款申请正在审核，请耐心等待'],
  [DescId.REFUNDING]: ['退款中', '退款中', '款项正在原路退回，请留意到账通知'],
  [DescId.REFUND_FAIL]: ['退款失败', '退款失败', '如有疑问，请联系客服'],
  [DescId.REFUNDED_CLOSE]: ['已退款', '交易关闭', '款项已原路退回'],
  [DescId.REFUND_PART]: ['部分退款', '部分退款', '部分款项已原路退回'],
};

/**
 * For example, an unknown `pay_status` on an order with nothing to ship and no other sign of
 * progress ends up as `CLOSED`.
 */
const stateOf = (order: OrderState) => decide(rules, order) ?? DescId.CLOSED;

/**
 * For the card in a list; `actionsOf` takes the `id` from here as well.
 */
export function getListDescData(order: OrderState) {
  const id = stateOf(order);
  return { id, text: { list: texts[id][0] } };
}

/**
 * For the order's own page. A refunded order reads 已退款 in the list but 交易关闭 here, with the
 * sentence below it telling of the refund.
 */
export function getDetailDescData(order: OrderState) {
  const id = stateOf(order);
  const [, detail_title, detail_more] = texts[id];
  return { id, text: { detail_title, detail_more } };
}

/** Several things are named after the first one; nothing for a single one, which has a name. */
export const combinedTitle = (items: { shop_name: string }[], shopType: number) =>
  items.length > 1
    ? `${items[0].shop_name}等${items.length}门${shopType === ShopTypeEnum.PERIODS_PACKAGE ? '科目' : '课程'}`
    : undefined;
