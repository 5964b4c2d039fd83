/** Something that can be recommended: a course, a class or goods, each with its own names for the same. Amounts in fen. */
export class DistributableBean {
  id = 0;
  /** Courses have a title, classes and goods a name. */
  title = '';
  name = '';
  cover_img = '';
  /** Of a class. */
  cover_image = '';
  /** Of goods. */
  instruction = '';
  /** Of a course: how many lessons it has. */
  periods_num = 0;
  is_discount = 0;
  price = 0;
  underlined_price = 0;
  /** What recommending it earns: an amount or a percentage, the same way for all. */
  commission = 0;
  commission_rate = 0;
}
