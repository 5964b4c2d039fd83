/*
 * Checks which addresses the API classes and the path tag build, and how replies are unpacked.
 * answerRequests takes the network's place and returns the list in which sent requests are
 * recorded.
 */
import { answerRequests } from '@common/network/answerRequests';
import { path } from '@common/network/path';
import { CommonApi } from './CommonApi';
import { VipApi } from './VipApi';

test.each([
  [() => CommonApi.getConfigs('other_setting,share'), 'api/app/config/other_setting,share'],
  [() => CommonApi.getUserInfo(), 'api/app/userInfo?'],
  [
    () => CommonApi.getSearchList(10, 1, '语文 a&b#c+'),
    'api/app/courseBasis?limit=10&page=1&course_type=0&keywords=%E8%AF%AD%E6%96%87%20a%26b%23c%2B',
  ],
  [() => CommonApi.deleteComment({ type_name: '../user?', id: 4 }), 'api/app/..%2Fuser%3F/comment/4'],
])('%s', async (send, address) => {
  const sent = answerRequests({ '*': {} });
  await send();
  expect(sent.map((request) => request.address)).toEqual([address]);
});

test('no inserted value leads to another endpoint', () => {
  const addressOf = (id: string) => new URL(path`http://school.example/api/teacher/${id}`).pathname;
  // Inserted raw, these would climb the path or begin a query or fragment. '%2e%2e' is among them
  // because URL parsing treats it like '..', so its percent sign must be escaped too.
  for (const id of ['.', '..', '../user', '%2e%2e', '5?a=1', '5#a']) {
    expect(addressOf(id)).toMatch(/^\/api\/teacher\/[^/]+$/);
  }
});

test('pictures travel as parts of one form; without any nothing is sent', async () => {
  const sent = answerRequests({});
  expect(CommonApi.uploadImages([])).toBeUndefined();
  expect(CommonApi.uploadImages()).toBeUndefined();
  // Checked after both calls, so neither the empty nor the omitted list has led to a request.
  expect(sent).toEqual([]);
});

test("a VIP level's courses are taken out of the reply", async () => {
  answerRequests({ 'api/app/vip/vip_info/3': { data: { vipCourse: { total: 1, list: [{}] } } } });
  expect(await VipApi.getVipCourseInfo(3)).toEqual({ total: 1, list: [{}] });
});
