/*
 * Takes an amount of commission and sends it to the user's payout account. The page store loads
 * the balance and the account, caps the typed amount and names whatever prevents a withdrawal; the
 * screen shows this and passes input on. A press on the footer button goes through that check,
 * then through the sheet for a code, and only then to the store's withdraw. Other stores fire
 * DistributePaymentRefresh when the account or the balance may have changed, so that the data is
 * fetched again.
 */
import { DistributePaymentRefresh } from '@common/event/eventNames';
import { usePageStore } from '@common/helper/page/usePageStore';
import { Picture, StyleSheet, Text } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { SettingItem } from '@common/view/bar/SettingItem';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { AmountInput } from '@common/view/payout/AmountInput';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { DistributePaymentStore } from '../store/DistributePaymentStore';
import { askForCode } from '../view/askForCode';

/** Asks how much the user wants to withdraw, and where to. */
export const DistributePaymentScreen = observer(() => {
  const store = usePageStore(() => new DistributePaymentStore());
  const { accountInfo, balance, info, sending } = store;
  // The problem is read at the moment of the press, and while there is one no code is asked for.
  // The sheet closes without waiting for the answer, because progress shows on the footer button
  // through sending.
  const confirm = () => {
    if (store.problem) return showToast(store.problem);
    askForCode((proof, close) => {
      store.withdraw(proof);
      close();
    });
  };
  // The comparison yields a boolean. A bare id of 0 would be rendered as text outside a Text,
  // which React Native refuses.
  const account = (
    <View style={globalStyles.rowItemCenter}>
      {accountInfo.id > 0 && <Picture source={globalImages.module_distribute_ic_choose_alipay} style={styles.sign} />}
      <Text style={globalStyles.normalText}>{store.curAccountDesc}</Text>
    </View>
  );
  // The balance is already in yuan while min_incarnate is in fen: an income of 12345 and a minimum
  // of 100 read 123.45 and 1.00.
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'distributeWithdraw'.itn()} />
      <LoadDataContainerView refreshKeys={DistributePaymentRefresh} onFetch={() => store.requestData()}>
        <ScrollView style={globalStyles.flex} keyboardShouldPersistTaps="handled">
          <SettingItem
            title="提现至"
            rightView={account}
            rightIcon={globalImages.module_distribute_ic_right_arrow_goods}
            onPress={() => globalRouter.push('distributePayChoose')}
          />
          <AmountInput
            unit="￥"
            keyboardType="decimal-pad"
            value={store.price}
            onChange={(text) => store.setPrice(text)}
            onAll={() => store.takeAll()}
          >
            <View style={globalStyles.rowItemCenter}>
              <Picture source={globalImages.module_distribute_ic_info} style={styles.info} />
              <Text style={globalStyles.supportText}>
                可提现金额{balance.toFixed(2)}元，最低提现额度为{(info.min_incarnate / 100).toFixed(2)}元
              </Text>
            </View>
          </AmountInput>
        </ScrollView>
        <FooterButton
          title={sending.notice ?? 'distributeWithdraw'.itn()}
          isBusy={sending.isRunning}
          onSubmit={confirm}
        />
      </LoadDataContainerView>
    </>,
  );
});

const styles = StyleSheet.create({
  sign: { width: 22, height: 22, marginRight: 8 },
  info: { width: 14, height: 14, marginRight: 5 },
});
