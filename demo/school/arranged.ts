import { CourseTypeEnum } from '@common/enum/CourseType';
import { type Context, Hono } from 'hono';
import { fail, now, ok, page, seed, user } from '../kit';
import { periodPackages } from './packages';
import { teacherOf } from './teachers';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const LENGTH = 90 * MINUTE;

/** What is taught under the contracts of each kind: with one student, with several, with a class. */
const contracts = {
  1: { teacher: teacherOf('wang'), subject_name: '雅思口语', classify_name: '英语', grade_name: '大学' },
  2: { teacher: teacherOf('zhang'), subject_name: '力学专题', classify_name: '物理', grade_name: '高一' },
  3: { teacher: teacherOf('feng'), subject_name: '行书入门', classify_name: '书法', grade_name: '成人' },
};

type Kind = keyof typeof contracts;
type Contract = (typeof contracts)[Kind];

const details = {
  /** Of a lesson that the student has booked. */
  contract: undefined as Contract | undefined,
  isOnSite: false,
  isCancelled: false,
  isOnLeave: false,
  isAttended: false,
  s_remark: '',
  t_remark: '',
  /** The teacher has written something new about it. */
  isRead: true,
};

/** Kind, and when it begins, in hours from now: one is live, others are about to begin or just over. */
const plan: [Kind, hours: number, Partial<typeof details>?][] = [
  [1, -0.3, { isRead: false }],
  [2, 0.2],
  [3, 5, { isOnSite: true }],
  [2, -1.8, { isAttended: true }],
  [1, 26],
  [3, 30, { isCancelled: true }],
  [1, -47, { isAttended: true, t_remark: '发音进步很大，连读还要多练。下次课前请先听一遍录音。' }],
  [2, 50, { isOnSite: true }],
  [
    3,
    -43,
    { isOnSite: true, isAttended: true, s_remark: '老师逐个改字，收获很多。', t_remark: '横画平稳，撇捺再放开些。' },
  ],
  [1, 75, { isOnSite: true }],
  [2, -72],
  [3, 190],
  [1, 215],
  [2, -215, { isAttended: true, t_remark: '受力分析很清楚，注意单位换算。' }],
];

const records = seed(() => {
  const start = Math.floor(now() / 1000 / (5 * MINUTE)) * 5 * MINUTE;
  const hours = (type: Kind, pack: number, consume_periods_num = 0, refund_periods_num = 0) => ({
    user: 1,
    type: type as number,
    pack,
    consume_periods_num,
    refund_periods_num,
    refund_doing_periods: 0,
  });
  return {
    lessons: plan.map(([type, hoursFromNow, more], index) => ({
      id: 8001 + index,
      user: 1,
      type,
      start: start + hoursFromNow * HOUR,
      ...details,
      ...more,
    })),
    hours: [hours(1, 1, 6, 2), hours(1, 4, 1), hours(2, 2, 12)],
  };
});

type Arranged = (typeof records)['lessons'][number];

/** 1 to come, 2 live, 3 over, 4 cancelled. */
export function statusOf({ start, isCancelled }: Arranged) {
  const time = now() / 1000;
  if (isCancelled) return 4;
  if (time < start) return 1;
  return time < start + LENGTH ? 2 : 3;
}

/** The student's attendance has a number of its own. */
const attendanceOf = ({ id }: Arranged) => id + 1000;

const contractOf = ({ contract, type }: Arranged) => contract ?? contracts[type];

function record(c: Context, lesson: Arranged) {
  const { type, isOnSite } = lesson;
  const { teacher, ...contract } = contractOf(lesson);
  return {
    id: lesson.id,
    arrange_id: lesson.id,
    student_times_id: attendanceOf(lesson),
    type,
    class_type: isOnSite ? 2 : 1,
    course_type: isOnSite ? CourseTypeEnum.FACE_CLASS : CourseTypeEnum.BIG_CLASS,
    ...contract,
    sub_name: contract.subject_name,
    teacher_name: teacher.real_name,
    class_name: type === 2 ? '' : 'A 座 301',
    notes_url: type === 1 ? new URL('/demo/handout.pdf', c.req.url).href : '',
    notes_name: '课堂讲义.pdf',
    attend_status: lesson.isAttended ? 1 : 2,
    s_remark: lesson.s_remark,
    t_remark: lesson.t_remark,
  };
}

export const teacherFor = (lesson: Arranged) => contractOf(lesson).teacher;

const ownArranged = (c: Context) => records.lessons.filter((lesson) => lesson.user === user(c).id);

export const arrangedOf = (c: Context, id: unknown) =>
  ownArranged(c).find((lesson) => [lesson.id, attendanceOf(lesson)].includes(Number(id)));

/** The lists say in different ways whether leave can be asked for: 1 means so here, and 2 in calendars. */
const canLeave = (lesson: Arranged) => statusOf(lesson) < 3 && !lesson.isOnLeave;

