/*
 * Shows students their points and coins, signs them in for the day and lists what they exchanged
 * points for. It keeps no records of its own: balances, sign-in days and histories are read from
 * the same statements that changeBalance adds to. Signing in therefore writes one change and then
 * finds it again as the day's record.
 */
import { CurrencyActionTypeEnum } from '@common/enum/PayEnums';
import { Hono } from 'hono';
import { fail, now, ok, page, user, visitor } from '../kit';
import { balanceOf, changeBalance, SIGN_IN, statement } from './balances';
import { exchangesOf } from './orders';
import { earningWays } from './rewards';

/** The school's own day, whatever clock its server has. */
const dayOf = (seconds: number) => new Date(seconds * 1000).toLocaleDateString('sv-SE', { timeZone: 'Asia/Shanghai' });

/** The days on which a student signed in, and what each earned. */
const signedDays = (uid: number) =>
  statement('points', uid)
    .filter(({ type }) => type === SIGN_IN)
    .map(({ created_at, change_price }) => ({ date: dayOf(created_at), point: change_price }));

/**
 * now() counts milliseconds and dayOf takes seconds. Gives the day's record or undefined, so
 * callers can also use it as a yes or no.
 */
const signedToday = (uid: number) => signedDays(uid).find(({ date }) => date === dayOf(now() / 1000));

const signRules = [
  '每天首次进入签到页即自动签到，奖励 1 积分。',
  '当天 24 点前未签到视为漏签，漏签不可补签。',
  '积分可在积分商城兑换课程和实物商品。',
];
const pointRules = [
  '<p>积分是学校对同学们学习的奖励，可在积分商城兑换课程和实物商品，不可兑换现金，也不可转让。</p>',
  '<h3>如何获得</h3><p>每日签到、参加直播课、评价课程、邀请好友注册都能获得积分，具体数量见“积分赚取”。</p>',
  '<h3>如何使用</h3><p>在积分商城选择商品后点击“立即兑换”。兑换成功后积分不予退还。</p>',
];

/** An exchange as the app lists it; its price counts in hundredths of a point. */
function exchangeRecord({ items: [item], ...order }: ReturnType<typeof exchangesOf>[number]) {
  // An exchange needs at least one item, as these fields come from the first; the title and the
  // points come from the order.
  const { valid_type, valid_time, valid_end_time, cover_img } = item;
  return {
    ...{ valid_type, valid_time, valid_end_time, cover_img },
    order_id: order.id,
    created_at: order.created_at,
    order_status: order.order_status,
    is_virtual: order.is_virtual,
    ship_status: order.ship_status,
    shop_type: order.shop_type,
    product_name: order.title,
    product_price: order.points * 100,
    logistics_number: order.logistics_info[0]?.logistics_no ?? '',
  };
}

/** By the number of the state that is asked for; 0 for all. */
const exchangeStates: ((record: ReturnType<typeof exchangeRecord>) => boolean)[] = [
  () => true,
  ({ order_status, ship_status }) => order_status !== 2 && ship_status === 1,
  ({ order_status, ship_status }) => order_status !== 2 && ship_status === 3,
  ({ order_status }) => order_status === 2,
];

/** What is earned, and how it was spent. */
export const points = new Hono()
  .get('/api/app/user/integral', (c) => {
    const current = balanceOf('points', user(c).id);
    return ok({ current, total: current, monthly: '', deadline: '' });
  })
  .get('/api/app/user/integral/detail', (c) => {
    // Filtered before paging, so that pages count matching changes only. Without a change_type the
    // number is NaN, which equals nothing, and the list is empty.
    const changes = statement('points', user(c).id);
    return page(
      changes.filter(({ change_type }) => change_type === Number(c.req.query('change_type'))),
      c,
    );
  })
  .get('/api/app/integral/events', () => ok(earningWays))
  .get('/api/app/integral/rule', () => ok({ point_rule_info: pointRules.join('') }))
  // A guest gets an empty record, for a refusal would open the login page.
  .get('/api/app/user/integral/isSign', (c) => {
    const who = visitor(c);
    if (!who) return ok({});
    return ok({
      is_sign: signedToday(who.id) ? 1 : 0,
      total_integral: balanceOf('points', who.id),
      sign_rules: { point_sign_rule_info: signRules.map((rule) => `<p>${rule}</p>`).join('') },
    });
  })
  .post('/api/app/user/integral/sign', (c) => {
    const { id } = user(c);
    // Must come before the change, as it is what limits the reward to one a day.
    if (signedToday(id)) return fail(201, '今天已经签到过了');
    // The type matters: signedDays looks for SIGN_IN, and under another type this change would not
    // count as a sign-in.
    changeBalance('points', id, 1, '每日签到', SIGN_IN);
    return ok(signedToday(id));
  })
  .get('/api/app/user/integral/signRecord', (c) => {
    const [year, month = ''] = (c.req.query('date') ?? '').split('-');
    // Dates are written like 2024-03-05, so a query of 2024-3 becomes the prefix "2024-03-". A
    // missing month becomes 00, which no date has, and the answer is an empty list.
    const start = `${year}-${month.padStart(2, '0')}-`;
    return ok(signedDays(user(c).id).filter(({ date }) => date.startsWith(start)));
  })
  .get('/api/app/user/integral/order', (c) => {
    // A missing or unknown status finds no entry and falls back to the first, which lets
    // everything through.
    const isWanted = exchangeStates[Number(c.req.query('status'))] ?? exchangeStates[0];
    // The filters read the finished records, so the mapping comes first and the paging last.
    return page(exchangesOf(user(c).id).map(exchangeRecord).filter(isWanted), c);
  })
  .get('/api/app/getIOSCenterInfo', (c) => ok({ integral: balanceOf('coins', user(c).id) }))
  .get('/api/app/integral/details', (c) => page(statement('coins', user(c).id), c))
  /** What the phone's recharge page does: buys 100 coins. */
  .post('/demo/coins', (c) => {
    // Coins are held in hundredths, as order prices are in fen, so a payment can compare the two
    // directly: 10,000 here are 100 coins.
    changeBalance('coins', user(c).id, 10_000, '', CurrencyActionTypeEnum.RECHARGE);
    return c.body(null, 204);
  });
