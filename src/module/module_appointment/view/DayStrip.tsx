import { StyleSheet, Text, Touchable } from '@common/ui';
import { today } from '@common/view/calendar/days';
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { weekdayName } from '../store/weekTime';

interface DayStripProps {
  days: string[];
  chosen: string;
  onPress(day: string): void;
}

const WIDTH = 60;

/** Days side by side, to choose one that is not over. It begins with yesterday. */
export function DayStrip({ days, chosen, onPress }: DayStripProps) {
  const strip = useRef<ScrollView>(null);
  const begin = () => strip.current?.scrollTo({ x: adapterSize(WIDTH) * (days.indexOf(today()) - 1), animated: false });
  return (
    <View>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        onContentSizeChange={begin}
      >
        {days.map((day) => {
          const isChosen = day === chosen;
          const isOver = day < today();
          const color = [isOver && globalStyles.color9, isChosen && styles.chosenText];
          return (
            <Touchable
              key={day}
              aria-selected={isChosen}
              clickEnable={!isOver}
              style={styles.day}
              onPress={() => onPress(day)}
            >
              <Text style={[styles.text, color]}>{weekdayName(day)}</Text>
              <Text style={[styles.text, color]}>{day.slice(5).replace('-', '/')}</Text>
              <View style={[styles.line, isChosen && styles.chosenLine]} />
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { backgroundColor: 'white' },
  day: { width: WIDTH, paddingTop: 12, alignItems: 'center', rowGap: 6 },
  text: { fontSize: 13, color: globalColors.titleColor },
  line: { width: 24, height: 3, marginTop: 2, borderRadius: 2 },
  chosenText: { color: globalColors.mainColor },
  chosenLine: { backgroundColor: globalColors.mainColor },
});
