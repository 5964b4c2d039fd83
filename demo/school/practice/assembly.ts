/*
 * Saves the rules by which students put papers together and turns a rule into questions. Saving
 * answers with the rule's place in one shared list, and paperOf finds the rule again by that
 * number. Questions are drawn each time a paper is asked for, so a rule holds the wishes and not
 * the result.
 */
import { QuestionTypeKey as Kind } from '@feature/practise/enum/practise';
import { Hono } from 'hono';
import { ok, seed, user } from '../../kit';
import { type BankQuestion, bank } from './bank';
import { isIn, subjectIn } from './chapters';
import { answeredBy, draw, practice } from './runs';

interface Rule {
  /**
   * Set from the request's user after the body is spread, so a user named in the body does not
   * count.
   */
  user: number;
  title: string;
  /** Which questions come first: 1 wrong ones, 2 those without an answer, 3 any. */
  source: number;
  /**
   * Minutes, as text; getLastFreedRule gives them back as seconds.
   */
  time: string;
  /**
   * 2 takes question_num questions of any kind, 3 takes the counts in question_custom, and
   * anything else takes 20.
   */
  type: number;
  /**
   * With 1 the rule can be offered again as the student's last one.
   */
  is_remember: number;
  question_num?: number;
  /**
   * JSON text that gives counts by the names in kindNames, such as {"judge":5,"blank":3}.
   */
  question_custom?: string;
}

/**
 * Read in both directions: a rule names its kinds by these keys, and the question counts are
 * reported under them.
 */
const kindNames: Record<string, Kind> = {
  signalChoice: Kind.SINGLECHOICE,
  judge: Kind.JUDGMENT,
  multiChoice: Kind.MULTIPLECHOICE,
  indefiniteChoice: Kind.INDEFINITECHOICE,
  blank: Kind.FILLBLANK,
  shortAnswer: Kind.BRIEFANSWER,
};

/** How papers were put together. */
const rules = seed(() => ({ all: [] as Rule[] }));

/** The name, the questions and the minutes of a paper. */
export function paperOf(id: unknown, attributes?: string) {
  // Numbers start at 1, being the length of the list after the rule was added, so rules must not
  // be removed or reordered. An unknown number gives undefined.
  const rule = rules.all[Number(id) - 1];
  return rule && { title: rule.title, questions: questionsFor(rule, attributes), minutes: Number(rule.time) };
}

function questionsFor({ user, source, type, question_num, question_custom }: Rule, attributes?: string) {
  const isOfSubject = isIn(subjectIn(attributes));
  const answered = new Set(answeredBy(user));
  const wrong = new Set((practice.wrong[user] ?? []).map(({ question }) => question));
  const isPreferred = ({ id }: BankQuestion) =>
    source === 1 ? wrong.has(id) : source === 2 ? !answered.has(id) : true;
  const choose = (count: number, name?: string) => {
    const fits = (question: BankQuestion) => isOfSubject(question) && (!name || question.kind === kindNames[name]);
    // The two draws ask for opposite things, so no question can come from both. With 12 wanted and
    // 5 preferred, the first gives 5 and the second is asked for 7.
    const first = draw(count, (question) => fits(question) && isPreferred(question));
    // Where too few are preferred, others fill the paper.
    return [...first, ...draw(count - first.length, (question) => fits(question) && !isPreferred(question))];
  };
  if (type === 2) return choose(Number(question_num));
  if (type !== 3) return choose(20);
  const wanted: Record<string, number> = JSON.parse(question_custom || '{}');
  // Each kind is filled by itself, in the order in which the rule names them; a rule without
  // counts gives an empty paper.
  return Object.entries(wanted).flatMap(([name, count]) => choose(count, name));
}

/** Papers that students put together themselves. */
export const assembly = new Hono()
  .get('/api/app/freedom/getQuestionInfo', (c) => {
    const isOfSubject = isIn(subjectIn(c.req.query('attr_val_id')));
    // A bare material is left out, since no name in kindNames stands for it.
    const there = bank.filter((question) => question.kind !== Kind.MATERIAL && isOfSubject(question));
    const question_count_detail = Object.fromEntries(
      Object.entries(kindNames).map(([name, kind]) => [
        name,
        there.filter((question) => question.kind === kind).length,
      ]),
    );
    return ok({ count: there.length, question_count_detail });
  })
  .get('/api/app/freedom/IsExistRemedied', (c) =>
    ok(rules.all.some((rule) => rule.user === user(c).id && rule.is_remember === 1) ? 2 : 0),
  )
  .get('/api/app/freedom/getLastFreedRule', (c) => {
    // Rules are added at the end, so the last match is the student's newest.
    const last = rules.all.findLast((rule) => rule.user === user(c).id && rule.is_remember === 1);
    if (!last) return ok({});
    // A time of "30" goes out as 1800, and the counts go out as an object, empty where none were
    // saved.
    return ok({ ...last, time: Number(last.time) * 60, question_custom: JSON.parse(last.question_custom || '{}') });
  })
  .post('/api/app/freedom/add', async (c) => ok(rules.all.push({ ...(await c.req.json()), user: user(c).id })));
