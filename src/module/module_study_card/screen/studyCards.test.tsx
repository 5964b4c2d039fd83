/*
 * Runs the two study card pages against faked replies, from the list through the exchange form.
 * `open` prepares the replies, opens the list and pushes the form with a card filled in; it
 * returns the log of sent requests that the tests compare. The cases cover a card redeemed at
 * once, one that needs an address, and one without a password.
 */
import { openPage } from '@common/app/openPage';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { act, fireEvent, screen } from '@testing-library/react-native';

/**
 * The number and password are escaped as path segments: 'A/1' becomes `A%2F1` and 'x y' becomes
 * `x%20y`, so the slash does not split the path.
 */
const check = 'api/app/check/course/A%2F1/x%20y';
const redeem = 'api/app/checkout/studyCard';
const address = { id: 7, user_name: '林晓雨', is_default: 1 };
const card = { card_number: 'A/1', card_pwd: 'x y' };
/**
 * Takes the last button of that name, because the address sheet over the form has one with the
 * same label.
 */
const press = async (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1) as any);

async function open(answers: Answers) {
  // `Object.assign` changes `answers` itself, so a test can replace a reply after the pages are
  // open.
  const sent = answerRequests(
    Object.assign(answers, { 'api/app/myStudy': { data: [] }, 'api/app/address': { data: [address] } }),
  );
  await openPage('studyCardList');
  expect(await screen.findByText('暂无兑换记录')).toBeOnTheScreen();
  await act(async () => globalRouter.push('studyCardExchange', { card: 'A/1', psw: 'x y' }));
  return sent;
}

test('a card is redeemed by one press, once, and the list shows it', async () => {
  const answers: Answers = { [check]: { data: { status: 1 } }, [redeem]: {} };
  const sent = await open(answers);
  // Set after opening, so the new record can appear only if the list is fetched again.
  answers['api/app/myStudy'] = { data: [{ used_at: 0, card_number: 'A/1', title: '高等数学' }] };
  sent.length = 0;
  const button = screen.getAllByRole('button', { name: '立即兑换' })[0];
  // Both presses fall within one `act`, before the button can be drawn as busy; the store itself
  // has to drop the second.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  // Keeps just the requests with a body, which leaves out the check and the reload of the list.
  expect(sent.flatMap(({ path, body }) => (body ? [[path, body]] : []))).toEqual([[redeem, card]]);
  expect(await screen.findByText('商品内容：高等数学')).toBeOnTheScreen();
  expect(globalRouter.getCurrentRoute()?.name).toBe('studyCardList');
});

test('a card that comes with books asks where to send them', async () => {
  const sent = await open({ [check]: { data: { status: 2 } }, [redeem]: { code: 201, msg: '该学习卡已被使用' } });
  await press('立即兑换');
  await screen.findByText('林晓雨');
  await press('立即兑换');
  expect(sent.at(-1)).toMatchObject({ path: redeem, body: { ...card, address_id: 7 } });
  // The refusal, code 201, leaves the user on the form.
  expect(globalRouter.getCurrentRoute()?.name).toBe('studyCardExchange');
});

test('a card without a password is not sent', async () => {
  const sent = await open({});
  sent.length = 0;
  await fireEvent.changeText(screen.getByLabelText('请输入学习卡密码'), '');
  await press('立即兑换');
  expect(sent).toEqual([]);
  expect(screen.getByText('请输入学习卡密码')).toBeOnTheScreen();
});
