/*
 * Shows a row of pills of which one is marked as chosen. It keeps no state: a press only reports
 * the id, and the mark moves once the parent passes a new `selected`.
 */
import { StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import type { Choice } from '../store/ScheduleStore';

interface PeriodSelectTypeViewProps {
  data: Choice[];
  selected: number;
  /**
   * Called for the chosen pill too, so the receiver must bear the same id twice.
   */
  onTabPress(id: number): void;
}

export const PeriodSelectTypeView = ({ data, selected, onTabPress }: PeriodSelectTypeViewProps) => (
  <View style={styles.line}>
    {data.map(({ id, text }) => (
      <Touchable
        key={id}
        aria-selected={id === selected}
        style={[styles.pill, id === selected && styles.selected]}
        onPress={() => onTabPress(id)}
      >
        <Text style={[styles.text, id === selected && { color: globalColors.mainColor }]}>{text}</Text>
      </Touchable>
    ))}
  </View>
);

/**
 * The pill's radius is half its height, which makes its ends round.
 */
const styles = StyleSheet.create({
  line: { height: 44, paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  pill: { height: 28, paddingHorizontal: 12, borderRadius: 14, justifyContent: 'center', backgroundColor: 'white' },
  selected: { backgroundColor: globalColors.mainColorLight08 },
  text: { fontSize: 13, color: globalColors.contentColor },
});
