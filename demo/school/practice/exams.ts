/*
 * Runs the exams of courses, from the check whether a student may begin to the report, the marking
 * and the certificate. An exam is a fixed entry of exams, while an attempt is a practice run of
 * type TEST that points to it by test_id. startExam asks conditionFor before begin creates the
 * run, and statusOf, isPassed and the report routes later derive their results from that run.
 * Papers are not stored but computed again from the bank, so partsOf has to give the same
 * questions each time.
 */
import type { CourseTypeEnum } from '@common/enum/CourseType';
import { ExamFinishConditionEnum as Condition, TestStatusEnum as Status } from '@feature/practise/bean/examRecords';
import { QuestionTypeKey as Kind, PracticeType } from '@feature/practise/enum/practise';
import { Hono } from 'hono';
import { DAY, fail, now, ok, page, people, seconds, seed, user, visitor } from '../../kit';
import { courseOf } from '../catalogue';
import { certificatesFor, earn } from '../certificates';
import { owns } from '../enrolments';
import { type BankQuestion, bank, questionOf } from './bank';
import { type Exam, exams } from './examList';
import { homeworkOf } from './homework';
import { cardOf, type PracticeRun, practice, questionFor, runOf, scoreOf, startRun, tryAt } from './runs';

/**
 * The ends of all exams are counted from this moment, and withdrawn holds the ids of exams taken
 * back.
 */
const records = seed(() => ({ from: seconds(), withdrawn: [] as number[] }));

const examOf = (id: unknown) => exams.find((exam) => exam.id === Number(id));
/**
 * Compares in seconds, which is why now() is divided by 1000. An ends of -1 lies a day before the
 * start, so that exam has expired from the outset.
 */
const hasExpired = ({ ends }: Exam) => records.from + ends * DAY < now() / 1000;
/**
 * Includes open attempts as well as those handed in, in the order of practice.runs. mine relies on
 * that order to find the last one.
 */
const attemptsAt = (uid: number, id: number) =>
  practice.runs.filter((run) => run.user === uid && run.test_id === id && run.type === PracticeType.TEST);
const isDone = ({ submitted_at }: PracticeRun) => submitted_at > 0;

/** Two or three questions of every kind, and those about a material. */
function partsOf({ id, hasShort }: Exam) {
  // The exam's id shifts the window, so exams differ in their questions: of the fitting ones, exam
  // 1 takes places 1 to 3 and exam 2 places 2 to 4, counted from 0. Near the end of the bank there
  // may be fewer.
  const of = (fits: (question: BankQuestion) => boolean, count: number) => bank.filter(fits).slice(id, id + count);
  const kinds = [Kind.SINGLECHOICE, Kind.MULTIPLECHOICE, Kind.JUDGMENT, Kind.FILLBLANK];
  const plain = kinds.flatMap((kind) => of((question) => question.kind === kind && !question.material, 3));
  // The bank has to hold at least one question with a material that is not itself of kind
  // MATERIAL, because the next line reads first.material.
  const [first] = bank.filter(({ material, kind }) => material && kind !== Kind.MATERIAL);
  const about = bank.filter(({ material, kind }) => material === first.material && kind !== Kind.MATERIAL);
  const short = hasShort ? of(({ kind, material }) => kind === Kind.BRIEFANSWER && !material, 1) : [];
  return [
    { name: '一、基础知识', introduce: '每题 2 分，多选题须选出全部正确选项。', questions: plain },
    { name: '二、材料分析', introduce: '每题 2 分，先读材料，再回答问题。', questions: about },
    { name: '三、简答题', introduce: '每题 2 分，条理清楚，要点完整。', questions: short },
  ].filter(({ questions }) => questions.length > 0);
}

const questionsOf = (exam: Exam) => partsOf(exam).flatMap(({ questions }) => questions);

const fullScore = (exam: Exam) => questionsOf(exam).length * 2;
/**
 * Rounds up, so 17 questions with 34 points need 21, not 20.4.
 */
const passScore = (exam: Exam) => Math.ceil(fullScore(exam) * 0.6);

/**
 * The order of the checks matters. A finished run without short answers counts as reviewed at
 * once, since nobody has to mark it. With audit 2 the check of isMarked is not reached, so such a
 * run stays at HasSubmit even after marking.
 */
