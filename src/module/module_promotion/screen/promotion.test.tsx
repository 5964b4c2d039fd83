/*
 * Opens the promotion pages with canned answers and checks what they show and what they request.
 * schoolOf builds the answers by path, and answerRequests returns the list in which the sent
 * requests gather. Tests change the answers object while a page is open, and the next request gets
 * the new answer. queriesOf then reads the queries of one path out of that list.
 */
import { openPage } from '@common/app/openPage';
import { copyText } from '@common/host/clipboard';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { TimeManager } from '@common/network/TimeManager';
import { act, fireEvent, screen } from '@testing-library/react-native';

// Replaced so that the text given to copyText can be compared afterwards.
jest.mock('@common/host/clipboard');

const index = 'api/app/promoter/index';
const apply = 'api/app/promoter/apply';
const count = 'api/app/promoter/count';
const list = 'api/app/promoter/list';
/**
 * Months count from 0, so 2 is March, and the division turns milliseconds into seconds. This is
 * local midnight, while PromotionStore takes midnight at +08:00: the two agree where the tests run
 * in that zone.
 */
const midnight = new Date(2027, 2, 1).getTime() / 1000;

// Stands here and not at the end of the one test that fakes the clock, so that it also happens
// when that test fails halfway.
afterEach(() => jest.useRealTimers());

/**
 * Only the reply about the promoter differs between tests. Amounts are in hundredths: 1234 appears
 * as ¥ 12.34.
 */
const schoolOf = (data: object): Answers => ({
  [index]: { data },
  [apply]: {},
  [count]: { data: { chooseDataTotalPrice: 1234, chooseDataTotalNum: 3 } },
  [list]: {
    data: { list: { current_page: 1, total: 1, data: [{ goods_id: 5, goods_name: '冲刺班', goods_type: 3 }] } },
  },
});

/**
 * Keeps the order of sending and the order of the parameters, so the comparisons below depend on
 * both. A request without a query gives undefined.
 */
const queriesOf = (sent: { path: string; address: string }[], path: string) =>
  sent.filter((request) => request.path === path).map(({ address }) => address.split('?')[1]);

// The two pages may disagree about one reply. The centre takes `status` unless it is 0, and only
// then getApplicationStatus(); the application page takes the latter alone. So in the first row -1
// offers the button in the centre, while the other page says that the application waits.
test.each([
  [{ status: -1, info: { status: 1 } }, ['申请成为推广员'], '审核中，请耐心等待~'],
  [{ status: 0, info: { status: 3 }, refuse_reason: '头像不清楚' }, ['头像不清楚', '申请成为推广员'], '驳回原因：'],
  [{ status: 1 }, ['审核中，请耐心等待~'], '重试'],
  [{ status: 2 }, ['累计有效订单额', '冲刺班'], '重试'],
  [{ status: 4 }, ['累计有效订单额', '对不起，您已被清退，不可再参与推广'], '重试'],
])('of %j the centre shows %j, and the application %s', async (reply, inCentre, inApplication) => {
  answerRequests(schoolOf(reply));
  const centre = await openPage('promotion');
  for (const text of inCentre) expect(await screen.findByText(text)).toBeOnTheScreen();
  // The centre has to go first, or its texts could be found in place of those of the next page.
  await centre.unmount();
  await openPage('promotionRecruit');
  expect(await screen.findByText(inApplication)).toBeOnTheScreen();
  // The second row sends this refuse_reason, but the application page gives its own fixed text.
  expect(screen.queryByText('头像不清楚')).toBeNull();
});

