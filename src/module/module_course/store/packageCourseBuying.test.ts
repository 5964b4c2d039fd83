/*
 * Checks the state of a package and the order made from it, with beans that mapRecord builds from
 * a few fields.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { PackageCourseDetailBean } from '../bean/packageBeans';
import { buyPackage, getState } from './packageCourseBuying';

// A stock of 0 gives state 1 whatever was sold. Sales equal to the stock give 3, unless
// packageCourseStatus is 1, which wins with 2.
test.each([
  [{ stock: 0, sales_num: 90 }, 1],
  [{ stock: 5, sales_num: 5 }, 3],
  [{ stock: 5, sales_num: 5, packageCourseStatus: 1 }, 2],
])('a package with %j is in state %i', (data, state) => {
  expect(getState(mapRecord(PackageCourseDetailBean, data))).toBe(state);
});

test('an order has a line for each course, in their order', () => {
  const push = jest.spyOn(globalRouter, 'push').mockImplementation();
  // The login is answered with yes, so that buyPackage gets as far as the payment page.
  jest.spyOn(globalStore.accountStore, 'checkLogin').mockReturnValue(true);
  const package_course_items = [9, 4].map((course_id) => ({ course_id, course_type: 5 }));
  buyPackage(mapRecord(PackageCourseDetailBean, { id: 3, package_course_items }));
  const [, params] = push.mock.calls[0] as unknown as [string, { shop_infos: string }];
  expect(params).toMatchObject({ id: 3, order_type: 8 });
  // The ids run 9, 4, so sorting the lines by id would fail here.
  expect(JSON.parse(params.shop_infos)).toEqual([
    { shop_id: 9, coupon_id: 0, shop_type: 5 },
    { shop_id: 4, coupon_id: 0, shop_type: 5 },
  ]);
});
