import { recordHostCalls } from '@common/host/recordHostCalls';
import { ImagePicker } from '@common/ui';
import { Platform } from 'react-native';
import { MediaPickerHelper } from './MediaPickerHelper';

test.each([
  { version: 32, answer: 1, permission: 'WRITE_EXTERNAL_STORAGE', opens: true },
  { version: 32, answer: 0, permission: 'WRITE_EXTERNAL_STORAGE', opens: false },
  { version: 33, answer: 0, permission: undefined, opens: true },
])('version $version answers $answer', async ({ version, answer, permission, opens }) => {
  Object.defineProperty(Platform, 'Version', { configurable: true, get: () => version });
  const calls = recordHostCalls({ show: Promise.resolve(answer) });
  const library = jest
    .spyOn(ImagePicker, 'launchImageLibraryAsync')
    .mockResolvedValue({ canceled: true, assets: null });
  const fail = jest.fn();
  await MediaPickerHelper.showOpenImagePicker(true, jest.fn(), fail);
  const asked = calls.filter(([method]) => method === 'PermissionDialog.show').map(([, names]) => names);
  expect(asked).toEqual(permission ? [[`android.permission.${permission}`]] : []);
  expect([library.mock.calls.length, fail.mock.calls.length]).toEqual(opens ? [1, 1] : [0, 0]);
});
