import { NoOrYesEnum, YesOrNoEnum } from '@common/enum/CommonEnums';

/** An item of the mall as lists show it. */
export class MallItemBean {
  id = 0;
  /** An `ItemTypeEnum`. */
  goods_type = 0;
  cover_img = '';
  course_name = '';
  goods_name = '';
  /** Of a book. */
  author = '';
  /** In points. */
  exchange_price = 0;
}

/** An item of the mall on its own page. */
export class ShopDetailBean {
  id = 0;
  /** The course or the goods behind it. */
  goods_id = 0;
  /** An `ItemTypeEnum`. */
  goods_type = 0;
  /** A `ShopTypeEnum`. */
  course_type = 0;
  name = '';
  cover_img = '';
  /** In points. */
  exchange_price = 0;
  /** HTML. */
  intro = '';
  /** Whether the user has the course already. */
  is_check = NoOrYesEnum.NO;
  /** Not 0: something is sent by post. */
  is_materials = 0;
  /** How long a course can be studied: a `CourseValidType`, and for how long as text. */
  valid_type = 0;
  valid_end_days = '';
}

/** What was exchanged. */
export class ExchangeBean {
  order_id = 0;
  /** Seconds since the epoch, like `valid_end_time`. */
  created_at = 0;
  order_status = 0;
  /** No for what is sent by post. */
  is_virtual = YesOrNoEnum.YES;
  ship_status = 0;
  /** A `ShopTypeEnum`. */
  shop_type = 0;
  cover_img = '';
  product_name = '';
  /** In hundredths of a point. */
  product_price = 0;
  logistics_number = '';
  /** How long a course can be studied: a `CourseValidType`. */
  valid_type = 0;
  valid_end_time = 0;
  /** In days. */
  valid_time = 0;
}
