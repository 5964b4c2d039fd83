import { OrderTypeRespEnum } from '@common/enum/OrderEnums';
import { ShopTypeEnum as Kind } from '@common/enum/ShopEnums';
import { type Context, Hono } from 'hono';
import { fail, now, ok, page, seed, user } from '../kit';
import { addressOf, complaint, withAreas } from './addresses';
import { addHours } from './arranged';
import { changeBalance } from './balances';
import { courseOf } from './catalogue';
import { joinChallenge, joinProblem } from './challenges';
import { joinClass } from './classes';
import { spendCoupon } from './coupons';
import { enrol } from './enrolments';
import { groupOf, groupStatus, joinGroup, offerFor, offerOf } from './groups';
import { exchangeProblem, mallItem } from './mall';
import { openPackage } from './practice/papers';
import { type Ask, type Priced, priceOrder, usableCoupons } from './pricing';
import { goods, sell, stockOf } from './shop';
import { bookerOf, book as bookSlot, slotOf } from './slots';
import { joinLevel, levelOf } from './student';
import type { User } from './users';

const HOUR = 3600;
const seconds = () => Math.floor(now() / 1000);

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

/** Unpaid orders are cancelled after this, shipped ones count as received after a week. */
const TO_PAY = HOUR / 2;
const TO_RECEIVE = 7 * 24 * HOUR;

const records = seed(() => ({ orders: [] as Order[], isFilled: false }));

function place(who: User, ask: Ask, address_id: unknown = 0): Order | undefined {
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
  records.orders.push(order);
  return order;
}

const course = (shop_id: number, shop_type = 2) => ({ items: [{ shop_id, shop_type }] });
const book = (shop_id: number) => ({ items: [{ shop_id, shop_type: Kind.GOODS }] });

/** The first student's orders: one in each state. Filled when first asked for, as prices need the whole school. */
function orders() {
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
  return records.orders;
}

const offerId = (product: number) => [1, 2, 3, 4, 5, 6, 7, 8, 9].find((id) => offerOf(id)?.product === product) ?? 0;

const orderOf = (uid: number, order_number: string) =>
  orders().find((order) => order.user === uid && order.order_number === order_number);

/** An order that can be paid, or why it cannot. */
export function payableOrder(uid: number, order_number: string): Order | string {
  const order = orderOf(uid, order_number);
  if (!order) return '没有找到订单';
  if (order.isPaid) return '订单已支付';
  return isCancelled(order) ? '订单已关闭，请重新下单' : order;
}

const isSent = ({ shop_type }: Order) => shop_type === Kind.GOODS;
const groupState = ({ group_id }: Order) => {
  const group = groupOf(group_id);
  return group ? groupStatus(group) : 0;
};

const isCancelled = (order: Order) =>
  order.cancelled_at > 0 || (!order.isPaid && order.created_at + TO_PAY <= seconds()) || groupState(order) === 3;

const isReceived = (order: Order) =>
  order.received_at > 0 || (order.shipped_at > 0 && order.shipped_at + TO_RECEIVE <= seconds());

/** 1 under way, 2 complete, 3 closed. */
function orderStatus(order: Order) {
  if (isCancelled(order)) return 3;
  const isDone = order.isPaid && (isSent(order) ? isReceived(order) : groupState(order) !== 2);
  return isDone ? 2 : 1;
}

function shipStatus(order: Order) {
  if (!isSent(order)) return 2;
  if (isReceived(order)) return 4;
  return order.shipped_at ? 3 : 1;
}

/** How an order or a thing of it stands after a refund was asked for. Who is refused sees it, and may ask again. */
const afterRefund: Record<number, number> = { 1: 3, 2: 5, 4: 6, 5: 6, 6: 4 };

/** Of an order whose group failed the money goes back. */
function payStatus(order: Order) {
  if (!order.isPaid) return 1;
  if (groupState(order) === 3) return 5;
  const last = order.refunds.at(-1);
  // Once a part is paid back, the rest goes on.
  const isPart = last?.status === 2 && last.items.length < order.priced.items.length;
  return (!isPart && afterRefund[last?.status ?? 0]) || 2;
}

const paidBack = ({ refunds }: Order) =>
  refunds.reduce((sum, { status, refund_price }) => sum + (status === 2 ? refund_price : 0), 0);

