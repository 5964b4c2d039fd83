/*
 * Answers the practice requests of a student: it opens runs, takes answers, hands runs in and
 * reports on them. The runs live in practice.runs, which these routes share with the module of
 * runs. A run starts in open, storeQuestion writes answers into it while submitted_at is 0, and
 * storeReport closes it; the record, detail and analysis routes then work their figures out from
 * the stored answers. Runs are looked up with runOf, which wants the caller's id too, so a run of
 * someone else counts as not found.
 */
import { PracticeType } from '@feature/practise/enum/practise';
import { type Context, Hono } from 'hono';
import { fail, ok, page, seed, user, visitor } from '../../kit';
import { courseOf } from '../catalogue';
import { owns } from '../enrolments';
import { paperOf } from './assembly';
import { bank, questionOf } from './bank';
import { isIn, type Node, nodeOf, subjectIn, tree } from './chapters';
import { award, isWithdrawn, startExam } from './exams';
import { countAnswer, isUsedUp, limited } from './free';
import { packages, parts } from './papers';
import {
  answeredBy,
  cardOf,
  draw,
  handIn,
  openPart,
  type PracticeRun,
  practice,
  questionFor,
  runOf,
  shownIn,
  startRun,
  statusIn,
} from './runs';

/** What students practise for. */
const attributes = [
  { id: 1, attr: '科目', value: tree.map(({ id, name }) => ({ id, name })) },
  {
    id: 2,
    attr: '难度',
    value: [
      { id: 21, name: '基础' },
      { id: 22, name: '提高' },
    ],
  },
];
/** What each student practises for. */
const choices = seed(() => ({ attributes: {} as Record<number, string> }));

/**
 * Each node counts over the whole bank by itself, so its numbers are not sums of its children's.
 * The set makes a question count once even if several runs hold an answer to it. A leaf gets an
 * empty list of children.
 */
const counted = (uid: number, node: Node): object => {
  const questions = bank.filter(isIn(node));
  const answered = new Set(answeredBy(uid));
  return {
    id: node.id,
    name: node.name,
    ques_num: questions.length,
    answer_num: questions.filter(({ id }) => answered.has(id)).length,
    children: node.children?.map((child) => counted(uid, child)) ?? [],
  };
};

/**
 * The type decides which ids are read: practise_id for SPECIAL, package_id with exam_id for PAPER,
 * test_id for TEST, report_id for ERROR, freedom_rule_id with attr_val_id for FREE, and
 * attr_val_id alone for the rest.
 */
interface Ask {
  type: number;
  attr_val_id?: string;
  practise_id?: number;
  package_id?: number;
  exam_id?: number;
  freedom_rule_id?: number;
  test_id?: number;
  report_id?: number;
}

/** Opens a run of the kind that is asked for; an old one of the same paper goes on. */
function open(uid: number, ask: Ask): PracticeRun | undefined {
  // A plain run has no parts and no limit; what a branch passes as more is spread last and
  // replaces these.
  const base = { user: uid, type: ask.type, parts: [], limit: 0 };
  // Without questions nothing is stored and the result is undefined. That also keeps report from
  // dividing by zero for runs begun here.
  const begin = (title: string, questions: number[], more: Partial<PracticeRun> = {}) =>
    questions.length ? startRun({ ...base, title, questions, ...more }) : undefined;
  if (ask.type === PracticeType.SPECIAL) {
    const node = nodeOf(ask.practise_id);
    return node && begin(node.name, draw(15, isIn(node)));
  }
  if (ask.type === PracticeType.PAPER) {
    const { package_id, exam_id } = ask;
    // The search comes before the draw, so going back to a paper keeps its questions and answers.
    // Once that run is handed in, submitted_at is set and the next opening draws a new one.
    const draft = practice.runs.find(
      (run) => run.user === uid && run.exam_id === exam_id && run.package_id === package_id && !run.submitted_at,
    );
    const paper = packages.find(({ id }) => id === package_id)?.papers.find(({ id }) => id === exam_id);
    if (draft || !paper) return draft;
    // The order of the parts must stay, because cardOf cuts the list by their counts: 10, 5, 3 and
    // 2 make places 1 to 10, 11 to 15, 16 to 18 and 19 to 20. Each part therefore needs its full
    // count from the bank.
    const questions = parts.flatMap(({ kind, count }) =>
      draw(count, (question) => question.kind === kind && !question.material),
    );
    // The limit is in seconds, so 30 minutes become 1800. Both ids are stored for the search for a
    // draft to find.
    return begin(`教师资格模拟卷 ${paper.name}`, questions, { parts, limit: 30 * 60, package_id, exam_id });
  }
  if (ask.type === PracticeType.TEST) return startExam(uid, ask.test_id);
  if (ask.type === PracticeType.ERROR) {
    const old = runOf(uid, ask.report_id);
    // startRun copies the old run but lays a new id, empty answers and a new start over it, so the
    // old one keeps its own. The copy also keeps the old type, not ERROR.
    return old && startRun(old);
  }
  if (ask.type === PracticeType.FREE) {
    const paper = paperOf(ask.freedom_rule_id, ask.attr_val_id);
    return paper && begin(paper.title, paper.questions, { limit: paper.minutes * 60 });
  }
  return begin('随机练习', draw(20, isIn(subjectIn(ask.attr_val_id))));
}

