/*
 * Compares the helpers of ./format with fixed texts; the helpers run while the table is built, so
 * one that throws fails the whole file rather than its row.
 */
import { convertSize, getUrlParams, hideCode, minToHour, timeMeter } from './format';

// 102.4 bytes is the first size told in KB: 102.4 / 1024 gives 0.10KB. Past GB there is no unit,
// hence 2048GB, and 3600 seconds in mode 2 lose their hour.
test.each([
  [timeMeter(0), '00:00:00'],
  [timeMeter(3725), '01:02:05'],
  [timeMeter(36000), '10:00:00'],
  [timeMeter(442800), '123:00:00'],
  [timeMeter(59.9, 2), '00分59秒'],
  [timeMeter(3600, 2), '00分00秒'],
  [timeMeter(3725, 2), '02分05秒'],
  [timeMeter(Number.NaN), '00:00:00'],
  [convertSize(0), '0B'],
  [convertSize(100), '100B'],
  [convertSize(102.4), '0.10KB'],
  [convertSize(500), '0.49KB'],
  [convertSize(1536), '1.50KB'],
  [convertSize(104857.6), '0.10MB'],
  [convertSize(1024 ** 4 * 2), '2048GB'],
  [minToHour(0), '0'],
  [minToHour(90), '1.50'],
  [minToHour(100), '1.67'],
  [minToHour(6000), '100'],
  [hideCode('abcdefghijk', 3, 4), 'abc****hijk'],
  [hideCode('abcd', 1, 0), 'a***'],
  [hideCode('abcd', 2, 2), 'abcd'],
  [getUrlParams({ a: 1, b: { c: 2 } }), 'a=1&b%5Bc%5D=2'],
  [getUrlParams({ a: null, b: () => 1, c: ['x', { d: '' }] }), 'c%5B0%5D=x&c%5B1%5D%5Bd%5D='],
  [getUrlParams({ name: '数学&id=5' }), 'name=%E6%95%B0%E5%AD%A6%26id%3D5'],
  [getUrlParams('text'), ''],
])('%s', (text, expected) => {
  expect(text).toBe(expected);
});
