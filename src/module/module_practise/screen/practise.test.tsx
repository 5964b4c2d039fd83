import { openPage } from '@common/app/openPage';
import { noteChange } from '@common/ground/ground';
import { wait } from '@common/helper/wait';
import { answerRequests } from '@common/network/answerRequests';
import { NoAnswer } from '@common/network/failures';
import { Text } from '@common/ui';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { PractiseApi } from '../api/PractiseApi';

test('a random run whose answer is missing keeps nobody from other practice', async () => {
  globalStore.accountStore.loginSuccess('demo-1', 1, false);
  answerRequests({ '*': { data: [] } });
  jest.spyOn(PractiseApi, 'getReport').mockRejectedValue(new NoAnswer('cut', 'no line'));
  await openPage('practise', {}, { practiseMistake: <Text>错题</Text> });
  const tile = await screen.findByRole('button', { name: '随机练习' });
  await act(async () => tile.props.onClick());
  await fireEvent.press(screen.getByRole('button', { name: '错题集' }));
  expect(screen.getByText('错题')).toBeOnTheScreen();
});

test.each([
  ['practiseSpecial', { id: 1 }],
  ['practisePaperInfo', { package_id: 1, exam_id: 1 }],
] as const)('news that comes while a run begins has %s begin no second one', async (name, params) => {
  answerRequests({ 'api/app/practice/scantron': { code: 201, msg: '' }, '*': { data: [] } });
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
    noteChange(true);
    await wait(50);
  });
  await act(async () => answer(71));
  expect(begin).toHaveBeenCalledTimes(1);
});
