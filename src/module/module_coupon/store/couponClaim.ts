/*
 * Claims a coupon through `SendOnce`, keyed by its id.
 */
import { SendOnce } from '@common/helper/send/SendOnce';
import { CouponApi } from '../api/CouponApi';

export const NOT_CLAIMED = -1;

/** Claims one coupon. */
export const couponClaim = (id: number, reload?: () => void) =>
  new SendOnce({
    key: `coupon/${id}`,
    isRepeatRefused: true,
    // An unclaimed coupon (-1) gives no records; with id 7, a status of 0 gives [7].
    readRecords: async () => (Number(await CouponApi.couponStatus(id)) === NOT_CLAIMED ? [] : [id]),
    reload,
  });
