/*
 * Checks alerts, modals, toasts and the keyboard listener without navigation, on two `ModalView`s:
 * one with the shared key, one with `own`. Time is faked, so fades and toast timers move on just
 * when a test advances them; `settle` gives a closing modal a second to leave the tree.
 */
import { Provider } from '@common/ui';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, DeviceEventEmitter, Text, TextInput } from 'react-native';
import { addKeyboardListener, removeKeyboardListener } from './keyboard';
import { ModalView } from './ModalView';

const content = <Text>内容</Text>;
const settle = () => act(async () => jest.advanceTimersByTime(1000));
const press = async (name: string) => {
  await fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};

beforeEach(async () => {
  jest.useFakeTimers();
  // Logged out at the start, so that the login in the toast test is a change that the toast's
  // reaction can see.
  globalStore.accountStore.setLoginStatus(false);
  await render(
    <Provider>
      <ModalView />
      <ModalView listenerKey="own" />
    </Provider>,
  );
  await settle();
});

test('an alert answers once and leaves', async () => {
  const onOk = jest.fn();
  let closed: Promise<void> | undefined;
  await act(async () => {
    // The empty title falls back to the key `tip`, which reads 提示.
    closed = showAlert('学校已停用', '', onOk);
  });
  expect(screen.getByText('提示')).toBeOnTheScreen();
  await press('确定');
  // Would hang if 确定 didn't fulfil the promise.
  await closed;
  expect(onOk).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('学校已停用')).toBeNull();
});

test('a cancelled confirmation calls only onCancel', async () => {
  const onConfirm = jest.fn();
  const onCancel = jest.fn();
  await act(async () => {
    // The braces keep the promise from `act`: after 取消 it stays pending, and the wait wouldn't
    // end.
    showConfirm({ message: '退出登录？', onConfirm, onCancel });
  });
  await press('取消');
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(onConfirm).not.toHaveBeenCalled();
});

test('a press beside the content closes what may be closed', async () => {
  await act(async () => showModal(content));
  // The second of two taps on what opened it.
  await press('关闭');
  // The first press came at the instant of opening and had no effect. It let a second pass, so the
  // next one counts.
  expect(screen.getByText('内容')).toBeOnTheScreen();
  await press('关闭');
  expect(screen.queryByText('内容')).toBeNull();
  await act(async () => showFullScreenModal(content));
  expect(screen.queryByRole('button', { name: '关闭' })).toBeNull();
  // Goes to the other `ModalView`, whose list is empty.
  await act(async () => closeModal('own'));
  await settle();
  expect(screen.getByText('内容')).toBeOnTheScreen();
  await act(async () => closeModal());
  await settle();
  expect(screen.queryByText('内容')).toBeNull();
});

test('whoever opened an alert can take it away', async () => {
  const question = <Text>开通会员，无限畅刷</Text>;
  let alert: ReturnType<typeof showConfirm> | undefined;
  await act(async () => {
    alert = showConfirm({ message: question });
  });
  expect(screen.getByText('开通会员，无限畅刷')).toBeOnTheScreen();
  // No `settle` here: `close` removes the layer without a fade.
  await act(async () => alert?.close());
  expect(screen.queryByText('开通会员，无限畅刷')).toBeNull();
});

describe('a modal over a modal', () => {
  const open = async (name: string) => {
    let close = () => {};
    await act(async () => {
      close = showBottomModal(<TextInput accessibilityLabel={name} />);
    });
    await settle();
    return close;
  };
  // Hidden ones count too, because the lower modal is out of a screen reader's reach while another
  // is on top.
  const shown = () =>
    screen
      .queryAllByLabelText(/表单|相册/, { includeHiddenElements: true })
      .map((input) => input.props.accessibilityLabel);

  test('closes alone and leaves the lower one as it was', async () => {
    await open('表单');
    await fireEvent.changeText(screen.getByLabelText('表单'), '写了一半');
    await open('相册');
    expect(shown()).toEqual(['表单', '相册']);
    await act(async () => closeModal());
    await settle();
    expect(shown()).toEqual(['表单']);
    expect(screen.getByDisplayValue('写了一半')).toBeOnTheScreen();
  });

  test('stays when the lower one is closed by whoever opened it', async () => {
    const closeForm = await open('表单');
    await open('相册');
    // The second call names the same id again and must not fall on 相册 instead.
    for (let i = 0; i < 2; i++) await act(async () => closeForm());
    await settle();
    expect(shown()).toEqual(['相册']);
  });
});

test('a new toast is heard and takes the place of the last one, and a login removes it', async () => {
  const shown = () => screen.queryAllByText(/./).map((text) => text.props.children);
  await act(async () => {
    showToast('请输入手机号');
    jest.advanceTimersByTime(1500);
    showToast('验证码错误');
    jest.advanceTimersByTime(1500);
  });
  // The first toast's timer fires at 2000 ms, finds another message and leaves it. The second,
  // shown at 1500, would go at 3500, so at 3000 it still stands.
  expect(shown()).toEqual(['验证码错误']);
  expect(jest.mocked(AccessibilityInfo.announceForAccessibility).mock.calls).toEqual([
    ['请输入手机号'],
    ['验证码错误'],
  ]);
  await act(async () => Object.assign(globalStore.accountStore, { isLogin: true, user_id: 7 }));
  expect(shown()).toEqual([]);
});

test('the keyboard height of the host arrives in points', () => {
  const onHeight = jest.fn();
  const subscriptions = addKeyboardListener(onHeight);
  DeviceEventEmitter.emit('KeyBordHeightChange', { height: 750 });
  removeKeyboardListener(subscriptions);
  DeviceEventEmitter.emit('KeyBordHeightChange', { height: 0 });
  // 750 arrives as 375, so the window scale is 2 here; the 0 comes after the listeners are removed
  // and isn't reported.
  expect(onHeight.mock.calls).toEqual([[375]]);
});
