/*
 * Lets the user pick an account, type an amount and confirm it with a code sent by SMS. The store
 * holds the loaded balance and account as well as the typed text, and the observer redraws the
 * page when they change. Pressing the button checks the input first, then opens the code sheet,
 * whose proof goes to store.withdraw. That call closes the sheet and leaves the page once the
 * payout is through.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { StyleSheet, Text } from '@common/ui';
import { SettingItem } from '@common/view/bar/SettingItem';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { AmountInput } from '@common/view/payout/AmountInput';
import { SmsSheet } from '@common/view/payout/SmsSheet';
import { PriceView } from '@common/view/price/PriceView';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { ClockinApi } from '../api/ClockinApi';
import { ClockinRefreshKeys } from '../enum/ClockinEnums';
import { ClockinWithdrawStore } from '../store/ClockinWithdrawStore';
import { ClockinButton } from '../view/ClockinButton';

/** Asks how much of the bonuses goes to which account. */
export const ClockinWithdrawScreen = observer(() => {
  const store = usePageStore(() => new ClockinWithdrawStore());
  const { id, account, total, drawal_price, sending } = store;
  const confirm = () => {
    // The button is not disabled for bad input; the first problem found is shown instead, and no
    // code sheet opens until there is none.
    if (store.problem) return showToast(store.problem);
    // `close` is wrapped in an arrow function because it is assigned only when showBottomModal
    // returns. Passing it directly while the sheet element is being built would read the constant
    // too early and throw.
    const close = showBottomModal(<SmsSheet type="cashOut" onOk={(proof) => store.withdraw(proof, () => close())} />, {
      isListenerKeybord: true,
    });
  };
  // A refresh of either key loads account and balance again but leaves the typed amount alone,
  // since setBean does not touch it. The total is in yuan and PriceView takes fen, hence 100 *
  // total: 12.5 becomes 1250.
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'clockinWithdraw'.itn()} />
      <LoadDataContainerView
        refreshKeys={[ClockinRefreshKeys.Account, ClockinRefreshKeys.Progress]}
        onFetch={ClockinApi.getWithdrawAndAccount}
        onLoadSuccess={(reply) => store.setBean(reply)}
      >
        <ScrollView keyboardShouldPersistTaps="handled">
          <SettingItem
            title="提现至"
            rightText={account || '请绑定支付宝账号'}
            rightTextStyle={account ? globalStyles.titleText : undefined}
            onPress={() => globalRouter.push('clockinAlipay', { id: id || undefined })}
          />
          <AmountInput
            value={drawal_price}
            placeholder="请输入提现金额"
            onChange={(text) => store.setPrice(text)}
            onAll={() => store.setPrice(String(total))}
          >
            <View style={globalStyles.rowItemCenter}>
              <Text style={styles.rest}>待提现金额：</Text>
              <PriceView price={100 * total} isNeedShowFree={false} fontSize={14} />
            </View>
          </AmountInput>
        </ScrollView>
        <ClockinButton title={sending.notice ?? 'clockinWithdraw'.itn()} isBusy={sending.isRunning} onPress={confirm} />
      </LoadDataContainerView>
    </>,
  );
});

const styles = StyleSheet.create({ rest: { fontSize: 13, color: globalColors.supportColor } });
