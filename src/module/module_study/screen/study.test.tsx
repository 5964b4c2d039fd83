/*
 * Tests the course page and the list of courses through what a student sees and presses. Each test
 * opens a real route with `openPage`, while `answerRequests` replies in the school's place from
 * `answers` and records the requests in `sent`. A test changes an entry of `answers` to alter what
 * the next request gets, so the order of these changes and the presses matters. Toasts are caught
 * by a spy that the whole file shares.
 */
import { MainApi } from '@common/api/MainApi';
import { openPage } from '@common/app/openPage';
import { CourseTypeEnum as Type } from '@common/enum/CourseType';
import { UPDATE_COURSE_STUDY_DETAIL } from '@common/event/eventNames';
import { tellFrontPage } from '@common/ground/ground';
import { wait } from '@common/helper/value/wait';
import { recordHostCalls } from '@common/host/recordHostCalls';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { act, fireEvent, screen } from '@testing-library/react-native';

const course = {
  course_id: 5,
  title: '高等数学',
  course_type: Type.BIG_CLASS,
  section_num: 2,
  is_buy_order: 1,
  valid_status: 1,
  valid_end_time: '长期有效',
  my_study_status: 1,
};
const lesson = { course_type: Type.BIG_CLASS, play_type: 2, start_play: '1/1 19:00', end_play: '20:30' };
/**
 * Three teachers on the first lesson are one more than a row names; the second lesson carries a
 * file instead.
 */
const periods = [
  { ...lesson, id: 1, periods_title: '极限', teachers: ['李', '王', '张'].map((teacher_name) => ({ teacher_name })) },
  { ...lesson, id: 2, periods_title: '导数', datum: [{ datum_id: 7, file_name: '讲义.pdf' }] },
];

let answers: Answers;
let sent: ReturnType<typeof answerRequests>;
const showToast = jest.spyOn(globalThis, 'showToast').mockImplementation();

beforeEach(() => {
  recordHostCalls();
  globalStore.accountStore.isLogin = true;
  // Tests replace entries of this object, not the object itself, because `answerRequests` holds on
  // to the one it was given.
  answers = {
    'api/app/acu/isSigned': { data: true },
    'api/app/myStudy/course/5': { data: { course, periods, lastStudyChapterId: 1, cert: [] } },
    'api/app/course/limit/visit/5': { data: { limit: true } },
  };
  sent = answerRequests(answers);
  jest.spyOn(console, 'warn').mockImplementation();
});

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Counts by path alone, so a load and a change that share a path are added together.
 */
const count = (path: string) => sent.filter((request) => request.path === path).length;

test('the lessons show without the QR code and the exams, and tell why they do not play', async () => {
  await openPage('studyDetail', { course_id: 5, title: '高等数学' });
  // Of 李, 王 and 张 the first two are named and the third is covered by 等.
  expect(screen.getByText('李王 等')).toBeOnTheScreen();
  expect(screen.queryByText('学习群')).toBeNull();
  await fireEvent.press(await screen.findByText('导数'));
  // `limit: true` in the shared answers means that visits are restricted, hence this toast in
  // place of a playing lesson.
  expect(showToast).toHaveBeenLastCalledWith('您已被限制访问，请联系管理员');
});

test('chapters without titles can be opened, and stay so when the lessons load again', async () => {
  // Makes two chapters, each with one lesson and both with an empty title, so the title can
  // neither label them nor tell them apart; the page labels the first 第1章.
  const chapter = periods.map((row) => ({ title: '', child: [row] }));
  answers['api/app/myStudy/course/5'] = { data: { course, chapter } };
  await openPage('studyDetail', { course_id: 5 });
  expect(screen.queryByText('极限')).toBeNull();
  await press('第1章');
  expect(screen.getByText('极限')).toBeOnTheScreen();
  // The event makes the list load again, which brings new chapter data; the opened state has to
  // outlive it.
  await act(async () => UPDATE_COURSE_STUDY_DETAIL.sendEvent());
  expect(screen.getByText('极限')).toBeOnTheScreen();
});

