/*
 * Offers courses and goods in exchange for points. A fixed table of entries is joined with the
 * course catalogue or the goods of the shop each time items are asked for, and both routes as well
 * as the check before an exchange read that one result. The check changes nothing: it returns the
 * text of a complaint, or an empty string when nothing stands in the way.
 */
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { formatTime } from '@common/helper/value/date';
import { Hono } from 'hono';
import { fail, ok, page, visitor } from '../kit';
import { balanceOf } from './balances';
import { courseOf } from './catalogue';
import { canStudy } from './enrolments';
import { goods } from './shop';
import type { User } from './users';

const COURSE = 1;
const GOODS = 2;

/** A course or goods, by its id, and the points that it takes. */
const entries: [goods_type: number, goods_id: number, exchange_price: number, author?: string][] = [
  [COURSE, 22, 200],
  [COURSE, 25, 800],
  [COURSE, 35, 500],
  [COURSE, 17, 600],
  [COURSE, 14, 1_200],
  [COURSE, 2, 9_000],
  [COURSE, 39, 450],
  [COURSE, 21, 300],
  [COURSE, 34, 350],
  [COURSE, 19, 280],
  [COURSE, 6, 8_000],
  [COURSE, 18, 650],
  [GOODS, 6, 200],
  [GOODS, 5, 300],
  [GOODS, 2, 450, '王思涵'],
  [GOODS, 3, 400, '周雅琴'],
  [GOODS, 1, 680, '李建国'],
  [GOODS, 8, 260],
  [GOODS, 7, 490],
];

/** Everything that students can get for points. */
export const mallItems = () =>
  entries.map(([goods_type, goods_id, exchange_price, author = ''], index) => {
    // Courses and goods are numbered separately, so an id alone is not enough: 6 is a course for
    // 8000 points and also goods for 200.
    const course = goods_type === COURSE ? courseOf(goods_id) : undefined;
    const { title = '', cover_img = '' } = course ?? goods.find(({ id }) => id === goods_id) ?? {};
    const course_type = course?.course_type ?? ShopTypeEnum.GOODS;
    const names = { course_name: title, goods_name: title };
    // The id is the place in the table: the first goods come after twelve courses and are item 13.
    // A row put in the middle renumbers those behind it.
    return { id: index + 1, goods_type, goods_id, course_type, exchange_price, author, cover_img, ...names, course };
  });

export const mallItem = (id: unknown) => mallItems().find((item) => item.id === Number(id));

/** Why somebody cannot have an item, if there is a reason. */
export function exchangeProblem(who: User, id: unknown, wanted?: { shop_id: number; shop_type: number }) {
  const item = mallItem(id);
  // The item must stand for the very thing ordered: item 1 is course 22, so asking for it with
  // shop_id 25 is refused.
  if (item?.goods_id !== wanted?.shop_id || item?.course_type !== wanted?.shop_type) return '该商品已下架';
  if (item?.course && canStudy(who.id, item.goods_id)) return '您已拥有该课程';
  // A balance equal to the price is enough: 200 points buy item 1, 199 do not.
  return balanceOf('points', who.id) < (item?.exchange_price ?? 0) ? '积分不足' : '';
}

export const mall = new Hono()
  .get('/api/integral/shop/index', (c) => {
    const { type, name = '' } = c.req.query();
    // Without a type the number is NaN and matches nothing, while an empty name matches every
    // title.
    const found = mallItems().filter((item) => item.goods_type === Number(type) && item.goods_name.includes(name));
    return page(
      found.map(({ course, ...row }) => row),
      c,
    );
  })
  .get('/api/integral/shop/detail/:id', (c) => {
    const item = mallItem(c.req.param('id'));
    if (!item) return fail(201, '该商品已下架');
    const { course, ...row } = item;
    // Goods have no period of validity, so they get type 1, for which valid_end_days stays empty.
    // With type 3 a valid_time of 90 becomes "90天".
    const { valid_type = 1, valid_time = 0 } = course ?? {};
    return ok({
      ...row,
      name: row.goods_name,
      intro: course
        ? `<p>${course.title}</p><p>兑换后可在“我的课程”中学习，与购买的课程享有相同的服务。</p>`
        : goods.find(({ id }) => id === row.goods_id)?.details,
      is_check: course && canStudy(visitor(c)?.id, course.id) ? 2 : 1,
      is_materials: !course || course.hasBooks ? 1 : 0,
      valid_type,
      valid_end_days: { 2: formatTime(valid_time, 'yyyy/MM/dd'), 3: `${valid_time}天` }[valid_type] ?? '',
    });
  });
