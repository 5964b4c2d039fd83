import { answerRequests } from '@common/network/answerRequests';
import { StorageHelper } from '@common/storage/StorageHelper';
import { DistributeApi } from './DistributeApi';
import { DistributeGlobalStore } from './DistributeGlobalStore';
import { DistributeRouterHelper } from './DistributeRouterHelper';
import { DistributeCustomerBean } from './distributeBeans';

const SAVED = 'distribute_uid';
const bind = 'api/distribute/item/bind/';

beforeEach(() => {
  StorageHelper.clear();
  globalStore.accountStore.setLoginStatus(true);
});

test.each<{ id?: string; saved?: unknown; isDown?: boolean; isGuest?: boolean; asks: string[]; keeps: unknown }>([
  { asks: [], keeps: null },
  { saved: '', asks: [], keeps: '' },
  { id: '7', asks: [`${bind}7`], keeps: '' },
  { saved: 7, asks: [`${bind}7`], keeps: '' },
  { id: '8', saved: 7, asks: [`${bind}8`], keeps: '' },
  { id: '7', isDown: true, asks: [`${bind}7`], keeps: '7' },
  { id: '7', isGuest: true, asks: [], keeps: '7' },
  { saved: '7', isDown: true, asks: [`${bind}7`], keeps: '7' },
  { id: '../../user?', asks: [`${bind}..%2F..%2Fuser%3F`], keeps: '' },
])('the inviter of %j', async ({ id, saved, isDown, isGuest, asks, keeps }) => {
  if (saved !== undefined) StorageHelper.save(SAVED, saved);
  if (isGuest) globalStore.accountStore.setLoginStatus(false);
  const sent = answerRequests(isDown ? {} : { [`${bind}*`]: {} });
  const binding = new DistributeGlobalStore().bindDistribute(id);
  if (isDown) await expect(binding).rejects.toBeTruthy();
  else await binding;
  expect(sent.map(({ path }) => path)).toEqual(asks);
  expect(await StorageHelper.get(SAVED)).toBe(keeps);
});

test('two who ask at the same moment bind the user once', async () => {
  StorageHelper.save(SAVED, '7');
  const sent = answerRequests({ [`${bind}7`]: {} });
  const store = new DistributeGlobalStore();
  await Promise.all([store.bindDistribute(), store.bindDistribute()]);
  expect(sent).toHaveLength(1);
});

test('a later link is not forgotten when the earlier one is noted', async () => {
  answerRequests({ [`${bind}7`]: {} });
  const store = new DistributeGlobalStore();
  const earlier = store.bindDistribute('7');
  await expect(store.bindDistribute('8')).rejects.toBeTruthy();
  await earlier;
  expect(await StorageHelper.get(SAVED)).toBe('8');
});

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
  const customer = Object.assign(new DistributeCustomerBean(), { mobile: '13800001234', updated_at: 1_700_000_000 });
  expect([customer.getMobile(), customer.getTimeRange(), customer.getRecentOrderTime()]).toEqual([
    '138****1234',
    '2023/11/15 ~ 至今',
    '-',
  ]);
  Object.assign(customer, { mobile: '12345', status: 2, untie_at: 1_700_100_000 });
  expect([customer.getMobile(), customer.getTimeRange()]).toEqual(['123****', '2023/11/15 ~ 2023/11/16']);
});

test('a school without the setting takes no applications', async () => {
  const setting = { data: [] as unknown };
  answerRequests({ 'api/app/config/distribute_setting': setting });
  expect(await DistributeApi.isOpenApply()).toBe(false);
  setting.data = { distribute_setting: { is_distribute: 1 } };
  expect(await DistributeApi.isOpenApply()).toBe(true);
});
