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
    {notice ? <Text style={styles.notice}>{notice}</Text> : children}
    <Button type="primary" isBusy={isBusy} style={styles.button} onPress={onPress}>
      {button}
    </Button>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    height: 56,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: 'white',
    boxShadow: '0 -2px 6px rgba(0,0,0,0.06)',
  },
  notice: { flex: 1, fontSize: 14, color: globalColors.titleColor },
  button: { width: 120, marginLeft: 12 },
});
