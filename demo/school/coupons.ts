import { Hono } from 'hono';
import { fail, now, ok, page, seed, soldNow, user, visitor } from '../kit';
import type { User } from './users';

const DAY = 86_400;

const records = seed(() => {
  const time = Math.floor(now() / 1000);
  const inDays = (days: number) => time + days * DAY;
  const coupon = (id: number, details: object) => ({
    id,
    /** 1 takes an amount off, 3 leaves a share of the price, in ten-thousandths. */
    type: 1,
    discounted_price: 0,
    full_reduction: 0,
    /** What for: 1 courses, 2 goods, 4 one-to-one lessons, 5 classes; and which of them. */
    dis_type: 1,
    scope_type: 1,
    products: [] as number[],
    valid_type: 1,
    valid_day: 7,
    valid_start: time,
    valid_end: inDays(30),
    /** How many one user may claim. */
    limit: 1,
    ...details,
  });
  return {
    offered: [
      coupon(1, { discounted_price: 5_000, full_reduction: 50_000 }),
      coupon(2, { discounted_price: 2_050, full_reduction: 20_000, valid_type: 2, valid_day: 0, valid_end: inDays(2) }),
      coupon(3, { type: 3, discounted_price: 8_500, full_reduction: 10_000, limit: 2 }),
      coupon(4, { discounted_price: 3_000, full_reduction: 9_900, scope_type: 3, products: [8, 15] }),
      coupon(5, { dis_type: 2, discounted_price: 1_000, full_reduction: 5_900 }),
      coupon(6, { dis_type: 5, discounted_price: 20_000, full_reduction: 200_000 }),
      coupon(7, { dis_type: 4, discounted_price: 2_000, full_reduction: 10_000 }),
    ],
    /** What users have claimed: 0 to be used, 1 used, 2 over. */
    claimed: [
      { id: 101, user: 1, coupon: 3, status: 0, until: inDays(7) },
      { id: 102, user: 1, coupon: 5, status: 0, until: inDays(7) },
      { id: 103, user: 1, coupon: 1, status: 1, until: inDays(5) },
      { id: 104, user: 1, coupon: 6, status: 2, until: inDays(-1) },
    ],
  };
});

export type Coupon = (typeof records.offered)[number];

export const couponOf = (id: unknown) => records.offered.find((coupon) => coupon.id === soldNow(id, [1, 2, 3, 4]));

const claimsOf = (who: User | undefined, coupon: Coupon) =>
  records.claimed.filter((claim) => claim.user === who?.id && claim.coupon === coupon.id);

const canClaim = (who: User | undefined, coupon: Coupon) => (claimsOf(who, coupon).length < coupon.limit ? 1 : 0);

/** What it takes off an amount. */
export function reduction({ type, discounted_price, full_reduction }: Coupon, amount: number) {
  if (amount < full_reduction) return 0;
  return type === 1 ? Math.min(discounted_price, amount) : Math.round(amount * (1 - discounted_price / 10_000));
}

/** Whether a coupon counts for a product of this kind. */
export const covers = (coupon: Coupon, dis_type: number, product: number) =>
  coupon.dis_type === dis_type && (coupon.scope_type === 1 || coupon.products.includes(product));

/** The coupons that a product's page offers. */
export const couponsFor = (who: User | undefined, dis_type: number, product: number) =>
  records.offered
    .filter((coupon) => covers(coupon, dis_type, product))
    .map((coupon) => ({ ...coupon, is_can_get: canClaim(who, coupon) }));

/** The user's own coupons, each with the terms of its offer. */
export const couponsOf = (who: User | undefined) =>
  records.claimed
    .filter((claim) => claim.user === who?.id)
    .map((claim) => ({ claim, terms: couponOf(claim.coupon) as Coupon }));

/** Of a coupon that is offered, or of the user's own one, which has a number of its own. */
export const termsOf = (who: User | undefined, id: number) =>
  couponsOf(who).find(({ claim }) => claim.id === id)?.terms ?? couponOf(id);

export function giveCoupon(who: User, coupon: Coupon) {
  const until = coupon.valid_day ? Math.floor(now() / 1000) + coupon.valid_day * DAY : coupon.valid_end;
  records.claimed.push({ id: records.claimed.length + 101, user: who.id, coupon: coupon.id, status: 0, until });
}

export function spendCoupon(claimId: number) {
  const claim = records.claimed.find(({ id }) => id === claimId);
  if (claim) claim.status = 1;
}

export const coupons = new Hono()
  .get('/api/app/userGetCoupon/:id', (c) => {
    const who = user(c);
    const coupon = couponOf(c.req.param('id'));
    if (!coupon) return fail(201, '优惠券不存在');
    if (!canClaim(who, coupon)) return fail(201, '您已领取过该优惠券');
    giveCoupon(who, coupon);
    return ok({ is_continue_get: canClaim(who, coupon) });
  })
  .get('/api/app/coupon', (c) => {
    const status = Number(c.req.query('status'));
    const own = couponsOf(user(c)).filter(({ claim }) => claim.status === status);
    return page(
      own.map(({ claim, terms }) => ({ ...terms, id: claim.id, status: claim.status })),
      c,
    );
  })
  .get('/api/app/getCouponDetail/:id', (c) => ok(couponOf(c.req.param('id')) ?? null))
  .get('/api/app/getCouponStatus/:id', (c) => {
    const coupon = couponOf(c.req.param('id'));
    return ok((coupon && claimsOf(visitor(c), coupon)[0]?.status) ?? -1);
  });
