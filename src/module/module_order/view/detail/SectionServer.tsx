/*
 * Draws a card with a button that opens the choice of customer service, handing over where the
 * user came from and the order's id. The Chinese keys are part of what is handed over, so renaming
 * one changes what the helper receives.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { CustomerServiceHelper } from '@common/view/service/CustomerServiceHelper';
import { View } from 'react-native';
import { OrderStyle } from './OrderStyle';

/** Leads to somebody who helps with the order. */
export const SectionServer = ({ orderId }: { orderId: number }) => (
  <View style={[OrderStyle.card, styles.row]}>
    <Text style={OrderStyle.title}>遇到问题？</Text>
    <Touchable
      style={styles.button}
      onPress={() => CustomerServiceHelper.choose({ 访问入口: '订单详情', 订单编号: orderId })}
    >
      <Picture source={globalImages.module_common_server} style={styles.icon} />
      <Text style={styles.text}>售后服务咨询</Text>
    </Touchable>
  </View>
);

/**
 * The radius of 16 is half the height of 32, which rounds the button's ends; change both together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: {
    height: 32,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: '#CCCCCC',
    flexDirection: 'row',
    alignItems: 'center',
  },
  icon: { width: 18, height: 18, marginRight: 6 },
  text: { fontSize: 13, color: globalColors.contentColor },
});
