import { openPage } from '@common/app/openPage';
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { LoginEvent } from '@common/event/eventNames';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { Text } from '@common/ui';
import { act, fireEvent, screen } from '@testing-library/react-native';

const price = (type: number, type_open_number: number, fen: number) => ({ type, type_open_number, price: fen });
const levels = [
  {
    id: 1,
    name: '月度会员',
    price_data: [price(2, 1, 2990), price(2, 3, 8000), price(1, 7, 990)],
    attr_data: { vip_key_package_discount: { switch: '2' }, vip_key_error_collect: { switch: 0 } },
  },
  {
    id: 2,
    name: '年度会员',
    price_data: [price(5, 1, 30_000)],
    attr_data: { vip_key_package_discount: { switch: 1 } },
  },
  { id: 3, name: '体验会员', price_data: [], attr_data: [] },
];

const page = <Text>另一页</Text>;

async function open(vip_setting = {}, info: unknown = []) {
  const answers: Answers = {
    'api/app/vip/user_info': { data: info },
    'api/app/vip/all_vip_info': { data: levels },
    '*': { data: { vipCourse: { total: 4, list: [{ id: 5, title: '行测精讲' }] } } },
  };
  const sent = answerRequests(answers);
  globalStore.configStore.configs = { vip_setting };
  await openPage('vip', undefined, { payConfirm: page, login: page });
  await screen.findByText('立即开通');
  return sent;
}

const shows = (text: string) => screen.queryByText(text) !== null;
const press = async (text: string) => fireEvent.press(await screen.findByText(text));

afterEach(() => globalStore.accountStore.setLoginStatus(false));

test('a level and a time are chosen, and go to the order', async () => {
  globalStore.accountStore.setLoginStatus(true);
  await open();
  expect([shows('会员专享套卷折扣'), shows('错题集无限畅刷'), shows('7个天'), shows('29.9元')]).toEqual([
    true,
    false,
    true,
    true,
  ]);
  await press('3个月');
  expect(shows('80元')).toBe(true);
  await press('年度会员');
  expect([shows('套卷练习无限畅刷'), shows('1年'), shows('300元')]).toEqual([true, true, true]);
  // A level without prices leaves the time that was chosen.
  await press('体验会员');
  expect(shows('300元')).toBe(true);
  await press('立即开通');
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: 'payConfirm',
    params: { id: 3, type: 20, vip_type: 5, isEntityGoods: true },
  });
});

test.each([
  ['3个月', '50元'],
  ['年度会员', '280元'],
])('without a login the order waits for one, and keeps %s at the price for this user', async (chosen, cost) => {
  await open();
  expect(shows('登录后查看')).toBe(true);
  await press(chosen);
  await press('立即开通');
  expect(globalRouter.getCurrentRoute()?.name).toBe('login');
  const data = [
    { ...levels[0], price_data: [price(2, 1, 1990), price(2, 3, 5000)] },
    { ...levels[1], price_data: [price(5, 1, 28_000)] },
  ];
  answerRequests({ 'api/app/vip/all_vip_info': { data }, '*': { data: [] } });
  await act(async () => EventListenerHelper.sendEvent(LoginEvent.LoginSuccess));
  expect(await screen.findByText(cost, { includeHiddenElements: true })).toBeOnTheScreen();
});

test('a school without memberships is asked for none', async () => {
  const sent = await open({ switch_state: 2 });
  expect([sent, shows('无此页面'), shows('0元')]).toEqual([[], true, true]);
});

test('the badge beside the name tells of the membership that the page has found', async () => {
  globalStore.accountStore.setLoginStatus(true);
  await open({}, { vip_id: 1, name: '月度会员', end_at: 4_000_000_000, icon_url: 'gold.png' });
  expect(await screen.findByText(/^月度会员 有效期至/)).toBeOnTheScreen();
  expect(globalStore.personStore.vipInfo.icon_url).toBe('gold.png');
});

test('a membership that is over says so', async () => {
  globalStore.accountStore.setLoginStatus(true);
  await open({}, { vip_id: 1, name: '月度会员', end_at: 1_600_000_000 });
  expect(await screen.findByText('月度会员 已过期')).toBeOnTheScreen();
});
