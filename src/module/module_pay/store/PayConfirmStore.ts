import { AddressItemBean } from '@common/bean/AddressItemBean';
import { HttpCodeEnum, YesOrNoEnum } from '@common/enum/CommonEnums';
import { OrderStatusEnum } from '@common/enum/OrderEnums';
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { AddressListRefresh, ChooseAddressEvent } from '@common/event/eventNames';
import { showFailure } from '@common/helper/failure/showFailure';
import { keepForVisit, keptForVisit, presentVisit } from '@common/helper/keep/visitNotes';
import { Latest } from '@common/helper/load/Latest';
import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';
import { SendOnce } from '@common/helper/send/SendOnce';
import type { ScreenProps } from '@common/navigation/routes';
import { hasCode, Refusal } from '@common/network/failures';
import { bothEnds } from '@common/network/pages';
import { PayApi } from '@common/pay/PayApi';
import type { OrderPreparation } from '@common/pay/payBeans';
import { keepAddress, keptAddress } from '@feature/address/store/chooseAddress';
import { OrderApi } from '@feature/order/api/OrderApi';
import { observable, observableRef } from 'mobx';
import { isMixed, type PayConfirmBean, readPurchase } from '../bean/PayConfirmBean';
import { type Choice, keepChoice, takeChoice } from './keptChoice';
import { isOrderOf } from './paidOrder';
import { mixedItems, needsAddress, type Quote, readPrice, readQuote, singleItem } from './quote';
import { submitOrder } from './submitOrder';
import { UsableCoupons } from './UsableCoupons';

/** An order before it is one. The school prices it anew with every choice. */
export class PayConfirmStore {
  readonly data: PayConfirmBean;
  @observableRef accessor quote: Quote | undefined;
  /** The quantity that the school is just pricing: nothing can be ordered until it has answered. */
  @observable accessor askedNum: number | undefined;
  @observableRef accessor address: AddressItemBean | undefined;
  @observableRef accessor clockinDetail: OrderPreparation['clockinDetail'];
  readonly coupons: UsableCoupons;
  readonly submitting: SendOnce;
  private readonly listeners = [
    EventListenerHelper.addEventListener<number>(ChooseAddressEvent, (id) => this.chooseAddress(id)),
    // The chosen one may have been changed on the way.
    EventListenerHelper.addEventListener(AddressListRefresh, () =>
      this.address ? this.chooseAddress(this.address.id) : this.loadAddresses(),
    ),
  ];
  /** What the page begins with. */
  private chosen: Choice = { num: keptForVisit('num') ?? 1, address_id: keptAddress().id };
  private readonly pricing = new Latest();
  private readonly addresses = new Latest();

  constructor(private readonly screen: ScreenProps<'payConfirm'>) {
    const data = readPurchase(globalRouter.getParams(screen));
    this.data = data;
    this.coupons = new UsableCoupons(data);
    const { type, id, spell_id, discountId, vip_type } = data;
    this.submitting = new SendOnce({
      key: `order/${[type, id, spell_id, discountId, vip_type]}`,
      isRepeatRefused: true,
      async readRecords() {
        const orders = await bothEnds((page) => OrderApi.getList({ page, order_status: OrderStatusEnum.ALL }));
        return (orders as { id: number }[]).map((order) => order.id);
      },
      isRecordOf(order, pressedAt = 0) {
        const things = isMixed(data) ? JSON.parse(data.shop_infos) : [singleItem(data)];
        return isOrderOf(Number(order), things, Number(pressedAt));
      },
      reload: () => this.openPlaced(),
    });
  }

  get num() {
    return this.askedNum ?? this.quote?.num ?? 1;
  }

  /** How many of the goods the user can have. */
  get set_num() {
    const { spell_limit = 0, stock = 0, sales_num = 0 } = this.quote?.info.items[0] ?? {};
    return this.data.spell_id ? spell_limit : stock - sales_num;
  }

  getInfo() {
    const { data } = this;
    this.chosen = takeChoice(data) ?? this.chosen;
    const shop_infos = isMixed(data) ? data.shop_infos : JSON.stringify([singleItem(data, this.chosen.num)]);
    return PayApi.getInfo({ ...data, shop_infos });
  }

