/*
 * Serves a student's book of wrongly answered questions and the collection of saved ones, both
 * kept by user id in the shared practice state. An entry of practice.wrong pairs a question with
 * the run it belongs to, whereas practice.collected holds bare question ids. Lists group the ids
 * by chapter node or by run, and bookCard numbers whatever is left after filtering. Removing and
 * collecting put a new array in place of the old one.
 */
import { PracticeType } from '@feature/practise/enum/practise';
import { Hono } from 'hono';
import { fail, ok, user } from '../../kit';
import { type BankQuestion, questionOf } from './bank';
import { grouped, isIn, nodeOf } from './chapters';
import { countAnswer, isUsedUp, limited } from './free';
import { practice, questionFor } from './runs';

const bookCard = (title: string, ids: number[]) => ({
  title,
  list: ids.map((question_id, index) => ({ sort: index + 1, question_id, status: 3 })),
});

/** What students got wrong, and what they have collected. */
export const books = new Hono()
  .post('/api/app/myExam/errorRecord', async (c) => {
    const known = practice.wrong[user(c).id] ?? [];
    const { type } = await c.req.json();
    // Keeps runs with at least one entry in the book. A run with two entries gets ques_num 2, and
    // one without any is left out.
    const byRun = (wanted: PracticeType) =>
      practice.runs
        .filter((run) => run.type === wanted && known.some(({ run: id }) => id === run.id))
        .map((run) => ({ id: run.id, name: run.title, ques_num: known.filter(({ run: id }) => id === run.id).length }));
    // Holds functions so that only the wanted grouping is computed. Any other type finds none, and
    // the list falls back to groups by knowledge point.
    const groups = { 2: () => byRun(PracticeType.PAPER), 3: () => byRun(PracticeType.SPECIAL) }[type as 2 | 3];
    return ok({
      question_num: known.length,
      question_list: groups?.() ?? grouped(known.map(({ question }) => question)),
    });
  })
  .get('/api/app/myExam/rightRemove', (c) => ok({ auto_remove_qb_wrong: practice.removes[user(c).id] ?? 1 }))
  .post('/api/app/myExam/rightRemove', async (c) => {
    practice.removes[user(c).id] = (await c.req.json()).auto_remove_qb_wrong;
    return ok();
  })
  .post('/api/app/myExam/errorCard', async (c) => {
    const { point_id, exam_id, practise_id } = await c.req.json();
    const known = practice.wrong[user(c).id] ?? [];
    // exam_id wins over practise_id, and with neither the whole book is used.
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
    const { ques_id } = await c.req.json();
    const uid = user(c).id;
    // Drops the question for all runs at once, not just for the latest one.
    practice.wrong[uid] = (practice.wrong[uid] ?? []).filter(({ question }) => question !== ques_id);
    return ok();
  })
  .post('/api/app/question/error/setErrorCount', (c) => {
    // The check has to come before the count: with 1 left the answer passes and leaves 0, and the
    // next one is refused.
    if (isUsedUp(user(c).id)) return limited();
    countAnswer(user(c).id);
    return ok();
  })
  .post('/api/app/myExam/quesDetail', async (c) => {
    const question = questionOf((await c.req.json()).ques_id);
    return question ? ok(questionFor(question, user(c).id, undefined, true)) : fail(201, '这道题已经不存在了');
  })
  .post('/api/app/collect', async (c) => {
    const { ques_id } = await c.req.json();
    const uid = user(c).id;
    // The Set keeps a question that is collected twice in its first place.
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
    // Without a type_id no node is found, and isIn then accepts every question.
    const node = nodeOf(c.req.query('type_id'));
    const ids = practice.collected[user(c).id] ?? [];
    return ok(
      bookCard(
        '收藏夹',
        ids.filter((id) => isIn(node)(questionOf(id) as BankQuestion)),
      ),
    );
  });
