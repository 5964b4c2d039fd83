/*
 * Draws one month as a grid of seven columns, with a mark and the points on each signed day and
 * the plain number on the others. It keeps no state: the arrows hand the first day of the
 * neighbouring month to onMonthChange, and the new month comes back through the props.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { daysBetween, monthStart, weekdayOf } from '@common/view/calendar/days';
import { View } from 'react-native';
import type { SignedDay } from '../store/SignStore';

interface CalendarViewComProps {
  /** The first day of the shown month. */
  month: string;
  /** The days of it on which the user signed in. */
  signData: SignedDay[];
  onMonthChange(month: string): void;
}

/**
 * Sunday must stay first, since the number of blank cells before the 1st is worked out for that
 * order.
 */
const Week = ['日', '一', '二', '三', '四', '五', '六'];

/** A month with what each day's sign-in earned. */
export function CalendarViewCom({ month, signData, onMonthChange }: CalendarViewComProps) {
  // The distance from this first day to the next month's is the length of the month: 2024-02-01 to
  // 2024-03-01 gives 29, so the days run from 1 to 29.
  const days = Array.from({ length: daysBetween(month, monthStart(month, 1)) }, (_, index) => index + 1);
  // The blanks before the 1st take weekdayOf to count from Monday as 0. A month that begins on a
  // Thursday (3) gets four, and one that begins on a Sunday (6) gets (6 + 1) % 7 = 0.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Touchable accessibilityLabel="上个月" hitSlop={12} onPress={() => onMonthChange(monthStart(month, -1))}>
          <Picture source={globalImages.module_sign_left} style={styles.arrow} />
        </Touchable>
        <Text
          accessibilityRole="header"
          style={styles.month}
        >{`${month.slice(0, 4)}年${Number(month.slice(5, 7))}月`}</Text>
        <Touchable accessibilityLabel="下个月" hitSlop={12} onPress={() => onMonthChange(monthStart(month, 1))}>
          <Picture source={globalImages.module_sign_right} style={styles.arrow} />
        </Touchable>
      </View>
      <View style={styles.days}>
        {Week.map((name) => (
          <View key={name} style={styles.cell}>
            <Text style={globalStyles.supportText}>{name}</Text>
          </View>
        ))}
        {Array.from({ length: (weekdayOf(month) + 1) % 7 }, (_, index) => (
          <View key={-index} style={styles.cell} />
        ))}
        {days.map((day) => (
          <Day key={day} day={day} signed={signData.find(({ date }) => date === day)} />
        ))}
      </View>
    </View>
  );
}

/**
 * The record itself is tested, not its points, so a sign-in that earned 0 still shows the mark.
 */
const Day = ({ day, signed }: { day: number; signed?: SignedDay }) => (
  <View style={styles.cell}>
    {signed ? (
      <>
        <Picture source={globalImages.module_sign_active} style={styles.mark} />
        <Text style={styles.points}>{`+${signed.point}`}</Text>
      </>
    ) : (
      <Text style={styles.day}>{day}</Text>
    )}
  </View>
);

/**
 * Seven cells of 14.28% fill 99.96% of a row. Rounded up to 14.29% they would need 100.03%, and
 * the seventh would wrap.
 */
const styles = StyleSheet.create({
  card: { margin: 15, padding: 10, borderRadius: 10, backgroundColor: 'white' },
  head: { height: 36, flexDirection: 'row', justifyContent: 'center', alignItems: 'center', columnGap: 24 },
  arrow: { width: 8, height: 14 },
  month: { fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  // A seventh.
  cell: { width: '14.28%', height: 44, justifyContent: 'center', alignItems: 'center' },
  day: { fontSize: 15, color: globalColors.titleColor },
  mark: { width: 20, height: 20 },
  points: { fontSize: 11, color: globalColors.mainColor },
});
