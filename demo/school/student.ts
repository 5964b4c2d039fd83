/*
 * Answers what pages ask about the person looking at them: the counts on the profile page, the
 * exam goals and the membership. The counts are taken afresh from other modules at each request;
 * only the chosen goals are kept here, as lists of codes by user id. The goal table is turned once
 * into the tree that the app shows, and the same tree decides which codes count when goals are
 * saved.
 */
import { type Context, Hono } from 'hono';
import { now, ok, seed, user, visitor } from '../kit';
import { balanceOf } from './balances';
import { type Course, catalogue, type Subject } from './catalogue';
import { enrolmentsOf, isOpen, rowFor } from './enrolments';
import { covers, levels, memberInfo } from './members';
import { practice as practised } from './practice/runs';
import { dayAt, waitingLessons, weekdayOf } from './slots';
import { lessonsFor } from './timetable';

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

/**
 * The place in this list makes the category's number, and the number picks the options: 考证 is
 * second, so it gets 201 to 204. The options sit in a list within the list of children, and goalOf
 * unpacks them that way.
 */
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

const records = seed(() => ({
  /** Codes of the exam goals, by user. */
  goals: { 1: ['101', '204'], 2: ['203'] } as Record<number, string[]>,
}));

/** Whether a course leads to one of the student's exam goals. */
export const fitsGoals = (uid: number, { subject }: Course) =>
  goalOptions.some(([code, , subjects]) => records.goals[uid]?.includes(code) && subjects.includes(subject));

function lessonsThisWeek(c: Context) {
  const today = dayAt(now() / 1000);
  // Days are plain numbers here, and weekdayOf has to give 0 for a Monday: on day 103 with weekday
  // 3, the week runs from 100 to 106.
  const monday = today - weekdayOf(today);
  const days = lessonsFor(c).map(({ start_play }) => dayAt(start_play));
  return days.filter((day) => day >= monday && day < monday + 7).length;
}

/** What pages ask about whoever looks at them: a guest gets empty records, for a refusal would open the login page. */
export const student = new Hono()
  .get('/api/app/getUCenterInfo', (c) => {
    const who = visitor(c);
    // Guests must leave before lessonsThisWeek, which goes through user and not visitor.
    if (!who) return ok({});
    const courses = enrolmentsOf(who.id).filter(isOpen).length;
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
    // Codes without a category fall out: '101,999' keeps 101 alone. An empty text falls out too,
    // so sending no codes clears the goals.
    records.goals[user(c).id] = String((await c.req.json()).ids)
      .split(',')
      .filter(goalOf);
    return ok(true);
  })
  .get('/api/app/get/dict/tag', () => ok(goals))
  .get('/api/app/vip/user_info', (c) => ok(memberInfo(user(c).id)))
  .get('/api/app/vip/all_vip_info', () => ok(levels()))
  .get('/api/app/vip/vip_info/:id', (c) => {
    // The total counts all that the level covers, though three courses at most are sent.
    const list = catalogue.courses.filter((course) => covers(Number(c.req.param('id')), course));
    return ok({ vipCourse: { total: list.length, list: list.slice(0, 3).map(rowFor(visitor(c))) } });
  });
