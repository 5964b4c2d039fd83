/*
 * Tells whether a course package is bought, sold out or for sale, and takes a logged-in buyer to
 * the payment page.
 */
import { PackageCourseBuyState as State } from '@common/enum/CourseStatus';
import { OrderTypeEnum } from '@common/pay/payBeans';
import type { PackageCourseDetailBean } from '../bean/packageBeans';

export function getState({ packageCourseStatus, stock, sales_num }: PackageCourseDetailBean): State {
  if (packageCourseStatus === 1) return State.HAS_BUY;
  // A stock of 0 means no limit: 0 with 50 sales gives BUY, while 20 with 20 sales gives SELL_OUT.
  return stock !== 0 && stock <= sales_num ? State.SELL_OUT : State.BUY;
}

/** An order has one line for each course of the package. */
export function buyPackage({ id, package_course_items }: PackageCourseDetailBean) {
  if (!globalStore.accountStore.checkLogin()) return;
  const lines = package_course_items.map(({ course_id, course_type }) => ({
    shop_id: course_id,
    coupon_id: 0,
    shop_type: course_type,
  }));
  globalRouter.push('payConfirm', { id, order_type: OrderTypeEnum.CoursePackage, shop_infos: JSON.stringify(lines) });
}
