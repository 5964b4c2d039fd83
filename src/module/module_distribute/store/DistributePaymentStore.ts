/*
 * Holds the balance, the receiving account and the typed amount of a withdrawal, and sends it.
 * requestData fills the first two, setPrice caps the third, and withdraw relies on its caller
 * having found no problem, as it checks nothing itself. SendOnce gets the means to read past
 * withdrawals back, so that one whose answer was lost can be recognised. Replies and records count
 * in fen, the typed text and the request in yuan.
 */
import type { SmsProof } from '@common/bean/commonBeans';
import { DistributeApi } from '@common/distribute/DistributeApi';
import { DistributeWithdrawAccountItemBean, DistributeWithdrawBean } from '@common/distribute/distributeBeans';
import { DistributePaymentRefresh } from '@common/event/eventNames';
import { refreshPage } from '@common/event/refresh';
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecord } from '@common/helper/load/mapRecord';
import { notePage } from '@common/helper/page/notePage';
import { SendOnce } from '@common/helper/send/SendOnce';
import { bothEnds } from '@common/network/pages';
import { today } from '@common/view/calendar/days';
import { observable, observableRef } from 'mobx';
import { accountName, payoutAccount } from './payoutAccounts';

/** Withdraws what the user earned. */
export class DistributePaymentStore {
  @observableRef accessor info = new DistributeWithdrawBean();
  @observableRef accessor accountInfo = new DistributeWithdrawAccountItemBean();
  /** To withdraw, in yuan. */
  @observable accessor price = '';
  readonly sending = new SendOnce({
    key: 'commission',
    // Each record becomes a text such as "1800000000 2000", and isRecordOf compares its end. The
    // space belongs to the comparison: without it 2000 would also match 12000.
    async readRecords() {
      // The answer may be missed in one year and looked for in the next.
      const year = Number(today().slice(0, 4));
      const years = [year - 1, year].map((start) => bothEnds((page) => DistributeApi.getWithdrawList(start, page)));
      return (await Promise.all(years)).flat().map(({ created_at, amount }) => `${created_at} ${amount}`);
    },
    // Another device may have withdrawn something else.
    isRecordOf: async (withdrawal, amount) => String(withdrawal).endsWith(` ${amount}`),
    reload: () => refreshPage(DistributePaymentRefresh, true),
  });

  async requestData() {
    const [info, accounts] = await Promise.all([
      DistributeApi.getWithdrawData(),
      DistributeApi.getWithdrawAccountList(),
    ]);
    // Both replies are in before either field changes. Without a usable account an empty bean
    // takes its place, whose missing id makes problem ask for one.
    this.info = mapRecord(DistributeWithdrawBean, info);
    this.accountInfo = payoutAccount(accounts) ?? new DistributeWithdrawAccountItemBean();
  }

  /** In yuan. */
  get balance() {
    return this.info.incarnate_income / 100;
  }

  get curAccountDesc() {
    return this.accountInfo.incarnate_account ? accountName(this.accountInfo) : '请绑定账号';
  }

  setPrice(text: string) {
    // With a balance of 123.45 a typed 500 becomes "123.45". Text that is no number compares as
    // false and stays as typed.
    this.price = Number(text) > this.balance ? String(this.balance) : text;
  }

  takeAll() {
    // With a balance of 0 the field keeps its text.
    if (this.balance) this.setPrice(String(this.balance));
  }

  /** The same in fen. */
  private get amount() {
    // Rounding is needed because 100 * 1.15 gives 114.99999999999999 in floating point.
    return Math.round(100 * Number(this.price));
  }

  /** What keeps the user from withdrawing. */
  get problem() {
    const { min_incarnate, incarnate_date } = this.info;
    if (Number(today().slice(-2)) < incarnate_date) return `每月${incarnate_date}号之后可进行提现`;
    if (!this.price) return '请输入提现金额';
    if (this.amount < min_incarnate) return '提取金额低于最低额度限制';
    // The negation catches NaN, for which both comparisons are false: "abc" passes the line above
    // and stops here.
    if (!(this.amount > 0)) return '提现金额须大于0';
    return this.accountInfo.id ? undefined : '请绑定提现账户';
  }

  withdraw(proof: SmsProof) {
    // Noted before sending, so that an answer that comes after the user has left does not close
    // another page.
    const isHere = notePage();
    const send = async () => {
      const { price: amount, accountInfo } = this;
      const withdrawal = { ...proof, amount, incarnate_account_id: accountInfo.id };
      // The request carries the amount as yuan text, while SendOnce gets it in fen to compare with
      // the records. If this throws, neither the toast nor the way back happens.
      await this.sending.send(() => DistributeApi.withdraw(withdrawal), this.amount);
      showToast('提现成功');
      if (isHere()) globalRouter.goBack();
    };
    return this.sending.run(send).catch(showFailure);
  }
}