test('an application that the school refuses can be sent again, and is sent once', async () => {
  const answers = schoolOf({ status: -1 });
  const sent = answerRequests(answers);
  await openPage('promotion');
  const button = await screen.findByRole('button', { name: '申请成为推广员' });
  // The first press is not awaited, so the second one comes while the first is still being
  // handled.
  const pressTwice = () =>
    act(async () => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
  answers[apply] = { code: 203, msg: '请稍后再试' };
  await pressTwice();
  // apply() sets WAIT only after the sending has succeeded, so a refusal leaves the button where
  // it was.
  expect(button).toBeOnTheScreen();
  answers[apply] = {};
  await pressTwice();
  expect(await screen.findByText('审核中，请耐心等待~')).toBeOnTheScreen();
  // Four presses make two requests, one for each pair, and neither has a body.
  expect(sent.flatMap(({ path, body }) => (path === apply ? [body] : []))).toEqual([undefined, undefined]);
});

test('figures that do not come cost only themselves', async () => {
  // Takes away the answer for the figures alone. The 1050 comes with the promoter's record and the
  // goods with their own list, so both must still appear.
  const { [count]: _, ...others } = schoolOf({ status: 2, allDataTotalPrice: 1050 });
  answerRequests(others);
  await openPage('promotion');
  for (const text of ['¥ 10.5', '冲刺班']) expect(await screen.findByText(text)).toBeOnTheScreen();
});

test('another period loads the figures anew, and leaves the goods', async () => {
  // Noon of the day that `midnight` begins. With advanceTimers the faked clock runs on with real
  // time, so that waiting for texts still ends.
  jest.useFakeTimers({ now: new Date(2027, 2, 1, 12), advanceTimers: true });
  // The day of the tests before must not seem to have passed.
  TimeManager.getInstance().calculateDiff(Date.now());
  const answers = schoolOf({ status: 2, allDataTotalPrice: 1050 });
  const sent = answerRequests(answers);
  await openPage('promotion');
  expect(await screen.findByText('¥ 10.5')).toBeOnTheScreen();
  expect(screen.getByText('¥ 12.34')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: '今日' }), { nativeEvent: { pageY: 300 } });
  await fireEvent.press(screen.getByRole('button', { name: '近7天' }));
  // Both periods end at the next midnight; the week starts seven days before today's.
  const [today, week] = [0, 7].map((days) => `start_time=${midnight - days * 86_400}&end_time=${midnight + 86_400}`);
  // One request on opening and one for the chosen week.
  expect(queriesOf(sent, count)).toEqual([today, week].map((period) => `limit=200&${period}&goods_type=1`));
  // The goods were asked for once per type, all for today: choosing the week sent no further list
  // request.
  expect(queriesOf(sent, list)).toEqual([3, 1, 2].map((type) => `limit=200&page=1&${today}&goods_type=${type}`));

  // The figures of a period never stand under the name of another one.
  answers[count] = { code: 500 };
  await fireEvent.press(screen.getByRole('button', { name: '近7天' }), { nativeEvent: { pageY: 300 } });
  // The choice is taken at once, but its request fails, and the store goes back to 近7天, the last
  // period whose figures arrived.
  await fireEvent.press(screen.getByRole('button', { name: '昨日' }));
  expect(await screen.findByRole('button', { name: '近7天', expanded: false })).toBeOnTheScreen();
});

test('the orders begin with the tab that is asked for', async () => {
  // Both states at 1 make an order that is still to be paid, hence the reason expected below.
  const order = { shop_type: 12, goods_name: '词汇书', course_name: '四级', pay_status: 1, order_status: 1 };
  const sent = answerRequests({ 'api/app/promoter/orders': { data: { list: [order] } } });
  await openPage('promotionOrder', { page: 3 });
  expect(await screen.findByText('词汇书')).toBeOnTheScreen();
  expect(screen.getByText('失效原因：待支付订单')).toBeOnTheScreen();
  // The whole list of requests is compared, so the tabs that are not open must not have loaded
  // anything.
  expect(queriesOf(sent, 'api/app/promoter/orders')).toEqual(['page=1&status=3']);
});

// Prices are in hundredths: 1990 less 500 is 1490, written 14.9. The second row needs the
// subtraction before the division, since 1.15 - 0.1 gives 1.0499999999999998. The third has a
// coupon above the price, which leaves 0, and the last has none, so its line is missing.
test.each([
  [1990, 500, 1, 'course_detail', '现价：  19.9\n优惠券：  5(券后价14.9元)\n'],
  [115, 10, 2, 'goods_detail', '现价：  1.15\n优惠券：  0.1(券后价1.05元)\n'],
  [2000, 3000, 3, 'classes_detail', '现价：  20\n优惠券：  30(券后价0元)\n'],
  [2000, 0, 3, 'classes_detail', '现价：  20\n'],
])('the text for a price of %i with a coupon of %i', async (goods_price, max_coupon, goods_type, page, prices) => {
  // Ends up in the link as promoter_id, so it is set before the page opens.
  globalStore.accountStore.user_id = 34;
  const h5_domain = 'https://school.example';
  const data = { goods_name: '高数', goods_price, max_coupon, goods_type, h5_domain };
  answerRequests({ 'api/app/promoter/detail': { data } });
  await openPage('promotionNow', { goods_id: 12, goods_type });
  await fireEvent.press(await screen.findByRole('button', { name: '复制文案' }));
  const link = `下单链接：  ${h5_domain}/${page}?id=12&promoter_id=34`;
  expect(copyText).toHaveBeenLastCalledWith(`名称：  高数\n${prices}${link}`);
  expect(screen.queryAllByRole('checkbox', { name: '优惠券' })).toHaveLength(max_coupon ? 1 : 0);
  await fireEvent.press(screen.getByRole('checkbox', { name: '现价' }));
  await fireEvent.press(screen.getByRole('checkbox', { name: '下单链接' }));
  await fireEvent.press(screen.getByRole('button', { name: '复制文案' }));
  // Without the price the coupon line still names the price after the coupon. The link was the
  // last line, so the break before it goes too, which trimEnd does to the expected text.
  expect(copyText).toHaveBeenLastCalledWith(`名称：  高数\n${prices.replace(/现价.*\n/, '')}`.trimEnd());
});
