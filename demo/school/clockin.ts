/*
 * Gives students their challenges, takes their punches and pays out what they earn. The rules of
 * challenges live in the imported functions; this code adds the accounts and withdrawals. No
 * balance is stored: it is the sum of the rewards of all joined challenges less the withdrawals
 * that succeeded, so a payout takes effect by its entry alone. Amounts are kept in hundredths,
 * while a request for a withdrawal names whole units.
 */
import { Hono } from 'hono';
import { DAY, fail, ok, page, seconds, seed, takeCode, user, visitor } from '../kit';
import { challengeFor, challengeOf, challengesFor, punch, punchesOf, stepsFor } from './challenges';

interface Withdrawal {
  id: number;
  user: number;
  drawal_time: number;
  drawal_price: number;
  /** 1 succeeded, 2 failed. */
  drawal_type: number;
}

const records = seed(() => ({
  accounts: [] as { id: number; user: number; name: string; account: string }[],
  withdrawals: [
    { id: 1, user: 1, drawal_time: seconds() - 6 * DAY, drawal_price: 300, drawal_type: 1 },
    { id: 2, user: 1, drawal_time: seconds() - 8 * DAY, drawal_price: 500, drawal_type: 2 },
  ] as Withdrawal[],
}));

const joinedBy = (uid: number) => challengesFor(uid).filter(({ participate }) => participate === 1);
const rewardsOf = (uid: number) => joinedBy(uid).reduce((sum, { reward }) => sum + reward, 0);
const withdrawalsOf = (uid: number) => records.withdrawals.filter((withdrawal) => withdrawal.user === uid);
/**
 * The first student starts with 1250 from challenge 5; the withdrawal of 300 succeeded and the one
 * of 500 failed, which leaves 950.
 */
const balanceOf = (uid: number) =>
  withdrawalsOf(uid).reduce((left, { drawal_type, drawal_price }) => {
    return drawal_type === 1 ? left - drawal_price : left;
  }, rewardsOf(uid));

/** Menus send the type 0, and an empty status, for all. */
const isWanted =
  ({ type, status }: Record<string, string>) =>
  (challenge: { type: number; status: number }) =>
    (!Number(type) || challenge.type === Number(type)) && (!status || challenge.status === Number(status));

/** Challenges, what students do of them, and the bonuses that they earn. */
export const clockin = new Hono()
  .get('/api/app/clockIn/take/getList', (c) => page(challengesFor(visitor(c)?.id).filter(isWanted(c.req.query())), c))
  .get('/api/app/clockIn/take/info/:id', (c) => {
    const challenge = challengeOf(c.req.param('id'));
    return challenge ? ok(challengeFor(challenge, visitor(c)?.id)) : fail(201, '活动不存在');
  })
  .get('/api/app/clockIn/takeInfo/:id', (c) => {
    const { id } = user(c);
    const challenge = challengeOf(c.req.param('id'));
    if (!challenge) return fail(201, '活动不存在');
    return ok({ ...challengeFor(challenge, id), rabbit_activity: stepsFor(challenge, id) });
  })
  .get('/api/app/clockIn/take/detail/:id', (c) =>
    ok(punchesOf(user(c).id, c.req.param('id')).map(({ created_at }, index) => ({ num: index + 1, created_at }))),
  )
  .get('/api/app/clockIn/take/videoToken/:id', (c) => ok({ token: `clockin-${c.req.param('id')}-${visitor(c)?.id}` }))
  .post('/api/app/clockIn/take', async (c) => {
    // The field dataInfo is itself a string of JSON inside the JSON body, so it is parsed a second
    // time.
    const problem = punch(user(c).id, JSON.parse((await c.req.json()).dataInfo));
    return problem ? fail(201, problem) : ok();
  })
  .get('/api/app/clockIn/myTake/detail', (c) => {
    const { id: uid } = user(c);
    // The id is renamed to activity_id here, so these entries carry no id of their own.
    const data = joinedBy(uid)
      .filter(isWanted(c.req.query()))
      .map(({ id: activity_id, ...challenge }) => ({ ...challenge, activity_id }));
    // The sum covers all joined challenges, whatever type or status the list was filtered by.
    return ok({ reward: rewardsOf(uid), data });
  })
  .get('/api/app/clockIn/withdrawal', (c) => {
    const { id } = user(c);
    return ok({ reward_balance: balanceOf(id), info: withdrawalsOf(id) });
  })
  .get('/api/app/clockIn/withdrawal/account/list', (c) =>
    ok(records.accounts.filter((account) => account.user === user(c).id)),
  )
  .post('/api/app/clockIn/withdrawal/account', async (c) => {
    const { name, account } = await c.req.json();
    const { id: uid } = user(c);
    // Dropping the old account first leaves one for each student, which is why uid can serve as
    // its id.
    records.accounts = records.accounts.filter((known) => known.user !== uid);
    records.accounts.push({ id: uid, user: uid, name, account });
    return ok();
  })
  .post('/api/app/clockIn/withdrawal/true/:id', async (c) => {
    const { id: uid, mobile } = user(c);
    const { drawal_price, code } = await c.req.json();
    // Rounding is needed because 4.35 * 100 comes out slightly below 435.
    const amount = Math.round(Number(drawal_price) * 100);
    // Written as a negation so that NaN from an unreadable price is refused too; amount <= 0 would
    // let it pass.
    if (!(amount > 0)) return fail(201, '请输入正确的提现金额');
    if (amount > balanceOf(uid)) return fail(201, '奖金余额不足');
    // Comes after the checks of the amount, so a refused one never gets to the code, and before
    // the entry, so an exception here leaves the balance as it was.
    takeCode(mobile, 'cashOut', code);
    // Entries are added and not removed, so the length gives a free id.
    const id = records.withdrawals.length + 1;
    records.withdrawals.unshift({ id, user: uid, drawal_time: seconds(), drawal_price: amount, drawal_type: 1 });
    return ok(1);
  });