test('hiding asks first, runs once for two presses, and turns the button around', async () => {
  answers['api/app/myStudy/course/5'] = { data: { course, periods } };
  await openPage('studyDetail', { course_id: 5 });
  await press('隐藏课程');
  await press('确定');
  const button = await screen.findByRole('button', { name: '取消隐藏' });
  // Hiding and loading use the same path, so the requests made so far are noted and the last check
  // looks only at what comes on top.
  const asked = count('api/app/myStudy/course/5');
  // Both calls use the handler of one render within a single `act`, so no redraw can come between
  // them to disable the button. The guard against a second run must therefore work without one.
  await act(async () => {
    button.props.onClick();
    button.props.onClick();
  });
  expect(await screen.findByRole('button', { name: '隐藏课程' })).toBeOnTheScreen();
  expect(count('api/app/myStudy/course/5')).toBe(asked + 1);
});

test('what the school refuses does not count as done, and the student learns why', async () => {
  const refused = { code: 203, msg: '课程已冻结' };
  // The same refusal serves twice: first the load fails and shows its reason with a retry button,
  // later the hiding fails and has to leave the button as it was.
  answers['api/app/myStudy/course/5'] = refused;
  await openPage('studyDetail', { course_id: 5 });
  expect(screen.getByText('课程已冻结')).toBeOnTheScreen();
  answers['api/app/myStudy/course/5'] = { data: { course, periods } };
  await press('重试');

  answers['api/app/myStudy/course/5'] = refused;
  await press('隐藏课程');
  await press('确定');
  expect(await screen.findByText('课程已冻结')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: '隐藏课程' })).toBeOnTheScreen();

  // Here the check before playing is itself refused. That must not pass for permission, so no code
  // for a room may be asked for.
  answers['api/app/course/limit/visit/5'] = refused;
  await fireEvent.press(screen.getByText('导数'));
  expect(count('api/app/appStudentRoomCode')).toBe(0);
});

test('an evaluation that fails keeps its text, and a saved one can only be read', async () => {
  await openPage('studyDetail', { course_id: 5 });
  await press('写评价');
  // Without stars nothing is sent. The count of 1 further down proves it, as it is taken after a
  // second press on the same button.
  await press('发布');
  expect(showToast).toHaveBeenLastCalledWith('请评分');
  await press('4星');
  // Exactly 200 characters already bring the notice, yet all of them stay in the field and are
  // sent later.
  await fireEvent.changeText(screen.getByLabelText('内容'), '好'.repeat(200));
  expect(showToast).toHaveBeenLastCalledWith('评论最多200字');
  answers['api/app/myStudy/comment'] = { code: 201, msg: '稍后再试' };
  await press('发布');
  expect(count('api/app/myStudy/comment')).toBe(1);
  // After the failed attempt the form is still open with its text, so the student can publish
  // again without typing.
  expect(screen.getByLabelText('内容')).toHaveProp('value', '好'.repeat(200));
  answers['api/app/myStudy/comment'] = { data: { id: 3 } };
  await press('发布');
  expect(sent.at(-1)?.body).toEqual({ grade: 4, content: '好'.repeat(200), course_id: 5, type: 1 });
  await fireEvent.press(await screen.findByRole('button', { name: '查看评价' }));
  expect(screen.queryByRole('button', { name: '发布' })).toBeNull();
});

test('a page that loads again says no second time why the last lesson does not go on', async () => {
  const expired = { ...course, course_type: Type.VIDEO_CLASS, valid_status: 2 };
  answers['api/app/myStudy/course/5'] = { data: { course: expired, periods, lastStudyChapterId: 1 } };
  // The last check compares the complete list of toasts, so calls left by earlier tests would
  // spoil it.
  showToast.mockClear();
  await openPage('studyDetail', { course_id: 5 });
  await act(async () => {
    // Coming to the front makes the page load again; the short wait gives that request time to be
    // answered.
    tellFrontPage();
    await wait(50);
  });
  // Without this check the test could pass merely because no second load took place.
  expect(count('api/app/myStudy/course/5')).toBe(2);
  expect(showToast.mock.calls).toEqual([['该课程已过期，无法继续学习']]);
});

