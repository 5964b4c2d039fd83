/*
 * Follows the store from its first counts to the request that adds a paper, with canned counts
 * from the server. The first test goes through the refusals before it sends a paper; the second
 * starts from the student's last rule.
 */
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { FreeDomFormTypeEnum as Make, PractiseFreedomStore } from './PractiseFreedomStore';

const INFO = 'api/app/freedom/getQuestionInfo';
/**
 * Judge stands above the limit of 200, blank below it, and material has none, so it must not be
 * listed.
 */
const there = { data: { count: 354, question_count_detail: { judge: 350, blank: 4, material: 0 } } };
const counts = ({ listType }: PractiseFreedomStore) =>
  listType.map(({ title, totalCount, count }) => [title, totalCount, count]);

test('a paper is put together from the counts of the present choice', async () => {
  const answers: Answers = { [INFO]: there, 'api/app/freedom/add': { data: 8 } };
  const sent = answerRequests(answers);
  const showToast = jest.spyOn(globalThis, 'showToast').mockImplementation();
  const replace = jest.spyOn(globalRouter, 'replace').mockImplementation();
  const store = new PractiseFreedomStore('3');
  await store.init();
  store.setForm({ title: '期末', type: Make.DefinedQuesTypeCount });
  // A fraction is refused. The 200 typed next is cut to 180, which the sent paper shows.
  store.setTime('1.5');
  await store.onNextStep();
  expect(showToast).toHaveBeenCalledWith('答题时间只能填写整数');
  store.setTime('200');
  // The type has changed since init, so new counts are needed; when they fail, the dialog stays
  // shut.
  answers[INFO] = { code: 203, msg: '稍后再试' };
  await store.onNextStep();
  expect(store.showModal).toBe(false);

  answers[INFO] = there;
  // The source changes while the counts are on their way. They belong to the old choice, so the
  // dialog must not open with them.
  const opening = store.onNextStep();
  store.setForm({ source: 3 });
  await opening;
  expect(store.showModal).toBe(false);

  await store.onNextStep();
  expect([store.showModal, counts(store)]).toEqual([
    true,
    [
      ['判断题', 200, 0],
      ['填空题', 4, 0],
    ],
  ]);
  // 500 is cut to 200, and with one blank question the sum is 201, one too many to send.
  store.changeListType('judge', 500);
  store.changeListType('blank', 1);
  await store.onSubmit();
  expect(sent.filter(({ path }) => path.endsWith('add'))).toEqual([]);

  store.changeListType('judge', 7);
  await store.onSubmit();
  expect(sent.at(-1)?.body).toEqual({
    title: '期末',
    source: 3,
    time: '180',
    type: 3,
    is_remember: 1,
    question_custom: '{"judge":7,"blank":1}',
  });
  expect(replace).toHaveBeenCalledWith('practiseFreedomQuestion', { freedom_rule_id: 8, attr_val_id: '3' });
});

test.each([
  [{ type: Make.DefinedQuesCount, question_num: 500 }, [['试卷总量', 200, 200]]],
  [
    { type: Make.DefinedQuesTypeCount, question_custom: { blank: 9, material: 2 } },
    [
      ['判断题', 200, 0],
      ['填空题', 4, 4],
    ],
  ],
])('the last rule %j begins with as many questions as there are', async (rule, expected) => {
  answerRequests({
    [INFO]: there,
    'api/app/freedom/getLastFreedRule': { data: { ...rule, time: 5400, source: 2, is_remember: 2 } },
  });
  const store = new PractiseFreedomStore('', 1);
  await store.init();
  expect(store.form).toMatchObject({ time: '90', source: 2, is_remember: false, type: rule.type });
  expect(counts(store)).toEqual(expected);
  // A second init must keep the 30 and not bring back the rule's 90.
  store.setTime('30');
  await store.init();
  expect(store.form.time).toBe('30');
});
