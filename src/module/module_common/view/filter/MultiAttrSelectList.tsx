/*
 * Draws groups of option chips in a scrolling panel above a reset and a confirm button. Presses
 * change local state only, and confirm hands it over as one index array with an entry for each
 * group, in the order of `data`. Reset needs no confirm: it clears the state and calls its
 * callback at once.
 */
import { adapterSize } from '@common/style/ScaledStyleSheet';
import { StyleSheet } from '@common/ui';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { FilterButtons } from './FilterButtons';
import { FilterChips } from './FilterChips';
import type { FilterGroup } from './FilterTab';

interface MultiAttrSelectListProps {
  data: FilterGroup[];
  /** The option chosen in each group, -1 for none. */
  selectIndex?: number[];
  contentWidth?: number;
  itemLeftRightMargin?: number;
  itemSpace?: number;
  columns?: number;
  itemTopMargin?: number;
  onResetCallBack?(): void;
  onConfirmCallBack?(selectIndex: number[]): void;
}

/** Choices count once they are confirmed. */
export function MultiAttrSelectList({ data, selectIndex, columns = 2, ...props }: MultiAttrSelectListProps) {
  const none = data.map(() => -1);
  // An array of another length, such as the empty one that a reset hands out, does not line up
  // with the groups, so -1 for each takes its place. useState reads this on the first render only.
  const [chosen, setChosen] = useState(selectIndex?.length === data.length ? selectIndex : none);
  // A press on the chosen option sets its group back to -1. map builds a new array, so the one
  // given as `selectIndex` stays unchanged.
  const toggle = (group: number, option: number) =>
    setChosen(chosen.map((old, i) => (i !== group ? old : old === option ? -1 : option)));

  const width = adapterSize(props.contentWidth ?? 300);
  const margin = adapterSize(props.itemLeftRightMargin ?? 18);
  const space = adapterSize(props.itemSpace ?? 6);
  // With the defaults, and before scaling, a chip is (300 - 2 * 18 - 6 * 1) / 2 = 129 wide.
  const chip = {
    // Rounded down, or the last one of a line would not fit.
    width: Math.floor((width - 2 * margin - space * (columns - 1)) / columns),
    marginTop: adapterSize(props.itemTopMargin ?? 10),
  };
  return (
    <View style={[styles.panel, { width }]}>
      <ScrollView style={styles.list} contentContainerStyle={styles.content}>
        {data.map((group, i) => (
          <FilterChips
            key={i}
            group={group}
            selectIndex={chosen[i]}
            onSelect={(option) => toggle(i, option)}
            style={{ paddingHorizontal: margin, columnGap: space }}
            chipStyle={chip}
          />
        ))}
      </ScrollView>
      <FilterButtons
        style={styles.bar}
        onReset={() => {
          setChosen(none);
          props.onResetCallBack?.();
        }}
        onConfirm={() => props.onConfirmCallBack?.(chosen)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  list: { flex: 1, backgroundColor: 'white' },
  content: { paddingTop: 12, paddingBottom: 30, rowGap: 10 },
  bar: { borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
});
