/*
 * Draws an info icon and a short line of text side by side. The caller's style comes last in the
 * array, so it wins over the shared row style.
 */
import { Picture, StyleSheet, Text } from '@common/ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/** What the student should know about the marks. */
export const ExamNote = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[globalStyles.rowItemCenter, style]}>
    <Picture source={globalImages.module_common_ic_info} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  icon: { width: 14, height: 14, marginRight: 5 },
  text: { flexShrink: 1, fontSize: 12, color: globalColors.supportColor },
});
