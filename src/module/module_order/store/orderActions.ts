/*
 * Decides which buttons an order offers. `actionsOf` first gathers the facts: the order, its state
 * from `getListDescData`, whether it can be given back, and where it is shown. It then asks one
 * predicate per `OrderAction` and keeps those that say yes. The predicates don't know of each
 * other, so two actions exclude one another only through their conditions.
 */
import { YesOrNoEnum, YesOrNoExEnum } from '@common/enum/CommonEnums';
import { OrderTypeEnum as Kind, ShipStatusEnum } from '@common/enum/OrderEnums';
import { PayStatusEnum, PayTypeEnum as PayType } from '@common/enum/PayEnums';
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import type { OrderListBean } from '../bean/OrderListBean';
import { DescId, getListDescData } from './orderStates';

/** What can be done with an order, in the order of the buttons. */
export enum OrderAction {
  REFUND_RECORD = '退款记录',
  SERVICE = '联系客服',
  GROUP = '拼团详情',
  INVITE = '邀请参团',
  CONFIRM_SHIP = '确认收货',
  REFUND_AGAIN = '重新退款',
  REFUND = '申请退款',
  /** No button: it says that nothing is left to do. */
  RATED = '已评价',
  RATE = '去评价',
  CANCEL = '取消订单',
  PAY = '立即支付',
  CHANGE_ADDRESS = '修改地址',
}

/**
 * What the rules may look at; worked out once per call, so that they share the same state.
 */
interface Facts {
  order: OrderListBean;
  state: DescId;
  /** The school takes back orders of this kind. */
  isReturnable: boolean;
  isInList: boolean;
}

const { UNPAID, GROUPING, GROUPED_UNSHIP, UNSHIP, SHIPED, GROUPED_COMPLETE, COMPLETE, CLOSED } = DescId;
const { REFUND_APPLING, REFUNDING, REFUND_FAIL, REFUNDED_CLOSE, REFUND_PART } = DescId;

/**
 * `REFUND_PART` stands here and in `isPaid`: after one of two courses is refunded, the order
 * offers both its refund record and another refund.
 */
const hasRefund = [REFUND_APPLING, REFUNDING, REFUND_FAIL, REFUNDED_CLOSE, REFUND_PART];
/**
 * `GROUPING` is left out although such an order is paid, so a group that still waits offers no
 * refund.
 */
const isPaid = [UNSHIP, GROUPED_UNSHIP, SHIPED, COMPLETE, GROUPED_COMPLETE, REFUND_PART];
const isGoods = ({ shop_type }: OrderListBean) => shop_type === ShopTypeEnum.GOODS;
const isRated = ({ is_comment }: OrderListBean) => is_comment === YesOrNoExEnum.YES;

const rules: Record<OrderAction, (facts: Facts) => boolean> = {
  [OrderAction.REFUND_RECORD]: ({ state }) => hasRefund.includes(state),
  [OrderAction.SERVICE]: () => globalStore.configStore.isShowCustomService(),
  // The comparison relies on the refund statuses being numbered above `PAID`: a failed group that
  // is being refunded keeps its details.
  [OrderAction.GROUP]: ({ order, state }) =>
    order.spell_id !== 0 && order.pay_status >= PayStatusEnum.PAID && order.group_status !== 0 && state !== CLOSED,
  [OrderAction.INVITE]: ({ state }) => state === GROUPING,
  [OrderAction.CONFIRM_SHIP]: ({ order, state }) => order.is_virtual === YesOrNoEnum.NO && state === SHIPED,
  [OrderAction.REFUND_AGAIN]: ({ state, isReturnable }) => isReturnable && state === REFUND_FAIL,
  // The kind, the state, the deadline, the order's own flag and the way of paying must all allow
  // it; one refusal hides the button.
  [OrderAction.REFUND]: ({ order, state, isReturnable }) =>
    isReturnable &&
    isPaid.includes(state) &&
    order.is_overtime === YesOrNoEnum.NO &&
    order.is_can_refund !== 0 &&
    ![PayType.DONATE, PayType.OFFLINE].includes(order.pay_type),
  [OrderAction.RATED]: ({ order }) => isGoods(order) && isRated(order),
  // Needs a finished order, while `RATED` looks just at the goods and the comment. `isRated` keeps
  // the two from appearing together.
  [OrderAction.RATE]: ({ order, state }) =>
    isGoods(order) && !isRated(order) && (state === COMPLETE || state === GROUPED_COMPLETE),
  [OrderAction.CANCEL]: ({ state }) => state === UNPAID,
  [OrderAction.PAY]: ({ state }) => state === UNPAID,
  // `actionsOf` gets `isInList` from its caller; on the order's own page this is false and the
  // button is dropped.
  [OrderAction.CHANGE_ADDRESS]: ({ order, isInList }) => isInList && order.ship_status !== ShipStatusEnum.NO_NEED,
};

const returnable = [Kind.COURSE, Kind.GOODS, Kind.GROUP, Kind.PERIODS_PACKAGE];

/** `kind`: what the order is for. */
export function actionsOf(order: OrderListBean, kind: Kind | undefined, isInList: boolean) {
  // An undefined `kind` becomes NaN, which is not in the list, so an order of unknown kind can't
  // be given back.
  const isReturnable =
    returnable.includes(Number(kind)) && order.order_price !== 0 && order.pay_type !== PayType.STUDY_CARD_EXCHANGE;
  const facts = { order, state: getListDescData(order).id, isReturnable, isInList };
  // `Object.values` follows the declaration order of a string enum, so moving a member of
  // `OrderAction` moves its button.
  return Object.values(OrderAction).filter((action) => rules[action](facts));
}
