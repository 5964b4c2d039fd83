/*
 * Drives the picture uploaders through their buttons, with the phone's picker and the upload
 * request replaced by mocks. Each test sets what the server answers, presses its way to an upload,
 * lets the fake clock run, and then checks what the page was told and which buttons are left. The
 * last test does the same for a picker sheet that lies over another sheet.
 */
import { CommonApi } from '@common/api/CommonApi';
import { Declined, Refusal } from '@common/network/failures';
import { Provider } from '@common/ui';
import * as dialogs from '@common/ui/modal/dialogs';
import { ModalView } from '@common/ui/modal/ModalView';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { ImageAlertPicker } from './ImageAlertPicker';
import { ImageUploader } from './ImageUploader';
import { MediaPickerHelper } from './MediaPickerHelper';

const picked = { uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg', size: 1 };
/**
 * Files as pages get them. `stored` gives the same files as the server answers them, with
 * `originalName` for `name`, so an upload answered with `stored('1')` should reach the page as
 * `named('1')`.
 */
const named = (...names: string[]) => names.map((name) => ({ path: `https://school.example/${name}`, name }));
const stored = (...names: string[]) => named(...names).map(({ path, name }) => ({ path, originalName: name }));
/**
 * Takes the first match, as several tiles may carry the same label.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getAllByRole('button', { name })[0]);
/**
 * Timers are fake, so waiting means moving the clock; `act` also lets promises and the renders
 * they cause finish before the next check.
 */
const settle = () => act(async () => jest.advanceTimersByTime(1000));

const uploadImages = jest.spyOn(CommonApi, 'uploadImages');
const toast = jest.spyOn(dialogs, 'showToast').mockImplementation();

beforeEach(() => {
  jest.useFakeTimers();
  // The picker answers at once with one picture, through its second argument.
  jest.spyOn(MediaPickerHelper, 'showOpenImagePicker').mockImplementation(async (_, ok) => ok([picked]));
});

const show = (view?: ReactNode) =>
  render(
    <Provider>
      {view}
      <ModalView />
    </Provider>,
  );

describe('a picture uploader', () => {
  // These mocks are shared by the tests of this group, so the exact call lists below need the
  // calls of earlier tests to be cleared.
  const on = { onUploading: jest.fn(), onUploadComplete: jest.fn(), onDelete: jest.fn() };
  const add = async () => {
    await press(/添加图片/);
    await press('从手机相册选择');
    await settle();
  };
  const pictures = () => screen.queryAllByRole('button', { name: '查看图片' }).length;

  test('holds as many as it may, and gives all of them to the page', async () => {
    await show(<ImageUploader maxCount={3} uploaderImages={named('1', '2')} {...on} />);
    // Two files come back for one free place: 2 + 2 is 4, over the limit of 3, so "4" is dropped
    // and the toast appears.
    uploadImages.mockResolvedValue(stored('3', '4'));
    await add();
    expect(on.onUploadComplete.mock.calls).toEqual([[named('1', '2', '3')]]);
    expect(toast.mock.calls).toEqual([['最多3张']]);
    // A full grid has no tile for adding.
    expect(screen.queryByRole('button', { name: /添加图片/ })).toBeNull();
    // Index 1 is the second picture, so "1" and "3" remain.
    await fireEvent.press(screen.getAllByRole('button', { name: '删除' })[1]);
    expect(on.onDelete.mock.calls).toEqual([[named('1', '3')]]);
  });

  test('changes nothing once it is locked', async () => {
    await show(<ImageUploader isLocked uploaderImages={named('1')} />);
    // The one button left opens the picture: neither deleting nor adding is offered.
    expect(screen.getAllByRole('button')).toEqual([screen.getByRole('button', { name: '查看图片' })]);
  });

  test('tells the page of a failure, and tries again or gives up', async () => {
    await show(<ImageUploader maxCount={0} {...on} />);
    // The first request fails and the second, made by the retry, succeeds.
    uploadImages.mockRejectedValueOnce(new Refusal(201, '')).mockResolvedValueOnce(stored('1'));
    await add();
    // A failed upload ends with `onUploadComplete` too. `[[[]]]` reads as one call with one
    // argument, the still empty list.
    expect([on.onUploading.mock.calls.length, on.onUploadComplete.mock.calls]).toEqual([1, [[[]]]]);
    await press(/点击重试/);
    await settle();
    expect(on.onUploadComplete).toHaveBeenLastCalledWith(named('1'));

    uploadImages.mockRejectedValueOnce(new Refusal(201, ''));
    await add();
    await press('取消上传');
    expect(screen.getByRole('button', { name: /添加图片/ })).toBeOnTheScreen();
    // Giving up drops the failed picture only; the one stored before stays.
    expect(pictures()).toBe(1);
  });

  test('sends them one by one, again where that may help, and lets one that is too large be replaced', async () => {
    await show(<ImageUploader multiple {...on} />);
    const picker = jest.spyOn(MediaPickerHelper, 'showOpenImagePicker');
    const choose = (...names: string[]) =>
      picker.mockImplementationOnce(async (_, ok) => ok(names.map((name) => ({ ...picked, name }))));
    // Answers in the order of the requests: "1" is declined, "2" is refused, "3" is stored, then
    // "2" is stored on the retry and "4" as the replacement for "1".
    const answers = [new Declined('文件太大了'), new Refusal(201, '稍后再试'), stored('3'), stored('2'), stored('4')];
    uploadImages.mockImplementation(async () => {
      const answer = answers.shift();
      if (answer instanceof Error) throw answer;
      return answer ?? [];
    });
    choose('1', '2', '3');
    await add();
    await press(/点击重试/);
    await settle();
    choose('4');
    // The tile of the declined picture shows the reason, and a press on it leads to choosing
    // another.
    await press(/文件太大/);
    await press('从手机相册选择');
    await settle();
    // Each request carries one file. The retry sends "2" again but not "1", since a declined file
    // would be declined again.
    expect(uploadImages.mock.calls.map(([files]) => files?.map(({ name }) => name))).toEqual(
      ['1', '2', '3', '2', '4'].map((name) => [name]),
    );
    // Files stand in the order in which they were stored, not the order in which they were chosen.
    expect(on.onUploadComplete).toHaveBeenLastCalledWith(named('3', '2', '4'));
    expect(screen.getByRole('button', { name: /添加图片/ })).toBeOnTheScreen();
  });

  test('shows other pictures when the page gives them', async () => {
    const { rerender } = await render(<ImageUploader uploaderImages={named('1')} />);
    // The list is replaced, not extended: two pictures are shown, not three.
    await rerender(<ImageUploader uploaderImages={named('2', '3')} />);
    expect(pictures()).toBe(2);
  });
});

test('a picture chosen in a sheet over a form leaves the form open', async () => {
  const uploaderSuccess = jest.fn();
  await show();
  await act(async () => {
    // The form opens first and the picker second, so the picker lies on top.
    showBottomModal(<ImageUploader />);
    showBottomModal(<ImageAlertPicker uploaderSuccess={uploaderSuccess} />);
  });
  // The camera takes its success callback as the first argument, the library as the second.
  jest.spyOn(MediaPickerHelper, 'showOpenImageCamera').mockImplementation(async (ok) => ok([picked]));
  uploadImages.mockRejectedValueOnce(new Refusal(201, '')).mockResolvedValueOnce(stored('1'));
  await press('拍照');
  await settle();
  await press('重新上传');
  await settle();
  // One call in spite of two requests: the failed first try is not reported as a success.
  expect(uploaderSuccess.mock.calls).toEqual([[stored('1')]]);
  // Only the upper sheet has closed; the form's tile is still there.
  expect(screen.queryByRole('button', { name: '拍照' })).toBeNull();
  expect(screen.getByRole('button', { name: /添加图片/ })).toBeOnTheScreen();
});