function statusOf(run: PracticeRun | undefined, { audit }: Exam) {
  if (!run) return Status.Waiting;
  if (!isDone(run)) return Status.Doing;
  if (scoreOf(run).short === 0) return Status.HasReview;
  if (audit === 2) return Status.HasSubmit;
  return run.isMarked ? Status.HasReview : Status.WaitingReview;
}

/** Whether an attempt was good enough, once nobody has to mark it any more. */
const isPassed = (run: PracticeRun, exam: Exam) =>
  isDone(run) && statusOf(run, exam) !== Status.WaitingReview && scoreOf(run).total >= passScore(exam);

/** A passed exam brings the certificate of its course. */
export function award(run: PracticeRun) {
  // A homework run has no test_id, so it matches no exam here and brings no certificate.
  const exam = examOf(run.test_id);
  if (exam && isPassed(run, exam)) earn(run.user, exam.course);
}

/**
 * The first reason that applies is the one reported, so a withdrawn exam says so even to a student
 * who never bought the course. Open attempts count towards the limit: with times 2, one handed in
 * and one open use it up. A times of 0 never does.
 */
function conditionFor(uid: number, exam: Exam) {
  const attempts = attemptsAt(uid, exam.id);
  const isUsedUp = exam.times > 0 && attempts.length >= exam.times;
  if (records.withdrawn.includes(exam.id)) return Condition.NotPublish;
  if (!owns({ id: uid }, { id: exam.course })) return Condition.NotBuy;
  if (hasExpired(exam)) return Condition.CourseExpire;
  if (isUsedUp) return Condition.CountLimit;
  // The demo's students have never studied more than half of a course.
  return exam.rate > 50 ? Condition.NotComplete : Condition.Complete;
}

/**
 * Combines two attempts into one row. An open attempt decides the status, while score and submit
 * time come from the last one handed in. Report ids are 0 where there is no such attempt, which is
 * also what a visitor with uid 0 gets.
 */
function mine(uid: number, exam: Exam) {
  const attempts = attemptsAt(uid, exam.id);
  const done = attempts.filter(isDone);
  const last = done.at(-1);
  const draft = attempts.findLast((run) => !isDone(run));
  return {
    id: exam.id,
    test_title: exam.name,
    test_status: statusOf(draft ?? last, exam),
    has_expired: hasExpired(exam) ? 1 : 0,
    current_report_id: last?.id ?? 0,
    report_id: draft?.id ?? 0,
    times: exam.times,
    has_tested_num: attempts.length,
    get_score: last ? scoreOf(last).total : 0,
    pass_score: passScore(exam),
    score: fullScore(exam),
    time: exam.minutes * 60,
    total_ques_num: questionsOf(exam).length,
    submit_time: last?.submitted_at ?? 0,
    course_titles: courseOf(exam.course)?.title ?? '',
  };
}

/**
 * The status in the query is the index here. The second test compares with <= and so depends on
 * the numeric order of the enum. Tabs can overlap: a reviewed exam that has expired is in the last
 * two.
 */
const isInTab = [
  () => true,
  ({ test_status, has_expired }: ReturnType<typeof mine>) => test_status <= Status.Doing && !has_expired,
  ({ test_status }: ReturnType<typeof mine>) => test_status === Status.WaitingReview,
  ({ test_status }: ReturnType<typeof mine>) => [Status.HasReview, Status.HasSubmit].includes(test_status),
  ({ has_expired }: ReturnType<typeof mine>) => has_expired === 1,
];

/** Whether an attempt's exam was taken back while it is sat. */
export const isWithdrawn = ({ test_id = 0 }: PracticeRun) => records.withdrawn.includes(test_id);

/** Begins an attempt, where the student may, and leaves an open one as it is. */
export function startExam(uid: number, test_id: unknown) {
  // Gives undefined both for an unknown exam and for any condition other than Complete.
  const exam = examOf(test_id);
  return exam && conditionFor(uid, exam) === Condition.Complete ? begin(uid, exam) : undefined;
}

/**
 * Question ids are stored as one flat list, and each part keeps only its count. The parts can
 * therefore be found again only while both follow the order of partsOf.
 */
const begin = (uid: number, exam: Exam) =>
  startRun({
    user: uid,
    type: PracticeType.TEST,
    title: exam.name,
    questions: questionsOf(exam).map(({ id }) => id),
    parts: partsOf(exam).map(({ questions: { length: count }, ...part }) => ({ ...part, count })),
    limit: exam.minutes * 60,
    test_id: exam.id,
  });

