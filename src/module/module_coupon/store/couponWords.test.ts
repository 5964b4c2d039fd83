/*
 * Pins the exact wording of a coupon in each place, spaces included, for an amount and for a rate.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { CouponBean } from '../bean/CouponBean';
import { cardWords, choiceWords, itemWords, offerWords, orderWords } from './couponWords';

const amount = { type: 1, discounted_price: 1050, full_reduction: 10_000, dis_type: 1, scope_type: 2 };
/**
 * 8500 / 1000 reads 8.5折. Kind 4 with scope 3 has an empty text, so the card's scope ends after
 * its colon.
 */
const rate = { type: 3, discounted_price: 8500, full_reduction: 5900, dis_type: 4, scope_type: 3 };
const days = { valid_type: 1, valid_day: 7 };
/**
 * The start is midnight of 2027.01.01 at UTC+8, still the day before in UTC, so the time zone is
 * tested as well. The end is ready text and passes unchanged.
 */
const range = { valid_type: 2, valid_start: 1_798_732_800, valid_end: '2027.02.01' };

test.each([
  [
    { ...amount, ...range },
    ['满100.00元可用', '适用范围：指定课程分类', '·有效至：2027.01.01 - 2027.02.01'],
    ['10.5元', '满 100元 ', '减 10.5元', ''],
    ['满100可用', '指定分类可用', '有效至：2027.01.01 -2027.02.01'],
    ['满 100 减 10.5', '满100-10.5'],
  ],
  [
    { ...rate, ...days },
    ['满59.00元可用', '适用范围：', '·自领取之日起7天内有效'],
    ['8.5折', '满 59元 ', '打 8.5折', '领取之日起7天内有效'],
    ['满59可用', '', '自领取之日起7天内有效'],
    ['满 59 打 8.5折', '满59打8.5折'],
  ],
])('%j is written in these ways', (terms, card, offer, choice, used) => {
  const coupon = mapRecord(CouponBean, terms);
  // Compares by position: the order of the fields in the returned objects matters.
  expect(Object.values(cardWords(coupon))).toEqual(card);
  expect(Object.values(offerWords(coupon))).toEqual(offer);
  expect(Object.values(choiceWords(coupon))).toEqual(choice);
  expect([orderWords(coupon), itemWords(coupon)]).toEqual(used);
});
