/*
 * Draws the fixed bar with the customer service button at the left and the caller's buttons in the
 * rest of the width. The service button needs both the caller's consent and the configuration's;
 * `observer` redraws the bar when observable configuration read here changes.
 */
import { StyleSheet } from '@common/ui';
import { SplitLine } from '@common/view/bar/SplitLine';
import { CustomerServiceButton } from '@common/view/service/CustomerServiceButton';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';

interface BottomBuyActionProps {
  /** Leads to the customer service. `NormalBottomAction` does so itself. */
  isNeedCustomer?: boolean;
  children: ReactNode;
}

/** The bar at the foot of a product's page. */
export const BottomBuyAction = observer(({ isNeedCustomer = true, children }: BottomBuyActionProps) => (
  <View style={styles.bar}>
    <SplitLine style={styles.line} />
    {isNeedCustomer && globalStore.configStore.isShowCustomService() && (
      <CustomerServiceButton style={styles.service} />
    )}
    <View style={styles.buttons}>{children}</View>
  </View>
));

/**
 * The line is positioned absolutely, so it lies along the top edge and takes no room in the row.
 */
const styles = StyleSheet.create({
  bar: { height: 56, flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  line: { position: 'absolute', top: 0, left: 0, right: 0 },
  service: { marginLeft: 15 },
  buttons: { flex: 1, paddingHorizontal: 15 },
});
