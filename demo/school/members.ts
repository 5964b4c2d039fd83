import { DAY, now, seconds, seed } from '../kit';

interface Member {
  vip_id: number;
  end_at: number;
  /** What a day of it has cost, in fen. */
  dayPrice: number;
}

const records = seed(() => ({
  /** Who is a member, of which level, until when. */
  members: { 2: { vip_id: 2, end_at: seconds() + 200 * DAY, dayPrice: 82 } } as Record<number, Member>,
  levels: [level(1, '月度会员', [2, 3_900, 1], [3, 9_900, 1]), level(2, '年度会员', [5, 29_900, 1], [4, 16_900, 1])],
}));

function crown(color: string) {
  return `/pictures/icons/filled/crown-${color}.svg`;
}

function level(id: number, name: string, ...prices: [type: number, price: number, count: number][]) {
  return {
    id,
    name,
    icon_url: crown('e8a317'),
    content: `<p>${name}可免费学习会员课程，并享受题库无限畅刷。</p>`,
    sort: id,
    status: 1,
    user_number: id * 1208,
    price_data: prices.map(([type, price, type_open_number]) => ({ vip_id: id, type, price, type_open_number })),
    attr_data: {
      vip_key_course_discount: { switch: 1 },
      vip_key_random_exercises: { switch: '1' },
      vip_key_error_collect: { switch: 1 },
      vip_key_special_exercises: { switch: id === 2 ? 1 : 0 },
      vip_key_free_combine: { switch: id === 2 ? 1 : 0 },
      /** In tenths of the price. */
      vip_key_package_discount: { switch: 2, discount: id === 2 ? 4 : 8 },
    },
  };
}

export const levels = () => records.levels;

/** The level of which somebody is a member now; 0 for none. */
export function levelOf(uid = 0) {
  const { vip_id = 0, end_at = 0 } = records.members[uid] ?? {};
  return end_at * 1000 > now() ? vip_id : 0;
}

export const isMember = (uid: number) => levelOf(uid) > 0;

/** What a package of papers costs at each level. */
export const paperPrices = (price: number) =>
  records.levels.map(({ id, name, attr_data }) => ({
    vip_id: id,
    name,
    vip_price: Math.round((price * attr_data.vip_key_package_discount.discount) / 10),
  }));

/** Days in a period that a membership is sold for: a day, month, quarter, half a year, a year. */
const PERIODS = [0, 1, 30, 90, 180, 365];

/** The days that are left of a membership, and what they have cost. */
function restOf(uid: number) {
  if (!levelOf(uid)) return { days: 0, paid: 0 };
  const { end_at, dayPrice } = records.members[uid];
  const days = Math.round((end_at - now() / 1000) / DAY);
  return { days, paid: days * dayPrice };
}

/** A membership of the same level goes on, another one begins today. */
export function joinLevel(uid: number, vip_id: number, period: number, price = 0) {
  const days = PERIODS[period] ?? 30;
  const rest = levelOf(uid) === vip_id ? restOf(uid) : { days: 0, paid: 0 };
  const from = rest.days ? records.members[uid].end_at : seconds();
  const dayPrice = (rest.paid + price) / (rest.days + days);
  records.members[uid] = { vip_id, end_at: from + days * DAY, dayPrice };
}

/** What is left of a lower membership counts towards a higher one. */
export const creditFor = (uid: number, vip_id: number) => (levelOf(uid) < vip_id ? restOf(uid).paid : 0);

export function memberInfo(uid = 0) {
  const member = records.members[uid];
  const own = member && records.levels.find(({ id }) => id === member.vip_id);
  const { vip_id, end_at } = member ?? {};
  return own ? { vip_id, end_at, name: own.name, icon_url: own.icon_url } : {};
}

/** Whether a level covers a course: the higher one all of the members' courses, the lower one not the dearest. */
export const covers = (vip_id: number, course: { is_vip: number; price: number }) =>
  course.is_vip === 1 && (vip_id === 2 || (vip_id === 1 && course.price < 30_000));
