/*
 * Gives students the homework of their courses, takes their answers and reports the results.
 * homeworkOf builds a student's copies from plans on first use and keeps them in records, and the
 * routes then change those same objects. Because Homework extends PracticeRun, the shared
 * functions for runs can show, score and hand it in. Routes find a piece through homeworkOf, so
 * homework of a course that the student doesn't own is answered as not found.
 */
import { QuestionTypeKey as Kind, PracticeModeKeyENUM, PracticeType } from '@feature/practise/enum/practise';
import { type Context, Hono } from 'hono';
import { fail, HOUR, ok, page, people, seconds, seed, user, visitor } from '../../kit';
import { courseOf } from '../catalogue';
import { classOf } from '../classes';
import { owns } from '../enrolments';
import { lessonsOf } from '../outline';
import { bank, questionOf } from './bank';
import { handIn, type PracticeRun, questionFor, scoreOf, statusIn } from './runs';

/** The last answers may still be on their way when the time ends. */
const GRACE = 60;

interface Homework extends PracticeRun {
  course: number;
  /** The place of its lesson in the course. */
  lesson: number;
  /**
   * In seconds, like started_at, since both are derived from seconds().
   */
  ends_at: number;
  hasScores: boolean;
  isWithdrawn?: boolean;
}

/** Name, course and lesson, hours left, whether it has scores, whether short answers are asked. */
const plans: [string, [course: number, lesson: number], number, boolean, boolean][] = [
  ['函数与极限 · 课后作业', [5, 0], 20, true, true],
  ['第二讲 · 随堂小测', [30, 1], 72, false, false],
  ['变量与循环 · 编程练习', [14, 1], 0.4, false, true],
  ['期中复习 · 综合作业', [5, 2], 240, true, false],
  ['第一讲 · 预习作业', [30, 0], -26, true, false],
  ['元宵节特别作业', [14, 0], 48, false, false],
];

const records = seed(() => ({ all: {} as Record<number, Homework[]> }));

/**
 * Takes up to two questions of each kind, and the window moves on by two with each plan: index 1
 * uses places 2 and 3 of the fitting questions, counted from 0.
 */
function plan([title, [course, lesson], hours, hasScores, hasShort]: (typeof plans)[number], index: number): Homework {
  const wanted = [Kind.SINGLECHOICE, Kind.MULTIPLECHOICE, Kind.JUDGMENT, Kind.FILLBLANK];
  const kinds = hasShort ? [...wanted, Kind.BRIEFANSWER] : wanted;
  const questions = kinds.flatMap((kind) =>
    bank
      .filter((question) => question.kind === kind && !question.material)
      .slice(index * 2, index * 2 + 2)
      .map(({ id }) => id),
  );
  // Ids start at 9001 in the order of plans, so reordering the plans changes them. Negative hours
  // put the deadline in the past: -26 means an end 26 hours ago, and the start then moves back to
  // 72 hours ago to stay before it. homeworkOf replaces the user 0.
  return {
    id: 9000 + index + 1,
    user: 0,
    type: PracticeType.HOMEWORK,
    title,
    questions,
    parts: [],
    answers: {},
    marked: [],
    mode: PracticeModeKeyENUM.EXAM,
    limit: 0,
    spent: 0,
    started_at: seconds() - (hours < 0 ? 72 : 2) * HOUR,
    submitted_at: 0,
    course,
    lesson,
    ends_at: seconds() + hours * HOUR,
    hasScores,
    isWithdrawn: index === 5,
  };
}

/** Whoever has a course gets its homework. */
export const homeworkOf = (uid: number) => {
  // Built once per student, so deadlines count from the first call. Ownership is checked at every
  // call instead, and homework of a course bought later appears with a deadline that is already
  // running.
  records.all[uid] ??= plans.map((entry, index) => ({ ...plan(entry, index), user: uid }));
  return records.all[uid].filter(({ course }) => owns({ id: uid }, { id: course }));
};

/** All of it, or that of one class. */
function homeworkIn(uid: number, class_id: unknown) {
  // If no class is found for the id, all homework is kept.
  const found = classOf(class_id);
  return homeworkOf(uid).filter(({ course }) => !found || found.courses.includes(course));
}

function statusOf(homework: Homework) {
  // Withdrawal outranks everything else, even a submission. Handed-in work is 2 while short
  // answers wait for marking and 3 otherwise, and the deadline matters only for work not yet
  // handed in.
  if (homework.isWithdrawn) return 5;
  if (homework.submitted_at) return scoreOf(homework).short > 0 && !homework.isMarked ? 2 : 3;
  return homework.ends_at < seconds() ? 4 : 1;
}

/**
 * The score is two points per question even where is_set_score is 1, that is, without scores. The
 * lesson's name is null if the course or the lesson can't be found.
 */
function row(homework: Homework) {
  const course = courseOf(homework.course);
  return {
    id: homework.id,
    hw_name: homework.title,
    hw_remark: '请独立完成，写出必要的步骤。',
    status: statusOf(homework),
    end_time: homework.ends_at,
    ques_count: homework.questions.length,
    is_set_score: homework.hasScores ? 2 : 1,
    score: homework.questions.length * 2,
    title: course?.title ?? '',
    periods_name: course ? (lessonsOf(course)[homework.lesson]?.periods_title ?? null) : null,
    created_at: String(homework.started_at),
  };
}

