import { OrderTypeEnum as Kind, OrderTypeRespEnum as Origin } from '@common/enum/OrderEnums';
import { ShopTypeEnum as Shop } from '@common/enum/ShopEnums';
import { decide, type Rules } from '@common/helper/value/decide';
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

const COURSES = [
  Shop.BIG_CLASS,
  Shop.SMALL_CLASS,
  Shop.VIDEO_CLASS,
  Shop.FACE_CLASS,
  Shop.AUDIO_CLASS,
  Shop.PICTURE_CLASS,
  Shop.GROUP_CLASS,
  Shop.DOUBLE_TEACHER_CLASS,
];

/** The first thing that was bought, and how the order came about. */
type Listed = { shop_type: number; order_type: number };

const listed: Rules<Listed, Kind> = [
  [({ shop_type }) => COURSES.includes(shop_type), Kind.COURSE],
  [({ shop_type }) => shop_type === Shop.GOODS, Kind.GOODS],
  [({ order_type }) => order_type === Origin.GROUP, Kind.GROUP],
  [({ shop_type }) => shop_type === Shop.PERIODS_PACKAGE, Kind.PERIODS_PACKAGE],
  [({ order_type }) => order_type === Origin.COURSE_PACKAGE, Kind.COURSE_PACKAGE],
  [({ shop_type }) => shop_type === Shop.CLASSES, Kind.CLASSES],
  [({ shop_type }) => shop_type === Shop.VIP, Kind.VIP],
  [({ shop_type }) => shop_type === Shop.PAPER_PACKAGE, Kind.PAPER_PACKAGE],
];

/** From the list of orders. */
export const kindOfListedOrder = ({
  items: [first],
  order_type,
}: {
  items: { shop_type: number }[];
  order_type: number;
}) => (first && decide(listed, { shop_type: first.shop_type, order_type })) ?? Kind.NONE;
