/** An order as the pages read it that take its payment. */
export class PayOrderBean {
  order_number = '';
  /** In fen, without the freight. */
  order_price = 0;
  ship_price = 0;
  coupon_discount = 0;
  /** An `OrderTypeRespEnum`. */
  order_type = 0;
  order_status = 0;
  pay_status = 0;
  /** In seconds. */
  created_at = 0;
  spell_id = 0;
  group_id = 0;
  items: { shop_type: number; shop_id: number }[] = [];
}
