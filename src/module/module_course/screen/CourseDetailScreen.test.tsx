/*
 * Tests the course page by opening it through the router and reading the texts on the screen. The
 * requests are answered from one object that beforeEach builds anew; a test changes its entries
 * before the page opens, or before it is returned to, and the next load shows the change. open
 * waits for a loaded course, and comeBackFrom leaves the page and returns, after which the tests
 * expect fresh data.
 */
import { openPage } from '@common/app/openPage';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { Text } from '@common/ui';
import { act, fireEvent, screen } from '@testing-library/react-native';

const course = {
  id: 8,
  course_type: 2,
  title: '大学英语四级',
  price: 29_900,
  code_img: 'qr.png',
  code_title: '扫码入群',
};
/**
 * Read as seconds, 4e9 lies in 2096, so the group is still open whenever the test runs.
 */
const group = { group_id: 1, spell_id: 3, group_leader_nickname: '郑可欣', left_num: 1, end_time: 4e9 };
const chapters = [{ id: 1, title: '基础篇', child: [{ id: 11, periods_title: '听力场景词' }] }];

let answers: Answers;
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  globalStore.accountStore.isLogin = true;
  // The id is part of the key, so a test can add course 9 without touching the answer for course
  // 8.
  answers = {
    'api/app/courseInfo/basis_id=8': { data: { info: course } },
    'api/app/spellGroupInfo/8/course': { data: { id: 3, spell_price: 19_900 } },
    'api/app/spellGroup/3': { data: { list: [group] } },
    'api/app/courseChapter': { data: chapters },
    'api/app/courseComment': { data: { list: [], total: 0 } },
  };
  // The tests go on changing this same object after the call and rely on later requests seeing it.
  // Assigning a new object to answers would break that link.
  answerRequests(answers);
});

const open = async () => {
  await openPage('courseDetail', { id: 8 }, { payConfirm: <Text>确认订单</Text>, home: <Text>首页</Text> });
  // Waits for the loaded page, so that the immediate checks with shows don't run too early.
  await screen.findByText('课程目录');
};
const comeBackFrom = async (page: 'payConfirm') => {
  // Leaving and returning are separate acts, so the course page really loses the focus before it
  // gets it back.
  await act(async () => globalRouter.push(page, { id: 8, type: 2 }));
  await act(async () => globalRouter.goBack());
};
/**
 * queryByText gives null for a missing text where getByText would throw, so this can also prove
 * absence.
 */
const shows = (text: string) => screen.queryByText(text) !== null;

test('who has bought the course meanwhile is not asked to join a group', async () => {
  await open();
  expect(shows('我要参团')).toBe(true);
  answers['api/app/courseInfo/basis_id=8'] = { data: { info: { ...course, is_buy: 1, is_join_study: 1 } } };
  await comeBackFrom('payConfirm');
  expect(await screen.findByText('立即学习')).toBeOnTheScreen();
  expect([shows('我要参团'), shows('我要开团')]).toEqual([false, false]);
});

test('an opened chapter stays open when the course loads again, or cannot', async () => {
  await open();
  await fireEvent.press(screen.getByText('基础篇'));
  // The second chapter serves as a signal: once it is on the screen the reload has arrived, and
  // the check on the open chapter means something.
  answers['api/app/courseChapter'] = { data: [...chapters, { id: 2, title: '提高篇', child: [] }] };
  await comeBackFrom('payConfirm');
  expect(await screen.findByText('提高篇')).toBeOnTheScreen();
  expect(shows('听力场景词')).toBe(true);
  // Now each known request fails, and what was loaded before must stay, along with the opened
  // chapter.
  for (const path of Object.keys(answers)) answers[path] = { code: 500 };
  await comeBackFrom('payConfirm');
  expect([shows('大学英语四级'), shows('听力场景词')]).toEqual([true, true]);
});

test.each([
  ['runs', 4e9, /^您已是金卡会员，可以免费学习/],
  ['is over', 1, /^开通银卡会员/],
])('to whoever has a membership that %s the course says %s', async (_, end_at, text) => {
  // The user's own membership is 金卡会员 and the one offered with the course is 银卡会员, so the name in
  // the text tells which branch was taken. An end_at of 1 is long past, and the old membership
  // then no longer counts.
  const vipData = { is_vip_course: 1, firstVip: { name: '银卡会员' } };
  answers['api/app/courseInfo/basis_id=8'] = { data: { info: { ...course, vipData } } };
  answers['api/app/vip/user_info'] = { data: { vip_id: 2, name: '金卡会员', end_at } };
  await open();
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

test('only trials of recorded lessons with two teachers can be watched before the course is bought', async () => {
  const lesson = { course_type: 16, play_type: 4 };
  // The two lessons differ only in is_try_see, so exactly one match proves that the second is held
  // back.
  answers['api/app/courseChapter'] = {
    data: [
      { ...lesson, id: 1, is_try_see: 1 },
      { ...lesson, id: 2 },
    ],
  };
  await open();
  expect(await screen.findAllByText('查看大教室回放')).toHaveLength(1);
});

test('the buyer is greeted with the picture of the course in front', async () => {
  await open();
  const { accountStore } = globalStore;
  expect([accountStore.courseCode_img, accountStore.courseTitle]).toEqual(['qr.png', '扫码入群']);
  // Course 9 has no code_img. Its page must empty the stored picture instead of leaving that of
  // course 8, and going back must restore it.
  answers['api/app/courseInfo/basis_id=9'] = { data: { info: { id: 9, title: '六级' } } };
  await act(async () => globalRouter.push('courseDetail', { id: 9 }));
  expect(accountStore.courseCode_img).toBe('');
  await act(async () => globalRouter.goBack());
  expect(accountStore.courseCode_img).toBe('qr.png');
});

test('a course that does not exist, or no longer, leads back', async () => {
  answers['api/app/courseInfo/basis_id=8'] = { data: [] };
  // Home is opened first, so that there is a page to be led back to.
  await openPage('home', {}, { home: <Text>首页</Text> });
  await act(async () => globalRouter.push('courseDetail', { id: 8 }));
  expect(await screen.findByText('商品不存在')).toBeOnTheScreen();
  expect(globalRouter.getCurrentRoute()?.name).toBe('home');
});

// The last value says whether the course itself is shown. Buying it keeps a course with status 3
// visible, but is_go_to_study 0 hides one with status 2 even from its buyer.
test.each([
  ['off the shelf', { status: 2 }, false],
  ['waiting for it, but bought', { status: 3, is_buy: 1 }, true],
  ['off the shelf, and its owners may not go on', { status: 2, is_buy: 1, is_go_to_study: 0 }, false],
])('a course that is %s', async (_, state, isShown) => {
  answers['api/app/courseInfo/basis_id=8'] = { data: { info: { ...course, ...state } } };
  await openPage('courseDetail', { id: 8 });
  expect(await screen.findByText(isShown ? '大学英语四级' : '啊哦，你来晚了，该课程已下架～')).toBeOnTheScreen();
});
