/*
 * Lists the ways to pay as radio rows and marks the one that `store.radio` holds. A press goes to
 * `store.choosePayType`; the rows keep no state of their own, so the check mark moves once the
 * observed store has changed. Where the store takes coins only, a single fixed row replaces the
 * list.
 */
import { NativeAction } from '@common/host/NativeAction';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { type ImageSourcePropType, View } from 'react-native';
import { PayTypeEnum } from '../enum/PayTypeEnum';
import type { PayStore } from '../store/PayStore';
import { InstalmentPlans } from './InstalmentPlans';

const { Wechat, Ali, Fpay } = PayTypeEnum;

interface PayMethodProps {
  name: string;
  icon?: ImageSourcePropType;
  isChosen: boolean;
  /**
   * Left out for the coins row, which is the only choice there and has nothing to switch to.
   */
  onPress?(): void;
}

const PayMethod = ({ name, icon, isChosen, onPress }: PayMethodProps) => (
  <Touchable accessibilityRole="radio" aria-checked={isChosen} style={styles.method} onPress={onPress}>
    {icon && <Picture source={icon} style={styles.icon} />}
    <Text style={styles.name}>{name}</Text>
    <Picture
      source={isChosen ? globalImages.module_pay_pay_check : globalImages.module_pay_pay_no_check}
      style={styles.check}
    />
  </Touchable>
);

/** The ways to pay that the school offers, as far as they work here. */
export const PayMethods = observer(({ store }: { store: PayStore }) => {
  const { wxPay, aliPay } = store.payConfig;
  // Leaves before any of the methods below is considered, so neither the school's settings nor the
  // instalment plans count here.
  if (store.isCoinsOnly) return <PayMethod isChosen name={`${globalStore.configStore.getIosPriceText()}支付`} />;
  // The flag goes through `Number` because a text "0" would be truthy by itself; a missing config
  // gives NaN, which counts as not offered. Inside WeChat the answer is no, whatever the school
  // has set.
  const hasAlipay = Boolean(Number(aliPay?.is_available)) && !NativeAction.isWeiXin();
  // The order here is the order on the screen. Both Alipay entries hang on the same flag, so they
  // come and go together.
  const methods = [
    { type: Wechat, name: '微信支付', icon: globalImages.module_pay_pay_wx, isOffered: Number(wxPay?.is_available) },
    { type: Ali, name: '支付宝支付', icon: globalImages.module_pay_pay_zhifubao, isOffered: hasAlipay },
    { type: Fpay, name: '花呗分期', icon: globalImages.module_pay_fpay, isOffered: hasAlipay },
  ];
  return (
    <View accessibilityRole="radiogroup">
      {methods
        .filter(({ isOffered }) => isOffered)
        .map(({ type, name, icon }) => (
          <PayMethod
            key={type}
            {...{ name, icon }}
            isChosen={store.radio === type}
            onPress={() => store.choosePayType(type)}
          />
        ))}
      {store.radio === Fpay && <InstalmentPlans store={store} />}
    </View>
  );
});

const styles = StyleSheet.create({
  method: { height: 56, paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  icon: { width: 26, height: 26, marginRight: 12 },
  name: { flex: 1, fontSize: 15, color: globalColors.titleColor },
  check: { width: 18, height: 18 },
});
