/*
 * Shows the options of one list as wrapping pills on a scrolling page, below a close button and a
 * title. A press on a pill reports its index and then closes the modal, while the close button
 * closes it without a report. The component keeps no state, so the highlight comes from the index
 * it is given.
 */
import { useStatusBarHeight } from '@common/navigation/useStatusBarHeight';
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { closeModal } from '@common/ui/modal/dialogs';
import { ScrollView, View } from 'react-native';
import { type FilterOption, textOf } from './FilterTab';

interface SingleMoreViewProps {
  title: string;
  list: FilterOption[];
  /**
   * With undefined or -1 no pill is highlighted.
   */
  selectIndex?: number;
  /**
   * Gets the position in `list`, not the option's id, and is also called for the option that is
   * already chosen.
   */
  onSelect(index: number): void;
}

/** All options of a tab bar at once, on a sheet as large as the screen. */
export const SingleMoreView = ({ title, list, selectIndex, onSelect }: SingleMoreViewProps) => (
  <ScrollView contentContainerStyle={styles.page}>
    <View style={{ height: useStatusBarHeight() }} />
    <Touchable accessibilityLabel="关闭" hitSlop={12} style={styles.close} onPress={() => closeModal()}>
      <Picture source={globalImages.module_common_ic_close} style={styles.cross} />
    </Touchable>
    <Text style={styles.title}>{title}</Text>
    <View style={styles.pills}>
      {list.map((option, i) => {
        // One object colours both the pill's border and its text. For the other options it is
        // false, which a style array ignores.
        const chosen = i === selectIndex && { color: globalColors.mainColor, borderColor: globalColors.mainColor };
        return (
          <Touchable
            key={i}
            aria-selected={i === selectIndex}
            style={[styles.pill, chosen]}
            onPress={() => {
              onSelect(i);
              closeModal();
            }}
          >
            <Text style={[styles.text, chosen]}>{textOf(option)}</Text>
          </Touchable>
        );
      })}
    </View>
  </ScrollView>
);

/**
 * The line height of 36 gives a pill its height, and the radius of 18 is half of that, which makes
 * the ends round. maxWidth keeps a long option within the page.
 */
const styles = StyleSheet.create({
  page: { padding: 15 },
  close: { width: 20, height: 20, justifyContent: 'center', alignItems: 'center' },
  cross: { width: 14, height: 14 },
  title: {
    marginTop: 26,
    marginBottom: 46,
    fontSize: 18,
    fontWeight: 'bold',
    color: globalColors.titleColor,
    textAlign: 'center',
  },
  pills: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 13, rowGap: 12 },
  pill: { maxWidth: '100%', borderWidth: 1, borderColor: '#e6e6e6', borderRadius: 18, paddingHorizontal: 16 },
  text: { fontSize: 14, lineHeight: 36, color: globalColors.titleColor },
});
