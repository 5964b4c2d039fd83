/*
 * Checks what a screen reader is told during a run, and that trouble or news while a run begins
 * does no harm. The first two tests let the demo school answer fetch and count accessibility
 * events and announcements. The other two replace getReport, to make it fail or to hold its answer
 * back.
 */
import { openPage } from '@common/app/openPage';
import { tellFrontPage } from '@common/ground/ground';
import { wait } from '@common/helper/value/wait';
import { answerRequests } from '@common/network/answerRequests';
import { NoAnswer } from '@common/network/failures';
import { Text } from '@common/ui';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { school } from '../../../../demo/school';
import { PractiseApi } from '../api/PractiseApi';

test('after an answer a phone reads the next question, and after a press on 下一题 only which one it is', async () => {
  // Requests go to the demo school in place of the network, so the run has real questions to move
  // through.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => school.request(String(address), init));
  globalStore.accountStore.loginSuccess('demo-1', 1, false);
  await openPage('practiseSpecial', { id: 111 });
  await fireEvent.press(await screen.findByRole('radio', { name: /^A / }));
  await screen.findByLabelText(/^第2题 /);
  // Answering moves on to question 2 and sends one event, with no announcement besides.
  expect(AccessibilityInfo.sendAccessibilityEvent).toHaveBeenCalledTimes(1);
  expect(AccessibilityInfo.announceForAccessibilityWithOptions).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByRole('button', { name: '下一题' }));
  await screen.findByLabelText(/^第3题 /);
  // The count stays at 1 after 下一题: that step is told by a queued announcement of the number and
  // type.
  expect(AccessibilityInfo.sendAccessibilityEvent).toHaveBeenCalledTimes(1);
  expect(AccessibilityInfo.announceForAccessibilityWithOptions).toHaveBeenCalledWith('第3题 判断', { queue: true });
});

test('in practice mode a phone reads whether the answer was right, and after a jump only the question that comes', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => school.request(String(address), init));
  globalStore.accountStore.loginSuccess('demo-1', 1, false);
  await openPage('practiseSpecial', { id: 132 });
  const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
  // mockClear returns the mock itself, so read counts from here on.
  const read = jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mockClear();
  await press('答题卡');
  // Cleared again, so that what opening the answer card sent is not counted with the jump.
  read.mockClear();
  await press(/^第2题/);
  await screen.findByText('《红楼梦》的作者是（　）');
  expect(read).toHaveBeenCalledTimes(1);
  await press('设置');
  await press('练习模式');
  await fireEvent.press(await screen.findByRole('radio', { name: /^B / }));
  await screen.findByLabelText('回答错误');
  // The second event belongs to the verdict on the answer; the jump sent the first.
  expect(read).toHaveBeenCalledTimes(2);
});

test('a random run whose answer is missing keeps nobody from other practice', async () => {
  globalStore.accountStore.loginSuccess('demo-1', 1, false);
  answerRequests({ '*': { data: [] } });
  jest.spyOn(PractiseApi, 'getReport').mockRejectedValue(new NoAnswer('cut', 'no line'));
  await openPage('practise', {}, { practiseMistake: <Text>错题</Text> });
  const tile = await screen.findByRole('button', { name: '随机练习' });
  // The handler is called directly, and act waits until the failed begin has been dealt with.
  await act(async () => tile.props.onClick());
  await fireEvent.press(screen.getByRole('button', { name: '错题集' }));
  expect(screen.getByText('错题')).toBeOnTheScreen();
});

test.each([
  ['practiseSpecial', { id: 1 }],
  ['practisePaperInfo', { package_id: 1, exam_id: 1 }],
] as const)('news that comes while a run begins has %s begin no second one', async (name, params) => {
  answerRequests({ 'api/app/practice/scantron': { code: 201, msg: '' }, '*': { data: [] } });
  // A placeholder until the promise below is made. Its executor runs at once, so answer is the
  // real resolve before the page opens.
  let answer = (_: number) => {};
  const begin = jest
    .spyOn(PractiseApi, 'getReport')
    .mockClear()
    .mockReturnValue(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
  await openPage(name, params, {});
  await act(async () => {
    // The news arrives while getReport is still pending, and the 50 ms leave time for a second
    // begin to show itself.
    tellFrontPage();
    await wait(50);
  });
  // Released last, so the first begin was unanswered throughout the news.
  await act(async () => answer(71));
  expect(begin).toHaveBeenCalledTimes(1);
});
