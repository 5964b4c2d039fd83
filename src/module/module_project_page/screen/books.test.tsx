/*
 * Opens `bookPage` with prepared answers and follows its two ways to a course: with `clouseType` 1
 * a card number and password are redeemed, with 3 a course is ordered or, if already bought,
 * opened for study. `open` logs the user in, opens the page and hands back the list of requests
 * sent. Some tests change their `answers` object while the page is open, so that the next request
 * ends differently.
 */
import { openPage } from '@common/app/openPage';
import { LoginEvent } from '@common/event/eventNames';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { StorageHelper } from '@common/storage/StorageHelper';
import { Text } from '@common/ui';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

const redeem = 'api/app/checkout/studyCard';
const course = (id: number) => `api/app/courseInfo/basis_id=${id}`;

/**
 * The login and the answers are set before the page opens, since it may ask for data at once.
 * Waiting for the group button keeps a test from pressing before the page is drawn.
 */
async function open(clouseType: number, answers: Answers) {
  globalStore.accountStore.isLogin = true;
  const sent = answerRequests(answers);
  await openPage('bookPage', { clouseType }, { payConfirm: <Text>确认订单</Text>, studyDetail: <Text>学习</Text> });
  await screen.findByLabelText('加入学习群');
  return sent;
}
/** Screen readers stay with the modal that is open below a message. */
const hidden = { includeHiddenElements: true };
/**
 * Where a label occurs more than once, the last one in the tree is pressed.
 */
const press = async (name: string) => fireEvent.press(screen.getAllByLabelText(name).at(-1) as any);

test('the card in a book gives its course once', async () => {
  const answers: Answers = { [redeem]: { code: 203, msg: '卡号或密码错误' }, 'api/app/myStudy': { data: [] } };
  const sent = await open(1, answers);
  await press('领取课程');
  await press('立即领取');
  expect(await screen.findByText('请输入正确的卡号密码！', hidden)).toBeOnTheScreen();
  // The blanks around both values are intended: the bodies expected below are trimmed.
  await fireEvent.changeText(screen.getByLabelText('请输入卡号'), ' 10420');
  await fireEvent.changeText(screen.getByLabelText('请输入密码'), 'abc123 ');
  await press('立即领取');
  expect(await screen.findByText('卡号或密码错误', hidden)).toBeOnTheScreen();
  answers[redeem] = {};
  await press('立即领取');
  // Three presses, but two requests: the one with empty fields was stopped on the page. Equal
  // bodies show that a refusal leaves the fields filled.
  expect(sent.filter(({ path }) => path === redeem).map(({ body }) => body)).toEqual(
    Array(2).fill({ card_number: '10420', card_pwd: 'abc123' }),
  );
  expect(globalRouter.getCurrentRoute()).toMatchObject({ name: 'bookPageSuccess', params: { course_id: 420 } });
  // The form is gone from the history, so a redeemed card can't be sent again by going back.
  expect(globalRouter.canGoBack()).toBe(false);
});

test('a card that was being redeemed as the page was loaded anew is told as done, and its sheet closes', async () => {
  const { accountStore, campusStore } = globalStore;
  // Notes an attempt with card 10420 and no cards before it. `myStudy` now lists that card, which
  // is how the page can tell that the attempt succeeded.
  const end = { sent: '10420', before: [], until: Date.now() };
  StorageHelper.save(`open_end/${accountStore.user_id}/${campusStore.getSchoolId()}/study_card`, end);
  await open(1, { 'api/app/myStudy': { data: [{ card_number: '10420' }] } });
  await press('领取课程');
  expect(await screen.findByText('上次的提交已经成功', hidden)).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByLabelText('请输入卡号', hidden)).toBeNull());
});

test('the course of another book is ordered, unless the user has it', async () => {
  // Without `is_buy` the course counts as not owned, and its `course_type` 5 becomes the `type` of
  // the order.
  await open(3, { [course(450)]: { data: { info: { id: 7, course_type: 5 } } } });
  await press('领取课程');
  expect(globalRouter.getCurrentRoute()).toMatchObject({ name: 'payConfirm', params: { id: 7, type: 5 } });
  await open(3, { [course(450)]: { data: { info: { id: 7, is_buy: 1 } } } });
  await press('去学习');
  expect(globalRouter.getCurrentRoute()).toMatchObject({ name: 'studyDetail', params: { course_id: 450 } });
});

test('a course that did not load is not ordered', async () => {
  await open(3, {});
  await press('领取课程');
  expect(globalRouter.getCurrentRoute()?.name).toBe('bookPage');
  expect(await screen.findByText(/请刷新页面/, hidden)).toBeOnTheScreen();
});

test('nobody is asked for his goals while he types a card', async () => {
  const answers: Answers = {};
  const sent = await open(1, answers);
  await press('领取课程');
  // Whoever logs in is asked a second later, and by now the card is there.
  answers['api/app/userTag'] = { data: [] };
  // Emptied in place, because `answerRequests` goes on filling this very array. Whatever it holds
  // afterwards was sent after this point.
  sent.length = 0;
  await act(async () => LoginEvent.HomeLoginSuccess.sendEvent());
  await waitFor(() => expect(sent.map(({ path }) => path)).toContain('api/app/userTag'));
  // Gives the answer time to be handled; otherwise the question might be missing only because the
  // test looked too early.
  await new Promise(setImmediate);
  expect(screen.queryByText('您的备考意向还未完善')).toBeNull();
  await press('关闭');
  expect(await screen.findByText('您的备考意向还未完善')).toBeOnTheScreen();
});
