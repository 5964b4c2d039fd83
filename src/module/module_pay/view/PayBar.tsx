import { Button, StyleSheet } from '@common/ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';

interface PayBarProps {
  button: string;
  /** The press has arrived. */
  isBusy?: boolean;
  onPress(): void;
  /** What is left to pay. */
  children: ReactNode;
}

/** The foot of the pages where one orders and pays. */
export const PayBar = ({ button, isBusy, onPress, children }: PayBarProps) => (
  <View style={styles.bar}>
    {children}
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
  button: { width: 120, marginLeft: 12 },
});
