/*
 * Draws the bottom tabs from the navigator's state and a parallel list of texts and pictures. A
 * press on a link tab opens its link; on another tab it emits `tabPress` and then navigates,
 * unless that tab is focused already or a listener has prevented it.
 */
import { SafeAreaBottomView } from '@common/navigation/WrapWithSafe';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { View } from 'react-native';
import { isLinkTab } from '../store/isLinkTab';

/** A picture of the app, or the address of one. */
type Icon = number | string;

export interface MyTabBean {
  text: string;
  /** What the school wrote: a page's name, or a web address. */
  route: string;
  /**
   * A number goes to `Picture` as it is, a string as `{ uri }`.
   */
  icon: Icon;
  iconChecked: Icon;
}

interface MyTabBarProps extends Pick<BottomTabBarProps, 'state' | 'navigation'> {
  /**
   * Without labels the picture grows from 25 to 27 and loses its top margin, so it sits in the
   * middle.
   */
  showLabel: boolean;
  /** In the order of the navigator's tabs. */
  tabList: MyTabBean[];
}

export const MyTabBar = ({ state, navigation, showLabel, tabList }: MyTabBarProps) => (
  <View style={styles.bar} accessibilityRole="tablist">
    {state.routes.map(({ key, name, params }, index) => {
      // Matched by position alone: each route needs an entry at the same index, or the
      // destructuring throws.
      const { text, route, icon, iconChecked } = tabList[index];
      const isFocused = index === state.index;
      const picture = isFocused ? iconChecked : icon;
      const onPress = () => {
        // Returns before the event, so a link tab never becomes the focused one through a press.
        if (isLinkTab(name)) return openLink(route);
        // Goes out for the focused tab too, so its screen can react to a second press.
        const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
        // The route's own `params` go along with the name.
        if (!isFocused && !defaultPrevented) navigation.navigate(name, params);
      };
      return (
        <Touchable
          key={key}
          accessibilityRole="tab"
          accessibilityLabel={text}
          aria-selected={isFocused}
          activeOpacity={1}
          style={styles.tab}
          onPress={onPress}
        >
          <View style={styles.content}>
            <Picture
              source={typeof picture === 'number' ? picture : { uri: picture }}
              style={showLabel ? styles.icon : styles.largeIcon}
            />
            {showLabel && (
              <Text numberOfLines={1} style={[styles.label, isFocused && styles.focused]}>
                {text}
              </Text>
            )}
          </View>
          <SafeAreaBottomView isBottomSafe />
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: 'white' },
  tab: { flex: 1 },
  content: { height: 49, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 25, height: 25, marginTop: 4 },
  largeIcon: { width: 27, height: 27 },
  label: { fontSize: 12, lineHeight: 20, color: '#b6b4be' },
  focused: { color: '#000' },
});
