/*
 * Draws a waiting picture above two buttons and leaves the decisions to a `PayMiddleStore`. One
 * button calls `payOtherwise`, the other `getOrder`, and the latter looks busy while the store's
 * `leaving` runs. The component is an observer, so it is drawn again when that changes.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { Button, Picture, StyleSheet, Text } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { PayMiddleStore } from '../store/PayMiddleStore';

/** Shows that a payment is looked for, with two ways out for those who know better. */
export const PayMiddleScreen = observer((screen: ScreenProps<'payMiddle'>) => {
  // The store takes the whole `screen`, as the payment and its order are known only from the
  // route's parameters.
  const store = usePageStore(() => new PayMiddleStore(screen));
  return wrapWithBottomSafe(
    <View style={styles.page}>
      <View style={styles.waiting}>
        <Picture source={globalImages.module_group_loading} style={styles.picture} />
        <Text style={styles.text}>正在确认支付结果</Text>
      </View>
      <View style={styles.buttons}>
        <Button style={styles.button} onPress={() => store.payOtherwise()}>
          其他方式支付
        </Button>
        <Button type="primary" isBusy={store.leaving.isRunning} style={styles.button} onPress={() => store.getOrder()}>
          已完成支付
        </Button>
      </View>
    </View>,
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  waiting: { height: '60%', justifyContent: 'center', alignItems: 'center' },
  picture: { width: 100, height: 100 },
  text: { marginTop: 20, fontSize: 15, color: globalColors.titleColor },
  buttons: { flexDirection: 'row', justifyContent: 'center', columnGap: 20 },
  button: { width: 135 },
});
