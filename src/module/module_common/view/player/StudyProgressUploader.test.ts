/*
 * Checks which uploads follow from what a player reports. The tests play a student by `tell` and
 * `move`, let time pass with fake timers, and compare the calls to the spied `rememberVedioTime`.
 * The uploader keeps its state in module variables, so each test starts by closing the stretch
 * that the last one may have left open.
 */
import { CommonApi } from '@common/api/CommonApi';
import { QVNVideoPlayStatusEnum as Status } from '@common/enum/PlayEnums';
import { NoAnswer } from '@common/network/failures';
import { keyValueStore } from '@common/storage/keyValueStore';
import { StorageHelper } from '@common/storage/StorageHelper';
import { AppState } from 'react-native';
import { StudyProgressUploader } from './StudyProgressUploader';
import { sendUnsent, stoppedAt } from './unsentStudy';

/**
 * Can be taken off the class because these methods name `StudyProgressUploader` and not `this`.
 */
const { onVideoPlayStatusChange: tell, onVideoProgressChange: move } = StudyProgressUploader;
const {
  QVNVideoPlayStatusReady: Ready,
  QVNVideoPlayStatusPlaying: Playing,
  QVNVideoPlayStatusPaused: Paused,
  QVNVideoPlayStatusReachEnd: ReachEnd,
  QVNVideoPlayStatusUnload: Unload,
} = Status;

const upload = jest.spyOn(CommonApi, 'rememberVedioTime');
/** What was sent: chapter, position, seconds watched. */
const sent = () =>
  upload.mock.calls.map(([{ chapter_id, time, current_time }]) => [chapter_id, time, Math.round(current_time)]);
/**
 * The async variant also lets promises settle between timers, which saving and sending rely on.
 */
const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

// The order counts: `Unload` may still save something, which clearing the storage and resetting
// the spy then remove.
beforeEach(() => {
  tell(Unload);
  StorageHelper.clear();
  jest.useFakeTimers();
  // The fake clock starts at 0, and a `studyStartTime` of 0 means that nobody watches. A second
  // later a stretch can begin.
  jest.advanceTimersByTime(1000);
  upload.mockReset().mockResolvedValue(undefined);
  globalStore.accountStore.isLogin = true;
  globalStore.accountStore.user_id = 1;
  tell(Ready);
});

test('a lesson is counted once a minute and when it pauses', async () => {
  tell(Playing);
  // The chapter may come as text; it is sent as a number.
  move('71', 100, 600);
  await wait(60);
  move(71, 160, 600);
  await wait(20);
  tell(Paused);
  // Ten minutes of pause add nothing, and `ReachEnd` finds no open stretch to send.
  await wait(600);
  tell(ReachEnd);
  expect(sent()).toEqual([
    [71, 100, 60],
    [71, 160, 20],
  ]);
});

// The limit is 600 - 60 = 540: 539 is sent as it is, 545 becomes 600. A position past the length,
// or a length of 0, sends nothing.
test.each([
  ['in the middle', 539, 600, [[71, 539, 5]]],
  ['within the last minute, which counts as the end', 545, 600, [[71, 600, 5]]],
  ['beyond the end', 601, 600, []],
  ['before its length is known', 0, 0, []],
])('who stops %s', async (_, position, duration, expected) => {
  tell(Playing);
  move(71, position, duration);
  await wait(5);
  tell(Paused);
  expect(sent()).toEqual(expected);
});

test('neither guests nor videos without a lesson are counted', async () => {
  tell(Playing);
  move('', 10, 600);
  move(0, 10, 600);
  await wait(300);
  tell(Paused);
  globalStore.accountStore.isLogin = false;
  tell(Playing);
  move(71, 10, 600);
  await wait(300);
  tell(Paused);
  expect(sent()).toEqual([]);
});

