/*
 * Draws the group's name and one chip for each option, and reports the index of a pressed chip.
 * The mark follows `selectIndex` alone, so nothing changes on screen until the owner passes a new
 * index.
 */
import { globalColors } from '@common/style/colors';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type FilterGroup, textOf } from './FilterTab';

interface FilterChipsProps {
  group: FilterGroup;
  /** The place of the chosen option. */
  selectIndex: number;
  /**
   * Also called for the chip that is already chosen; whether that clears the choice is up to the
   * owner.
   */
  onSelect(index: number): void;
  style?: StyleProp<ViewStyle>;
  chipStyle?: StyleProp<ViewStyle>;
}

/** A group of options below its name, to choose one of. */
export const FilterChips = ({ group, selectIndex, onSelect, style, chipStyle }: FilterChipsProps) => (
  <View>
    <Text style={styles.title}>{textOf(group)}</Text>
    <View style={[styles.chips, style]}>
      {group.children?.map((option, index) => {
        // An index of -1 matches no chip, so none is marked.
        const isChosen = index === selectIndex;
        return (
          <Touchable
            key={index}
            aria-selected={isChosen}
            style={[styles.chip, chipStyle, isChosen && styles.chosen]}
            onPress={() => onSelect(index)}
          >
            <Text numberOfLines={1} style={[styles.chipText, isChosen && styles.chosenText]}>
              {textOf(option)}
            </Text>
          </Touchable>
        );
      })}
    </View>
  </View>
);

/**
 * A chip has no width of its own: it is as wide as its text unless `chipStyle` sets one. The
 * chosen colour comes after `chipStyle` and therefore wins over a background given there.
 */
const styles = StyleSheet.create({
  title: { marginLeft: 18, fontSize: 14, color: globalColors.supportColor },
  chips: { flexDirection: 'row', flexWrap: 'wrap' },
  chip: {
    height: 35,
    paddingHorizontal: 4,
    borderRadius: 4,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: globalColors.backgroundColor,
  },
  chosen: { backgroundColor: '#FFEFEB' },
  chipText: { fontSize: 14, color: globalColors.contentColor },
  chosenText: { color: globalColors.mainColor },
});
