import { openPage } from '@common/app/openPage';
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
