/*
 * One row of a course menu, with an icon beside a title, shared by `StudySelectTypeView` and
 * `WebStudyMenu`. It keeps no state: the caller picks the image to match `isSelected`, which here
 * colours the title and is told to screen readers.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';

interface StudyTypeRowProps {
  title: string;
  image: number;
  isSelected: boolean;
  onPress(): void;
}

export const StudyTypeRow = ({ title, image, isSelected, onPress }: StudyTypeRowProps) => (
  <Touchable accessibilityRole="menuitem" aria-selected={isSelected} style={styles.row} onPress={onPress}>
    <Picture source={image} style={styles.icon} />
    <Text style={[styles.title, isSelected && { color: globalColors.mainColor }]}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { height: 40, paddingHorizontal: 14, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 18, height: 18, marginRight: 9 },
  title: { fontSize: 14, color: globalColors.titleColor },
});
