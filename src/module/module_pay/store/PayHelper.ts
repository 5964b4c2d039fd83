import { warn } from '@common/helper/failure/warn';
import { notePage } from '@common/helper/page/notePage';
import type { SendOnce } from '@common/helper/send/SendOnce';
import { NativeAction } from '@common/host/NativeAction';
import type { RouteParams } from '@common/navigation/routes';
import { Declined, orRefusal, Refusal, Stopped } from '@common/network/failures';
import { PayApi } from '@common/pay/PayApi';
import type { PaidOrder } from '@common/pay/payBeans';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { isWeb } from '@common/style/device';
import { AppState } from 'react-native';
import { PayTypeEnum } from '../enum/PayTypeEnum';
import { leaveForCashier } from './leaveForCashier';
import { PayUtils } from './PayUtils';
import { askPaidOrder, askPayment, waitingGroup } from './paidOrder';

/** What is paid. */
export interface Bill {
  order_id: number;
  order_number: string;
  /** In fen, with the freight. */
  price: number;
  /** The product: its kind and id. */
  type?: number;
  shop_id?: number;
  /** The offer to groups that it is bought by, and the group to join; 0: none. */
  spell_id: number;
  group_id: number;
  /** In how many instalments. */
  nper?: number;
}

/** What leads to the cashier, and the number that the payment has in most places. */
interface Opening {
  response: string | object;
  payment_number?: string;
}

async function begin(method: PayTypeEnum, { order_number, nper = 0 }: Bill): Promise<Opening> {
  // WeChat's own browser refuses the address that others pay at.
  if (NativeAction.isWeiXin()) return { response: await PayApi.getWechatInlinePayUrl(order_number) };
  if (method === PayTypeEnum.Wechat) return PayApi.getAppWechatPayUrl(order_number);
  if (method === PayTypeEnum.Fpay) return PayApi.getAppfPayForm(order_number, nper, 0);
  return PayApi.getAppAliPayForm(order_number);
}

/** What the last payment of this order has bought that went through a cashier. */
async function askBegun({ order_id }: Bill) {
  const begun = await StorageHelper.get<RouteParams['payMiddle']>(StorageKeyConstant.BEGUN_PAYMENT);
  return begun?.order_id === order_id ? askPayment(begun) : undefined;
}

/** Pays one order, and leads on. */
export class PayHelper {
  private isHere = () => true;

  /** `paying`: knows whether the order is paid. */
  constructor(private readonly paying: SendOnce) {}

  async pay(method: PayTypeEnum, bill: Bill) {
    this.isHere = notePage();
    if (await this.hasPaid(askBegun(bill))) return;
    // A refusal is told; one that only warns lets the payment go on.
    if (bill.spell_id) await orRefusal(PayApi.checkSpell(bill.spell_id, bill.group_id));
    try {
      await (method === PayTypeEnum.Virtual ? this.payWithCoins(bill) : this.payAtCashier(method, bill));
    } catch (failure) {
      // It may have been paid in another window.
      if (!(failure instanceof Refusal && (await this.hasPaid(askPaidOrder(bill.order_id))))) throw failure;
    }
  }

  private async payAtCashier(method: PayTypeEnum, bill: Bill) {
    const { response, payment_number } = await begin(method, bill);
    if (!this.isHere()) return;
    const isWeChat = method === PayTypeEnum.Wechat;
    const waiting = { pay_type: isWeChat ? 'wx' : 'ali', payment_number, order_id: bill.order_id };
    // A phone may end the app while the cashier is open.
    StorageHelper.save(StorageKeyConstant.BEGUN_PAYMENT, waiting);
    if (isWeb()) return leaveForCashier(waiting, response);
    const request = typeof response === 'string' ? response : JSON.stringify(response);
    const cashier = isWeChat ? NativeAction.weChatPay(request) : NativeAction.aliPay(request);
    const leadOn = () => this.isHere() && globalRouter.replace('payMiddle', waiting);
    try {
      await Promise.race([cashier.then(leadOn), this.askOnReturn(bill, cashier)]);
    } catch (failure) {
      // A cashier names its failures itself, and may be wrong. Whoever presses again before this is answered asks anew.
      if (!(failure instanceof Declined || failure instanceof Stopped)) throw failure;
      this.askAfterCashier(bill);
    }
  }

  /** No cashier tells of those who come back from it by hand. Until it tells something, the school is asked each time. */
  private askOnReturn(bill: Bill, cashier: Promise<unknown>) {
    return new Promise<void>((resolve) => {
      const returns = AppState.addEventListener('change', (state) => {
        if (state !== 'active') return;
        if (this.isHere()) this.askAfterCashier(bill).then(() => resolve());
        else returns.remove();
      });
      const stop = () => returns.remove();
      cashier.then(stop, stop);
    });
  }

  private askAfterCashier(bill: Bill) {
    return this.hasPaid(askBegun(bill)).catch(warn('what came of the cashier is unknown'));
  }

  private async payWithCoins(bill: Bill) {
    const { integral } = await PayApi.getUCenterInfo();
    if (!this.isHere()) return;
    if (Number(integral) < bill.price) {
      showConfirm({
        title: '确定',
        message: `${globalStore.configStore.getIosPriceText()}不足,立即充值`,
        onConfirm: () => globalRouter.push('mygold'),
        onCancel: () => globalRouter.goBack(),
      });
      return;
    }
    await this.paying.send(() => PayApi.getAppVirtualPayUrl(bill.order_number));
    const { type = 0, shop_id = 0, order_id, spell_id } = bill;
    this.goOn({ shop_type: type, shop_id, group_id: await waitingGroup(order_id, spell_id) });
  }

  /** Leads on from what is paid. While the school cannot say so this fails, and no other attempt begins. */
  private async hasPaid(asking: Promise<PaidOrder | undefined>) {
    const paid = await asking.catch((failure) => {
      if (!(failure instanceof Refusal)) throw failure;
      return undefined;
    });
    if (paid) this.goOn(paid);
    return Boolean(paid);
  }

  private goOn(paid: PaidOrder) {
    if (this.isHere()) PayUtils.goOn(paid);
    else PayUtils.refreshPages();
  }
}
