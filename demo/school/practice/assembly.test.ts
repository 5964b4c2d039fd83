/*
 * Saves a rule, opens a report with it and checks the questions of the resulting run against the
 * bank.
 */
import { PracticeType, QuestionTypeKey } from '@feature/practise/enum/practise';
import { askAs, startAtNoon } from '../askSchool';
import { bank } from './bank';
import { isIn, nodeOf } from './chapters';
import { answeredBy, practice, runOf } from './runs';

beforeEach(startAtNoon);

const SUBJECT = 1;
const COUNT = 12;
const ofSubject = bank
  .filter((question) => isIn(nodeOf(SUBJECT))(question) && question.kind !== QuestionTypeKey.MATERIAL)
  .map(({ id }) => id);

// The conditions are functions, so they look at the wrong and answered questions while the test
// runs and not when this table is built.
test.each([
  ['wrong', 1, (id: number) => practice.wrong[1].some(({ question }) => question === id)],
  ['not answered', 2, (id: number) => !answeredBy(1).includes(id)],
])('a paper keeps to its subject, and takes questions that are %s before others', async (_, source, isPreferred) => {
  const preferred = ofSubject.filter(isPreferred);
  // With no preferred question at all, the last check would say nothing about the order of choice.
  expect(preferred.length).toBeGreaterThan(0);
  const rule = { title: '期末', source, time: '30', type: 2, question_num: COUNT };
  const { data: freedom_rule_id } = await askAs(1, '/api/app/freedom/add', rule);
  const ask = { type: PracticeType.FREE, freedom_rule_id, attr_val_id: `${SUBJECT},21` };
  const { data: id } = await askAs(1, '/api/app/practice/report', ask);
  const questions = runOf(1, id)?.questions ?? [];
  expect(questions).toHaveLength(COUNT);
  expect(ofSubject).toEqual(expect.arrayContaining(questions));
  // With 5 preferred questions all 5 must be in the paper; with 30, all 12 places must go to them.
  expect(questions.filter((question) => preferred.includes(question))).toHaveLength(Math.min(COUNT, preferred.length));
});
