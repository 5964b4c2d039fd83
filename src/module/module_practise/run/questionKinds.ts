import { listOf } from '@common/helper/load/listOf';
import { mapRecords } from '@common/helper/load/mapRecord';
import { QuesOption, type QuestionBean } from '../bean/QuestionBean';
import { ANSWERSTATUS, QuestionTypeKey as Kind } from '../enum/practise';

/** An answer as it is edited; each kind of question uses some of the fields. */
export interface Answer {
  /** The chosen options, in the order in which they were chosen. */
  ids: number[];
  content: string;
  images: string[];
  blanks: string[];
}

export const noAnswer: Answer = { ids: [], content: '', images: [], blanks: [] };

/** What the server wrote as JSON, or as it stands. */
function parsed(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return undefined;
  }
}

export const optionsOf = ({ ques_option }: QuestionBean) => mapRecords(QuesOption, parsed(ques_option));

/** 1 is A. */
export const letterOf = (id: number) => String.fromCharCode(64 + id);
const lettersOf = (ids: number[]) => ids.map(letterOf).join('');

/** What counts as right in each blank. */
export const rightBlanks = ({ right_answer }: QuestionBean) =>
  listOf<string | string[]>(Array.isArray(right_answer) ? right_answer : parsed(right_answer)).map((right) =>
    [right].flat().map((text) => String(text).trim()),
  );

/** Keyboards add a blank after a word. */
export const isRightBlank = (right: string[], given = '') => right.includes(given.trim());

interface QuestionKind {
  label: string;
  /** From the server's words. */
  read(stored: unknown, question: QuestionBean): Answer;
  /** In the server's words; an empty text for no answer. */
  write(answer: Answer): string;
  /** Judges an answer where the server does not. */
  judge(answer: Answer, question: QuestionBean): ANSWERSTATUS;
  rightLetters(question: QuestionBean): string;
}

const isSameSet = (given: string, right: string) =>
  given.length === right.length && [...given].every((letter) => right.includes(letter));

const choice = (label: string): QuestionKind => ({
  label,
  read: (stored) => ({
    ...noAnswer,
    ids: String(stored ?? '')
      .split(',')
      .map(Number)
      .filter(Boolean),
  }),
  write: ({ ids }) => ids.join(','),
  judge(answer, question) {
    if (answer.ids.length === 0) return ANSWERSTATUS.NODONE;
    return isSameSet(lettersOf(answer.ids), this.rightLetters(question)) ? ANSWERSTATUS.RIGHT : ANSWERSTATUS.ERROR;
  },
  rightLetters: ({ right_answer }) => lettersOf(mapRecords(QuesOption, parsed(right_answer)).map(({ id }) => id)),
});

const BETWEEN_BLANKS = '@@';

const blanks: QuestionKind = {
  label: '填空',
  read(stored, question) {
    const given = Array.isArray(stored) ? stored.map(String) : String(stored ?? '').split(BETWEEN_BLANKS);
    return { ...noAnswer, blanks: rightBlanks(question).map((_, index) => given[index] ?? '') };
  },
  write({ blanks: given }) {
    const texts = given.map((text) => text.replaceAll(BETWEEN_BLANKS, '').trim());
    return texts.some(Boolean) ? texts.join(BETWEEN_BLANKS) : '';
  },
  judge(answer, question) {
    if (!this.write(answer)) return ANSWERSTATUS.NODONE;
    const isRight = rightBlanks(question).every((right, index) => isRightBlank(right, answer.blanks[index]));
    return isRight ? ANSWERSTATUS.RIGHT : ANSWERSTATUS.ERROR;
  },
  rightLetters: () => '',
};

const shortAnswer: QuestionKind = {
  label: '简答',
  read(stored) {
    const { content, images } = (parsed(stored) ?? {}) as { content?: unknown; images?: unknown };
    return { ...noAnswer, content: String(content ?? ''), images: listOf<string>(images).map(String) };
  },
  write: ({ content, images }) => (content || images.length ? JSON.stringify({ content, images }) : ''),
  judge(answer) {
    return this.write(answer) ? ANSWERSTATUS.NOSUPORT : ANSWERSTATUS.NODONE;
  },
  rightLetters: () => '',
};

/** It is answered through the questions that follow it. */
const material: QuestionKind = {
  label: '材料',
  read: () => noAnswer,
  write: () => '',
  judge: () => ANSWERSTATUS.NODONE,
  rightLetters: () => '',
};

const kinds: Record<Kind, QuestionKind> = {
  [Kind.SINGLECHOICE]: choice('单选'),
  [Kind.JUDGMENT]: choice('判断'),
  [Kind.MULTIPLECHOICE]: choice('多选'),
  [Kind.INDEFINITECHOICE]: choice('不定项'),
  [Kind.BRIEFANSWER]: shortAnswer,
  [Kind.MATERIAL]: material,
  [Kind.FILLBLANK]: blanks,
};

export const kindOf = ({ ques_type }: Pick<QuestionBean, 'ques_type'>) => kinds[ques_type] ?? material;

/**
 * An answer in one form, whichever way the server has written it. Many take the space around a text away. The choices are
 * sorted, as their order counts in no kind yet.
 */
export function plainAnswer(stored: unknown, question: QuestionBean) {
  const answer = kindOf(question).read(stored, question);
  const written = kindOf(question).write({ ...answer, ids: [...answer.ids].sort() });
  return written.replace(/\s|\\[nrt]/g, '');
}

/** One tap answers it. */
export const hasOneChoice = ({ ques_type }: Pick<QuestionBean, 'ques_type'>) =>
  ques_type === Kind.SINGLECHOICE || ques_type === Kind.JUDGMENT;

/** The student says when the answer is complete. */
export const isConfirmedByHand = (question: Pick<QuestionBean, 'ques_type'>) =>
  !hasOneChoice(question) && kindOf(question) !== material;

export const hasSeveralChoices = ({ ques_type }: Pick<QuestionBean, 'ques_type'>) =>
  ques_type === Kind.MULTIPLECHOICE || ques_type === Kind.INDEFINITECHOICE;

/** The letters of what the student has chosen. */
export const givenLetters = ({ ids }: Answer) => lettersOf([...ids].sort((a, b) => a - b));
