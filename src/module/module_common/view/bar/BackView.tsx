/*
 * Draws a small pill on the left edge, above the page's content, which opens a route when pressed.
 */
import type { RouteName } from '@common/navigation/routes';
import { globalImages } from '@common/res/globalImages';
import { GradientView, Picture, StyleSheet, Text, Touchable } from '@common/ui';

/**
 * The defaults are independent of each other: a caller who gives another `routerName` should give
 * a `title` too, or the pill still speaks of the home page.
 */
interface BackViewProps {
  title?: string;
  routerName?: RouteName;
}

/** Leads on from a page that was opened by a shared link, where there is nothing to go back to. */
export const BackView = ({ title = '返回首页', routerName = 'home' }: BackViewProps) => (
  <Touchable hitSlop={8} style={styles.place} onPress={() => globalRouter.open(routerName)}>
    <GradientView colors={['rgb(255,47,60)', 'rgb(255,130,135)']} angle={90} style={styles.pill}>
      <Picture source={globalImages.module_common_return_back} style={styles.icon} />
      <Text style={styles.title}>{title}</Text>
    </GradientView>
  </Touchable>
);

/**
 * `place` is absolute, so it takes no room and sits 90 above the bottom of its parent. Only the
 * right corners are round, at half the height of 26, so the pill seems to grow out of the edge.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, bottom: 90 },
  pill: {
    height: 26,
    paddingLeft: 8,
    paddingRight: 12,
    borderTopRightRadius: 13,
    borderBottomRightRadius: 13,
    flexDirection: 'row',
    alignItems: 'center',
  },
  icon: { width: 14, height: 14, marginRight: 4 },
  title: { fontSize: 12, color: 'white' },
});
