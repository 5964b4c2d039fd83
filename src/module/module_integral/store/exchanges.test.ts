/*
 * Checks the state and the validity text that are derived from records of exchanges.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { goAbroad } from '@common/helper/value/goAbroad';
import { ExchangeBean } from '../bean/mallBeans';
import { IntegralRecordTypeEnum as State } from '../enum/IntegralEnums';
import { stateOf, validityText } from './exchanges';

// The third record holds strings, which `mapRecord` must turn into numbers for the strict
// comparisons in `stateOf`. The last is virtual, so its ship status does not count.
test.each([
  [{ order_status: 2, is_virtual: 2, ship_status: 3 }, State.COMPLETED],
  [{ order_status: 1, is_virtual: 2, ship_status: 1 }, State.TOBESHIPPED],
  [{ order_status: 1, is_virtual: '2', ship_status: '3' }, State.SHIPPED],
  [{ order_status: 1, is_virtual: 1, ship_status: 3 }, undefined],
])('an exchange with %j is in the state %p', (record, state) => {
  expect(stateOf(mapRecord(ExchangeBean, record))).toBe(state);
});

/**
 * Midnight at UTC+8: farther west it is still 8 March, so the device's own date would differ.
 */
const valid_end_time = Date.parse('2027-03-09T00:00+08:00') / 1000;

test.each([
  [{ valid_type: 1 }, '长期有效'],
  [{ valid_type: 2 }, '2027/03/09到期 (截止日期：2027/03/09)'],
  [{ valid_type: 3, valid_time: 30 }, '2027/03/09到期 (按有效天数：30天)'],
  [{ valid_type: 0 }, ''],
])('a course with %j can be studied: %s', (record, text) => {
  goAbroad();
  expect(validityText(mapRecord(ExchangeBean, { valid_end_time, ...record }))).toBe(text);
});
