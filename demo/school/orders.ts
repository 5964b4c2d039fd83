import { OrderTypeRespEnum } from '@common/enum/OrderEnums';
import { CurrencyActionTypeEnum, PayTypeEnum, RefundOrderStatusEnum } from '@common/enum/PayEnums';
import { ShopTypeEnum as Kind } from '@common/enum/ShopEnums';
import { HOUR, seconds, seed } from '../kit';
import { addressOf } from './addresses';
import { addHours } from './arranged';
import { changeBalance } from './balances';
import { joinChallenge } from './challenges';
import { joinClass, leaveClass } from './classes';
import { spendCoupon } from './coupons';
import { canStudy, closeCourse, enrol } from './enrolments';
import { allOffers, joinGroup } from './groups';
import { mallItem } from './mall';
import { joinLevel } from './members';
import { groupState, isCancelled, recordOf } from './orderRecord';
import { packageOf, packageProblem } from './packages';
import { openPackage } from './practice/papers';
import { type Ask, type Priced, priceOrder } from './pricing';
import { countSale, isCourse, productOf } from './products';
import { reward } from './rewards';
import { book as bookSlot, cancel as cancelSlot, lessonsBy, slotOf } from './slots';
import type { User } from './users';

/** An order. What became of it follows from these moments, so it goes on by itself as the school's clock does. */
export interface Order {
  id: number;
  order_number: string;
  /** Who ordered. */
  user: number;
  /** How it came about, an `OrderTypeRespEnum`. */
  order_type: number;
  title: string;
  shop_type: number;
  shop_id: number;
  /** Of courses that are sold together; 0 for none. */
  package_id: number;
  spell_id: number;
  /** 0, unless it belongs to a group buy and is paid. */
  group_id: number;
  /** The group that the buyer wants to join. */
  wantedGroup: number;
  /** By whose link the buyer came; 0 for nobody's. */
  promoter_id: number;
  /** What is left to pay, with the freight, in fen. */
  price: number;
  /** What was paid in points. */
  points: number;
  priced: Priced;
  address?: ReturnType<typeof addressOf>;
  created_at: number;
  isPaid: boolean;
  pay_time: number;
  pay_type: number;
  cancelled_at: number;
  shipped_at: number;
  received_at: number;
  is_comment: number;
  refunds: Refund[];
}

/** An application to give things of an order back; `status`: a `RefundOrderStatusEnum`. */
interface Refund {
  refund_num: string;
  status: number;
  items: { shop_id: number; shop_name: string; refund_num: number }[];
  created_at: number;
  updated_at: number;
  refund_price: number;
  reason: string;
  remark: string;
}

const records = seed(() => ({ orders: [] as Order[], isFilled: false }));

export function place(who: User, ask: Ask, address_id: unknown = 0): Order | undefined {
  const priced = priceOrder(who, ask);
  if (!priced) return undefined;
  const [first] = priced.items;
  const count = priced.items.length;
  const id = records.orders.length + 1;
  const order: Order = {
    id,
    order_number: String(10_000_000 + id),
    user: who.id,
    order_type: ask.spell_id ? OrderTypeRespEnum.GROUP : (ask.order_type ?? OrderTypeRespEnum.NORMAL),
    title: count > 1 ? `${first.title}等${count}门课程` : first.title,
    shop_type: first.shop_type,
    shop_id: first.id,
    package_id: ask.order_type === OrderTypeRespEnum.COURSE_PACKAGE ? Number(ask.package_id) : 0,
    spell_id: Number(ask.spell_id) || 0,
    group_id: 0,
    wantedGroup: Number(ask.group_id) || 0,
    promoter_id: Number(ask.promoter_id) || 0,
    price: priced.order_price,
    points: mallItem(ask.integral_id)?.exchange_price ?? 0,
    priced,
    address: addressOf(who.id, address_id),
    created_at: seconds(),
    isPaid: false,
    pay_time: 0,
    pay_type: 0,
    cancelled_at: 0,
    shipped_at: 0,
    received_at: 0,
    is_comment: 0,
    refunds: [],
  };
  for (const { checked_coupon } of priced.items) {
    if (checked_coupon.coupon_id) spendCoupon(checked_coupon.coupon_id, () => !isCancelled(order));
  }
  records.orders.push(order);
  return order;
}

