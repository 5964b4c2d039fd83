import { QuestionTypeKey as Kind, PracticeModeKeyENUM, PracticeType } from '@feature/practise/enum/practise';
import { HOUR, seconds, seed } from '../../kit';
import { type BankQuestion, bank, questionOf } from './bank';
import { parts } from './papers';

interface Answer {
  text: string;
  isConfirmed: boolean;
}

/** One go at a number of questions. */
export interface PracticeRun {
  id: number;
  user: number;
  type: PracticeType;
  title: string;
  questions: number[];
  /** Names of the parts with the number of questions in each; none for a plain run. */
  parts: { name: string; introduce: string; count: number }[];
  answers: Record<number, Answer>;
  marked: number[];
  mode: PracticeModeKeyENUM;
  /** In seconds; 0 for none. */
  limit: number;
  /** How long it took when it was last heard of. */
  spent: number;
  started_at: number;
  submitted_at: number;
  package_id?: number;
  exam_id?: number;
  /** Of a course. */
  test_id?: number;
  /** A teacher has judged the short answers, and when. */
  isMarked?: boolean;
  marked_at?: number;
}

type Plan = Omit<PracticeRun, 'id' | 'answers' | 'marked' | 'mode' | 'spent' | 'started_at' | 'submitted_at'>;

const begin = (run: Plan, number: number): PracticeRun => ({
  ...run,
  id: 5000 + number,
  answers: {},
  marked: [],
  mode: PracticeModeKeyENUM.EXAM,
  spent: 0,
  started_at: seconds(),
  submitted_at: 0,
});

/** 1 right, 2 wrong, 3 without an answer, 4 for a teacher to judge. */
export function judged(question: BankQuestion, text = '') {
  if (!text || question.kind === Kind.MATERIAL) return 3;
  if (question.kind === Kind.BRIEFANSWER) return 4;
  if (question.kind === Kind.FILLBLANK) {
    const given = text.split('@@');
    return (question.right as string[][]).every((texts, index) => texts.includes(given[index]?.trim())) ? 1 : 2;
  }
  const given = text
    .split(',')
    .map(Number)
    .sort((a, b) => a - b);
  return given.join() === (question.right as number[]).join() ? 1 : 2;
}

export const statusIn = (run: PracticeRun, id: number) => {
  const question = questionOf(id);
  return question ? judged(question, run.answers[id]?.text) : 3;
};

/** Every fourth answer is wrong. */
export function tryAt({ kind, right, options }: BankQuestion, place: number) {
  const isRight = place % 4 !== 3;
  if (kind === Kind.BRIEFANSWER) return JSON.stringify({ content: '要点见笔记，欢迎老师指正。', images: [] });
  if (kind === Kind.FILLBLANK) return (right as string[][]).map(([text]) => (isRight ? text : '不清楚')).join('@@');
  return isRight ? (right as number[]).join() : String(((right as number[])[0] % options.length) + 1);
}

/** What the first student has done: three runs that were handed in, and one that was broken off. */
function firstRuns() {
  const known = bank.filter(({ kind, material }) => kind !== Kind.MATERIAL && !material);
  const idsOf = (questions: BankQuestion[]) => questions.map(({ id }) => id);
  const plan = { user: 1, parts: [], limit: 0 };
  const plans: Plan[] = [
    {
      ...plan,
      type: PracticeType.SPECIAL,
      title: '文化素养',
      questions: idsOf(known.filter(({ section }) => section.endsWith('常识')).slice(0, 15)),
    },
    {
      ...plan,
      type: PracticeType.PAPER,
      title: '教师资格模拟卷 第1套',
      questions: parts.flatMap((part) => idsOf(known.filter(({ kind }) => kind === part.kind).slice(0, part.count))),
      parts,
      limit: 30 * 60,
      package_id: 4,
      exam_id: 31,
    },
    { ...plan, type: PracticeType.RANDOM, title: '随机练习', questions: idsOf(known.filter(({ id }) => id % 5 === 1)) },
    { ...plan, type: PracticeType.RANDOM, title: '随机练习', questions: idsOf(known.filter(({ id }) => id % 6 === 2)) },
  ];
  return plans.map((one, index) => {
    const run = begin(one, index + 1);
    const isLast = index === plans.length - 1;
    run.started_at -= (plans.length - index) * 20 * HOUR;
    run.spent = isLast ? 200 : 780 + index * 95;
    for (const [place, id] of run.questions.slice(0, isLast ? 6 : undefined).entries()) {
      run.answers[id] = { text: tryAt(questionOf(id) as BankQuestion, place), isConfirmed: false };
    }
    if (!isLast) run.submitted_at = run.started_at + run.spent;
    return run;
  });
}

interface Wrong {
  question: number;
  run: number;
}

const isFirst = ({ question }: Wrong, index: number, all: Wrong[]) =>
  all.findIndex((wrong) => wrong.question === question) === index;

const wrongIn = (run: PracticeRun): Wrong[] =>
  run.questions.filter((id) => statusIn(run, id) === 2).map((question) => ({ question, run: run.id }));

export const practice = seed(() => {
  const runs = firstRuns();
  return {
    runs,
    /** What each student has collected and got wrong. */
    collected: { 1: [3, 40, 52] } as Record<number, number[]>,
    wrong: { 1: runs.flatMap((run) => (run.submitted_at ? wrongIn(run) : [])).filter(isFirst) } as Record<
      number,
      Wrong[]
    >,
    removes: {} as Record<number, number>,
    /** How often each student may still answer without a membership. */
    free: {} as Record<number, number>,
  };
});

