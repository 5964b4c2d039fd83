/*
 * Gathers the requests behind the points screens: balance, history, ways of earning, mall,
 * exchanges and rules. The methods are static and do not use `this`, so a screen can hand one over
 * bare as its `onFetch`. Rows are typed as `Partial`, which leaves it to the receiver to fill in
 * missing fields. Addresses and the confirmation of a delivery are borrowed from the address and
 * order features.
 */
import type { PageBean } from '@common/bean/commonBeans';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import { AddressApi } from '@feature/address/api/AddressApi';
import { OrderApi } from '@feature/order/api/OrderApi';
import type { EarningWay } from '../bean/EarningWay';
import type { IntegralBean } from '../bean/IntegralBean';
import type { ExchangeBean, MallItemBean } from '../bean/mallBeans';
import type { RecordListBean } from '../bean/RecordListBean';
import type { ChangeTypeEnum, IntegralRecordTypeEnum, ItemTypeEnum } from '../enum/IntegralEnums';

/** Requests about points, and what they are exchanged for. */
export class IntegralApi {
  static getIntegral() {
    return Http.get<IntegralBean>('api/app/user/integral');
  }

  /**
   * Sends no `limit`, unlike the lists of items and exchanges, which ask for 10 rows a page.
   */
  static getPointsRecord(page: number, change_type: ChangeTypeEnum) {
    return Http.get<PageBean<Partial<RecordListBean>>>('api/app/user/integral/detail', { page, change_type });
  }

  /**
   * The reply may be a page or a bare array, so a caller has to cope with both.
   */
  static getEvents() {
    return Http.get<PageBean<Partial<EarningWay>> | Partial<EarningWay>[]>('api/app/integral/events?');
  }

  /** `name`: what the names of the items hold. */
  static getPointsall(page: number, type: ItemTypeEnum, name = '') {
    return Http.get<PageBean<Partial<MallItemBean>>>('api/integral/shop/index', { page, limit: 10, type, name });
  }

  static getIntegralOrder(page: number, status: IntegralRecordTypeEnum) {
    return Http.get<PageBean<Partial<ExchangeBean>>>('api/app/user/integral/order', { page, limit: 10, status });
  }

  /**
   * Typed as unknown, so the reply must be mapped before a field of it can be read.
   */
  static getShopDetail(id: number) {
    return Http.get<unknown>(path`api/integral/shop/detail/${id}`);
  }

  /**
   * Takes over the function itself when this class is set up. Called through here, its `this`
   * would be `IntegralApi`.
   */
  static getAddressList = AddressApi.getList;

  static getRule() {
    return Http.get<{ point_rule_info?: string }>('api/app/integral/rule');
  }

  static confirmReceiving = OrderApi.confirmShip;
}
