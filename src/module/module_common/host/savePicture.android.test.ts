/*
 * Runs NativeAction.saveToCameraRoll with download, permission and album replaced, and reads the
 * outcome from the toast. Failures don't reject: the awaited call ends normally and the user gets
 * one message, with a text of its own for a refused permission.
 */
import * as dialogs from '@common/ui/modal/dialogs';
import { File } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { NativeAction } from './NativeAction';

test.each([
  { failing: 'nothing', message: '图片已保存至相册' },
  { failing: 'download', message: '图片保存失败' },
  { failing: 'permission', message: '申请权限失败' },
  { failing: 'saving', message: '图片保存失败' },
])('when $failing fails the user reads $message', async ({ failing, message }) => {
  const answer = (step: string) => async () => {
    if (step === failing) throw new Error(step);
    return undefined as never;
  };
  jest.spyOn(File, 'downloadFileAsync').mockImplementation(answer('download'));
  jest.mocked(requestPermissionsAsync).mockImplementation(answer('permission'));
  jest.mocked(Asset.create).mockImplementation(answer('saving'));
  const toast = jest.spyOn(dialogs, 'showToast').mockImplementation();
  await NativeAction.saveToCameraRoll('https://school.example/poster.png');
  expect(toast.mock.calls).toEqual([[message]]);
});

test('a download that never ends is given up', async () => {
  // Must come before the saving starts, or its time limit would run on the real clock.
  jest.useFakeTimers();
  jest.spyOn(File, 'downloadFileAsync').mockReturnValue(new Promise(() => undefined));
  const toast = jest.spyOn(dialogs, 'showToast').mockImplementation();
  const saved = NativeAction.saveToCameraRoll('https://school.example/poster.png');
  // The async variant also lets promises settle between timers, so the code after the time limit
  // gets to run.
  await jest.advanceTimersByTimeAsync(30_000);
  await saved;
  expect(toast.mock.calls).toEqual([['图片保存失败']]);
  jest.useRealTimers();
});

test('a picture that comes as text is saved without a download', async () => {
  const write = jest.spyOn(File.prototype, 'write').mockImplementation();
  const download = jest.spyOn(File, 'downloadFileAsync');
  await NativeAction.saveToCameraRoll('data:image/png;base64,iVBORw0KGgo=');
  // Only what follows the comma is written, and as Base64, so that the file holds the picture's
  // bytes and not their text.
  expect(write).toHaveBeenCalledWith('iVBORw0KGgo=', { encoding: 'base64' });
  expect(download).not.toHaveBeenCalled();
});
