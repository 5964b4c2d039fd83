/*
 * Lets students list, cancel, confirm and review their orders, change the address and ask for
 * refunds, while the two demo routes play the part of the shop. The routes change the shared order
 * objects in place, and recordOf turns an order into the record with its computed states. Shipping
 * sets shipped_at, after which the address is fixed and receipt can be confirmed. A refund is
 * first added to the order with status 1 and waits there until the demo route decides on it.
 */
import { OrderTypeRespEnum } from '@common/enum/OrderEnums';
import { RefundOrderStatusEnum } from '@common/enum/PayEnums';
import { ShopTypeEnum as Kind } from '@common/enum/ShopEnums';
import { type Context, Hono } from 'hono';
import { fail, HOUR, ok, page, seconds, user } from '../kit';
import { complaint, withAreas } from './addresses';
import { publish } from './comments';
import { groupState, isSent, payStatus, recordOf } from './orderRecord';
import { type Order, orderOf, orders, takeBack } from './orders';
import { isCourse } from './products';

/** The same number is asked for with another meaning: what the order is for. */
const kinds: Record<number, (order: Order) => boolean> = {
  // The key is the order_type of the request, not that of the order. A number without an entry,
  // such as 0, lets every order through.
  1: ({ shop_type }) => shop_type === Kind.OTO_CLASS,
  2: ({ shop_type, order_type }) => isCourse(shop_type) && order_type !== 8,
  4: isSent,
  6: ({ shop_type }) => shop_type === Kind.PERIODS_PACKAGE,
  7: ({ order_type }) => order_type === OrderTypeRespEnum.COURSE_PACKAGE,
  8: ({ shop_type }) => shop_type === Kind.CLASSES,
  9: ({ shop_type }) => shop_type === Kind.VIP,
  10: ({ shop_type }) => shop_type === Kind.PAPER_PACKAGE,
};

/**
 * Serves a JSON body as well as a query string, whose values are text, so each filter is turned
 * into a number first. With isGroup, orders whose spell_id is not above 0 are dropped.
 */
