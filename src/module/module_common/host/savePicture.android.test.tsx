/*
 * Follows a picture through NativeAction.saveToCameraRoll up to the album, with downloads that
 * really write a file, since its content decides what happens next. A known kind of picture gets
 * the matching file ending; a drawing goes to a web page in Backstage first, which sends back a
 * PNG. The user reads one toast at the end, whatever the outcome.
 */
import * as dialogs from '@common/ui/modal/dialogs';
import { Backstage } from '@common/ui/web/Backstage';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { File } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { NativeAction } from './NativeAction';

const PNG = 'iVBORw0KGgo=';
const download = jest.spyOn(File, 'downloadFileAsync');
const toast = jest.spyOn(dialogs, 'showToast').mockImplementation();

/** A download that brings this picture, in Base64. */
const bring = (picture: string) =>
  download.mockImplementation(async (_address, file) => {
    // The bytes have to be in the file: with an empty one no kind of picture could be recognised.
    (file as File).write(picture, { encoding: 'base64' });
    return file as File;
  });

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
  // The other cases need a real picture, or they would fail for its content before they reach the
  // step in question.
  if (failing === 'download') download.mockImplementation(answer('download'));
  else bring(PNG);
  jest.mocked(requestPermissionsAsync).mockImplementation(answer('permission'));
  jest.mocked(Asset.create).mockImplementation(answer('saving'));
  await NativeAction.saveToCameraRoll('https://school.example/poster.png');
  expect(toast.mock.calls).toEqual([[message]]);
});

test('a download that never ends is given up', async () => {
  jest.useFakeTimers();
  // Neither resolves nor rejects, so only the time limit can end the saving; 30 seconds on the
  // fake clock are enough for it.
  download.mockReturnValue(new Promise(() => undefined));
  const saved = NativeAction.saveToCameraRoll('https://school.example/poster.png');
  await jest.advanceTimersByTimeAsync(30_000);
  await saved;
  expect(toast.mock.calls).toEqual([['图片保存失败']]);
  jest.useRealTimers();
});

test.each([
  ['PNG', PNG, 'png'],
  ['JPEG', '/9j/4AAQSkY=', 'jpg'],
  ['GIF', 'R0lGODlhAQA=', 'gif'],
  ['WebP', 'UklGRhoAAABXRUJQ', 'webp'],
])('a %s picture is saved under the name of its kind, which iPhones go by', async (_, picture, ending) => {
  jest.mocked(Asset.create).mockResolvedValue(undefined as never);
  bring(picture);
  await NativeAction.saveToCameraRoll('https://school.example/picture');
  await NativeAction.saveToCameraRoll(`data:image/*;base64,${picture}`);
  const named = expect.stringMatching(new RegExp(`\\.${ending}$`));
  expect(jest.mocked(Asset.create).mock.calls).toEqual([[named], [named]]);
  // Two pictures were saved but one was downloaded: the second came as text.
  expect(download).toHaveBeenCalledTimes(1);
});

test.each([
  ['a drawing is saved as the picture that a web page makes of it', { png: PNG }, [PNG], '图片已保存至相册'],
  ['what is no picture is not saved', {}, [], '图片保存失败'],
])('%s', async (_, answer, saved, message) => {
  const pictures: string[] = [];
  jest.mocked(Asset.create).mockImplementation(async (address) => {
    // Reads the file at the moment it is handed to the album, to compare its content and not just
    // its name.
    pictures.push(new File(address).base64Sync());
    return undefined as never;
  });
  bring(btoa('<svg xmlns="http://www.w3.org/2000/svg"/>'));
  await render(<Backstage />);
  // Not awaited yet: the saving waits for the web page's message, which the test itself sends
  // below.
  const saving = NativeAction.saveToCameraRoll('https://school.example/code.svg');
  const page = await screen.findByLabelText('图片', { includeHiddenElements: true });
  // Plays the page's answer: with png the drawing is saved as that picture, and with an empty
  // record the saving fails.
  await fireEvent(page, 'message', { nativeEvent: { data: JSON.stringify(answer), url: 'about:blank' } });
  await saving;
  expect(pictures).toEqual(saved);
  expect(toast.mock.calls).toEqual([[message]]);
  // The page is gone from Backstage once it has answered, also when it made no picture.
  expect(screen.toJSON()).toBeNull();
});
