/*
 * Draws a tab's label: the choice or else the title, followed by a triangle, a sort picture or
 * nothing. Everything comes from the props; the one state kept is the triangle's turn, which is
 * animated whenever the tab opens or closes.
 */
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { Picture, StyleSheet, Text } from '@common/ui';
import { glide } from '@common/ui/motion';
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, View, type ViewStyle } from 'react-native';
import { SORT_STATUS } from './FilterTab';

export enum ARROW_UI_STATUS {
  /** A triangle that turns while the panel is open. */
  SINGLE = 0,
  /** The order of the list. */
  DOUBLE = 1,
  /**
   * Neither icon is drawn, only the text.
   */
  NONE = 2,
}

interface MenuTabViewProps {
  title: string;
  /** The choice: shown in place of the title when it is not empty. */
  selectedValue?: string;
  isChecked?: boolean;
  arrowUiStatus?: ARROW_UI_STATUS;
  /**
   * Read only with `ARROW_UI_STATUS.DOUBLE`.
   */
  sortStatus?: SORT_STATUS;
  checkColor?: string;
  unCheckColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** The label of one tab. */
export function MenuTabView({ title, selectedValue, isChecked = false, sortStatus, style, ...look }: MenuTabViewProps) {
  const { arrowUiStatus = ARROW_UI_STATUS.SINGLE, checkColor = globalColors.mainColor } = look;
  // The label is coloured while the tab is open and also, once closed, as long as something is
  // chosen. An empty `selectedValue` counts as no choice, here and for the text.
  const color = isChecked || selectedValue ? checkColor : (look.unCheckColor ?? globalColors.supportColor);
  return (
    <View style={[styles.label, style]}>
      <Text numberOfLines={1} style={[styles.text, { color }]}>
        {selectedValue || title}
      </Text>
      {arrowUiStatus === ARROW_UI_STATUS.SINGLE && <Triangle isUp={isChecked} color={color} />}
      {arrowUiStatus === ARROW_UI_STATUS.DOUBLE && <SortIcon status={sortStatus} />}
    </View>
  );
}

function Triangle({ isUp, color }: { isUp: boolean; color: string }) {
  // Starts at the present position, so a label mounted with its tab open does not turn first.
  const [turn] = useState(() => new Animated.Value(Number(isUp)));
  useEffect(() => {
    glide(turn, { toValue: Number(isUp), duration: 300, easing: Easing.linear }).start();
  }, [isUp, turn]);
  // 0 leaves the triangle pointing down, 1 points it up; halfway through, at 0.5, it stands at 90
  // degrees.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return <Animated.View style={[styles.triangle, { borderTopColor: color, transform: [{ rotate }] }]} />;
}

function SortIcon({ status }: { status?: SORT_STATUS }) {
  if (status === SORT_STATUS.UP) {
    return <Picture source={globalImages.module_common_ic_sort_up} accessibilityLabel="升序" style={styles.sort} />;
  }
  if (status === SORT_STATUS.DOWN) {
    return <Picture source={globalImages.module_common_ic_sort_down} accessibilityLabel="降序" style={styles.sort} />;
  }
  // Both `INIT` and a missing status end here, as neither names an order.
  return <Picture source={globalImages.module_common_ic_sort_defualt} style={styles.sort} />;
}

/**
 * The triangle is a box without size: its top border of 5 shows between two transparent side
 * borders of 4, which gives a shape 8 wide and 5 high pointing down. The text may shrink, so a
 * long choice is cut short instead of pushing the icon out.
 */
const styles = StyleSheet.create({
  label: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: 2,
    columnGap: 4,
    backgroundColor: 'white',
  },
  text: { flexShrink: 1, fontSize: 14 },
  triangle: {
    width: 0,
    height: 0,
    borderTopWidth: 5,
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  sort: { width: 8, height: 11 },
});
