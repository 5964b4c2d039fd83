/*
 * Tests the booking pages from the outside: each test opens a route with prepared answers, presses
 * what a user would see, and checks the texts, the toasts and the requests that were sent. The
 * clock, the login and the school's switches are set before each test. A test that needs other
 * switches has to set them before it opens its page.
 */
import { openPage } from '@common/app/openPage';
import { goAbroad } from '@common/helper/value/goAbroad';
import { type Answers, answerRequests, type SentRequest } from '@common/network/answerRequests';
import { Text } from '@common/ui';
import { act, fireEvent, screen } from '@testing-library/react-native';

/** A Wednesday. */
const noon = new Date(2021, 4, 12, 12).getTime();
/**
 * findByRole waits for the button, so a press can directly follow a step that loads something.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * The whole path must match, which keeps api/app/inviteTeacher/extra out when
 * api/app/inviteTeacher is asked for.
 */
const to = (path: string) => (request: SentRequest) => request.path === path;
/**
 * Sets grade and classification together. There is none for the subject, which is asked for either
 * way.
 */
const switches = (on: 0 | 1) => {
  const project_common_setting = { switch_sch_attr_grade: on, switch_sch_attr_classify: on };
  globalStore.configStore.configs = { project_common_setting } as never;
};

/**
 * Kept in a variable so that the tests can read which toasts were asked for, while none is really
 * shown.
 */
let showToast: jest.SpyInstance;

// The spies have to be set again for each test, because afterEach restores them all.
beforeEach(() => {
  // Fixes what Date.now returns; dates built from explicit parts, as below, are not affected.
  jest.spyOn(Date, 'now').mockReturnValue(noon);
  goAbroad();
  showToast = jest.spyOn(globalThis, 'showToast').mockImplementation();
  globalStore.accountStore.setLoginStatus(true);
  switches(1);
});

afterEach(() => jest.restoreAllMocks());

test('a confirmed choice of teachers is one for today, in seconds', async () => {
  const sent = answerRequests({
    'api/app/inviteTeacher/extra': { data: { subjects: [{ id: 3, sub_name: '数学' }] } },
    '*': { data: { list: [{ teacher_id: 4, teacher_name: '李老师', introduction: '博士\n十年教龄' }] } },
  });
  await openPage('periodAppointment');
  // The row shows the first line of the introduction and drops the second, so 博士\n十年教龄 becomes
  // 博士....
  expect(await screen.findByText('博士...')).toBeOnTheScreen();
  await press('筛选');
  await press('数学');
  await press('确定');
  // The first request is made as the page opens, with nothing chosen, and the second after the
  // confirmation.
  const [first, second] = sent
    .filter(to('api/app/inviteTeacher'))
    .map(({ address }) => Object.fromEntries(new URLSearchParams(address.split('?')[1])));
  // toEqual compares the whole query, so a parameter that is added to the request has to be added
  // here too.
  const anybody = { limit: '20', page: '1', teacher_name: '', grade_id: '', course_classify_id: '' };
  expect(first).toEqual({ ...anybody, subjects_id: '', start_time: '', end_time: '' });
  // The store counts from midnight at +08:00, so this local midnight must be the same moment.
  // Adding 86,399 seconds gives 23:59:59 of that day.
  const start = new Date(2021, 4, 12).getTime() / 1000;
  const day = { start_time: String(start), end_time: String(start + 86_399) };
  expect(second).toEqual({ ...anybody, ...day, subjects_id: '3' });
});

/**
 * Two grades show how names are joined, and the first entry of each list is what a wheel gives
 * when it is confirmed without being turned.
 */
const teacher = {
  teacher_id: 4,
  teacher_name: '李老师',
  section_price: 2,
  grade: [
    { id: 1, name: '初中' },
    { id: 2, name: '高中' },
  ],
  course_classify: [{ id: 5, name: '同步' }],
  subjects: [{ id: 8, name: '数学' }],
};

/**
 * Free unless state says otherwise: it is spread last and so replaces the user_id of 0.
 */
const lesson = (id: number, timetable_id: number, state = {}) => ({
  id,
  teacher_id: 4,
  start_play_date: '2021-05-12',
  timetable_id,
  user_id: 0,
  ...state,
});

test("the teacher's week lists the lessons of a day as they follow, with what can be done", async () => {
  // Makes the user number 7, so the lessons below with that user_id are the student's own.
  globalStore.accountStore.setUserInfo({ ...globalStore.accountStore.userInfo, id: 7 });
  // The parts of the day run from 6 down to 2 while the lessons come the other way, which shows
  // that course_time sets the order. Lesson 1 is both expired and the user's own, and counts as
  // expired. Lesson 6 belongs to part 99, which is not in course_time, so it must not appear.
  const week = {
    date: ['2021-05-10', '2021-05-11', '2021-05-12', '2021-05-13', '2021-05-14', '2021-05-15', '2021-05-16'],
    course_time: [6, 5, 4, 3, 2].map((id) => ({ id, time_name: `第${id}节` })),
    invite_course: [
      lesson(1, 2, { is_expired: 1, user_id: 7 }),
      lesson(2, 3),
      lesson(3, 4, { user_id: 7 }),
      lesson(4, 5, { user_id: 8 }),
      lesson(5, 6, { confirm_at: 1 }),
      lesson(6, 99),
    ],
  };
  const sent = answerRequests({
    'api/app/teacher/4': { data: { inviteTeacher: teacher } },
    'api/app/inviteTeacher/getInviteCourseList': { data: week },
  });
  await openPage('PeriodsTeacherDetail', { teacher_id: 4 });
  await screen.findByText('第6节');
  // The children of a text may be one string or several pieces, so they are flattened and joined
  // before the comparison.
  const rows = screen
    .getAllByText(/^第|^约满|^已预约|^立即预约|^过期/)
    .map(({ props }) => [props.children].flat().join(''));
  expect(rows).toEqual(['第6节', '约满', '第5节', '约满', '第4节', '已预约', '第3节', '立即预约', '第2节', '过期']);
  expect(screen.getByText('年级：初中/高中')).toBeOnTheScreen();

  // Opening the page asks for week 0; the arrows then lead to -1, -2 and -1, and the link back to
  // today gives 0 again.
  for (const arrow of ['上一周', '上一周', '下一周']) await press(arrow);
  await press('返回今天');
  const weeks = sent
    .filter(to('api/app/inviteTeacher/getInviteCourseList'))
    .map(({ address }) => new URLSearchParams(address.split('?')[1]).get('week'));
  expect(weeks).toEqual(['0', '-1', '-2', '-1', '0']);
});