/** What the first student has a certificate for. */
seed(() => {
  const run = begin(1, exams[1]);
  for (const [place, question] of questionsOf(exams[1]).entries()) {
    run.answers[question.id] = { text: tryAt(question, place), isConfirmed: false };
  }
  // Has to come before submitted_at is derived from it. The 1500 seconds of work then end exactly
  // 40 days before the original start time.
  run.started_at -= 40 * DAY + 1500;
  return Object.assign(run, { spent: 1500, submitted_at: run.started_at + 1500, isMarked: true });
});

/** The questions as a paper has them: those about one material stand under it. */
function paperOf(run: PracticeRun) {
  // Questions that are no longer in the bank are dropped, but sort still counts places in the run:
  // without the second question the numbers go 1, 3.
  const asked = run.questions.flatMap((id, index) => {
    const question = questionOf(id);
    if (!question) return [];
    const { ques_type, ...record } = questionFor(question, run.user, run, true);
    return { ...record, question_id: undefined, question_type: ques_type, sort: index + 1, score: 2 };
  });
  // Each distinct stem becomes one parent entry, placed after the plain questions. Its children
  // keep the sort they had in the run.
  const materials = [...new Set(asked.map(({ parent_ques_stem }) => parent_ques_stem).filter(Boolean))];
  return [
    ...asked.filter(({ parent_ques_stem }) => !parent_ques_stem),
    ...materials.map((ques_stem) => ({
      question_type: Kind.MATERIAL,
      ques_stem,
      children: asked.filter(({ parent_ques_stem }) => parent_ques_stem === ques_stem),
    })),
  ];
}

const gone = () => fail(201, '没有找到这场考试');