export function startRun(plan: Plan) {
  const run = begin(plan, practice.runs.length + 1);
  practice.runs.push(run);
  return run;
}

/** The questions that a student has answered. */
export const answeredBy = (uid: number) =>
  practice.runs.filter((run) => run.user === uid).flatMap((run) => Object.keys(run.answers).map(Number));

export const runOf = (user: number, id: unknown) =>
  practice.runs.find((run) => run.id === Number(id) && run.user === user);

/** Each question is worth two points; a teacher gives one of them for a short answer. */
export function scoreOf(run: PracticeRun) {
  const count = (wanted: number) => run.questions.filter((id) => statusIn(run, id) === wanted).length;
  const [right, wrong, open, short] = [1, 2, 3, 4].map(count);
  const subjective = run.isMarked ? short : 0;
  return { right, wrong, open, short, objective: right * 2, subjective, total: right * 2 + subjective };
}

export function handIn(run: PracticeRun, answer_time: number) {
  if (run.submitted_at) return;
  run.submitted_at = seconds();
  run.spent = answer_time;
  const known = practice.wrong[run.user] ?? [];
  const fresh = wrongIn(run).filter((wrong) => !known.some(({ question }) => question === wrong.question));
  practice.wrong[run.user] = [...known, ...fresh];
}

/** Time goes on while a student is away from an exam, as its page says. */
const timeOf = ({ type, started_at, spent }: PracticeRun) =>
  type === PracticeType.TEST ? seconds() - started_at : spent;

const html = (text: string) => `<p>${text}</p>`;

/** A question as it travels; what is right only when it may be seen. */
export function questionFor(question: BankQuestion, user: number, run?: PracticeRun, isOpen = false) {
  const { id, kind, options, right, stem, material = '' } = question;
  const answer = run?.answers[id];
  const status = judged(question, answer?.text);
  const blanks = kind === Kind.FILLBLANK ? (right as string[][]) : [];
  return {
    question_id: id,
    ques_type: kind,
    ques_stem: html(stem),
    parent_ques_stem: material && html(material),
    // Some come as text.
    ques_option: id % 5 === 0 ? JSON.stringify(optionsOf(options)) : optionsOf(options),
    user_answer: answer?.text ?? '',
    is_confirm: answer?.isConfirmed ? 1 : 0,
    limit_time: run?.limit ?? 0,
    answer_time: run ? timeOf(run) : 0,
    score: run?.parts.length ? 2 : 0,
    collect_id: practice.collected[user]?.includes(id) ? id : 0,
    // The number of blanks is no secret.
    right_answer: isOpen ? rightOf(question) : blanks.map(() => ''),
    ...(isOpen && {
      ...openPart(question),
      detail: blanks.map((texts, index) => ({
        is_right: texts.includes(answer?.text.split('@@')[index] ?? '') ? 1 : 2,
        score: 2,
      })),
      aver_rate: `${45 + ((id * 29) % 50)}%`,
      is_review: status === 4 && run?.isMarked ? 1 : 2,
      ...(run?.isMarked && { user_score: 1, review_comment: html('要点写到了，条理还可以更清楚。') }),
    }),
  };
}

const optionsOf = (options: string[]) => options.map((content, index) => ({ id: index + 1, content }));

const rightOf = ({ kind, right, options }: BankQuestion) =>
  kind === Kind.FILLBLANK || typeof right === 'string'
    ? right
    : (right as number[]).map((id) => ({ id, content: options[id - 1] }));

export const openPart = (question: BankQuestion) => ({
  right_answer: rightOf(question),
  ques_analysis: html(question.analysis),
  points: [{ name: question.section }],
  facility_value: (question.id % 5) + 1,
  accuracy: `${40 + ((question.id * 37) % 55)}%`,
});

/** The card of a run, or of the questions in a book. */
export function cardOf(run: PracticeRun, isReview: boolean, isWrongOnly: boolean) {
  const entry = (id: number, index: number) => ({
    sort: index + 1,
    question_id: id,
    status: isReview ? statusIn(run, id) : run.answers[id]?.text ? 2 : 3,
    is_sign: run.marked.includes(id) ? 1 : 0,
    is_review: run.isMarked ? 1 : 2,
  });
  const entries = shownIn(run, isWrongOnly).map(entry);
  let from = 0;
  const list = run.parts.length
    ? run.parts.map(({ name, introduce, count }, section_id) => {
        const child = entries.slice(from, from + count).map((known) => ({ ...known, section_id: section_id + 1 }));
        from += count;
        return { name, introduce, child };
      })
    : entries;
  const hasModes = ![PracticeType.PAPER, PracticeType.TEST].includes(run.type);
  return { list, title: run.title, mode: run.mode, practise_module: hasModes ? '1,2' : '1' };
}

export const shownIn = (run: PracticeRun, isWrongOnly: boolean) =>
  isWrongOnly ? run.questions.filter((id) => statusIn(run, id) === 2) : run.questions;

/** Other ones each time, but the same after a restart of the server. */
export function draw(count: number, fits: (question: BankQuestion) => boolean = () => true) {
  const offset = practice.runs.length * 17;
  const fitting = bank.filter((question) => question.kind !== Kind.MATERIAL && fits(question));
  return fitting
    .map((question) => ({ question, place: (question.id * 73 + offset) % 997 }))
    .sort((a, b) => a.place - b.place)
    .slice(0, count)
    .map(({ question }) => question.id)
    .sort((a, b) => a - b);
}
