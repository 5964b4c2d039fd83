/*
 * Draws the fixed code +86 with a thin grey upright line at its right; `MobileInput` uses it as
 * the left view of its input.
 */
import { globalColors } from '@common/style/colors';
import { StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';

/** Stands before a mobile number. */
export const MobileArea = () => (
  <View style={styles.row}>
    <Text style={styles.code}>+86</Text>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  code: { fontSize: 15, color: globalColors.titleColor },
  line: { width: 1, height: 13, marginLeft: 11, marginRight: 9, backgroundColor: '#ccc' },
});
