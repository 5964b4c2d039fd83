/*
 * Checks the body that an order is sent with, and the rule by which an order found later counts as
 * the one just placed. Each row of the first table goes through readPurchase and readQuote into
 * orderBody, so the defaults of both readers are tested along with it. The second table answers
 * the detail request with a prepared reply and compares its time with a press at second 100.
 */
import { AddressItemBean } from '@common/bean/AddressItemBean';
import { mapRecord } from '@common/helper/load/mapRecord';
import type { RouteParams } from '@common/navigation/routes';
import { answerRequests } from '@common/network/answerRequests';
import { readPurchase } from '../bean/PayConfirmBean';
import { isOrderOf } from './paidOrder';
import { readQuote } from './quote';
import { orderBody } from './submitOrder';

const items = [
  { id: 5, shop_type: 2, checked_coupon: { coupon_id: 3 } },
  { id: 6, shop_type: 7, checked_coupon: [] },
];
const several = [
  { shop_id: 5, shop_type: 2, coupon_id: 3 },
  { shop_id: 6, shop_type: 7, coupon_id: '' },
];
/**
 * Compared as text, so the keys must stand in the order in which singleItem writes them: an
 * overridden key keeps its place, and an added one such as type comes last.
 */
const single = (item: object) =>
  JSON.stringify([{ shop_id: 5, shop_type: 2, product_number: 1, coupon_id: 3, ...item }]);

test.each<[string, RouteParams['payConfirm'], object, object]>([
  ['a course', {}, {}, { order_type: 1, shop_infos: single({}), address_id: 0 }],
  ['a course with books', {}, { is_materials: true }, { address_id: 7 }],
  ['a membership', { type: 20, vip_type: 4 }, {}, { shop_infos: single({ shop_type: 20, type: 4 }) }],
  ['a new group', { spell_id: 2 }, {}, { order_type: 5, spell_id: 2, group_id: 0, join_from: 0 }],
  // Web pages in the app send numbers as text.
  [
    'a group to join',
    { spell_id: '2' as never, group_id: 4, order_type: 8 },
    {},
    { order_type: 5, group_id: 4, join_from: 1 },
  ],
  ['several courses', { order_type: 7, discount_id: 1 }, {}, { shop_infos: several, discount_id: 1, package_id: '' }],
  ['a course package', { order_type: 8 }, {}, { shop_infos: several, discount_id: 0, package_id: 5 }],
])('the order of %s is sent with what it needs', (_, params, info, body) => {
  const purchase = readPurchase({ id: 5, type: 2, promoter_id: 9, ...params });
  const quote = readQuote(1, { items, order_price: 100, ...info });
  // Each row passes address 7, so the 0 expected for a plain course shows that an address which is
  // not needed is dropped.
  const sent = orderBody(purchase, quote, mapRecord(AddressItemBean, { id: 7 }));
  expect(sent).toMatchObject({ promoter_id: 9, ...body });
  // toMatchObject ignores surplus keys, so the absence of the group fields needs a check of its
  // own.
  expect('spell_id' in sent).toBe('spell_id' in params);
});

test.each([
  ['on another device before the press', { created_at: 99 }, false],
  ['with the press', { created_at: '100' }, true],
  ['nobody knows when', {}, true],
])('an order that was placed %s counts as this one: %s', async (_, time, isThis) => {
  // Only the time differs between the rows: 99 is before the press, 100 is not, and without a time
  // the matching item decides.
  const thing = { shop_id: 5, shop_type: 2 };
  answerRequests({ 'api/app/myOrder/detail': { data: { items: [thing], ...time } } });
  expect(await isOrderOf(9, [thing], 100)).toBe(isThis);
});
