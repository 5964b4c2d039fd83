/*
 * Lays out a row of numbers, each in its own colour above its name, spread evenly in the order in
 * which the caller gives them.
 */
import { StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';

interface AnswerCountsProps {
  /**
   * The name also serves as the React key, so no two counts in one list may share it.
   */
  counts: { name: string; value: number; color: string }[];
}

/** How many answers were right, wrong and so on. */
export const AnswerCounts = ({ counts }: AnswerCountsProps) => (
  <View style={styles.line}>
    {counts.map(({ name, value, color }) => (
      <View key={name} style={globalStyles.center}>
        <Text style={[styles.value, { color }]}>{value}</Text>
        <Text style={styles.name}>{name}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-around' },
  value: { fontSize: 24, fontWeight: 'bold' },
  name: { marginTop: 4, fontSize: 12, color: globalColors.supportColor },
});
