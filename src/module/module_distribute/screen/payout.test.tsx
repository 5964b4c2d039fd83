/*
 * Checks withdrawals and the deletion of a payout account from the press of a button to the
 * request body. open() sets up the replies, opens one of the two pages and returns a reader for
 * the bodies sent to a path. Tests then type an amount, confirm with a code and look at the bodies
 * or the toasts. The global store is shared between tests, so the chosen account is reset before
 * each.
 */
import { openPage } from '@common/app/openPage';
import { DistributeApi } from '@common/distribute/DistributeApi';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { NoAnswer } from '@common/network/failures';
import { act, fireEvent, screen } from '@testing-library/react-native';

const accounts = 'api/app/distribute/incarnate/account';
const pay = 'api/app/distribute/incarnate';
/**
 * The amounts are in fen: a balance of 123.45 yuan and a minimum of 1.00. With incarnate_date 1 no
 * day of the month is too early, so the tests do not depend on the date.
 */
const summary = { incarnate_income: 12_345, min_incarnate: 100, incarnate_date: 1 };
const list = [
  { id: 1, incarnate_account: '13800000002', is_default: 1 },
  { id: 2, incarnate_account: 'me@b.cn', is_default: 0 },
];
/**
 * Of several buttons with a matching name the last one is taken. The two presses share one act, so
 * a second request would show up in the bodies.
 */
const press = async (name: string | RegExp) => {
  const button = (await screen.findAllByRole('button', { name })).at(-1) as (typeof screen)['root'];
  await act(async () => {
    fireEvent.press(button as never);
    fireEvent.press(button as never);
  });
};
const show = jest.spyOn(globalThis, 'showToast');

async function open(page: 'distributePayment' | 'distributePayChoose', answers: Answers = {}) {
  // The spy lives as long as the file, so calls from earlier tests are forgotten here.
  show.mockClear();
  // Later keys win, so a test's own answers replace these defaults.
  const sent = answerRequests({
    'api/app/distribute/myIncarnated': { data: summary },
    [accounts]: { data: list },
    [pay]: {},
    [`${pay}L/list`]: { data: [] },
    [`${accounts}/*`]: {},
    ...answers,
  });
  await openPage(page);
  // Requests without a body are left out, so that reads don't mix with what was sent.
  return (path: string) => sent.filter((request) => request.path === path && request.body).map(({ body }) => body);
}

beforeEach(() => {
  globalStore.accountStore.userInfo.mobile = '13800000002';
  // No account has the id 0, so the default one is used unless a test chooses another.
  globalStore.distributeStore.alipayId = 0;
});

// 0.99 is 99 fen and misses the minimum of 100. "abc" becomes NaN, which is not below the minimum
// and is stopped by the check for more than 0. The account that is not a default does not count as
// bound, and day 32 lies after any date.
test.each([
  ['', {}, '请输入提现金额'],
  ['0.99', {}, '提取金额低于最低额度限制'],
  ['abc', {}, '提现金额须大于0'],
  ['1', { [accounts]: { data: [list[1]] } }, '请绑定提现账户'],
  ['1', { 'api/app/distribute/myIncarnated': { data: { ...summary, incarnate_date: 32 } } }, '每月32号之后可进行提现'],
])('an amount of "%s" is not withdrawn: %j', async (amount, answers, problem) => {
  await open('distributePayment', answers);
  await fireEvent.changeText(await screen.findByLabelText('提现金额'), amount);
  await press('提现');
  expect(show).toHaveBeenLastCalledWith(problem);
});

