import { CourseTypeEnum } from '@common/enum/CourseType';
import { type Context, Hono } from 'hono';
import { fail, HOUR, MINUTE, now, ok, page, seconds, seed, user } from '../kit';
import { paysFor, periodPackages } from './packages';
import { teacherOf } from './teachers';

export const LENGTH = 90 * MINUTE;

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
  /** When the student asked for leave, in seconds; 0 for a lesson to come to. */
  left_at: 0,
  /** Counts once the lesson is over. */
  isAttended: false,
  s_remark: '',
  /** When the student said so. */
  remarked_at: 0,
  t_remark: '',
  /** The teacher has written something new about it. */
  isRead: true,
  /** What it costs, and the purchase that pays for it; those of a class are paid with the class. */
  hours: 1,
  paidBy: 0,
  /** What was booked of a teacher's time. */
  offer: 0,
};

/** Kind, and when it begins, in hours from now: one is live, others are about to begin or just over. */
const plan: [Kind, hours: number, Partial<typeof details>?][] = [
  [1, -0.25, { isRead: false }],
  [2, 0.25],
  [3, 5, { isOnSite: true }],
  [2, -1.75, { isAttended: true }],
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

/** Lesson hours that a student has bought. */
interface Purchase {
  id: number;
  user: number;
  pack: number;
  /** Those of its order; `status`: a `RefundOrderStatusEnum`. */
  refunds: { status: number; items: { refund_num: number }[] }[];
}

const records = seed(() => {
  const start = Math.floor(now() / 1000 / (5 * MINUTE)) * 5 * MINUTE;
  const purchases: Purchase[] = [
    { id: 1, user: 1, pack: 1, refunds: [{ status: 2, items: [{ refund_num: 2 }] }] },
    { id: 2, user: 1, pack: 4, refunds: [] },
    { id: 3, user: 1, pack: 2, refunds: [] },
    { id: 4, user: 1, pack: 5, refunds: [] },
  ];
  return {
    lessons: plan.map(([type, hoursFromNow, more], index) => ({
      id: 8001 + index,
      user: 1,
      type,
      start: start + hoursFromNow * HOUR,
      ...details,
      paidBy: { 1: 1, 2: 3, 3: 0 }[type],
      remarked_at: more?.s_remark ? start + (hoursFromNow + 2) * HOUR : 0,
      ...more,
    })),
    purchases,
  };
});

type Arranged = (typeof records)['lessons'][number];

/** The student does not come, and pays no hours. */
const isOff = ({ isCancelled, left_at }: Arranged) => isCancelled || left_at > 0;

/** 1 to come, 2 live, 3 over. */
function phaseOf({ start }: Arranged) {
  const time = now() / 1000;
  if (time < start) return 1;
  return time < start + LENGTH ? 2 : 3;
}

/** The same, and 4 where the student does not come. */
export const statusOf = (lesson: Arranged) => (isOff(lesson) ? 4 : phaseOf(lesson));

const packOf = ({ pack }: Purchase) => periodPackages.find(({ id }) => id === pack) ?? periodPackages[0];

/** What became of the hours of a purchase. */
function accountOf(purchase: Purchase) {
  const refunded = (...wanted: number[]) =>
    purchase.refunds
      .filter(({ status }) => wanted.includes(status))
      .flatMap(({ items }) => items)
      .reduce((sum, { refund_num }) => sum + refund_num, 0);
  return {
    periods_num: packOf(purchase).pack_num,
    consume_periods_num: records.lessons
      .filter((lesson) => lesson.paidBy === purchase.id && !isOff(lesson))
      .reduce((sum, { hours }) => sum + hours, 0),
    refund_periods_num: refunded(2),
    refund_doing_periods: refunded(1, 6),
  };
}

function hoursLeft(purchase: Purchase) {
  const { periods_num, consume_periods_num, refund_periods_num, refund_doing_periods } = accountOf(purchase);
  return periods_num - consume_periods_num - refund_periods_num - refund_doing_periods;
}

/** How many hours of an order can still be used, or given back. */
export function hoursLeftOf({ refunds }: Pick<Purchase, 'refunds'>) {
  const purchase = records.purchases.find((other) => other.refunds === refunds);
  return purchase ? hoursLeft(purchase) : 0;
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
    attend_status: lesson.isAttended && phaseOf(lesson) === 3 ? 1 : 2,
    s_remark: lesson.s_remark,
    t_remark: lesson.t_remark,
  };
}

