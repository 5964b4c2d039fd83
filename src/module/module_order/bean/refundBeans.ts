import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';
import { observable } from 'mobx';

/** One thing of an order that can be given back. Amounts are in fen. */
export class RefundItemBean {
  id = 0;
  shop_name = '';
  /** A `ShopStatusEnum`. */
  shop_status = 0;
  /** 1: it can be given back. */
  can_refund = 0;
  price = 0;
  coupon_price = 0;
  discount_price = 0;
  paid_price = 0;
  /** How many were bought; of lesson hours, the hours. */
  product_number = 0;
  /** The lesson hours that are left, and the price of one. */
  can_refund_num = 0;
  fact_price = 0;
  @observable accessor isChecked = false;
  /** The lesson hours to give back. */
  @observable accessor will_refund_num = '';
}

export class RefundOrderBean {
  order_number = '';
  ship_price = 0;
  items: RefundItemBean[] = [];
}

export function readRefundOrder(reply: unknown) {
  const order = mapRecord(RefundOrderBean, reply);
  return Object.assign(order, { items: mapRecords(RefundItemBean, order.items) });
}

/** An application to give something back; times are in seconds. */
export class RefundRecord {
  refund_num = '';
  /** A `RefundOrderStatusEnum`. */
  status = 0;
  items: { shop_name: string; refund_num: number }[] = [];
  created_at = 0;
  updated_at = 0;
  refund_price = 0;
  reason = '';
  /** What the school's staff says about it. */
  remark = '';
}
