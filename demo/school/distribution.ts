/*
 * Serves the pages on which users recommend courses, goods and classes and collect commission.
 * Handlers identify the user, then leave sales, income and balances to the earnings functions,
 * which work them out anew on each request from orders, customer bindings and withdrawals. Binding
 * a customer therefore decides whose later orders count, and a withdrawal lowers the next balance.
 * Amounts are kept in fen; only the withdrawal form sends yuan.
 */
import { type Context, Hono } from 'hono';
import { dayOf, fail, ok, page, seconds, takeCode, user, visitor } from '../kit';
import { catalogue } from './catalogue';
import { classes } from './classes';
import { commissionOf, levelOf, levels } from './commission';
import { applicationState, applyFor, bindCustomer } from './distributors';
import { balanceOf, boughtBy, broughtBy, friendsSalesOf, incomeOf, PAYDAY, periods, salesOf } from './earnings';
import { lessonsOf } from './outline';
import { accountsOf, addAccount, removeAccount, withdraw, withdrawalsOf } from './payouts';
import { reward } from './rewards';
import { goods } from './shop';

/**
 * Built once when the module loads. Rates and payday follow their constants, but the 7 days are
 * plain text and have to be kept in step with `periods.settled`.
 */
const plan = `<p>把好课推荐给朋友，他们报名，你就有奖励。</p>
  <h3>你能得到什么</h3>
  <ul>${levels.map((level) => `<li>${level.level_name}：订单金额的 ${level.commission_rate}%</li>`).join('')}</ul>
  <h3>怎么开始</h3>
  <p>提交申请，审核通过后就可以分享课程海报。佣金满 7 天后，每月 ${PAYDAY} 号起可以提现到支付宝。</p>`;

/**
 * An index into `kinds`, as is the kind in the URLs, so reordering that array changes what clients
 * get.
 */
const GOODS = 1;

/** What can be recommended, by the number of its kind. */
const kinds = [
  () =>
    catalogue.courses
      .filter(({ status, price }) => status === 1 && price > 0)
      .map((course) => ({ ...course, periods_num: lessonsOf(course).length })),
  () => goods.filter(({ price }) => price > 0),
  () => classes.filter(({ price }) => price > 0),
];

/**
 * An unknown kind gives an empty list. Commission fields are spread last and win over fields of
 * the same name in the row.
 */
function offers(c: Context, kind: number) {
  const rows = (kinds[kind]?.() ?? []).map((row) => ({
    ...row,
    ...commissionOf(visitor(c), row.price, kind === GOODS),
  }));
  // Missing, 0 or unreadable means no filter. With a type given, rows that have no course_type
  // drop out.
  const type = Number(c.req.query('course_type')) || 0;
  return rows.filter((row) => !type || ('course_type' in row && row.course_type === type));
}

/** In every order that was asked for, the first one counting most. */
function inOrder(c: Context) {
  // Any query parameter whose value is asc or desc names a sort field, so
  // `?price=asc&course_type=1` sorts by price alone.
  const orders = Object.entries(c.req.query()).filter(([, way]) => way === 'asc' || way === 'desc');
  return (a: object, b: object) => {
    for (const [field, way] of orders) {
      const difference = Number(a[field as never]) - Number(b[field as never]);
      // A difference of 0, or NaN when a field is missing or not numeric, counts as a tie and
      // passes to the next field.
      if (difference) return way === 'asc' ? difference : -difference;
    }
    return 0;
  };
}

