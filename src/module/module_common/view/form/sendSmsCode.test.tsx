/*
 * Drives `sendSmsCode` with a mocked request, first without a captcha and then through the real
 * dialog in a second `ModalView`. `sent` counts how often the promise resolved, which tells a code
 * that went out from a failure.
 */
import { CommonApi } from '@common/api/CommonApi';
import { NativeAction } from '@common/host/NativeAction';
import { LoginApi } from '@common/login/LoginApi';
import { Refusal } from '@common/network/failures';
import { Provider, Text } from '@common/ui';
import * as dialogs from '@common/ui/modal/dialogs';
import { ModalView } from '@common/ui/modal/ModalView';
import { SMS_CODE_VERIFY } from '@common/ui/modal/modalEvents';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { sendSmsCode } from './sendSmsCode';

const MOBILE = '13800000000';
const toast = jest.spyOn(dialogs, 'showToast').mockImplementation();
const request = jest.spyOn(CommonApi, 'sendSmsCode');
const sent = jest.fn();
/**
 * The promise stays pending after a failure, so it is not awaited here; `void` keeps `act` from
 * waiting for it.
 */
const send = () => act(async () => void sendSmsCode(MOBILE, 'landPageChannelLink').then(sent));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(NativeAction, 'isAppCompareStatus').mockReturnValue(true);
});

test('without a captcha the code goes out at once; a failure leaves the caller waiting', async () => {
  globalStore.configStore.setConfigs({});
  request.mockRejectedValueOnce(new Refusal(201, '发送太频繁'));
  await send();
  expect(sent).not.toHaveBeenCalled();
  request.mockClear().mockResolvedValue(null);
  await act(async () => {
    // The second tap comes while the first request runs, and `Once` drops it: one request, one
    // toast, one `sent`.
    for (let tap = 0; tap < 2; tap++) sendSmsCode(MOBILE, 'landPageChannelLink').then(sent);
  });
  expect(request).toHaveBeenCalledTimes(1);
  expect(request).toHaveBeenLastCalledWith(MOBILE, 'landPageChannelLink', { captcha: '', key: '' });
  // The refusal with 201 above left no toast here, while the one with 203 below shows its words.
  expect(toast.mock.calls).toEqual([['验证码已成功发送！']]);
  expect(sent).toHaveBeenCalledTimes(1);
  request.mockRejectedValueOnce(new Refusal(203, '今日次数已用完'));
  await send();
  expect(toast).toHaveBeenLastCalledWith('今日次数已用完');
  expect(sent).toHaveBeenCalledTimes(1);
});

test('the captcha stands above an open sheet and closes when the code was sent', async () => {
  // Turns the captcha on; the empty settings of the first test leave it off.
  globalStore.configStore.setConfigs({ common_setting: { is_send_sms: 1 } });
  const getCaptcha = jest.spyOn(LoginApi, 'getCaptcha').mockResolvedValue({ img: '', key: 'k1' });
  await render(
    <Provider>
      <ModalView />
      <ModalView listenerKey={SMS_CODE_VERIFY} />
    </Provider>,
  );
  // An ordinary modal in the view without a key, which must survive the captcha's closing.
  await act(async () => showModal(<Text>提现</Text>));
  await send();
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('请输入图形验证码'), text);
  await type('ab12');
  const confirm = () => fireEvent.press(screen.getByText('确定'));

  // A failure that does not blame the captcha keeps the picture, so the one load is that of the
  // opening.
  request.mockRejectedValueOnce(new Refusal(201, '发送太频繁'));
  await confirm();
  expect(getCaptcha).toHaveBeenCalledTimes(1);
  // These words must equal `WRONG_CAPTCHA` in `sendSmsCode`, which compares them to decide whether
  // to load a new picture.
  request.mockRejectedValueOnce(new Refusal(201, '图形验证码错误，请重新输入'));
  await confirm();
  expect(getCaptcha).toHaveBeenCalledTimes(2);
  expect(screen.getByText('图形验证码错误，请重新输入')).toBeOnTheScreen();
  expect(sent).not.toHaveBeenCalled();

  request.mockResolvedValueOnce(null);
  await type('cd34');
  await confirm();
  // Gives the dialog time to close before the test looks for it.
  await act(async () => jest.advanceTimersByTime(300));
  expect(sent).toHaveBeenCalledTimes(1);
  expect(screen.queryByLabelText('请输入图形验证码')).toBeNull();
  expect(screen.getByText('提现')).toBeOnTheScreen();
});
