import { Button, StyleSheet, Text } from '@common/ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';

interface PayBarProps {
  button: string;
  /** The press has arrived. */
  isBusy?: boolean;
  /** Why the button waits. */
  notice?: string;
  onPress(): void;
  /** What is left to pay. */
  children: ReactNode;
}

/** The foot of the pages where one orders and pays. */
export const PayBar = ({ button, isBusy, notice, onPress, children }: PayBarProps) => (
  <View style={styles.bar}>
    {notice ? <Text style={styles.notice}>{notice}</Text> : <View style={styles.price}>{children}</View>}
    <Button type="primary" isBusy={isBusy} style={styles.button} onPress={onPress}>
      {button}
    </Button>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    minHeight: 56,
    paddingVertical: 6,
    paddingHorizontal: 15,
    flexDirection: 'row',
    // A long price, or one in large letters, has a line of its own.
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: 12,
    backgroundColor: 'white',
    boxShadow: '0 -2px 6px rgba(0,0,0,0.06)',
  },
  notice: { flex: 1, fontSize: 14, color: globalColors.titleColor },
  price: { flexGrow: 1, flexDirection: 'row', alignItems: 'center' },
  button: { minWidth: 120 },
});
