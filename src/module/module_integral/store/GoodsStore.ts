/*
 * Loads an item, keeps the address for it and sends the order that exchanges it. The details must
 * be set before `exchange`, because `getParams` builds the order from them. Sending goes through
 * `exchanging`, which is given ways to list the user's exchanges and to tell whether one of them
 * is for this item.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { warn } from '@common/helper/failure/warn';
import { mapRecord } from '@common/helper/load/mapRecord';
import { notePage } from '@common/helper/page/notePage';
import { SendOnce } from '@common/helper/send/SendOnce';
import { orGone } from '@common/network/failures';
import { bothEnds } from '@common/network/pages';
import { onePiece, PayApi } from '@common/pay/PayApi';
import { OrderTypeEnum } from '@common/pay/payBeans';
import { PayUtils } from '@feature/pay/store/PayUtils';
import { isOrderOf } from '@feature/pay/store/paidOrder';
import { observableRef } from 'mobx';
import { IntegralApi } from '../api/IntegralApi';
import { ShopDetailBean } from '../bean/mallBeans';
import { IntegralRecordTypeEnum } from '../enum/IntegralEnums';

/** An item of the mall, and its exchange for points. */
export class GoodsStore {
  /**
   * Observed by reference: replacing the bean redraws the page, changing one of its fields does
   * not.
   */
  @observableRef accessor GoodsDetails = new ShopDetailBean();
  /** Where to send it; 0: nothing is chosen. */
  addressId = 0;
  readonly exchanging: SendOnce;
  /** It asks for the address, and would send the order once more. */
  private closeSheet = () => {};

  constructor(private readonly id: number) {
    this.exchanging = new SendOnce({
      key: `points/${id}`,
      async readRecords() {
        const exchanges = await bothEnds((page) => IntegralApi.getIntegralOrder(page, IntegralRecordTypeEnum.ALL));
        return exchanges.map(({ order_id = 0 }) => order_id);
      },
      // Asks for the item anew instead of reading `GoodsDetails`, so it does not depend on the
      // page having loaded.
      async isRecordOf(order) {
        const { goods_id, course_type } = mapRecord(ShopDetailBean, await IntegralApi.getShopDetail(id));
        return isOrderOf(Number(order), [{ shop_id: goods_id, shop_type: course_type }]);
      },
      reload: () => {
        this.closeSheet();
        PayUtils.refreshPages();
      },
    });
  }

  loadGoodsDetails() {
    // For others the request would open the login page.
    if (globalStore.accountStore.isLogin && !this.addressId) this.loadAddressList();
    return orGone(IntegralApi.getShopDetail(this.id), '商品不存在');
  }

  setGoodsDetails(reply: unknown) {
    this.GoodsDetails = mapRecord(ShopDetailBean, reply);
  }

  loadAddressList() {
    return IntegralApi.getAddressList().then((addresses) => {
      // `||=` keeps an address that was chosen while the list was loading; an empty list leaves 0.
      this.addressId ||= addresses?.[0]?.id ?? 0;
    }, warn('there are no addresses'));
  }

  /** What is ordered. The school knows how many points it takes. */
  getParams() {
    // With `is_materials` 0 the order has no `address_id`; with 1 and address 9 it carries
    // `address_id: 9`.
    const { id, goods_id, course_type, is_materials } = this.GoodsDetails;
    return {
      integral_id: id,
      order_type: OrderTypeEnum.Integral,
      shop_infos: onePiece(goods_id, course_type),
      ...(is_materials !== 0 && { address_id: this.addressId }),
    };
  }

  exchange() {
    this.closeSheet = noteModal();
    const send = async () => {
      // Noted before the order is awaited, since the user may leave meanwhile; the toast and the
      // refresh do not depend on it, the push does.
      const isHere = notePage();
      await this.exchanging.send(() => PayApi.submitOrder(this.getParams()));
      showToast('兑换成功');
      PayUtils.refreshPages();
      this.closeSheet();
      if (isHere()) globalRouter.push('exchangeRecord');
    };
    return this.exchanging.run(send).catch(showFailure);
  }
}
