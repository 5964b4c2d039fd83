/*
 * Checks when `HeaderView` shows its title and its way back, and which callback a `SettingItem`
 * row calls. The header is drawn as a page with parameters, inside a tab and on its own, since the
 * first two change what it shows.
 */
import { openPage } from '@common/app/openPage';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SettingItem } from '../bar/SettingItem';
import { HeaderView } from './HeaderView';

const Tab = createBottomTabNavigator();

test("a title among the page's parameters wins", async () => {
  await openPage('web', { uri: '', title: '校园新闻' }, { web: <HeaderView title="新闻" /> });
  expect(screen.getByRole('header')).toHaveTextContent('校园新闻');
});

// The navigator's own header is off, so any header found would come from `HeaderView`.
test('a page shown as a tab has no header', async () => {
  await render(
    <NavigationContainer>
      <Tab.Navigator screenOptions={{ headerShown: false }}>
        <Tab.Screen name="study">{() => <HeaderView title="学习" />}</Tab.Screen>
      </Tab.Navigator>
    </NavigationContainer>,
  );
  expect(screen.queryByRole('header')).toBeNull();
});

test('the way back', async () => {
  const onBack = jest.fn();
  await render(<HeaderView title="设置" back="" onBack={onBack} />);
  await fireEvent.press(screen.getByRole('button', { name: '返回' }));
  expect(onBack).toHaveBeenCalledTimes(1);
  // The title alone stays, without any button.
  await screen.rerender(<HeaderView title="设置" isHideBack />);
  expect(screen.queryByRole('button')).toBeNull();
});

test('a setting row hands the press to `onClick`, or leaves it to the picker around it', async () => {
  const [onClick, onPress] = [jest.fn(), jest.fn()];
  await render(<SettingItem title="年级" onClick={onClick} onPress={onPress} />);
  await fireEvent.press(screen.getByRole('button', { name: '年级' }));
  // With both callbacks given, `onClick` takes the press and `onPress` gets none.
  expect([onClick.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 0]);
  // A row that cannot be clicked drops the button role, so the picker around it can take the
  // press.
  await screen.rerender(<SettingItem title="年级" clickEnable={false} onPress={onPress} />);
  expect(screen.queryByRole('button')).toBeNull();
});
