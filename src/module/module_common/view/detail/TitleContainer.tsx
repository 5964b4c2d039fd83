/*
 * Frames a part of a page as a white block: a bold title, an optional note on the same baseline,
 * and the children below. `onLayout` and `ref` reach the outermost view, so a page can measure the
 * section including its title.
 */
import { globalColors } from '@common/style/colors';
import { StyleSheet, Text } from '@common/ui';
import type { ReactNode, Ref } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';

interface TitleContainerProps extends Pick<ViewProps, 'onLayout'> {
  title: string;
  /** Stands beside the title. */
  note?: string;
  /**
   * Replaces the default side margins of 15 instead of adding to them, so content can run from
   * edge to edge. The gap of 20 below the title stays unless this style sets its own `marginTop`.
   */
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** A section of a detail page. */
export const TitleContainer = ({
  title,
  note,
  contentStyle = styles.content,
  children,
  ...props
}: TitleContainerProps) => (
  <View {...props} style={styles.section}>
    <View style={styles.head}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {note && <Text style={styles.note}>{note}</Text>}
    </View>
    <View style={[styles.gap, contentStyle]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { marginTop: 10, paddingBottom: 15, backgroundColor: 'white' },
  head: { marginTop: 15, marginHorizontal: 15, flexDirection: 'row', alignItems: 'baseline' },
  title: { fontSize: 15, fontWeight: 'bold', color: '#262626' },
  note: { flex: 1, marginLeft: 8, fontSize: 12, color: globalColors.supportColor },
  gap: { marginTop: 20 },
  content: { marginHorizontal: 15 },
});
