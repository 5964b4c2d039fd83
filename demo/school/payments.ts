/*
 * Carries a student's order from the choice of a way to pay to the arrival of the money. Beginning
 * a payment stores an unpaid record that holds the order itself and hands the device what it needs
 * to open the cashier. The cashier reads that record by its number, and a POST to the same address
 * completes the order and marks the record paid. Until then the notify route refuses to say what
 * was bought. Coins take a shorter path: the balance is charged and the order completed within the
 * one request, without a record.
 */
import { CurrencyActionTypeEnum } from '@common/enum/PayEnums';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { fail, now, ok, seconds, seed, user } from '../kit';
import { balanceOf, changeBalance } from './balances';
import { completeOrder, type Order, payableOrder } from './orders';

interface Payment {
  payment_number: string;
  type: keyof typeof payTypes;
  order: Order;
  isPaid: boolean;
  /** Begun in WeChat's own browser. */
  isInline: boolean;
}

/** How orders name the ways to pay. */
const payTypes = { wx: 1, ali: 2, virtual: 3, hbfq: 22 };

const records = seed(() => ({ payments: [] as Payment[] }));

/**
 * Compares strictly, so the number has to be a string, as begin makes it. Gives undefined where no
 * payment has that number.
 */
const paymentOf = (number: unknown) => records.payments.find(({ payment_number }) => payment_number === number);

/**
 * Prices are kept in whole fen and shown in yuan: 29900 becomes "299.00".
 */
const yuan = (fen: number) => (fen / 100).toFixed(2);

/**
 * Resolved against the request's own address, so the link keeps the host by which the device
 * reached the server.
 */
const cashier = (c: Context) => new URL('/demo/cashier', c.req.url).href;

/** What the asking device opens the payment with: a phone's app signed orders, a browser the way to the cashier. */
function openingOf(c: Context, { type, payment_number, order }: Payment) {
  const device = c.req.header('devicetype');
  const isWeChat = type === 'wx';
  if (device === 'H5') {
    // Both answers lead to the same address: submitting the form sends its hidden field as
    // ?payment=, which the WeChat link carries already.
    return isWeChat
      ? { mweb_url: `${cashier(c)}?payment=${payment_number}` }
      : `<form action="${cashier(c)}"><input type="hidden" name="payment" value="${payment_number}"></form>`;
  }
  if (!isWeChat) {
    // Alipay expects the amount in yuan, while the order holds fen.
    const bill = { out_trade_no: payment_number, total_amount: yuan(order.price), subject: order.title };
    return String(new URLSearchParams({ method: 'alipay.trade.app.pay', biz_content: JSON.stringify(bill) }));
  }
  const [app, time, sign] = ['wx0000000000000000', String(seconds()), 'DEMO'];
  // The same values under two spellings: the call inside WeChat's browser takes camel-case keys
  // and the number behind prepay_id=, the app's SDK takes lower-case keys and a prepayid of its
  // own.
  return device === 'WXH5'
    ? { appId: app, timeStamp: time, nonceStr: 'demo', package: `prepay_id=${payment_number}`, paySign: sign }
    : { appid: app, prepayid: payment_number, timestamp: time, noncestr: 'demo', package: 'Sign=WXPay', sign };
}

function begin(order: Order, type: Payment['type'], isInline = false) {
  // The count of payments follows the time, so two begun in the same millisecond still get
  // different numbers.
  const payment = { payment_number: `${now()}${records.payments.length}`, type, order, isPaid: false, isInline };
  records.payments.push(payment);
  return payment;
}

/** From an order to the money: a payment begins here, and the cashier or a test lets it arrive. */
export const payments = new Hono()
  .post('/api/app/pay', async (c) => {
    const who = user(c);
    const { order_number, type } = await c.req.json();
    const order = payableOrder(who, order_number);
    // A string in place of an order is the reason why it cannot be paid, and goes to the student
    // as it is.
    if (typeof order === 'string') return fail(201, order);
    if (type === 'virtual') {
      // Nothing is awaited from this check to the completed order, so no other request can spend
      // the same coins in between.
      if (balanceOf('coins', who.id) < order.price) return fail(201, '金币不足');
      changeBalance('coins', who.id, -order.price, order.title, CurrencyActionTypeEnum.BUY_COURSE);
      completeOrder(order, payTypes.virtual);
      return ok({});
    }
    const payment = begin(order, type);
    return ok({ payment_number: payment.payment_number, response: openingOf(c, payment) });
  })
  .get('/api/app/pay/wxUrl', (c) => {
    const order = payableOrder(user(c), c.req.query('order_number') ?? '');
    if (typeof order === 'string') return fail(201, order);
    return ok({ url: `${cashier(c)}?payment=${begin(order, 'wx', true).payment_number}` });
  })
  .post('/api/app/pay/getHbFqCost', async (c) => {
    const { totalAmount } = await c.req.json();
    const rates = { 3: 0.023, 6: 0.045, 12: 0.075 };
    // For a totalAmount of 1200 in 3 parts, per_amount is "400.00" and per_charge is 1200 * 0.023
    // / 3, "9.20". Object keys arrive as strings, hence the Number calls.
    const plans = Object.entries(rates).map(([nper, rate]) => ({
      nper: Number(nper),
      rate,
      per_amount: (totalAmount / Number(nper)).toFixed(2),
      per_charge: ((totalAmount * rate) / Number(nper)).toFixed(2),
    }));
    return ok(plans);
  })
  .post('/api/pay/sync/notify', async (c) => {
    const { payment_number } = await c.req.json();
    const payment = paymentOf(payment_number);
    // An unknown number gets the same answer as a payment still waiting for its money.
    if (!payment?.isPaid) return fail(203, '支付尚未完成');
    const { id, shop_type, shop_id, group_id } = payment.order;
    return ok({ order_id: id, shop_type, shop_id, group_id });
  })
  .get('/demo/cashier', serveStatic({ path: 'demo/cashier.html' }))
  .get('/demo/payments/:number', (c) => {
    const { payment_number = '', type, order, isInline } = paymentOf(c.req.param('number')) ?? {};
    // The demo pages pay without an order.
    if (!order) return c.json({ title: '测试订单', amount: '0.01' });
    // Every way other than wx counts as ali here, hbfq included.
    const pay_type = type === 'wx' ? 'wx' : 'ali';
    // The way back with the payment's number is more than the app may count on: WeChat's browser goes without it.
    const back = isInline
      ? undefined
      : `/pay_middle?${new URLSearchParams({ pay_type, payment_number, order_id: String(order.id) })}`;
    return c.json({ title: order.title, amount: yuan(order.price), back, isInline });
  })
  .post('/demo/payments/:number', (c) => {
    const payment = paymentOf(c.req.param('number'));
    if (!payment) return c.text('There is no such payment.\n', 404);
    // One order can have several payments, and this address can be called again, so an order that
    // is already paid is not completed a second time. The payment is marked in either case.
    if (!payment.order.isPaid) completeOrder(payment.order, payTypes[payment.type]);
    payment.isPaid = true;
    return c.body(null, 204);
  });
