/*
 * Collects a name and an account and adds them as a payout account once the user has proved
 * himself by a code. The button runs `confirm`, which checks the fields and opens the prompt; its
 * proof goes to `add`, which sends everything through one SendOnce. After success the prompt
 * closes, the screen goes back and the list of accounts is refreshed.
 */
import type { SmsProof } from '@common/bean/commonBeans';
import { DistributeApi } from '@common/distribute/DistributeApi';
import { showFailure } from '@common/helper/failure/showFailure';
import { listOf } from '@common/helper/load/listOf';
import { notePage } from '@common/helper/page/notePage';
import { SendOnce } from '@common/helper/send/SendOnce';
import { FooterButton } from '@common/view/bar/FooterButton';
import { HeaderView } from '@common/view/header/HeaderView';
import { AlipayFields } from '@common/view/payout/AlipayFields';
import { useState } from 'react';
import { refreshAccounts } from '../store/DistributePayChooseStore';
import { askForCode } from '../view/askForCode';

/** Adds an account that the user can withdraw to. */
export function DistributeAlipayScreen() {
  const [fields, setFields] = useState({ name: '', account: '' });
  // Made in the state's initializer, so all renders share one SendOnce; one per render would lose
  // what it keeps between attempts.
  const [adding] = useState(
    () =>
      new SendOnce({
        key: 'payout_account',
        readRecords: async () => listOf(await DistributeApi.getWithdrawAccountList()).map(({ id }) => id),
        reload: refreshAccounts,
      }),
  );
  const { name, account } = fields;
  const add = async (proof: SmsProof, close: () => void) => {
    // Noted before the request, because the user may leave while it runs: going back would then
    // close some other page.
    const isHere = notePage();
    // Name and account are those of the render in which the user confirmed, so they are the values
    // that passed the check there.
    const added = { ...proof, incarnate_name: name, incarnate_account: account };
    await adding.send(() => DistributeApi.addWithdrawAccount(added));
    showToast('添加成功');
    close();
    if (isHere()) globalRouter.goBack();
    refreshAccounts();
  };
  // An empty field ends here with a toast, before any code is asked for. If the send fails, `add`
  // stops at its await: no success toast, no closing, no going back.
  const confirm = () => {
    if (!name || !account) return showToast('请填写完整');
    askForCode((proof, close) => adding.run(() => add(proof, close)).catch(showFailure));
  };
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'alipayAccount'.itn()} />
      <AlipayFields
        picture={globalImages.module_distribute_tag_alipay}
        name={name}
        account={account}
        onChange={(change) => setFields((typed) => ({ ...typed, ...change }))}
      />
      <FooterButton title={'confirm'.itn()} onSubmit={confirm} />
    </>,
  );
}
