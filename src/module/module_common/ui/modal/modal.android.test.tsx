import { Provider } from '@common/ui';
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Text } from 'react-native';
import { ModalView } from './ModalView';

test('the back button closes one after the other what a press beside it would close', async () => {
  jest.useFakeTimers();
  await render(
    <Provider>
      <ModalView />
    </Provider>,
  );
  for (const open of [
    () => showFullScreenModal(<Text>合同</Text>),
    () => showBottomModal(<Text>表单</Text>),
    () => showModal(<Text>相册</Text>),
  ]) {
    await act(async () => void open());
  }
  const shown = [];
  for (let presses = 0; presses < 4; presses++) {
    shown.push(screen.queryAllByText(/./, { includeHiddenElements: true }).map((text) => text.props.children));
    await act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
    await act(async () => jest.advanceTimersByTime(1000));
  }
  expect(shown).toEqual([['合同', '表单', '相册'], ['合同', '表单'], ['合同'], ['合同']]);
});
