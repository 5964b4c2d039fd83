/*
 * Checks what a video does on Android by replacing the native view with a plain one and recording
 * the commands that reach it. The tests play the native side in two ways: through the callbacks in
 * `mockProps` and through events to the whole app. The later tests go through `Player`, with the
 * school's answers mocked, and look at the commands as well as the words on the screen.
 */
import { CommonApi } from '@common/api/CommonApi';
import { openPage } from '@common/app/openPage';
import { QVNVideoPlayStatusEnum as Status } from '@common/enum/PlayEnums';
import { presentGround } from '@common/ground/ground';
import { type PageGround, PageGroundContext } from '@common/ground/useRenewal';
import { Refusal } from '@common/network/failures';
import { Text } from '@common/ui';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { Player } from './Player';
import type { VideoCommands } from './VideoCommands';
import { VideoView } from './VideoView';

/**
 * Each entry is the command's name followed by its values. Jest lifts the mock above the imports
 * and lets its factory use outer variables only if their names begin with `mock`.
 */
const mockCommands: unknown[][] = [];
/**
 * The props of the latest render, so a test calls the callbacks that are in force now.
 */
let mockProps: any;
jest.mock('./RCTVideo', () => ({
  RCTVideo: (props: any) => {
    const { View } = require('react-native');
    mockProps = props;
    return <View ref={props.ref} />;
  },
  sendCommand: (_view: unknown, command: string, values: unknown[]) => mockCommands.push([command, ...values]),
}));

/**
 * Awaiting `act` lets the state changes and effects that follow an event finish before the next
 * check.
 */
const send = (name: string, payload: object) => act(async () => DeviceEventEmitter.emit(name, payload));
/** Whether the back button did something on this page. */
async function pressBack() {
  // A press counts as handled if it made the list of commands grow.
  const before = mockCommands.length;
  await send('hardwareBackPress', {});
  return mockCommands.length > before;
}

// Empties the array in place, because the mocked module keeps pushing to this same one.
beforeEach(() => void mockCommands.splice(0));

// The command alone does not end landscape: the view waits for the player's own event, which the
// test sends before its last press.
test('the back button first turns the phone upright', async () => {
  await render(<VideoView />);
  expect(await pressBack()).toBe(false);
  await send('key_landscape_screen', { isLandScape: true });
  expect(await pressBack()).toBe(true);
  expect(mockCommands).toEqual([['onScreenChange', false]]);
  await send('key_landscape_screen', { isLandScape: false });
  expect(await pressBack()).toBe(false);
});

// Closing sends two commands in a fixed order. Once the video floats, closing adds none, so the
// list holds only the command that made it float.
test('a closed page stops its video, unless that floats', async () => {
  const video = createRef<VideoCommands>();
  await render(<VideoView ref={video} />);
  await screen.unmount();
  expect(mockCommands).toEqual([['stopPlay'], ['destroyVideoPlayerView']]);

  mockCommands.length = 0;
  await render(<VideoView ref={video} />);
  video.current?.setupSimpleFloatPlayScreen();
  await screen.unmount();
  expect(mockCommands).toEqual([['setupSimpleFloatPlayScreen']]);
});

// A modal has no page of its own in its context, so this covers the way by the page in front:
// pushing another page over it must give one pause.
test('a film in a dialog pauses while a message is read above its page', async () => {
  await openPage('courseDetail', { id: 1 }, { courseDetail: <Text>活动</Text>, messageList: <Text>消息</Text> });
  await act(async () => void showModal(<VideoView />));
  await act(async () => globalRouter.push('messageList'));
  expect(mockCommands).toEqual([['pausePlay']]);
});

test('a player reports once what Android says twice', async () => {
  globalStore.accountStore.userInfo = { ...globalStore.accountStore.userInfo, nickname: '小林', id: 5 };
  const heard: string[] = [];
  const hear = (name: string) => () => void heard.push(name);
  await render(<Player videoId={9} token="T" onPlay={hear('play')} onPause={hear('pause')} onEnded={hear('ended')} />);
  expect(mockCommands).toEqual([['setupOnlineVideoWithId', '9', 'T']]);
  // Each number goes out by both ways, as Android does it. 1 and 2 call none of the three
  // callbacks; 3, 4, 3 and 6 give play, pause, play and ended, once each although every one came
  // twice.
  for (const playStatus of [1, 2, 3, 4, 3, 6]) {
    await act(async () => mockProps.onVideoStatusCallback({ nativeEvent: { playStatus } }));
    await send('key_player_status_change', { playStatus });
  }
  expect(heard).toEqual(['play', 'pause', 'play', 'ended']);
});

