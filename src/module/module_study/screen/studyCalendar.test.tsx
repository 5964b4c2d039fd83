/*
 * Tests the calendar page and, without a page, what pressing one of its lessons leads to. The
 * server time is fixed at one noon, so today is known, and `answerRequests` replies with marked
 * days and two lessons. `asked` returns the requests since its last call and empties the record,
 * so each check covers only the step before it. The table at the end calls `playCalendarLesson`
 * directly and compares the room asked for or the refusal returned.
 */
import { openPage } from '@common/app/openPage';
import { CourseTypeEnum as Type } from '@common/enum/CourseType';
import { tellFrontPage } from '@common/ground/ground';
import { mapRecord } from '@common/helper/load/mapRecord';
import { recordHostCalls } from '@common/host/recordHostCalls';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { TimeManager } from '@common/network/TimeManager';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CalendarLesson } from '../bean/CalendarLesson';
import { playCalendarLesson } from '../store/playCalendarLesson';

/**
 * Months count from 0 in `Date.UTC`, so this is 5 March 2027, 04:00 UTC, which is noon at UTC+8;
 * divided by 1000 it is in seconds, like the server time it stands for.
 */
const noon = Date.UTC(2027, 2, 5, 4) / 1000;
const lesson = { id: 1, course_type: Type.BIG_CLASS, live_status: 1, title: '极限', course_title: '高等数学' };
/**
 * Its `live_status` is 2 where the plain lesson has 1, yet both are equally far: `playStatus`
 * takes the 2 of an arranged lesson as it is and adds 1 to the other.
 */
const arranged = {
  ...lesson,
  arrange_id: 8,
  student_times_id: 9,
  type: 3,
  sub_name: '行书入门',
  notes_url: 'https://school.example/notes.pdf',
  attend_status: 1,
  t_remark: '很好',
  is_leave: 2,
  live_status: 2,
};

let answers: Answers;
let sent: ReturnType<typeof answerRequests>;
const showToast = jest.spyOn(globalThis, 'showToast').mockImplementation();

beforeEach(() => {
  recordHostCalls();
  jest.spyOn(TimeManager.getInstance(), 'getServerTimeSec').mockReturnValue(noon);
  jest.spyOn(console, 'warn').mockImplementation();
  globalStore.accountStore.isLogin = true;
  answers = {
    'api/app/study/schedule': { data: ['2027-03-05', '2027-03-09'] },
    'api/app/study/live/*': { data: [lesson, arranged] },
  };
  sent = answerRequests(answers);
});

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * `splice(0)` removes what it returns, so a second call right after the first gives an empty list.
 * Code that needs `sent` itself has to read it before.
 */
