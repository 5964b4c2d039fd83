import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { Latest } from '@common/helper/load/Latest';
import { isIOS } from '@common/style/device';
import { observable } from 'mobx';
import { MygoldApi } from '../api/MygoldApi';

export class MygoldStore {
  /** How many coins the user has, with two decimals. */
  @observable accessor integral = '0';
  private readonly balances = new Latest();
  /** Only iOS tells when coins were bought. */
  private readonly purchases =
    isIOS() && EventListenerHelper.addNativeEventListener('goldStatusChange', () => this.getBalance());

  constructor() {
    this.getBalance();
  }

  /** `amount`: in hundredths of a coin. */
  setIntegral(amount: number) {
    this.integral = (amount / 100).toFixed(2);
  }

  getBalance() {
    return this.balances.run(MygoldApi.getBalance, (reply) => this.setIntegral(Number(reply?.integral) || 0));
  }

  renew() {
    this.getBalance();
  }

  dispose() {
    this.balances.drop();
    if (this.purchases) this.purchases.remove();
  }
}