/**
 * Nothing here is stored: the figures come from the answers at each call, so it works for an open
 * run as well. Unanswered questions count in the accuracy: 9 right of 15 give 60% and a score of
 * 18.
 */
function report(run: PracticeRun) {
  const status = run.questions.map((id) => statusIn(run, id));
  const count = (wanted: number) => status.filter((known) => known === wanted).length;
  return {
    id: run.id,
    type: run.type,
    title: run.title,
    submit_time: run.submitted_at,
    answer_time: run.spent,
    right_num: count(1),
    wrong_num: count(2),
    draft_num: count(3),
    no_answer_num: count(4),
    total_num: run.questions.length,
    accuracy: `${Math.round((count(1) / run.questions.length) * 100)}%`,
    user_score: count(1) * 2,
    is_can_do: isUsedUp(run.user) ? 2 : 1,
    answer_sheet: cardOf(run, true, false).list,
  };
}

const body = (c: Context) => c.req.json();
const gone = () => fail(201, '没有找到这次练习');

export const practising = new Hono()
  .get('/api/app/attribute/4', () => ok(attributes))
  .get('/api/app/practice/userAttr', (c) => {
    const attr_val_id = choices.attributes[user(c).id] ?? '';
    const ids = attr_val_id.split(',').map(Number);
    // The choice is kept as ids joined by commas. For each attribute the first value whose id is
    // among them is taken, or 0 if there is none: '22' gives 22 for the second attribute.
    const attr = attributes.map(({ value }) => ({ value: value.find(({ id }) => ids.includes(id))?.id ?? 0 }));
    return ok({ id: 1, attr_val_id, attr });
  })
  .post('/api/app/practice/userAttr', async (c) => {
    const { attr_val_id } = await body(c);
    // Kept as text even if a number comes in, since the route above splits it at commas.
    choices.attributes[user(c).id] = attr_val_id ? String(attr_val_id) : '';
    return ok();
  })
  .get('/api/app/special/first', (c) => {
    const who = user(c);
    const runs = practice.runs.filter((run) => run.user === who.id);
    // Each answer counts here, so a question answered in two runs counts twice, unlike in counted.
    // Keys of an object are text, hence the Number.
    const status = runs.flatMap((run) => Object.keys(run.answers).map((id) => statusIn(run, Number(id))));
    const right = status.filter((known) => known === 1).length;
    const { avatar, nickname } = who;
    return ok({
      avatar,
      nickname,
      answer_num: status.length,
      right_rate: status.length ? Math.round((right / status.length) * 100) : 0,
    });
  })
  .get('/api/app/special/second', (c) => {
    const subject = subjectIn(c.req.query('attr_val_id'));
    const list = (subject ? [subject] : tree).map((node) => counted(user(c).id, node));
    // Once the free answers are used up the list still travels, but under data.error and with code
    // 203.
    return isUsedUp(user(c).id) ? Response.json({ code: 203, msg: '', data: { error: list } }) : ok(list);
  })
  .post('/api/app/practice/report', async (c) => ok(open(user(c).id, await body(c))?.id ?? []))
  .post('/api/app/practice/scantron', async (c) => {
    const { type, report_id, status } = await body(c);
    const run = runOf(user(c).id, report_id);
    if (!run) return gone();
    if (type === 2 && run.submitted_at) return fail(201, '这次练习已经交卷');
    // Type 1 shows how each answer was judged; other types show just whether there is one. A
    // status of 2 narrows the card to wrong answers, under type 1 alone.
    return ok(cardOf(run, type === 1, type === 1 && Number(status) === 2));
  })
  .get('/api/app/practice/question/:id', (c) => {
    const run = runOf(user(c).id, c.req.param('id'));
    // Pages count from 1 and hold one question each, so page 1 is index 0. The right answers stay
    // out, as questionFor is not told to open them.
    const question = questionOf(run?.questions[Number(c.req.query('page')) - 1]);
    return run && question ? ok({ list: [questionFor(question, user(c).id, run)] }) : gone();
  })
  .post('/api/app/practice/analysis', async (c) => {
    const { page: place, report_id, type } = await body(c);
    const run = runOf(user(c).id, report_id);
    // The place counts within the list that is shown. With questions 3, 8, 12 and 20, of which 8
    // and 20 are wrong, place 2 is 20 for type 2 and 8 otherwise.
    const question = run && questionOf(shownIn(run, type === 2)[place - 1]);
    return question ? ok({ list: [questionFor(question, user(c).id, run, true)] }) : gone();
  })
  .post('/api/app/practice/getOneAnalysis', async (c) => {
    const question = questionOf((await body(c)).question_id);
    return question ? ok(openPart(question)) : gone();
  })
  .post('/api/app/practice/storeQuestion', async (c) => {
    const who = user(c);
    const { report_id, question_id, user_answer, answer_time, is_confirm } = await body(c);
    const run = runOf(who.id, report_id);
    if (!run) return gone();
    if (isWithdrawn(run)) return fail(201, '考试已被撤回');
    if (run.submitted_at) return fail(201, '这次练习已经交卷，不能再作答');
    // This refuses changes to earlier answers too, not just new ones. All refusals stand before
    // the first write, so a refused answer leaves the run as it was.
    if (isUsedUp(who.id)) return limited();
    // Must come before the answer is written: it looks for an earlier one, so that changing an
    // answer is not counted again.
    if (!run.answers[question_id]) countAnswer(who.id);
    run.answers[question_id] = { text: String(user_answer), isConfirmed: is_confirm === 1 };
    // The time never goes back: after 300, a late request with 120 leaves 300. What is not a
    // number counts as 0.
    run.spent = Math.max(run.spent, Number(answer_time) || 0);
    return ok();
  })
  .post('/api/app/practice/storeReport', async (c) => {
    const { id, answer_time } = await body(c);
    const run = runOf(user(c).id, id);
    if (!run) return gone();
    if (isWithdrawn(run)) return fail(201, '考试已被撤回');
    // A second hand-in changes nothing in the run, as handIn returns at once when submitted_at is
    // set. It runs first so that award gets a run that is closed.
    handIn(run, answer_time);
    award(run);
    return ok();
  })
  .post('/api/app/practice/sign', async (c) => {
    const { report_id, question_id, is_sign } = await body(c);
    const run = runOf(user(c).id, report_id);
    if (!run) return gone();
    // Taking the id out first keeps it from being listed twice when the same mark is sent again.
    run.marked = run.marked.filter((id) => id !== question_id);
    if (is_sign === 1) run.marked.push(question_id);
    return ok();
  })
  .post('/api/app/practise/storeReportMode', async (c) => {
    const { report_id, mode } = await body(c);
    const run = runOf(user(c).id, report_id);
    if (!run) return gone();
    run.mode = mode;
    return ok();
  })
  .post('/api/app/question/error/record', () => ok())
  .post('/api/app/practice/record', async (c) => {
    const { type, ...asked } = await body(c);
    // New runs are pushed at the end, so reversing puts the latest first. The filter has made a
    // new array, so practice.runs keeps its order.
    const runs = practice.runs.filter((run) => run.user === user(c).id && run.type === type).reverse();
    const rows = runs.map((run) => ({
      ...report(run),
      report_id: run.id,
      status: run.submitted_at ? 1 : 2,
      start_time: run.started_at,
    }));
    return page(rows, c, asked);
  })
  .get('/api/app/practice/detail/:id', (c) => {
    const run = runOf(user(c).id, c.req.param('id'));
    // An open run has 0 here and is answered as if it did not exist.
    return run?.submitted_at ? ok(report(run)) : gone();
  })
  .get('/api/app/practice/recommend/:id', (c) => {
    // An id without a course becomes an empty list, which flatMap drops.
    const courses = [17, 4].flatMap((id) => courseOf(id) ?? []);
    return ok(
      courses.map((course) => ({
        course_id: course.id,
        title: course.title,
        course_type: course.course_type,
        is_buy: owns(visitor(c), course),
      })),
    );
  })
  .post('/api/app/practice/exam', async (c) => {
    const { report_id, exam_id } = await body(c);
    const run = runOf(user(c).id, report_id);
    if (!run) return gone();
    // Two points for each question, sent as text: 20 questions give '40'.
    return ok({
      id: exam_id,
      name: run.title,
      introduce: '本卷共四个部分，建议一次完成；中途退出会保留作答。',
      limit_time: run.limit,
      practiceNum: 236,
      ques_num: run.questions.length,
      score: String(run.questions.length * 2),
      section: run.parts,
      sectionSum: run.parts.length,
      type: 1,
    });
  });
