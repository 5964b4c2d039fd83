/*
 * Draws groups at the left and the options of one group at the right. Two states are kept apart:
 * which group is being looked at, and which pair is checked. A press at the left moves only the
 * first, so a user can look through other groups without losing the mark; a press at the right
 * sets the second and reports it.
 */
import { useGiven } from '@common/helper/keep/useGiven';
import { globalColors } from '@common/style/colors';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { useState } from 'react';
import { View } from 'react-native';
import { CheckedInfo } from './CheckedInfo';
import { type FilterGroup, textOf } from './FilterTab';
import { OptionList } from './OptionList';

interface DoubleSelectListProps {
  listData: FilterGroup[];
  checkLeftIndex?: number;
  checkRightIndex?: number;
  onClickLeftItem?(index: number): void;
  onClickRightItem?(checked: CheckedInfo): void;
}

export function DoubleSelectList({
  listData,
  checkLeftIndex = -1,
  checkRightIndex = -1,
  ...on
}: DoubleSelectListProps) {
  // The prop only sets the group shown at first; later presses at the left move it.
  const [shown, setShown] = useState(checkLeftIndex);
  const [checked, setChecked] = useGiven(new CheckedInfo(checkLeftIndex, checkRightIndex));
  // With -1 no row at the left is marked, yet the right list still needs a group, so it shows the
  // options of the first one.
  const group = Math.max(shown, 0);
  // The mark moves here at once, and the caller then gets the same pair.
  const choose = (option: CheckedInfo) => {
    setChecked(option);
    on.onClickRightItem?.(option);
  };
  /** The shown group runs into its options; its neighbours give way with a round corner. */
  const leftRow = (i: number) => [
    styles.row,
    i === shown ? styles.shown : styles.hidden,
    i === shown - 1 && styles.above,
    i === shown + 1 && styles.below,
  ];
  return (
    <View style={styles.box}>
      <OptionList rowHeight={ROW} chosen={shown} style={styles.left} contentContainerStyle={styles.leftContent}>
        {listData.map((item, i) => (
          <Touchable
            key={i}
            aria-selected={i === shown}
            activeOpacity={1}
            style={leftRow(i)}
            onPress={() => {
              // The group is shown before the caller hears of it, and `checked` stays as it is. If
              // option 3 of group 1 is checked and group 2 is shown, no option there is marked,
              // since `isCheck` compares both indexes.
              setShown(i);
              on.onClickLeftItem?.(i);
            }}
          >
            <Text numberOfLines={1} style={[styles.text, i === shown && styles.chosen]}>
              {textOf(item)}
            </Text>
          </Touchable>
        ))}
        <View style={[leftRow(listData.length), styles.rest]} />
      </OptionList>
      <OptionList
        key={group}
        rowHeight={ROW}
        chosen={group === checked.leftIndex ? checked.rightIndex : 0}
        style={styles.right}
      >
        {listData[group]?.children?.map((item, i) => (
          <Touchable
            key={i}
            aria-selected={checked.isCheck(group, i)}
            activeOpacity={1}
            style={styles.row}
            onPress={() => choose(new CheckedInfo(group, i))}
          >
            <Text style={[styles.text, checked.isCheck(group, i) && styles.chosen]}>{textOf(item)}</Text>
          </Touchable>
        ))}
      </OptionList>
    </View>
  );
}

/**
 * Both lists are told this height and the row style uses it too, so the two must stay equal.
 */
const ROW = 44;

/**
 * `rest` overrides the row's height with 0 and grows into the space below the last group. It
 * counts as one row more: with five groups and the last one shown at 4, it has index 5 and gets
 * the round corner of a lower neighbour.
 */
const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    height: 425,
    flexDirection: 'row',
    overflow: 'hidden',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: 'white',
  },
  left: { flexGrow: 0, width: 128 },
  leftContent: { flexGrow: 1 },
  right: { flex: 1 },
  row: { height: ROW, paddingLeft: 18, justifyContent: 'center' },
  shown: { backgroundColor: 'white' },
  hidden: { backgroundColor: globalColors.backgroundColor },
  above: { borderBottomRightRadius: 10 },
  below: { borderTopRightRadius: 10 },
  rest: { flexGrow: 1, height: 0 },
  text: { fontSize: 14, color: globalColors.titleColor },
  chosen: { color: globalColors.mainColor },
});
