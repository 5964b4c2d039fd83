/*
 * Holds what the list of orders asks for: the tabs, the chosen kind and whether the drawer is
 * open. The route decides at the start which set of tabs is used and which kind is listed; later
 * `setOrderType` changes the kind. `getParams` joins both into a query, and observers that call it
 * follow the kind.
 */
import {
  GroupStatusEnum,
  type OrderTypeEnum,
  ShipStatusEnum,
  OrderStatusEnum as Status,
} from '@common/enum/OrderEnums';
import { PayStatusEnum } from '@common/enum/PayEnums';
import type { ScreenProps } from '@common/navigation/routes';
import { observable } from 'mobx';

/** A tab, and the states of the orders in it. */
interface StatusTab {
  title: string;
  order_status: Status;
  /**
   * A tab that leaves out this or a later state does not send it.
   */
  pay_status?: PayStatusEnum;
  group_status?: GroupStatusEnum;
  ship_status?: ShipStatusEnum;
}

const all: StatusTab = { title: '全部', order_status: Status.ALL };
const unpaid: StatusTab = { title: '待支付', order_status: Status.TRADING, pay_status: PayStatusEnum.UNPAID };
const complete: StatusTab = { title: '交易完成', order_status: Status.TRADE_COMPLETE };
const paid = { order_status: Status.TRADING, pay_status: PayStatusEnum.PAID };
const grouped = { ...paid, group_status: GroupStatusEnum.GROUPED };

const tabs: StatusTab[] = [all, unpaid, complete, { title: '交易关闭', order_status: Status.TRADE_CLOSE }];
/**
 * The order matters, because the route's `page` is an index: 4 is 已发货 here, while the other set
 * ends at 3.
 */
const groupTabs: StatusTab[] = [
  all,
  unpaid,
  { title: '拼团中', ...paid, group_status: GroupStatusEnum.UNGROUP },
  { title: '待发货', ...grouped, ship_status: ShipStatusEnum.UNSHIP },
  { title: '已发货', ...grouped, ship_status: ShipStatusEnum.SHIPPED },
  complete,
];

export class OrderListStore {
  /** Which kind of orders is listed; 0: all. */
  @observable accessor orderType: OrderTypeEnum;
  /** The drawer that chooses the kind is open. */
  @observable accessor showType = false;
  private readonly from?: string;

  constructor(screen: ScreenProps<'orderList'>) {
    const { order_type, from } = globalRouter.getParams(screen);
    // A missing kind gives NaN, which becomes 0 like any other value that is no number.
    this.orderType = Number(order_type) || 0;
    this.from = from;
  }

  isFromGroup() {
    return this.from === 'group';
  }

  get tabs() {
    return this.isFromGroup() ? groupTabs : tabs;
  }

  /** What the list of a tab asks for. */
  getParams({ title, ...states }: StatusTab) {
    // The title never gets into the query, nor does kind 0. For the unpaid tab and kind 2 the
    // query holds `order_status`, `pay_status` and `order_type: 2`.
    return this.orderType ? { ...states, order_type: this.orderType } : states;
  }

  showOrderType(show = true) {
    this.showType = show;
  }

  setOrderType(kind: OrderTypeEnum) {
    this.orderType = kind;
  }
}
