import { StyleSheet, Text } from '@common/ui';
import type { ReactNode, Ref } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';

interface TitleContainerProps extends Pick<ViewProps, 'onLayout'> {
  title: string;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** A section of a detail page. */
export const TitleContainer = ({ title, contentStyle = styles.content, children, ...props }: TitleContainerProps) => (
  <View {...props} style={styles.section}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <View style={[styles.gap, contentStyle]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { marginTop: 10, paddingBottom: 15, backgroundColor: 'white' },
  title: { marginTop: 15, marginLeft: 15, fontSize: 15, fontWeight: 'bold', color: '#262626' },
  gap: { marginTop: 20 },
  content: { marginHorizontal: 15 },
});
