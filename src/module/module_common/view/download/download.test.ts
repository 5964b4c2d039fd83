/*
 * Tests the download helper and the progress hook against a recorded native side. The first test
 * checks what the phone receives for a lesson, the table checks where a file's address leads, and
 * the last one follows two rows through loading, finishing and unmounting. Replies of the phone
 * come from an object that the test changes as it goes.
 */
import { CommonApi } from '@common/api/CommonApi';
import { DOWNLOAD_FILE_TYPE, DOWNLOAD_ROOM_TYPE } from '@common/host/constants';
import { recordHostCalls } from '@common/host/recordHostCalls';
import { Toast } from '@common/ui/modal/Toast';
import { act, renderHook } from '@testing-library/react-native';
import { type EmitterSubscription, NativeEventEmitter } from 'react-native';
import { DownloadHelper } from './DownloadHelper';
import { useDownloadProgress } from './useDownloadProgress';

const { NORMAL_ROOM_DOWNLOAD: NORMAL } = DOWNLOAD_ROOM_TYPE;

test('a lesson is handed to the phone with its room and token, and to nobody else', async () => {
  const printed = jest.spyOn(console, 'warn').mockImplementation();
  // Names and numbers overlap on purpose: `user_number` is in token and user, `user_name` in user
  // and room, so the expected record shows which source wins. `double_speed_play` must not reach
  // the phone.
  const room = {
    token_info: [{ token: 'T', user_number: 1, video_id: 5 }],
    room_info: [{ sign: 'S', user_name: '小林同学' }],
    user_info: { user_name: '小林', user_number: 42 },
    ...{ enable_live_sell: 0, course_id: 7, course_type: 5, double_speed_play: 1 },
  };
  const ask = jest.spyOn(CommonApi, 'getAppStudentRoomCode').mockResolvedValueOnce(room as never);
  const calls = recordHostCalls();
  await DownloadHelper.downloadNormalVideoOrPlayBackMedia(71, '', 1, { QVNCourseTitle: '函数' });
  const record = { token: 'T', video_id: 5, sign: 'S', user_name: '小林同学', user_number: 42 };
  expect(calls).toEqual([
    ['AppActionModule.configDownloadRequestToken', 'T'],
    [
      'AppActionModule.downloadVideoInfo',
      { QVNCourseTitle: '函数' },
      { ...record, enable_live_sell: 0, course_id: 7, course_type: 5 },
    ],
  ]);

  // Without a user the method fails after the reply but before any native call, so the count of
  // calls stays at 2.
  ask.mockResolvedValueOnce({ ...room, user_info: undefined } as never);
  await DownloadHelper.downloadNormalVideoOrPlayBackMedia(71, '', 1, {});
  expect(calls).toHaveLength(2);
  // The failure has been printed by now, and neither token nor sign may appear in it.
  expect(printed.mock.calls.join()).not.toMatch(/"T"|"S"/);
});

// The endings mark the limits: ".MP4" is known in any case, ".data" needs the ware kind "3",
// ".database" is too long, and the last addresses have no ending or are empty.
test.each([
  ['https://a.example/讲义.pdf', '', 'downloaded'],
  ['https://a.example/film.MP4', '', 'watched'],
  ['https://a.example/film.data', '3', 'watched'],
  ['https://a.example/film.database', '3', 'downloaded'],
  ['https://a.example/file', '3', 'downloaded'],
  ['a/b', '3', 'downloaded'],
  ['', '', 'missing'],
])('the file %s of the kind "%s" is %s', (address, ware, expected) => {
  const calls = recordHostCalls();
  // The reset drops calls that earlier rows of the table have left on the same mock.
  const push = jest.spyOn(globalRouter, 'push').mockReset();
  const info = jest.spyOn(Toast, 'info').mockReset();
  DownloadHelper.downloadFile(address, '讲义', '一班', 7, ware, DOWNLOAD_FILE_TYPE.QVN_CLASSWARE_FILE);
  const found = { downloaded: calls.length, watched: push.mock.calls.length, missing: info.mock.calls.length };
  // The expected outcome overrides its zero, so each address must lead to exactly one of the
  // three.
  expect(found).toEqual({ downloaded: 0, watched: 0, missing: 0, [expected]: 1 });
});

test('rows follow their downloads by one timer, which ends with the last row', async () => {
  jest.useFakeTimers();
  // Holds the listener registered last, so the test can report a change in the place of the phone.
  let tell = () => {};
  jest.spyOn(NativeEventEmitter.prototype, 'addListener').mockImplementation((_, listener) => {
    tell = () => listener({});
    return { remove() {} } as EmitterSubscription;
  });
  // Spied on after the fake timers are installed, because those replace the global functions.
  const timers = jest.spyOn(globalThis, 'setInterval');
  const cleared = jest.spyOn(globalThis, 'clearInterval');
  // They load already when the page opens.
  const answers: Record<string, string> = {
    isValidateDownloadingItemWithVideoId: '1',
    getValidateDownloadingProgressWithVideoId: '35.6',
  };
  recordHostCalls(answers);
  const rows = [
    await renderHook(() => useDownloadProgress(5, NORMAL)),
    await renderHook(() => useDownloadProgress(6, NORMAL)),
  ];
  const shown = () => rows.map(({ result }) => result.current);
  expect(shown()).toEqual([35, 35]);

  answers.getValidateDownloadingProgressWithVideoId = '60';
  // One second is enough for the rows to ask again and pass from 35 to 60.
  await act(async () => jest.advanceTimersByTime(1000));
  expect(shown()).toEqual([60, 60]);
  answers.isValidateCompleteItemWithVideoId = '1';
  // No time passes here: the event alone brings the rows to 100.
  await act(async () => tell());
  expect(shown()).toEqual([100, 100]);
  expect(DownloadHelper.getDownloadStateText(5, NORMAL)).toBe('已下载');
  for (const row of rows) await row.unmount();
  // Two rows shared one interval, and it was cleared once both were gone.
  expect(timers).toHaveBeenCalledTimes(1);
  expect(cleared).toHaveBeenCalledWith(timers.mock.results[0].value);
});
