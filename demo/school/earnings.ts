import { DAY, dayOf, HOUR, seconds, seed } from '../kit';
import { courseOf } from './catalogue';
import { levelOf } from './commission';
import { applicationOf, customersOf, friendsOf, isDistributor, personOf } from './distributors';
import { purchasesOf } from './orders';
import { withdrawalsOf } from './payouts';

/** Who bought which course, and how many hours ago; of those who never log in. */
const purchases: [uid: number, course: number, hours: number, isUnpaid?: true][] = [
  [904, 17, 0.2, true],
  [901, 14, 2],
  [902, 15, 26],
  [908, 8, 28],
  [903, 5, 4 * 24],
  [908, 31, 5 * 24],
  [904, 17, 9 * 24],
  [901, 6, 16 * 24],
  [902, 7, 33 * 24],
  [906, 10, 40 * 24],
  [908, 32, 50 * 24],
  [902, 18, 61 * 24, true],
  [905, 9, 75 * 24],
  [905, 5, 120 * 24],
];

const records = seed(() => ({ start: seconds() }));

/** These purchases as orders, told like those of the app's users. */
const recorded = () =>
  purchases.map(([uid, course, hours, isUnpaid], index) => {
    const { title = '', cover_img = '', price = 0, course_type = 0 } = courseOf(course) ?? {};
    const created_at = records.start - Math.round(hours * HOUR);
    const isGivenUp = created_at + HOUR / 2 <= seconds();
    return {
      uid,
      id: 5000 + index,
      order_number: String(50_000_000 + index),
      title,
      cover_img,
      shop_type: course_type,
      order_price: price,
      ship_price: 0,
      order_status: isUnpaid ? (isGivenUp ? 3 : 1) : 2,
      pay_status: isUnpaid ? 1 : 2,
      ship_status: 2,
      created_at,
    };
  });

const share = (price: number, rate: number) => Math.round((price * rate) / 100);

/** What a distributor's customers ordered, the newest first, and what that earns him and whoever invited him. */
export function salesOf(seller: number) {
  const inviter = applicationOf(seller)?.inviter;
  const orders = customersOf(seller).flatMap(({ uid, since, until }) =>
    [
      ...purchasesOf(uid).map((order) => ({ ...order, uid, cover_img: order.items[0].cover_img })),
      ...recorded().filter((order) => order.uid === uid),
    ].filter(({ created_at }) => created_at >= since && (!until || created_at < until)),
  );
  return orders
    .map(({ id, title, ...order }) => ({
      ...order,
      order_id: id,
      product_name: title,
      nickname: personOf(order.uid).nickname,
      distributor_name: personOf(seller).nickname,
      commission: share(order.order_price, levelOf(seller).commission_rate),
      parent_commission: inviter ? share(order.order_price, levelOf(inviter).invite_rate) : 0,
    }))
    .toSorted((a, b) => b.created_at - a.created_at);
}

type Sale = ReturnType<typeof salesOf>[number];

export const friendsSalesOf = (uid: number) => friendsOf(uid).flatMap((friend) => salesOf(friend.uid));

const isPaid = ({ pay_status, order_status }: Sale) => pay_status === 2 && order_status !== 3;
const total = (sales: Sale[], field: 'commission' | 'parent_commission' | 'order_price') =>
  sales.filter(isPaid).reduce((sum, sale) => sum + sale[field], 0);

/** What the sales of some time earned, by the user's own customers and by those of his friends. */
export function incomeOf(uid: number, isWanted: (sale: Sale) => boolean) {
  const own = salesOf(uid).filter(isWanted);
  const friends = friendsSalesOf(uid).filter(isWanted);
  const self_commission = total(own, 'commission');
  const subordinate_commission = total(friends, 'parent_commission');
  return {
    current_income: self_commission + subordinate_commission,
    self_commission,
    self_count: own.length,
    subordinate_commission,
    subordinate_count: friends.length,
  };
}

const day = (ago = 0) => dayOf(seconds() - ago * DAY);
const lastMonth = () => dayOf(Date.parse(`${day().slice(0, 7)}-01T00:00:00+08:00`) / 1000 - DAY).slice(0, 7);

type Dated = Pick<Sale, 'created_at'>;

/** Whether a sale belongs to a period, by the days of the school. */
export const periods = {
  ever: () => true,
  today: (sale: Dated) => dayOf(sale.created_at) === day(),
  yesterday: (sale: Dated) => dayOf(sale.created_at) === day(1),
  week: (sale: Dated) => dayOf(sale.created_at) > day(7),
  month: (sale: Dated) => dayOf(sale.created_at).startsWith(day().slice(0, 7)),
  last_month: (sale: Dated) => dayOf(sale.created_at).startsWith(lastMonth()),
  /** Buyers can give things back for a week; then the commission can be withdrawn. */
  settled: (sale: Dated) => sale.created_at <= seconds() - 7 * DAY,
};

/** The day of the month from which commission is paid out. */
export const PAYDAY = 20;

export function balanceOf(uid: number) {
  const incarnated = withdrawalsOf(uid).reduce((sum, { amount }) => sum + amount, 0);
  return {
    income: incomeOf(uid, periods.ever).current_income,
    incarnated,
    incarnate_income: Math.max(incomeOf(uid, periods.settled).current_income - incarnated, 0),
    min_incarnate: 1_000,
    incarnate_date: PAYDAY,
    created_at: applicationOf(uid)?.at ?? seconds(),
  };
}

/** A distributor's customers, and what they bought. */
export const boughtBy = (seller: number) =>
  customersOf(seller).map(({ uid, since, until }) => {
    const { nickname, avatar, mobile } = personOf(uid);
    const bought = salesOf(seller).filter((sale) => sale.uid === uid && isPaid(sale));
    return {
      nickname,
      avatar,
      mobile,
      status: until ? 2 : 1,
      updated_at: since,
      untie_at: until,
      recent_order_time: bought[0]?.created_at ?? 0,
      distribute_member_status: isDistributor(uid) ? 2 : 1,
      total: bought.length,
      total_price: total(bought, 'order_price'),
    };
  });

/** Whom a distributor invited, and what their customers bring him. */
export const broughtBy = (uid: number) =>
  friendsOf(uid).map((friend) => {
    const { id, nickname, avatar } = personOf(friend.uid);
    const sales = salesOf(friend.uid);
    return {
      id,
      nickname,
      avatar,
      subordinate_count: sales.length,
      subordinate_commission: total(sales, 'parent_commission'),
    };
  });
