/*
 * Checks two things PractiseStore makes of server data: the attribute ids sent for a choice in the
 * filter, and the chapters shown for two forms of answer.
 */
import { answerRequests } from '@common/network/answerRequests';
import { when } from 'mobx';
import { PractiseStore } from './PractiseStore';

test('every attribute counts, also those that share the last panel of the filter', async () => {
  // Six attributes with two values each: 10 and 11, 20 and 21, up to 60 and 61.
  const attributes = [10, 20, 30, 40, 50, 60].map((id) => ({ attr: '科目', value: [{ id }, { id: id + 1 }] }));
  const sent = answerRequests({
    'api/app/practice/userAttr': { data: { attr: null } },
    'api/app/attribute/4': { data: attributes },
    'api/app/special/*': {},
  });
  globalStore.accountStore.setLoginStatus(true);
  const store = new PractiseStore();
  await store.requestData();
  await when(() => store.menu.tabs.length > 0);
  // Positions, with -1 for no choice: 0 gives 10 and 1 in the fourth place 41. The inner array
  // covers the last two attributes and gives 51 and 60.
  store.choose([0, -1, -1, 1, [1, 0]]);
  await store.requestInfo();
  expect(sent.find(({ body }) => body)?.body).toEqual({ attr_val_id: '10,41,51,60' });
});

// With code 203 the chapters lie under error, and must still reach bottomData.
test.each([
  ['a member', { data: [{ id: 1 }] }],
  ['a student whose free answers are used up', { code: 203, data: { error: [{ id: 1 }] } }],
])('%s sees the chapters', async (_, chapters) => {
  answerRequests({ 'api/app/special/first': { data: { answer_num: 3 } }, 'api/app/special/second': chapters });
  const store = new PractiseStore();
  await store.requestInfo();
  expect([store.topData?.answer_num, store.bottomData]).toEqual([3, [{ id: 1 }]]);
});
