/*
 * Checks the school's clock against a faked device clock, feeding it dates through the real
 * `TimeCalibrationIntercept` and a chain whose only step is a made-up server. `TimeManager` is one
 * shared instance, so what one test leaves in it reaches the next.
 */
import { HttpRequest } from './HttpRequest';
import { HttpResponse } from './HttpResponse';
import { TimeCalibrationIntercept } from './intercept/TimeCalibrationIntercept';
import { RealTaskChain } from './RealTaskChain';
import { TimeManager } from './TimeManager';

const DEVICE = Date.parse('2026-03-01T08:00:00Z');
const SERVER = Date.parse('2026-03-01T09:30:00Z');

function receive(headers: HeadersInit, whenAsked?: () => void) {
  const intercept = async () => {
    // Runs while the request is under way, after the interceptor has started and before the reply
    // is there.
    whenAsked?.();
    return new HttpResponse(new Response('', { headers }));
  };
  const server = { intercept };
  return new TimeCalibrationIntercept().intercept(new RealTaskChain([server], 0, new HttpRequest('')));
}

// A reply without a date lets the school's time be the device's again.
afterEach(() => receive({}));

test("the school's time runs on whatever the user does to the device's clock", async () => {
  jest.useFakeTimers({ now: DEVICE });
  const clock = TimeManager.getInstance();
  expect(clock.getServerTime()).toBe(DEVICE);

  await receive({ date: new Date(SERVER).toUTCString() });
  jest.advanceTimersByTime(5000);
  // Moves `Date.now()` by a day but not `performance.now()`, which carries the school's time.
  jest.setSystemTime(DEVICE + 86_400_000);
  expect(clock.getServerTime()).toBe(SERVER + 5000);
  jest.setSystemTime(0);
  jest.advanceTimersByTime(500);
  // 5000 ms and 500 ms have passed since the reply, which makes 5.5 seconds.
  expect(clock.getServerTimeSec()).toBe(SERVER / 1000 + 5.5);

  jest.setSystemTime(DEVICE);
  await receive({ date: 'soon' });
  expect(clock.getServerTime()).toBe(DEVICE);
});

test('after an absence time stands still until the school answers, whatever was asked before, or will not', async () => {
  jest.useFakeTimers({ now: DEVICE });
  const clock = TimeManager.getInstance();
  const date = (time: number) => ({ date: new Date(time).toUTCString() });
  await receive(date(SERVER));
  expect(clock.getServerTime()).toBe(SERVER);
  const wait = () => new Promise<void>((resolve) => setTimeout(resolve, 3000));

  const asked = clock.holdFor(wait);
  jest.advanceTimersByTime(1000);
  // A second absence begins while this request is under way, so its reply counts as asked before
  // and leaves time held at SERVER.
  await receive(date(SERVER - 60_000), () => void clock.holdFor(wait));
  expect(clock.getServerTime()).toBe(SERVER);
  await receive(date(SERVER + 600_000));
  expect(clock.getServerTime()).toBe(SERVER + 600_000);

  clock.holdFor(() => wait().then(() => Promise.reject(new Error('silence'))));
  // The first `wait` ends 2000 ms into this one, but its absence is no longer the latest, so it
  // releases nothing.
  await jest.advanceTimersByTimeAsync(2999);
  expect(clock.getServerTime()).toBe(SERVER + 600_000);
  await jest.advanceTimersByTimeAsync(1);
  expect(clock.getServerTime()).toBe(SERVER + 603_000);
  await asked;
});
