/*
 * Starts the whole app against the demo school, which answers in place of the network, and walks
 * from the advert to the home page and on through every route. Root.android.test.ts imports it to
 * run the same steps again, and isAndroid decides what the back key should do. Problems are
 * gathered over the whole walk and compared at the end, so one failing page does not hide the
 * others.
 */
import './AppModules';
import { recordHostCalls } from '@common/host/recordHostCalls';
import type { RouteEntry } from '@common/navigation/routes';
import { isAndroid } from '@common/style/device';
import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, BackHandler, DeviceEventEmitter, Image } from 'react-native';
import { school } from '../../../../demo/school';
import { NavigatorRoutes } from './AppRoutes';
import { Root } from './Root';

const pause = (milliseconds: number) => act(() => new Promise<void>((done) => setTimeout(done, milliseconds)));

/** Names in small letters are those of a web page's elements, which phones cannot draw. */
const webElements = () => screen.container.queryAll(({ type }) => /^[a-z]/.test(type)).map(({ type }) => type);

test('the app starts with the advert, leads to the home page, and opens every page', async () => {
  // Silenced but still recorded: the walk below reads these calls as problems.
  const errors = jest.spyOn(console, 'error').mockImplementation();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => school.request(String(address), init));
  jest.spyOn(Image, 'getSize').mockImplementation((_address, onSize) => onSize?.(750, 1334) as never);
  recordHostCalls({ getAppNetworkHost: 'http://school.example/', isNeedAppleView: '1', isNeedGuestView: '1' });

  // The advert that pops up over the home page would take the way back for itself.
  const noAdvert = { path: 'api/app/banner2', body: { code: 200, data: [] } };
  await school.request('/demo/next', { method: 'POST', body: JSON.stringify(noAdvert) });

  await render(<Root />);
  await screen.findByRole('timer');
  // The code of the home page is compiled meanwhile.
  await screen.findByText('热门好课', undefined, { timeout: 120_000 });

  const leave = jest.spyOn(BackHandler, 'exitApp').mockImplementation();
  await act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(leave).toHaveBeenCalledTimes(isAndroid() ? 1 : 0);
  expect(globalRouter.isCurrentRouteTop()).toBe(true);

  const said = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  // Drops what was announced during the start, so only the two course pages count. Both have the
  // same title, and each must still be announced.
  said.mockClear();
  for (const id of [14, 15]) {
    await act(async () => globalRouter.push('courseDetail', { id }));
    await pause(200);
  }
  expect(said.mock.calls.map(([title]) => title)).toEqual(['课程详情', '课程详情']);

  await act(async () => globalStore.accountStore.loginSuccess('demo-1', 1, false));
  const problems: string[] = [];
  for (const [name, { params = {} }] of Object.entries<RouteEntry>(NavigatorRoutes)) {
    // A parser that gives null or undefined for '1' is tried with 'true'. A result of 0 or false
    // is kept.
    const samples = Object.entries(params).map(([key, { parse }]) => [key, parse('1') ?? parse('true')]);
    // Each page is opened directly above the root, so the stack does not grow with the walk.
    await act(async () => globalRouter.popToRoot());
    await act(async () => globalRouter.push(name as never, Object.fromEntries(samples) as never));
    await pause(50);
    // Errors logged before the loop are counted with the first page, since the record is cleared
    // at the end of each round.
    const found = [...errors.mock.calls.map(String), ...webElements()];
    problems.push(...found.map((problem) => `${name}: ${problem}`));
    errors.mockClear();
  }
  expect(problems).toEqual([]);
});
