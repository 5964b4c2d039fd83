/*
 * Opens the campaign pages by route and checks that their tabs, years and filters change
 * independently and that each tested picture leads to the right id. Most tests choose a tab, then
 * use `follow` to press a picture, read the route reached and return, so one test can check
 * several links on the same page. The last test draws `BarrageView` alone under fake timers.
 */
import { openPage } from '@common/app/openPage';
import { Text } from '@common/ui';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { BarrageView } from '../view/BarrageView';

/**
 * Plain texts take the place of the pages that the links open; the tests look only at the route
 * and its params.
 */
const targets = {
  classesDetail: <Text>班级</Text>,
  couponAdd: <Text>优惠券</Text>,
  courseDetail: <Text>课程</Text>,
  goodsDetail: <Text>商品</Text>,
};
const press = async (name: string | RegExp) => fireEvent.press(screen.getByLabelText(name));

/** Where a press leads to; comes back after it. */
async function follow(name: string) {
  await press(name);
  // Read before going back, since afterwards the campaign page is the current route again.
  const { name: route, params } = globalRouter.getCurrentRoute() ?? {};
  await act(async () => globalRouter.goBack());
  return [route, (params as { id: number }).id];
}

test('the two rows of tabs in May change apart from each other', async () => {
  await openPage('Project_pageScreen202305', {}, targets);
  await press('计算机');
  expect(screen.queryByLabelText('教育学全程班')).toBeNull();
  expect(await follow('计算机全程班')).toEqual(['classesDetail', 271]);
  expect(await follow('数学一三题名班')).toEqual(['classesDetail', 231]);
  // Changes the lower row only: 计算机强化班 can still be pressed below, so the upper row has kept its
  // tab.
  await press('专业课1V1');
  expect(screen.getAllByLabelText(/^专业课一对一/)).toHaveLength(5);
  expect(await follow('计算机强化班')).toEqual(['classesDetail', 270]);
  expect(await follow('购买考研真题资料礼盒')).toEqual(['goodsDetail', 134]);
});

test('June shows prices as they were written, and whom to ask for the others', async () => {
  await openPage('Project_pageScreen202306', {}, targets);
  await fireEvent.press(screen.getByText('政治'));
  expect(screen.getByText(/原价：980/)).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('专业课1V1'));
  expect(screen.getAllByText(/现价：详细请咨询/)).toHaveLength(5);
  expect(await follow('领取 300 元优惠券')).toEqual(['couponAdd', 873]);
});

test.each(['Project_pageScreen202307', 'Project_pageScreen2023618'] as const)(
  'each year of %s keeps its own subject',
  async (route) => {
    await openPage(route, {}, targets);
    // The 618 page hides its years behind a list that shows the chosen one, so that text is
    // pressed first to open it. The pattern has to match a single text, which holds while the list
    // is closed.
    const chooseYear = async (year: string) => {
      if (route === 'Project_pageScreen2023618') await fireEvent.press(screen.getByText(/^2\d考研$/));
      // One page offers the year as text, the other as a labelled picture; the label is tried only
      // if no text matches.
      await fireEvent.press(screen.queryByText(year) ?? screen.getByLabelText(year));
    };
    const classIds = async (name: string) => (await follow(name))[1];
    expect(await classIds('数学一三题名班')).toBe(323);
    await press('英语');
    expect(await classIds('英语二题名班')).toBe(326);
    await chooseYear('25考研');
    // The other year starts with its own subject, maths with id 333, although English was chosen
    // for the first year. Back at 24考研, English with id 326 is still chosen.
    expect(await classIds('数学三题名班')).toBe(333);
    expect(screen.queryByLabelText('英语二题名班')).toBeNull();
    await chooseYear('24考研');
    expect(await classIds('英语二题名班')).toBe(326);
    expect(await follow('领取优惠券')).toEqual(['couponAdd', route === 'Project_pageScreen202307' ? 1306 : 898]);
    await press('不会选？添加老师帮你选');
    expect(screen.getByLabelText(/^24考研.*点击关闭$/)).toBeOnTheScreen();
  },
);

test('the parts of August change their years apart from each other', async () => {
  await openPage('Project_pageScreen20230802', {}, targets);
  // A string has to match the whole label, so this doesn't hit 2025考研, the button of the other
  // part. That part still shows 323 until its own button is pressed.
  await press('25考研');
  expect(await follow('数学三领学班')).toEqual(['classesDetail', 303]);
  expect(await follow('数学一三题名班')).toEqual(['classesDetail', 323]);
  await press('2025考研');
  expect(await follow('数学三题名班')).toEqual(['classesDetail', 333]);
});

test('Qixi offers classes by tier', async () => {
  await openPage('Project_pageScreen20230803', {}, targets);
  await press('题名');
  await press('2025考研');
  expect(await follow('全科无忧班')).toEqual(['classesDetail', 401]);
  await press('2024考研');
  expect(await follow('四科题名班')).toEqual(['classesDetail', 363]);
});

