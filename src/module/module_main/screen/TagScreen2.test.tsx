/*
 * Goes from a course through both goal pages, and checks that saving waits for a complete choice
 * and then leads back to the course.
 */
import { openPage } from '@common/app/openPage';
import { answerRequests } from '@common/network/answerRequests';
import { Text } from '@common/ui';
import { act, fireEvent, screen } from '@testing-library/react-native';

const goal = (dict_code: string, dict_label: string) => ({ dict_code, dict_label });
const selectItems = [
  { type_info: { dict_id: 1, dict_name: '英语' }, children: [[goal('4', '四级'), goal('6', '六级')]] },
] as never;

test('whoever has chosen the goals is back where they were asked for', async () => {
  const sent = answerRequests({ 'api/app/userTag': { data: 1 }, '*': { data: [] } });
  await openPage('courseDetail', { id: 5 }, { courseDetail: <Text>四级冲刺班</Text> });
  await act(async () => globalRouter.push('tagScreen'));
  await act(async () => globalRouter.push('tagScreen2', { selectItems, defultData: [] }));
  // No goal of the only group is chosen yet, so save stops before its request and the page stays.
  await fireEvent.press(screen.getByText('选好啦'));
  expect(globalRouter.getCurrentRoute()?.name).toBe('tagScreen2');
  await fireEvent.press(screen.getByText('六级'));
  await fireEvent.press(screen.getByText('选好啦'));
  expect(globalRouter.getCurrentRoute()?.name).toBe('courseDetail');
  // A single body in the list shows that the first press sent none.
  expect(sent.flatMap(({ body }) => body ?? [])).toEqual([{ ids: '6' }]);
});
