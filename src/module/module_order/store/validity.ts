/*
 * Tells whether an ordered item should show how long it can be studied, and words that period.
 * Both functions are pure and work on a single item; `hasValidity` also needs the order around it.
 */
import { CourseValidType } from '@common/enum/CourseStatus';
import { OrderStatusEnum } from '@common/enum/OrderEnums';
import { ShopTypeEnum as Shop, ShopStatusEnum as State } from '@common/enum/ShopEnums';
import { schoolTime } from '@common/helper/value/date';
import type { OrderItemBean, OrderListBean } from '../bean/OrderListBean';

/**
 * The range check relies on the numbers between `BIG_CLASS` and `PICTURE_CLASS` all belonging to
 * courses.
 */
const isCourse = ({ shop_type }: OrderItemBean) =>
  (shop_type >= Shop.BIG_CLASS && shop_type <= Shop.PICTURE_CLASS) ||
  shop_type === Shop.GROUP_CLASS ||
  shop_type === Shop.DOUBLE_TEACHER_CLASS;

/** Whether the order tells how long something can be studied. */
export function hasValidity(item: OrderItemBean, { order_status, group_id }: OrderListBean): boolean {
  if (!isCourse(item)) return false;
  const { shop_status } = item;
  // Both ends of the range count, and an order with a `group_id` doesn't qualify this way.
  const isUsable = shop_status >= State.PAID && shop_status <= State.SHIPED && group_id === 0;
  const isReturned = order_status === OrderStatusEnum.TRADE_CLOSE && shop_status === State.REFUNDED;
  // A completed order shows the period whatever the status of the item.
  return isUsable || isReturned || order_status === OrderStatusEnum.TRADE_COMPLETE;
}

export function validityText({ valid_type, valid_end_time, valid_time }: OrderItemBean): string {
  const date = schoolTime(valid_end_time, 'yyyy/MM/dd');
  switch (valid_type) {
    case CourseValidType.FOREVER:
      return '长期有效';
    case CourseValidType.END_TIME:
      return `${date}到期（截至日期：${date}）`;
    case CourseValidType.DAYS:
      return `${date}到期（按有效天数：${valid_time}天）`;
    // An unknown type gives an empty text rather than a wrong period.
    default:
      return '';
  }
}
