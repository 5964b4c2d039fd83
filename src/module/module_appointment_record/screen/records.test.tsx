import { openPage } from '@common/app/openPage';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { fireEvent, screen } from '@testing-library/react-native';

const lesson = { id: 9, teacher_id: 4, nickname: '李老师', course_time: '5月12日 19:00', chapter_time: 60 };
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const list = 'api/app/oto/myInviteCourse/index';
const info = 'api/app/oto/comment/info/9';

test('a lesson is cancelled once the school has asked and the student agreed, and every open tab knows it', async () => {
  const sent = answerRequests({
    [list]: { data: { list: [lesson] } },
    'api/app/oto/cancelInvite/9/1': { data: '开课前两小时内不退课时，确定取消吗？' },
    'api/app/oto/cancelInvite/9/0': {},
  });
  await openPage('appointmentRecordList');
  for (const name of ['已取消', '待上课']) await fireEvent.press(await screen.findByRole('tab', { name }));
  const cancel = async (answer: string) => {
    await press('取消约课');
    await screen.findByText('开课前两小时内不退课时，确定取消吗？');
    sent.length = 0;
    await press(answer);
    return sent.map(({ path }) => path);
  };
  expect(await cancel('取消')).toEqual([]);
  expect(await cancel('确定')).toEqual(['api/app/oto/cancelInvite/9/0', list, list]);
});

describe('a lesson that is over', () => {
  const open = async (is_comment: number) => {
    const answers: Answers = {
      [list]: { data: { list: [{ ...lesson, is_comment }] } },
      [info]: { data: { is_comment, tag: [{ id: 3, title: '耐心' }] } },
      'api/app/oto/comment/send': { data: { grade: 4, content: '讲得很好', tag_id: '3' } },
    };
    const sent = answerRequests(answers);
    await openPage('appointmentRecordList');
    await fireEvent.press(await screen.findByRole('tab', { name: '已上课' }));
    return sent;
  };

  test('is rated, and then listed anew', async () => {
    const sent = await open(0);
    await press('评价老师');
    await fireEvent.changeText(await screen.findByLabelText('评价内容'), '很耐心');
    sent.length = 0;
    await press('发布');
    expect(sent.map(({ path }) => path)).toEqual([info, 'api/app/oto/comment/send', list, list]);
    expect(sent[1].body).toMatchObject({ oto_course_id: 9, teacher_id: 4, content: '很耐心' });
  });

  test('shows the rating that it has', async () => {
    const sent = await open(7);
    await press('已评价');
    expect(await screen.findByDisplayValue('讲得很好')).toBeOnTheScreen();
    expect(screen.queryByText('发布')).toBeNull();
    expect(sent.at(-1)?.body).toEqual({ comment_id: 7, tag_id: '' });
  });
});
