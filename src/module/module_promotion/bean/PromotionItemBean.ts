/** Something to recommend. Prices in fen. */
export class PromotionItemBean {
  goods_id = 0;
  cover_img = '';
  goods_name = '';
  instruction = '';
  underlined_price = 0;
  price = 0;
  /** 1 a course, 2 goods that are sent, 3 a class. */
  goods_type = 1;
}
