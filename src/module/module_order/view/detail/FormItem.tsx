/*
 * Lays out a label, a selectable value and optional further content in one row, for the cards of
 * orders and refunds.
 */
import { StyleSheet, Text } from '@common/ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { OrderStyle } from './OrderStyle';

interface FormItemProps {
  label: string;
  /**
   * May be empty: the text still takes up the free width and so pushes the children to the right
   * edge.
   */
  value: string;
  /** Stands beside the value. */
  children?: ReactNode;
}

export const FormItem = ({ label, value, children }: FormItemProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text selectable style={[OrderStyle.text, styles.value]}>
      {value}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  label: { marginRight: 12, fontSize: 14, lineHeight: 20, color: globalColors.supportColor },
  value: { flex: 1, textAlign: 'right' },
});