export const teacherFor = (lesson: Arranged) => contractOf(lesson).teacher;
export const subjectOf = (lesson: Arranged) => contractOf(lesson).subject_name;

export const lessonsOfStudent = (uid: number) => records.lessons.filter((lesson) => lesson.user === uid);

const ownArranged = (c: Context) => lessonsOfStudent(user(c).id);

export const arrangedOf = (c: Context, id: unknown) =>
  ownArranged(c).find((lesson) => [lesson.id, attendanceOf(lesson)].includes(Number(id)));

/** The lists say in different ways whether leave can be asked for: 1 means so here, and 2 in calendars. */
const canLeave = (lesson: Arranged) => statusOf(lesson) === 1;

/** A student's lessons as calendars show them. */
export const arrangedInCalendar = (c: Context) =>
  ownArranged(c)
    .filter(({ isCancelled }) => !isCancelled)
    .map((lesson) => {
      const phase = phaseOf(lesson);
      return {
        ...record(c, lesson),
        live_status: phase === 3 && !lesson.isOnSite ? 4 : phase,
        start_play: lesson.start,
        end_play: lesson.start + LENGTH,
        is_leave: canLeave(lesson) ? 2 : 1,
        ...(lesson.left_at && { leave_allow: 2, leave_status: 2 }),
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

/** Gives a student the hours of a package, until they are given back. */
export function addHours(user: number, pack: number, refunds: Purchase['refunds']) {
  records.purchases.unshift({ id: records.purchases.length + 1, user, pack, refunds });
}

/** Who has booked this of a teacher's time, if anybody has. */
export const bookerOf = (offer: number) =>
  records.lessons.find((lesson) => lesson.offer === offer && !isOff(lesson))?.user;

/** Books a one-to-one lesson and pays it with the student's hours, if enough are left. */
export function arrange(
  uid: number,
  contract: Contract,
  lesson: Pick<Arranged, 'start' | 'hours' | 'offer' | 'isOnSite'>,
) {
  const paying = records.purchases
    .filter((own) => own.user === uid && packOf(own).type === 1 && paysFor(packOf(own), contract.teacher.subject))
    .find((own) => hoursLeft(own) >= lesson.hours);
  if (!paying) return false;
  const id = Math.max(...records.lessons.map((other) => other.id)) + 1;
  records.lessons.push({
    ...details,
    ...lesson,
    id,
    user: uid,
    type: 1,
    contract,
    paidBy: paying.id,
    isAttended: true,
  });
  return true;
}

/** What students say of a teacher's lessons. */
export const remarksOn = (teacher: number) =>
  records.lessons
    .filter((lesson) => lesson.s_remark && teacherFor(lesson).id === teacher)
    .map((lesson) => ({ ...lesson, ...contractOf(lesson) }));

const purchasesOf = (c: Context) => records.purchases.filter((own) => own.user === user(c).id);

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
    const [ono_ono, ono_more, inClass] = kindsOf(purchasesOf(c).map(packOf));
    return ok({ ono_ono, ono_more, class: inClass });
  })
  .get('/api/app/arrange/class', (c) =>
    ok(ownArranged(c).some(({ type }) => type === 3) ? [{ id: 1, class_name: '周末行书班' }] : []),
  )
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
    const list = purchasesOf(c)
      .filter((own) => packOf(own).type === Number(c.req.query('type')))
      .map((own) => ({ ...accountOf(own), subject_name: packOf(own).name }));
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
    Object.assign(lesson, { s_remark, remarked_at: seconds() });
    return ok();
  })
  .post('/api/app/arrange/leave', async (c) => {
    const lesson = arrangedOf(c, (await c.req.json()).student_times_id);
    if (!lesson) return notFound();
    if (!canLeave(lesson)) return fail(201, '这节课不能请假');
    lesson.left_at = seconds();
    return ok();
  });
