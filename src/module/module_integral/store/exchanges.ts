/*
 * Turns the codes in an exchange's record into what a list can show: a state and a text. Neither
 * function keeps or changes anything.
 */
import { YesOrNoEnum } from '@common/enum/CommonEnums';
import { CourseValidType } from '@common/enum/CourseStatus';
import { OrderStatusEnum, ShipStatusEnum } from '@common/enum/OrderEnums';
import { schoolTime } from '@common/helper/value/date';
import type { ExchangeBean } from '../bean/mallBeans';
import { IntegralRecordTypeEnum as State } from '../enum/IntegralEnums';

/** How far an exchange is; nothing for what is neither done nor sent by post. */
export function stateOf({ order_status, is_virtual, ship_status }: ExchangeBean): State | undefined {
  // Tested first, so a finished exchange counts as completed whether or not it is virtual,
  // whatever its ship status.
  if (order_status === OrderStatusEnum.TRADE_COMPLETE) return State.COMPLETED;
  if (is_virtual !== YesOrNoEnum.NO) return undefined;
  // A ship status other than these two also gives undefined.
  return { [ShipStatusEnum.UNSHIP]: State.TOBESHIPPED, [ShipStatusEnum.SHIPPED]: State.SHIPPED }[ship_status];
}

/** How long an exchanged course can be studied. */
export function validityText({ valid_type, valid_end_time, valid_time }: ExchangeBean): string {
  const date = schoolTime(valid_end_time, 'yyyy/MM/dd');
  switch (valid_type) {
    case CourseValidType.FOREVER:
      return '长期有效';
    case CourseValidType.END_TIME:
      return `${date}到期 (截止日期：${date})`;
    case CourseValidType.DAYS:
      // `valid_time` is only shown: the date is already the end, and 30 days are not added to it.
      return `${date}到期 (按有效天数：${valid_time}天)`;
    default:
      return '';
  }
}
