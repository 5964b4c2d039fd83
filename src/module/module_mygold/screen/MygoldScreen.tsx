/*
 * Shows the balance that `MygoldStore` holds, with a way to its entries in the header and a button
 * to the host's own page for buying. The button waits for no result: a changed balance arrives
 * through the store, which asks for it again when iOS reports a purchase.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { NATIVE_PATH } from '@common/host/constants';
import { NativeAction } from '@common/host/NativeAction';
import { Button, StyleSheet, Text, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { MygoldStore } from '../store/MygoldStore';

/** The user's gold coins, and the way to buy more. */
export const MygoldScreen = observer(() => {
  // Read while drawing, inside `observer`, so a new balance redraws the page. It is finished text
  // such as '123.45' and must not be divided by 100 again.
  const { integral } = usePageStore(() => new MygoldStore());
  const details = (
    <Touchable hitSlop={10} style={styles.details} onPress={() => globalRouter.push('goldDetail')}>
      <Text style={globalStyles.titleText}>明细</Text>
    </Touchable>
  );
  return wrapWithSafe(
    <>
      <HeaderView title="我的金币" rightView={details} />
      <View style={styles.card}>
        <Text style={globalStyles.normalText}>总金额</Text>
        <Text style={styles.balance}>{integral}</Text>
        <Button
          type="primary"
          style={styles.button}
          onPress={() => NativeAction.toNativePage(NATIVE_PATH.GOLD_PATH, {})}
        >
          立即充值
        </Button>
      </View>
    </>,
  );
});

const styles = StyleSheet.create({
  details: { marginRight: 15 },
  card: { margin: 15, paddingVertical: 30, alignItems: 'center', borderRadius: 10, backgroundColor: 'white' },
  balance: { marginVertical: 16, fontSize: 36, fontWeight: 'bold', color: globalColors.titleColor },
  button: { width: 180 },
});
