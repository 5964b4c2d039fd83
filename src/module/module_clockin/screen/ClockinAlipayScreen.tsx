/*
 * Lets the user enter or change the account for bonuses. Loaded values fill the fields only while
 * both are empty, and typing then changes them one by one. Confirming checks the fields, saves,
 * has the pages that show the account load again and finally goes back.
 */
import { refreshPage } from '@common/event/refresh';
import { showFailure } from '@common/helper/failure/showFailure';
import { notePage } from '@common/helper/page/notePage';
import { SendOnce } from '@common/helper/send/SendOnce';
import type { ScreenProps } from '@common/navigation/routes';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { AlipayFields } from '@common/view/payout/AlipayFields';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ClockinApi } from '../api/ClockinApi';
import { ClockinRefreshKeys } from '../enum/ClockinEnums';
import { ClockinButton } from '../view/ClockinButton';

/** The account that bonuses are paid out to. */
export const ClockinAlipayScreen = observer((screen: ScreenProps<'clockinAlipay'>) => {
  // The empty text is what saveAccount takes for a new account. It is also falsy, so the tests of
  // id below tell a new account from a known one.
  const { id = '' } = globalRouter.getParams(screen);
  const [fields, setFields] = useState({ name: '', account: '' });
  // The initializer runs once, so one sender with its busy state and notice lasts as long as the
  // screen.
  const [saving] = useState(
    () =>
      new SendOnce({
        key: 'clockin_account',
        readRecords: async () => (await ClockinApi.getAccount()).map((known) => known.id),
        reload: () => refreshPage(ClockinRefreshKeys.Account, true),
      }),
  );
  const { name, account } = fields;
  const save = async () => {
    // Noted before the request, because the user may leave while it runs, and going back would
    // then close some other page.
    const isHere = notePage();
    const send = () => ClockinApi.saveAccount(id, name, account);
    // Only a new account goes through the sender's own send. A repeated change names the same id
    // and carries the same values, while a repeated creation has no id to be recognised by.
    await (id ? send() : saving.send(send));
    // Reached only after a successful save, and also when the user has already left, since other
    // pages may show the old account.
    refreshPage(ClockinRefreshKeys.Account, true);
    if (isHere()) globalRouter.goBack();
  };
  // Stops at the first empty field, so one toast shows at a time. A failed save ends in
  // showFailure, and the page stays open with what was typed.
  const confirm = () => {
    if (!name) return showToast('请输入姓名');
    if (!account) return showToast('请输入支付宝账号');
    return saving.run(save).catch(showFailure);
  };
  return wrapWithBottomSafe(
    <>
      <HeaderView title="绑定支付宝账号" />
      <LoadDataContainerView
        onFetch={async () => (id ? (await ClockinApi.getAccount())[0] : undefined)}
        // A login on the way loads again, and must not undo what was typed.
        onLoadSuccess={(known) => known && setFields((typed) => (typed.name || typed.account ? typed : known))}
      >
        <AlipayFields
          name={name}
          account={account}
          picture={globalImages.module_clockin_alipay}
          onChange={(change) => setFields((typed) => ({ ...typed, ...change }))}
        />
        <ClockinButton title={saving.notice ?? 'confirm'.itn()} isBusy={saving.isRunning} onPress={confirm} />
      </LoadDataContainerView>
    </>,
  );
});