const course = (shop_id: number, shop_type = 2) => ({ items: [{ shop_id, shop_type }] });
const book = (shop_id: number) => ({ items: [{ shop_id, shop_type: Kind.GOODS }] });

/** The first student's orders: one in each state. Filled when first asked for, as prices need the whole school. */
export function orders() {
  if (records.isFilled) return records.orders;
  records.isFilled = true;
  const who = { id: 1 } as User;
  const add = (ask: Ask, hoursAgo: number, more: Partial<Order> = {}) => {
    const isSentTo = ask.items[0].shop_type === Kind.GOODS;
    const order = place(who, { ...ask, isCouponChosen: true }, isSentTo ? 1 : 0) as Order;
    const created_at = seconds() - hoursAgo * HOUR;
    Object.assign(order, { created_at }, more.isPaid && { pay_time: created_at + 60, pay_type: 2 }, more);
  };
  add(course(8), 0);
  add(course(5), 72, { isPaid: true });
  add({ ...course(43), spell_id: offerId(43) }, 20, { isPaid: true, group_id: 3 });
  add(book(1), 5, { isPaid: true });
  add(book(2), 60, { isPaid: true, shipped_at: seconds() - 30 * HOUR });
  add(book(6), 900, { isPaid: true, shipped_at: seconds() - 850 * HOUR, received_at: seconds() - 800 * HOUR });
  add(course(15, 5), 200, { cancelled_at: seconds() - 199 * HOUR });
  add({ items: [14, 24].map((shop_id) => ({ shop_id, shop_type: 5 })), order_type: 7, discount_id: 1 }, 300, {
    isPaid: true,
  });
  // Groups that are complete, and one that nobody else joined.
  add({ ...course(44), spell_id: offerId(44) }, 40, { isPaid: true, group_id: 4 });
  add({ ...book(4), spell_id: offerId(4) }, 6, { isPaid: true, group_id: 5 });
  add({ ...course(11, 3), spell_id: offerId(11) }, 30, { isPaid: true, group_id: 6 });
  const exchange = (integral_id: number) => {
    const { goods_id: shop_id = 0, course_type: shop_type = 0 } = mallItem(integral_id) ?? {};
    return { items: [{ shop_id, shop_type }], order_type: OrderTypeRespEnum.INTEGRAL, integral_id };
  };
  add(exchange(8), 21 * 24, { isPaid: true });
  add(exchange(13), 48, { isPaid: true, shipped_at: seconds() - 30 * HOUR });
  for (const { id, booked_at, cancelled_at } of lessonsBy(who.id)) {
    add(course(id, Kind.OTO_CLASS), (seconds() - booked_at) / HOUR, { isPaid: true });
    if (cancelled_at) payBack(who.id, id, cancelled_at);
  }
  return records.orders;
}

const offerId = (product: number) => allOffers().find((offer) => offer.product === product)?.id;

export const orderOf = (uid: number, order_number: string) =>
  orders().find((order) => order.user === uid && order.order_number === order_number);

/** An order that can be paid, or why it cannot. */
export function payableOrder(who: User, order_number: string): Order | string {
  const order = orderOf(who.id, order_number);
  if (!order) return '没有找到订单';
  if (order.isPaid) return '订单已支付';
  if (isCancelled(order)) return '订单已关闭，请重新下单';
  // Since then the buyer may have got the course in another way, or somebody else the lesson.
  const problem = order.package_id
    ? packageProblem(who, order.package_id)
    : order.priced.items.map(({ id: shop_id, ...item }) => productOf({ ...item, shop_id }, who)?.problem).find(Boolean);
  return problem || order;
}

/** The order that brought a student into a group. */
export function orderOfGroup(uid: number | undefined, group: number) {
  const order = orders().find((other) => other.user === uid && other.group_id === group && other.isPaid);
  return order && recordOf(order);
}

/** What a student ordered for money. */
export const purchasesOf = (uid: number) =>
  orders()
    .filter((order) => order.user === uid && !order.points)
    .map(recordOf);

