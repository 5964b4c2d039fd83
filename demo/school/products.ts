/*
 * Turns an item that an order names into one common shape: title, picture, price and, if there is
 * one, the reason why this user cannot order it now. `productOf` picks a handler from `products`
 * by `shop_type`, and a type without an entry is looked up as a course. A result of undefined
 * means that there is no such thing, while a `problem` means that it exists but cannot be had.
 * `countSale` works on the same records from the other side and changes their stock and sales
 * figures.
 */
import { isFace } from '@common/enum/CourseType';
import { ShopTypeEnum as Kind } from '@common/enum/ShopEnums';
import { seconds } from '../kit';
import { type Course, courseOf } from './catalogue';
import { challengeOf, joinProblem } from './challenges';
import { classFor, classOf } from './classes';
import { canStudy } from './enrolments';
import { creditFor, levelOf, levels } from './members';
import { lessonsOf } from './outline';
import { periodPackages } from './packages';
import { hasPapers, packages as papers, priceFor } from './practice/papers';
import { goods, stockOf } from './shop';
import { bookerOf, inWords, slotOf } from './slots';
import type { User } from './users';

/** An item as the app sends it. */
export interface Wanted {
  shop_id: number;
  shop_type: number;
  product_number?: number;
  /** The user's own coupon; without one the school chooses the best. */
  coupon_id?: number | string;
  /** Of a membership: for how long. */
  type?: number;
}

export interface Product {
  title: string;
  cover_img: string;
  price: number;
  /** Why this user cannot order it now, if there is a reason; its page says the same. */
  problem?: string | false;
  /**
   * 1 for a one-to-one slot, the number of lessons for a course, `pack_num` for a package of
   * hours.
   */
  section_num?: number;
  stock?: number;
  sales_num?: number;
  ship_price?: number;
  hasBooks?: boolean;
  is_vip?: number;
}

const soldOut = '已售罄，你来晚了哦~';

/**
 * The keys matter beyond the lookup: `isCourse` reads them too, so a new entry also stops its type
 * from being treated as a course by coupons and sales.
 */
const products: Record<number, (wanted: Wanted, who: User) => Product | undefined> = {
  [Kind.OTO_CLASS]: (wanted, who) => {
    const slot = slotOf(wanted.shop_id);
    // The id of this type can name a whole course as well as a single slot.
    if (!slot) return courseProduct(wanted, who);
    const { teacher, start, price } = slot;
    const title = `${teacher.real_name}一对一 ${inWords(start)}`;
    const problem = bookerOf(slot) !== 0 && '该时段已被预约，请选择其他时间';
    return { title, cover_img: teacher.photo, price, section_num: 1, problem };
  },
  [Kind.GOODS]: ({ shop_id, product_number = 1 }) => {
    const found = goods.find(({ id }) => id === shop_id);
    // The number asked for may use up the stock: with 3 left an order of 3 passes and one of 4
    // does not.
    return found && { ...found, problem: stockOf(found) < product_number && '库存不足，请减少数量' };
  },
  [Kind.CLOCK_IN]: ({ shop_id }, who) => {
    const challenge = challengeOf(shop_id);
    return challenge && { ...challenge, problem: joinProblem(who.id, shop_id) };
  },
  [Kind.PERIODS_PACKAGE]: ({ shop_id }) => {
    const hours = periodPackages.find(({ id }) => id === shop_id);
    if (!hours) return undefined;
    const { name: title, cover_img, sale_price: price, pack_num: section_num, is_stock } = hours;
    return { title, cover_img, price, section_num, problem: !is_stock && soldOut };
  },
  [Kind.CLASSES]: ({ shop_id }, who) => {
    const group = classOf(shop_id);
    if (!group) return undefined;
    const { name: title, cover_image: cover_img, price, has_buy, sales_num, compilation_num } = classFor(who)(group);
    // Membership of a free class is no obstacle. For a paid one this reason goes before the one
    // for a full class.
    const isOwn = price > 0 && has_buy === 1;
    return { title, cover_img, price, problem: isOwn ? '您已加入该班级' : sales_num >= compilation_num && soldOut };
  },
  [Kind.PAPER_PACKAGE]: ({ shop_id }, who) => {
    const found = papers.find(({ id }) => id === shop_id);
    if (!found) return undefined;
    const price = priceFor(who.id, found);
    return {
      title: found.name,
      cover_img: found.cover_img,
      price,
      problem: price > 0 && hasPapers(who.id, found.id) && '您已拥有该套卷',
    };
  },
  [Kind.VIP]: ({ shop_id, type }, who) => {
    const level = levels().find(({ id }) => id === shop_id);
    // A missing or unknown `type` matches no period, and the level's first one is taken.
    const period = level?.price_data.find((price) => price.type === Number(type)) ?? level?.price_data[0];
    // The credit cannot push the price below zero: 300 less a credit of 120.4 gives 180, and less
    // 400 gives 0.
    const price = Math.round(Math.max((period?.price ?? 0) - creditFor(who.id, shop_id), 0));
    // Level ids are compared by size, so they must rise with the level. A user at 2 is refused 1,
    // but can take 2 again or 3.
    const problem = levelOf(who.id) > shop_id && '会员有效期内不能开通更低等级的会员';
    return level && { title: level.name, cover_img: level.icon_url, price, problem };
  },
};

/**
 * The first reason that applies is the one shown, so the order of the checks counts. False at the
 * end means that nothing stands in the way.
 */
function courseProblem(who: User, course: Course) {
  if (course.status !== 1) return '该课程已下架';
  if (course.price > 0 && canStudy(who.id, course.id)) return '您已拥有该课程';
  // `stock` is looked at only where `store_num` is above zero; otherwise the course does not sell
  // out.
  if (course.store_num > 0 && course.stock <= 0) return soldOut;
  if (isFace(course.course_type) && course.enter_end_date < seconds()) return '报名时间已结束哦';
  return course.is_allow_sold !== 0 && '该课程不单独售卖，请咨询客服';
}

/**
 * The whole course record is spread into the result, so callers also get fields that `Product`
 * does not name.
 */
function courseProduct({ shop_id }: Wanted, who: User): Product | undefined {
  const course = courseOf(shop_id);
  return course && { ...course, section_num: lessonsOf(course).length, problem: courseProblem(who, course) };
}

/** Whatever else an order can hold is a course. */
export const isCourse = (shopType: number) => !(shopType in products);

/**
 * The fallback is for a missing handler, not for a missing product: an unknown article id stays
 * undefined and is not tried as a course.
 */
export const productOf = (wanted: Wanted, who: User) => (products[wanted.shop_type] ?? courseProduct)(wanted, who);

/** Counts a buyer where the thing itself tells of them. */
export function countSale(shopType: number, id: number, pieces: number) {
  const isIt = (record: { id: number }) => record.id === id;
  const course = isCourse(shopType) ? courseOf(id) : undefined;
  // Only a course with a `store_num` loses a place here.
  if (course?.store_num) course.stock -= 1;
  const sold = course ?? { [Kind.GOODS]: goods, [Kind.PERIODS_PACKAGE]: periodPackages }[shopType]?.find(isIt);
  // Three pieces of an article add 3, anything else adds 1 per call. Types that have no record
  // here are passed over.
  if (sold) sold.sales_num += shopType === Kind.GOODS ? pieces : 1;
}
