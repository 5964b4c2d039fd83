import * as dialogs from '@common/ui/modal/dialogs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { navigationRef } from './navigationRef';
import { RouterManager } from './RouterManager';

const router = RouterManager.getInstance() as unknown as { push(name: string): void; popToRoute(name: string): void };
const Stack = createStackNavigator();
const Page = () => null;
const names = () => navigationRef.getRootState()?.routes.map((route) => route.name);

async function openPages(first: string, ...others: string[]) {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator initialRouteName={first}>
        {['home', 'course', 'pay', 'other'].map((name) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  for (const page of others) await act(async () => router.push(page));
}

test.each([
  { stack: ['home', 'course', 'pay'], target: 'home', left: ['home'] },
  { stack: ['home', 'course', 'course', 'pay'], target: 'course', left: ['home', 'course', 'course'] },
  { stack: ['home', 'course'], target: 'course', left: ['home', 'course'] },
  { stack: ['home', 'course'], target: 'other', left: ['other'] },
])('popToRoute $target from $stack leaves $left', async ({ stack, target, left }) => {
  await openPages(...(stack as [string]));
  await act(async () => router.popToRoute(target));
  expect(names()).toEqual(left);
});

test('a page that is not built yet opens nothing, and developers are told', async () => {
  const showToast = jest.spyOn(dialogs, 'showToast').mockImplementation();
  await openPages('home', 'later');
  expect(names()).toEqual(['home']);
  expect(showToast).toHaveBeenCalledWith('「later」页面还在建设中');
});
