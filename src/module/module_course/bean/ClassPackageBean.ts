/** Lesson hours that a student books one by one. */
export class ClassPackageBean {
  id = 0;
  name = '';
  cover_img = '';
  pack_num = 0;
  sales_base = 0;
  sales_num = 0;
  sale_price = 0;
  original_price = 0;
  type = 0;
  sign_type = 0;

  buyNumber() {
    return this.sales_base + this.sales_num;
  }
}
