import { Hono } from 'hono';
import { DAY, dayOf, fail, now, ok, page, seconds, seed, user, visitor } from '../kit';
import { seasonCoupons } from './seasons';
import type { User } from './users';

/** A coupon that a user has taken. */
interface Claim {
  id: number;
  user: number;
  coupon: number;
  /** Until the end of this day, in seconds. */
  until: number;
  /** It is spent as long as the order stands that it was used for. */
  isSpent(): boolean;
}

const records = seed(() => {
  const time = seconds();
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
    /** Given by campaigns alone. */
    ofSeasons: seasonCoupons.map(([id, off, from]) =>
      coupon(id, { dis_type: 5, discounted_price: off * 100, full_reduction: from * 100 }),
    ),
    claimed: [
      { id: 101, user: 1, coupon: 3, until: inDays(7), isSpent: () => false },
      { id: 102, user: 1, coupon: 5, until: inDays(7), isSpent: () => false },
      { id: 103, user: 1, coupon: 1, until: inDays(5), isSpent: () => true },
      { id: 104, user: 1, coupon: 6, until: inDays(-1), isSpent: () => false },
    ] as Claim[],
  };
});

export type Coupon = (typeof records.offered)[number];

export const couponOf = (id: unknown) =>
  [...records.offered, ...records.ofSeasons].find((coupon) => coupon.id === Number(id));

/** Whether the last day has ended. */
const isOver = (until: number) => dayOf(until) < dayOf(now() / 1000);
const isOffered = ({ valid_type, valid_end }: Coupon) => valid_type !== 2 || !isOver(valid_end);

/** 0 to be used, 1 used, 2 over. */
function statusOf({ isSpent, until }: Claim) {
  if (isSpent()) return 1;
  return isOver(until) ? 2 : 0;
}

const claimsOf = (who: User | undefined, coupon: Coupon) =>
  records.claimed.filter((claim) => claim.user === who?.id && claim.coupon === coupon.id);

const canClaim = (who: User | undefined, coupon: Coupon) =>
  isOffered(coupon) && claimsOf(who, coupon).length < coupon.limit ? 1 : 0;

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
    .filter((coupon) => isOffered(coupon) && covers(coupon, dis_type, product))
    .map((coupon) => ({ ...coupon, is_can_get: canClaim(who, coupon) }));

/** The user's own coupons, each with the terms of its offer. */
export const couponsOf = (who: User | undefined) =>
  records.claimed
    .filter((claim) => claim.user === who?.id)
    .map((claim) => ({ id: claim.id, status: statusOf(claim), terms: couponOf(claim.coupon) as Coupon }));

/** Of a coupon that is offered, or of the user's own one, which has a number of its own. */
export const termsOf = (who: User | undefined, id: number) =>
  couponsOf(who).find((own) => own.id === id)?.terms ?? couponOf(id);

export function giveCoupon(who: User, coupon: Coupon) {
  const until = coupon.valid_type === 1 ? seconds() + coupon.valid_day * DAY : coupon.valid_end;
  const id = records.claimed.length + 101;
  records.claimed.push({ id, user: who.id, coupon: coupon.id, until, isSpent: () => false });
}

/** Keeps a coupon for an order from the moment on in which it is placed. */
export function spendCoupon(claimId: number, isSpent: Claim['isSpent']) {
  const claim = records.claimed.find(({ id }) => id === claimId);
  if (claim) claim.isSpent = isSpent;
}

export const coupons = new Hono()
  .get('/api/app/userGetCoupon/:id', (c) => {
    const who = user(c);
    const coupon = couponOf(c.req.param('id'));
    if (!coupon) return fail(201, '优惠券不存在');
    if (!isOffered(coupon)) return fail(201, '该优惠券已过期');
    if (!canClaim(who, coupon)) return fail(201, '您已领取过该优惠券');
    giveCoupon(who, coupon);
    return ok({ is_continue_get: canClaim(who, coupon) });
  })
  .get('/api/app/coupon', (c) => {
    const wanted = Number(c.req.query('status'));
    const own = couponsOf(user(c)).filter(({ status }) => status === wanted);
    return page(
      own.map(({ terms, ...claim }) => ({ ...terms, ...claim })),
      c,
    );
  })
  .get('/api/app/getCouponDetail/:id', (c) => ok(couponOf(c.req.param('id')) ?? null))
  .get('/api/app/getCouponStatus/:id', (c) => {
    const coupon = couponOf(c.req.param('id'));
    const claim = coupon && claimsOf(visitor(c), coupon).at(-1);
    if (claim) return ok(statusOf(claim));
    return ok(coupon && !isOffered(coupon) ? 2 : -1);
  });
