/*
 * Tests the checks of what a user types and the button that sends a code. The checks run as a
 * table of calls with the message each should show. The button runs with a mocked sendSmsCode,
 * first directly and then through the real captcha dialog; `start` records what the countdown was
 * told.
 */
import { CommonApi } from '@common/api/CommonApi';
import { NativeAction } from '@common/host/NativeAction';
import { Refusal } from '@common/network/failures';
import { Provider } from '@common/ui';
import * as dialogs from '@common/ui/modal/dialogs';
import { ModalView } from '@common/ui/modal/ModalView';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { InputCheckHelper } from './InputCheckHelper';
import { LoginApi } from './LoginApi';

const MOBILE = '13800000000';
const toast = jest.spyOn(dialogs, 'showToast').mockImplementation();
const sendSmsCode = jest.spyOn(CommonApi, 'sendSmsCode');
const start = jest.fn();

beforeEach(() => {
  jest.spyOn(NativeAction, 'isAppCompareStatus').mockReturnValue(true);
  // The stores outlive a test: without this the captcha setting of the last test could reach
  // another one.
  globalStore.configStore.setConfigs({});
});

/**
 * Taking the methods off the class works because they call each other by the class name, not by
 * `this`.
 */
const { isMobilePass, isPwdPass, isSmsCodePass, isMobileAndSmsCodePass, isForgetPwdPass, isLoginByPwdPass } =
  InputCheckHelper;
// An empty message stands for a pass. Combined checks stop at the first problem, so two empty
// fields give one toast, about the number. Passwords pass from 6 to 16 characters: 5 and 17 fail.
test.each<[() => boolean, string]>([
  [() => isMobilePass(''), '请输入手机号'],
  [() => isMobilePass('1380000000'), '手机号格式不正确'],
  [() => isMobilePass(MOBILE), ''],
  [() => isSmsCodePass(''), '请输入验证码'],
  [() => isSmsCodePass('1'), ''],
  [() => isMobileAndSmsCodePass('', ''), '请输入手机号'],
  [() => isPwdPass(''), '请输入密码'],
  [() => isPwdPass('', true), '请输入新密码'],
  [() => isPwdPass('12345'), '密码格式不正确'],
  [() => isPwdPass('123456'), ''],
  [() => isPwdPass('1234567890123456'), ''],
  [() => isPwdPass('12345678901234567'), '密码格式不正确'],
  [() => isForgetPwdPass(MOBILE, '1', ''), '请输入新密码'],
  [() => isLoginByPwdPass(MOBILE, ''), '请输入密码'],
])('%s: %s', (check, message) => {
  expect(check()).toBe(!message);
  expect(toast.mock.calls).toEqual(message ? [[message]] : []);
});

test('the code button counts down only when a code was sent', async () => {
  const onFailure = jest.fn();
  const press = (mobile: string) => InputCheckHelper.checkCountDownPress(start, mobile, 'login', onFailure);
  await press('138');
  expect(start.mock.calls).toEqual([[false]]);
  expect(sendSmsCode).not.toHaveBeenCalled();

  sendSmsCode.mockRejectedValueOnce(new Refusal(201, '发送太频繁'));
  await press(MOBILE);
  expect(onFailure).toHaveBeenCalledTimes(1);
  // Forgets the refused call, so that the count below is of the double press alone. `start` is not
  // cleared: its list shows that the refusal added nothing.
  sendSmsCode.mockClear();
  sendSmsCode.mockResolvedValueOnce(null);
  await Promise.all([press(MOBILE), press(MOBILE)]);
  expect(sendSmsCode).toHaveBeenCalledTimes(1);
  expect(start.mock.calls).toEqual([[false], [true]]);
});

test('where the school wants it, a captcha comes before the code', async () => {
  globalStore.configStore.setConfigs({ common_setting: { is_send_sms: 1 } });
  const getCaptcha = jest
    .spyOn(LoginApi, 'getCaptcha')
    .mockResolvedValue({ img: 'data:image/png;base64,AA', key: 'k1' });
  await render(
    <Provider>
      <ModalView />
    </Provider>,
  );
  await act(() => InputCheckHelper.checkCountDownPress(start, MOBILE, 'login'));
  const input = screen.getByLabelText('请输入图形验证码');
  const confirm = () => fireEvent.press(screen.getByText('确定'));

  await fireEvent.changeText(input, 'ab1');
  await confirm();
  expect(screen.getByText('图形验证码不足4位，请重新输入')).toBeTruthy();
  await fireEvent.changeText(input, 'ab12');
  expect(screen.queryByText('图形验证码不足4位，请重新输入')).toBeNull();

  sendSmsCode.mockRejectedValueOnce(new Refusal(201, '图形验证码错误'));
  // Set before the press, because the refusal makes the dialog load its next picture.
  getCaptcha.mockResolvedValue({ img: 'data:image/png;base64,BB', key: 'k2' });
  await confirm();
  expect(start).not.toHaveBeenCalled();
  sendSmsCode.mockResolvedValueOnce(null);
  // The refused text is not sent again: the count stays at 1, and the queued success waits for the
  // next text.
  await confirm();
  expect(sendSmsCode).toHaveBeenCalledTimes(1);
  await fireEvent.changeText(input, 'cd34');
  await confirm();
  // Each text must travel with the key of the picture it was read from.
  expect(sendSmsCode.mock.calls.map(([, , captcha]) => captcha)).toEqual([
    { captcha: 'ab12', key: 'k1' },
    { captcha: 'cd34', key: 'k2' },
  ]);
  expect(start.mock.calls).toEqual([[true]]);
});
