/** A course as lists show it. */
export class CourseItemBean {
  id = 0;
  course_id = 0;
  course_basis_id = 0;
  course_type = 0;
  /** What is sold; 3 is a class, listed among the courses. */
  type = 0;
  title = '';
  cover_img = '';
  price = 0;
  underlined_price = 0;
  sales_num = 0;
  sales_base = 0;
  browse_num = 0;
  browse_base = 0;
  /** How often an open class was watched. */
  brows_num = 0;
  /** In tenths of the price: 8.5 takes 15 % off. */
  discount = '';
  is_has_cert = 0;
  is_has_coupon = 0;
  is_discount = 0;
  is_join_spell = 0;
  is_show_discount = 0;
  is_vip = 0;
  has_buy = 0;
  packageCourseStatus?: number;
  isLastItem?: boolean;

  isHasCoupon() {
    return this.is_has_coupon === 1;
  }

  salesNumber() {
    return this.sales_num;
  }

  browserNumber() {
    return this.browse_num + this.browse_base || this.salesNumber();
  }

  isBuy() {
    return this.has_buy === 1;
  }
}
