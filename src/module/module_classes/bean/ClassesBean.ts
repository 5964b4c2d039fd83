/** A class as lists show it: students who take several courses together. */
export class ClassesBean {
  id = 0;
  name = '';
  cover_image = '';
  marketing_language = '';
  price = 0;
  underlined_price = 0;
  course_num = 0;
  student_num = 0;
  sales_num = 0;
  sales_base = 0;
  teachers: object[] = [];
  has_buy = 0;
  dataType = 0;
  isLastItem = false;
  is_has_cert = 0;
  is_has_coupon = 0;
  is_discount = 0;
  is_join_spell = 0;

  isHasCoupon() {
    return this.is_has_coupon === 1;
  }
}