/** A student's lessons as calendars show them. */
export const arrangedInCalendar = (c: Context) =>
  ownArranged(c)
    .filter(({ isCancelled }) => !isCancelled)
    .map((lesson) => {
      const status = statusOf(lesson);
      return {
        ...record(c, lesson),
        live_status: status === 3 && !lesson.isOnSite ? 4 : status,
        start_play: lesson.start,
        end_play: lesson.start + LENGTH,
        is_leave: canLeave(lesson) ? 2 : 1,
      };
    });

const inSchedule = (c: Context) => (lesson: Arranged) => ({
  ...record(c, lesson),
  room_name: 'A 座 301',
  ...(lesson.isOnSite && { province: '广东省', city: '广州市', distinct: '天河区', address: '科技园路 8 号' }),
  times_status: statusOf(lesson),
  start_time: lesson.start,
  end_time: lesson.start + LENGTH,
  is_leave: canLeave(lesson) ? 1 : 2,
  is_read: lesson.isRead ? 1 : 0,
  room_video_id: lesson.id,
});

/** Gives a student the hours of a package. */
export function addHours(uid: number, pack: number) {
  const type = periodPackages.find(({ id }) => id === pack)?.type ?? 1;
  const unused = { consume_periods_num: 0, refund_periods_num: 0, refund_doing_periods: 0 };
  records.hours.unshift({ user: uid, type, pack, ...unused });
}

/** Books a one-to-one lesson and pays it with the student's hours, if enough are left. */
export function arrange(uid: number, contract: Contract, start: number, hours: number) {
  const isEnough = ({ pack, ...own }: (typeof records.hours)[number]) => {
    const { pack_num } = periodPackages.find(({ id }) => id === pack) ?? periodPackages[0];
    return pack_num - own.consume_periods_num - own.refund_periods_num >= hours;
  };
  const paying = records.hours.find((own) => own.user === uid && own.type === 1 && isEnough(own));
  if (!paying) return false;
  paying.consume_periods_num += hours;
  const id = Math.max(...records.lessons.map((lesson) => lesson.id)) + 1;
  records.lessons.push({ id, user: uid, type: 1, start, ...details, contract });
  return true;
}

const notFound = () => fail(201, '没有找到这节课');

/** Which kinds there are, as the app asks for them: 1 for yes. */
const kindsOf = (owned: { type: number }[]) =>
  [1, 2, 3].map((kind) => (owned.some(({ type }) => type === kind) ? 1 : 0));

/** The lessons that the school arranges under contracts, and the hours that pay for them. */
export const arranged = new Hono()
  .get('/api/app/arrange/contract/tab/show', (c) => {
    const [has_one_contracts, has_many_contracts, has_team_contracts] = kindsOf(ownArranged(c));
    return ok({ has_one_contracts, has_many_contracts, has_team_contracts });
  })
  .get('/api/app/arrange/contract/type', (c) => {
    const [ono_ono, ono_more, inClass] = kindsOf(records.hours.filter((own) => own.user === user(c).id));
    return ok({ ono_ono, ono_more, class: inClass });
  })
  .get('/api/app/arrange/class', (c) => ok(ownArranged(c).length ? [{ id: 1, class_name: '周末行书班' }] : []))
  .get('/api/app/arrange/list', (c) => {
    const { arrange_type, ...chosen } = c.req.query();
    const isWanted = (value: number, wanted = '0') => wanted === '0' || value === Number(wanted);
    const list = ownArranged(c)
      .sort((a, b) => b.start - a.start)
      .map(inSchedule(c))
      .filter(({ type }) => isWanted(type, arrange_type))
      .filter(({ times_status }) => isWanted(times_status, chosen.times_status))
      .filter(({ class_type }) => isWanted(class_type, chosen.class_type));
    return page(list, c);
  })
  .get('/api/app/arrange/periods', (c) => {
    const own = records.hours.filter(
      ({ user: uid, type }) => uid === user(c).id && type === Number(c.req.query('type')),
    );
    const list = own.map(({ pack, ...hours }) => {
      const { name, pack_num } = periodPackages.find(({ id }) => id === pack) ?? periodPackages[0];
      return { ...hours, subject_name: name, periods_num: pack_num };
    });
    return page(list, c);
  })
  .get('/api/app/arrange/evaluate', (c) => {
    const lesson = arrangedOf(c, c.req.query('student_times_id'));
    return lesson ? ok({ s_remark: lesson.s_remark, t_remark: lesson.t_remark }) : notFound();
  })
  .post('/api/app/arrange/evaluate', async (c) => {
    const { student_times_id, s_remark } = await c.req.json();
    const lesson = arrangedOf(c, student_times_id);
    if (!lesson) return notFound();
    if (lesson.s_remark) return fail(201, '您已经评价过这节课');
    lesson.s_remark = s_remark;
    return ok();
  })
  .post('/api/app/arrange/leave', async (c) => {
    const lesson = arrangedOf(c, (await c.req.json()).student_times_id);
    if (!lesson) return notFound();
    if (!canLeave(lesson)) return fail(201, '这节课不能请假');
    lesson.isOnLeave = true;
    return ok();
  });
