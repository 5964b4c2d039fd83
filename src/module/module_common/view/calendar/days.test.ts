/*
 * Checks the day arithmetic on months and years with awkward edges, all on fixed days, so the
 * present date has no part in it.
 */
import { monthStart, secondsOf, weeksAround } from './days';

// February 2027 fills exactly four rows; August 2027 begins on a Sunday, so its first row starts
// on 26 July and six are needed.
test.each([
  ['a month that begins on a Monday', '2027-02-14', 4, '2027-02-01', '2027-02-28'],
  ['one that begins on a Sunday', '2027-08-31', 6, '2027-07-26', '2027-09-05'],
  ['a leap year', '2024-02-29', 5, '2024-01-29', '2024-03-03'],
  ['the end of a year', '2026-12-31', 5, '2026-11-30', '2027-01-03'],
])('the weeks of %s are whole', (_month, day, count, first, last) => {
  const weeks = weeksAround(day);
  expect([weeks.length, weeks[0][0], weeks.at(-1)?.at(-1)]).toEqual([count, first, last]);
});

test('months follow each other over the end of a year', () => {
  expect([monthStart('2026-12-31', 1), monthStart('2027-01-31', -1), monthStart('2027-03-31', -1)]).toEqual([
    '2027-01-01',
    '2026-12-01',
    '2027-02-01',
  ]);
});

// A date alone is parsed as midnight UTC, which is 08:00 in Shanghai.
test('the school knows a day by its own morning', () => {
  const day = new Date(secondsOf('2027-01-31') * 1000);
  expect(day.toLocaleString('sv-SE', { timeZone: 'Asia/Shanghai' })).toBe('2027-01-31 08:00:00');
});