const lineStatus = (order: Order, id: number) => {
  if (groupState(order) === 3) return 5;
  const refund = order.refunds.findLast(({ items }) => items.some(({ shop_id }) => shop_id === id));
  const refunded = afterRefund[refund?.status ?? 0];
  if (refunded) return refunded;
  if (!order.isPaid) return isCancelled(order) ? 12 : 1;
  return { 1: 9, 2: 2, 3: 10, 4: 11 }[shipStatus(order)] ?? 2;
};

/** How long a bought course can be studied. */
function validityOf({ pay_time }: Order, id: number) {
  const { valid_type = 1, valid_time = 0 } = courseOf(id) ?? {};
  const valid_end_time = { 2: valid_time, 3: pay_time + valid_time * 24 * HOUR }[valid_type] ?? 0;
  return { valid_type, valid_time, valid_end_time };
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

/** The order as records show it: here `order_price` is without the freight. */
function recordOf(order: Order) {
  const { priced, address, created_at } = order;
  const group = groupOf(order.group_id);
  const offer = offerOf(order.spell_id);
  return {
    id: order.id,
    order_number: order.order_number,
    order_type: order.order_type,
    title: order.title,
    shop_type: order.shop_type,
    shop_ids: String(order.shop_id),
    spell_id: order.spell_id,
    group_id: order.group_id || order.wantedGroup,
    user_num: offer?.user_num ?? 0,
    group_status: groupState(order),
    group_info: offer
      ? {
          group_bn: String(order.group_id),
          group_status: groupState(order),
          join_num: group?.members.length ?? 0,
          open_group_uid: group?.members[0].uid ?? 0,
          user_num: offer.user_num,
        }
      : undefined,
    order_status: orderStatus(order),
    pay_status: payStatus(order),
    ship_status: shipStatus(order),
    pay_type: order.pay_type,
    pay_time: order.pay_time,
    created_at,
    order_price: order.price - priced.ship_price,
    ship_price: priced.ship_price,
    original_price: priced.price,
    coupon_discount: priced.coupon_price,
    other_discount: priced.discount_price,
    refund_price: groupState(order) === 3 ? order.price : paidBack(order),
    order_time_out: order.isPaid || isCancelled(order) ? 0 : created_at + TO_PAY - seconds(),
    is_virtual: isSent(order) ? 2 : 1,
    is_overtime: 2,
    is_can_refund: payStatus(order) === 2 && !order.points ? 1 : 0,
    is_comment: order.is_comment,
    address_id: address?.id ?? 0,
    address_info: address && { ...address, consignee: address.user_name, consignee_mobile: address.mobile },
    logistics_info:
      address && isSent(order) && order.shipped_at
        ? [
            {
              ...address,
              logistics_no: `SF${order.order_number}`,
              logistics_name: '顺丰速运',
              consignee: address.user_name,
              material_content: order.title,
              auto_confirm_at: order.shipped_at + TO_RECEIVE,
            },
          ]
        : [],
    items: priced.items.map((item) => ({
      shop_id: item.id,
      shop_type: item.shop_type,
      shop_name: item.title,
      cover_img: item.cover_img,
      periods_num: item.section_num,
      product_number: item.product_number,
      product_price: item.price,
      paid_price: item.paid_price,
      id: item.id,
      price: item.price * item.product_number,
      coupon_price: Number((item.checked_coupon as { coupon_price?: number }).coupon_price) || 0,
      discount_price: item.discount_price,
      can_refund: [3, 4, 5].includes(lineStatus(order, item.id)) ? 2 : 1,
      can_refund_num: item.product_number,
      fact_price: Math.round(item.paid_price / item.product_number),
      shop_status: lineStatus(order, item.id),
      ...validityOf(order, item.id),
    })),
  };
}

function handOver(order: Order) {
  for (const { id, shop_type, type, product_number } of order.priced.items) {
    if (shop_type === Kind.VIP) joinLevel(order.user, id, Number(type), order.price);
    else if (shop_type === Kind.GOODS) sell(id, product_number);
    else if (shop_type === Kind.PAPER_PACKAGE) openPackage(order.user, id);
    else if (shop_type === Kind.PERIODS_PACKAGE) addHours(order.user, id);
    else if (shop_type === Kind.OTO_CLASS && slotOf(id)) bookSlot(order.user, id);
    else if (shop_type === Kind.CLASSES) joinClass(order.user, id);
    else if (shop_type === Kind.CLOCK_IN) joinChallenge(order.user, id);
    else if (shop_type < Kind.GOODS || shop_type === 15 || shop_type === 16) enrol(order.user, id);
  }
}

/** Hands over what was paid. Those who buy in a group get it together, once nobody is missing. */
export function completeOrder(order: Order, payType: number) {
  if (order.isPaid) return;
  Object.assign(order, { isPaid: true, pay_time: seconds(), pay_type: payType });
  if (order.points) changeBalance('points', order.user, -order.points, `兑换${order.title}`);
  if (order.spell_id) order.group_id = joinGroup(order.spell_id, order.wantedGroup, order.user)?.id ?? 0;
  for (const { checked_coupon } of order.priced.items) {
    const { coupon_id } = checked_coupon as { coupon_id?: number };
    if (coupon_id) spendCoupon(coupon_id);
  }
  const { group_id } = order;
  if (!group_id) handOver(order);
  else if (groupState(order) === 1)
    orders()
      .filter((other) => other.group_id === group_id)
      .forEach(handOver);
}

const refuse = (msg: string, order_id?: number) =>
  Response.json({ code: 203, msg: JSON.stringify({ msg, data: { order_id } }), data: null });

/** The app sends them as a list or as its JSON text. */
const readItems = (sent: unknown): Ask['items'] =>
  [typeof sent === 'string' ? JSON.parse(sent || '[]') : sent].flat().filter((item) => item?.shop_id);

async function readAsk(c: Context): Promise<Ask & { address_id?: number }> {
  const { shop_infos, ...ask } = await c.req.json();
  return { ...ask, order_type: Number(ask.order_type) || 1, items: readItems(shop_infos) };
}

const find = async (c: Context) => {
  const { order_id } = await c.req.json();
  return orders().find((order) => order.user === user(c).id && order.id === Number(order_id));
};

/** Waits for its payment. */
const isOpen = (order: Order, who: User) => order.user === who.id && !order.isPaid && !isCancelled(order);

/** The same number is asked for with another meaning: what the order is for. */
const kinds: Record<number, (order: Order) => boolean> = {
  1: ({ shop_type }) => shop_type === Kind.OTO_CLASS,
  2: ({ shop_type, order_type }) => (shop_type < 12 || shop_type === 15 || shop_type === 16) && order_type !== 8,
  4: isSent,
  6: ({ shop_type }) => shop_type === Kind.PERIODS_PACKAGE,
  7: ({ order_type }) => order_type === OrderTypeRespEnum.COURSE_PACKAGE,
  8: ({ shop_type }) => shop_type === Kind.CLASSES,
  9: ({ shop_type }) => shop_type === Kind.VIP,
  10: ({ shop_type }) => shop_type === Kind.PAPER_PACKAGE,
};

function list(c: Context, asked: Record<string, unknown>, isGroup: boolean) {
  const number = (name: string) => Number(asked[name]) || 0;
  const isWanted = (value: number, name: string) => !number(name) || number(name) === value;
  const found = orders()
    // What was got for points has a list of its own.
    .filter((order) => order.user === user(c).id && !order.points && (!isGroup || order.spell_id > 0))
    .filter((order) => kinds[number('order_type')]?.(order) ?? true)
    .map(recordOf)
    .filter(
      (order) =>
        isWanted(order.order_status, 'order_status') &&
        isWanted(order.pay_status, 'pay_status') &&
        isWanted(order.group_status, 'group_status') &&
        isWanted(order.ship_status, 'ship_status'),
    )
    .sort((a, b) => b.created_at - a.created_at);
  return page(found, c, asked);
}

/** From a product to its order, and what becomes of it. */
export const ordering = new Hono()
  .post('/api/app/order/shopInfo', async (c) => {
    const priced = priceOrder(user(c), await readAsk(c));
    return priced ? ok({ info: priced }) : fail(203, '该商品已下架');
  })
  .get('/api/app/checkSpell/:offer/:group', (c) => {
    const who = user(c);
    const offer = offerOf(c.req.param('offer'));
    if (!offer || offer.end_time < now() / 1000) return fail(201, '拼团活动已结束');
    const group = groupOf(c.req.param('group'));
    if (group && groupStatus(group) !== 2) return fail(201, '这个团已满，换一个团试试');
    const waiting = orders().find((order) => isOpen(order, who) && order.spell_id === offer.id);
    return waiting ? refuse('您有一笔未支付的拼团订单，请先处理', waiting.id) : ok(true);
  })
  .post('/api/app/order/selectCoupon', async (c) => {
    const { is_spell, ...item } = await c.req.json();
    const spell_id = is_spell
      ? offerFor({ [Kind.GOODS]: 2, [Kind.CLASSES]: 3 }[item.shop_type as number] ?? 1, item.shop_id)?.id
      : 0;
    const priced = priceOrder(user(c), { items: [item], spell_id, isCouponChosen: true });
    if (!priced) return fail(201, '该商品已下架');
    return ok({ order_price: priced.order_price, checked_coupon: priced.items[0].checked_coupon });
  })
  .post('/api/app/userCouponWithGoods', async (c) => {
    const { shop_id, type, product_number } = await c.req.json();
    const priced = priceOrder(user(c), { items: [{ shop_id, shop_type: type, product_number }], isCouponChosen: true });
    return ok(usableCoupons(user(c), type, shop_id, priced?.price ?? 0));
  })
  .post('/api/app/userCouponMixedGoods', async (c) => {
    const items: { shop_id: number; type: number; price: number }[] = JSON.parse((await c.req.json()).shop_infos);
    const coupons = items.map(({ shop_id, type, price }) => [
      shop_id,
      usableCoupons(user(c), type, shop_id, Math.round(price * 100)),
    ]);
    return ok(Object.fromEntries(coupons));
  })
  .post('/api/app/order/downOrder', async (c) => {
    const who = user(c);
    const { address_id, ...ask } = await readAsk(c);
    const [first] = ask.items;
    const waiting = orders().find(
      (order) =>
        isOpen(order, who) && order.shop_id === Number(first?.shop_id) && order.shop_type === Number(first?.shop_type),
    );
    if (waiting) return refuse('您有一笔未支付的订单，请先处理', waiting.id);
    const slot = first?.shop_type === Kind.OTO_CLASS && slotOf(first.shop_id);
    if (slot && bookerOf(slot)) return fail(201, '该时段已被预约，请选择其他时间');
    const group = groupOf(ask.group_id);
    if (group && groupStatus(group) !== 2) return fail(201, '这个团已满，换一个团试试');
    const wanted = goods.find(({ id }) => first?.shop_type === Kind.GOODS && id === first.shop_id);
    if (wanted && stockOf(wanted) < (first.product_number ?? 1)) return fail(201, '库存不足，请减少数量');
    if (first?.shop_type === Kind.VIP && levelOf(who.id) > Number(first.shop_id)) {
      return fail(201, '会员有效期内不能开通更低等级的会员');
    }
    const problem =
      (ask.order_type === OrderTypeRespEnum.INTEGRAL && exchangeProblem(who, ask.integral_id, first)) ||
      (first?.shop_type === Kind.CLOCK_IN && joinProblem(who.id, first.shop_id));
    if (problem) return fail(201, problem);
    const isSentTo = first?.shop_type === Kind.GOODS || priceOrder(who, ask)?.is_materials;
    if (isSentTo && !addressOf(who.id, address_id)) return fail(201, '请选择收货地址');
    const order = place(who, { ...ask, isCouponChosen: true }, address_id);
    if (!order) return refuse('该商品已下架');
    const is_zero_buy = order.price === 0;
    if (is_zero_buy) completeOrder(order, 0);
    return ok({ ...recordOf(order), is_zero_buy });
  })
  .post('/api/app/myOrder', async (c) => list(c, await c.req.json(), false))
  .get('/api/app/mySpellGroup/order', (c) => list(c, c.req.query(), true))
  .post('/api/app/myOrder/detail', async (c) => {
    const order = await find(c);
    return order ? ok(recordOf(order)) : fail(201, '没有找到订单');
  })
  .post('/api/app/myOrder/cancel', async (c) => {
    const order = await find(c);
    if (!order || order.isPaid) return fail(201, '该订单不能取消');
    order.cancelled_at ||= seconds();
    return ok();
  })
  .get('/api/app/myOrder/application/:id', (c) => {
    const order = orders().find(({ id, user: uid }) => id === Number(c.req.param('id')) && uid === user(c).id);
    if (!order || ![2, 6].includes(payStatus(order))) return fail(201, '该订单不能申请退款');
    const asked: { order_item_id: number; refund_num: number | string }[] = JSON.parse(c.req.query('items') ?? '[]');
    const items = asked.flatMap(({ order_item_id, refund_num }) => {
      const item = order.priced.items.find(({ id }) => id === order_item_id);
      return item ? [{ item, shop_id: item.id, shop_name: item.title, refund_num: Number(refund_num) }] : [];
    });
    if (items.length === 0) return fail(201, '请选择需要退款的商品');
    const parts = items.map(({ item, refund_num }) => (item.paid_price * refund_num) / item.product_number);
    order.refunds.push({
      refund_num: `TK${order.order_number}${order.refunds.length + 1}`,
      status: 1,
      items: items.map(({ item, ...line }) => line),
      created_at: seconds(),
      updated_at: seconds(),
      refund_price: Math.round(parts.reduce((sum, part) => sum + part, order.priced.ship_price)),
      reason: c.req.query('reason') ?? '',
      remark: '',
    });
    return ok();
  })
  .get('/api/app/myOrder/refundDetail/:number', (c) => {
    const order = orderOf(user(c).id, c.req.param('number'));
    if (!order) return fail(201, '没有找到订单');
    if (groupState(order) !== 3) return ok([...order.refunds].reverse());
    const times = { created_at: order.pay_time + 24 * HOUR, updated_at: order.pay_time + 25 * HOUR };
    const items = order.priced.items.map(({ title, product_number }) => ({
      shop_name: title,
      refund_num: product_number,
    }));
    const reason = '拼团失败，自动退款';
    const refund_num = `TK${order.order_number}`;
    return ok([{ refund_num, status: 2, items, ...times, refund_price: order.price, reason, remark: '' }]);
  })
  .put('/api/app/orderShip/confirm/:id', (c) => {
    const order = orders().find(({ id, user: uid }) => id === Number(c.req.param('id')) && uid === user(c).id);
    if (!order?.shipped_at) return fail(201, '该订单还没有发货');
    order.received_at ||= seconds();
    return ok();
  })
  .put('/api/app/myOrder/address/modify/:id', async (c) => {
    const order = orders().find(({ id, user: uid }) => id === Number(c.req.param('id')) && uid === user(c).id);
    if (!order?.address) return fail(201, '没有找到订单');
    const fields = await c.req.json();
    const problem = complaint(fields);
    if (problem) return fail(201, problem);
    order.address = { ...order.address, ...withAreas(fields) };
    return ok();
  })
  .post('/api/app/goods/comment', async (c) => {
    const { order_num } = await c.req.json();
    const order = orderOf(user(c).id, order_num);
    if (!order || order.is_comment) return fail(201, '该订单已评价');
    order.is_comment = 1;
    return ok();
  })
  .get('/api/app/logistics/:number', (c) => {
    const order = orders().find(({ order_number }) => `SF${order_number}` === c.req.param('number'));
    if (!order) return ok({ message: '暂无物流信息', result: false, returnCode: '500', data: [] });
    const step = (hours: number, status: string, context: string) => ({
      status,
      context,
      time: new Date((order.shipped_at + hours * HOUR) * 1000).toLocaleString('sv-SE', { timeZone: 'Asia/Shanghai' }),
    });
    const steps = [
      step(0, '揽收', '【广州市】快件已被揽收'),
      step(6, '在途', '【广州市】快件离开广州转运中心，正发往目的地'),
      step(20, '派件', '【天河区】派送员陈师傅正在派件'),
      step(26, '签收', '快件已签收，感谢使用'),
    ];
    const passed = steps.filter((_, index) => order.shipped_at + [0, 6, 20, 26][index] * HOUR <= seconds());
    return ok({ message: 'ok', result: true, returnCode: '200', data: passed.reverse() });
  })
  /** Decides on the last refund of an order: `{ "status": 2, "remark": "" }`, where 2 pays, 5 refuses. */
  .post('/demo/orders/:number/refund', async (c) => {
    const refund = orders()
      .find(({ order_number }) => order_number === c.req.param('number'))
      ?.refunds.at(-1);
    if (!refund) return c.text('Nobody asked for a refund of this order.\n', 404);
    Object.assign(refund, await c.req.json(), { updated_at: seconds() });
    return c.body(null, 204);
  })
  /** Sends the parcel of an order. */
  .post('/demo/orders/:number/ship', (c) => {
    const order = orders().find(({ order_number }) => order_number === c.req.param('number'));
    if (!order) return c.text('There is no such order.\n', 404);
    order.shipped_at = seconds();
    return c.body(null, 204);
  });