/** Users who earn by recommending the school. */
export const distribution = new Hono()
  .get('/api/app/distribute/apply/result', (c) => ok(applicationState(user(c).id) ?? []))
  .post('/api/app/distribute/apply', async (c) => {
    // A missing or unaccepted inviter does not block the application; applyFor stores 0 in its
    // place.
    applyFor(user(c).id, Number((await c.req.json()).parent_uid));
    return ok();
  })
  .get('/api/app/distribute/recruitment/plan', () => ok({ title: '思途学堂推广员招募计划', content: plan }))
  .get('/api/distribute/item/bind/:inviter', (c) => {
    const { id, first_login } = user(c);
    const inviter = Number(c.req.param('inviter'));
    // Changes nothing if the user is already bound, opens his own link, or the inviter is no
    // accepted distributor. The answer is ok in these cases too.
    bindCustomer(id, inviter);
    if (first_login && id !== inviter) reward(inviter, 'invite', id);
    return ok();
  })
  .get('/api/distribute/item/share/:id/:kind/:source', (c) => {
    const { id, kind } = c.req.param();
    return ok({ img_src: new URL(`/demo/recommend.png?id=${id}&kind=${kind}&by=${user(c).id}`, c.req.url).href });
  })
  .get('/api/distribute/item', (c) => {
    // The order of the indexes must match the names on the left.
    const [course, goods, classes] = [0, 1, 2].map((kind) => offers(c, kind).slice(0, 3));
    return ok({ commission_type: 1, course, goods, classes });
  })
  .get('/api/distribute/item/all/:kind', (c) => {
    const kind = Number(c.req.param('kind'));
    return ok({ list: offers(c, kind).toSorted(inOrder(c)), commission_type: kind === GOODS ? 0 : 1 });
  })
  .get('/api/app/distribute/center', (c) => {
    const { id } = user(c);
    const income = (period: keyof typeof periods) => incomeOf(id, periods[period]).current_income;
    // Two pairs are easy to mix up: members_count is the number of invited friends,
    // subordinate_count the number of their sales. self_count includes unpaid orders, and
    // customers_count includes bindings that have ended.
    return ok({
      income: income('ever'),
      yesterday_income: income('yesterday'),
      saven_days_age_income: income('week'),
      with_drawable: balanceOf(id).incarnate_income,
      customers_count: boughtBy(id).length,
      self_count: salesOf(id).length,
      members_count: broughtBy(id).length,
      subordinate_count: friendsSalesOf(id).length,
    });
  })
  .get('/api/app/distribute/rights', (c) => {
    const { id, nickname, avatar } = user(c);
    // The level's id is renamed so that it isn't taken for the user's.
    const { id: level, ...rights } = levelOf(id);
    return ok({ levels, rights: { ...rights, level, nickname, avatar } });
  })
  .get('/api/app/distribute/myIncome', (c) => {
    const { id } = user(c);
    // A missing or unknown date falls back to today.
    const period = periods[(c.req.query('date') ?? 'today') as keyof typeof periods] ?? periods.today;
    return ok({ ...incomeOf(id, period), income: incomeOf(id, periods.ever).current_income });
  })
  .get('/api/distribute/order', (c) => {
    const { id } = user(c);
    const isWanted = (name: 'order_status' | 'pay_status') => (sale: ReturnType<typeof salesOf>[number]) =>
      [0, sale[name]].includes(Number(c.req.query(name)) || 0);
    const sales = c.req.query('invite_order') ? friendsSalesOf(id) : salesOf(id);
    return page(sales.filter(isWanted('order_status')).filter(isWanted('pay_status')), c);
  })
  .get('/api/app/distribute/customers', (c) => {
    const { nickname = '', status } = c.req.query();
    // One search text is tried on both nickname and mobile; an empty one matches everybody. Status
    // 1 is a customer still bound, 2 one whose binding ended.
    const found = boughtBy(user(c).id).filter(
      (customer) =>
        (customer.nickname.includes(nickname) || customer.mobile.includes(nickname)) &&
        (!status || customer.status === Number(status)),
    );
    return page(found, c);
  })
  .get('/api/app/distribute/subordinate', (c) => ok(broughtBy(user(c).id)))
  .get('/api/app/distribute/myIncarnated', (c) => ok(balanceOf(user(c).id)))
  .get('/api/app/distribute/incarnateL/list', (c) => {
    // Compares the start of the date, so a year or a year and month both work, and without
    // start_at everything is listed.
    const isOfYear = ({ created_at }: { created_at: number }) =>
      dayOf(created_at).startsWith(c.req.query('start_at') ?? '');
    return ok(withdrawalsOf(user(c).id).filter(isOfYear));
  })
  .get('/api/app/distribute/incarnate/account', (c) => ok(accountsOf(user(c).id)))
  .post('/api/app/distribute/incarnate/account', async (c) => {
    const { mobile, code, incarnate_account } = await c.req.json();
    // The result is not used: a wrong code has to throw here, before the account is added.
    takeCode(mobile, 'login', code);
    addAccount(user(c).id, incarnate_account);
    return ok();
  })
  .delete('/api/app/distribute/incarnate/account/:id', async (c) => {
    const { mobile, code } = await c.req.json();
    takeCode(mobile, 'login', code);
    removeAccount(user(c).id, Number(c.req.param('id')));
    return ok();
  })
  .put('/api/app/distribute/incarnate/account/default/:id', (c) => {
    // Visits all accounts of the user, so that setting one default clears the former one in the
    // same pass.
    for (const account of accountsOf(user(c).id)) account.is_default = account.id === Number(c.req.param('id')) ? 1 : 0;
    return ok();
  })
  .post('/api/app/distribute/incarnate', async (c) => {
    const { id } = user(c);
    const { mobile, code, amount, incarnate_account_id } = await c.req.json();
    // Rounding removes floating-point remainders: 19.99 * 100 is 1998.9999999999998 and becomes
    // 1999.
    const fen = Math.round(Number(amount) * 100);
    const { incarnate_income, min_incarnate } = balanceOf(id);
    if (Number(dayOf(seconds()).slice(-2)) < PAYDAY) return fail(201, `每月${PAYDAY}号之后可进行提现`);
    // Written as a negated range so that NaN, from an amount that is no number, is refused too;
    // `fen < min_incarnate` would let it through.
    if (!(fen >= min_incarnate && fen <= incarnate_income)) return fail(201, '提现金额不正确');
    if (!accountsOf(id).some((account) => account.id === incarnate_account_id)) return fail(201, '提现账户不存在');
    // Comes after the other checks, so a request refused for its date, amount or account never
    // reaches the code.
    takeCode(mobile, 'login', code);
    withdraw(id, fen);
    return ok();
  });
