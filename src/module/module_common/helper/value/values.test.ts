/*
 * Checks dates, durations, prices, emptiness, mobile numbers and identifiers against fixed
 * samples. Several operations are called without an import, as methods of Date and Number or as
 * globals like checkEmpty, so they must be installed before the tests run. Times are in seconds,
 * as the server sends them, except where a Date or its getTime() is used.
 */
import { formatDate, getStartAndEndTimeString, getTimeRange, getTimeReplaceYear, midnightOf } from './date';
import { countDownTimeFormat, formatSeconds, practiseTime, secondsToTime } from './duration';
import { Guid } from './Guid';
import { goAbroad } from './goAbroad';
import { isPoneAvailable } from './isPoneAvailable';

const seconds = (text: string) => new Date(text).getTime() / 1000;

// March lies in quarter 1, and S gives 40 milliseconds without padding. Only the first place of
// each unit is filled, so the second hh:mm stays as it is.
test.each([
  ['yyyy-MM-dd hh:mm', '2023-03-05 09:07'],
  ['M/d', '3/5'],
  ['yy q S', '23 1 40'],
  ['hh:mm-hh:mm', '09:07-hh:mm'],
  ['', ''],
])('a date as %s', (pattern, text) => {
  expect(new Date('2023-03-05T09:07:08.040').format(pattern)).toBe(text);
});

// A clock time after the day is dropped. A day that does not exist must still give an object with
// getTime(), whose text is then empty.
test.each([
  ['2027-01-31', '2027-01-31 00:00'],
  ['2027/1/31', '2027-01-31 00:00'],
  ['2027-01-31 08:00:00', '2027-01-31 00:00'],
  ['0000-00-00', ''],
  ['', ''],
])('the midnight of "%s"', (day, text) => {
  expect(formatDate(midnightOf(day).getTime(), 'yyyy-MM-dd hh:mm')).toBe(text);
});

test('a time that the server did not send shows nothing', () => {
  expect(formatTime(undefined as never)).toBe('');
  expect(formatDate(Number.NaN, 'yyyy')).toBe('');
});

test('seconds of the server as text', () => {
  const time = seconds('2023-03-05T09:07:08');
  expect([time.format(), time.formatTime(), formatTimeByType(time, 3)]).toEqual([
    '2023/03/05',
    '2023/03/05 09:07:08',
    '2023年03月05日 09:07',
  ]);
  expect(getStartAndEndTimeString(time, time + 3600)).toBe('09:07-10:07');
});

describe('a range of time', () => {
  // The year is left out depending on today's date, so the clock is fixed, in mid-year where no
  // time zone can move it into another year.
  beforeEach(() => {
    jest.useFakeTimers({ now: new Date('2024-06-01') });
    goAbroad();
  });
  // The spy sits on Date.prototype and would otherwise reach the tests below.
  afterEach(() => {
    jest.useRealTimers();
    jest.restoreAllMocks();
  });

  // The year shows for a single day outside 2024 and where the ends lie in different years. Two
  // days of one year get neither year nor clock times, even when times are asked for. Equal ends
  // give nothing.
  test.each([
    ['2024-03-05T09:00', '2024-03-05T10:30', false, '03月05日 09:00 -  10:30'],
    ['2023-03-05T09:00', '2023-03-05T10:30', false, '2023年03月05日 09:00 -  10:30'],
    ['2023-03-05T09:00', '2023-04-05T09:00', true, '03月05日 - 04月05日'],
    ['2023-12-31T09:00', '2024-01-01T10:30', false, '2023年12月31日 - 2024年01月01日'],
    ['2023-12-31T09:00', '2024-01-01T10:30', true, '2023年12月31日 09:00 - 2024年01月01日 10:30'],
    ['2023-12-31T09:00', '2023-12-31T09:00', true, ''],
  ])('%s to %s', (start, end, withTime, text) => {
    expect(getTimeRange(seconds(start), seconds(end), withTime)).toBe(text);
  });

  test('with slashes, or without an end', () => {
    const [start, end] = [seconds('2023-12-31'), seconds('2024-01-01')];
    expect(getTimeReplaceYear(start, end, false, true)).toBe('2023/12/31 - 2024/01/01');
    expect(getTimeRange(start, 0)).toBe('');
  });
});

const DAY = 86400;
// DAY + 3661 is 90061 seconds: one day, hour, minute and second, or 25 hours in formatSeconds,
// which knows no days. practiseTime counts a begun minute as whole, so 61 seconds are 2.
test.each([
  [secondsToTime, DAY + 3661, '1天1时1分1秒'],
  [secondsToTime, -5, '0天0时0分0秒'],
  [formatSeconds, 0, '0秒'],
  [formatSeconds, 59, '59秒'],
  [formatSeconds, 60, '1分'],
  [formatSeconds, 3600, '1时0分'],
  [formatSeconds, DAY + 3661, '25时1分1秒'],
  [countDownTimeFormat, -5, '00:00:00'],
  [countDownTimeFormat, 59, '00 : 59'],
  [countDownTimeFormat, 3600, '01 : 00 : 00'],
  [countDownTimeFormat, DAY + 3661, '1天 01 : 01 : 01'],
  [practiseTime, 0, '0分钟'],
  [practiseTime, 60, '1分钟'],
  [practiseTime, 61, '2分钟'],
])('%p of %d seconds', (format, duration, text) => {
  expect(format(duration)).toBe(text);
});

test('units by other names', () => {
  expect((61).formatSeconds({ minuteText: '分钟' })).toBe('1分钟1秒');
});

// 1035 fen in mode 1 round to 104 tenths, thus 10.4. Mode -1 cuts, so 19.999 does not become
// 20.00, and an unknown mode gives 0.
test.each([
  [0, 2, 0],
  [Number.NaN, 2, 0],
  [1999, 2, '19.99'],
  [1999, 1, '20.0'],
  [1035, 1, '10.4'],
  [1999, 0, 19.99],
  [1999, -2, 19.99],
  [19.999, -1, '19.99'],
  [19.9, -1, '19.90'],
  [1999, 3, 0],
])('the price of %d in mode %d', (amount, mode, text) => {
  expect(amount.toFixPrice(mode)).toBe(text);
});

test('what is empty', () => {
  // An instance without fields is not empty, although a plain {} is.
  class Bean {}
  expect([null, undefined, '', [], {}].filter((value) => !checkEmpty(value))).toEqual([]);
  expect([0, false, ' ', [0], { id: 0 }, new Bean()].filter(checkEmpty)).toEqual([]);
});

test('mobile numbers', () => {
  const numbers = [
    '13800000000',
    '12800000000',
    '11800000000',
    '1380000000',
    '138000000000',
    ' 13800000000',
    undefined,
  ];
  expect(numbers.filter(isPoneAvailable)).toEqual(['13800000000', '12800000000']);
});

test('identifiers', () => {
  const digits = '0123456789abcdef0123456789ABCDEF';
  const guid = new Guid(`{${digits}}`);
  const grouped = '01234567-89ab-cdef-0123-456789ABCDEF';
  expect([guid.ToString('N'), guid.ToString(), guid.ToString('B'), guid.ToString('P')]).toEqual([
    digits,
    grouped,
    `{${grouped}}`,
    `(${grouped})`,
  ]);
  // 31 digits are no identifier and fall back to Guid.Empty.
  expect(new Guid(digits.slice(1)).Equals(Guid.Empty)).toBe(true);
  expect(Guid.NewGuid().ToString('N')).toMatch(/^[\dA-F]{32}$/);
  expect(Guid.NewGuid().Equals(Guid.NewGuid())).toBe(false);
});
