import { QuestionTypeKey as Kind } from '@feature/practise/enum/practise';
import { Hono } from 'hono';
import { ok, seed, user } from '../../kit';
import { type BankQuestion, bank } from './bank';
import { answeredBy, draw, practice } from './runs';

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

/** How papers were put together. */
const rules = seed(() => ({ all: [] as (Rule & { user: number })[] }));

/** The name, the questions and the minutes of a paper. */
export function paperOf(id: unknown) {
  const rule = rules.all[Number(id) - 1];
  return rule && { title: rule.title, questions: questionsFor(rule), minutes: Number(rule.time) };
}

function questionsFor(rule: Rule) {
  if (rule.type === 2) return draw(Number(rule.question_num));
  if (rule.type !== 3) return draw(20);
  const wanted: Record<string, number> = JSON.parse(rule.question_custom || '{}');
  return Object.entries(wanted).flatMap(([name, count]) => draw(count, ({ kind }) => kind === kindNames[name]));
}

/** Papers that students put together themselves. */
export const assembly = new Hono()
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
    ok(rules.all.some((rule) => rule.user === user(c).id && rule.is_remember === 1) ? 2 : 0),
  )
  .get('/api/app/freedom/getLastFreedRule', (c) => {
    const last = rules.all.findLast((rule) => rule.user === user(c).id && rule.is_remember === 1);
    if (!last) return ok({});
    return ok({ ...last, time: Number(last.time) * 60, question_custom: JSON.parse(last.question_custom || '{}') });
  })
  .post('/api/app/freedom/add', async (c) => ok(rules.all.push({ ...(await c.req.json()), user: user(c).id })));
