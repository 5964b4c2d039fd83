import { Provider } from '@common/ui';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Text } from 'react-native';
import { addKeyboardListener, removeKeyboardListener } from './keyboard';
import { ModalManager } from './ModalManager';
import { ModalView } from './ModalView';

const content = <Text>内容</Text>;
const settle = () => act(async () => jest.advanceTimersByTime(1000));
const press = async (name: string) => {
  await fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};

beforeEach(async () => {
  jest.useFakeTimers();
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
    closed = showAlert('学校已停用', '', onOk);
  });
  expect(screen.getByText('提示')).toBeOnTheScreen();
  await press('确定');
  await closed;
  expect(onOk).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('学校已停用')).toBeNull();
});

test('a cancelled confirmation calls only onCancel', async () => {
  const onConfirm = jest.fn();
  const onCancel = jest.fn();
  await act(async () => {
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
  expect(screen.getByText('内容')).toBeOnTheScreen();
  await press('关闭');
  expect(screen.queryByText('内容')).toBeNull();
  await act(async () => showFullScreenModal(content));
  expect(screen.queryByRole('button', { name: '关闭' })).toBeNull();
  await act(async () => closeModal('own'));
  await settle();
  expect(screen.getByText('内容')).toBeOnTheScreen();
  await act(async () => closeModal());
  await settle();
  expect(screen.queryByText('内容')).toBeNull();
});

test('a page that leaves the stack takes its alerts and modals along', async () => {
  ModalManager.setRouteKeys(['home', 'course']);
  ModalManager.setModalKey('own', 'course');
  await act(async () => showModal(content, undefined, 'own'));
  await act(async () => ModalManager.setRouteKeys(['home', 'course', 'pay']));
  await settle();
  expect(screen.getByText('内容')).toBeOnTheScreen();
  await act(async () => ModalManager.setRouteKeys(['home']));
  await settle();
  expect(screen.queryByText('内容')).toBeNull();
});

test('the keyboard height of the host arrives in points', () => {
  const onHeight = jest.fn();
  const subscriptions = addKeyboardListener(onHeight);
  DeviceEventEmitter.emit('KeyBordHeightChange', { height: 750 });
  removeKeyboardListener(subscriptions);
  DeviceEventEmitter.emit('KeyBordHeightChange', { height: 0 });
  expect(onHeight.mock.calls).toEqual([[375]]);
});
