/*
 * Runs `TimeLeft` on fake timers against a server clock that is a day ahead of the phone, past the
 * end and on to a later one.
 */
import { TimeManager } from '@common/network/TimeManager';
import { Text } from '@common/ui';
import { act, render, screen } from '@testing-library/react-native';
import { TimeLeft } from './TimeLeft';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("counts by the school's clock, tells of the end once, and follows another end", async () => {
  // The phone's own clock is a day behind.
  TimeManager.getInstance().calculateDiff(Date.now() + 86_400_000);
  // In seconds: a day and three seconds ahead of the phone, so at most three on the school's
  // clock.
  const end = Math.floor(Date.now() / 1000) + 86_400 + 3;
  const onEnd = jest.fn();
  const draw = (moment: number) => (
    <TimeLeft end={moment} onEnd={onEnd}>
      {(seconds) => <Text>{`${seconds}`}</Text>}
    </TimeLeft>
  );
  const { rerender } = await render(draw(end));
  const seen = [screen.getByText(/\d/).props.children];
  // Four steps for three seconds, so the last one shows that the count rests at 0.
  for (let second = 0; second < 4; second += 1) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
    seen.push(screen.getByText(/\d/).props.children);
  }
  expect(seen.slice(-2)).toEqual(['0', '0']);
  expect(Number(seen[0])).toBeLessThanOrEqual(3);
  expect(onEnd).toHaveBeenCalledTimes(1);
  // About four seconds have passed, so close to 59 are left.
  await rerender(draw(end + 60));
  expect(Number(screen.getByText(/\d/).props.children)).toBeGreaterThan(50);
});
