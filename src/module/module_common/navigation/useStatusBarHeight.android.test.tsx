import { Provider } from '@common/ui';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StatusBar, Text } from 'react-native';
import { useStatusBarHeight } from './useStatusBarHeight';

const Height = () => <Text>{useStatusBarHeight()}</Text>;

test("the phone's constant serves until the status bar is measured, and a measured 0 counts", async () => {
  await render(
    <Provider>
      <Height />
    </Provider>,
  );
  const height = screen.getByText(String(StatusBar.currentHeight));
  const frame = { x: 0, y: 0, width: 375, height: 812 };
  for (const top of [24, 0]) {
    const insets = { top, right: 0, bottom: 48, left: 0 };
    await fireEvent(height, 'insetsChange', { nativeEvent: { insets, frame } });
    expect(height).toHaveTextContent(String(top));
  }
});
