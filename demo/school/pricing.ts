import { ShopTypeEnum as Kind } from '@common/enum/ShopEnums';
import { OrderTypeEnum } from '@common/pay/payBeans';
import { couponsFor, couponsOf, covers, reduction } from './coupons';
import { canStudy } from './enrolments';
import { buyer, groupOf, offerOf } from './groups';
import { covers as coversCourse, levelOf } from './members';
import { packageOf } from './packages';
import { isCourse, type Product, productOf, type Wanted } from './products';
import type { User } from './users';

/** What an order is priced by: the same for a first look, another coupon and the order itself. */
export interface Ask {
  items: Wanted[];
  order_type?: number;
  discount_id?: number | string;
  package_id?: number | string;
  spell_id?: number;
  group_id?: number;
  /** By whose link the buyer came. */
  promoter_id?: number;
  /** Of an exchange for points: the item in the mall. */
  integral_id?: number;
  /** A coupon that was taken off again stays off. */
  isCouponChosen?: boolean;
}

/** What a kind of product is to a coupon. */
const couponKind = (shopType: number) =>
  isCourse(shopType) ? 1 : ({ [Kind.GOODS]: 2, [Kind.OTO_CLASS]: 4, [Kind.CLASSES]: 5 }[shopType] ?? 0);

/** The user's coupons that make this item cheaper, the best first. `coupon_id` is the user's own. */
export function usableCoupons(who: User, shopType: number, shopId: number, amount: number) {
  return couponsOf(who)
    .filter(({ status, terms }) => status === 0 && covers(terms, couponKind(shopType), shopId))
    .map(({ id, terms }) => ({
      ...terms,
      coupon_id: id,
      coupon_type: terms.type,
      discounted_price2: reduction(terms, amount),
    }))
    .filter(({ discounted_price2 }) => discounted_price2 > 0)
    .sort((a, b) => b.discounted_price2 - a.discounted_price2);
}

type UsableCoupon = ReturnType<typeof usableCoupons>[number];

/** The most that a coupon on offer takes off a product. */
export const largestCoupon = (shopType: number, shopId: number, price: number) =>
  Math.max(0, ...couponsFor(undefined, couponKind(shopType), shopId).map((coupon) => reduction(coupon, price)));

/** Discounts for several courses together: how many it takes, and what they take off. */
export const unions = [
  { id: 1, title: '考证季联报：两门立减', count: 2, price: 10_000, use_coupon: 1 },
  { id: 2, title: '全科联报：三门以上更优惠', count: 3, price: 30_000, use_coupon: 2 },
];

/** Shares an amount out among prices; the last one takes what rounding leaves. */
function share(amount: number, prices: number[]) {
  const total = prices.reduce((sum, price) => sum + price, 0) || 1;
  let left = amount;
  return prices.map((price, index) => {
    const part = index === prices.length - 1 ? left : Math.round((amount * price) / total);
    left -= part;
    return part;
  });
}

export type Priced = NonNullable<ReturnType<typeof priceOrder>>;

/** The one place where an order gets its price. `order_price` includes the freight. Nothing for an unknown product. */
export function priceOrder(who: User, ask: Ask) {
  const isGroup = Boolean(Number(ask.spell_id));
  const offer = isGroup ? offerOf(ask.spell_id) : undefined;
  const group = isGroup ? groupOf(ask.group_id) : undefined;
  const found = ask.items.map((wanted) => ({ wanted, product: productOf(wanted, who) }));
  if (!found.length || found.some(({ product }) => !product)) return undefined;

  const union =
    ask.order_type === OrderTypeEnum.Discount ? unions.find(({ id }) => id === Number(ask.discount_id)) : undefined;
  const isBundle = ask.order_type === OrderTypeEnum.CoursePackage;
  const bundle = isBundle ? packageOf(ask.package_id) : undefined;

  // It takes points alone.
  const isExchange = ask.order_type === OrderTypeEnum.Integral;
  const unitPrice = ({ price, is_vip = 0 }: Product) => {
    if (isExchange) return 0;
    if (offer) return group ? offer.spell_price : offer.head_price || offer.spell_price;
    // Members study some courses for nothing.
    return !union && !bundle && coversCourse(levelOf(who.id), { is_vip, price }) ? 0 : price;
  };
  const products = found.map(({ product }) => product as Product);
  const whole = products.map(unitPrice);
  // What the buyer of a package has already costs nothing.
  const prices = bundle
    ? share(bundle.price, whole).map((part, index) => (canStudy(who.id, ask.items[index].shop_id) ? 0 : part))
    : whole;
  const lines = found.map(({ wanted }, index) => {
    const product_number = Number(wanted.product_number) || 1;
    const price = prices[index];
    return { ...products[index], ...wanted, product_number, price, amount: price * product_number };
  });
  const amounts = lines.map(({ amount }) => amount);
  const price = amounts.reduce((sum, amount) => sum + amount, 0);

  const isReached = union && lines.length >= union.count;
  const discounts = share(Math.min(isReached ? union.price : 0, price), amounts);

  // A leader's price is low enough.
  const isOpen = union ? union.use_coupon === 1 : !offer?.head_price;
  const spent: number[] = [];
  const items = lines.map(({ amount, ...line }, index) => {
    const payable = amount - discounts[index];
    const coupons = isOpen
      ? usableCoupons(who, line.shop_type, line.shop_id, payable).filter(({ coupon_id }) => !spent.includes(coupon_id))
      : [];
    const wanted = coupons.find(({ coupon_id }) => coupon_id === Number(line.coupon_id));
    const isChosen = ask.isCouponChosen || Boolean(union || bundle);
    const checked_coupon = wanted ?? (isChosen ? undefined : coupons[0]);
    if (checked_coupon) spent.push(checked_coupon.coupon_id);
    // Lesson hours are counted one by one, and so they can be given back.
    const count = (line.shop_type === Kind.PERIODS_PACKAGE && line.section_num) || line.product_number;
    return {
      id: line.shop_id,
      shop_type: line.shop_type,
      type: line.type,
      title: line.title,
      cover_img: line.cover_img,
      price: amount / count,
      product_number: count,
      section_num: line.section_num ?? 0,
      stock: line.stock ?? 0,
      sales_num: line.sales_num ?? 0,
      spell_limit: offer ? 1 : 0,
      discount_price: discounts[index],
      paid_price: payable - (checked_coupon?.discounted_price2 ?? 0),
      checked_coupon: checked_coupon ?? ({} as Partial<UsableCoupon>),
    };
  });
  const ship_price = isExchange ? 0 : Math.max(0, ...lines.map((line) => line.ship_price ?? 0));
  const paid = items.reduce((sum, { paid_price }) => sum + paid_price, 0);
  return {
    items,
    price,
    discount_price: price - amounts.reduce((sum, amount, index) => sum + amount - discounts[index], 0),
    coupon_price: price - discounts.reduce((sum, part) => sum + part, 0) - paid,
    ship_price,
    order_price: paid + ship_price,
    use_coupon: isOpen ? 1 : 2,
    is_materials: lines.some(({ hasBooks }) => hasBooks),
    spell_avatar: isGroup
      ? [group?.members[0].uid ?? who.id, group && who.id].flatMap((uid) => (uid ? buyer(uid).avatar : [])).join(';')
      : '',
    ...(isReached && { discount: { rules: [{ type: 1, condition: union.count, price: union.price, rebate: 0 }] } }),
  };
}