describe('a booking', () => {
  // The route carries seconds, not milliseconds, so 3600 more makes a lesson of one hour, shown as
  // 12:00-13:00.
  const start = noon / 1000;
  const params = {
    invite_course_id: 9,
    teacher_id: 4,
    section_price: 2,
    type: 1,
    start_play: start,
    end_play: start + 3600,
  };
  // The given answers are spread last, so a test can replace the empty timetable as well as add a
  // reply to the booking. The success page is replaced by a plain text.
  const open = async (answers: Answers = {}) => {
    const sent = answerRequests({
      'api/app/teacher/4': { data: { inviteTeacher: teacher } },
      'api/app/inviteTeacher/getInviteCourseList': { data: {} },
      ...answers,
    });
    await openPage('periodsClassAction', params, { appointSuccess: <Text>预约成功</Text> });
    expect(await screen.findByText('2021/05/12 12:00-13:00')).toBeOnTheScreen();
    return sent;
  };
  const path = 'api/app/inviteTeacher/inviteTeacherCourse';

  test('needs every choice that the school uses, and says why it is refused', async () => {
    const answers: Answers = { [path]: { data: { error: '课时不足' } } };
    const sent = await open(answers);
    // Each press of 确定 must name the first choice still missing, in the order of the rows.
    // Confirming an unturned wheel then fills it, which gives the ids 1, 5 and 8 in the body
    // below.
    for (const [row, hint] of Object.entries({ 年级: '请选择年级', 教学分类: '请选择分类', 科目: '请选择科目' })) {
      await press('确定');
      expect(showToast).toHaveBeenLastCalledWith(hint);
      await fireEvent.press(screen.getByText(row));
      await press('确认');
    }
    // None of the three incomplete attempts may have reached the school.
    expect(sent.filter(to(path))).toEqual([]);
    await press('确定');
    expect(await screen.findByText('课时不足')).toBeOnTheScreen();
    const body = { invite_course_id: 9, teacher_id: 4, grade_id: 1, course_classify_id: 5, subject_id: 8 };
    expect(sent.filter(to(path)).map((request) => request.body)).toEqual([body]);
  });

  test('that the student has made on another device is not called taken', async () => {
    switches(0);
    // The timetable already gives lesson 9 to this user, so the refusal must end on the success
    // page and not as a warning.
    const own = { data: { invite_course: [{ id: 9, user_id: globalStore.accountStore.user_id }] } };
    await open({ [path]: { data: { error: '该时段已被预约' } }, 'api/app/inviteTeacher/getInviteCourseList': own });
    await fireEvent.press(screen.getByText('科目'));
    await press('确认');
    await press('确定');
    expect(await screen.findByText('预约成功')).toBeOnTheScreen();
    expect(showToast).toHaveBeenLastCalledWith('您已预约该时段');
  });

  test('leaves out what the school does not use, and is sent once by two presses', async () => {
    switches(0);
    const sent = await open({ [path]: { data: {} } });
    expect(screen.queryByText('年级')).toBeNull();
    await fireEvent.press(screen.getByText('科目'));
    await press('确认');
    const confirm = await screen.findByRole('button', { name: '确定' });
    // Both presses are made without waiting in between, so the second comes before the first has
    // been answered.
    await act(async () => {
      fireEvent.press(confirm);
      fireEvent.press(confirm);
    });
    expect(await screen.findByText('预约成功')).toBeOnTheScreen();
    const body = { invite_course_id: 9, teacher_id: 4, grade_id: null, course_classify_id: '', subject_id: 8 };
    expect(sent.filter(to(path)).map((request) => request.body)).toEqual([body]);
  });

  test('tells whoever has left meanwhile that the lesson is booked', async () => {
    switches(0);
    await open({ [path]: { data: {} } });
    await fireEvent.press(screen.getByText('科目'));
    await press('确认');
    const confirm = await screen.findByRole('button', { name: '确定' });
    // The page is left in the same step as the press, so the reply finds another screen in front.
    // The student must stay there and learn the result from a toast.
    await act(async () => {
      confirm.props.onClick();
      globalRouter.push('periodAppointmentSearch');
    });
    expect(showToast).toHaveBeenLastCalledWith('预约成功');
    expect(globalRouter.getCurrentRoute()?.name).toBe('periodAppointmentSearch');
  });
});
