import { type Context, Hono } from 'hono';
import { now, ok, seed, user, visitor } from '../kit';
import { balanceOf } from './balances';
import { type Course, catalogue, type Subject } from './catalogue';
import { enrolmentsOf, rowFor } from './enrolments';
import { practice as practised } from './practice/runs';
import { dayAt, waitingLessons, weekdayOf } from './slots';
import { lessonsFor } from './timetable';

const DAY = 86_400;

/** What students learn for, by its code, and what is taught for it. The code begins with the category's number. */
const goalOptions: [string, string, Subject[]][] = [
  ['101', '考研', ['math', 'postgraduate']],
  ['102', '专升本', ['math', 'english']],
  ['103', '高考', ['physics', 'chemistry']],
  ['201', '教师资格', ['teaching']],
  ['202', '初级会计', ['accounting']],
  ['203', '公务员', ['civil']],
  ['204', '英语四六级', ['english']],
  ['301', '编程', ['coding']],
  ['302', '书法', ['calligraphy']],
  ['303', '绘画', ['painting']],
];

const goals = ['升学', '考证', '兴趣'].map((dict_name, index) => ({
  type_info: { dict_id: index + 1, dict_name },
  children: [
    goalOptions
      .filter(([code]) => code.startsWith(String(index + 1)))
      .map(([dict_code, dict_label]) => ({ dict_code, dict_label })),
  ],
}));

const goalOf = (code: string) =>
  goals.find(({ children: [options] }) => options.some(({ dict_code }) => dict_code === code));

interface Member {
  vip_id: number;
  end_at: number;
  /** What a day of it has cost, in fen. */
  dayPrice: number;
}

const records = seed(() => ({
  /** Codes of the exam goals, by user. */
  goals: { 1: ['101', '204'], 2: ['203'] } as Record<number, string[]>,
  /** Who is a member, of which level, until when. */
  members: { 2: { vip_id: 2, end_at: Math.floor(now() / 1000) + 200 * DAY, dayPrice: 82 } } as Record<number, Member>,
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
      vip_key_package_discount: { switch: id === 2 ? 2 : 0, discount: 8 },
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

/** Days in a period that a membership is sold for: a day, month, quarter, half a year, a year. */
const PERIODS = [0, 1, 30, 90, 180, 365];

/** A membership of the same level goes on, another one begins today. */
export function joinLevel(uid: number, vip_id: number, period: number, paid = 0) {
  const days = PERIODS[period] ?? 30;
  const from = levelOf(uid) === vip_id ? records.members[uid].end_at : Math.floor(now() / 1000);
  records.members[uid] = { vip_id, end_at: from + days * DAY, dayPrice: paid / days };
}

/** What is left of a lower membership counts towards a higher one. */
export function creditFor(uid: number, vip_id: number) {
  const level = levelOf(uid);
  if (!level || level >= vip_id) return 0;
  const { end_at, dayPrice } = records.members[uid];
  return Math.round((end_at - now() / 1000) / DAY) * dayPrice;
}

function memberInfo(uid = 0) {
  const member = records.members[uid];
  const own = member && records.levels.find(({ id }) => id === member.vip_id);
  const { vip_id, end_at } = member ?? {};
  return own ? { vip_id, end_at, name: own.name, icon_url: own.icon_url } : {};
}

/** Whether a level covers a course: the higher one all of the members' courses, the lower one not the dearest. */
export const covers = (vip_id: number, course: { is_vip: number; price: number }) =>
  course.is_vip === 1 && (vip_id === 2 || (vip_id === 1 && course.price < 30_000));

/** Whether a course leads to one of the student's exam goals. */
export const fitsGoals = (uid: number, { subject }: Course) =>
  goalOptions.some(([code, , subjects]) => records.goals[uid]?.includes(code) && subjects.includes(subject));

function lessonsThisWeek(c: Context) {
  const today = dayAt(now() / 1000);
  const monday = today - weekdayOf(today);
  const days = lessonsFor(c).map(({ start_play }) => dayAt(start_play));
  return days.filter((day) => day >= monday && day < monday + 7).length;
}

/** What pages ask about whoever looks at them: a guest gets empty records, for a refusal would open the login page. */
export const student = new Hono()
  .get('/api/app/getUCenterInfo', (c) => {
    const who = visitor(c);
    if (!who) return ok({});
    const courses = enrolmentsOf(who.id).length;
    const { avatar, nickname } = who;
    const oto = waitingLessons(who.id).length;
    const practice = practised.runs.filter(({ user }) => user === who.id).length;
    const integral = balanceOf('coins', who.id);
    return ok({ avatar, nickname, courses, course_number: lessonsThisWeek(c), oto, practice, integral });
  })
  .get('/api/app/userTag', (c) => {
    const codes = records.goals[visitor(c)?.id ?? 0] ?? [];
    return ok(codes.map((dict_code) => ({ dict_code, dict_name: goalOf(dict_code)?.type_info.dict_name })));
  })
  .post('/api/app/userTag', async (c) => {
    records.goals[user(c).id] = String((await c.req.json()).ids)
      .split(',')
      .filter(goalOf);
    return ok(true);
  })
  .get('/api/app/get/dict/tag', () => ok(goals))
  .get('/api/app/vip/user_info', (c) => ok(memberInfo(user(c).id)))
  .get('/api/app/vip/all_vip_info', () => ok(records.levels))
  .get('/api/app/vip/vip_info/:id', (c) => {
    const list = catalogue.courses.filter((course) => covers(Number(c.req.param('id')), course));
    return ok({ vipCourse: { total: list.length, list: list.slice(0, 3).map(rowFor(visitor(c))) } });
  });
