import { isIphoneX, isWeb } from '@common/style/device';
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface BottomSafeProps {
  isBottomSafe?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface WrapProps {
  component: ReactNode;
  /** Keeps the page below the status bar. */
  isNeedSafe?: boolean;
  style?: StyleProp<ViewStyle>;
  bottomSafeProps?: BottomSafeProps;
}

const FIRST_NOTCH_INSET = 47;

function useTopInset(): number {
  const { top } = useSafeAreaInsets();
  return isIphoneX() && top < 10 ? FIRST_NOTCH_INSET : top;
}

/** The white strip that keeps a bar above the home indicator, or above the buttons of an Android phone. */
export function SafeAreaBottomView({ isBottomSafe, style }: BottomSafeProps) {
  const { bottom } = useSafeAreaInsets();
  return !isWeb() && isBottomSafe ? <View style={[{ height: bottom }, styles.white, style]} /> : null;
}

/** Every page draws itself in this. */
export function WrapWithSafeImpl({ component, isNeedSafe = true, style, bottomSafeProps }: WrapProps) {
  const top = useTopInset();
  const isTab = useContext(BottomTabBarHeightContext) !== undefined;
  if (isWeb()) return <View style={styles.page}>{component}</View>;
  return (
    <View style={[styles.page, style]}>
      {isNeedSafe && <View style={[{ height: top }, styles.white]} />}
      {component}
      {/* Without a bar of its own, a page still ends above the phone's buttons, as the tabs do below one. */}
      {!isTab && <SafeAreaBottomView {...(bottomSafeProps ?? { isBottomSafe: isNeedSafe, style: styles.clear })} />}
    </View>
  );
}

/** For a page without a bar at its bottom. */
export const wrapWithSafe = (component: ReactNode, isNeedSafe?: boolean, style?: StyleProp<ViewStyle>) => (
  <WrapWithSafeImpl component={component} isNeedSafe={isNeedSafe} style={style} />
);

/** For a page with one: it stands on white. */
export const wrapWithBottomSafe = (
  component: ReactNode,
  bottomSafeProps: BottomSafeProps = { isBottomSafe: true },
  isNeedSafe?: boolean,
  style?: StyleProp<ViewStyle>,
) => <WrapWithSafeImpl component={component} isNeedSafe={isNeedSafe} style={style} bottomSafeProps={bottomSafeProps} />;

const styles = StyleSheet.create({
  page: { flex: 1 },
  white: { backgroundColor: 'white' },
  clear: { backgroundColor: 'transparent' },
});
