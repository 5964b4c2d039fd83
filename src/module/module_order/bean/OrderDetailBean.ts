import type { AddressItemBean } from '@common/bean/AddressItemBean';
import { OrderListBean } from './OrderListBean';

type Place = Partial<Pick<AddressItemBean, 'province_name' | 'city_name' | 'district_name' | 'address'>>;

export class Parcel {
  /** Empty until the carrier has it. */
  logistics_no = '';
  logistics_name = '';
  consignee = '';
  mobile = '';
  province_name = '';
  city_name = '';
  district_name = '';
  address = '';
  /** What is in it. */
  material_content = '';
  /** When it counts as received; -1: never by itself. */
  auto_confirm_at = -1;
}

/** An order as its own page shows it. */
export class OrderDetailBean extends OrderListBean {
  /** Before all discounts. */
  original_price = 0;
  coupon_discount = 0;
  /** For several courses bought together. */
  other_discount = 0;
  refund_price = 0;
  pay_time = 0;
  /** The seconds left to pay. At 0 the order is cancelled; below, or where the school tells none, nothing happens. */
  order_time_out = -1;
  address_info?: Place & { consignee?: string; consignee_mobile?: string };
  logistics_info: Parcel[] = [];
}
