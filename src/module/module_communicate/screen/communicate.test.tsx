/*
 * Opens the real page and checks what becomes of an unsent message: it outlives the closing of its
 * sheet, and it is held back while one of its pictures has failed. Requests are recorded, and only
 * the picker and the picture upload are mocked.
 */
import { CommonApi } from '@common/api/CommonApi';
import { openPage } from '@common/app/openPage';
import { answerRequests, type SentRequest } from '@common/network/answerRequests';
import { Refusal } from '@common/network/failures';
import { MediaPickerHelper } from '@common/view/upload/MediaPickerHelper';
import { act, fireEvent, screen } from '@testing-library/react-native';

/**
 * Waits until the button appears, since pages and sheets open with a delay.
 */
const press = async (name: string | RegExp) => fireEvent.press((await screen.findAllByRole('button', { name }))[0]);

const picture = { uri: 'file:///a.png', name: '甲', type: 'image/png', size: 1 };

beforeEach(() => {
  Object.assign(globalStore.accountStore, { isLogin: true, user_id: 1 });
  jest.spyOn(MediaPickerHelper, 'showOpenImagePicker').mockImplementation(async (_, take) => take([picture]));
});

/**
 * Only a message has `content` in its body, which tells it from the page's other requests.
 */
const isMessage = ({ body }: SentRequest) => body?.content;

const addPicture = async () => {
  await press(/添加图片/);
  await press('从手机相册选择');
};

const openAgain = async () => {
  await act(async () => closeModal());
  await press('发起沟通');
};

test('a message waits with its pictures for whoever closes the sheet, also with one on its way', async () => {
  const sent = answerRequests({ '*': {} });
  // Replaced as soon as the promise below is created; calling it later ends the upload at a moment
  // the test chooses.
  let arrive = () => {};
  const upload = new Promise<never>((resolve) => {
    arrive = () => resolve([{ path: 'a.png', originalName: '甲' }] as never);
  });
  jest.spyOn(CommonApi, 'uploadImages').mockReturnValue(upload);

  await openPage('communicate', { id: 9, teacher_id: 4 });
  await press('发起沟通');
  await addPicture();
  await fireEvent.changeText(await screen.findByLabelText('沟通内容'), '这题不会');
  // The sheet closes and opens while the picture is still on its way.
  await openAgain();
  await act(async () => arrive());
  expect(await screen.findByRole('button', { name: '查看图片' })).toBeOnTheScreen();
  await openAgain();
  await press('发布');
  // The picture that arrived after the reopening is sent too, as JSON text with its address as the
  // key.
  expect(sent.filter(isMessage).map(({ body }) => [body.content, body.img_url])).toEqual([
    ['这题不会', '[{"a.png":"甲"}]'],
  ]);
  // A message that was sent leaves no draft behind.
  await press('发起沟通');
  expect(screen.getByLabelText('沟通内容')).toHaveDisplayValue('');
  expect(screen.queryByRole('button', { name: '查看图片' })).toBeNull();
});

test('a message is not sent without the picture that has failed', async () => {
  const sent = answerRequests({ '*': {} });
  jest.spyOn(CommonApi, 'uploadImages').mockRejectedValue(new Refusal(201, '稍后再试'));
  await openPage('communicate', { id: 9, teacher_id: 4 });
  await press('发起沟通');
  await addPicture();
  await fireEvent.changeText(await screen.findByLabelText('沟通内容'), '这题不会');
  await press('发布');
  expect(sent.filter(isMessage)).toEqual([]);
  // Giving up the failed picture frees the message, which then goes out with its text alone.
  await press('取消上传');
  await press('发布');
  expect(sent.filter(isMessage)).toHaveLength(1);
});
