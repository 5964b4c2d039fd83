/*
 * Checks the discounts, the order and the reloading of DiscountDetailStore. open builds a store
 * the way the page does, by handing replies to onLoadSuccess, and then ticks every further course.
 * Toasts and navigation are replaced by spies, whose recorded calls the order test compares.
 */
import { DiscountDetailStore } from './DiscountDetailStore';

const toast = jest.spyOn(globalThis, 'showToast').mockImplementation();
const push = jest.spyOn(globalRouter, 'push').mockImplementation();
jest.spyOn(globalThis, 'closeModal').mockImplementation();

/** The current course 9 costs the first price, the others can be added. */
function open(prices: number[], campaign: object, more: object = {}) {
  // The second argument is the campaign's id and has to match the id 1 below, or onLoadSuccess
  // throws.
  const store = new DiscountDetailStore(9, 1);
  const [price, ...others] = prices;
  // The further courses get the ids 1, 2 and so on; the current one is 9.
  const courses = others.map((other, index) => ({ id: index + 1, course_type: 5, price: other }));
  const info = { id: 9, course_type: 2, price, title: '本课', ...more };
  store.onLoadSuccess([[{ id: 1, ...campaign }], courses, { info }] as never);
  for (const course of store.courseList) store.onChange(course);
  return store;
}

/**
 * Four courses reach the tier of 3 but not that of 5, so they get 2000 off.
 */
const count = [
  { condition: 2, price: 1000 },
  { condition: 3, price: 2000 },
  { condition: 5, price: 5000 },
];

// Each result lists the discount by count, the discount by amount and what is left to pay. In the
// fourth row both count rules exist and the share wins: 80 percent of 15000 is to be paid, 3000
// comes off. In the sixth, 520 less 100 is 420, which misses the 500 of the second discount.
test.each<[string, number[], object, number[]]>([
  ['too few courses', [9000], { count }, [0, 0, 9000]],
  ['two courses', [9000, 1000], { count }, [1000, 0, 9000]],
  ['four courses', [9000, 1000, 1000, 1000], { count }, [2000, 0, 10_000]],
  ['a share', [10_000, 5000], { count, count_rebate: [{ condition: 2, rebate: 80 }] }, [3000, 0, 12_000]],
  ['fractions', [999], { count_rebate: [{ condition: 1, rebate: 85 }] }, [149.85, 0, 849.15]],
  [
    'an amount that the first discount undercuts',
    [260, 260],
    { count: [{ condition: 2, price: 100 }], price: [{ condition: 500, price: 300 }] },
    [100, 0, 420],
  ],
  ['more than they cost', [500, 100], { count }, [1000, 0, 0]],
])('%s', (_, prices, rules, [first, second, payable]) => {
  const store = open(prices, { rules });
  expect([store.countDiscountPrice, store.priceDiscountPrice]).toEqual([first, second]);
  // Shares can leave fractions that floating-point numbers do not hold exactly.
  expect(store.discountPrice).toBeCloseTo(payable);
});

test('what is ordered, and why not', () => {
  globalStore.accountStore.setLoginStatus(true);
  // The four orders fail in turn for too few courses, too low a price with one course, too low a
  // price with two, and no places left.
  open([100], { min_course_count: 2 }).submit();
  open([100], { min_course_price: 950 }).submit();
  open([100, 100], { min_course_price: 950 }).submit();
  open([100], {}, { store_num: 20, stock: 0 }).submit();
  expect(toast.mock.calls.flat()).toEqual([
    '报名满2门课程才能参与活动~',
    '报名满2门才能参与活动~',
    '报名课程满9.5才能参与活动~',
    '你来晚了哦,名额已经没有了',
  ]);
  open([100, 200], {}).submit();
  const [[page, params]] = push.mock.calls as unknown as [[string, { shop_infos: string }]];
  expect([page, params]).toMatchObject(['payConfirm', { id: 9, type: 2, order_type: 7, discount_id: 1 }]);
  // The current course comes before the added one.
  expect(JSON.parse(params.shop_infos).map(({ shop_id }: { shop_id: number }) => shop_id)).toEqual([9, 1]);
});

test('who has to log in finds the same courses chosen, without those that they own', () => {
  const store = open([100, 200, 300], {});
  const is_required = 1;
  const courses = [{ id: 1 }, { id: 2, has_buy: 1 }, { id: 3, is_required }, { id: 4, is_required, has_buy: 1 }];
  // Chosen before were 9, 1 and 2. Course 2 is owned by now and drops out, 3 is required and joins
  // by itself, and 4 is required but owned.
  store.onLoadSuccess([[{ id: 1 }], courses, { info: { id: 9 } }] as never);
  expect(store.checkedCourse.map(({ shop_id }) => shop_id)).toEqual([3, 9, 1]);
});
