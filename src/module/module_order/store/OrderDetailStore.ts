import { mapRecords } from '@common/helper/load/mapRecord';
import type { ScreenProps } from '@common/navigation/routes';
import { NoAnswer } from '@common/network/failures';
import { TimeManager } from '@common/network/TimeManager';
import { observableRef } from 'mobx';
import { OrderApi } from '../api/OrderApi';
import { OrderDetailBean, Parcel } from '../bean/OrderDetailBean';
import { readOrder } from '../bean/OrderListBean';
import { DescId, getDetailDescData } from './orderStates';
import { refreshOrders } from './refreshOrders';

export class OrderDetailStore {
  readonly orderId: number;
  readonly orderType?: number;
  @observableRef accessor bean = new OrderDetailBean();
  /** Until when it can be paid, in seconds of the school's clock. */
  payEnd = 0;
  private isCancelled = false;

  constructor(screen: ScreenProps<'orderDetail'>) {
    const { order_id = 0, order_type } = globalRouter.getParams(screen);
    this.orderId = order_id;
    this.orderType = order_type;
  }

  async loadData() {
    const reply = await OrderApi.getDetail(this.orderId);
    const { group_status, user_num } = reply?.group_info ?? {};
    const order = readOrder(OrderDetailBean, { ...reply, group_status, user_num });
    if (!order.id) throw new NoAnswer('there is no order');
    return Object.assign(order, { logistics_info: mapRecords(Parcel, order.logistics_info) });
  }

  setBean(order: OrderDetailBean) {
    this.payEnd = TimeManager.getInstance().getServerTimeSec() + order.order_time_out;
    this.bean = order;
    if (this.descData.id === DescId.UNPAID && order.order_time_out === 0) this.cancel();
  }

  get descData() {
    return getDetailDescData(this.bean);
  }

  /** The time to pay is over. */
  cancel() {
    // Once: a school that keeps the order open all the same would be asked for ever.
    if (this.isCancelled) return;
    this.isCancelled = true;
    this.send(OrderApi.cancelOrder(this.orderId));
  }

  /** The time to confirm the receipt is over. */
  confirm() {
    this.send(OrderApi.confirmShip(this.orderId));
  }

  /** Whatever the school answers, the order then shows how it stands. */
  private send(request: Promise<unknown>) {
    request.catch(() => undefined).then(() => refreshOrders(true));
  }
}
