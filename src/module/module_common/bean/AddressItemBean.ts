/*
 * Holds an address record with empty defaults, and joins its region names and street into one
 * line.
 */
import { YesOrNoEnum } from '@common/enum/CommonEnums';

/** Where something is sent. */
export class AddressItemBean {
  id = 0;
  uid = 0;
  user_name = '';
  mobile = '';
  zip_code = '';
  province_id = 0;
  province_name = '';
  city_id = 0;
  city_name = '';
  district_id = 0;
  district_name = '';
  /** Street and house. */
  address = '';
  is_default = YesOrNoEnum.NO;
}

type Place = Pick<AddressItemBean, 'province_name' | 'city_name' | 'district_name' | 'address'>;

/**
 * Undefined parts join as empty text: `city_name` 'A' with `address` 'B1' gives 'AB1'.
 */
export const fullAddress = (place: Partial<Place>) =>
  [place.province_name, place.city_name, place.district_name, place.address].join('');
