/*
 * Plays lists of failures through `Retries` on fake timers and measures the pauses between its
 * tries. A fixed `Math.random` of 0 or 1 gives the two ends of their spread. The retry callback
 * reports the next failure itself, so one `jest.runAllTimers()` plays a whole list.
 */
import { NoAnswer, Refusal } from '@common/network/failures';
import { Retries } from './Retries';

const busy = new Refusal(201, '系统繁忙');
const badGateway = new NoAnswer('<html>');
const silence = new NoAnswer('', 'silence');
const noLine = new NoAnswer('', 'no line');

/** The pauses in seconds, on the device that waits least and on the one that waits longest. */
test.each<[what: string, failures: unknown[], pauses: number[]]>([
  ['grow while the school is silent', [silence, badGateway, silence, silence, silence], [15, 30, 60, 120, 120]],
  ['stay short while it refuses', [busy, busy, busy], [15, 15, 15]],
  ['stay short without a line', [noLine, noLine, noLine], [15, 15, 15]],
  ['are short again once it answers', [silence, silence, busy, silence, silence], [15, 30, 15, 15, 30]],
])('pauses %s', (_, failures, pauses) => {
  jest.useFakeTimers();
  for (const chance of [0, 1]) {
    jest.spyOn(Math, 'random').mockReturnValue(chance);
    const start = Date.now();
    const found: number[] = [];
    const left = [...failures];
    const goOn = () => left.length > 0 && retries.afterFailure(left.shift());
    const retries = new Retries(() => {
      found.push((Date.now() - start) / 1000);
      goOn();
    });
    goOn();
    jest.runAllTimers();
    // The times count from the start, so each loses the one before it; a chance of 1 turns 15 into
    // 30.
    expect(found.map((time, index) => time - (found[index - 1] ?? 0))).toEqual(
      pauses.map((pause) => pause * (1 + chance)),
    );
  }
});

test('a success ends a long pause, and puts off no short one', () => {
  jest.useFakeTimers();
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const tryAgain = jest.fn();
  const retries = new Retries(tryAgain);
  for (let time = 0; time < 3; time += 1) {
    retries.afterFailure(silence);
    jest.runAllTimers();
  }
  // This fourth silence waits 120 s. The first success cuts that to 15 s; the second, 10 s later,
  // changes nothing, so 5 s more bring the fourth try.
  retries.afterFailure(silence);
  retries.afterSuccess();
  jest.advanceTimersByTime(10_000);
  retries.afterSuccess();
  jest.advanceTimersByTime(5_000);
  expect(tryAgain).toHaveBeenCalledTimes(4);
});