// The stored 95 seconds become a `seekTo` right after the setup, and ids and seconds travel as
// text. After a failure the film is not loaded again until the student presses the button.
test('a lesson goes on where the student stopped, and says what to do when it cannot', async () => {
  globalStore.accountStore.isLogin = true;
  jest.spyOn(CommonApi, 'getStartTime').mockResolvedValue(95);
  const load = jest.spyOn(CommonApi, 'getVideoParams').mockResolvedValue({ video_id: 9, token: 'T' });
  await render(<Player chapterId={71} courseId={7} />);
  expect(mockCommands).toEqual([
    ['setupOnlineVideoWithId', '9', 'T'],
    ['seekTo', '95'],
  ]);

  await act(async () => mockProps.onVideoStatusCallback({ nativeEvent: { playStatus: -1 } }));
  expect(screen.getByText('视频暂时无法播放')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: '重试' })).toBeOnTheScreen();
  expect(load).toHaveBeenCalledTimes(1);
  // The app's own 6 means failed, while Android's 6 means the end was reached. An untranslated
  // number would turn a finished film into a broken one.
  expect(Status.QVNVideoPlayStatusFailed).toBe(6);
});

// The school's own words show while it refuses. After a retry that succeeds, a later break shows
// the general message, so the old reason must not linger.
test('a refused film says why, but not when it breaks off later', async () => {
  globalStore.accountStore.isLogin = true;
  jest.spyOn(CommonApi, 'getStartTime').mockResolvedValue(0);
  const load = jest.spyOn(CommonApi, 'getVideoParams').mockRejectedValue(new Refusal(301, '课程已下架'));
  await render(<Player chapterId={71} courseId={7} />);
  expect(screen.getByText('课程已下架')).toBeOnTheScreen();
  load.mockResolvedValue({ video_id: 9, token: 'T' });
  await fireEvent.press(screen.getByRole('button', { name: '重试' }));
  await act(async () => mockProps.onVideoStatusCallback({ nativeEvent: { playStatus: -1 } }));
  expect(screen.getByText('视频暂时无法播放')).toBeOnTheScreen();
});

test('a film comes after its purchase, and then stays: neither a way back nor a login leads to its start', async () => {
  globalStore.accountStore.loginSuccess('token', 1, false);
  jest.spyOn(CommonApi, 'getStartTime').mockResolvedValue(0);
  const load = jest.spyOn(CommonApi, 'getVideoParams').mockResolvedValue({ video_id: 9, token: '' });
  // Builds the same tree with another ground, so a rerender updates the mounted player instead of
  // starting a new one.
  const lookAt = (change: Partial<PageGround>) => (
    <PageGroundContext value={{ ...presentGround(), visits: 0, ...change }}>
      <Player chapterId={71} courseId={7} />
    </PageGroundContext>
  );
  const comeBack = async (change: Partial<PageGround>) => {
    await screen.rerender(lookAt(change));
    // A timer's turn comes after the promises that are already resolved, so the mocked answers
    // have arrived by then.
    await act(() => new Promise((done) => setTimeout(done)));
  };
  await render(lookAt({}));
  expect(screen.getByText('没有播放权限')).toBeOnTheScreen();
  load.mockResolvedValue({ video_id: 9, token: 'T' });
  await comeBack({ visits: 1 });
  const begun = [['setupOnlineVideoWithId', '9', 'T']];
  expect(mockCommands).toEqual(begun);
  // Playing, then paused: the film has begun before the student comes back.
  for (const playStatus of [3, 4]) {
    await act(async () => mockProps.onVideoStatusCallback({ nativeEvent: { playStatus } }));
  }
  await comeBack({ visits: 2 });
  // Two requests so far: the first look and the return after the purchase. The second return asks
  // for nothing.
  expect(load).toHaveBeenCalledTimes(2);
  await comeBack({ visits: 2, user: 2 });
  // Another user does cause a request, yet the list of commands stays as it was: the running film
  // is not set up anew.
  expect(load).toHaveBeenCalledTimes(3);
  expect(mockCommands).toEqual(begun);
});
