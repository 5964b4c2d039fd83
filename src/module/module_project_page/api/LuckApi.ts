import type { PageBean } from '@common/bean/commonBeans';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';

/** What becomes of a prize (`price_type`). */
export enum PrizeKind {
  NONE = 0,
  /** Lies among the user's coupons already. */
  COUPON = 1,
  /** Sent to the user's address. */
  GOODS = 2,
  /** Handed out by the customer service. */
  SERVICE = 5,
}

/** What can be won. */
export interface Prize {
  price_id: number | string;
  price_name: string;
  price_image: string;
}

export interface WonPrize extends Prize {
  price_type: PrizeKind;
  /** By this number the user claims it. */
  active_award_id: number;
  /** Of a coupon: 1 takes an amount off, 3 leaves a share of the price. */
  type?: number;
  /** In fen, or in thousandths. */
  discounted_price?: number;
  /** From which amount on it counts, in fen. */
  full_reduction?: number;
}

/** A prize among those that the user has won. */
export interface MyPrize extends Prize {
  /** By this number the user claims it. */
  id: number;
  price_type: PrizeKind;
  /** Where it is sent, once the user has told. */
  address?: string;
}

interface PrizeAddress {
  active_award_id: number;
  province_id: number;
  city_id: number;
  district_id: number;
  address: string;
  mobile: string;
  consignee: string;
}

/** The school's lucky draws. Each user draws a few times, by steps with prizes of their own. */
export class LuckApi {
  static getPriList() {
    return Http.get<PageBean<MyPrize>>('api/app/activity/getList');
  }

  static getPriList2() {
    return Http.get<PageBean<MyPrize>>('api/app/activity/getList?act_id=3');
  }

  /** `result`: how often the user has drawn. */
  static getActiveStatus() {
    return Http.post<{ result: number }>('api/app/activity/getActiveStatus');
  }

  static getActiveStatus2(act_id: number) {
    return Http.post<{ result: number }>(path`api/app/activity/getActiveStatus?act_id=${act_id}`);
  }

  static getPriceFromStep(step: number) {
    return Http.get<Prize[]>(path`api/app/activity/getPriceFromStep/${step}`);
  }

  static addResultFromStep(step: number) {
    return Http.post<WonPrize>('api/app/activity/addResultFromStep', { step });
  }

  static updateFormByActiveId(address: Partial<PrizeAddress> = {}) {
    return Http.post('api/app/activity/updateFormByActiveId', address);
  }
}
