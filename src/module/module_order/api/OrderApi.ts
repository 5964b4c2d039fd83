/*
 * Each method makes one request and returns its promise, leaving the handling of replies and
 * failures to the caller. Requests that change something at the school are wrapped in `changing`,
 * while plain reads come straight from `Http`; a new method has to be sorted the same way.
 */
import type { PageBean } from '@common/bean/commonBeans';
import { changing } from '@common/ground/ground';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import type { LogisticsDetailBean } from '../bean/LogisticsDetailBean';
import type { RefundRecord } from '../bean/refundBeans';

/** Requests about the user's orders. */
export class OrderApi {
  /**
   * Without an argument an empty query is sent.
   */
  static getList(query = {}) {
    return Http.post<PageBean>('api/app/myOrder', query);
  }

  /** Those of group buys. */
  static getGroupList(query = {}) {
    return Http.get<PageBean>('api/app/mySpellGroup/order', query);
  }

  static getDetail(order_id: number) {
    // Both fields are optional, so a caller has to expect an order without a group or a comment
    // mark.
    type Detail = { group_info?: { group_status: number; user_num: number }; is_comment?: number };
    return Http.post<Detail>('api/app/myOrder/detail', { order_id });
  }

  static cancelOrder(order_id: number) {
    return changing(Http.post('api/app/myOrder/cancel', { order_id }));
  }

  /** The goods have arrived. */
  static confirmShip(orderId: number) {
    return changing(Http.put(path`api/app/orderShip/confirm/${orderId}`));
  }

  /**
   * `order_num` may be left out; the comment then names the goods alone.
   */
  static goodsComment(goods_id: number | string, grade: number, content: string, order_num?: string) {
    return changing(Http.post('api/app/goods/comment', { goods_id, grade, content, order_num }));
  }

  static getLogisticsDetail(parcelNumber: string) {
    return Http.get<Partial<LogisticsDetailBean>>(path`api/app/logistics/${parcelNumber}`);
  }

  /** `items`: JSON text. */
  static applyRefund(orderId: number, query: { items: string; reason: string }) {
    // Sent as a GET, yet it files an application, which is why it goes through `changing` like the
    // others that alter an order.
    return changing(Http.get(path`api/app/myOrder/application/${orderId}`, query));
  }

  /**
   * Refund records are asked for by the order's number, a text, and not by the numeric id that
   * `applyRefund` takes. Their fields may be missing.
   */
  static getRefundRecordList(orderNumber: string) {
    return Http.get<Partial<RefundRecord>[]>(path`api/app/myOrder/refundDetail/${orderNumber}`);
  }
}
