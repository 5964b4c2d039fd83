/*
 * Sends the requests for the user's own addresses and for the address of an order. A new address
 * is posted to the collection, while an edit puts the same fields to a path that ends in the
 * address's id. `reviseAddress` ends its path with the order's id instead, so the two ids must not
 * be mixed up.
 */
import type { AddressItemBean } from '@common/bean/AddressItemBean';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';

/** What the form sends. */
export type AddressFields = Pick<
  AddressItemBean,
  'user_name' | 'mobile' | 'address' | 'province_id' | 'city_id' | 'district_id' | 'is_default'
>;

export class AddressApi {
  static getList() {
    return Http.get<AddressItemBean[]>('api/app/address');
  }

  static getDetail(id: number) {
    return Http.get<AddressItemBean>(path`api/app/address/${id}`);
  }

  static addAddress(fields: AddressFields) {
    return Http.post('api/app/address', fields);
  }

  static editAddress(id: number, fields: AddressFields) {
    return Http.put(path`api/app/address/${id}`, fields);
  }

  /** Changes where an order is sent; the user's own addresses stay as they are. */
  static reviseAddress(orderId: number, fields: AddressFields) {
    return Http.put(path`api/app/myOrder/address/modify/${orderId}`, fields);
  }
}
