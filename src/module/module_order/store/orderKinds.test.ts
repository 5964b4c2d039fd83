/*
 * Pins how raw order numbers become a kind on three routes: from a confirmation, from a payment
 * and from the list. The expected kinds are written as plain numbers, so renumbering the enum
 * would fail here. The same product may get different kinds by route: type 21 is 2 from a
 * confirmation but 10 after a payment.
 */
import { OrderTypeEnum } from '@common/pay/payBeans';
import { kindOfExistingOrder, kindOfListedOrder, kindOfPaidOrder } from './orderKinds';

// The group buy has type 12, which alone would give 4; its `spell_id` wins and gives 5.
test.each([
  ['group buy', { spell_id: 7, type: 12 }, 5],
  ['one-to-one lesson', { type: 1 }, 1],
  ['membership', { type: 20 }, 9],
  ['paper package', { type: 21 }, 2],
  ['goods', { type: 12 }, 4],
  ['lesson hours', { type: 17 }, 6],
  ['course package', { type: 0, order_type: OrderTypeEnum.CoursePackage }, 7],
  ['class', { type: 19 }, 2],
])('the confirmation of a %s leads to an existing order of kind %j: %i', (_, order, kind) => {
  expect(kindOfExistingOrder({ spell_id: 0, order_type: OrderTypeEnum.Normal, ...order })).toBe(kind);
});

// The optional fourth value is the `group_id`; rows without it get 0, which means no group.
test.each([
  ['group buy', 12, 5, 3],
  ['one-to-one lesson', 1, 1],
  ['goods', 12, 4],
  ['lesson hours', 17, 6],
  ['membership', 20, 9],
  ['paper package', 21, 10],
  ['class', 19, 2],
  ['video course', 5, 2],
])('a paid %s (%i) is an order of kind %i', (_, shop_type, kind, group_id = 0) => {
  expect(kindOfPaidOrder({ group_id, items: [{ shop_type }] })).toBe(kind);
});

// Type 19 gives 5, 7 or 8 depending on the `order_type`, whereas courses and goods keep their own
// kind even when bought in a group.
test.each([
  ['nothing', [], 1, 0],
  ['a one-to-one lesson', [1], 1, 0],
  ['a course for a group', [5], 5, 2],
  ['goods for a group', [12], 5, 4],
  ['a class for a group', [19], 5, 5],
  ['lesson hours', [17], 8, 6],
  ['a course package', [19], 8, 7],
  ['a class', [19], 1, 8],
  ['a membership', [20], 1, 9],
  ['a paper package', [21], 1, 10],
])('the list knows an order of %s', (_, types, order_type, kind) => {
  expect(kindOfListedOrder({ order_type, items: types.map((shop_type) => ({ shop_type })) })).toBe(kind);
});
