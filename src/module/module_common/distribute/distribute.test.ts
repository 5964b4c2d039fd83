/*
 * Checks whom the school is told of as a student's inviter, where the user centre's entry leads,
 * how a customer is displayed and how a missing setting is read. `answerRequests` plays the
 * server: it takes replies by path and returns the list of sent requests, which `bound` turns into
 * lines such as `1: 7`, student first. A path without a reply fails. Storage is emptied and
 * student 1 logged in before each test, because inviters are kept in storage from call to call.
 */
import { type Answers, answerRequests, type SentRequest } from '@common/network/answerRequests';
import { StorageHelper } from '@common/storage/StorageHelper';
import * as dialogs from '@common/ui/modal/dialogs';
import { DistributeApi } from './DistributeApi';
import { DistributeGlobalStore } from './DistributeGlobalStore';
import { DistributeRouterHelper } from './DistributeRouterHelper';
import { DistributeCustomerBean } from './distributeBeans';

/**
 * The key under which the store keeps a guest's inviter; the cases with `saved` work only while
 * the two agree.
 */
const SAVED = 'distribute_uid';
const bind = 'api/distribute/item/bind/';

/**
 * The token carries the student's number, so `bound` can read from the header who was logged in
 * when a request was sent.
 */
const logInAs = (user: number) => globalStore.accountStore.loginSuccess(`demo-${user}`, user, false);
/** Who asked the school to be bound to whom. */
const bound = (sent: SentRequest[]) =>
  sent
    .filter(({ path }) => path.startsWith(bind))
    .map(({ path, headers }) => `${headers.Authorization.replace('Bearer demo-', '')}: ${path.replace(bind, '')}`);

beforeEach(() => {
  StorageHelper.clear();
  logInAs(1);
});

// With `id` 8 and 7 saved, the id wins and the saved entry is deleted, so 7 is never sent.
test.each<[string, { id?: string; saved?: unknown }, string[]]>([
  ['nobody', {}, []],
  ['nobody any more', { saved: '' }, []],
  ['whose link is open', { id: '7' }, ['1: 7']],
  ['whose link was open', { saved: 7 }, ['1: 7']],
  ['whose link came later', { id: '8', saved: 7 }, ['1: 8']],
  ['whose id is strange', { id: '../../user?' }, ['1: ..%2F..%2Fuser%3F']],
])('the school is told once who has invited the user: %s', async (_, { id, saved }, asked) => {
  if (saved !== undefined) StorageHelper.save(SAVED, saved);
  const sent = answerRequests({ '*': {} });
  const store = new DistributeGlobalStore();
  // The login and the page that it leads back to ask at the same moment.
  await Promise.all([store.bindDistribute(id), store.bindDistribute(id)]);
  // The entry is gone after the first success, so this call finds no id. Had it been left behind,
  // a second line would appear in `bound`.
  await store.bindDistribute();
  expect(bound(sent)).toEqual(asked);
});

// Undefined stands for no reply at all. Code 201 is a refusal and ends the matter; 202 is a
// timed-out login and keeps the inviter, so a second request follows.
test.each<[string, Answers[string] | undefined, string[]]>([
  ['notes him', {}, ['1: 7']],
  ['refuses him', { code: 201, msg: '不能绑定自己' }, ['1: 7']],
  ['cannot be reached', undefined, ['1: 7', '1: 7']],
  ['no longer knows the student', { code: 202 }, ['1: 7', '1: 7']],
])('when the school %s, an inviter is for one student alone', async (_, answer, asked) => {
  const toast = jest.spyOn(dialogs, 'showToast').mockImplementation();
  const store = new DistributeGlobalStore();
  globalStore.accountStore.loginOut();
  // For a guest this only saves the inviter; nothing is sent until a student is logged in.
  await store.bindDistribute('7');
  logInAs(1);
  const sent = answerRequests(answer ? { [`${bind}7`]: answer } : {});
  await store.bindDistribute().catch(() => undefined);
  // Student 2 must find nothing, since the entry now belongs to student 1, who asks again only if
  // the first try left it in place.
  for (const user of [2, 1]) {
    logInAs(user);
    await store.bindDistribute().catch(() => undefined);
  }
  expect(bound(sent)).toEqual(asked);
  expect(toast).not.toHaveBeenCalledWith('不能绑定自己');
});

test('a later link is not forgotten when the earlier one is noted', async () => {
  const sent = answerRequests({ [`${bind}7`]: {} });
  const store = new DistributeGlobalStore();
  const earlier = store.bindDistribute('7');
  // Runs before the reply for 7 is in and replaces the stored 7 with 8. Only 7 has a reply, so
  // this one fails and 8 stays stored.
  await expect(store.bindDistribute('8')).rejects.toBeTruthy();
  await earlier;
  // The success of 7 must not have deleted the entry, which by then held 8; the third request
  // shows that it is still there.
  await expect(store.bindDistribute()).rejects.toBeTruthy();
  expect(bound(sent)).toEqual(['1: 7', '1: 8', '1: 8']);
});

// `page` gathers the rest of a row, the exact arguments of `push`: a route alone, or a route with
// its status.
test.each<[unknown, string, object?]>([
  [[], 'distributeRecruit'],
  [{ status: 1 }, 'distributeRecruit'],
  [{ status: 3 }, 'distributeRecruit'],
  [{ status: 2 }, 'distribute', { status: 2 }],
  [{ status: 4 }, 'distribute', { status: 4 }],
])('an application %j leads to %s', async (data, ...page) => {
  const push = jest.spyOn(globalRouter, 'push').mockImplementation();
  answerRequests({ 'api/app/distribute/apply/result': { data } });
  await DistributeRouterHelper.enter();
  expect(push).toHaveBeenLastCalledWith(...page);
});

test('a customer is shown without the middle of the number', () => {
  // This time falls at 22:13 UTC on the day before the expected one, so the test relies on a time
  // zone at least two hours ahead.
  const customer = Object.assign(new DistributeCustomerBean(), { mobile: '13800001234', updated_at: 1_700_000_000 });
  expect([customer.getMobile(), customer.getTimeRange(), customer.getRecentOrderTime()]).toEqual([
    '138****1234',
    '2023/11/15 ~ 至今',
    '-',
  ]);
  // A number of five digits has nothing from the eighth on, so only the first three and the stars
  // remain.
  Object.assign(customer, { mobile: '12345', status: 2, untie_at: 1_700_100_000 });
  expect([customer.getMobile(), customer.getTimeRange()]).toEqual(['123****', '2023/11/15 ~ 2023/11/16']);
});

test('a school without the setting takes no applications', async () => {
  // Altered between the two calls, so the second answer also shows that the setting is asked for
  // afresh each time.
  const setting = { data: [] as unknown };
  answerRequests({ 'api/app/config/distribute_setting': setting });
  expect(await DistributeApi.isOpenApply()).toBe(false);
  setting.data = { distribute_setting: { is_distribute: 1 } };
  expect(await DistributeApi.isOpenApply()).toBe(true);
});
