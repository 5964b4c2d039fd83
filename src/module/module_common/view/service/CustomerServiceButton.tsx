/*
 * Draws an icon above a label and opens the outside chat on a press. It passes no visit, so the
 * chat gets the general place of entry, `普通页面进入`. It does not look at the configuration itself,
 * and a `style` from the page overrides its own.
 */
import { itnFormat } from '@common/i18n/translations';
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { CustomerServiceHelper } from './CustomerServiceHelper';

/** For pages of a school that has a customer service: ask `isShowCustomService` of the configuration. */
export const CustomerServiceButton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Touchable style={[styles.button, style]} onPress={() => CustomerServiceHelper.open()}>
    <Picture source={globalImages.module_common_ic_concat} style={styles.icon} />
    <Text style={styles.text}>{itnFormat('customerService')}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  icon: { width: 23, height: 23 },
  text: { fontSize: 12, color: globalColors.contentColor },
});
