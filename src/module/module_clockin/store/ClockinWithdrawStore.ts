/*
 * Keeps the withdraw form and sends the payout. Loading fills in balance and account, the page
 * writes the amount as text, and `problem` has to be empty before withdraw is called, which does
 * not check again. SendOnce gets the paid records and the amount in fen, so that a payout whose
 * answer was lost can be recognised.
 */
import type { SmsProof } from '@common/bean/commonBeans';
import { YesOrNoEnum } from '@common/enum/CommonEnums';
import { refreshPage } from '@common/event/refresh';
import { showFailure } from '@common/helper/failure/showFailure';
import { listOf } from '@common/helper/load/listOf';
import { notePage } from '@common/helper/page/notePage';
import { SendOnce } from '@common/helper/send/SendOnce';
import { action, observable } from 'mobx';
import { ClockinApi } from '../api/ClockinApi';
import { ClockinRefreshKeys } from '../enum/ClockinEnums';

const reload = () => refreshPage(ClockinRefreshKeys.Progress, true);

/** Pays bonuses out. Amounts are in yuan. */
export class ClockinWithdrawStore {
  /** Of the account that the money goes to. */
  @observable accessor id: number | '' = '';
  @observable accessor account = '';
  @observable accessor total = 0;
  /**
   * Kept as typed and sent as text; only the checks turn it into a number.
   */
  @observable accessor drawal_price = '';
  readonly sending = new SendOnce({
    key: 'bonus',
    async readRecords() {
      const { info } = await ClockinApi.getWithdraw();
      const paid = listOf(info).filter(({ drawal_type }) => drawal_type !== YesOrNoEnum.NO);
      // The id keeps two payouts of the same amount apart. The space matters to isRecordOf: "1
      // 1250" ends with " 1250" but not with " 250".
      return paid.map(({ id, drawal_price }) => `${id} ${drawal_price}`);
    },
    // Another device may have withdrawn something else.
    isRecordOf: async (withdrawal, amount) => String(withdrawal).endsWith(` ${amount}`),
    reload,
  });

  @action setBean({ reward_balance, id, account }: Awaited<ReturnType<typeof ClockinApi.getWithdrawAndAccount>>) {
    this.total = reward_balance;
    this.id = id;
    this.account = account;
  }

  setPrice(text: string) {
    this.drawal_price = text;
  }

  private get fen() {
    // Rounding removes floating point remains: 100 * 1.1 is 110.00000000000001, which would never
    // match a record of 110.
    return Math.round(100 * Number(this.drawal_price));
  }

  /** What the user has to mend first. */
  get problem() {
    // The order matters, as only the first problem is shown. `!(fen > 0)` also catches text that
    // is no number, because NaN fails every comparison.
    const { id, drawal_price, total } = this;
    if (!id) return '请先添加支付宝账号';
    if (!drawal_price) return '请输入提现金额';
    if (!(this.fen > 0)) return '提现金额须大于0';
    return Number(drawal_price) > total ? `提现金额不得大于${total}` : undefined;
  }

  /** `close`: takes the sheet away that asked for the code. */
  withdraw({ code }: SmsProof, close: () => void) {
    const isHere = notePage();
    const send = async () => {
      const isPaid = await this.sending.send(
        async () => Number(await ClockinApi.submitWithdraw(Number(this.id), this.drawal_price, code)) === 1,
        this.fen,
      );
      // On a refusal the sheet stays open and the amount is kept, so another code can be tried.
      if (isPaid === false) return showToast('提现失败');
      close();
      showToast('提现成功');
      reload();
      if (isHere()) globalRouter.goBack();
    };
    return this.sending.run(send).catch(showFailure);
  }
}