test('tutors are filtered, and a press on one opens his own page', async () => {
  await openPage('Project_pageScreen202308', {});
  const rows = () => screen.getAllByText('100%');
  // The filters split the 25 tutors into 10 and 15, and pressing the active filter again brings
  // back all of them.
  expect(rows()).toHaveLength(25);
  await press('学姐');
  expect(rows()).toHaveLength(10);
  await fireEvent.press(rows()[0]);
  // The first row of the filtered list opens index 10, not 0: the link carries the place in the
  // full list, which the detail page looks up.
  expect(globalRouter.getCurrentRoute()?.params).toEqual({ index: 10 });
  await act(async () => globalRouter.goBack());
  await press('学长');
  expect(rows()).toHaveLength(15);
  await press('学长');
  expect(rows()).toHaveLength(25);
  await press('联系TA：许学姐');
  expect(screen.getByLabelText('联系学长学姐，点击关闭')).toBeOnTheScreen();
  // The contact button lies within a row that can be pressed itself, so the route must not have
  // changed.
  expect(globalRouter.getCurrentRoute()?.name).toBe('Project_pageScreen202308');
});

// An index beyond the list and a missing one both end at the same tutor instead of an empty page.
test.each([
  [7, '沈学姐'],
  [99, '陈学长'],
  [undefined, '陈学长'],
])('the link to tutor %s shows %s', async (index, name) => {
  await openPage('Project_pageScreen202308Detail', { index });
  expect(screen.getByText(name)).toBeOnTheScreen();
});

test('the two lists of classes in September change apart from each other', async () => {
  await openPage('Project_pageScreen202309', {}, targets);
  // Both lists have a tab with this label; the second one belongs to the subjects.
  const [, subjects] = screen.getAllByLabelText('联报');
  await fireEvent.press(subjects);
  expect(await follow('英语政治突破班')).toEqual(['classesDetail', 414]);
  expect(await follow('数学突破班')).toEqual(['classesDetail', 412]);
  expect(await follow('开学第一课')).toEqual(['courseDetail', 983]);
  expect(await follow('领取 300 元优惠券')).toEqual(['couponAdd', 1856]);
});

test('the end of September begins with English, and has a present for whoever scans the code', async () => {
  await openPage('Project_pageScreen20230925', {}, targets);
  expect(await follow('英语二题名班')).toEqual(['classesDetail', 330]);
  await press('专业课');
  expect(screen.getAllByLabelText(/^专业课一对一/)).toHaveLength(6);
  expect(await follow('英语二领学班')).toEqual(['classesDetail', 263]);
  await press('领取开学礼包');
  expect(screen.getAllByLabelText('关闭')[0]).toBeOnTheScreen();
});

test('the National Day leads to the classes of either year, and its lists change apart from each other', async () => {
  await openPage('Project_pageScreen202310', {}, targets);
  // Index 1 is the lower of two tabs with the same label. The upper list keeps its own choice, as
  // the following links show.
  await fireEvent.press(screen.getAllByLabelText('联报')[1]);
  expect(await follow('四科全程班')).toEqual(['classesDetail', 361]);
  expect(await follow('数学一三冲刺班')).toEqual(['classesDetail', 427]);
  await press('24考研特惠班级');
  expect(screen.getAllByText(/考前突破班$/)).toHaveLength(7);
  await fireEvent.press(screen.getByText('24考研英+数考前突破班'));
  expect(globalRouter.getCurrentRoute()?.params).toEqual({ id: 417 });
});

test('the Double 11 page gives courses behind its first tab, and leads to each tier and back', async () => {
  await openPage('Project_pageScreenDoubleT2023', {}, targets);
  await press('学习服务');
  expect(screen.queryByLabelText('数学好课')).toBeNull();
  await press('免费领课');
  expect(await follow('数学好课')).toEqual(['courseDetail', 1070]);
  expect(await follow('考研规划课，立即抢购')).toEqual(['courseDetail', 1072]);
  await press('查看全程班课程');
  expect(await follow('作文批改')).toEqual(['courseDetail', 1069]);
  // The tier page's own button is used here instead of the router, so the test covers the way back
  // as well.
  await press('返回');
  await press('查看题名班课程');
  expect(await follow('时政热点与押题')).toEqual(['courseDetail', 1071]);
  await press('扫码进群');
  expect(screen.getByLabelText('双十一福利群，点击关闭')).toBeOnTheScreen();
});

test('wishes drift at a new pace after ten seconds, and only while somebody sees them', async () => {
  jest.useFakeTimers();
  // Only watches: the real `timing` still runs, and each call counts as one lap of one wish.
  const laps = jest.spyOn(Animated, 'timing');
  const { unmount } = await render(<BarrageView list={['加油！', '一战成硕']} />);
  // Two wishes start two laps, and after ten seconds each starts another, which makes four.
  expect(laps).toHaveBeenCalledTimes(2);
  await act(async () => jest.advanceTimersByTime(10_000));
  expect(laps).toHaveBeenCalledTimes(4);
  for (const [, { duration }] of laps.mock.calls) expect(duration).toBeGreaterThanOrEqual(10_000);
  // The first view has to go before the second is drawn, or its laps would be counted too.
  await unmount();
  const closed = await render(<BarrageView list={['上岸']} />);
  await closed.unmount();
  await act(async () => jest.advanceTimersByTime(60_000));
  // The second view adds one lap as it is drawn, 4 + 1 = 5. A minute after it closed there is
  // still no sixth, so its timer was cleared.
  expect(laps).toHaveBeenCalledTimes(5);
  jest.useRealTimers();
});