test('a course says on opening why the school refuses to go on with the last lesson', async () => {
  const video = { ...course, course_type: Type.VIDEO_CLASS };
  // The lessons are made video lessons as well, not only the course, since each carries a
  // `course_type` of its own.
  const films = periods.map((row) => ({ ...row, course_type: Type.VIDEO_CLASS }));
  answers['api/app/myStudy/course/5'] = { data: { course: video, periods: films, lastStudyChapterId: 1 } };
  answers['api/app/course/limit/visit/5'] = { code: 201, msg: '请先完成实名认证' };
  // Nothing else that is asked on the way may speak up for it.
  jest.spyOn(MainApi, 'getUserHasApply').mockReturnValueOnce(new Promise(() => {}));
  await openPage('studyDetail', { course_id: 5 });
  expect(await screen.findByText('请先完成实名认证')).toBeOnTheScreen();
});

test('certificates are congratulated on one after the other', async () => {
  // The clock is replaced before the page opens, so that the timers it starts are already under
  // the test's control.
  jest.useFakeTimers();
  const cert = ['甲', '乙'].map((cert_name) => ({ cert_name, cert_url: 'certificate.png' }));
  answers['api/app/myStudy/course/5'] = { data: { course, periods, cert } };
  await openPage('studyDetail', { course_id: 5 });
  const shown = () => ['甲', '乙'].filter((name) => screen.queryByText(name));
  // The last certificate of the list is seen first, and 甲 has to wait until 乙 is closed.
  expect(shown()).toEqual(['乙']);
  await fireEvent.press(screen.getAllByRole('button', { name: '关闭' }).at(-1) as never);
  const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
  // After 300 and 900 milliseconds, 1200 in all, nothing is shown; 200 more bring 甲. Separate
  // steps let React redraw in between, so a timer started by one step can run in the next.
  await pass(300);
  await pass(900);
  expect(shown()).toEqual([]);
  await pass(200);
  expect(shown()).toEqual(['甲']);
  jest.useRealTimers();
});

test('my courses have a tab for each type that there are courses of', async () => {
  // The type with `num` 0 must get no tab, which the search for 点播课 checks.
  const typeNum = [
    { type: 2, name: '大班课', num: 1 },
    { type: 5, name: '点播课', num: 0 },
  ];
  answers['api/app/myStudy/5'] = { data: { typeNum } };
  answers['api/app/myStudy/2'] = { data: { courseList: [{ ...course, is_top: '1', today_course_num: 1 }] } };
  // Type 1 opens the hidden courses, hence the title 已隐藏课程 and a button that undoes the hiding.
  await openPage('study', { type: 1 });
  for (const text of ['已隐藏课程', '大班课', '高等数学', '已置顶', '今日有课/正在上课']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  expect(screen.queryByText('点播课')).toBeNull();
  await press('取消隐藏');
  answers['api/app/myStudy/course/5'] = {};
  // Set before the confirmation, because the page asks for its tabs again right after the change;
  // without any tab it shows the empty state.
  answers['api/app/myStudy/5'] = { data: { typeNum: [] } };
  await press('确定');
  expect(await screen.findByText('暂无数据')).toBeOnTheScreen();
});

test('the video courses that came with the tabs are not asked for again', async () => {
  const typeNum = [{ type: Type.VIDEO_CLASS, name: '点播课', num: 1 }];
  // This one answer holds both the tabs and the courses of the video type, so the tab can fill its
  // list without asking.
  answers['api/app/myStudy/5'] = { data: { typeNum, courseList: [course] } };
  await openPage('study');
  expect(await screen.findByText('高等数学')).toBeOnTheScreen();
  // A count of 2 would mean that the tab had asked for its courses although they were there.
  expect(count('api/app/myStudy/5')).toBe(1);
});
