/*
 * Draws a bar whose field is only a touchable text: a press opens the page named by `url`, and
 * typing happens there. The button at the right end is drawn only with `isServer` and leaves its
 * action to the caller.
 */
import { itnFormat } from '@common/i18n/translations';
import type { RouteName } from '@common/navigation/routes';
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { searchStyles } from './searchStyles';

interface SearchHeadViewProps {
  /** The search page. */
  url: RouteName;
  /**
   * Shown as plain text, cut to one line.
   */
  placeholder?: string;
  /** Shows the customer service at the right end. */
  isServer?: boolean;
  /**
   * Without it the button still shows, but a press does nothing.
   */
  clickServer?(): void;
  /**
   * Comes after the bar's own style, so its values win.
   */
  style?: StyleProp<ViewStyle>;
}

/** Looks like a search field, and leads from a list to its search page. */
export const SearchHeadView = ({ url, placeholder, isServer, clickServer, style }: SearchHeadViewProps) => (
  <View style={[searchStyles.bar, style]}>
    <Touchable style={searchStyles.field} onPress={() => globalRouter.open(url)}>
      <Picture source={globalImages.module_common_ic_search} style={searchStyles.icon} />
      <Text numberOfLines={1} style={styles.text}>
        {placeholder}
      </Text>
    </Touchable>
    {isServer && (
      <Touchable
        accessibilityLabel={itnFormat('customerService')}
        hitSlop={10}
        style={styles.server}
        onPress={() => clickServer?.()}
      >
        <Picture source={globalImages.module_common_server} style={styles.serverIcon} />
      </Touchable>
    )}
  </View>
);

/**
 * The icon is 22 wide, and a hit slop of 10 on both sides makes 42 to touch.
 */
const styles = StyleSheet.create({
  text: { flex: 1, fontSize: 13, color: globalColors.supportColor },
  server: { marginLeft: 12 },
  serverIcon: { width: 22, height: 22 },
});