  /** False for an order that the school does not take. */
  setBean({ shopInfo, address, clockinDetail }: OrderPreparation) {
    if (shopInfo instanceof Refusal) {
      showToast(shopInfo.message);
      return false;
    }
    // Loaded again, it must not undo what the user has chosen, perhaps only just now.
    if (this.quote) return true;
    const { num } = this.chosen;
    this.quote = readQuote(num, shopInfo);
    this.coupons.load(this.quote);
    if (globalStore.accountStore.isLogin) this.submitting.prepare();
    this.clockinDetail = clockinDetail;
    this.readAddresses(address);
    keepAddress({ id: this.chosen.address_id });
    keepForVisit('num', num);
    return true;
  }

  setNum(num: number) {
    if (num < 1 || (num > this.num && num > this.set_num)) return;
    return this.priceAnew(num);
  }

  /** Takes a coupon for the order, or for one of its items where each has its own. */
  userCoupon(coupon_id: number, index = 0) {
    const { quote, data } = this;
    if (!quote) return;
    const { num, info } = quote;
    if (isMixed(data)) {
      const items = mixedItems(data, info);
      // A coupon counts for one item: from another one it moves here.
      for (const item of items) if (item.coupon_id === coupon_id) item.coupon_id = '';
      items[index].coupon_id = coupon_id;
      return this.price(num, async () => readQuote(num, await this.askPrice(items)));
    }
    return this.price(num, async () => {
      const reply = await PayApi.selectCoupon(data.id, coupon_id, num, data.type, data.spell_id ? 1 : 0);
      return { ...quote, ...readPrice(reply) };
    });
  }

  chooseAddress(id: number) {
    const set = (address: unknown) => {
      this.address = mapRecord(AddressItemBean, address);
    };
    return this.addresses.run(() => PayApi.getAddressDetail(id), set, showFailure);
  }

  submit(openAddresses: () => void) {
    const { quote, data, address } = this;
    if (!quote || this.askedNum !== undefined) return;
    if (needsAddress(data, quote.info) && !address?.id) {
      showConfirm({ message: '您还没有添加地址，请添加地址', confirmText: '添加', onConfirm: openAddresses });
      return;
    }
    const { user_id } = globalStore.accountStore;
    // What was refused may have been priced with a coupon that another device has spent.
    const priceAnew = (failure: unknown) => failure instanceof Refusal && this.priceAnew(quote.num);
    return this.submitting
      .run(async () => priceAnew(await submitOrder(this.submitting, data, quote, address)))
      .catch((failure) => {
        if (hasCode(failure, HttpCodeEnum.LOGIN_TIME_OUT)) {
          keepChoice(data, user_id, { num: quote.num, address_id: address?.id });
        } else priceAnew(failure);
        showFailure(failure);
      });
  }

  dispose() {
    takeChoice(this.data);
    for (const listener of this.listeners) listener.remove();
  }

  private loadAddresses() {
    return this.addresses.run(PayApi.getAddress, (addresses) => this.readAddresses(addresses), showFailure);
  }

  /** Whoever had none at all has chosen the first one that he adds. */
  private readAddresses(reply: unknown) {
    const addresses = mapRecords(AddressItemBean, reply);
    const { address_id } = this.chosen;
    this.address =
      addresses.find(({ id }) => id === address_id) ??
      addresses.find(({ is_default }) => is_default === YesOrNoEnum.YES) ??
      (address_id === 0 ? addresses[0] : undefined);
    this.chosen.address_id = addresses.length ? this.address?.id : 0;
  }

  /** The order of an earlier visit is there after all. */
  private openPlaced() {
    const order_id = Number(this.submitting.foundRecord);
    if (globalRouter.isInFront(this.screen)) globalRouter.replace('pay', { order_id });
  }

  /** With the coupons that the school chooses. */
  private priceAnew(num: number) {
    const { data } = this;
    const items = isMixed(data) ? JSON.parse(data.shop_infos) : [singleItem(data, num)];
    const price = async () => readQuote(num, await this.askPrice(items));
    const visit = presentVisit();
    return this.price(num, price, (quote) => {
      keepForVisit('num', num, visit);
      this.coupons.load(quote);
    });
  }

  private askPrice(items: object[]) {
    return PayApi.getShopInfo({ ...this.data, shop_infos: JSON.stringify(items) });
  }

  /** Where no new price comes, the old one holds, with its quantity and coupon. */
  private price(num: number, ask: () => Promise<Quote>, done?: (quote: Quote) => void) {
    this.askedNum = num;
    return this.pricing.run(
      ask,
      (quote) => {
        this.askedNum = undefined;
        this.quote = quote;
        done?.(quote);
      },
      (failure) => {
        this.askedNum = undefined;
        showFailure(failure);
      },
    );
  }
}
