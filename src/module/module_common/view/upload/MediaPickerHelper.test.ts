/*
 * Checks what comes of a picked video and of a refused camera: which callback runs, with what, and
 * which toast appears.
 */
import { ImagePicker } from '@common/ui';
import * as dialogs from '@common/ui/modal/dialogs';
import type { ImagePickerResult } from 'expo-image-picker';
import { MediaPickerHelper } from './MediaPickerHelper';

jest.mock('expo-image-picker', () => ({ requestCameraPermissionsAsync: async () => ({ granted: false }) }));

/**
 * Exactly at the limit of 50 × 1,000,000 bytes, with an extension that does not fit its type.
 */
const film = { uri: 'file:///tmp/IMG_1.MOV', fileName: 'IMG_1.MOV', mimeType: 'video/mp4', fileSize: 50_000_000 };

/** What the page and the user hear of it when this is picked from the phone's library. */
async function pickVideo(assets: object[] | null) {
  const result = { canceled: !assets, assets } as ImagePickerResult;
  jest.spyOn(ImagePicker, 'launchImageLibraryAsync').mockResolvedValue(result);
  const [ok, fail, toast] = [jest.fn(), jest.fn(), jest.spyOn(dialogs, 'showToast').mockImplementation()];
  // `pickVideo` runs several times in one test, and the toasts of earlier runs would be counted
  // again.
  toast.mockClear();
  await MediaPickerHelper.showOpenVideoPicker(ok, fail);
  return { ok: ok.mock.calls, fail: fail.mock.calls.length, toast: toast.mock.calls };
}

test('videos have a limit, and a name that the school takes', async () => {
  const file = { uri: film.uri, name: 'IMG_1.mp4', type: 'video/mp4', size: 50_000_000 };
  // The limit itself passes; one byte more brings a toast and neither callback. Cancelling counts
  // as a failure, an empty choice as nothing.
  expect(await pickVideo([film])).toEqual({ ok: [[[file]]], fail: 0, toast: [] });
  expect(await pickVideo([{ ...film, fileSize: 50_000_001 }])).toEqual({ ok: [], fail: 0, toast: [['最大50M']] });
  expect(await pickVideo(null)).toEqual({ ok: [], fail: 1, toast: [] });
  expect(await pickVideo([])).toEqual({ ok: [], fail: 0, toast: [] });
});

test('who has refused the camera once hears where to allow it', async () => {
  const toast = jest.spyOn(dialogs, 'showToast').mockImplementation();
  await MediaPickerHelper.showOpenImageCamera(jest.fn(), jest.fn());
  expect(toast.mock.calls).toEqual([['请先在手机的“设置”中允许使用相机']]);
});
