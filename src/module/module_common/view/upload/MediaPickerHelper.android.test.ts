/*
 * Checks on Android which permission is asked for before the library opens, and under what name
 * and type pictures are handed over. The library is replaced and the host's answer given, so each
 * case sets the version and the outcome itself.
 */
import { recordHostCalls } from '@common/host/recordHostCalls';
import { ImagePicker } from '@common/ui';
import type { ImagePickerResult } from 'expo-image-picker';
import { Platform } from 'react-native';
import { MediaPickerHelper } from './MediaPickerHelper';

// 32 and 33 lie on either side of the version from which nothing is asked, so the answer 0 blocks
// the one but not the other.
test.each([
  { version: 32, answer: 1, permission: 'WRITE_EXTERNAL_STORAGE', opens: true },
  { version: 32, answer: 0, permission: 'WRITE_EXTERNAL_STORAGE', opens: false },
  { version: 33, answer: 0, permission: undefined, opens: true },
])('version $version answers $answer', async ({ version, answer, permission, opens }) => {
  Object.defineProperty(Platform, 'Version', { configurable: true, get: () => version });
  const calls = recordHostCalls({ show: Promise.resolve(answer) });
  // Cancels at once, so that an opened library shows as one launch and one `fail`.
  const library = jest
    .spyOn(ImagePicker, 'launchImageLibraryAsync')
    .mockResolvedValue({ canceled: true, assets: null });
  const fail = jest.fn();
  await MediaPickerHelper.showOpenImagePicker(true, jest.fn(), fail);
  const asked = calls.filter(([method]) => method === 'PermissionDialog.show').map(([, names]) => names);
  expect(asked).toEqual(permission ? [[`android.permission.${permission}`]] : []);
  // A refused permission leaves both at 0: no launch and no `fail`.
  expect([library.mock.calls.length, fail.mock.calls.length]).toEqual(opens ? [1, 1] : [0, 0]);
});

test('pictures are sent as what every browser shows, and called so', async () => {
  Object.defineProperty(Platform, 'Version', { configurable: true, get: () => 33 });
  const uri = 'file:///cache/1.jpeg';
  // One type to convert and one to keep; the second name has two dots, of which only the last
  // starts the extension.
  const assets = [
    { uri, fileName: 'IMG_1.heic', mimeType: 'image/heic' },
    { uri, fileName: '板书.v2.png', mimeType: 'image/png' },
  ];
  const library = jest
    .spyOn(ImagePicker, 'launchImageLibraryAsync')
    .mockResolvedValue({ canceled: false, assets } as ImagePickerResult);
  const ok = jest.fn();
  await MediaPickerHelper.showOpenImagePicker(true, ok, jest.fn());
  expect(library.mock.lastCall?.[0]?.quality).toBeLessThan(1);
  expect(ok.mock.calls[0][0]).toMatchObject([
    { name: 'IMG_1.jpg', type: 'image/jpeg' },
    { name: '板书.v2.png', type: 'image/png' },
  ]);
});
