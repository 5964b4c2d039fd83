/*
 * Shows texts in a column with a check mark at the chosen one. A press moves the mark in local
 * state first and then reports the index, so the mark does not wait for the parent to pass a new
 * selectIndex.
 */
import { useGiven } from '@common/helper/keep/useGiven';
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';

import { OptionList } from './OptionList';

interface SingleSelectListProps {
  data: string[];
  selectIndex?: number;
  onItemClick(index: number): void;
}

export function SingleSelectList({ data, selectIndex, onItemClick }: SingleSelectListProps) {
  const [chosen, setChosen] = useGiven(selectIndex);
  const choose = (index: number) => {
    setChosen(index);
    onItemClick(index);
  };
  // The scroll target follows the given selectIndex and not the local mark, so a press by itself
  // does not change it.
  return (
    <OptionList rowHeight={ROW} chosen={selectIndex} style={styles.list} contentContainerStyle={styles.content}>
      {data.map((text, i) => {
        const isChosen = i === chosen;
        return (
          <Touchable key={i} aria-selected={isChosen} activeOpacity={1} style={styles.row} onPress={() => choose(i)}>
            <Text style={[styles.text, isChosen && styles.chosen]}>{text}</Text>
            {isChosen && <Picture source={globalImages.module_common_ic_filter_select} style={styles.check} />}
          </Touchable>
        );
      })}
    </OptionList>
  );
}

/**
 * Both the least height of a row and the step that OptionList multiplies to find the chosen row.
 * The two have to agree, or the list opens at the wrong place.
 */
const ROW = 40;

const styles = StyleSheet.create({
  list: { flexGrow: 0, borderBottomLeftRadius: 10, borderBottomRightRadius: 10, backgroundColor: 'white' },
  content: { paddingTop: 6, paddingBottom: 22 },
  // The gap between two rows belongs to them, so that no press falls between.
  row: { minHeight: ROW, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 18, paddingVertical: 10 },
  text: { flex: 1, fontSize: 14, color: globalColors.titleColor },
  chosen: { color: globalColors.mainColor },
  check: { width: 19, height: 13 },
});
