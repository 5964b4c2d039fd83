import { CommonApi } from '@common/api/CommonApi';
import { QVNVideoPlayStatusEnum as Status } from '@common/enum/PlayEnums';
import { NoAnswer } from '@common/network/failures';
import { StudyProgressUploader } from './StudyProgressUploader';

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
const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

beforeEach(() => {
  tell(Unload);
  jest.useFakeTimers();
  jest.advanceTimersByTime(1000);
  upload.mockReset().mockResolvedValue(undefined);
  globalStore.accountStore.isLogin = true;
  globalStore.accountStore.user_id = 1;
  tell(Ready);
});

test('a lesson is counted once a minute and when it pauses', async () => {
  tell(Playing);
  move('71', 100, 600);
  await wait(60);
  move(71, 160, 600);
  await wait(20);
  tell(Paused);
  await wait(600);
  tell(ReachEnd);
  expect(sent()).toEqual([
    [71, 100, 60],
    [71, 160, 20],
  ]);
});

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

test('what did not arrive goes with the next upload, of the same user only', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  upload.mockRejectedValue(new NoAnswer('offline'));
  tell(Playing);
  move(71, 10, 600);
  await wait(60);
  move(71, 70, 600);
  await wait(50);
  tell(Paused);
  await wait(1);

  upload.mockReset().mockResolvedValue(undefined);
  const play = async (chapter: number) => {
    tell(Playing);
    move(chapter, 5, 600);
    await wait(5);
    tell(Paused);
  };
  globalStore.accountStore.user_id = 2;
  await play(72);
  globalStore.accountStore.user_id = 1;
  await play(72);
  await play(72);
  expect(sent()).toEqual([
    [72, 5, 5],
    [71, 70, 110],
    [72, 5, 5],
    [72, 5, 5],
  ]);
});
