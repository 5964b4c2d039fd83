import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { listOf } from '@common/helper/load/listOf';
import { notePage } from '@common/helper/page/notePage';
import { SendOnce } from '@common/helper/send/SendOnce';
import { hasCode } from '@common/network/failures';
import { observable, observableRef } from 'mobx';
import { OrderApi } from '../api/OrderApi';
import { type RefundItemBean, RefundOrderBean, type RefundRecord, readRefundOrder } from '../bean/refundBeans';
import { refreshOrders } from './refreshOrders';

/** What a form gives back of each thing: all of it with the freight, one piece, or some lesson hours. */
export type RefundKind = 'order' | 'coursePackage' | 'periodPackage';

/** What lesson hours are worth. Whoever has used none gets back what was paid. */
export function getItemRefundPrice(item: RefundItemBean): number {
  const hours = Number(item.will_refund_num);
  const isWhole = item.can_refund_num !== 0 && item.can_refund_num === item.product_number;
  return isWhole && hours === item.product_number ? item.paid_price : Math.round(hours * item.fact_price);
}

export class RefundStore {
  @observableRef accessor order = new RefundOrderBean();
  @observable accessor reason = '';
  /** In the order in which they were ticked. */
  @observableRef accessor checkedItems: RefundItemBean[] = [];
  readonly sending: SendOnce;

  constructor(
    readonly kind: RefundKind,
    readonly orderId: number,
    readonly orderType: number,
  ) {
    this.sending = new SendOnce({
      key: `refund/${orderId}`,
      async readRecords() {
        const { order_number } = readRefundOrder(await OrderApi.getDetail(orderId));
        const refunds = await OrderApi.getRefundRecordList(order_number).catch((failure): Partial<RefundRecord>[] => {
          // So some schools say that there are none yet.
          if (hasCode(failure, HttpCodeEnum.ERROR_INTERCEPT, HttpCodeEnum.ERROR_NOT_INTERCEPT)) return [];
          throw failure;
        });
        return listOf(refunds).map(({ refund_num = '' }) => refund_num);
      },
      reload: () => this.finish(),
    });
  }

  async requestData() {
    return readRefundOrder(await OrderApi.getDetail(this.orderId));
  }

  setOrder(order: RefundOrderBean) {
    // What was ticked and typed stays when the form loads again, as long as it can be given back.
    this.checkedItems = this.checkedItems.flatMap(({ id, will_refund_num }) => {
      const item = order.items.find((other) => other.id === id && this.canRefund(other));
      return item ? Object.assign(item, { isChecked: true, will_refund_num }) : [];
    });
    this.order = order;
  }

  canRefund({ can_refund }: RefundItemBean) {
    return this.kind === 'periodPackage' || can_refund === 1;
  }

  setReason(reason: string) {
    this.reason = reason;
  }

  check(item: RefundItemBean, isChecked: boolean) {
    item.isChecked = isChecked;
    item.will_refund_num = '';
    const others = this.checkedItems.filter((other) => other !== item);
    this.checkedItems = isChecked ? [...others, item] : others;
  }

  /** Takes numbers only, and no more than was bought. */
  setWillRefundNum(item: RefundItemBean, text: string) {
    const hours = Number(text);
    if (Number.isNaN(hours)) return;
    item.will_refund_num = text && String(Math.max(0, Math.min(hours, item.product_number)));
  }

  getCheckedPrice() {
    const amountOf = this.kind === 'periodPackage' ? getItemRefundPrice : (item: RefundItemBean) => item.paid_price;
    const freight = this.kind === 'order' && this.checkedItems.length ? this.order.ship_price : 0;
    return this.checkedItems.reduce((sum, item) => sum + amountOf(item), freight);
  }

  private numberOf(item: RefundItemBean) {
    return { order: item.product_number, coursePackage: 1, periodPackage: item.will_refund_num }[this.kind];
  }

  onSubmit() {
    const { checkedItems, reason, orderType: order_type } = this;
    if (checkedItems.length === 0) return showToast('请至少选择一门课程');
    if (checkedItems.some((item) => !Number(this.numberOf(item)))) return showToast('请输入退款课时');
    const items = checkedItems.map((item) => ({ order_item_id: item.id, refund_num: this.numberOf(item) }));
    return this.sending
      .run(async () => {
        const isHere = notePage();
        const application = { items: JSON.stringify(items), reason };
        await this.sending.send(() => OrderApi.applyRefund(this.orderId, application));
        this.finish();
        if (isHere()) globalRouter.push('orderRefundSuccess', { order_type });
        else showToast('退款提交成功，请等待管理员审核！');
      })
      .catch(showFailure);
  }

  /** Whoever comes back to the form finds what can still be given back. */
  private finish() {
    this.setOrder(new RefundOrderBean());
    refreshOrders();
  }
}
