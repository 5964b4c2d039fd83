import { Hono } from 'hono';
import { ok, people, user } from '../../kit';
import { isMember, joinLevel } from '../members';
import { practice } from './runs';

/** Without a membership so many answers are free. */
const FREE = 300;

export const limited = () => Response.json({ code: 203, msg: '免费答题次数已用完', data: null });

export const isUsedUp = (uid: number) => !isMember(uid) && (practice.free[uid] ?? FREE) <= 0;

export function countAnswer(uid: number) {
  practice.free[uid] = (practice.free[uid] ?? FREE) - 1;
}

/** How much may be answered without a membership, and who has one. */
export const freeAnswers = new Hono()
  .get('/api/app/question/checkUserAnswerCount', (c) => (isUsedUp(user(c).id) ? limited() : ok()))
  /** Lets a student answer so many questions more without a membership: `{ "mobile": "13800000001", "left": 0 }`. */
  .post('/demo/practice', async (c) => {
    const { mobile, left } = await c.req.json();
    const who = people.users.find((known) => known.mobile === mobile);
    if (!who) return c.text('There is no such student.\n', 404);
    practice.free[who.id] = left;
    return c.body(null, 204);
  })
  /** Makes a student a member for a year: `{ "mobile": "13800000001" }`. */
  .post('/demo/members', async (c) => {
    const { mobile } = await c.req.json();
    const who = people.users.find((known) => known.mobile === mobile);
    if (!who) return c.text('There is no such student.\n', 404);
    joinLevel(who.id, 2, 5);
    return c.body(null, 204);
  });