const asked = () => sent.splice(0).map(({ address }) => address.replace(/^api\/app\/study\//, ''));
/**
 * `Date.parse` takes a date without a time as midnight UTC, so 2027-03-05 becomes
 * `live/1804204800`.
 */
const live = (day: string) => `live/${Date.parse(day) / 1000}`;

test('a day asks for its lessons once, and another month also for its days', async () => {
  await openPage('studyCalendar');
  expect(screen.getByText('当日课程   当天2节课')).toBeOnTheScreen();
  expect(asked()).toEqual(['schedule?date=2027-03', live('2027-03-05')]);
  await press('3月9日 有安排');
  // The second press is on the day already chosen and must not ask again; the check below finds
  // one request for both.
  await press('3月9日 有安排');
  expect(asked()).toEqual([live('2027-03-09')]);
  answers['api/app/study/live/*'] = { data: [] };
  // Another month opens at its first day, so two requests follow: one for the marked days of April
  // and one for the lessons of the 1st.
  await press('下个月');
  expect(screen.getByText('04月01号   当天0节课')).toBeOnTheScreen();
  expect(screen.getByText('暂无课程安排')).toBeOnTheScreen();
  expect(asked()).toEqual(['schedule?date=2027-04', live('2027-04-01')]);
  // Going back to the month of today chooses today again, not the 1st, as the heading shows.
  await press('上个月');
  expect(screen.getByText(/^当日课程/)).toBeOnTheScreen();
});

test('a day whose lessons the school refuses shows why and no others, and can be tried again', async () => {
  await openPage('studyCalendar');
  // The good answer is put aside so that the retry below can succeed with it.
  const { 'api/app/study/live/*': lessons } = answers;
  answers['api/app/study/live/*'] = { code: 203, msg: '课表正在更新' };
  await press('3月9日 有安排');
  expect(screen.getByText('课表正在更新')).toBeOnTheScreen();
  // The lessons of the 5th were on the page before; left there, they would seem to belong to the
  // 9th.
  expect(screen.queryByText('极限')).toBeNull();
  answers['api/app/study/live/*'] = lessons;
  await press('重试');
  expect(screen.getByText('极限')).toBeOnTheScreen();
});

test("the lessons of yesterday never stand under today's name", async () => {
  await openPage('studyCalendar');
  answers['api/app/study/live/*'] = { code: 500 };
  // 86,400 seconds make one day, so for the page it is now noon on 6 March, while the lessons it
  // holds are those of the 5th.
  jest.spyOn(TimeManager.getInstance(), 'getServerTimeSec').mockReturnValue(noon + 86_400);
  await act(async () => tellFrontPage());
  await screen.findByRole('button', { name: '重试' });
  // The heading has to match as a whole, so it carries no number of lessons while those of the new
  // day could not be loaded.
  expect(screen.getByText('当日课程')).toBeOnTheScreen();
  expect(screen.queryByText('极限')).toBeNull();
});

test('guests are asked to log in, and the school nothing', async () => {
  globalStore.accountStore.isLogin = false;
  await openPage('studyCalendar');
  expect(screen.getByRole('button', { name: '登录/注册' })).toBeOnTheScreen();
  // The name lacks 有安排 because the marked days are not asked for either; the day can be pressed
  // all the same.
  await press('3月9日');
  expect(asked()).toEqual([]);
});

test('only arranged lessons have a menu, from which leave is granted once', async () => {
  const { measure } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods').default;
  // The menu is placed by measuring its button, and the mocked `measure` does not call back by
  // itself. The numbers are x, y, width, height, and the button's place on the page, 300 and 400.
  measure.mockImplementation((done: (...place: number[]) => void) => done(0, 0, 20, 20, 300, 400));
  await openPage('studyCalendar');
  // `getByRole` fails on more than one match, so this press also proves that only one of the two
  // lessons has the button.
  await press('更多');
  expect(screen.getAllByRole('menuitem').map((entry) => entry.props.accessibilityLabel ?? entry)).toHaveLength(4);
  await fireEvent.press(screen.getByRole('menuitem', { name: '请假' }));
  asked();
  answers['api/app/arrange/leave'] = {};
  await press('确定');
  // `sent` is read here before `asked` empties it. The record was cleared before the confirmation,
  // so the request for leave is the first.
  expect(sent[0].body).toEqual({ type: 2, student_times_id: 9 });
  expect(showToast).toHaveBeenLastCalledWith('请假成功！');
  // Three requests in all, the one for leave included; a second request for leave would raise the
  // number.
  expect(asked()).toHaveLength(3);
});

/**
 * Stands in the table both for no request and, where the last column is left out, for no refusal.
 */
const nothing = undefined;

// Each row changes a few fields of the lesson and gives the expected room, then the refusal. Note
// how the room's `type` differs from the lesson's: an arranged lesson of type 3 asks for 3, one of
// type 1 for 4, and both send `student_times_id` 9 as the chapter. An open lesson puts its number
// in `periods_id` instead.
test.each<[title: string, lesson: object, room: object | undefined, refusal?: object]>([
  ['of a course', { id: 1, course_chapter_id: 5 }, { chapter_id: '5', periods_id: '', type: 1 }],
  [
    'with two teachers',
    { course_type: Type.DOUBLE_TEACHER_CLASS, course_chapter_id: 5 },
    { chapter_id: '5', periods_id: '', type: 2 },
  ],
  [
    'that is open to everybody',
    { course_type: Type.PUBLIC_CLASS, course_chapter_id: 5 },
    { chapter_id: '', periods_id: '5', type: 1 },
  ],
  ['arranged for a class', arranged, { chapter_id: '9', periods_id: '', type: 3, arrange_id: 8 }],
  ['arranged for one student', { ...arranged, type: 1 }, { chapter_id: '9', periods_id: '', type: 4, arrange_id: 8 }],
  ['of a class that meets', { id: 7, course_type: 0 }, { chapter_id: '0', type: 5, meeting_id: 7 }],
  ['on site', { ...arranged, class_type: 2 }, nothing, { text: '此课程不可以播放' }],
  ['not bought', { is_buy_order: 0 }, nothing, { text: '您暂未购买该课程，无法观看', next: 'home' }],
  ['over', { valid_status: 2 }, nothing, { text: '该课程已过期，无法继续学习' }],
  ['off the shelf', { status: 2, is_go_to_study: 0 }, nothing, { next: 'offShelf' }],
])('a lesson %s opens its room, or tells why not', (...row) => {
  const [, data, room, refusal] = row;
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now + 5000);
  // `mapRecord` builds a real `CalendarLesson`, so fields that a row leaves out keep the defaults
  // of the class, such as bought and not expired; each refusal thus comes from the changed fields
  // alone.
  expect(playCalendarLesson(mapRecord(CalendarLesson, { ...lesson, ...data }))).toEqual(refusal);
  // Exactly one request is expected, holding at least the listed fields, or none at all when the
  // lesson is refused.
  expect(sent.map(({ body }) => body)).toEqual(room ? [expect.objectContaining(room)] : []);
});
