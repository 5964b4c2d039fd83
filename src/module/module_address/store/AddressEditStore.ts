/*
 * Fills the address form from an own address or from an order, and saves it back to where it came
 * from. `load` fetches the record, `setBean` takes it over once, and the setters here and in
 * `AddressInputStore` change it as the user types. `submit` then picks the request by `orderId`
 * and `id`, refreshes the pages that show the address and leaves the form. An order has only the
 * names of its areas, so their ids are looked up first.
 */
import { CommonApi } from '@common/api/CommonApi';
import type { AddressItemBean } from '@common/bean/AddressItemBean';
import type { YesOrNoEnum } from '@common/enum/CommonEnums';
import { AddressListRefresh } from '@common/event/eventNames';
import { refreshList } from '@common/event/refresh';
import { showFailure } from '@common/helper/failure/showFailure';
import { listOf } from '@common/helper/load/listOf';
import { mapRecord } from '@common/helper/load/mapRecord';
import { notePage } from '@common/helper/page/notePage';
import { SendOnce } from '@common/helper/send/SendOnce';
import type { ScreenProps } from '@common/navigation/routes';
import { ifSilent } from '@common/network/failures';
import { OrderApi } from '@feature/order/api/OrderApi';
import { OrderDetailBean } from '@feature/order/bean/OrderDetailBean';
import { refreshOrders } from '@feature/order/store/refreshOrders';
import { AddressApi, type AddressFields } from '../api/AddressApi';
import { AddressInputStore, addressRecord } from './AddressInputStore';

/** Finds the areas with these names, from the province down. Some cities have no districts. */
async function idsOf(names: string[]): Promise<number[]> {
  const ids: number[] = [];
  // Empty names are dropped, so a city without districts gives two ids and leaves `district_id`
  // undefined.
  for (const name of names.filter(Boolean)) {
    // Each name is sought among the areas below the one found before, starting from 0. For 广东省,
    // 广州市, 天河区 the lookups could be 0, 4 and 401, giving 4, 401 and 40103. They must run one after
    // another, as each needs the id before it.
    const area = (await CommonApi.getArea(ids.at(-1) ?? 0)).find(({ area_name }) => area_name === name);
    // Then the user chooses all of them anew.
    if (!area) return [];
    ids.push(area.id);
  }
  return ids;
}

/** Where an order is sent: maybe no longer where the user's own address says. */
async function addressOfOrder(id: number): Promise<Partial<AddressItemBean>> {
  const { address_info = {} } = mapRecord(OrderDetailBean, await OrderApi.getDetail(id));
  // An order calls the recipient `consignee`; from here on the names are those of the form.
  const { consignee: user_name, consignee_mobile: mobile, address, ...places } = address_info;
  const { province_name = '', city_name = '', district_name = '' } = places;
  const [province_id, city_id, district_id] = await idsOf([province_name, city_name, district_name]);
  // If the ids were not found, the names are left out as well. Otherwise the form would show an
  // area that it has no ids for.
  const area = province_id ? { province_id, city_id, district_id, province_name, city_name, district_name } : {};
  return { user_name, mobile, address, ...area };
}

export class AddressEditStore extends AddressInputStore {
  /** The order whose address this is; 0 for one of the user's own addresses. */
  orderId = 0;
  /**
   * Set by the first `setBean` and not reset, so later records are ignored for as long as this
   * store lives.
   */
  private isLoaded = false;
  readonly saving = new SendOnce({
    key: 'address',
    readRecords: async () => listOf(await AddressApi.getList()).map(({ id }) => id),
    reload: () => refreshList(AddressListRefresh, true),
  });

  constructor(screen: ScreenProps<'addressEdit'>) {
    super();
    this.init(screen);
  }

  init(screen: ScreenProps<'addressEdit'>) {
    // A missing parameter gives 0, which every test of `orderId` takes as an own address.
    this.orderId = Number(globalRouter.getParamsByKey(screen, 'orderId', 0));
  }

  /**
   * With an order `id` plays no part, even if both are given: the order may have an address of its
   * own.
   */
  load(id: number) {
    return this.orderId ? addressOfOrder(this.orderId) : AddressApi.getDetail(id);
  }

  setBean(record: unknown) {
    // Loaded again after a login, it must not undo what the user has typed.
    if (this.isLoaded) return;
    this.isLoaded = true;
    this.bean = addressRecord(record);
    const { province_name, city_name, district_name } = this.bean;
    // The three names are joined without a space, as in 广东省广州市天河区.
    this.setAreaFullname(province_name + city_name + district_name);
  }

  setIsDefault(isDefault: YesOrNoEnum) {
    this.bean.is_default = isDefault;
  }

  /**
   * Picks just the fields that are sent. The id of the address goes into the path, and the area
   * names stay behind.
   */
  getParams(): AddressFields {
    const { user_name, mobile, address, province_id, city_id, district_id, is_default } = this.bean;
    return { user_name, mobile, address, province_id, city_id, district_id, is_default };
  }

  /** The school judges the fields, and says what is wrong with them. */
  submit() {
    return this.saving
      .run(async () => {
        // Must be taken before the request, since it is asked afterwards whether to go back; by
        // then the user may have left.
        const isHere = notePage();
        const showAnew = () => {
          if (this.orderId) refreshOrders(true);
          refreshList(AddressListRefresh, true);
        };
        // An error that gets past this skips the refresh and the way back, and ends in
        // `showFailure`. The form stays open with what was typed.
        await this.send().catch(ifSilent(showAnew));
        showAnew();
        if (isHere()) globalRouter.goBack();
      })
      .catch(showFailure);
  }

  private send() {
    // The order is asked first, so that its change cannot end up in one of the user's own
    // addresses. Only a new address goes through `saving.send`, for the other two requests name in
    // their path what they replace.
    const { id } = this.bean;
    if (this.orderId) return AddressApi.reviseAddress(this.orderId, this.getParams());
    if (id) return AddressApi.editAddress(id, this.getParams());
    return this.saving.send(() => AddressApi.addAddress(this.getParams()));
  }
}
