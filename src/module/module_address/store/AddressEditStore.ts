import type { YesOrNoEnum } from '@common/enum/CommonEnums';
import { AddressListRefresh } from '@common/event/eventNames';
import { refreshList } from '@common/event/refresh';
import { listOf } from '@common/helper/listOf';
import { notePage } from '@common/helper/notePage';
import { Spending } from '@common/helper/Spending';
import { showFailure } from '@common/helper/showFailure';
import type { ScreenProps } from '@common/navigation/routes';
import { ifSilent } from '@common/network/failures';
import { refreshOrders } from '@feature/order/store/refreshOrders';
import { AddressApi, type AddressFields } from '../api/AddressApi';
import { AddressInputStore, addressRecord } from './AddressInputStore';

export class AddressEditStore extends AddressInputStore {
  /** The order whose address this is; 0 for one of the user's own addresses. */
  orderId = 0;
  readonly saving = new Spending({
    subject: 'address',
    look: async () => listOf(await AddressApi.getList()).map(({ id }) => id),
    reload: () => refreshList(AddressListRefresh, true),
  });

  constructor(screen: ScreenProps<'addressEdit'>) {
    super();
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
        const showAnew = () => {
          if (this.orderId) refreshOrders(true);
          refreshList(AddressListRefresh, true);
        };
        await this.send().catch(ifSilent(showAnew));
        showAnew();
        if (isHere()) globalRouter.goBack();
      })
      .catch(showFailure);
  }

  private send() {
    const { id } = this.bean;
    if (this.orderId) return AddressApi.reviseAddress(this.orderId, this.getParams());
    if (id) return AddressApi.editAddress(id, this.getParams());
    return this.saving.send(() => AddressApi.addAddress(this.getParams()));
  }
}
