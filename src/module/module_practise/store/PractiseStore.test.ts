import { answerRequests } from '@common/network/answerRequests';
import { PractiseStore } from './PractiseStore';

test.each([
  ['a member', { data: [{ id: 1 }] }],
  ['a student whose free answers are used up', { code: 203, data: { error: [{ id: 1 }] } }],
])('%s sees the chapters', async (_, chapters) => {
  answerRequests({ 'api/app/special/first': { data: { answer_num: 3 } }, 'api/app/special/second': chapters });
  const store = new PractiseStore();
  await store.requestInfo();
  expect([store.topData?.answer_num, store.bottomData]).toEqual([3, [{ id: 1 }]]);
});
