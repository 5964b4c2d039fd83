/*
 * Shows a course title as a single line over a thin border. An empty title gives null, so the line
 * takes no height and leaves no border behind.
 */
import { StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';

/** Names the course of a class above its lessons. */
export const StudyDetailProgressView = ({ title }: { title: string }) =>
  title ? (
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  line: {
    height: 50,
    paddingHorizontal: 16,
    justifyContent: 'center',
    borderBottomWidth: 0.5,
    borderColor: globalColors.splitLine,
    backgroundColor: 'white',
  },
  title: { fontSize: 16, fontWeight: '500', color: globalColors.titleColor },
});
