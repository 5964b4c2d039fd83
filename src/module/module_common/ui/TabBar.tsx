/*
 * Draws a row of tabs that scrolls sideways, with an underline that follows the pages. `page`
 * decides which tab is coloured and brought to the middle, while `position` moves the underline,
 * also between two pages. Both rely on the tabs' middles, which are estimated until each tab has
 * reported its layout. A press only calls `onPress`; the parent changes the page.
 */
import { globalColors } from '@common/style/colors';
import { adapterSize, StyleSheet } from '@common/style/ScaledStyleSheet';
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  type LayoutRectangle,
  ScrollView,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { isStill } from './motion';
import { Text } from './Text';
import { Touchable } from './Touchable';

export interface TabBarLook {
  /** How many tabs share the width; more of them scroll. */
  maxPages?: number;
  /** Room at the right for a button beside the tabs, in design points. */
  tabWrapMarginRight?: number;
  /** Whether a tab grows with a long title. */
  showDynamicTabWidth?: boolean;
  underLineColor?: string;
  tabBarActiveTextColor?: string;
  tabBarInactiveTextColor?: string;
  tabBarBackgroundColor?: string;
  tabStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

interface TabBarProps extends TabBarLook {
  tabs: { title: string }[];
  page: number;
  /** The page in view as a number with fractions: between two pages while they move. */
  position: Animated.Value;
  /**
   * Already in layout units, unlike `tabWrapMarginRight`, which is scaled before it is taken off.
   */
  width: number;
  onPress(index: number): void;
}

export function TabBar({ tabs, page, position, width, onPress, ...look }: TabBarProps) {
  const { maxPages = 4, showDynamicTabWidth = true, tabBarActiveTextColor = globalColors.mainColor } = look;
  const { underLineColor = globalColors.mainColor, tabBarInactiveTextColor = globalColors.contentColor } = look;
  const barWidth = width - adapterSize(look.tabWrapMarginRight ?? 0);
  // With a bar of 360 and at most 4 pages, three tabs get 120 each; six get 90 each and scroll.
  const cell = barWidth / Math.min(tabs.length, maxPages);
  // Keyed by index. The tabs report one by one, so each report adds to the latest state instead of
  // replacing it.
  const [layouts, setLayouts] = useState<Record<number, LayoutRectangle>>({});
  // A tab not yet measured is taken to be one cell wide: with cells of 90 the second one's middle
  // is at 135.
  const middles = tabs.map((_, i) => (layouts[i] ? layouts[i].x + layouts[i].width / 2 : (i + 0.5) * cell));

  const bar = useRef<ScrollView>(null);
  const middle = middles[page] ?? 0;
  // Runs again when a measured width moves the middle. In a bar of 360, a middle at 450 scrolls to
  // 270; one at 45 would give -135 and stays at 0.
  useEffect(() => {
    bar.current?.scrollTo({ x: Math.max(middle - barWidth / 2, 0), animated: !isStill() });
  }, [middle, barWidth]);

  // Half the line's width of 20 is taken off so that its centre meets the tab's middle: between
  // middles at 45 and 135, position 0.5 puts its left edge at 80, before scaling. The extra point
  // at -1 lies out of view at the left and gives a single tab the two points that `interpolate`
  // needs. Clamping holds the line at the last tab.
  const underLineMove = position.interpolate({
    inputRange: [-1, ...tabs.keys()],
    outputRange: [-adapterSize(20), ...middles].map((x) => x - adapterSize(20) / 2),
    extrapolate: 'clamp',
  });
  return (
    <View style={{ width: barWidth, backgroundColor: look.tabBarBackgroundColor }}>
      <ScrollView ref={bar} horizontal showsHorizontalScrollIndicator={false} style={styles.bar}>
        <View role="tablist" style={styles.tabs}>
          {tabs.map(({ title }, i) => (
            <Touchable
              key={i}
              accessibilityRole="tab"
              aria-selected={i === page}
              style={[styles.tab, showDynamicTabWidth ? { minWidth: cell } : { width: cell }, look.tabStyle]}
              onPress={() => onPress(i)}
              onLayout={({ nativeEvent }) => setLayouts((known) => ({ ...known, [i]: nativeEvent.layout }))}
            >
              <Text
                numberOfLines={1}
                style={[
                  styles.title,
                  { color: i === page ? tabBarActiveTextColor : tabBarInactiveTextColor },
                  look.textStyle,
                ]}
              >
                {title}
              </Text>
            </Touchable>
          ))}
        </View>
        <Animated.View
          style={[styles.underLine, { backgroundColor: underLineColor, transform: [{ translateX: underLineMove }] }]}
        />
      </ScrollView>
    </View>
  );
}

/**
 * The underline's width of 20 is repeated in the shift above, so both must change together.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, borderBottomWidth: 0.5, borderColor: globalColors.splitLine },
  tabs: { flexDirection: 'row' },
  tab: { height: 44, paddingHorizontal: 6, justifyContent: 'center', alignItems: 'center' },
  title: { fontSize: 16 },
  underLine: { position: 'absolute', left: 0, bottom: 0, width: 20, height: 2, borderRadius: 2 },
});
