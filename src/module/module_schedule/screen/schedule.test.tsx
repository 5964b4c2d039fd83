/*
 * Tests the schedule module from the store's tabs and queries up to the pages as a student uses
 * them. `answerRequests` answers from the table `answers` and notes in `sent` what was asked. A
 * path without an entry counts as a failed request, which some tests use on purpose. Since
 * `answers` is handed over once, tests add entries to that object instead of replacing it.
 */
import { openPage } from '@common/app/openPage';
import { mapRecord } from '@common/helper/load/mapRecord';
import { goAbroad } from '@common/helper/value/goAbroad';
import { recordHostCalls } from '@common/host/recordHostCalls';
import type { RouteParams } from '@common/navigation/routes';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { settings } from '@common/settings';
import * as device from '@common/style/device';
import { fireEvent, screen } from '@testing-library/react-native';
import { ScheduleList } from '../bean/ScheduleList';
import { ScheduleStore } from '../store/ScheduleStore';
import { play, timeOf } from '../store/scheduleLesson';
import { sizeOf } from '../view/ScheduleImage';

const START = {
  contracts: 'api/app/arrange/contract/tab/show',
  packages: 'api/app/arrange/contract/type',
  classes: 'api/app/arrange/class',
};

let answers: Answers;
let sent: ReturnType<typeof answerRequests>;
const showToast = jest.spyOn(globalThis, 'showToast').mockImplementation();

// Only the classes are answered at first, so a test decides itself what contracts and packages
// there are.
beforeEach(() => {
  recordHostCalls();
  jest.spyOn(console, 'warn').mockImplementation();
  globalStore.accountStore.isLogin = true;
  answers = { [START.classes]: { data: [{ id: 6, class_name: '周末班' }] } };
  sent = answerRequests(answers);
});

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

// A row gives the replies, then the expected texts of both sorts of tabs and the query. One kind
// without hours shows no tabs and asks with `arrange_type` 0; team contracts with hours beside
// them show two tabs, and the first gives type 2 and `arrange_type` 3.
test.each<[title: string, contracts: object | undefined, packages: object, tabs: string, kinds: string, query: object]>(
  [
    ['one kind', { has_one_contracts: 1 }, {}, '', '', { type: 1, arrange_type: 0 }],
    [
      'one kind, and hours of another',
      { has_team_contracts: 1 },
      { ono_more: 1 },
      '班课 我的课时包',
      '',
      { type: 2, arrange_type: 3 },
    ],
    [
      'several kinds of hours',
      { has_one_contracts: 1, has_many_contracts: 1 },
      { ono_ono: 1, class: 1 },
      '一对一 一对多 我的课时包',
      '一对一课时包 班课课时包',
      { type: 1, arrange_type: 1 },
    ],
    ['nothing but hours', {}, { ono_ono: 1 }, '', '', { type: 1, arrange_type: 4 }],
    ['a school that does not answer', undefined, {}, '', '', { type: 1, arrange_type: 0 }],
  ],
)('the tabs for %s', async (...row) => {
  const [, contracts, packages, tabs, kinds, query] = row;
  // Without contracts the path stays unanswered, and `init` must still resolve with no tabs.
  if (contracts) answers[START.contracts] = { data: contracts };
  answers[START.packages] = { data: packages };
  const store = new ScheduleStore();
  await store.init();
  const texts = (choices: { text: string }[]) => choices.map(({ text }) => text).join(' ');
  expect([texts(store.scheduleTabs), texts(store.packageTabs)]).toEqual([tabs, kinds]);
  expect(store.query).toEqual(query);
});

test('a lesson shows its hours at the school', () => {
  // 12:00 at +08:00 is 04:00 UTC; after `goAbroad` the text must still say 12:00, and 3600 seconds
  // later is 13:00.
  const start_time = Date.parse('2027-03-05T12:00:00+08:00') / 1000;
  goAbroad();
  expect(timeOf(mapRecord(ScheduleList, { start_time, end_time: start_time + 3600 }))).toBe('2027/03/05 12:00-13:00');
});