function list(c: Context, asked: Record<string, unknown>, isGroup: boolean) {
  const number = (name: string) => Number(asked[name]) || 0;
  // A missing filter and 0 both mean that any value will do, so a state of 0 cannot be asked for.
  const isWanted = (value: number, name: string) => !number(name) || number(name) === value;
  // The kind is tested on the order itself, but the states exist only on the record, so those
  // filters must follow recordOf. Sorting works on the filtered copy and leaves the shared list in
  // its order.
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

const find = async (c: Context) => {
  const { order_id } = await c.req.json();
  // The owner is part of the search, so somebody else's order looks the same as one that does not
  // exist.
  return orders().find((order) => order.user === user(c).id && order.id === Number(order_id));
};

/** What becomes of an order, and of what was sent. */
export const myOrders = new Hono()
  .post('/api/app/myOrder', async (c) => list(c, await c.req.json(), false))
  .get('/api/app/mySpellGroup/order', (c) => list(c, c.req.query(), true))
  .post('/api/app/myOrder/detail', async (c) => {
    const order = await find(c);
    return order ? ok(recordOf(order)) : fail(201, '没有找到订单');
  })
  .post('/api/app/myOrder/cancel', async (c) => {
    const order = await find(c);
    if (!order || order.isPaid) return fail(201, '该订单不能取消');
    // Cancelling again succeeds but keeps the time of the first cancellation.
    order.cancelled_at ||= seconds();
    return ok();
  })
  .get('/api/app/myOrder/application/:id', (c) => {
    const order = orders().find(({ id, user: uid }) => id === Number(c.req.param('id')) && uid === user(c).id);
    if (!order || ![2, 6].includes(payStatus(order))) return fail(201, '该订单不能申请退款');
    // The chosen lines come as JSON text in the query. Without them the list is empty and the
    // request ends at the message to choose something.
    const asked: { order_item_id: number; refund_num: number | string }[] = JSON.parse(c.req.query('items') ?? '[]');
    const lines = recordOf(order).items;
    // Lines that are not part of the order, or cannot be refunded, are dropped silently. The line
    // itself is kept beside the request for the checks and the price, and removed before the
    // refund is stored.
    const items = asked.flatMap(({ order_item_id, refund_num }) => {
      const line = lines.find(({ id, can_refund }) => id === order_item_id && can_refund === 1);
      return line ? [{ line, shop_id: line.id, shop_name: line.shop_name, refund_num: Number(refund_num) }] : [];
    });
    if (items.length === 0) return fail(201, '请选择需要退款的商品');
    // Written as a negated range so that NaN is refused too: both comparisons are false for text
    // that is no number. 0 is refused, the full can_refund_num is allowed.
    if (items.some(({ line, refund_num }) => !(refund_num > 0 && refund_num <= line.can_refund_num))) {
      return fail(201, '退款数量超过可退数量');
    }
    // A whole line gives back exactly what was paid for it. If three pieces cost 1000 and
    // fact_price were 333, multiplying would return 999.
    const parts = items.map(({ line, refund_num }) =>
      refund_num === line.product_number ? line.paid_price : refund_num * line.fact_price,
    );
    // The number ends in the count of refunds so far plus one: the second refund of order 88 is
    // TK882.
    order.refunds.push({
      refund_num: `TK${order.order_number}${order.refunds.length + 1}`,
      status: 1,
      items: items.map(({ line, ...given }) => given),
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
    // The list is copied before it is reversed, since reverse works in place and the demo route
    // relies on the last entry being the newest.
    if (groupState(order) !== 3) return ok([...order.refunds].reverse());
    // A group that failed has no stored refund to show. One is made up from the order with the
    // full price and all its items, dated 24 and 25 hours after payment.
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
    // Only the first confirmation sets the time; repeating it changes nothing.
    order.received_at ||= seconds();
    return ok();
  })
  .put('/api/app/myOrder/address/modify/:id', async (c) => {
    const order = orders().find(({ id, user: uid }) => id === Number(c.req.param('id')) && uid === user(c).id);
    if (!order?.address) return fail(201, '没有找到订单');
    if (order.shipped_at) return fail(201, '包裹已经寄出，不能修改地址');
    const fields = await c.req.json();
    const problem = complaint(fields);
    if (problem) return fail(201, problem);
    // The new fields are laid over the old address, so what the request leaves out stays. This
    // happens after the complaint check, so a refused address changes nothing.
    order.address = { ...order.address, ...withAreas(fields) };
    return ok();
  })
  .post('/api/app/goods/comment', async (c) => {
    const { order_num, grade, content } = await c.req.json();
    const order = orderOf(user(c).id, order_num);
    if (!order || order.is_comment) return fail(201, '该订单已评价');
    // Set so that a second review of the same order is turned down above.
    order.is_comment = 1;
    publish('goods', order.shop_id, user(c), grade, content);
    return ok();
  })
  .get('/api/app/logistics/:number', (c) => {
    // The parcel number is the order number with SF in front, so order 88 is tracked as SF88.
    const order = orders().find(({ order_number }) => `SF${order_number}` === c.req.param('number'));
    // An unknown parcel is no failure of the request: the body itself says that there is no
    // result.
    if (!order) return ok({ message: '暂无物流信息', result: false, returnCode: '500', data: [] });
    // The Swedish locale is used for its format, YYYY-MM-DD HH:mm:ss, and the fixed time zone
    // keeps the result the same on any server.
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
    // These hours repeat those of the steps above by position, so both must be changed together.
    // 21 hours after shipping the first three steps have passed, and reversing puts the delivery
    // round on top.
    const passed = steps.filter((_, index) => order.shipped_at + [0, 6, 20, 26][index] * HOUR <= seconds());
    return ok({ message: 'ok', result: true, returnCode: '200', data: passed.reverse() });
  })
  /** Decides on the last refund of an order: `{ "status": 2, "remark": "" }`, where 2 pays, 5 refuses. */
  .post('/demo/orders/:number/refund', async (c) => {
    const order = orders().find(({ order_number }) => order_number === c.req.param('number'));
    const refund = order?.refunds.at(-1);
    if (!order || !refund) return c.text('Nobody asked for a refund of this order.\n', 404);
    // The decision is written first because the next line reads the new status from the same
    // object. A refusal ends here, without takeBack.
    Object.assign(refund, await c.req.json(), { updated_at: seconds() });
    if (refund.status === RefundOrderStatusEnum.SUCCESS) takeBack(order, refund);
    return c.body(null, 204);
  })
  /** Sends the parcel of an order. */
  .post('/demo/orders/:number/ship', (c) => {
    const order = orders().find(({ order_number }) => order_number === c.req.param('number'));
    if (!order) return c.text('There is no such order.\n', 404);
    // Tracking counts from this second, so sending the order again starts its steps afresh.
    order.shipped_at = seconds();
    return c.body(null, 204);
  });
