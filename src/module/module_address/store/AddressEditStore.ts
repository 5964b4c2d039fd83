import { AddressItemBean } from '@common/bean/AddressItemBean';
import type { YesOrNoEnum } from '@common/enum/CommonEnums';
import { AddressListRefresh } from '@common/event/eventNames';
import { refreshList } from '@common/event/refresh';
import { mapRecord } from '@common/helper/mapRecord';
import { notePage } from '@common/helper/notePage';
import { Once } from '@common/helper/Once';
import { showFailure } from '@common/helper/showFailure';
import type { ScreenProps } from '@common/navigation/routes';
import type { AreaChoice } from '@common/view/form/AreaSelect';
import { refreshOrders } from '@feature/order/store/refreshOrders';
import { observable } from 'mobx';
import { AddressApi, type AddressFields } from '../api/AddressApi';

/** Plain, because MobX watches the fields of plain records only. */
const addressRecord = (record: unknown): AddressItemBean => ({ ...mapRecord(AddressItemBean, record) });

export class AddressEditStore {
  @observable accessor bean = addressRecord({});
  @observable accessor areaFullname = '';
  /** The order whose address this is; 0 for one of the user's own addresses. */
  orderId = 0;
  readonly saving = new Once();

  constructor(screen: ScreenProps<'addressEdit'>) {
    this.init(screen);
  }

  init(screen: ScreenProps<'addressEdit'>) {
    this.orderId = Number(globalRouter.getParamsByKey(screen, 'orderId', 0));
  }

  setBean(record: unknown) {
    // Loaded again after a login, it must not undo what the user has typed.
    if (this.bean.id) return;
    this.bean = addressRecord(record);
    const { province_name, city_name, district_name } = this.bean;
    this.setAreaFullname(province_name + city_name + district_name);
  }

  setUserName(name: string) {
    this.bean.user_name = name;
  }

  setMobile(mobile: string) {
    this.bean.mobile = mobile;
  }

  setArea({ provinceId, cityId, districtId, fullName }: AreaChoice) {
    Object.assign(this.bean, { province_id: provinceId, city_id: cityId, district_id: districtId });
    this.setAreaFullname(fullName);
  }

  setAreaFullname(name: string) {
    this.areaFullname = name;
  }

  setAddress(address: string) {
    this.bean.address = address;
  }

  setIsDefault(isDefault: YesOrNoEnum) {
    this.bean.is_default = isDefault;
  }

  getParams(): AddressFields {
    const { user_name, mobile, address, province_id, city_id, district_id, is_default } = this.bean;
    return { user_name, mobile, address, province_id, city_id, district_id, is_default };
  }

  /** The school judges the fields, and says what is wrong with them. */
  submit() {
    return this.saving
      .run(async () => {
        const isHere = notePage();
        await this.send();
        if (isHere()) globalRouter.goBack();
        refreshList(AddressListRefresh, true);
      })
      .catch(showFailure);
  }

  private async send() {
    const { id } = this.bean;
    if (!this.orderId)
      return id ? AddressApi.editAddress(id, this.getParams()) : AddressApi.addAddress(this.getParams());
    await AddressApi.reviseAddress(this.orderId, this.getParams());
    refreshOrders();
  }
}
