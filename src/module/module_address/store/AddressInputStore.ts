/*
 * Holds an address while it is being filled in: `bean` has the fields, and `areaFullname` the area
 * as the form shows it. The setters change `bean` in place, which views notice because it is a
 * plain record.
 */
import { AddressItemBean } from '@common/bean/AddressItemBean';
import { mapRecord } from '@common/helper/load/mapRecord';
import type { AreaChoice } from '@common/view/form/AreaSelect';
import { observable } from 'mobx';

/** Plain, because MobX watches the fields of plain records only. */
export const addressRecord = (record: unknown): AddressItemBean => ({ ...mapRecord(AddressItemBean, record) });

/** An address that is being filled in. */
export class AddressInputStore {
  @observable accessor bean = addressRecord({});
  @observable accessor areaFullname = '';

  setUserName(name: string) {
    this.bean.user_name = name;
  }

  setMobile(mobile: string) {
    this.bean.mobile = mobile;
  }

  setArea({ provinceId, cityId, districtId, fullName }: AreaChoice) {
    // Only the ids go into `bean`. The new name is kept in `areaFullname`, so the two are set
    // together.
    Object.assign(this.bean, { province_id: provinceId, city_id: cityId, district_id: districtId });
    this.setAreaFullname(fullName);
  }

  setAreaFullname(name: string) {
    this.areaFullname = name;
  }

  setAddress(address: string) {
    this.bean.address = address;
  }
}
