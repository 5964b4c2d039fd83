import { OrderTypeEnum as Kind } from '@common/enum/OrderEnums';
import { ShopTypeEnum as Shop } from '@common/enum/ShopEnums';
import { OrderTypeEnum } from '@common/pay/payBeans';

// An order's page is told what the order is for. The pages that lead there tell it in ways that differ on purpose.

const existing: Record<number, Kind> = {
  [Shop.OTO_CLASS]: Kind.OTO,
  [Shop.VIP]: Kind.VIP,
  [Shop.GOODS]: Kind.GOODS,
  [Shop.PERIODS_PACKAGE]: Kind.PERIODS_PACKAGE,
};

/** From the confirmation of an order, when the school knows one for the same product already. */
export function kindOfExistingOrder(order: { spell_id: number; type: number; order_type: OrderTypeEnum }): Kind {
  if (order.spell_id) return Kind.GROUP;
  const isPackage = order.order_type === OrderTypeEnum.CoursePackage;
  return existing[order.type] ?? (isPackage ? Kind.COURSE_PACKAGE : Kind.COURSE);
}

const paid: Record<number, number> = {
  [Shop.OTO_CLASS]: Kind.OTO,
  // The school's own numbers: the app has names for neither.
  14: 3,
  [Shop.GOODS]: Kind.GOODS,
  [Shop.PERIODS_PACKAGE]: Kind.PERIODS_PACKAGE,
  [Shop.VIP]: Kind.VIP,
  [Shop.PAPER_PACKAGE]: Kind.PAPER_PACKAGE,
};

/** From the pages where an order is paid. */
export const kindOfPaidOrder = (order: { group_id?: number; items?: { shop_type: number }[] }): number =>
  order.group_id ? Kind.GROUP : (paid[order.items?.[0]?.shop_type ?? 0] ?? Kind.COURSE);
