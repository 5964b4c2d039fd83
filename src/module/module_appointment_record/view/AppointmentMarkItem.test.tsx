/*
 * Renders the rating card with answered requests, presses and writes as a user would, and compares
 * what was sent and what is still shown. The cases cover a new rating, an earlier one, and an
 * order whose first sending fails.
 */
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { Provider } from '@common/ui';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AppointmentMarkItem } from './AppointmentMarkItem';

/**
 * Two tags, so that one chosen and none chosen give different tag_id values.
 */
const lesson = {
  id: 9,
  teacher_id: 4,
  teacher_name: '李老师',
  course_time: '10:00',
  tag: [
    { id: 3, title: '耐心' },
    { id: 12, title: '清楚' },
  ],
};
const draw = (props: ComponentProps<typeof AppointmentMarkItem>) =>
  render(<AppointmentMarkItem {...props} />, { wrapper: Provider });
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const write = (text: string) => fireEvent.changeText(screen.getByLabelText('评价内容'), text);

// Pressing no tag sends both ids, 3,12; one press on 清楚 sends 12; a second press takes it back,
// which again sends both.
test.each([
  [[], '3,12'],
  [['清楚'], '12'],
  [['清楚', '清楚'], '3,12'],
])('a lesson is rated with the pressed tags %j', async (tags, tag_id) => {
  const sent = answerRequests({ '*': {} });
  const onCallBack = jest.fn();
  await draw({ data: lesson, onCallBack });
  for (const tag of tags) await press(tag);
  await press('4星');
  await press('发布');
  // Without content the first press on 发布 must stop before a request.
  expect(sent).toEqual([]);
  await write('讲得很好');
  await press('发布');
  expect(sent.at(-1)?.body).toMatchObject({ teacher_id: 4, oto_course_id: 9, grade: 4, content: '讲得很好', tag_id });
  expect(onCallBack).toHaveBeenCalledTimes(1);
});

// The id 12 may come as a string, in a list, or beside 5, which is no tag of this lesson.
test.each(['12', [12], '12,5'])('an earlier rating with the tags %j can only be looked at', async (tag_id) => {
  await draw({ data: { ...lesson, is_comment: 7 }, res: { grade: 2, content: '还可以', tag_id } });
  expect(screen.getByLabelText('2星')).toBeOnTheScreen();
  expect(screen.getByDisplayValue('还可以')).toBeOnTheScreen();
  expect(screen.getAllByRole('button', { selected: true })).toHaveLength(1);
  expect(screen.getByRole('button', { name: '清楚' })).toBeSelected();
  expect(screen.queryByText('发布')).toBeNull();
});

test('what could not be sent is there again at the next try', async () => {
  const path = 'api/app/goods/comment';
  const answers: Answers = { [path]: { code: 201, msg: '稍后再试' }, 'api/app/myOrder/detail': {} };
  const sent = answerRequests(answers);
  const onCallBack = jest.fn();
  const order = { data: { id: '5,6', order_id: 5, order_number: '10000005' }, orderMark: true, onCallBack };
  const first = await draw(order);
  await press('4星');
  await write('纸张很好');
  await press('发布');
  expect(onCallBack).not.toHaveBeenCalled();
  // Unmounting removes the component's own state, so the next card can get stars and text from the
  // kept draft alone.
  await first.unmount();

  answers[path] = {};
  const second = await draw(order);
  await press('发布');
  expect(sent.at(-1)?.body).toEqual({ goods_id: '5,6', grade: 4, content: '纸张很好', order_num: '10000005' });
  expect(onCallBack).toHaveBeenCalledTimes(1);
  await second.unmount();
  await draw(order);
  // After the rating went through, the draft is gone and the field starts empty.
  expect(screen.getByLabelText('评价内容')).toHaveDisplayValue('');
});
