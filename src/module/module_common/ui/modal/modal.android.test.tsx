/*
 * Opens three modals over one page and sends four back presses, noting before each what is mounted
 * and what a screen reader can reach. Entry 0 is therefore the state with everything open, and
 * entry 3 the one after the third press.
 */
import { Provider } from '@common/ui';
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Text } from 'react-native';
import { ModalView } from './ModalView';

/** What a screen reader can reach. */
const heard = () =>
  screen
    .queryAllByText(/./, { includeHiddenElements: true })
    .filter((text) => {
      // Climbs to the root: one ancestor that hides its descendants is enough to leave the text
      // out.
      let view: typeof text | null = text;
      while (view && view.props.importantForAccessibility !== 'no-hide-descendants') view = view.parent;
      return view === null;
    })
    .map((text) => text.props.children);

test('the back button closes one after the other what a press beside it would close, and only the topmost is heard', async () => {
  jest.useFakeTimers();
  await render(
    <Provider>
      <Text>首页</Text>
      <ModalView />
    </Provider>,
  );
  expect(heard()).toEqual(['首页']);
  for (const open of [
    () => showFullScreenModal(<Text>合同</Text>),
    () => showBottomModal(<Text>表单</Text>),
    () => showModal(<Text>相册</Text>),
  ]) {
    await act(async () => void open());
  }
  const shown = [];
  const top = [];
  for (let presses = 0; presses < 4; presses++) {
    shown.push(screen.queryAllByText(/./, { includeHiddenElements: true }).map((text) => text.props.children));
    top.push(heard());
    await act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
    await act(async () => jest.advanceTimersByTime(1000));
  }
  // The third press changes nothing, since the full-screen modal opens without `maskClosable`; so
  // the last two rows are equal.
  expect(shown).toEqual([
    ['首页', '合同', '表单', '相册'],
    ['首页', '合同', '表单'],
    ['首页', '合同'],
    ['首页', '合同'],
  ]);
  expect(top).toEqual([['相册'], ['表单'], ['合同'], ['合同']]);
});
