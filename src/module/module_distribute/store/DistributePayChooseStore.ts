import type { SmsProof } from '@common/bean/commonBeans';
import { DistributeApi } from '@common/distribute/DistributeApi';
import { DistributeWithdrawAccountItemBean as Account } from '@common/distribute/distributeBeans';
import { DistributePayChooseRefresh, DistributePaymentRefresh } from '@common/event/eventNames';
import { refreshPage } from '@common/event/refresh';
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecords } from '@common/helper/load/mapRecord';
import { Once } from '@common/helper/send/Once';
import { observableRef } from 'mobx';
import { payoutAccount } from './payoutAccounts';

/** The accounts that the user can withdraw to. */
export class DistributePayChooseStore {
  @observableRef accessor accountList: Account[] = [];
  private readonly sending = new Once();

  get checkedId() {
    return payoutAccount(this.accountList)?.id;
  }

  /** Of each account the page knows no more than it shows. */
  setAccountList(reply: unknown) {
    this.accountList = mapRecords(Account, reply).map((account) => ({
      ...account,
      incarnate_account: account.incarnate_account.slice(-4),
    }));
  }

  choose(id: number) {
    globalStore.distributeStore.alipayId = id;
    globalRouter.goBack();
    refreshPage(DistributePaymentRefresh, true);
  }

  setDefault(id: number) {
    return this.change(() => DistributeApi.setDefaultWithdrawAccount(id));
  }

  remove(id: number, proof: SmsProof) {
    return this.change(() => DistributeApi.deleteWithdrawAccount(id, proof));
  }

  private change(send: () => Promise<unknown>) {
    // Also after a failure: without an answer it may have been done.
    return this.sending.run(() => send().finally(refreshAccounts)).catch(showFailure);
  }
}

/** The list shows its accounts anew, and the withdrawal below it where the money goes now. */
export function refreshAccounts() {
  refreshPage(DistributePayChooseRefresh, true);
  refreshPage(DistributePaymentRefresh, true);
}
