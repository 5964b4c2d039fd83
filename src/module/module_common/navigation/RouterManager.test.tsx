/*
 * Tests how `RouterManager` moves through a real navigation tree: going back by name, reusing the
 * main page, refusing an unknown page and recovering from one that fails. Each test builds its
 * stack with `openPages`, acts through the router, then reads the route names or the screen.
 */
import { openPage } from '@common/app/openPage';
import * as dialogs from '@common/ui/modal/dialogs';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { navigationRef } from './navigationRef';
import { RouterManager } from './RouterManager';

/**
 * The cast lets the tests pass plain strings, which the typed route names would refuse.
 */
const router = RouterManager.getInstance() as unknown as { push(name: string): void; popToRoute(name: string): void };
const Tab = createBottomTabNavigator();
/**
 * Read at each drawing of `Page`, so a test can break pages and mend them between two drawings.
 */
let isBroken = false;
function Page() {
  if (isBroken) throw new Error('broken page');
  return <Text>内容</Text>;
}
const Home = () => (
  <Tab.Navigator>
    <Tab.Screen name="index" component={Page} />
    <Tab.Screen name="news" component={Page} />
  </Tab.Navigator>
);
/**
 * Names of the root stack alone; the tabs inside `home` don't appear here.
 */
const names = () => navigationRef.getRootState()?.routes.map((route) => route.name);

const page = <Page />;
const pages = { home: <Home />, course: page, pay: page, other: page };

/**
 * Each push has its own `act`, so the stack is settled before the next one looks at it.
 */
async function openPages(first: string, ...others: string[]) {
  await openPage(first as 'home', undefined, pages);
  for (const name of others) await act(async () => router.push(name));
}

// The second case has `course` twice: its last place is index 2 of 4, so 4 - 1 - 2 = 1 page is
// popped and both stay. In the last case `other` is missing, which gives -1 and resets the stack
// to that page alone.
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

test.each(['push', 'replace', 'navigate'] as const)(
  '%s leads back to the main page that is there, and to the tab',
  async (way) => {
    await openPages('home', 'course', 'pay');
    await act(async () => RouterManager.getInstance()[way]('home', { screen: 'news' }));
    expect(names()).toEqual(['home']);
    // The current route is the innermost one, so this is the tab's name and not `home`.
    expect(navigationRef.getCurrentRoute()?.name).toBe('news');
  },
);

test('a page that is not built yet opens nothing, and developers are told', async () => {
  // Replaced so that the message is only recorded and no toast is drawn.
  const showToast = jest.spyOn(dialogs, 'showToast').mockImplementation();
  await openPages('home', 'later');
  expect(names()).toEqual(['home']);
  expect(showToast).toHaveBeenCalledWith('「later」页面还在建设中');
});

test('a page that fails while drawing can be tried again, and the one below lives on', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await openPages('home');
  // Set only after `home` has been drawn, so the failure meets the page pushed next.
  isBroken = true;
  await act(async () => router.push('course'));
  expect(screen.getByText('出错了，请重试')).toBeOnTheScreen();
  // Must come before the press on retry, which draws the same children again.
  isBroken = false;
  // The main page lies covered by the failed one, hence the hidden elements; after the retry both
  // texts count.
  expect(screen.getAllByText('内容', { includeHiddenElements: true })).toHaveLength(1);
  await fireEvent.press(screen.getByRole('button', { name: '重试' }));
  expect(screen.getAllByText('内容', { includeHiddenElements: true })).toHaveLength(2);
});
