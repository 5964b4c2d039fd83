/*
 * Wraps a ScrollView that jumps without animation to the chosen row whenever its content changes
 * size.
 */
import { adapterSize } from '@common/style/ScaledStyleSheet';
import { useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

interface OptionListProps extends ScrollViewProps {
  rowHeight: number;
  chosen?: number;
}

/** Opens with the chosen row in view. */
export function OptionList({ rowHeight, chosen = 0, ...props }: OptionListProps) {
  const list = useRef<ScrollView>(null);
  // Three rows stay visible above the chosen one: row 10 scrolls by 7 row heights, and rows 0 to 3
  // by nothing.
  const y = Math.max(0, chosen - 3) * adapterSize(rowHeight);
  return (
    <ScrollView ref={list} onContentSizeChange={() => list.current?.scrollTo({ y, animated: false })} {...props} />
  );
}
