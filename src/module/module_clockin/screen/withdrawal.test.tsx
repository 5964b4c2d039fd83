/*
 * Plays the payout through the real pages and stores, with only the network answers and the toast
 * replaced. The first test walks from a missing account over bad amounts and a refused code to a
 * successful payout. The second cuts the connection after sending and checks that success is
 * reported only if the records hold the same amount.
 */
import { openPage } from '@common/app/openPage';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { NoAnswer } from '@common/network/failures';
import { Text } from '@common/ui';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ClockinApi } from '../api/ClockinApi';

const PATH = 'api/app/clockIn/withdrawal';
const showToast = jest.spyOn(globalThis, 'showToast').mockImplementation();
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);

test('a bonus is paid out to an account, once the code is right', async () => {
  // The test changes this object as it goes, so that later requests get other answers. A payout
  // answers 1 when accepted; the 0 here is a refusal.
  const answers: Answers = {
    [PATH]: { data: { reward_balance: 1250, info: [] } },
    [`${PATH}/account/list`]: { data: [] },
    [`${PATH}/account`]: {},
    [`${PATH}/true/7`]: { data: 0 },
  };
  const sent = answerRequests(answers);
  await openPage('myClockin', {}, { myClockin: <Text>我的打卡</Text> });
  await act(async () => globalRouter.push('clockinWithdraw'));
  await screen.findByText('请绑定支付宝账号');
  await press('提现');
  expect(showToast).toHaveBeenLastCalledWith('请先添加支付宝账号');

  await fireEvent.press(screen.getByText('请绑定支付宝账号'));
  await type('姓名', '林晓雨');
  await type('支付宝', 'lin@school.example');
  answers[`${PATH}/account/list`] = { data: [{ id: 7, name: '林晓雨', account: 'lin@school.example' }] };
  await press('确定');
  await screen.findByText('lin@school.example');
  expect(sent.find(({ path }) => path === `${PATH}/account`)?.body).toEqual({
    ...{ id: '', name: '林晓雨', account: 'lin@school.example' },
  });

  // 0.001 is positive but comes to 0.1 fen, which rounds to 0, so it is refused like the others.
  for (const nothing of ['abc', '0', '-5', '0.001']) {
    await type('提现金额', nothing);
    await press('提现');
    expect(showToast).toHaveBeenLastCalledWith('提现金额须大于0');
  }
  // The ideographic full stop has to arrive as a decimal point: 12.51 then exceeds 12.5. Left as
  // typed it would not be a number and would bring the other message.
  await type('提现金额', '12。51');
  await press('提现');
  expect(showToast).toHaveBeenLastCalledWith('提现金额不得大于12.5');
  await press('全部提现');
  await press('提现');
  const confirm = () => fireEvent.press(screen.getByText('确定'));
  const codes = () => sent.filter(({ path }) => path === `${PATH}/true/7`).map(({ body }) => body);
  // Confirming without a code sends nothing.
  await confirm();
  expect(codes()).toEqual([]);
  await type('验证码', '111111');
  await confirm();
  expect(showToast).toHaveBeenLastCalledWith('提现失败');
  // After a refusal the sheet is still open, with its field emptied for another code.
  expect(screen.getByLabelText('验证码')).toHaveProp('value', '');
  answers[`${PATH}/true/7`] = { data: 1 };
  await type('验证码', ' 333 333');
  await confirm();
  // The spaces typed in the second code are gone, and the refusal did not block the second
  // attempt.
  expect(codes()).toEqual(['111111', '333333'].map((code) => ({ drawal_price: '12.5', code })));
  expect([showToast.mock.lastCall, globalRouter.getCurrentRoute()?.name]).toEqual([['提现成功'], 'myClockin']);
});

test.each([
  [1250, true],
  [500, false],
])('a bonus of 12.5 whose answer is lost is no other one: %i fen', async (drawal_price, isPaid) => {
  // The spy is shared by all tests here and the check below looks through every call, so a success
  // toast from before must not count.
  showToast.mockClear();
  // The answer holds this very array; a record pushed later shows up when the store reads the
  // records again.
  const info: object[] = [];
  answerRequests({
    [PATH]: { data: { reward_balance: 1250, info } },
    [`${PATH}/account/list`]: { data: [{ id: 7, account: 'lin@school.example' }] },
  });
  // The record is written before the failure, as if the server had paid and only its reply was
  // lost. 12.5 yuan is 1250 fen, so the record of 1250 matches and the one of 500 does not.
  jest.spyOn(ClockinApi, 'submitWithdraw').mockImplementationOnce(async () => {
    info.push({ id: 1, drawal_price, drawal_type: 1 });
    throw new NoAnswer('cut', 'no line');
  });
  await openPage('clockinWithdraw');
  await screen.findByText('lin@school.example');
  await press('全部提现');
  await press('提现');
  await type('验证码', '123456');
  await fireEvent.press(screen.getByText('确定'));
  expect(showToast.mock.calls.flat().includes('提现成功')).toBe(isPaid);
});
