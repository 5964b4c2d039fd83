/** Something that is sent to the buyer, as lists show it. */
export class GoodsBean {
  id = 0;
  title = '';
  name = '';
  cover_img = '';
  instruction = '';
  price = 0;
  underlined_price = 0;
  is_has_coupon = 0;
  is_join_spell = 0;
}
