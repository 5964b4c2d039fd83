/*
 * Takes a buyer from a product to an order: prices what was chosen, lists the coupons that fit,
 * checks group buys and finally places the order. The routes for pricing and ordering read their
 * request through `readAsk`, so both work on the same shape. Refusals have two forms: `fail` for a
 * plain message, and `refuse` where the app may also get the id of an unpaid order.
 */
import { OrderTypeRespEnum } from '@common/enum/OrderEnums';
import { ShopTypeEnum as Kind } from '@common/enum/ShopEnums';
import { type Context, Hono } from 'hono';
import { fail, ok, user } from '../kit';
import { addressOf } from './addresses';
import { groupProblem, offerFor } from './groups';
import { exchangeProblem } from './mall';
import { isCancelled, recordOf } from './orderRecord';
import { completeOrder, type Order, orders, place } from './orders';
import { packageProblem } from './packages';
import { type Ask, priceOrder, usableCoupons } from './pricing';
import { productOf } from './products';
import type { User } from './users';

/**
 * `msg` is itself JSON text, so the reader has to parse twice. Without an `order_id` the key drops
 * out of it.
 */
const refuse = (msg: string, order_id?: number) =>
  Response.json({ code: 203, msg: JSON.stringify({ msg, data: { order_id } }), data: null });

/** The app sends them as a list or as its JSON text. */
const readItems = (sent: unknown): Ask['items'] =>
  [typeof sent === 'string' ? JSON.parse(sent || '[]') : sent].flat().filter((item) => item?.shop_id);

async function readAsk(c: Context): Promise<Ask & { address_id?: number }> {
  const { shop_infos, ...ask } = await c.req.json();
  // A type sent as '7' becomes 7, which the strict comparisons in `problemOf` need; a missing or
  // unreadable one becomes 1.
  return { ...ask, order_type: Number(ask.order_type) || 1, items: readItems(shop_infos) };
}

/** Waits for its payment. */
const isOpen = (order: Order, who: User) => order.user === who.id && !order.isPaid && !isCancelled(order);

/** Why somebody cannot order this now, if there is a reason. */
function problemOf(who: User, ask: Ask) {
  if (ask.order_type === OrderTypeRespEnum.INTEGRAL) return exchangeProblem(who, ask.integral_id, ask.items[0]);
  if (ask.order_type === OrderTypeRespEnum.COURSE_PACKAGE) return packageProblem(who, ask.package_id);
  // Reasons keep the order of the items, with the group's last, and the first one found is
  // reported.
  const problems = ask.items.map((item) => productOf(item, who)?.problem);
  if (ask.spell_id) problems.push(groupProblem(ask.spell_id, ask.group_id, who.id));
  return problems.find(Boolean);
}

/** From a product to its order. */
export const ordering = new Hono()
  .post('/api/app/order/shopInfo', async (c) => {
    const priced = priceOrder(user(c), await readAsk(c));
    return priced ? ok({ info: priced }) : fail(203, '该商品已下架');
  })
  .get('/api/app/checkSpell/:offer/:group', (c) => {
    const who = user(c);
    const { offer, group } = c.req.param();
    const problem = groupProblem(offer, group, who.id);
    if (problem) return fail(201, problem);
    const waiting = orders().find((order) => isOpen(order, who) && order.spell_id === Number(offer));
    return waiting ? refuse('您有一笔未支付的拼团订单，请先处理', waiting.id) : ok(true);
  })
  .post('/api/app/order/selectCoupon', async (c) => {
    const { is_spell, ...item } = await c.req.json();
    // Offers have their own numbers for kinds: 2 for goods, 3 for classes, 1 for the rest.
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
    // Prices arrive in yuan and are compared in fen. Rounding is needed as 0.29 * 100 falls just
    // short of 29.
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
    // Compares just the first item. An order left unpaid for half an hour no longer blocks a new
    // one.
    const waiting = orders().find(
      (order) =>
        isOpen(order, who) && order.shop_id === Number(first?.shop_id) && order.shop_type === Number(first?.shop_type),
    );
    if (waiting) return refuse('您有一笔未支付的订单，请先处理', waiting.id);
    const problem = problemOf(who, ask);
    if (problem) return fail(201, problem);
    // Goods need an address in any case; other things are priced first to see whether materials
    // come with them.
    const isSentTo = first?.shop_type === Kind.GOODS || priceOrder(who, ask)?.is_materials;
    if (isSentTo && !addressOf(who.id, address_id)) return fail(201, '请选择收货地址');
    // From here on the order is stored and its coupons are spent, so the checks that can turn the
    // buyer away come before.
    const order = place(who, { ...ask, isCouponChosen: true }, address_id);
    if (!order) return refuse('该商品已下架');
    const is_zero_buy = order.price === 0;
    // Nothing is left to pay, so no payment would ever complete it. This must precede `recordOf`,
    // or the answer would show the order as unpaid.
    if (is_zero_buy) completeOrder(order, 0);
    return ok({ ...recordOf(order), is_zero_buy });
  });
