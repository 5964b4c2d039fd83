/*
 * Shows rows of any type in a titled bottom sheet whose height depends on the window. The caller
 * draws each row through `renderItem`; the rows scroll, while an optional component below them
 * stays in place.
 */
import { BottomSheet, StyleSheet } from '@common/ui';
import { closeModal } from '@common/ui/modal/dialogs';
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';

interface BottomListModalViewProps<Row> {
  title: string;
  data: Row[];
  /**
   * Called straight from `map`, which adds no keys, so the returned element has to bring its own.
   */
  renderItem(row: Row, index: number): ReactNode;
  /** Stands below the list. */
  BottomComponent?: ReactNode;
  /** Between two rows, in design points. */
  sepSize?: number;
  /** Leaves room for more rows than there are. */
  isTall?: boolean;
  rootStyle?: StyleProp<ViewStyle>;
}

/** A list on a sheet. */
export function BottomListModalView<Row>({
  title,
  data,
  renderItem,
  sepSize = 10,
  ...props
}: BottomListModalViewProps<Row>) {
  const { height } = useWindowDimensions();
  // For a window 900 high the sheet grows to 600 at most, and a tall one is at least 360.
  // `rootStyle` comes later in the style array and can override both.
  const limits = { maxHeight: (height * 2) / 3, minHeight: props.isTall ? (height * 2) / 5 : undefined };
  return (
    <BottomSheet title={title} onClose={() => closeModal()} style={[limits, props.rootStyle]}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={[styles.content, StyleSheet.create({ gap: { rowGap: sepSize } }).gap]}
      >
        {data.map(renderItem)}
      </ScrollView>
      {props.BottomComponent}
    </BottomSheet>
  );
}

/**
 * `flexShrink` makes the list give way and scroll once the sheet has reached its greatest height,
 * which keeps `BottomComponent` visible.
 */
const styles = StyleSheet.create({ list: { flexShrink: 1 }, content: { paddingTop: 8, paddingBottom: 15 } });
