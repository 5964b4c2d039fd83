/*
 * Opens a detail page that holds only CourseActivity and checks which offers appear for a course
 * or for goods. The table compares the visible lines as a whole, and the further tests press
 * through the sheets of union discounts and coupons. Requests get their replies from the answers
 * object, which a test can alter before it opens the page.
 */
import { openPage } from '@common/app/openPage';
import { mapRecord } from '@common/helper/load/mapRecord';
import { type Answers, answerRequests } from '@common/network/answerRequests';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { CourseDetailInfo } from '../../bean/CourseDetailInfo';
import { CourseActivity } from './CourseActivity';

type Offers = ComponentProps<typeof CourseActivity>;

const course = (fields: object = {}) =>
  mapRecord(CourseDetailInfo, { id: 8, is_discount: 1, service: [{ name: '随时回放', description: '' }], ...fields });
/**
 * Amounts are in hundredths: 1050 is shown as 10.5元, and 10_000 as the threshold of 100.00元.
 */
const coupon = { id: 4, type: 1, discounted_price: 1050, full_reduction: 10_000, valid_day: 7, is_can_get: '1' };
/**
 * With type 3 the same field is a rate, and 9000 is shown as 9折.
 */
const rate = { ...coupon, type: 3, discounted_price: 9000 };
/**
 * The ids are the places 0, 1 and 2, so 减1 carries the largest discount.
 */
const unions = [500, 2000, 1000].map((max_discount_price, id) => ({ id, title: `减${id}`, max_discount_price }));

const push = jest.spyOn(globalRouter, 'push').mockImplementation();
let answers: Answers;
beforeEach(() => {
  globalStore.accountStore.setLoginStatus(true);
  // Made anew for each test, since the last one replaces an entry.
  answers = { 'api/app/getCouponStatus/4': { data: -1 }, 'api/app/userGetCoupon/4': { data: { is_continue_get: 0 } } };
});

const open = (offers: object) =>
  openPage('courseDetail', { id: 8 }, { courseDetail: <CourseActivity {...(offers as Offers)} /> });
/**
 * The children of a text may be one string or several pieces, so they are joined before comparing.
 */
const texts = (pattern: RegExp) => screen.queryAllByText(pattern).map(({ props }) => [props.children].flat().join(''));

test.each<[string, object, string[]]>([
  ['a course', { courseData: course(), couponData: [coupon] }, ['10.5元', '减 10.5元', '服务']],
  ['one that was bought', { courseData: course({ is_buy: 1 }), couponData: [coupon] }, ['服务']],
  ['goods', { couponData: [rate] }, ['9折', '打 9折']],
  ['a course without union discounts', { courseData: course({ is_discount: 0 }), unionDisCountData: unions }, ['服务']],
])('%s', async (_, offers, shown) => {
  await open(offers);
  // The pattern would also find a union line or a coupon, so an exact list proves that these are
  // absent where they should be.
  expect(texts(/^(\S+[元折]|[减打] .*|服务|.*联报.*)$/)).toEqual(shown);
});

test('union discounts, the largest first', async () => {
  await open({ courseData: course(), unionDisCountData: unions });
  expect(screen.getByText('20')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('本课程参与联报活动，最高立减'));
  // Discounts of 2000, 1000 and 500 belong to the ids 1, 2 and 0.
  expect(texts(/^减\d/)).toEqual(['减1', '减2', '减0']);
  await fireEvent.press(screen.getByText('减1'));
  expect(push.mock.calls).toEqual([['discountDetail', { course_id: 8, discount_id: 1 }]]);
});

test('a coupon is claimed in its sheet as often as the school allows', async () => {
  const sent = answerRequests(answers);
  await open({ couponData: [coupon] });
  await fireEvent.press(screen.getByText('领取之日起7天内有效'));
  // Finds the coupon again at each press, because a claim redraws the item.
  const press = () => fireEvent.press(screen.getByText('满100.00元可用'));
  await press();
  // The sheet keeps screen readers to itself.
  expect(await screen.findByText('领取成功', { includeHiddenElements: true })).toBeOnTheScreen();
  await press();
  // With is_continue_get at 0 the second press must not send another claim.
  expect(sent.filter(({ path }) => path.includes('userGetCoupon'))).toHaveLength(1);
});

test('the sheet closes when the school refuses a coupon', async () => {
  answers['api/app/userGetCoupon/4'] = { code: 201, msg: '已领完' };
  answerRequests(answers);
  await open({ couponData: [coupon] });
  await fireEvent.press(screen.getByText('领取之日起7天内有效'));
  await fireEvent.press(screen.getByText('满100.00元可用'));
  // The refusal arrives later, so the test waits until the sheet's coupon is gone.
  await waitFor(() => expect(screen.queryByText('满100.00元可用')).toBeNull());
  expect(screen.getByText('已领完')).toBeOnTheScreen();
});
