import { listOf } from '@common/helper/load/listOf';
import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';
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
export class Prize {
  /** Some schools have words for it. */
  price_id: number | string = '';
  price_name = '';
  price_image = '';
}

export class WonPrize extends Prize {
  price_type = PrizeKind.NONE;
  /** By this number the user claims it. */
  active_award_id = 0;
  /** Of a coupon: 1 takes an amount off, 3 leaves a share of the price. */
  type = 0;
  /** In fen, or in thousandths. */
  discounted_price = 0;
  /** From which amount on it counts, in fen. */
  full_reduction = 0;
}

/** A prize among those that the user has won. */
export class MyPrize extends Prize {
  /** By this number the user claims it. */
  id = 0;
  price_type = PrizeKind.NONE;
  /** Where it is sent, once the user has told. */
  address = '';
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
  static async getPriList() {
    return mapRecords(MyPrize, listOf(await Http.get('api/app/activity/getList')));
  }

  static async getPriList2() {
    return mapRecords(MyPrize, listOf(await Http.get('api/app/activity/getList?act_id=3')));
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

  static async addResultFromStep(step: number) {
    const prize = await Http.post<object | null>('api/app/activity/addResultFromStep', { step });
    return prize ? mapRecord(WonPrize, prize) : undefined;
  }

  static updateFormByActiveId(address: Partial<PrizeAddress> = {}) {
    return Http.post('api/app/activity/updateFormByActiveId', address);
  }
}
