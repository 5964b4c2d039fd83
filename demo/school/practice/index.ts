import { QuestionTypeKey as Kind, PracticeType } from '@feature/practise/enum/practise';
import { type Context, Hono } from 'hono';
import { fail, ok, page, people, seed, user, visitor } from '../../kit';
import { courseOf } from '../catalogue';
import { owns } from '../enrolments';
import { isMember, joinLevel } from '../student';
import { type BankQuestion, bank, chapters, questionOf } from './bank';
import { isWithdrawn, startExam } from './exams';
import { memberPrices, packageFor, packages, parts } from './papers';
import {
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

/** Without a membership so many answers are free. */
const FREE = 300;

const limited = () => Response.json({ code: 203, msg: '免费答题次数已用完', data: null });

const isUsedUp = (uid: number) => !isMember(uid) && (practice.free[uid] ?? FREE) <= 0;

function countAnswer(uid: number) {
  practice.free[uid] = (practice.free[uid] ?? FREE) - 1;
}

/** Ids of the tree: subject 1, its chapter 11, the chapter's section 111. */
const tree = chapters.map(({ subject, parts }, s) => ({
  id: s + 1,
  name: subject,
  children: Object.entries(parts).map(([name, sections], c) => ({
    id: (s + 1) * 10 + c + 1,
    name,
    children: sections.map((section: string, n: number) => ({
      id: (s + 1) * 100 + (c + 1) * 10 + n + 1,
      name: section,
    })),
  })),
}));

interface Node {
  id: number;
  name: string;
  children?: Node[];
}

const sectionsIn = (node: Node): string[] => (node.children ? node.children.flatMap(sectionsIn) : [node.name]);
const allNodes = (nodes: Node[]): Node[] => nodes.flatMap((node) => [node, ...allNodes(node.children ?? [])]);
const nodeOf = (id: unknown) => allNodes(tree).find((node) => node.id === Number(id));
const isIn = (node?: Node) => (question: BankQuestion) => !node || sectionsIn(node).includes(question.section);

/** What students practise for, and the subject behind it. */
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
const choices = seed(() => ({
  /** What each student practises for. */
  attributes: {} as Record<number, string>,
  /** How papers were put together. */
  rules: [] as (Rule & { user: number })[],
}));
const subjectIn = (ids = '') => nodeOf(ids.split(',').find((id) => Number(id) < 10));

/** The questions that a student has answered. */
const answeredBy = (uid: number) =>
  practice.runs.filter((run) => run.user === uid).flatMap((run) => Object.keys(run.answers).map(Number));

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

/** Groups of a book, by knowledge point. */
const grouped = (ids: number[]) =>
  allNodes(tree)
    .filter(({ children }) => children?.some((child) => !child.children))
    .map((node) => {
      const count = (inside: Node) => ids.filter((id) => isIn(inside)(questionOf(id) as BankQuestion)).length;
      const child = (node.children ?? []).map((inner) => ({ id: inner.id, name: inner.name, ques_num: count(inner) }));
      return { id: node.id, name: node.name, ques_num: count(node), child: child.filter(({ ques_num }) => ques_num) };
    })
    .filter(({ ques_num }) => ques_num > 0);

const bookCard = (title: string, ids: number[]) => ({
  title,
  list: ids.map((question_id, index) => ({ sort: index + 1, question_id, status: 3 })),
});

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

interface Rule {
  title: string;
  source: number;
  time: string;
  type: number;
  is_remember: number;
  question_num?: number;
  question_custom?: string;
}
const kindNames: Record<string, Kind> = {
  signalChoice: Kind.SINGLECHOICE,
  judge: Kind.JUDGMENT,
  multiChoice: Kind.MULTIPLECHOICE,
  indefiniteChoice: Kind.INDEFINITECHOICE,
  blank: Kind.FILLBLANK,
  shortAnswer: Kind.BRIEFANSWER,
};

function assembled(rule: Rule) {
  if (rule.type === 2) return draw(Number(rule.question_num));
  if (rule.type !== 3) return draw(20);
  const wanted: Record<string, number> = JSON.parse(rule.question_custom || '{}');
  return Object.entries(wanted).flatMap(([name, count]) => draw(count, ({ kind }) => kind === kindNames[name]));
}

/** Opens a run of the kind that is asked for; an old one of the same paper goes on. */
function open(uid: number, ask: Ask): PracticeRun | undefined {
  const base = { user: uid, type: ask.type, parts: [], limit: 0 };
  const begin = (title: string, questions: number[], more: Partial<PracticeRun> = {}) =>
    questions.length ? startRun({ ...base, title, questions, ...more }) : undefined;
  if (ask.type === PracticeType.SPECIAL) {
    const node = nodeOf(ask.practise_id);
    return node && begin(node.name, draw(15, isIn(node)));
  }
  if (ask.type === PracticeType.PAPER) {
    const { package_id, exam_id } = ask;
    const draft = practice.runs.find(
      (run) => run.user === uid && run.exam_id === exam_id && run.package_id === package_id && !run.submitted_at,
    );
    const paper = packages.find(({ id }) => id === package_id)?.papers.find(({ id }) => id === exam_id);
    if (draft || !paper) return draft;
    const questions = parts.flatMap(({ kind, count }) =>
      draw(count, (question) => question.kind === kind && !question.material),
    );
    return begin(`教师资格模拟卷 ${paper.name}`, questions, { parts, limit: 30 * 60, package_id, exam_id });
  }
  if (ask.type === PracticeType.TEST) return startExam(uid, ask.test_id);
  if (ask.type === PracticeType.ERROR) {
    const old = runOf(uid, ask.report_id);
    return old && startRun(old);
  }
  if (ask.type === PracticeType.FREE) {
    const rule = choices.rules[Number(ask.freedom_rule_id) - 1];
    return rule && begin(rule.title, assembled(rule), { limit: Number(rule.time) * 60 });
  }
  return begin('随机练习', draw(20, isIn(subjectIn(ask.attr_val_id))));
}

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
    const attr = attributes.map(({ value }) => ({ value: value.find(({ id }) => ids.includes(id))?.id ?? 0 }));
    return ok({ id: 1, attr_val_id, attr });
  })
  .post('/api/app/practice/userAttr', async (c) => {
    const { attr_val_id } = await body(c);
    choices.attributes[user(c).id] = attr_val_id ? String(attr_val_id) : '';
    return ok();
  })
  .get('/api/app/special/first', (c) => {
    const who = user(c);
    const runs = practice.runs.filter((run) => run.user === who.id);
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
    return isUsedUp(user(c).id) ? Response.json({ code: 203, msg: '', data: { error: list } }) : ok(list);
  })
  .post('/api/app/practice/report', async (c) => ok(open(user(c).id, await body(c))?.id ?? []))
  .post('/api/app/practice/scantron', async (c) => {
    const { type, report_id, status } = await body(c);
    const run = runOf(user(c).id, report_id);
    if (!run) return gone();
    if (type === 2 && run.submitted_at) return fail(201, '这次练习已经交卷');
    return ok(cardOf(run, type === 1, type === 1 && Number(status) === 2));
  })
  .get('/api/app/practice/question/:id', (c) => {
    const run = runOf(user(c).id, c.req.param('id'));
    const question = questionOf(run?.questions[Number(c.req.query('page')) - 1]);
    return run && question ? ok({ list: [questionFor(question, user(c).id, run)] }) : gone();
  })
  .post('/api/app/practice/analysis', async (c) => {
    const { page: place, report_id, type } = await body(c);
    const run = runOf(user(c).id, report_id);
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
    if (isUsedUp(who.id)) return limited();
    if (!run.answers[question_id]) countAnswer(who.id);
    run.answers[question_id] = { text: String(user_answer), isConfirmed: is_confirm === 1 };
    run.spent = Math.max(run.spent, Number(answer_time) || 0);
    return ok();
  })
  .post('/api/app/practice/storeReport', async (c) => {
    const { id, answer_time } = await body(c);
    const run = runOf(user(c).id, id);
    if (!run) return gone();
    if (isWithdrawn(run)) return fail(201, '考试已被撤回');
    handIn(run, answer_time);
    return ok();
  })
  .post('/api/app/practice/sign', async (c) => {
    const { report_id, question_id, is_sign } = await body(c);
    const run = runOf(user(c).id, report_id);
    if (!run) return gone();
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
  .get('/api/app/question/checkUserAnswerCount', (c) => (isUsedUp(user(c).id) ? limited() : ok()))
  .post('/api/app/question/error/record', () => ok())
  .post('/api/app/practice/record', async (c) => {
    const { type, ...asked } = await body(c);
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
    return run?.submitted_at ? ok(report(run)) : gone();
  })
  .get('/api/app/practice/recommend/:id', (c) => {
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
  .get('/api/app/practice/package', (c) =>
    page(
      packages.map((known) => packageFor(visitor(c)?.id ?? 0, known)),
      c,
    ),
  )
  .get('/api/app/practice/package/:id', (c) => {
    const known = packages.find(({ id }) => id === Number(c.req.param('id')));
    return known ? ok(packageFor(visitor(c)?.id ?? 0, known)) : fail(201, '没有找到这套试卷');
  })
  .get('/api/app/practice/discount/:id', (c) =>
    ok(memberPrices(packages.find(({ id }) => id === Number(c.req.param('id')))?.price ?? 0)),
  )
  .post('/api/app/practice/exam', async (c) => {
    const { report_id, exam_id } = await body(c);
    const run = runOf(user(c).id, report_id);
    if (!run) return gone();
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
  })
  .post('/api/app/myExam/errorRecord', async (c) => {
    const known = practice.wrong[user(c).id] ?? [];
    const { type } = await body(c);
    const byRun = (wanted: PracticeType) =>
      practice.runs
        .filter((run) => run.type === wanted && known.some(({ run: id }) => id === run.id))
        .map((run) => ({ id: run.id, name: run.title, ques_num: known.filter(({ run: id }) => id === run.id).length }));
    const groups = { 2: () => byRun(PracticeType.PAPER), 3: () => byRun(PracticeType.SPECIAL) }[type as 2 | 3];
    return ok({
      question_num: known.length,
      question_list: groups?.() ?? grouped(known.map(({ question }) => question)),
    });
  })
  .get('/api/app/myExam/rightRemove', (c) => ok({ auto_remove_qb_wrong: practice.removes[user(c).id] ?? 1 }))
  .post('/api/app/myExam/rightRemove', async (c) => {
    practice.removes[user(c).id] = (await body(c)).auto_remove_qb_wrong;
    return ok();
  })
  .post('/api/app/myExam/errorCard', async (c) => {
    const { point_id, exam_id, practise_id } = await body(c);
    const known = practice.wrong[user(c).id] ?? [];
    const run = exam_id ?? practise_id;
    const ids = known.filter((wrong) => !run || wrong.run === run).map(({ question }) => question);
    return ok(
      bookCard(
        '错题集',
        ids.filter((id) => !point_id || isIn(nodeOf(point_id))(questionOf(id) as BankQuestion)),
      ),
    );
  })
  .post('/api/app/myExam/quesRemove', async (c) => {
    const { ques_id } = await body(c);
    const uid = user(c).id;
    practice.wrong[uid] = (practice.wrong[uid] ?? []).filter(({ question }) => question !== ques_id);
    return ok();
  })
  .post('/api/app/question/error/setErrorCount', (c) => {
    if (isUsedUp(user(c).id)) return limited();
    countAnswer(user(c).id);
    return ok();
  })
  .post('/api/app/myExam/quesDetail', async (c) => {
    const question = questionOf((await body(c)).ques_id);
    return question ? ok(questionFor(question, user(c).id, undefined, true)) : fail(201, '这道题已经不存在了');
  })
  .post('/api/app/collect', async (c) => {
    const { ques_id } = await body(c);
    const uid = user(c).id;
    practice.collected[uid] = [...new Set([...(practice.collected[uid] ?? []), ques_id])];
    return ok(ques_id);
  })
  .put('/api/app/collect/cancel/:id/:kind', (c) => {
    const uid = user(c).id;
    practice.collected[uid] = (practice.collected[uid] ?? []).filter((id) => id !== Number(c.req.param('id')));
    return ok();
  })
  .get('/api/app/collect/quesByPoint', (c) => {
    const ids = practice.collected[user(c).id] ?? [];
    return ok({ all_ques_num: ids.length, point_list: grouped(ids) });
  })
  .post('/api/app/collect/quesClear', (c) => {
    practice.collected[user(c).id] = [];
    return ok();
  })
  .get('/api/app/collect/quesCard', (c) => {
    const node = nodeOf(c.req.query('type_id'));
    const ids = practice.collected[user(c).id] ?? [];
    return ok(
      bookCard(
        '收藏夹',
        ids.filter((id) => isIn(node)(questionOf(id) as BankQuestion)),
      ),
    );
  })
  .get('/api/app/freedom/getQuestionInfo', (c) => {
    const uid = user(c).id;
    const answered = new Set(answeredBy(uid));
    const wrong = new Set((practice.wrong[uid] ?? []).map(({ question }) => question));
    const source = Number(c.req.query('source'));
    const fits = ({ id }: BankQuestion) => (source === 1 ? wrong.has(id) : source === 2 ? !answered.has(id) : true);
    // Where too few are preferred, others fill the paper.
    const there = bank.filter(fits).length > 20 ? bank.filter(fits) : bank;
    const question_count_detail = Object.fromEntries(
      Object.entries(kindNames).map(([name, kind]) => [
        name,
        there.filter((question) => question.kind === kind).length,
      ]),
    );
    return ok({ count: there.length, question_count_detail });
  })
  .get('/api/app/freedom/IsExistRemedied', (c) =>
    ok(choices.rules.some((rule) => rule.user === user(c).id && rule.is_remember === 1) ? 2 : 0),
  )
  .get('/api/app/freedom/getLastFreedRule', (c) => {
    const last = choices.rules.findLast((rule) => rule.user === user(c).id && rule.is_remember === 1);
    if (!last) return ok({});
    return ok({ ...last, time: Number(last.time) * 60, question_custom: JSON.parse(last.question_custom || '{}') });
  })
  .post('/api/app/freedom/add', async (c) => ok(choices.rules.push({ ...(await body(c)), user: user(c).id })))
  /** Lets a student answer so many questions more without a membership: `{ "mobile": "13800000001", "left": 0 }`. */
  .post('/demo/practice', async (c) => {
    const { mobile, left } = await body(c);
    const who = people.users.find((known) => known.mobile === mobile);
    if (!who) return c.text('There is no such student.\n', 404);
    practice.free[who.id] = left;
    return c.body(null, 204);
  })
  /** Makes a student a member for a year: `{ "mobile": "13800000001" }`. */
  .post('/demo/members', async (c) => {
    const { mobile } = await body(c);
    const who = people.users.find((known) => known.mobile === mobile);
    if (!who) return c.text('There is no such student.\n', 404);
    joinLevel(who.id, 2, 5);
    return c.body(null, 204);
  });
