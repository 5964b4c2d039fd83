/*
 * Draws weeks of days as rows of pressable cells below the weekday names. It keeps no choice of
 * its own: the chosen day comes in as `day`, a press goes out through `onPress`, and the look
 * changes once the owner passes the new day back. Days are texts like '2027-01-31' throughout, so
 * they are compared as they stand.
 */
import { globalColors } from '@common/style/colors';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import { today } from './days';

interface DayTableProps {
  /** Seven days each, from Monday on. */
  weeks: string[][];
  /** What the weekdays are called. */
  weekdays?: string[];
  /** The chosen one. */
  day: string;
  /** Days with a dot. */
  marked?: readonly string[];
  /**
   * Asked only about days that are neither chosen nor today, as those looks go before it.
   */
  isPale(day: string): boolean;
  /** Stands on today in place of its number. */
  todayText?: string;
  /** Stands below the number of today. */
  todayHint?: string;
  /**
   * Called for the chosen day and pale ones as well; an owner who wants only changes compares
   * first, as `MonthView` does.
   */
  onPress(day: string): void;
}

/**
 * The names serve as keys too, so a list given in their place needs seven different ones, from
 * Monday on.
 */
const shortNames = ['一', '二', '三', '四', '五', '六', '日'];

/** Days to choose from, below the names of the weekdays. */
export function DayTable({ weeks, weekdays = shortNames, day: chosen, marked, isPale, ...props }: DayTableProps) {
  const { todayText, todayHint, onPress } = props;
  // Read once for each render, so all cells compare with the same day even if midnight passes
  // meanwhile.
  const now = today();
  return (
    <View>
      <View style={styles.week}>
        {weekdays.map((name) => (
          <Text key={name} style={styles.weekday}>
            {name}
          </Text>
        ))}
      </View>
      {weeks.map((week) => (
        <View key={week[0]} style={styles.week}>
          {week.map((day) => {
            // '2027-01-31' gives 1 and 31: the numbers lose their leading zeros, and without a
            // `Date` no time zone can shift the day.
            const [, month, date] = day.split('-').map(Number);
            const isToday = day === now;
            const isMarked = marked?.includes(day);
            // The first match wins: chosen, today, pale, plain. Today, when chosen, looks like any
            // chosen day but still shows `todayText` and is still named as today in its label.
            const look = day === chosen ? looks.chosen : isToday ? looks.today : isPale(day) ? looks.pale : looks.plain;
            // The label says what is otherwise told by colour and dot: a marked 31 January that is
            // today reads '1月31日 今天 有安排'.
            return (
              <Touchable
                key={day}
                accessibilityLabel={`${month}月${date}日${isToday ? ' 今天' : ''}${isMarked ? ' 有安排' : ''}`}
                aria-selected={day === chosen}
                style={styles.cell}
                onPress={() => onPress(day)}
              >
                <View style={[styles.day, { backgroundColor: look.ground }]}>
                  <Text style={[styles.number, { color: look.text }]}>{(isToday && todayText) || date}</Text>
                  {isMarked && <View style={[styles.dot, { backgroundColor: look.dot }]} />}
                </View>
                {isToday && todayHint && <Text style={styles.hint}>{todayHint}</Text>}
              </Touchable>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const { mainColor, mainColorLight1, titleColor } = globalColors;
const pale = '#BBBBBB';
/**
 * The dot of a chosen day is white because the main colour, used on plain days, is the ground
 * there.
 */
const looks = {
  chosen: { ground: mainColor, text: 'white', dot: 'white' },
  today: { ground: mainColorLight1, text: mainColor, dot: mainColor },
  pale: { ground: 'transparent', text: pale, dot: pale },
  plain: { ground: 'transparent', text: titleColor, dot: mainColor },
};

/**
 * Seven cells of equal share line up with the names above. The dot is absolute, so a mark does not
 * move the number.
 */
const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  weekday: { flex: 1, lineHeight: 30, textAlign: 'center', fontSize: 12, color: globalColors.supportColor },
  cell: { flex: 1, paddingVertical: 3, alignItems: 'center' },
  day: { width: 36, height: 36, borderRadius: 18, justifyContent: 'center', alignItems: 'center' },
  number: { fontSize: 15 },
  hint: { fontSize: 10, color: mainColor },
  dot: { position: 'absolute', bottom: 4, width: 4, height: 4, borderRadius: 2 },
});