// The list is reversed so that the default account is not the first, and taking an account by its
// position would fail. The typed 500 exceeds the balance and is sent as 123.45.
test.each([
  ['the default account', 0, 1],
  ['the chosen one', 2, 2],
  ['the default one when the chosen one is gone', 9, 1],
])('no more than the balance is withdrawn to %s, once, with a code', async (_, alipayId, incarnate_account_id) => {
  globalStore.distributeStore.alipayId = alipayId;
  const bodies = await open('distributePayment', { [accounts]: { data: list.toReversed() } });
  await fireEvent.changeText(await screen.findByLabelText('提现金额'), '500');
  await press('提现');
  await fireEvent.changeText(await screen.findByLabelText('验证码'), '123456');
  await press('确定');
  const proof = { mobile: '13800000002', code: '123456' };
  expect(bodies(pay)).toEqual([{ ...proof, amount: '123.45', incarnate_account_id }]);
});

test('a withdrawal that the school refuses is not called paid', async () => {
  await open('distributePayment', { [pay]: { code: 203, msg: '余额已冻结' } });
  await fireEvent.changeText(await screen.findByLabelText('提现金额'), '20');
  await press('提现');
  await fireEvent.changeText(await screen.findByLabelText('验证码'), '123456');
  await press('确定');
  expect(show).not.toHaveBeenCalledWith('提现成功');
});

test('a withdrawal whose answer finds the user on the page before shows there', async () => {
  const balance = 'api/app/distribute/myIncarnated';
  const answers: Answers = { [balance]: { data: summary }, [accounts]: { data: list }, '*': { data: [] } };
  answerRequests(answers);
  const ask = globalThis.fetch;
  let answer = () => {};
  globalThis.fetch = async (address, init) => {
    // Only the withdrawal waits; everything else passes straight on. The real resolver lands in
    // answer when that request starts, so calling it earlier would do nothing.
    if (init?.body && String(address).endsWith(pay)) await new Promise<void>((done) => (answer = done));
    return ask(address, init);
  };
  await openPage('distributeWithdraw');
  await act(async () => globalRouter.push('distributePayment'));
  await fireEvent.changeText(await screen.findByLabelText('提现金额'), '20');
  await press('提现');
  await fireEvent.changeText(await screen.findByLabelText('验证码'), '123456');
  await press('确定');
  await act(async () => globalRouter.goBack());
  // The sheet for the code is still on its way down.
  const sees = (amount: RegExp) => screen.findByText(amount, { includeHiddenElements: true });
  await sees(/^123/);
  // The new balance has to be in place before the answer is let go, since the refresh that follows
  // reads it: 12345 - 2000 = 10345, shown as 103.45.
  answers[balance] = { data: { ...summary, incarnate_income: 10_345 } };
  await act(async () => answer());
  await sees(/^103/);
});

test('an account is deleted with a code', async () => {
  globalStore.distributeStore.alipayId = 2;
  const bodies = await open('distributePayChoose');
  await press(/b\.cn/);
  expect(screen.queryByRole('button', { name: '使用支付宝' })).toBeNull();
  await press('删除支付宝');
  await fireEvent.changeText(await screen.findByLabelText('验证码'), '123456');
  await press('确定');
  expect(bodies(`${accounts}/2`)).toEqual([{ mobile: '13800000002', code: '123456' }]);
});

// The list is empty when the page opens and gets its record during the sending, so the record
// counts as new. 20 yuan are 2000 fen: a new record of 2000 proves the payment, one of 5000
// belongs to another withdrawal.
test.each([
  [2_000, true],
  [5_000, false],
])('a withdrawal of 20 whose answer is lost is no other one: %i fen', async (amount, isPaid) => {
  const records: object[] = [];
  await open('distributePayment', { [`${pay}L/list`]: { data: records } });
  jest.spyOn(DistributeApi, 'withdraw').mockImplementationOnce(async () => {
    records.push({ created_at: 1_800_000_000, amount });
    throw new NoAnswer('cut', 'no line');
  });
  // Full-width digits and the Chinese full stop have to arrive as 20. The store's setPrice
  // converts nothing, so the input has to.
  await fireEvent.changeText(await screen.findByLabelText('提现金额'), '２０。');
  await press('提现');
  await fireEvent.changeText(await screen.findByLabelText('验证码'), '123456');
  await press('确定');
  expect(show.mock.calls.flat().includes('提现成功')).toBe(isPaid);
});
