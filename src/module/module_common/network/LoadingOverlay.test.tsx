/*
 * Checks that the cover follows the count of running requests rather than the latest one. The
 * faked `fetch` leaves each request open until the test settles it by hand.
 */
import { NativeAction } from '@common/host/NativeAction';
import { NoAnswer } from '@common/network/failures';
import * as device from '@common/style/device';
import { act, render, screen } from '@testing-library/react-native';
import { Http } from './Http';
import { LoadingOverlay } from './LoadingOverlay';

test('covers the page until the last of its requests has ended, also by a failure', async () => {
  // In the order of sending: 0 asks for no cover, 1 and 2 do.
  const ends: { resolve(reply: Response): void; reject(error: Error): void }[] = [];
  globalThis.fetch = () => new Promise((resolve, reject) => ends.push({ resolve, reject }));
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(device, 'isWeb').mockReturnValue(true);
  jest.spyOn(NativeAction, 'getBaseUrl').mockReturnValue('http://school.example/');
  // `void` lets `act` end while the request still runs; waiting for the reply would hang here.
  const send = (showLoading: boolean) =>
    act(async () => void Http.get('a', undefined, { showLoading }).catch(() => undefined));
  const isCovered = () => screen.queryByLabelText('加载中') !== null;

  await render(<LoadingOverlay />);
  await send(false);
  expect(isCovered()).toBe(false);
  await send(true);
  await send(true);
  // The count falls from 2 to 1, so this failure alone does not uncover the page.
  await act(async () => ends[2].reject(new NoAnswer('offline')));
  expect(isCovered()).toBe(true);
  await act(async () => ends[1].resolve(new Response('{"code":200}')));
  expect(isCovered()).toBe(false);
});
