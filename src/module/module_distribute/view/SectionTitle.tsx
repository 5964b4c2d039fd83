/*
 * Puts a short coloured bar before a title, whose header role lets a screen reader announce it as
 * a heading and jump to it.
 */
import { StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';

export const SectionTitle = ({ title }: { title: string }) => (
  <View style={styles.row}>
    <View style={styles.bar} />
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  bar: { width: 3, height: 14, borderRadius: 2, backgroundColor: globalColors.mainColor },
  title: { fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
});
