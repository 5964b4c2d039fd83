/** What a promoter tells of a product. Amounts in fen. */
export class PromotionNowBean {
  goods_name = '';
  goods_price = 0;
  goods_type = 0;
  /** The largest coupon for it. */
  max_coupon = 0;
  promoter_img = '';
  /** The address of the school's web app. */
  h5_domain = '';
}