// `Ready` and the second `Playing` leave the stretch open, so 20 + 10 = 30 seconds go to 71. The
// first position of 72 closes it and opens another.
test('a stall loses no time, and the next lesson gets none of it', async () => {
  tell(Playing);
  move(71, 10, 600);
  await wait(20);
  tell(Ready);
  tell(Playing);
  await wait(10);
  move(72, 0, 900);
  await wait(5);
  tell(Unload);
  expect(sent()).toEqual([
    [71, 10, 30],
    [72, 0, 5],
  ]);
});

describe('what the school did not answer', () => {
  const start = jest.spyOn(CommonApi, 'getStartTime');
  // Fifty seconds stay below the minute, so each call makes just one upload of its own, at the
  // pause.
  const play = async (chapter: number, position: number) => {
    tell(Playing);
    move(chapter, position, 600);
    await wait(50);
    tell(Paused);
    await wait(1);
  };

  // Two failed uploads leave 50 + 50 = 100 seconds and the furthest position, 70.
  beforeEach(async () => {
    jest.spyOn(console, 'warn').mockImplementation();
    upload.mockRejectedValue(new NoAnswer('offline'));
    start.mockReset().mockRejectedValue(new NoAnswer('offline'));
    await play(71, 20);
    await play(71, 70);
    upload.mockReset().mockResolvedValue(undefined);
  });

  // The number after the name is the position the school reports. At 20 the first stretch has
  // arrived, so 50 seconds remain; at 300 the position sent is 300, so the student is not set back
  // to 70.
  test.each([
    ['has not arrived', 0, [71, 70, 100]],
    ['has arrived in part', 20, [71, 70, 50]],
    ['ends before the place where the student was once', 300, [71, 300, 100]],
  ])('and %s goes out once, when the app opens next', async (_, place, expected) => {
    start.mockResolvedValue(place);
    expect(await stoppedAt(71)).toBe(Math.max(place, 70));
    // The first attempt fails too, so the rest must survive it and go out again.
    upload.mockRejectedValueOnce(new NoAnswer('offline'));
    sendUnsent();
    await wait(1);
    expect(sent()).toEqual([expected]);
    upload.mockClear();
    // Two calls at once must send one upload, and the later call finds nothing left.
    sendUnsent();
    sendUnsent();
    await wait(1);
    sendUnsent();
    await wait(600);
    expect(sent()).toEqual([expected]);
  });

  // Writing throws here, yet the new stretch is sent, and the older one after it.
  test('goes out also from a device that is full', async () => {
    const full = jest.spyOn(keyValueStore, 'set').mockImplementation(() => {
      throw new Error('full');
    });
    start.mockResolvedValue(0);
    await play(72, 5);
    full.mockRestore();
    expect(sent()).toEqual([
      [72, 5, 50],
      [71, 70, 100],
    ]);
  });

  test('goes with the next upload of the same user', async () => {
    start.mockResolvedValue(0);
    // The rest belongs to user 1, so user 2's upload goes alone. User 1's next one takes it along,
    // and the third shows that it is not sent twice.
    globalStore.accountStore.user_id = 2;
    await play(72, 5);
    globalStore.accountStore.user_id = 1;
    await play(72, 5);
    await play(72, 5);
    expect(sent()).toEqual([
      [72, 5, 50],
      [72, 5, 50],
      [71, 70, 100],
      [72, 5, 50],
    ]);
  });
});

test('whoever puts the app away has watched until then, and the next student gets none of the rest', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  // From here on each login sends what is left: this test stays the last one.
  StudyProgressUploader.start();
  tell(Playing);
  move(71, 10, 600);
  await wait(20);
  // Calls the handler that `start` has registered. Twenty seconds are sent now; the thirty after
  // that are dropped at the pause, because the user is no longer the one who watched.
  listen.mock.lastCall?.[1]('background');
  await wait(30);
  globalStore.accountStore.user_id = 2;
  tell(Paused);
  expect(sent()).toEqual([[71, 10, 20]]);
});
