/** From `condition` on, courses or fen, `price` is taken off; a rebate leaves so many per cent to pay. */
interface DiscountTier {
  condition: number;
  price?: number;
  rebate?: number;
}

/** A discount for several courses bought together. Amounts are in fen, times in seconds. */
export class DiscountBean {
  id = 0;
  title = '';
  start_time = 0;
  end_time = 0;
  /** What applies, in words. */
  rule = '';
  introduction = '';
  /** 0: none. */
  min_course_count = 0;
  min_course_price = 0;
  rules: { count?: DiscountTier[]; price?: DiscountTier[]; count_rebate?: DiscountTier[] } = {};
}

/** A course that can be bought along. */
export class DiscountDetailBean {
  id = 0;
  title = '';
  course_type = 0;
  price = 0;
  /** 1: it must be. */
  is_required = 0;
  has_buy = 0;
  is_sold_out = 0;
  disabled = 0;
  /** A `CourseValidType`, with its moment or number of days. */
  valid_type = 0;
  valid_time = 0;
  /** Of an owned course. */
  valid_end_time = 0;
}

/** A line of the order. */
export interface ParamsBean {
  coupon_id: number;
  shop_id: number;
  shop_type: number;
  price: number;
  title: string;
}

/** The last tier that is reached; of equal ones the later. */
export const tierAt = (tiers: DiscountTier[] = [], measure: number) =>
  [...tiers].sort((a, b) => a.condition - b.condition).findLast(({ condition }) => condition <= measure);
