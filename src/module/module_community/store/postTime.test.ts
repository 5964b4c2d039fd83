/*
 * Checks the limits between the labels of `postTime`, each row giving the moment written, the
 * server's time and the expected text.
 */
import { TimeManager } from '@common/network/TimeManager';
import { postTime } from './postTime';

/**
 * Months count from 0, so `at(2026, 4, 8)` is midnight on 8 May. The result is in milliseconds,
 * hence the division by 1000 below.
 */
const at = (...moment: [number, number, number, number?, number?, number?]) => new Date(...moment).getTime();

test.each([
  ['in the first second of today', at(2026, 4, 8, 0, 0, 1), at(2026, 4, 8, 9), '今天 00:00'],
  ['at midnight', at(2026, 4, 8), at(2026, 4, 8, 9), '昨天 00:00'],
  ['the day before yesterday', at(2026, 4, 6, 23, 59), at(2026, 4, 8, 9), '05-06 23:59'],
  ['yesterday, on New Year’s Day', at(2025, 11, 31, 20, 5), at(2026, 0, 1, 9), '2025-12-31 20:05'],
  ['by a clock that is ahead', at(2026, 4, 9, 7), at(2026, 4, 8, 9), '今天 07:00'],
])('a post written %s', (_, written, now, text) => {
  jest.spyOn(TimeManager.getInstance(), 'getServerTime').mockReturnValue(now);
  expect(postTime(written / 1000)).toBe(text);
});