test('choices stay with the tabs that show them', async () => {
  answers[START.contracts] = { data: { has_one_contracts: 1, has_team_contracts: 1 } };
  answers[START.packages] = { data: {} };
  const store = new ScheduleStore();
  await store.init();
  store.selectTabs(3);
  const { tabs } = store.downTabs;
  expect(tabs.map(({ title }) => title)).toEqual(['课次状态', '上课方式', '班课名称']);
  tabs[0].selectIndex = 3;
  tabs[2].selectIndex = 0;
  store.downTabs.noteChoice();
  expect(store.query).toEqual({ type: 2, arrange_type: 3, times_status: 3, class_name: 0 });
  // Tab 1 has no filter for classes, so `class_name` leaves the query while the chosen
  // `times_status` 3 stays.
  store.selectTabs(1);
  expect(store.downTabs.tabs).toHaveLength(2);
  expect(store.query).toEqual({ type: 1, arrange_type: 1, times_status: 3 });
});

// The lesson has the id 5 and the attendance 9, so the numbers show which went where: with
// `class_type` 1 the chapter is 9 and the arrangement 5; with nothing more told, the chapter is 5
// and the arrangement 9.
test.each([
  ['told where it is held', { class_type: 1 }, { type: 4, chapter_id: '9', periods_id: '5', arrange_id: 5 }],
  ['not told so', {}, { type: 4, chapter_id: '5', periods_id: '', arrange_id: 9 }],
  ['open to everybody', { course_type: 4 }, { type: 4, chapter_id: '', periods_id: '5', arrange_id: 9 }],
  ['of a class', { class_type: 1, type: 3 }, { type: 3, chapter_id: '9', periods_id: '5', arrange_id: 5 }],
])('phones enter the room of a lesson %s, also where a browser leads to them', async (_title, more, room) => {
  const now = Date.now();
  const time = jest.spyOn(Date, 'now').mockReturnValue(now + 5000);
  const lesson = mapRecord(ScheduleList, { id: 5, student_times_id: 9, type: 1, ...more });
  play(lesson);
  expect(sent.map(({ body }) => body)).toEqual([room]);

  answers['api/app/getPcRoomCode/*'] = { data: {} };
  settings.SERVER_URL = 'http://school.example';
  globalStore.configStore.configs = { other_setting: { app_download_on: 1 } };
  // In a browser `play` leads on by `push`; the mock catches the page and its parameters.
  const push = jest.spyOn(globalRouter, 'push').mockImplementation();
  const isWeb = jest.spyOn(device, 'isWeb').mockReturnValue(true);
  time.mockReturnValue(now + 10_000);
  await play(lesson);
  // Back to a phone before the link is opened, since the last request must match the direct entry.
  isWeb.mockRestore();
  const [page, link] = push.mock.lastCall as [string, RouteParams['playMiddle']];
  push.mockRestore();
  // Browsers have a room for classes.
  if (room.type === 3) return expect(page).toBe('livePlay');
  time.mockReturnValue(now + 15_000);
  await openPage('playMiddle', link);
  expect(sent.at(-1)?.body).toEqual(room);
});

test('an evaluation is sent once and then only read, and one that fails stays', async () => {
  const path = 'api/app/arrange/evaluate';
  await openPage('scheduleComment', { id: 9, role: 'student', type: 2, title: '评价课次' });
  await fireEvent.changeText(screen.getByLabelText('课次评价'), '讲得很清楚');
  expect(screen.getByText('5/200')).toBeOnTheScreen();
  // The path has no answer yet, so this sending fails and the text must remain.
  await press('提交评价');
  expect(screen.getByLabelText('课次评价')).toHaveProp('value', '讲得很清楚');
  answers[path] = { data: { s_remark: '讲得很清楚', t_remark: '继续努力' } };
  await press('提交评价');
  expect(sent.at(-1)?.body).toEqual({ type: 2, student_times_id: 9, s_remark: '讲得很清楚' });
  expect(showToast).toHaveBeenLastCalledWith('评价成功');

  await screen.unmount();
  // Opening adds one request for the remarks; the refused press adds none.
  const count = sent.length;
  await openPage('scheduleComment', { id: 9, role: 'student', type: 2 });
  expect(screen.queryByLabelText('课次评价')).toBeNull();
  await press('提交评价');
  expect(showToast).toHaveBeenLastCalledWith('已评价');
  expect(sent).toHaveLength(count + 1);
});

test('pictures keep to the size of a message', () => {
  // The longer side is held to 279: 1000 by 500 is scaled by 0.279 to 279 by 139.5, while 200 by
  // 100 is small enough to stay.
  const sizes = [sizeOf(1000, 500), sizeOf(500, 1000), sizeOf(1000, 1000), sizeOf(200, 100)];
  expect(sizes.map(({ width, height }) => [width, height])).toEqual([
    [279, 139.5],
    [139.5, 279],
    [279, 279],
    [200, 100],
  ]);
});
