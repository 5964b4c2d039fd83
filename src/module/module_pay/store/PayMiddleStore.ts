import { OrderTypeEnum } from '@common/enum/OrderEnums';
import { PayStatusEnum } from '@common/enum/PayEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import type { ScreenProps } from '@common/navigation/routes';
import { sessionStore } from '@common/storage/sessionStore';
import { isWeb } from '@common/style/device';
import { kindOfPaidOrder } from '@feature/order/store/orderKinds';
import { AppState } from 'react-native';
import { PayUtils } from './PayUtils';
import { askOrder, askPayment } from './paidOrder';

/** The last order that the buyer has seen to be paid in this tab: a cashier may lead back into another one. */
const PAID_ORDER = 'paid_order';

/** These can be used at once, and have no page of an order that tells more. */
const OPENED = [OrderTypeEnum.VIP, OrderTypeEnum.PAPER_PACKAGE];

/**
 * Asks the school each second whether a payment has arrived, but not while nobody sees it. It waits for each answer: silent
 * questions would take all the connections that a browser has for the buttons.
 */
export class PayMiddleStore {
  private readonly asking = new Once();
  private readonly timer = setInterval(() => this.asking.run(() => this.checkPay()).catch(() => undefined), 1000);
  readonly leaving = new Once();

  constructor(private readonly screen: ScreenProps<'payMiddle'>) {}

  async checkPay() {
    const waiting = globalRouter.getParams(this.screen);
    const { payment_number, order_id } = waiting;
    if (!(payment_number || order_id) || AppState.currentState === 'background' || !this.isInFront()) return;
    // A browser keeps the pages that left for the cashier, one for each try: who goes back over them has seen the result.
    if (isWeb() && order_id && sessionStore.get(PAID_ORDER) === String(order_id)) {
      this.dispose();
      return globalRouter.goBack();
    }
    const paid = await askPayment(waiting);
    if (!paid || !this.isInFront()) return;
    this.dispose();
    sessionStore.set(PAID_ORDER, String(order_id));
    PayUtils.goOn(paid);
  }

  /** Shows what became of the order. */
  getOrder() {
    return this.leaving
      .run(async () => {
        const { order_id = 0 } = globalRouter.getParams(this.screen);
        const order = await askOrder(order_id);
        if (!this.isInFront()) return;
        const order_type = kindOfPaidOrder(order);
        PayUtils.refreshPages();
        if (OPENED.includes(order_type) && order.pay_status !== PayStatusEnum.UNPAID) {
          globalRouter.replace('openSuccess', { type: order.items[0].shop_type });
        } else globalRouter.openInPlace('orderDetail', { order_id, order_type });
      })
      .catch(showFailure);
  }

  payOtherwise() {
    const { order_id = 0 } = globalRouter.getParams(this.screen);
    globalRouter.replace('pay', { order_id });
  }

  dispose() {
    clearInterval(this.timer);
  }

  /** A login that has expired meanwhile is asked for above this page. */
  private isInFront() {
    return globalRouter.isInFront(this.screen);
  }
}