export const examining = new Hono()
  .get('/api/app/test/userTest', (c) => {
    const who = user(c);
    const { status = 0, is_hidden } = c.req.query();
    const own = exams.filter(({ course }) => owns(who, { id: course }));
    // Only is_hidden=1 leaves out exams for which too little has been studied. Other obstacles,
    // such as an expired date, don't hide an exam.
    const ready = own.filter((exam) => is_hidden !== '1' || conditionFor(who.id, exam) !== Condition.NotComplete);
    const rows = ready.map((exam) => mine(who.id, exam));
    // The tabs test fields of finished rows, so mine has to run first. An unknown status shows all
    // rows.
    return page(rows.filter(isInTab[Number(status)] ?? isInTab[0]), c);
  })
  .get('/api/app/course/getTest/:id', (c) => {
    const who = visitor(c);
    const list = exams.filter(({ course }) => course === Number(c.req.param('id')));
    return ok(
      list.map((exam) => {
        // The names change on the way out: the last attempt handed in becomes report_id, and the
        // open one draft_report_id.
        const {
          id,
          test_title: name,
          current_report_id: report_id,
          report_id: draft_report_id,
        } = mine(who?.id ?? 0, exam);
        // An open attempt keeps the exam from counting as used up, so that the student can still
        // go back to it.
        const isUsedUp = !draft_report_id && who && conditionFor(who.id, exam) === Condition.CountLimit;
        // The first match wins: a student with no attempts left gets 3 even if there is a report,
        // which would otherwise give 5.
        const status = !owns(who, { id: exam.course }) ? 1 : isUsedUp ? 3 : report_id ? 5 : 2;
        return { id, name, status, report_id, draft_report_id };
      }),
    );
  })
  .get('/api/app/test/entranceTest/:id', (c) => {
    const exam = examOf(c.req.param('id'));
    if (!exam) return gone();
    const questions = questionsOf(exam);
    // Lists each kind once, in the order of its first question. Three questions of a kind give
    // count 3 and score 6.
    const info = [...new Set(questions.map(({ kind }) => kind))].map((type) => {
      const count = questions.filter(({ kind }) => kind === type).length;
      return { type, count, score: count * 2 };
    });
    return ok({
      name: exam.name,
      ques_num: questions.length,
      time: exam.minutes * 60,
      score: fullScore(exam),
      pass_score: passScore(exam),
      remark: '请独立作答。中途退出会保留作答，考试时间继续计算。',
      info,
    });
  })
  .get('/api/app/test/doTest/:exam/:course', (c) => {
    const exam = examOf(c.req.param('exam'));
    // An unknown exam is answered like a withdrawn one, not with a failure.
    if (!exam) return ok({ isFinishCondition: Condition.NotPublish, conditionType: 1, conditionDetail: [] });
    const course = courseOf(exam.course);
    return ok({
      isFinishCondition: conditionFor(user(c).id, exam),
      conditionType: 1,
      conditionDetail: course
        ? [
            {
              course_id: course.id,
              title: course.title,
              course_type: course.course_type as CourseTypeEnum,
              rate: exam.rate,
              isCanBuy: 1,
            },
          ]
        : [],
    });
  })
  .get('/api/app/testDetail/getTestReportRecord', (c) => {
    // Open attempts are in this list too, not just those handed in.
    const attempts = attemptsAt(user(c).id, Number(c.req.query('test_id'))).toReversed();
    return ok(attempts.map(({ id, submitted_at, spent }) => ({ id, submit_time: submitted_at, answer_time: spent })));
  })
  .get('/api/app/testDetail/getTestReport', (c) => {
    const run = runOf(user(c).id, c.req.query('report_id'));
    const exam = examOf(run?.test_id);
    // An attempt that is still open gets the same answer as one that doesn't exist.
    if (!run?.submitted_at || !exam) return gone();
    // In the report, is_pass is 2 for whatever has not passed, also while marking is awaited, and
    // audit is 0 if there are no short answers.
    const { right, wrong, open, short, objective, subjective, total } = scoreOf(run);
    return ok({
      name: exam.name,
      test_id: exam.id,
      test_status: statusOf(run, exam),
      score: total,
      audit: short > 0 ? exam.audit : 0,
      is_pass: isPassed(run, exam) ? 1 : 2,
      submit_time: run.submitted_at,
      answer_time: run.spent,
      user_answer_count: attemptsAt(run.user, exam.id).filter(isDone).length,
      times: exam.times,
      test_score: fullScore(exam),
      pass_score: passScore(exam),
      user_score: objective,
      subjective_score: subjective,
      right_count: right,
      wrong_count: wrong,
      not_answer_count: open,
      short_answer_count: short,
    });
  })
  .get('/api/app/testDetail/report/:id', (c) => {
    const run = runOf(user(c).id, c.req.param('id'));
    const exam = examOf(run?.test_id);
    if (!run?.submitted_at || !exam) return gone();
    return ok({
      question: paperOf(run),
      card_info: cardOf(run, true, false).list,
      report_info: { test_name: exam.name, test_status: statusOf(run, exam) },
    });
  })
  .get('/api/app/test/cert/:id', (c) => {
    const { id } = user(c);
    const exam = examOf(c.req.param('id'));
    // Only the last attempt handed in counts, so a failed one after a passed one leaves the list
    // empty.
    const last = attemptsAt(id, Number(c.req.param('id'))).findLast(isDone);
    return ok({ cert: exam && last && isPassed(last, exam) ? certificatesFor(id, exam.course) : [] });
  })
  /** Takes an exam back from everybody: `{ "id": 1 }`. */
  .post('/demo/exams/withdraw', async (c) => {
    // The id has to be a JSON number, because includes compares it strictly with the exam's id.
    records.withdrawn.push((await c.req.json()).id);
    return c.body(null, 204);
  })
  /** Marks all short answers of a student, in exams and homework: `{ "mobile": "13800000001" }`. */
  .post('/demo/marks', async (c) => {
    const { mobile } = await c.req.json();
    const who = people.users.find((known) => known.mobile === mobile);
    if (!who) return c.text('There is no such student.\n', 404);
    // Skips marked runs, so a second call doesn't renew their marked_at.
    const isNew = (run: PracticeRun) => isDone(run) && !run.isMarked;
    for (const run of [...attemptsAtAll(who.id), ...homeworkOf(who.id)].filter(isNew)) {
      // Has to come before award: until isMarked is set, a run with short answers and audit 1
      // waits for review and can't pass.
      Object.assign(run, { isMarked: true, marked_at: seconds() });
      award(run);
    }
    return c.body(null, 204);
  });

const attemptsAtAll = (uid: number) => exams.flatMap(({ id }) => attemptsAt(uid, id));

/** The runs of a student whose short answers a teacher has marked, and where that can be read. */
export const markedFor = (uid: number) =>
  [
    ...attemptsAtAll(uid).map((run) => ({ ...run, address: `/practise_exam_report?id=${run.id}` })),
    ...homeworkOf(uid).map((run) => ({ ...run, address: `/homework_report?id=${run.id}` })),
  ].filter((run) => run.marked_at && scoreOf(run).short > 0);