/** What was ordered through a promoter's links. */
export const promotedBy = (promoter: number) =>
  orders()
    .filter((order) => order.promoter_id === promoter)
    .map((order) => ({ ...recordOf(order), user_id: order.user }));

/** What a student got for points, the newest first. */
export const exchangesOf = (uid: number) =>
  orders()
    .filter((order) => order.user === uid && order.points > 0)
    .map((order) => ({ ...recordOf(order), points: order.points }))
    .sort((a, b) => b.created_at - a.created_at);

function handOver(order: Order) {
  const bundle = packageOf(order.package_id);
  if (bundle) bundle.sales_num += 1;
  for (const { id, shop_type, type, product_number } of order.priced.items) {
    // A package gives nobody more time for what he has.
    if (order.package_id && canStudy(order.user, id)) continue;
    countSale(shop_type, id, product_number);
    if (shop_type === Kind.VIP) joinLevel(order.user, id, Number(type), order.price);
    else if (shop_type === Kind.PAPER_PACKAGE) openPackage(order.user, id);
    else if (shop_type === Kind.PERIODS_PACKAGE) addHours(order.user, id, order.refunds);
    else if (shop_type === Kind.OTO_CLASS && slotOf(id)) bookSlot(order.user, id);
    else if (shop_type === Kind.CLASSES) joinClass(order.user, id);
    else if (shop_type === Kind.CLOCK_IN) joinChallenge(order.user, id);
    else if (shop_type !== Kind.GOODS) {
      enrol(order.user, id);
      reward(order.user, 'first_order');
    }
  }
}

/** Other money finds its way back by itself. */
function returnCoins({ user, title, pay_type }: Order, amount: number, type: CurrencyActionTypeEnum) {
  if (pay_type === PayTypeEnum.VIRTUAL) changeBalance('coins', user, amount, title, type);
}

/** Gives the money for a one-to-one lesson back that the student has cancelled. */
export function payBack(uid: number, lesson: number, time = seconds()) {
  const order = orders().findLast(
    (other) => other.user === uid && other.shop_type === Kind.OTO_CLASS && other.shop_id === lesson && other.isPaid,
  );
  if (!order) return;
  returnCoins(order, order.price, CurrencyActionTypeEnum.CANCEL_COURSE);
  order.refunds.push({
    refund_num: `TK${order.order_number}1`,
    status: RefundOrderStatusEnum.SUCCESS,
    items: [{ shop_id: lesson, shop_name: order.title, refund_num: 1 }],
    created_at: time,
    updated_at: time,
    refund_price: order.price,
    reason: '取消约课',
    remark: '',
  });
}

/** Takes back what a refund was paid for. */
export function takeBack(order: Order, { items, refund_price }: Refund) {
  const { user, priced } = order;
  returnCoins(order, refund_price, CurrencyActionTypeEnum.COURSE_REFUND);
  for (const { shop_id } of items) {
    const { shop_type = 0 } = priced.items.find(({ id }) => id === shop_id) ?? {};
    if (shop_type === Kind.OTO_CLASS && slotOf(shop_id)) cancelSlot(user, shop_id);
    else if (shop_type === Kind.CLASSES) leaveClass(user, shop_id);
    else if (isCourse(shop_type) || shop_type === Kind.OTO_CLASS) closeCourse(user, shop_id);
  }
}

/** Hands over what was paid. Those who buy in a group get it together, once nobody is missing. */
export function completeOrder(order: Order, payType: number) {
  if (order.isPaid) return;
  // Money may also come for an order that was given up meanwhile.
  Object.assign(order, { isPaid: true, cancelled_at: 0, pay_time: seconds(), pay_type: payType });
  if (order.points) changeBalance('points', order.user, -order.points, `兑换${order.title}`);
  if (order.spell_id) order.group_id = joinGroup(order.spell_id, order.wantedGroup, order.user)?.id ?? 0;
  const { group_id } = order;
  if (!group_id) handOver(order);
  else if (groupState(order) === 1)
    orders()
      .filter((other) => other.group_id === group_id)
      .forEach(handOver);
}
