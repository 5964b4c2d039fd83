/*
 * Checks OrientationHelper and useScreenOrientation against a pretended phone: hold() puts an
 * Orientation module into the shared nativeModules, and turn() sends the event with which a host
 * reports a new orientation. The first answers what is held now, the second tells of changes, so a
 * test may need both.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, DeviceEventEmitter } from 'react-native';
import { nativeModules } from './nativeModules';
import { OrientationHelper } from './OrientationHelper';
import { useScreenOrientation } from './useScreenOrientation';

const turn = (orientation: string) => DeviceEventEmitter.emit('orientationDidChange', { orientation });

/** Gives the host's part: a phone that is held so. */
function hold(orientation: string) {
  // Answers at once and with the error first, so switchScreen has made its choice by the time it
  // returns.
  const getOrientation = (answer: (error: null, held: string) => void) => answer(null, orientation);
  const phone = { getOrientation, lockToPortrait: jest.fn(), lockToLandscape: jest.fn() };
  nativeModules.Orientation = phone;
  return phone;
}

test.each([
  ['LANDSCAPE', 'lockToPortrait'],
  ['PORTRAIT', 'lockToLandscape'],
  ['PORTRAITUPSIDEDOWN', 'lockToLandscape'],
] as const)('a phone held %s is switched by %s', (held, method) => {
  const phone = hold(held);
  OrientationHelper.switchScreen();
  expect(phone[method]).toHaveBeenCalledTimes(1);
});

test('a listener hears each turn once, however often it was added', () => {
  const listener = jest.fn();
  OrientationHelper.addSpecificOrientationListener(listener);
  OrientationHelper.addOrientationListener(listener);
  OrientationHelper.addOrientationListener(listener);
  turn('LANDSCAPE');
  // One removal is enough after three additions through two methods: the turn to PORTRAIT is no
  // longer heard.
  OrientationHelper.removeOrientationListener(listener);
  turn('PORTRAIT');
  expect(listener.mock.calls).toEqual([['LANDSCAPE']]);
});

test('a view follows the phone; in the background the window counts', async () => {
  // Overwrites the state in place, as the hook has to find it changed when the next turn comes.
  const runIn = (currentState: string) => Object.assign(AppState, { currentState });
  hold('PORTRAIT');
  runIn('active');
  const { result } = await renderHook(() => useScreenOrientation());
  await act(async () => turn('LANDSCAPE'));
  expect(result.current).toBe(true);
  runIn('background');
  // The same event gave true a moment ago; now it is only the occasion to look at the window,
  // which is not wide here.
  await act(async () => turn('LANDSCAPE'));
  expect(result.current).toBe(false);
});
