import type { AddressItemBean } from '@common/bean/AddressItemBean';
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import type { Refusal } from '@common/network/failures';

/** How an order comes about, as it is sent; orders that exist are told apart by kinds of their own. */
export enum OrderTypeEnum {
  Normal = 1,
  Present = 2,
  StudyCard = 3,
  Book = 4,
  Group = 5,
  Integral = 6,
  /** Several courses together. */
  Discount = 7,
  CoursePackage = 8,
  ClockIn = 9,
}

// Amounts are in fen.

/** What the user is about to buy. */
export interface OrderData {
  type: ShopTypeEnum;
  order_type: OrderTypeEnum;
  /** The items, as JSON text. */
  shop_infos: string;
  discountId?: number;
  /** A group buy, and the group to join. */
  spell_id?: number;
  group_id?: number;
  /** Of the course package or the clock-in challenge, if it is one. */
  id?: number;
}

/** What the server makes of it: the items and what they cost. */
export interface ShopInfo {
  items?: object[];
  order_price?: number;
  /** Something is sent by post. */
  is_materials?: boolean;
}

export interface OrderPreparation {
  shopInfo: ShopInfo | Refusal;
  address: AddressItemBean[];
  clockinDetail?: { title: string };
}

/** A payment that has begun: `response` is what the payment service wants to see. */
export interface Payment<Response> {
  response: Response;
  payment_number: string;
}

/** What was bought with a payment. */
export class PaidOrder {
  shop_type = ShopTypeEnum.NONE;
  shop_id = 0;
  /** 0, unless the order belongs to a group buy. */
  group_id = 0;
}

/** How Alipay splits an amount: the number of payments, and in yuan what each is and costs. */
export interface InstalmentPlan {
  nper: number;
  per_amount: number | string;
  per_charge: number | string;
  /** 0.023 are 2.3 %. */
  rate: number;
}

export interface PayConfig {
  wxPay?: { is_available: number };
  aliPay?: { is_available: number };
}

/** What the school answers to an order: its record, and perhaps the parameters of its pay page. */
export interface PlacedOrder {
  id: number;
  /** Nothing is left to pay. */
  is_zero_buy?: boolean;
  order_id?: number;
  type?: number;
  shop_id?: number;
  spell_id?: number;
  group_id?: number;
}
