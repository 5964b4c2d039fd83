import { Hono } from 'hono';
import { fail, now, ok, page, seed, takeCode, user, visitor } from '../kit';
import { catalogue } from './catalogue';
import { classes } from './classes';
import { pictures } from './pictures';
import { goods } from './shop';

const DAY = 86_400;
const APPLIED = 1;
const ACCEPTED = 2;

const records = seed(() => {
  const time = Math.floor(now() / 1000);
  return {
    /** Where each user's application stands. */
    applications: { 2: ACCEPTED } as Record<number, number>,
    accounts: [{ id: 1, type: 1, incarnate_account: '13800000002', is_default: 1 }],
    withdrawals: [30, 61, 95].map((days, index) => ({ created_at: time - days * DAY, amount: 12_000 + index * 3_500 })),
    orders: [1, 2, 5, 9, 14].map((days, index) => {
      const course = catalogue.courses[4 + index];
      return {
        order_id: 500 + index,
        order_number: `20${String(time - days * DAY)}`,
        order_price: course.price,
        ship_price: 0,
        order_status: 3,
        pay_status: 2,
        ship_status: 1,
        shop_type: course.course_type,
        created_at: time - days * DAY,
        pay_type: 1,
        commission: Math.round(course.price / 10),
        parent_commission: 0,
        product_name: course.title,
        cover_img: course.cover_img,
        nickname: ['小林', '梓涵', '一诺', '浩然', '思远'][index],
        distributor_name: '王梓轩',
      };
    }),
  };
});

const customers = () =>
  records.orders.map(({ nickname, created_at, order_price }, index) => ({
    avatar: Object.values(pictures.students)[index],
    nickname,
    status: index === 4 ? 2 : 1,
    updated_at: created_at - DAY,
    untie_at: index === 4 ? created_at + DAY : 0,
    mobile: `1390000000${index}`,
    recent_order_time: created_at,
    distribute_member_status: 1,
    total: 1,
    total_price: order_price,
  }));

const levels = [1, 2, 3].map((id) => ({
  id,
  level_name: ['推广新星', '推广达人', '推广大使'][id - 1],
  commission_rate: 5 + id * 5,
  invite_rate: id,
  custom_num: (id - 1) * 20,
  distribute_num: (id - 1) * 5,
  total_commission: (id - 1) * 50_000,
  total_sale: (id - 1) * 500_000,
}));

const paid = { commission_type: 1, commission_rate: 10, commission: 0 };
const summary = {
  income: 86_400,
  incarnate_income: 32_000,
  incarnated: 46_500,
  min_incarnate: 1_000,
  incarnate_date: 1,
};

/** Users who earn by recommending the school. */
export const distribution = new Hono()
  .get('/api/app/distribute/apply/result', (c) => {
    const status = records.applications[visitor(c)?.id ?? 0];
    return ok(status ? { status, refuse_reason: '' } : []);
  })
  .post('/api/app/distribute/apply', (c) => {
    records.applications[user(c).id] = APPLIED;
    return ok();
  })
  .get('/api/app/distribute/recruitment/plan', () =>
    ok({ title: '思途推广员招募计划', content: '<p>分享课程，好友报名后您可获得最高 20% 的奖励。</p>' }),
  )
  // Every visitor of a shared page sends this, so a guest is refused without a word.
  .get('/api/distribute/item/bind/:inviter', (c) => (visitor(c) ? ok() : fail(204, '')))
  .get('/api/distribute/item/share/:id/:kind/:source', () => ok({ img_src: pictures.banners.invite }))
  .get('/api/distribute/item', () => ok({ ...paid, course: catalogue.courses.slice(4, 8), goods: goods.slice(0, 4) }))
  .get('/api/distribute/item/all/:kind', (c) => {
    const rows = [catalogue.courses, goods, classes][Number(c.req.param('kind'))] ?? [];
    return page<object>(rows, c);
  })
  .get('/api/app/distribute/center', () =>
    ok({
      income: summary.income,
      yesterday_income: 2_990,
      saven_days_age_income: 18_700,
      with_drawable: summary.incarnate_income,
      customers_count: records.orders.length,
      self_count: records.orders.length,
      members_count: 2,
      subordinate_count: 3,
    }),
  )
  .get('/api/app/distribute/rights', (c) => {
    const { nickname, avatar } = user(c);
    return ok({ levels, rights: { ...levels[0], nickname, avatar, level: 1 } });
  })
  .get('/api/app/distribute/myIncome', (c) => {
    const income = { today: 0, yesterday: 2_990, month: 18_700, last_month: 24_300 }[c.req.query('date') ?? ''] ?? 0;
    return ok({
      income: summary.income,
      current_income: income,
      self_commission: income,
      self_count: income ? 2 : 0,
      subordinate_commission: 0,
      subordinate_count: 0,
    });
  })
  .get('/api/distribute/order', (c) => page(records.orders, c))
  .get('/api/app/distribute/customers', (c) => page(customers(), c))
  .get('/api/app/distribute/subordinate', () =>
    ok([
      {
        id: 1,
        nickname: '周小舟',
        avatar: pictures.students.student6,
        subordinate_commission: 1_500,
        subordinate_count: 2,
      },
    ]),
  )
  .get('/api/app/distribute/myIncarnated', () => ok({ ...summary, created_at: Math.floor(now() / 1000) - 400 * DAY }))
  .get('/api/app/distribute/incarnateL/list', (c) => page(records.withdrawals, c))
  .get('/api/app/distribute/incarnate/account', () => ok(records.accounts))
  .post('/api/app/distribute/incarnate/account', async (c) => {
    const { mobile, code, incarnate_account } = await c.req.json();
    takeCode(mobile, 'login', code);
    const id = Math.max(0, ...records.accounts.map((account) => account.id)) + 1;
    records.accounts.push({ id, type: 1, incarnate_account, is_default: records.accounts.length ? 0 : 1 });
    return ok();
  })
  .delete('/api/app/distribute/incarnate/account/:id', async (c) => {
    const { mobile, code } = await c.req.json();
    takeCode(mobile, 'login', code);
    records.accounts = records.accounts.filter(({ id }) => id !== Number(c.req.param('id')));
    return ok();
  })
  .put('/api/app/distribute/incarnate/account/default/:id', (c) => {
    for (const account of records.accounts) account.is_default = account.id === Number(c.req.param('id')) ? 1 : 0;
    return ok();
  })
  .post('/api/app/distribute/incarnate', async (c) => {
    const { mobile, code, amount } = await c.req.json();
    takeCode(mobile, 'login', code);
    records.withdrawals.unshift({ created_at: Math.floor(now() / 1000), amount: Number(amount) });
    return ok();
  });
