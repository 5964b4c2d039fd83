import { seed } from '../kit';
import { changeBalance } from './balances';

/** What earns points, how many, and how often: 1 once, 3 each time. */
const ways = {
  sign: ['每日签到', 1, '3'],
  live_integral: ['参加直播课', 3, '3'],
  first_order: ['首次报名课程', 400, '1'],
  invite: ['邀请好友注册', 500, '3'],
  comment: ['评价课程', 150, '3'],
  profile: ['完善个人资料', 50, '1'],
} as const;

export const earningWays = Object.entries(ways).map(([key, [name, integral, period_type]]) => {
  return { key, name, integral, period_type };
});

/** The first students have bought courses before. */
const records = seed(() => ({ given: new Set(['first_order/1', 'first_order/2']) }));

/** Gives a student the points that were promised. `about`: what earns them only once. */
export function reward(uid: number, way: keyof typeof ways, about: number | string = uid) {
  const subject = `${way}/${about}`;
  if (records.given.has(subject)) return;
  records.given.add(subject);
  const [name, integral] = ways[way];
  changeBalance('points', uid, integral, name);
}
