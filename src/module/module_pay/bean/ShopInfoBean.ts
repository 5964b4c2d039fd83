import { YesOrNoEnum } from '@common/enum/CommonEnums';
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';

// Amounts are in fen.

/** A coupon that counts for an item. */
export class CheckedCoupon {
  /** The user's own; 0: none. */
  coupon_id = 0;
  /** A `DiscountTypeEnum`. */
  type = 0;
  full_reduction = 0;
  discounted_price = 0;
  /** What it takes off this order. */
  discounted_price2 = 0;
}

/** The school names the kind of a coupon in two ways. */
export function readCoupon(record: unknown) {
  const { coupon_type, ...coupon } = (record ?? {}) as { coupon_type?: number; type?: number };
  return mapRecord(CheckedCoupon, { ...coupon, type: coupon_type ?? coupon.type });
}

export class OrderItemBean {
  id = 0;
  shop_type = ShopTypeEnum.NONE;
  title = '';
  cover_img = '';
  /** Of one piece. */
  price = 0;
  /** What buying several courses together takes off this one. */
  discount_price = 0;
  paid_price = 0;
  product_number = 1;
  /** Lessons. */
  section_num = 0;
  stock = 0;
  sales_num = 0;
  /** How many a group buyer can have. */
  spell_limit = 0;
  checked_coupon = new CheckedCoupon();
}

/** A discount for several courses together; `type` is a `DiscountRuleTypeEnum`. */
export class DiscountRule {
  type = 0;
  condition = 0;
  price = 0;
  rebate = 0;
}

/** What the school makes of an order: its items, and what they cost. */
export class ShopInfoBean {
  items: OrderItemBean[] = [];
  price = 0;
  /** What is left to pay, with the freight. */
  order_price = 0;
  ship_price = 0;
  discount_price = 0;
  coupon_price = 0;
  /** What members save. */
  vip_discount = 0;
  /** Whether coupons go together with the discount. */
  use_coupon = YesOrNoEnum.NO;
  /** Something is sent by post. */
  is_materials = false;
  /** Pictures of the group's members, separated by ";". */
  spell_avatar = '';
  discount?: { rules?: unknown };
}

export function readShopInfo(reply: unknown): ShopInfoBean {
  const info = mapRecord(ShopInfoBean, reply);
  const items = mapRecords(OrderItemBean, info.items);
  return { ...info, items: items.map((item) => ({ ...item, checked_coupon: readCoupon(item.checked_coupon) })) };
}
