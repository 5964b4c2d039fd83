/*
 * Runs `CountDown` on fake timers and reads the title it shows. Moving the system clock apart from
 * the timers stands for a phone that slept or a clock that was set back. The second test covers
 * durations that are over at the start.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CountDown } from './CountDown';

/**
 * Shared by the tests, whose exact call counts need its calls cleared in between.
 */
const onEnd = jest.fn();
const title = () => screen.getByText(/./).props.children;
const pass = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));

beforeEach(() => {
  jest.useFakeTimers();
});

test('the code button counts once at a time, and catches up when the app was asleep', async () => {
  const onClick = jest.fn((start) => start(true));
  await render(<CountDown duration={60} onClick={onClick} onEnd={onEnd} />);
  const press = () => fireEvent.press(screen.getByRole('button'));
  await press();
  await pass(0.1);
  // The countdown ends 100 ms after its full duration, so 0.1 s after the press 60 are still left.
  expect(title()).toBe('60秒后可重新获取');
  await press();
  await pass(20);
  expect(title()).toBe('40秒后可重新获取');
  // The clock goes on while the timers sleep.
  jest.setSystemTime(Date.now() + 30_000);
  await pass(0.1);
  expect(title()).toBe('10秒后可重新获取');
  // Ten seconds were left, so this jump goes past the end.
  jest.setSystemTime(Date.now() + 30_000);
  await pass(0.1);
  expect(title()).toBe('获取验证码');
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect(onClick).toHaveBeenCalledTimes(1);
  await press();
  expect(title()).toBe('60秒后可重新获取');
  // The user sets it back.
  jest.setSystemTime(0);
  await pass(20.1);
  expect(title()).toBe('40秒后可重新获取');
});

test.each([
  [0, 1],
  [-5, 0],
])('a countdown that starts at %d ends at once and reports it %d times', async (duration, times) => {
  await render(<CountDown autoStart duration={duration} onEnd={onEnd} />);
  await pass(1);
  expect(title()).toBe('获取验证码');
  expect(onEnd).toHaveBeenCalledTimes(times);
});
