import { useStatusBarHeight } from '@common/navigation/useStatusBarHeight';
import { SafeAreaBottomView } from '@common/navigation/WrapWithSafe';
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import type { ReactNode } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Button } from './Button';
import { Picture } from './Picture';
import { Text } from './Text';
import { Touchable } from './Touchable';

interface BottomSheetProps {
  title?: string;
  /** At the sides of the title: words to cancel and to confirm, as a picker has them. */
  left?: ReactNode;
  right?: ReactNode;
  /** Puts a cross at the right. */
  onClose?(): void;
  /** A list in it scrolls: the sheet never covers the whole screen. */
  children?: ReactNode;
  /** At the foot: what the sheet was opened for. */
  button?: { text: string; isBusy?: boolean; onPress(): void };
  style?: StyleProp<ViewStyle>;
}

/** What slides up from the bottom, with `showBottomModal` or in a `Modal` with `popup`. */
export function BottomSheet({ title, left, right, onClose, children, button, style }: BottomSheetProps) {
  const { height } = useWindowDimensions();
  // A keyboard may leave the sheet no more room than it needs.
  const marginTop = useStatusBarHeight();
  return (
    <View style={[styles.sheet, { maxHeight: height * 0.85, marginTop }, style]}>
      {(title || left || right || onClose) && (
        <View style={[styles.head, Boolean(left || right) && styles.line]}>
          <View style={styles.side}>{left}</View>
          {title && (
            <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
              {title}
            </Text>
          )}
          <View style={[styles.side, styles.right]}>
            {right}
            {onClose && (
              <Touchable accessibilityLabel="关闭" hitSlop={14} onPress={onClose}>
                <Picture source={globalImages.module_common_ic_close} style={styles.cross} />
              </Touchable>
            )}
          </View>
        </View>
      )}
      {children}
      {button && (
        <Button type="primary" isBusy={button.isBusy} style={styles.button} onPress={button.onPress}>
          {button.text}
        </Button>
      )}
      <SafeAreaBottomView isBottomSafe />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  head: { minHeight: 48, flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  line: { borderBottomWidth: 1, borderColor: globalColors.dividerColor },
  side: { flex: 1, flexDirection: 'row' },
  right: { justifyContent: 'flex-end' },
  title: { maxWidth: '70%', fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  cross: { width: 16, height: 16, marginRight: 18 },
  button: { marginHorizontal: 15, marginVertical: 10 },
});
