import { YesOrNoEnum } from '@common/enum/CommonEnums';
import { ShipStatusEnum } from '@common/enum/OrderEnums';
import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';

// Amounts are in fen, times in seconds.

/** One thing of an order. */
export class OrderItemBean {
  /** A `ShopTypeEnum`. */
  shop_type = 0;
  shop_name = '';
  cover_img = '';
  /** How many lessons a course has. */
  periods_num = 0;
  /** How many were bought; of lesson hours, the hours. */
  product_number = 0;
  product_price = 0;
  paid_price = 0;
  /** A `ShopStatusEnum`. */
  shop_status = 0;
  /** How long a course can be studied: a `CourseValidType`. */
  valid_type = 0;
  valid_end_time = 0;
  /** In days. */
  valid_time = 0;
}

/** An order as lists show it. */
export class OrderListBean {
  id = 0;
  order_number = '';
  /** The offer that a group buy belongs to, and the group; else 0. */
  spell_id = 0;
  group_id = 0;
  /** How many make the group. */
  user_num = 0;
  /** How it came about: an `OrderTypeRespEnum`. */
  order_type = 0;
  title = '';
  created_at = 0;
  shop_type = 0;
  /** Without the freight. */
  order_price = 0;
  ship_price = 0;
  order_status = 0;
  pay_status = 0;
  pay_type = 0;
  group_status = 0;
  ship_status = ShipStatusEnum.NO_NEED;
  /** NO: something is sent. */
  is_virtual = YesOrNoEnum.NO;
  /** YES: it is too late for a refund. */
  is_overtime = 0;
  is_can_refund = 0;
  is_comment = 0;
  /** What a rating of the goods is about. */
  shop_ids = '';
  address_id = 0;
  items: OrderItemBean[] = [];

  getRealPrice() {
    return this.order_price + this.ship_price;
  }
}

export function readOrder<Order extends OrderListBean>(Type: new () => Order, record: unknown): Order {
  const order = mapRecord(Type, record);
  return Object.assign(order, { items: mapRecords(OrderItemBean, order.items) });
}
