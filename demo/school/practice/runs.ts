import { QuestionTypeKey as Kind, PracticeModeKeyENUM, PracticeType } from '@feature/practise/enum/practise';
import { now, seed } from '../../kit';
import { type BankQuestion, bank, questionOf } from './bank';

const seconds = () => Math.floor(now() / 1000);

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
}

const records = seed(() => ({
  runs: [] as PracticeRun[],
  /** What each student has collected and got wrong. */
  collected: { 1: [3, 40, 52] } as Record<number, number[]>,
  wrong: {
    1: [
      { question: 5, run: 0 },
      { question: 31, run: 0 },
      { question: 47, run: 0 },
    ],
  } as Record<number, { question: number; run: number }[]>,
  removes: {} as Record<number, number>,
  /** How often each student may still answer without a membership. */
  free: {} as Record<number, number>,
}));

export const practice = records;

type Plan = Omit<PracticeRun, 'id' | 'answers' | 'marked' | 'mode' | 'spent' | 'started_at' | 'submitted_at'>;

export function startRun(run: Plan) {
  const started: PracticeRun = {
    ...run,
    id: 5000 + records.runs.length + 1,
    answers: {},
    marked: [],
    mode: PracticeModeKeyENUM.EXAM,
    spent: 0,
    started_at: seconds(),
    submitted_at: 0,
  };
  records.runs.push(started);
  return started;
}

export const runOf = (user: number, id: unknown) =>
  records.runs.find((run) => run.id === Number(id) && run.user === user);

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

export function handIn(run: PracticeRun, answer_time: number) {
  if (run.submitted_at) return;
  run.submitted_at = seconds();
  run.spent = answer_time;
  const wrong = run.questions.filter((id) => statusIn(run, id) === 2);
  const known = records.wrong[run.user] ?? [];
  const fresh = wrong.filter((id) => !known.some(({ question }) => question === id));
  records.wrong[run.user] = [...known, ...fresh.map((question) => ({ question, run: run.id }))];
}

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
    answer_time: run?.spent ?? 0,
    score: run?.parts.length ? 2 : 0,
    collect_id: records.collected[user]?.includes(id) ? id : 0,
    // The number of blanks is no secret.
    right_answer: isOpen ? rightOf(question) : blanks.map(() => ''),
    ...(isOpen && {
      ...openPart(question),
      detail: blanks.map((texts, index) => ({
        is_right: texts.includes(answer?.text.split('@@')[index] ?? '') ? 1 : 2,
        score: 2,
      })),
      is_review: status === 4 ? 2 : 1,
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
  return { list, title: run.title, mode: run.mode, practise_module: run.type === PracticeType.PAPER ? '1' : '1,2' };
}

export const shownIn = (run: PracticeRun, isWrongOnly: boolean) =>
  isWrongOnly ? run.questions.filter((id) => statusIn(run, id) === 2) : run.questions;

/** Other ones each time, but the same after a restart of the server. */
export function draw(count: number, fits: (question: BankQuestion) => boolean = () => true) {
  const offset = records.runs.length * 17;
  const fitting = bank.filter((question) => question.kind !== Kind.MATERIAL && fits(question));
  return fitting
    .map((question) => ({ question, place: (question.id * 73 + offset) % 997 }))
    .sort((a, b) => a.place - b.place)
    .slice(0, count)
    .map(({ question }) => question.id)
    .sort((a, b) => a - b);
}
