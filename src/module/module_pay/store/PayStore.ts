import { OrderStatusEnum, OrderTypeRespEnum } from '@common/enum/OrderEnums';
import { PayStatusEnum } from '@common/enum/PayEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { warn } from '@common/helper/failure/warn';
import { Latest } from '@common/helper/load/Latest';
import { listOf } from '@common/helper/load/listOf';
import { SendOnce } from '@common/helper/send/SendOnce';
import { NativeAction } from '@common/host/NativeAction';
import type { ScreenProps } from '@common/navigation/routes';
import { NoAnswer, Refusal } from '@common/network/failures';
import { PayApi } from '@common/pay/PayApi';
import type { InstalmentPlan, PayConfig } from '@common/pay/payBeans';
import { isIOS } from '@common/style/device';
import { kindOfPaidOrder } from '@feature/order/store/orderKinds';
import { observable, observableRef } from 'mobx';
import { PayOrderBean } from '../bean/PayOrderBean';
import { PayTypeEnum } from '../enum/PayTypeEnum';
import { PayHelper } from './PayHelper';
import { PayUtils } from './PayUtils';
import { askOrder, askPaidOrder } from './paidOrder';

/** What cannot be loaded costs only itself. */
const optional = <Reply>(reply: Promise<Reply>) => reply.catch(warn('the pay page lacks something'));

/** An order that is there and wants to be paid. */
export class PayStore {
  @observable accessor radio = PayTypeEnum.Wechat;
  /** The chosen one of the ways to pay in instalments; -1: none. */
  @observable accessor selectFpay = -1;
  @observableRef accessor info = new PayOrderBean();
  @observableRef accessor payConfig: PayConfig = {};
  @observableRef accessor fpayObj: InstalmentPlan[] = [];
  @observableRef accessor clockinDetail: { title: string } | undefined;
  /** The App Store takes the money itself, for coins. */
  readonly isCoinsOnly = isIOS() && NativeAction.IsAppstore() === '1';
  readonly paying: SendOnce;
  /** What the buyer knows that the order costs. */
  private shownPrice: number | undefined;
  private readonly payHelper: PayHelper;
  private readonly plans = new Latest();

  constructor(private readonly screen: ScreenProps<'pay'>) {
    const { orderId } = this;
    this.shownPrice = globalRouter.getParams(screen).shown_price;
    this.paying = new SendOnce({
      key: `payment/${orderId}`,
      isRepeatRefused: true,
      readRecords: async () => ((await askPaidOrder(orderId)) ? [orderId] : []),
      reload: () => this.reload(),
    });
    this.payHelper = new PayHelper(this.paying);
  }

  /** In fen, with the freight. */
  get price() {
    return this.info.order_price + this.info.ship_price;
  }

  get payType() {
    return this.isCoinsOnly ? PayTypeEnum.Virtual : this.radio;
  }

  get isClockIn() {
    return this.info.order_type === OrderTypeRespEnum.CLOCKIN;
  }

  /** Nothing is left to pay: it was paid, perhaps in another window, given back or cancelled. */
  get isSettled() {
    const { pay_status, order_status } = this.info;
    return pay_status >= PayStatusEnum.PAID || order_status === OrderStatusEnum.TRADE_CLOSE;
  }

  async loadData() {
    const asked = optional(PayApi.getPayConfig());
    const info = await askOrder(this.orderId);
    if (!info.order_number) throw new NoAnswer('there is no order');
    const isClockIn = info.order_type === OrderTypeRespEnum.CLOCKIN;
    const [config, clockinDetail] = await Promise.all([
      asked,
      isClockIn ? optional(PayApi.getClockinDetail(info.items[0]?.shop_id)) : undefined,
    ]);
    return { info, config, clockinDetail };
  }

  setData({ info, config, clockinDetail }: Awaited<ReturnType<PayStore['loadData']>>) {
    const { price } = this;
    this.info = info;
    if (price !== this.price) this.fpayObj = [];
    if (!this.fpayObj.length && !this.isSettled) this.loadPlans();
    this.payConfig = config ?? {};
    this.clockinDetail = clockinDetail ?? undefined;
    this.shownPrice ??= this.price;
    this.comparePrice();
  }

  openOrder() {
    PayUtils.refreshPages();
    globalRouter.openInPlace('orderDetail', { order_id: this.orderId, order_type: kindOfPaidOrder(this.info) });
  }

  choosePayType(method: PayTypeEnum) {
    this.radio = method;
  }

  choosePlan(index: number) {
    this.selectFpay = index;
  }

  onPay() {
    return this.paying
      .run(() => this.pay())
      .catch((failure) => {
        showFailure(failure);
        if (failure instanceof Refusal) this.reload();
      });
  }

  /** They depend on the price, and nobody else waits for them. */
  private loadPlans() {
    const amount = (this.price / 100).toFixed(2);
    const show = (plans: unknown) => {
      this.fpayObj = listOf(plans as InstalmentPlan[]);
    };
    return this.plans.run(() => PayApi.getHbFqCost(amount), show);
  }

  /** Once it knows that nothing is left to pay, the page leads on. */
  private reload() {
    this.loadData().then((data) => this.setData(data), warn('the pay page shows an old order'));
  }

  /** Another device may have spent the coupon that the order was priced with. */
  private comparePrice() {
    const { shownPrice, price, info, isSettled } = this;
    this.shownPrice = price;
    const { shown_price, with_coupon } = globalRouter.getParams(this.screen);
    // Some schools add the freight only now. A lost coupon may be worth just as much.
    const isFreight = shownPrice === shown_price && shown_price === info.order_price;
    if (isSettled || shownPrice === price || (isFreight && (info.coupon_discount || !with_coupon))) return;
    showAlert('订单金额与提交前显示的不同，优惠可能已失效。现在还没有付款，请确认实付价格。');
  }

  private get orderId() {
    return globalRouter.getParamsByKey(this.screen, 'order_id', 0);
  }

  private async pay() {
    const { info, payType, price } = this;
    const plan = this.fpayObj[this.selectFpay];
    if (payType === PayTypeEnum.Fpay && !plan) return showToast('请选择分期期数！');
    const { type, shop_id, spell_id } = globalRouter.getParams(this.screen);
    return this.payHelper.pay(payType, {
      order_id: this.orderId,
      order_number: info.order_number,
      price,
      // 0 stands for an order whose own kind counts.
      type: type === 0 ? info.items[0]?.shop_type : type,
      shop_id: shop_id || info.items[0]?.shop_id,
      spell_id: spell_id || info.spell_id,
      group_id: info.group_id,
      nper: plan?.nper,
    });
  }
}
