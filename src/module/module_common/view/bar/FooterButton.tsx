import { Button, StyleSheet } from '@common/ui';
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface FooterButtonProps {
  title?: string;
  onSubmit?(): void;
  /** What the last press has sent is on its way. */
  isBusy?: boolean;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  btnProps?: Omit<ComponentProps<typeof Button>, 'type' | 'style' | 'onPress' | 'children'>;
  /** Stands in place of the button. */
  children?: ReactNode;
}

/** The bar at the bottom of a page, with what the page is there for. */
export const FooterButton = ({
  title,
  onSubmit,
  isBusy,
  style,
  buttonStyle,
  btnProps,
  children,
}: FooterButtonProps) => (
  <View style={[styles.bar, style]}>
    {children ?? (
      <Button {...btnProps} type="primary" isBusy={isBusy} style={[styles.button, buttonStyle]} onPress={onSubmit}>
        {title}
      </Button>
    )}
  </View>
);

const styles = StyleSheet.create({
  bar: { height: 56, justifyContent: 'center', backgroundColor: 'white', boxShadow: '0 -2px 6px rgba(0,0,0,0.06)' },
  button: { height: 44, borderRadius: 22, marginHorizontal: 16 },
});
