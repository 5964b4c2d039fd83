/** Several courses for one price. */
export class CoursePackageBean {
  id = 0;
  package_name = '';
  cover_img = '';
  price = 0;
  /** What the courses cost one by one. */
  sale_money = 0;
  sales_num = 0;
  course_total = 0;
  has_buy?: number;

  isBuy() {
    return this.has_buy === 1;
  }
}
