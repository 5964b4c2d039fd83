import { HttpRequest } from './HttpRequest';
import { HttpResponse } from './HttpResponse';
import { TimeCalibrationIntercept } from './intercept/TimeCalibrationIntercept';
import { RealTaskChain } from './RealTaskChain';
import { TimeManager } from './TimeManager';

const DEVICE = Date.parse('2026-03-01T08:00:00Z');
const SERVER = Date.parse('2026-03-01T09:30:00Z');

function receive(headers: HeadersInit) {
  const server = { intercept: async () => new HttpResponse(new Response('', { headers })) };
  return new TimeCalibrationIntercept().intercept(new RealTaskChain([server], 0, new HttpRequest('')));
}

test("the school's time runs on whatever the user does to the device's clock", async () => {
  jest.useFakeTimers({ now: DEVICE });
  const clock = TimeManager.getInstance();
  expect(clock.getServerTime()).toBe(DEVICE);

  await receive({ date: new Date(SERVER).toUTCString() });
  jest.advanceTimersByTime(5000);
  jest.setSystemTime(DEVICE + 86_400_000);
  expect(clock.getServerTime()).toBe(SERVER + 5000);
  jest.setSystemTime(0);
  jest.advanceTimersByTime(500);
  expect(clock.getServerTimeSec()).toBe(SERVER / 1000 + 5.5);

  jest.setSystemTime(DEVICE);
  await receive({ date: 'soon' });
  expect(clock.getServerTime()).toBe(DEVICE);
});
