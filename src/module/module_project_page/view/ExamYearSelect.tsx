/*
 * Shows the chosen exam year as a pill, with the other year hidden behind it. A press on the pill
 * turns isOpen, an effect glides the other pill down or back, and a press on that one closes the
 * select and reports its year. The parent holds the year, so the pills change places only when it
 * hands the new one back.
 */
import { StyleSheet, Text, Touchable } from '@common/ui';
import { glide } from '@common/ui/motion';
import { outOfSight } from '@common/ui/outOfSight';
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import type { ExamYear } from '../store/examYears';
import { CampaignPicture } from './CampaignPicture';

interface ExamYearSelectProps {
  year: ExamYear;
  onChoose(year: ExamYear): void;
  style?: StyleProp<ViewStyle>;
}

const colors = { 24: '#1960FA', 25: '#FA6619' };

/** The chosen exam year; a press lets the other one out from behind it. */
export function ExamYearSelect({ year, onChoose, style }: ExamYearSelectProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [place] = useState(() => new Animated.Value(0));
  // Follows every change of isOpen: false glides to 0, true to 1. On the first run the place is
  // already 0, so nothing moves.
  useEffect(() => {
    glide(place, { toValue: Number(isOpen), duration: 100 }).start();
  }, [isOpen, place]);
  // Holds for two years only; a third would need a list in place of this swap, and a colour of its
  // own.
  const other = year === 24 ? 25 : 24;
  const choose = () => {
    setIsOpen(false);
    onChoose(other);
  };
  // Takes the way from the pill's own style, so the other pill comes to lie just below the chosen
  // one, at its full height.
  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [0, styles.pill.height] });
  return (
    <View style={[styles.select, style]}>
      <Animated.View {...outOfSight(!isOpen)} style={[styles.other, { transform: [{ translateY }] }]}>
        <Touchable style={[styles.pill, { backgroundColor: colors[other] }]} onPress={choose}>
          <Text style={styles.text}>{other}考研</Text>
        </Touchable>
      </Animated.View>
      <Touchable
        aria-expanded={isOpen}
        style={[styles.pill, { backgroundColor: colors[year] }]}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text style={styles.text}>{year}考研</Text>
        <CampaignPicture source={globalImages.module_Project_2023618_arrimg} style={styles.arrow} />
      </Touchable>
    </View>
  );
}

/**
 * The height of 80 has room for both pills of 40. It must not shrink to one, as Android passes no
 * presses to what lies outside its parent.
 */
const styles = StyleSheet.create({
  select: { position: 'absolute', height: 80 },
  other: { position: 'absolute' },
  pill: {
    width: 75,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'white',
    borderRadius: 20,
  },
  text: { fontSize: 15, fontWeight: 'bold', color: 'white' },
  arrow: { width: 12, marginLeft: 2 },
});
