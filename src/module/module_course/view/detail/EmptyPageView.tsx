import { Button, Picture, StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';

interface EmptyPageViewProps {
  /** What the page sells, such as "课程". */
  title: string;
  /** Leads to the list of what is still sold. */
  onPress(): void;
}

/** Stands for a product that was taken off the shelf. */
export const EmptyPageView = ({ title, onPress }: EmptyPageViewProps) => (
  <View style={styles.page}>
    <Picture source={globalImages.module_course_empty_find} style={styles.picture} />
    <Text style={styles.text}>{`啊哦，你来晚了，该${title}已下架～`}</Text>
    <Button type="ghost" style={styles.button} onPress={onPress}>{`看看其他${title}`}</Button>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 100, alignItems: 'center', backgroundColor: 'white' },
  picture: { width: 262, height: 152 },
  text: { marginTop: 20, fontSize: 15, color: globalColors.contentColor },
  button: { marginTop: 30, width: 182, height: 42, borderRadius: 21 },
});
