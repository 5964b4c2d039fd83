import type { Context } from 'hono';
import { HOUR, seconds, seed, visitor } from '../kit';
import { reviewOf } from './distributors';

const records = seed(() => {
  const time = seconds();
  return {
    applications: [
      { uid: 2, at: time - 9000 * HOUR, refuse_reason: '' },
      { uid: 4, at: time - 70 * HOUR, refuse_reason: '请先在个人资料中上传本人头像，再重新提交。' },
    ],
    /** Who followed a promoter's link, and when. */
    clicks: Array.from({ length: 60 }, (_, index) => ({ promoter: 2, at: time - index * 13 * HOUR })),
  };
});

/** -1 while the user has not applied. */
export function promoterState(uid: number) {
  const application = records.applications.findLast((other) => other.uid === uid);
  return application ? reviewOf(application) : { status: -1, refuse_reason: '' };
}

export const applyToPromote = (uid: number) => records.applications.push({ uid, at: seconds(), refuse_reason: '' });

/** Whoever opens a product by a promoter's link counts for him, unless it is himself. */
export function noteClick(c: Context) {
  const promoter = Number(c.req.query('promoter_id')) || 0;
  if (promoter && promoter !== visitor(c)?.id) records.clicks.push({ promoter, at: seconds() });
}

export const clicksOf = (uid: number) => records.clicks.filter(({ promoter }) => promoter === uid);
