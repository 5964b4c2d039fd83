/*
 * Serves the users who recommend products: their application, the products on offer, and the
 * clicks and orders that their links brought. `products` puts courses, goods and classes into one
 * shape for the list, the detail page and the prepared purchases. `ordersOf` joins orders really
 * placed with those prepared ones, `standing` gives an order its state, and the totals are made
 * from what `validOrders` lets through. Nothing is stored here but the starting time; lists and
 * sums are worked out anew for each request.
 */
import { ShopTypeEnum as Kind } from '@common/enum/ShopEnums';
import { type Context, Hono } from 'hono';
import { fail, HOUR, ok, page, seconds, seed, user } from '../kit';
import { catalogue } from './catalogue';
import { classes } from './classes';
import { periods } from './earnings';
import { promotedBy } from './orders';
import { largestCoupon } from './pricing';
import { applyToPromote, clicksOf, promoterState } from './promoters';
import { goods } from './shop';

const plan = `<h3>成为推广员，把好课带给更多人</h3>
  <p>审核通过后，你会有自己的推广链接和推广图片。朋友通过它们下单，订单就记在你名下。</p>
  <ul><li>班级、课程和实体商品都可以推广</li><li>每个商品都有写好的文案，一键复制</li><li>点击和订单随时可查</li></ul>`;

interface Product {
  id: number;
  name: string;
  cover_img: string;
  instruction: string;
  price: number;
  underlined_price: number;
  /**
   * The numbering that orders and coupons use, not the `goods_type` of 1 to 3 that keys
   * `products`.
   */
  shop_type: number;
}

/** What can be recommended, by its `goods_type`. */
const products: Record<number, () => Product[]> = {
  // Courses that are off sale or free are left out, and therefore `productOf` does not find them
  // either. A course's own type serves as its `shop_type`.
  1: () =>
    catalogue.courses
      .filter(({ status, price }) => status === 1 && price > 0)
      .map(({ title, course_type, ...course }) => ({
        ...course,
        name: title,
        shop_type: course_type,
        instruction: `${course.sales_num + course.sales_base} 人在学`,
      })),
  2: () => goods.map((article) => ({ ...article, shop_type: Kind.GOODS })),
  3: () =>
    classes.map(({ cover_image: cover_img, marketing_language: instruction, ...group }) => ({
      ...group,
      cover_img,
      instruction,
      shop_type: Kind.CLASSES,
    })),
};

/**
 * Gives undefined for an unknown type as well as for an unknown id.
 */
const productOf = (type: unknown, id: unknown) => products[Number(type)]?.().find((one) => one.id === Number(id));

/** What people who never log in bought by the second student's links: when, in hours ago, and what became of it. */
const purchases: [type: number, product: number, hours: number, more?: object][] = [
  [1, 15, 0.1, { pay_status: 1, order_status: 1 }],
  [1, 14, 2],
  [2, 1, 5, { order_status: 1, ship_status: 1 }],
  [3, 2, 9, { order_status: 1, spell_id: 9, spell_group_status: 2 }],
  [1, 8, 27],
  [2, 4, 80, { order_status: 1, ship_status: 3 }],
  [1, 5, 150, { pay_status: 5 }],
  [3, 1, 300],
  [2, 6, 700, { ship_status: 4 }],
  [1, 17, 900, { pay_status: 1, order_status: 3 }],
  [1, 6, 1100],
];

/**
 * Fixed when the data is seeded. Measured from the current time instead, the prepared purchases
 * would move along with every request.
 */
const records = seed(() => ({ start: seconds() }));

/** Courses and classes have names of their own for what goods have too. */
const namesOf = (shop_type: number, name: string, img: string) =>
  shop_type === Kind.GOODS ? { goods_name: name, goods_img: img } : { course_name: name, course_img: img };

/**
 * Ids and buyers follow from the place in `purchases`, so they stay the same when another entry
 * drops out. The entry at index 10 gets id 7010 and user 903.
 */
const recorded = () =>
  purchases.flatMap(([type, id, hours, more], index) => {
    const product = productOf(type, id);
    // A purchase whose product is no longer offered vanishes from the list and the totals.
    if (!product) return [];
    const { name, cover_img, shop_type, price } = product;
    // The values stand for a completed, paid order without a group; `more` comes last and
    // overrides them where an entry differs.
    return {
      id: 7000 + index,
      created_at: records.start - Math.round(hours * HOUR),
      order_price: price,
      ...namesOf(shop_type, name, cover_img),
      shop_type,
      order_status: 2,
      pay_status: 2,
      ship_status: 2,
      spell_id: 0,
      spell_group_status: 0,
      user_id: 901 + (index % 8),
      ...more,
    };
  });

/** Every order that came through a promoter's links, the newest first. */
function ordersOf(promoter: number) {
  // Brings a placed order into the form of the prepared ones. The freight is kept apart in the
  // order and added here, so 9900 with a freight of 800 is listed as 10700. The picture is that of
  // the first item.
  const placed = promotedBy(promoter).map(({ title, items, order_price, ship_price, group_status, ...order }) => ({
    ...order,
    ...namesOf(order.shop_type, title, items[0].cover_img),
    order_price: order_price + ship_price,
    spell_group_status: group_status,
  }));
  // The prepared purchases belong to user 2 alone.
  return [...placed, ...(promoter === 2 ? recorded() : [])].toSorted((a, b) => b.created_at - a.created_at);
}

