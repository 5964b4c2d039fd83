import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { useRef } from 'react';
import { PanResponder, View } from 'react-native';
import { DayTable } from './DayTable';
import { monthStart, today, weeksAround } from './days';

interface MonthViewProps {
  /** The chosen day, like 2027-01-31. The calendar shows its month. */
  day: string;
  /** Days with a dot. */
  marked?: readonly string[];
  /** Another day was chosen, or another month: then it is the month's first day, or today. */
  onChange(day: string): void;
}

/** A month to choose a day from. Arrows and swipes lead to other months. */
export function MonthView({ day, marked, onChange }: MonthViewProps) {
  const month = monthStart(day);
  /** How far a finger had come when the swipe began: from there on it is measured anew. A quick one is over by then. */
  const way = useRef(0);
  const choose = (next: string) => next !== day && onChange(next);
  const turn = (months: number) => {
    const next = monthStart(day, months);
    const now = today();
    choose(next === monthStart(now) ? now : next);
  };
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => {
      way.current = dx;
      // A press stays with the day, and a pull downwards with the page.
      return Math.abs(dx) > Math.max(20, 2 * Math.abs(dy));
    },
    onPanResponderRelease: (_, { dx }) => turn(way.current + dx < 0 ? 1 : -1),
  });
  return (
    <View style={styles.calendar} {...panHandlers}>
      <View style={styles.head}>
        <Touchable accessibilityLabel="上个月" style={styles.arrow} onPress={() => turn(-1)}>
          <Picture source={globalImages.module_common_ic_arrow_right} style={styles.back} />
        </Touchable>
        <Text style={styles.title}>{`${month.slice(0, 4)}年${month.slice(5, 7)}月`}</Text>
        <Touchable accessibilityLabel="下个月" style={styles.arrow} onPress={() => turn(1)}>
          <Picture source={globalImages.module_common_ic_arrow_right} />
        </Touchable>
      </View>
      <DayTable
        weeks={weeksAround(day)}
        day={day}
        marked={marked}
        isPale={(other) => monthStart(other) !== month}
        onPress={choose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { paddingHorizontal: 10, paddingBottom: 8, backgroundColor: 'white' },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  arrow: { width: 50, height: 44, justifyContent: 'center', alignItems: 'center' },
  back: { transform: [{ scaleX: -1 }] },
  title: { fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
});
