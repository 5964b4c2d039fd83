import type { SmsProof } from '@common/bean/commonBeans';
import { refreshPage } from '@common/event/refresh';
import { notePage } from '@common/helper/notePage';
import { Once } from '@common/helper/Once';
import { showPayoutFailure } from '@common/view/payout/showPayoutFailure';
import { action, observable } from 'mobx';
import { ClockinApi } from '../api/ClockinApi';
import { ClockinRefreshKeys } from '../enum/ClockinEnums';

/** Pays bonuses out. Amounts are in yuan. */
export class ClockinWithdrawStore {
  /** Of the account that the money goes to. */
  @observable accessor id: number | '' = '';
  @observable accessor account = '';
  @observable accessor total = 0;
  /** As it was typed. */
  @observable accessor drawal_price = '';
  private readonly sending = new Once();

  @action setBean({ reward_balance, id, account }: Awaited<ReturnType<typeof ClockinApi.getWithdrawAndAccount>>) {
    this.total = reward_balance;
    this.id = id;
    this.account = account;
  }

  setPrice(text: string) {
    this.drawal_price = text;
  }

  /** What the user has to mend first. */
  get problem() {
    const { id, drawal_price, total } = this;
    if (!id) return '请先添加支付宝账号';
    if (!drawal_price) return '请输入提现金额';
    return Number(drawal_price) > total ? `提现金额不得大于${total}` : undefined;
  }

  /** `close`: takes the sheet away that asked for the code. */
  withdraw({ code }: SmsProof, close: () => void) {
    const isHere = notePage();
    const reload = () => refreshPage(ClockinRefreshKeys.Progress, true);
    const send = async () => {
      const reply = await ClockinApi.submitWithdraw(Number(this.id), this.drawal_price, code);
      if (Number(reply) !== 1) return showToast('提现失败');
      close();
      showToast('提现成功');
      reload();
      if (isHere()) globalRouter.goBack();
    };
    return this.sending.run(send).catch((failure) => showPayoutFailure(failure, reload));
  }
}
