import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { NoAnswer, Refusal } from '@common/network/failures';
import { OrderTypeEnum } from '@common/pay/payBeans';
import { isMixed, type PayConfirmBean } from '../bean/PayConfirmBean';
import { type CheckedCoupon, readCoupon, readShopInfo, type ShopInfoBean } from '../bean/ShopInfoBean';

/** A price with everything that it holds for. It changes only as a whole, so the user orders what was priced. */
export interface Quote {
  num: number;
  info: ShopInfoBean;
  /** What is left to pay, with the freight. */
  order_price: number;
  /** The coupon of an order whose items have none of their own. */
  checked_coupon: CheckedCoupon;
}

/** Fails for a reply without a price: it must not read as "free". */
export function readPrice(reply: unknown): Pick<Quote, 'order_price' | 'checked_coupon'> {
  if (reply instanceof Refusal) throw reply;
  const { order_price, checked_coupon } = (reply ?? {}) as Partial<Quote>;
  const price = Number(order_price ?? Number.NaN);
  if (Number.isNaN(price)) throw new NoAnswer('there is no price');
  return { order_price: price, checked_coupon: readCoupon(checked_coupon) };
}

export function readQuote(num: number, reply: unknown): Quote {
  const { order_price } = readPrice(reply);
  const info = readShopInfo(reply);
  return { num, info, order_price, checked_coupon: info.items[0]?.checked_coupon ?? readCoupon(undefined) };
}

export const needsAddress = ({ type }: PayConfirmBean, info: ShopInfoBean) =>
  type === ShopTypeEnum.GOODS || Boolean(info.is_materials);

/** These kinds of orders take no coupons. */
export const takesCoupons = ({ type, order_type }: PayConfirmBean) =>
  globalStore.configStore.getSwitch('coupon') &&
  ![ShopTypeEnum.PERIODS_PACKAGE, ShopTypeEnum.VIP, ShopTypeEnum.PAPER_PACKAGE].includes(type) &&
  order_type !== OrderTypeEnum.ClockIn;

export const hasCoupon = (purchase: PayConfirmBean, { info, checked_coupon }: Quote) =>
  (isMixed(purchase) ? info.items.map((item) => item.checked_coupon) : [checked_coupon]).some((own) => own.coupon_id);

const duration = ({ vip_type }: PayConfirmBean) => (vip_type ? { type: vip_type } : {});

/** The one item of an order, as it is sent. */
export const singleItem = (purchase: PayConfirmBean, product_number = 1, coupon_id = 0) => ({
  shop_id: purchase.id,
  shop_type: purchase.type,
  product_number,
  coupon_id: coupon_id || '',
  ...duration(purchase),
});

/** The several items of an order, each with its coupon. */
export const mixedItems = (purchase: PayConfirmBean, { items }: ShopInfoBean) =>
  items.map(({ id, shop_type, checked_coupon }) => ({
    shop_id: id,
    coupon_id: checked_coupon.coupon_id || '',
    shop_type,
    ...duration(purchase),
  }));
