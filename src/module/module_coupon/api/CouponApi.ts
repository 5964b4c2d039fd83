/*
 * Gathers the requests about coupons: the user's own, what they can be spent on, the claim and the
 * terms of use. Ids that are part of an address go through `path`, filters go along as a query.
 */
import type { PageBean } from '@common/bean/commonBeans';
import type { YesOrNoExEnum } from '@common/enum/CommonEnums';
import { changing } from '@common/ground/ground';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import type { CouponBean } from '../bean/CouponBean';

export class CouponApi {
  /** The user's own. */
  static getList(query: { status?: number } = {}) {
    // The reply is either a page or a bare array, so a caller has to cope with both.
    return Http.get<PageBean<CouponBean> | CouponBean[]>('api/app/coupon', query);
  }

  /** What a coupon can be spent on. */
  static getGoodsList<Row>(query: { page?: number; type?: number; coupon_id?: number } = {}) {
    return Http.get<PageBean<Row>>('api/app/couponGoods', query);
  }

  static receiveCoupon(id: number) {
    // Sent as a GET although it changes what the user owns, which is why it is wrapped in
    // `changing`, unlike the requests that only read.
    return changing(Http.get<{ is_continue_get: YesOrNoExEnum }>(path`api/app/userGetCoupon/${id}`));
  }

  /** HTML. */
  static couponRules() {
    return Http.get<{ coupon_use_contract?: string }>('api/app/config/coupon_use_contract');
  }

  static couponDetail(id: number) {
    return Http.get<CouponBean>(path`api/app/getCouponDetail/${id}`);
  }

  /** -1: not claimed yet; else a `CouponStatusEnum`. */
  static couponStatus(id: number) {
    return Http.get<number>(path`api/app/getCouponStatus/${id}`);
  }
}
