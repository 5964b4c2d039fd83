import type { AddressItemBean } from '@common/bean/AddressItemBean';
import type { UserCenterBean } from '@common/bean/mainBeans';
import type { YesOrNoExEnum } from '@common/enum/CommonEnums';
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { changing } from '@common/ground/ground';
import { orRefusal, Refusal } from '@common/network/failures';
import { Http } from '@common/network/Http';
import type { RequestOptions } from '@common/network/HttpRequest';
import { path } from '@common/network/path';
import {
  type InstalmentPlan,
  type OrderData,
  type OrderPreparation,
  OrderTypeEnum,
  type PaidOrder,
  type PayConfig,
  type Payment,
  type PlacedOrder,
  type ShopInfo,
} from './payBeans';

/** Begins a payment. What its `response` is depends on who asks: phones and browsers pay in different ways. */
const pay = <Response>(order_number: string, type: string, details?: object, options?: RequestOptions) =>
  Http.post<Payment<Response>>('api/app/pay', { type, ...details, order_number }, undefined, options);

const instalments = (hb_fq_num: number, hb_fq_seller_percent: number) => ({ hb_fq_num, hb_fq_seller_percent });

/** What an order holds: one piece of one thing. */
export const onePiece = (shop_id: number, shop_type: number) =>
  JSON.stringify([{ shop_id, shop_type, product_number: 1 }]);

/** Requests on the way from a product to a paid order. */
export class PayApi {
  /** All that the confirmation of an order shows; after a refusal nothing more is asked. */
  static async getInfo(order: OrderData): Promise<OrderPreparation> {
    const shopInfo = await PayApi.getShopInfo(order);
    if (shopInfo instanceof Refusal) return { shopInfo, address: [] };
    const isSent = order.type === ShopTypeEnum.GOODS || shopInfo.is_materials;
    const address = isSent ? await PayApi.getAddress() : [];
    const isClockIn = order.order_type === OrderTypeEnum.ClockIn;
    return { shopInfo, address, clockinDetail: isClockIn ? await PayApi.getClockinDetail(order.id ?? 0) : undefined };
  }

  static async getShopInfo(order: OrderData): Promise<ShopInfo | Refusal> {
    const { shop_infos, order_type, discountId: discount_id, spell_id, group_id, id } = order;
    const package_id = order_type === OrderTypeEnum.CoursePackage ? id : 0;
    const body = { shop_infos, order_type, discount_id, spell_id, group_id, package_id };
    const reply = await orRefusal(Http.post<{ info: ShopInfo }>('api/app/order/shopInfo', body));
    return reply instanceof Refusal ? reply : reply.info;
  }

  static getAddress() {
    return Http.get<AddressItemBean[]>('api/app/address');
  }

  static getAddressDetail(id: number) {
    return Http.get<AddressItemBean>(path`api/app/address/${id}`);
  }

  static getClockinDetail(id: number) {
    return Http.get<{ title: string }>(path`api/app/clockIn/take/info/${id}`);
  }

  /** The usable coupons by item; an empty list where there is none. */
  static getMixedCoupon<Coupon>(items: object[]) {
    const body = { shop_infos: JSON.stringify(items) };
    return Http.post<Record<string, Coupon[]>>('api/app/userCouponMixedGoods', body);
  }

  static getCouponList<Coupon>({ id, type, num }: { id: number; type: ShopTypeEnum; num: number }) {
    return Http.post<Coupon[]>('api/app/userCouponWithGoods', { shop_id: id, type, product_number: num });
  }

  /** Claims a coupon. */
  static getCoupon(id: number) {
    return Http.get<{ is_continue_get: YesOrNoExEnum }>(path`api/app/userGetCoupon/${id}`);
  }

  /** What the order costs with this coupon. */
  static selectCoupon<Coupon>(
    shop_id: number,
    coupon_id: number,
    product_number: number,
    shop_type: ShopTypeEnum,
    is_spell: YesOrNoExEnum = 0,
  ) {
    const choice = { shop_id, coupon_id, product_number, shop_type, is_spell };
    return Http.post<{ order_price: number; checked_coupon: Coupon }>('api/app/order/selectCoupon', choice);
  }

  static submitOrder(order: { order_type: OrderTypeEnum; shop_infos: string | object[] }) {
    return changing(Http.post<PlacedOrder | null>('api/app/order/downOrder', order));
  }

  static getOrderInfo<Order>(order_id: number) {
    return Http.post<Order>('api/app/myOrder/detail', { order_id });
  }

  static getOrderDetail = PayApi.getOrderInfo;

  static getPayConfig() {
    return Http.get<PayConfig>('api/app/systemSet/available/payConfig');
  }

  /** Whether the group can be joined, or one opened for the group 0. */
  static checkSpell(spellId: number, groupId = 0) {
    return Http.get<unknown>(path`api/app/checkSpell/${spellId}/${groupId}`);
  }

  /** An order text for `NativeAction.aliPay`. */
  static getAppAliPayForm(orderNumber: string) {
    return pay<string>(orderNumber, 'ali');
  }

  /** The form that leads a browser to Alipay. */
  static async getAliPayForm(orderNumber: string) {
    return (await PayApi.getAppAliPayForm(orderNumber)).response;
  }

  /** An order text for `NativeAction.aliPay`, which pays in instalments. */
  static getAppfPayForm(orderNumber: string, number: number, sellerShare: number) {
    return pay<string>(orderNumber, 'hbfq', instalments(number, sellerShare));
  }

  static async getfPayForm(orderNumber: string, number: number, sellerShare: number) {
    return (await PayApi.getAppfPayForm(orderNumber, number, sellerShare)).response;
  }

  /** `totalAmount`: in yuan, with two decimals. */
  static getHbFqCost(totalAmount: string) {
    return Http.post<InstalmentPlan[]>('api/app/pay/getHbFqCost', { totalAmount, isShowAll: 1, isSellerPercent: 100 });
  }

  /** A request for `NativeAction.weChatPay`, as a record or as its JSON text. */
  static getAppWechatPayUrl(orderNumber: string) {
    return pay<string | object>(orderNumber, 'wx');
  }

  /** Where a browser pays with WeChat. */
  static async getWechatPayUrl(orderNumber: string) {
    return (await pay<{ mweb_url: string }>(orderNumber, 'wx')).response.mweb_url;
  }

  /** The same for WeChat's own browser. */
  static async getWechatInlinePayUrl(order_number: string) {
    return (await Http.get<{ url: string }>('api/app/pay/wxUrl', { order_number })).url;
  }

  /** What WeChat's script pays with, for the user whose authorisation gave the `code`. */
  static getWechatSdkPayParams(orderNumber: string, code: string) {
    return pay<object>(orderNumber, 'wx', { code }, { deviceType: 'WXH5' });
  }

  /** Pays at once, with the user's coins. */
  static getAppVirtualPayUrl(orderNumber: string) {
    return pay<unknown>(orderNumber, 'virtual');
  }

  static getUCenterInfo() {
    return Http.get<UserCenterBean>('api/app/getUCenterInfo');
  }

  /** What was paid. The school refuses to say while the payment has not arrived. */
  static getPaySyncNotify(payment_number: string, pay_type: string) {
    return Http.post<PaidOrder>('api/pay/sync/notify', { payment_number, pay_type });
  }

  /** The code through which the students of a class find their group. */
  static getClassesQrcode(id: number) {
    return Http.get<{ min_class_id: number; qrcode_title: string; qrcode_url: string }>(
      path`api/app/stateSchool/class/qrcode/${id}`,
    );
  }
}