/**
 * Before submission the status only tells whether there is an answer, 2, or none, 3. Afterwards
 * statusIn decides, except that its 4 turns into 5 once the homework is marked.
 */
function entryStatus(homework: Homework, id: number) {
  if (!homework.submitted_at) return homework.answers[id]?.text ? 2 : 3;
  const status = statusIn(homework, id);
  return status === 4 && homework.isMarked ? 5 : status;
}

function result(homework: Homework) {
  const { right, wrong, open, short, objective, subjective, total } = scoreOf(homework);
  const count = homework.questions.length;
  // Whole per cent of all questions: 6 of 8 give 75. Homework without scores shows the rate of
  // right answers as its total.
  const rate = (part: number) => Math.round((part / count) * 100);
  const { hw_name, status, end_time, is_set_score, score } = row(homework);
  return {
    list: homework.questions.map((question_id, index) => ({
      sort: index + 1,
      question_id,
      status: entryStatus(homework, question_id),
    })),
    hw_name,
    hw_status: status,
    end_time,
    is_set_score,
    score,
    answer_time: homework.spent,
    updated_at: String(homework.submitted_at),
    completion_rate: rate(count - open),
    right_count: right,
    wrong_count: wrong,
    not_count: open,
    review: homework.isMarked ? short : 0,
    no_review: homework.isMarked ? 0 : short,
    objective_score: objective,
    subjective_score: subjective,
    total_score: homework.hasScores ? total : rate(right),
    max_score: homework.hasScores ? String(score) : '96%',
    ave_score: homework.hasScores ? String(Math.round(score * 0.7)) : '71%',
    comment: homework.isMarked ? '完成得很认真，错题再看一遍解析。' : '',
  };
}

const gone = () => fail(201, '没有找到这份作业');

/** The homework that a request names, unless its teacher has taken it back. */
const asked = async (c: Context) => {
  // The body is handed on with the homework, because callers need further fields of it.
  const body = await c.req.json();
  return { body, homework: homeworkOf(user(c).id).find(({ id }) => id === Number(body.report_id)) };
};

/**
 * More lenient than statusOf by GRACE: 30 seconds after the end the status is already 4, but
 * answers are still stored.
 */
const isClosed = ({ isWithdrawn, submitted_at, ends_at }: Homework) =>
  isWithdrawn || submitted_at > 0 || ends_at + GRACE < seconds();

export const homework = new Hono()
  .get('/api/app/user/homework/listNum', (c) => {
    const who = visitor(c);
    // A visitor who isn't signed in gets zeros rather than an error.
    const list = who ? homeworkIn(who.id, c.req.query('class_id')).map(statusOf) : [];
    const count = (wanted: number) => list.filter((status) => status === wanted).length;
    return ok({
      no_submit_num: count(1),
      submit_num: count(2),
      correction_num: count(3),
      expired_num: count(4),
      callback_num: count(5),
      total_num: list.length,
    });
  })
  .get('/api/app/user/homework/list', (c) => {
    const { status, title = '', class_id } = c.req.query();
    const rows = homeworkIn(user(c).id, class_id).map(row);
    // A missing status or 0 keeps all rows. The title searched is that of the course, not hw_name,
    // and an empty one matches each row.
    return page(
      rows.filter((known) => (!Number(status) || known.status === Number(status)) && known.title.includes(title)),
      c,
    );
  })
  .get('/api/app/user/homework/detail', (c) => {
    const found = homeworkOf(user(c).id).find(({ id }) => id === Number(c.req.query('id')));
    return found ? ok(row(found)) : gone();
  })
  .post('/api/app/user/homework/scantron', async (c) => {
    const { homework } = await asked(c);
    return homework ? ok(result(homework)) : gone();
  })
  .post('/api/app/user/homework/question', async (c) => {
    const { body, homework } = await asked(c);
    // Pages count from 1, one question to a page.
    const question = homework && questionOf(homework.questions[Number(body.page) - 1]);
    if (!question) return gone();
    const isOpen = isClosed(homework);
    return ok({
      list: [{ ...questionFor(question, homework.user, homework, isOpen), ques_score: homework.hasScores ? 2 : 0 }],
    });
  })
  .post('/api/app/user/homework/storeQuestion', async (c) => {
    const { body, homework } = await asked(c);
    if (!homework) return gone();
    if (isClosed(homework)) return fail(201, '这份作业不能再作答');
    // Stored by question id, so a later answer replaces the earlier one.
    homework.answers[body.question_id] = { text: String(body.user_answer), isConfirmed: false };
    return ok();
  })
  .post('/api/app/user/homework/storeReport', async (c) => {
    const { body, homework } = await asked(c);
    if (!homework) return gone();
    // Handed-in homework is closed as well, so the first submission stands.
    if (isClosed(homework)) return fail(201, '这份作业不能再提交');
    handIn(homework, body.answer_time);
    return ok();
  })
  /** Takes a student's homework back: `{ "mobile": "13800000001", "id": 9001 }`. */
  .post('/demo/homework/withdraw', async (c) => {
    const { mobile, id } = await c.req.json();
    const who = people.users.find((known) => known.mobile === mobile);
    const found = who && homeworkOf(who.id).find((known) => known.id === id);
    if (!found) return c.text('There is no such homework.\n', 404);
    // Changes the object kept in records, so the student's next request already sees status 5.
    found.isWithdrawn = true;
    return c.body(null, 204);
  });
