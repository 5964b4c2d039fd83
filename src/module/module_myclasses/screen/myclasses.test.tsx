/*
 * Opens the class pages through the real router and answers their requests from a table of paths.
 * A test changes `answers` before the step that sends the request, then checks what is on the
 * screen, which page is in front and what was `sent`. Login, the notice of a closed school and the
 * table are set anew before each test.
 */
import { openPage } from '@common/app/openPage';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { Text } from '@common/ui';
import { act, fireEvent, screen } from '@testing-library/react-native';

/**
 * The least that the tests need of a class; they spread it and add the fields in question.
 */
const own = { id: 1, class_name: '考研数学暑期强化班', head_teacher_name: '李明远', course_num: 2 };
/**
 * A bare page to lie beneath the tested one, so that going back has somewhere to lead.
 */
const home = <Text>首页</Text>;

let answers: Answers;
let sent: ReturnType<typeof answerRequests>;

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  globalStore.accountStore.isLogin = true;
  // The store is global and one test below closes the school, so the flag is put back each time.
  globalStore.campusStore.isClosedShown = false;
  answers = {
    'api/app/user/class/1': { data: own },
    'api/app/announcement/list': { data: { list: [{ title: '周六开班会', content: '', created_at: 1 }] } },
    'api/app/user/classCalendar/*': { data: [] },
    'api/app/user/classCourse/*': { data: [] },
  };
  // The table is handed over once; later changes to the same object still count, which the tests
  // rely on.
  sent = answerRequests(answers);
});

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const front = () => globalRouter.getCurrentRoute()?.name;

test.each([
  ['without more', {}, 0, ['班级课程', '班级作业', '班级课件']],
  [
    'with a chat and a community',
    { qrcode_url: 'a.png' },
    1,
    ['班级课程', '班级作业', '班级课件', '班级圈子', '班级群'],
  ],
])('what a class %s offers', async (_, fields, switch_community_module, tiles) => {
  answers['api/app/user/class/1'] = { data: { ...own, ...fields } };
  globalStore.configStore.configs = { project_common_setting: { switch_community_module } as object };
  await openPage('myClassDetail', { id: 1 });
  // Waiting for the announcement shows that the page has loaded; otherwise a missing tile could
  // merely be one that is not there yet.
  expect(await screen.findByText('周六开班会')).toBeOnTheScreen();
  const all = ['班级课程', '班级作业', '班级课件', '班级圈子', '班级群'];
  // The filter keeps the order of `all`, so this checks which tiles exist and not how they are
  // arranged.
  expect(all.filter((name) => screen.queryByRole('button', { name }))).toEqual(tiles);
});

test('a class that was withdrawn leads back', async () => {
  // Both fields are needed for a class to count as withdrawn.
  answers['api/app/user/class/1'] = { data: { ...own, is_go_to_study: 2, status: 2 } };
  await openPage('home', {}, { home });
  await act(async () => globalRouter.push('myClassDetail', { id: 1 }));
  expect(await screen.findByText(/班级已下架无法继续学习/)).toBeOnTheScreen();
  expect(front()).toBe('home');
});

test('leave is asked for once, and again after a refusal with the same words', async () => {
  const lesson = { class_id: 1, course_id: 5, course_periods_id: 51, course_title: '高数', period_title: '极限' };
  await openPage('home', {}, { home });
  await act(async () => globalRouter.push('classLeave', { ...lesson, is_approve: 1 }));
  expect(screen.getByText('请假需要班主任审核，确定请假吗？')).toBeOnTheScreen();
  await press('提交');
  // The first press had no reason to send, so not one request may have gone out.
  expect(sent).toEqual([]);
  await fireEvent.changeText(screen.getByLabelText('请输入请假原因'), '感冒');
  // A refusal has to leave the page open with its text, as the next press sends the same words
  // without typing them again.
  answers['api/app/leave'] = { code: 201, msg: '稍后再试' };
  await press('提交');
  expect(front()).toBe('classLeave');
  answers['api/app/leave'] = {};
  // The button is looked up once and its handler called twice within one `act`, so the second
  // press comes before the page can redraw it as busy.
  const button = screen.getByRole('button', { name: '提交' });
  await act(async () => {
    button.props.onClick();
    button.props.onClick();
  });
  expect(front()).toBe('home');
  // One entry is the refused request and one the double press; a third would mean that both
  // presses got through. Requests without a reason drop out.
  expect(sent.flatMap(({ body }) => body?.leave_cause ?? [])).toEqual(['感冒', '感冒']);
});

test('a school that closes meanwhile takes no request for leave', async () => {
  answers['api/app/leave'] = { code: 205, msg: '校区已停用', data: null };
  await openPage('home', {}, { home });
  // The class alone is enough here: `send` puts 0 for the ids that are missing.
  await act(async () => globalRouter.push('classLeave', { class_id: 1 } as never));
  await fireEvent.changeText(screen.getByLabelText('请输入请假原因'), '感冒');
  await press('提交');
  expect(screen.getByText('校区已停用')).toBeOnTheScreen();
  expect(screen.queryByText('请假申请提交成功')).toBeNull();
  expect(front()).toBe('classLeave');
});

test('a meeting can be entered before it begins, and watched again where it was recorded', async () => {
  const meeting = { start_time: 1, end_time: 2, teacher_name: '李明远' };
  // The first tab asks for status 2, so this is the list in front. It shows what it gets, whatever
  // `live_status` the meetings have.
  answers['api/app/user/classMeeting/1/2'] = {
    data: [
      { ...meeting, id: 4, meeting_name: '开班仪式', live_status: 3, qvn_encode_status: 0 },
      { ...meeting, id: 5, meeting_name: '考前动员', live_status: 1 },
    ],
  };
  await openPage('myClassMeeting', { classId: 1 });
  // The finished meeting has no recording, so pressing it must not ask for a room.
  await fireEvent.press(await screen.findByText('暂无回放'));
  // The words are also the title of a tab; the last match is the one in the list.
  await fireEvent.press(screen.getAllByText('未开始').at(-1) as never);
  const rooms = sent.filter(({ path }) => path === 'api/app/appStudentRoomCode');
  // Just one room was asked for: the first 5 is the type, the second the id of the meeting still
  // to come.
  expect(rooms.map(({ body }) => [body.type, body.meeting_id])).toEqual([[5, 5]]);
});
