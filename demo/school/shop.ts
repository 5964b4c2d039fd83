/*
 * Serves the shop: its groups, lists and single goods, and the products that a coupon applies to.
 * Goods are built once by `article`, which fills in the common fields, and every route reads that
 * same list. Groups refer to goods by number, so a list request first picks the groups, then the
 * goods they name, then sorts and pages them. Prices are written in yuan and kept in fen.
 */
import { type Context, Hono } from 'hono';
import { fail, ok, page, seed, visitor } from '../kit';
import { catalogue } from './catalogue';
import { classes } from './classes';
import { commissionOf } from './commission';
import { couponsFor, covers, reduction, termsOf } from './coupons';
import { pictures } from './pictures';
import { noteClick } from './promoters';
import { oneToOneTeachers } from './slots';

/**
 * Rounding matters because 19.9 * 100 falls just below 1990 in floating point. Shipping is decided
 * on the price in yuan: 8 yuan below 99, free from there on. Fields in `more` come last and
 * replace the computed ones.
 */
const article = (
  id: number,
  goods: string,
  cover_img: string,
  price: number,
  former: number,
  instruction: string,
  more = {},
) => ({
  id,
  goods,
  name: goods,
  title: goods,
  cover_img,
  price: Math.round(price * 100),
  underlined_price: Math.round(former * 100),
  instruction,
  stock: 500,
  sales_num: id * 31,
  sales_base: 0,
  ship_price: price < 99 ? 800 : 0,
  details: `<p><img src="${cover_img}" style="width:100%"></p><p>${instruction}</p>`,
  is_has_coupon: 0,
  is_join_spell: 0,
  ...more,
});

const { goods: cover } = pictures;

/**
 * Sales default to 31 times the number, and what is left is stock less sales: 500 - 31 = 469 for
 * number 1. Number 134 would come to 4154 sold, more than its stock, so it sets 214 and has 286
 * left.
 */
export const goods = seed(() => [
  article(1, '高等数学精讲精练', cover.math_book, 68, 88, '配套视频与真题详解，适合考研与期末复习。', {
    is_has_coupon: 1,
  }),
  article(2, '四级词汇 30 天', cover.english_book, 45.8, 59.8, '词根记忆，扫码听随身音频。'),
  article(3, '教师资格考点笔记', cover.teaching_book, 39, 0, '综合素质与教育知识两科合一，重点已标好。'),
  article(4, '少年读科学（彩图注音版）', cover.story_book, 128, 168, '六册套装，适合 6–10 岁自主阅读。', {
    is_join_spell: 1,
  }),
  article(5, '思途学堂帆布包', cover.bag, 29.9, 0, '加厚帆布，装得下十六开课本。'),
  article(6, '速干中性笔（12 支）', cover.pens, 19.9, 25, '考试常用 0.5 毫米黑色，书写顺滑。'),
  article(7, '会计考试专用计算器', cover.calculator, 49, 69, '大按键、无声，符合考场要求。', {
    // Three are left.
    stock: 220,
  }),
  article(8, '学习打卡保温杯', cover.bottle, 0, 59, '连续打卡 100 天的同学免费领取。'),
  article(134, '考研真题资料礼盒', cover.math_book, 128, 168, '近十年真题，逐题解析，随书视频，全国包邮。', {
    sales_num: 214,
  }),
]);

/** How many pieces are left. */
export const stockOf = ({ stock, sales_num }: (typeof goods)[number]) => stock - sales_num;

/**
 * Highest number first for id, best selling first for hot; asc and desc go by price.
 */
const ORDERS: Record<string, (a: (typeof goods)[number], b: (typeof goods)[number]) => number> = {
  id: (a, b) => b.id - a.id,
  hot: (a, b) => b.sales_num - a.sales_num,
  asc: (a, b) => a.price - b.price,
  desc: (a, b) => b.price - a.price,
};

/**
 * Goods that no part names appear in no list, though their own page still opens.
 */
const groups = [
  {
    id: 1,
    name: '图书教材',
    child: [
      { id: 11, name: '考试用书', goods: [1, 2, 3, 134] },
      { id: 12, name: '少儿读物', goods: [4] },
    ],
  },
  {
    id: 2,
    name: '学习用品',
    child: [
      { id: 21, name: '文具', goods: [6, 7] },
      { id: 22, name: '包与水杯', goods: [5, 8] },
    ],
  },
];

const list = (c: Context) => {
  const wanted = Number(c.req.param('group'));
  // A group's number selects all its parts, a part's number just that one: 1 gives parts 11 and
  // 12, while 12 gives only itself. With 0, or with what is not a number, all parts stay.
  const parts = groups.flatMap(({ id, child }) => child.filter((part) => !wanted || [id, part.id].includes(wanted)));
  // The filter makes a new array, so the sorting below leaves the shared `goods` in its order.
  const chosen = goods.filter(({ id }) => parts.some((part) => part.goods.includes(id)));
  return page(
    chosen.sort(
      ORDERS[(c.req.query('order') === 'price' ? c.req.query('sort') : c.req.query('order')) ?? 'id'] ?? ORDERS.id,
    ),
    c,
  );
};

export const shop = new Hono()
  .get('/api/app/couponGoods', (c) => {
    const coupon = termsOf(visitor(c), Number(c.req.query('coupon_id')));
    if (!coupon) return page([], c);
    // Keyed by the `type` in the query; a number without an entry gives an empty page. Courses are
    // copied before their price is lowered, so the catalogue keeps the full price.
    const products: Record<number, { id: number }[]> = {
      // The app tells what these cost with the coupon.
      1: catalogue.courses
        .filter(({ price }) => price > 0)
        .map((course) => ({ ...course, price: course.price - reduction(coupon, course.price) })),
      2: goods,
      4: oneToOneTeachers,
      5: classes,
    };
    const rows = products[Number(c.req.query('type'))] ?? [];
    // The coupon's own terms then decide which of these rows remain.
    return page(
      rows.filter(({ id }) => covers(coupon, coupon.dis_type, id)),
      c,
    );
  })
  .get('/api/app/goods/classify', () => ok(groups))
  .get('/api/app/goods/list/:group', list)
  .get('/api/app/goods/detail/:id', (c) => {
    const asked = Number(c.req.param('id'));
    // The page that tries out how campaigns open the app's own pages asks for the number 66.
    const found = goods.find(({ id }) => id === (asked === 66 ? 1 : asked));
    if (!found) return fail(201, '商品已下架');
    // Comes after the check, so a click on goods that do not exist is not noted.
    noteClick(c);
    const couponList = couponsFor(visitor(c), 2, found.id);
    // Goods that cost nothing, such as number 8, bring no commission: the field is undefined and
    // drops out of the JSON.
    return ok({
      ...found,
      coupon: [],
      couponList,
      distribute_item: found.price > 0 ? commissionOf(visitor(c), found.price, true) : undefined,
    });
  });
