/*
 * Opens the home page with mocked navigation replies and checks which tabs come out of them, when
 * their pages are mounted, and what stays after a failed reload. The pages are replaced by a small
 * News component that writes each mount into `made`, so the order of that list shows the order of
 * creation. Other tests send the events of the native side by hand, to check that the listeners
 * are removed with the page and that a floating lesson is counted.
 */
import { CommonApi } from '@common/api/CommonApi';
import { MainApi } from '@common/api/MainApi';
import { openPage } from '@common/app/openPage';
import { BottomNav } from '@common/bean/mainBeans';
import { recordHostCalls } from '@common/host/recordHostCalls';
import { NoAnswer } from '@common/network/failures';
import { Text } from '@common/ui';
import { StudyProgressUploader } from '@common/view/player/StudyProgressUploader';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { mainStore } from '../store/MainStore';
import { tabScreens } from '../tabs';

const entry = (id: number, name: string, url: string) => ({ id, name, url, nav_img: '', nav_img_checked: '' });
/**
 * Of these nine entries five become tabs: 校友, the repeated address, null and the entry without an
 * address are dropped. 资讯 and 活动 share the address News but differ in id, so both stay and need
 * route names of their own.
 */
const index = [
  entry(1, '官网', 'https://school.example'),
  entry(2, '首页', 'Index'),
  entry(3, '校友', 'Alumni'),
  entry(4, '资讯', 'News'),
  entry(5, '活动', 'News'),
  entry(6, '公告', 'News?type=2'),
  entry(6, '重复', 'News?type=2'),
  null,
  { id: 7, name: '空', url: null },
];

let made: string[];
/**
 * The effect depends on `page`, so drawing again adds nothing to `made`; just a new mount or
 * another route does. `void` hides the number push returns, since an effect may return nothing but
 * a cleanup function.
 */
function News({ route }: { route: { name: string; params: { nav_id: number } } }) {
  const page = `${route.name} ${route.params.nav_id}`;
  useEffect(() => void made.push(page), [page]);
  return <Text>{page}</Text>;
}

/**
 * Each call supplies a single reply, so a test that loads twice must queue two. The cast lets
 * malformed replies through.
 */
const answer = (nav: unknown) => jest.spyOn(MainApi, 'getBottomNav').mockResolvedValueOnce(nav as BottomNav);
const tabs = () => screen.queryAllByRole('tab').map((tab) => tab.props.accessibilityLabel);
const press = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));

// mainStore and tabScreens belong to their modules and outlive a test, so tabs left by one test
// would otherwise show in the next.
beforeEach(() => {
  made = [];
  mainStore.setNavList(new BottomNav());
  globalStore.accountStore.setLoginStatus(false);
  tabScreens.index = tabScreens.news = { screen: News, isPublic: true };
  jest.spyOn(console, 'warn').mockImplementation();
});

// The last case is a well-formed list, but its one entry, 校友, has no page to show, so it counts as
// empty too.
test.each([null, {}, 'text', { index: [] }, { index: [index[2]] }])(
  'a reply without tabs, %j, can be asked for again',
  async (reply) => {
    answer(reply);
    await openPage('home');
    // With `check: 1` the tab shows no visible name. Its accessibility label stays, and that is
    // what tabs() reads.
    answer({ index: [index[1]], style: [{ check: 1 }] });
    await fireEvent.press(screen.getByText('重试'));
    expect(tabs()).toEqual(['首页']);
    expect(screen.queryByText('首页')).toBeNull();
  },
);

test('without an answer students still reach what they have downloaded', async () => {
  const calls = recordHostCalls();
  // Rejects every call, not just one, so the page stays in its failed state while the login
  // changes around it.
  jest.spyOn(MainApi, 'getBottomNav').mockRejectedValue(new NoAnswer('offline'));
  await openPage('home');
  expect(screen.queryByText('我的下载')).toBeNull();
  await act(async () => globalStore.accountStore.setLoginStatus(true));
  await fireEvent.press(screen.getByText('我的下载'));
  expect(calls).toContainEqual(['AppActionModule.toPage', 'download/my_downloaded', {}]);
});

test('each tab is made when it first shows, and outlives a login', async () => {
  answer({ index, style: [] });
  await openPage('home');
  expect(tabs()).toEqual(['官网', '首页', '资讯', '活动', '公告']);
  // 活动 is pressed twice but mounted once. `made` begins with 'index 2' because the first tab, 官网,
  // is a link and cannot be the opening page; then come 5, 6 and 4 in the order of the presses.
  for (const name of ['活动', '公告', '资讯', '活动']) await press(name);
  const pages = ['index 2', 'news5 5', 'news6 6', 'news 4'];
  expect(made).toEqual(pages);

  const openLink = jest.spyOn(globalThis, 'openLink').mockImplementation();
  // A link tab hands its address to openLink and leaves the selection where it was.
  await press('官网');
  expect(openLink).toHaveBeenCalledWith('https://school.example');
  expect(screen.getByRole('tab', { selected: true })).toHaveProp('accessibilityLabel', '活动');

  // The login loads the tabs again. When that fails, the tabs already there must stay, with the
  // same one selected and no page mounted anew.
  jest.spyOn(MainApi, 'getBottomNav').mockRejectedValueOnce(new NoAnswer('offline'));
  await act(async () => 'LoginSuccess'.sendEvent());
  expect(screen.getByRole('tab', { selected: true })).toHaveProp('accessibilityLabel', '活动');
  expect(made).toEqual(pages);

  const events = ['pushMessageRouter', 'liveToShop', 'key_player_status_change', 'key_player_progress_change'];
  const listeners = () => events.map((event) => DeviceEventEmitter.listenerCount(event));
  expect(listeners()).toEqual([1, 1, 1, 1]);
  await screen.unmount();
  expect(listeners()).toEqual([0, 0, 0, 0]);
});

test("a tab of a user's records asks for nothing before somebody has logged in", async () => {
  // Leaving out isPublic puts the login request in place of the page: 'news 4' is missing from
  // `made` until the login, and the page goes again at logout.
  tabScreens.news = { screen: News };
  answer({ index: [index[1], index[3]], style: [] });
  await openPage('home');
  await press('资讯');
  expect(screen.getByText('请先登录')).toBeOnTheScreen();
  await act(async () => Object.assign(globalStore.accountStore, { isLogin: true, user_id: 1 }));
  expect(made).toEqual(['index 2', 'news 4']);
  await act(async () => globalStore.accountStore.loginOut(false));
  expect(screen.queryByText('news 4')).toBeNull();
});

test('a lesson that plays on in a small window counts as study time', async () => {
  answer({ index, style: [] });
  await openPage('home');
  globalStore.accountStore.isLogin = true;
  const upload = jest.spyOn(CommonApi, 'rememberVedioTime').mockResolvedValue(undefined);
  // The lesson starts at 10 of 600 seconds in the page's own player, then the native events carry
  // it to 30. One upload must result, with 30 and not 10; the clock time cannot be foretold, so
  // any number passes.
  StudyProgressUploader.onVideoProgressChange(71, 10, 600);
  DeviceEventEmitter.emit('key_player_status_change', { playStatus: 3 });
  DeviceEventEmitter.emit('key_player_progress_change', { currentTime: 30, duration: 600 });
  DeviceEventEmitter.emit('key_player_status_change', { playStatus: 4 });
  expect(upload.mock.calls).toEqual([[{ chapter_id: 71, time: 30, current_time: expect.any(Number) }]]);
});
