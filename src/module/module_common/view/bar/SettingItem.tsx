/*
 * Draws one row of a settings list: icon, title, text or view on the right, and an arrow, each of
 * them optional. The same content goes into a pressable or a plain view, depending on whether the
 * row has a handler and may take the press. It keeps no state.
 */
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import type { ReactNode } from 'react';
import { type ImageSourcePropType, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { SplitLine } from './SplitLine';

interface SettingItemProps {
  /**
   * A given `titleStyle` replaces the default style as a whole, so it has to bring its own size
   * and colour.
   */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  onPress?(): void;
  /** Goes before `onPress`, and the row does not change while it is pressed. */
  onClick?(): void;
  /** False leaves the press to the picker around the row. */
  clickEnable?: boolean;
  leftIcon?: ImageSourcePropType;
  /**
   * The text needs both this and a `rightText` that is not empty; `rightView` is drawn regardless
   * and may stand beside it.
   */
  showRightText?: boolean;
  rightText?: string;
  rightTextStyle?: StyleProp<TextStyle>;
  rightView?: ReactNode;
  isShowRightArrow?: boolean;
  rightIcon?: ImageSourcePropType;
  isShowSplitLine?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function SettingItem({
  title,
  titleStyle = styles.title,
  onPress,
  onClick,
  clickEnable = true,
  leftIcon,
  showRightText = true,
  rightText,
  rightTextStyle = styles.rightText,
  rightView,
  isShowRightArrow = true,
  rightIcon = globalImages.module_common_ic_arrow_right,
  isShowSplitLine,
  style,
}: SettingItemProps) {
  // Only one of the two ever runs: with both given, a press calls `onClick` and not `onPress`.
  const press = onClick ?? onPress;
  const content = (
    <>
      {isShowSplitLine && <SplitLine style={styles.line} />}
      {leftIcon && <Picture source={leftIcon} style={styles.icon} />}
      <View style={styles.middle}>{Boolean(title) && <Text style={titleStyle}>{title}</Text>}</View>
      {showRightText && Boolean(rightText) && (
        <Text numberOfLines={1} style={[styles.limit, rightTextStyle]}>
          {rightText}
        </Text>
      )}
      {rightView}
      {isShowRightArrow && rightIcon && <Picture source={rightIcon} style={styles.arrow} />}
    </>
  );
  // A pressable view would keep the press from the one around it, even when it does nothing.
  if (!clickEnable || !press) return <View style={[styles.row, style]}>{content}</View>;
  // The handler is called without arguments, so the press event never lands in a parameter of its
  // own. With `onClick` alone the opacity stays 1 and the row does not dim.
  return (
    <Touchable style={[styles.row, style]} activeOpacity={onPress ? undefined : 1} onPress={() => press()}>
      {content}
    </Touchable>
  );
}

/**
 * `middle` takes the free width even without a title, which keeps the rest at the right edge.
 * `line` is absolute and moves nothing. `limit` comes before `rightTextStyle`, so a caller can set
 * another width.
 */
const styles = StyleSheet.create({
  row: { height: 55, paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  line: { position: 'absolute', top: 0, left: 15, right: 15 },
  icon: { width: 24, height: 24, marginRight: 10 },
  middle: { flex: 1 },
  title: { fontSize: 15, color: globalColors.titleColor },
  limit: { maxWidth: 186 },
  rightText: { fontSize: 14, color: globalColors.supportColor },
  arrow: { width: 6, height: 10, marginLeft: 8 },
});
