/*
 * Sets school, subject and year of a tutor on one line with thin bars between them.
 */
import { StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import type { StudyBean } from '../bean/StudyBean';

interface TutorStudiesProps {
  tutor: StudyBean;
  /**
   * Colours the texts and the bars alike, so the line can be put on a dark ground with one value.
   */
  color?: string;
}

/** Where a tutor studies, what, and since when. */
export const TutorStudies = ({ tutor, color = globalColors.supportDarkColor }: TutorStudiesProps) => (
  <View style={globalStyles.rowItemCenter}>
    <Text numberOfLines={1} style={[styles.text, { color }]}>
      {tutor.school}
    </Text>
    <View style={[styles.bar, { backgroundColor: color }]} />
    <Text numberOfLines={1} style={[styles.text, { color }]}>
      {tutor.profession}
    </Text>
    <View style={[styles.bar, { backgroundColor: color }]} />
    <Text numberOfLines={1} style={[styles.text, styles.year, { color }]}>
      {tutor.grade}
    </Text>
  </View>
);

/**
 * When space runs short, school and subject shrink and are cut to one line, while the year keeps
 * its full width.
 */
const styles = StyleSheet.create({
  text: { flexShrink: 1, fontSize: 11 },
  year: { flexShrink: 0 },
  bar: { width: 1, height: 9, marginHorizontal: 5, opacity: 0.5 },
});