type PromotedOrder = ReturnType<typeof ordersOf>[number];

/** 1 paid, 2 completed, 3 counts for nothing. */
function standing(order: PromotedOrder, promoter: number) {
  // The payment has to be in one of these states, and neither the order nor its group may cancel
  // it out. Of the prepared purchases, the one with `pay_status` 5 fails by its payment, and the
  // one with `spell_group_status` 2 fails although it is paid.
  const isPaid = [2, 6, 7].includes(order.pay_status) && order.order_status !== 3 && order.spell_group_status !== 2;
  // A promoter's own purchase stays in his list but earns him nothing.
  if (!isPaid || order.user_id === promoter) return 3;
  return order.order_status === 2 ? 2 : 1;
}

/**
 * Lets states 1 and 2 through, so a paid order counts before it is completed.
 */
const validOrders = (promoter: number) => ordersOf(promoter).filter((order) => standing(order, promoter) < 3);

const total = (orders: PromotedOrder[]) => orders.reduce((sum, { order_price }) => sum + order_price, 0);

/** Whether a moment lies in the period that is asked for. */
const isAskedFor = (c: Context) => {
  // A missing bound becomes NaN, every comparison with it is false, and nothing is counted. The
  // start belongs to the period and the end does not, so an order on the border of two adjoining
  // periods is counted once.
  const [start, end] = ['start_time', 'end_time'].map((name) => Number(c.req.query(name)));
  return (time: number) => time >= start && time < end;
};

/** Users who recommend products by links of their own. */
export const promotion = new Hono()
  .get('/api/app/promoter/index', (c) => {
    const { id } = user(c);
    const state = promoterState(id);
    const orders = validOrders(id);
    const [current, last] = [orders.filter(periods.month), orders.filter(periods.last_month)];
    return ok({
      ...state,
      info: state,
      promoter_content: plan,
      allDataTotalNum: orders.length,
      allDataTotalPrice: total(orders),
      nowDataTotalNum: current.length,
      nowDataTotalPrice: total(current),
      lastDataTotalNum: last.length,
      lastDataTotalPrice: total(last),
    });
  })
  .post('/api/app/promoter/apply', (c) => {
    const { id } = user(c);
    // States 1 and 2 bar another application. With -1, or any other state, the user can apply, and
    // `promoterState` then goes by the newest application.
    if ([1, 2].includes(promoterState(id).status)) return fail(201, '您已提交过申请');
    applyToPromote(id);
    return ok();
  })
  .get('/api/app/promoter/count', (c) => {
    const { id } = user(c);
    const isWanted = isAskedFor(c);
    // Orders and clicks are measured by the same period, so the figures can be set against each
    // other.
    const orders = validOrders(id).filter(({ created_at }) => isWanted(created_at));
    return ok({
      chooseDataTotalPrice: total(orders),
      chooseDataTotalNum: orders.length,
      chooseDataClickNum: clicksOf(id).filter(({ at }) => isWanted(at)).length,
      chooseDataPayNum: new Set(orders.map(({ user_id }) => user_id)).size,
      list: { current_page: 1, data: [], total: 0 },
    });
  })
  .get('/api/app/promoter/list', (c) => {
    const { goods_type, page: asked, limit } = c.req.query();
    // Missing, zero or unreadable numbers fall back to the first page and ten rows.
    const [current_page, size] = [Number(asked) || 1, Number(limit) || 10];
    // An unknown `goods_type` gives an empty list and no error.
    const rows = (products[Number(goods_type)]?.() ?? []).map(({ id, name, shop_type, ...product }) => ({
      goods_id: id,
      goods_name: name,
      cover_img: product.cover_img,
      instruction: product.instruction,
      price: product.price,
      underlined_price: product.underlined_price,
      goods_type: Number(goods_type),
    }));
    // Pages count from 1: page 3 with a size of 10 takes the rows at index 20 to 29.
    const data = rows.slice((current_page - 1) * size, current_page * size);
    return ok({ list: { current_page, data, total: rows.length } });
  })
  .get('/api/app/promoter/orders', (c) => {
    const { id } = user(c);
    // Without a status the list holds everything, including the orders that count for nothing.
    const status = Number(c.req.query('status')) || 0;
    return page(
      ordersOf(id).filter((order) => !status || standing(order, id) === status),
      c,
    );
  })
  .get('/api/app/promoter/detail', (c) => {
    const { id: promoter } = user(c);
    const { goods_id, goods_type } = c.req.query();
    const found = productOf(goods_type, goods_id);
    if (!found) return fail(201, '商品已下架');
    const { id, name, price, shop_type } = found;
    // The picture's address numbers the kinds from 0, so `goods_type` 3 goes out as 2.
    const kind = { 1: 0, 2: 1, 3: 2 }[goods_type as '1'];
    // Taken from the request, so the picture and the links lead to the host that the app is
    // already using.
    const { origin } = new URL(c.req.url);
    return ok({
      goods_name: name,
      goods_price: price,
      goods_type: Number(goods_type),
      max_coupon: largestCoupon(shop_type, id, price),
      promoter_img: `${origin}/demo/recommend.png?id=${id}&kind=${kind}&promoter=${promoter}`,
      h5_domain: origin,
    });
  });
