import { isBrowser } from '@common/style/device';
import { memo, type ReactNode, useEffect, useState } from 'react';
import { View, type ViewStyle } from 'react-native';

interface GrowingRowsProps<Row> {
  rows: Row[];
  /** The same function each time, or all rows are drawn anew. */
  renderRow(row: Row): ReactNode;
  /** What a row usually takes, so that what stands below keeps its place. */
  rowHeight: number;
}

const AT_ONCE = 20;
/** Browsers lay out a portion when it comes into sight: small enough for one frame of a slow phone. */
const PORTION = 10;

/**
 * Many rows within a page that scrolls as a whole. The first ones are drawn at once and the others in small portions, so
 * that a press is answered meanwhile.
 */
export function GrowingRows<Row>({ rows, ...row }: GrowingRowsProps<Row>) {
  const [drawn, setDrawn] = useState(AT_ONCE);
  const isGrowing = drawn < rows.length;
  useEffect(() => {
    if (!isGrowing) return;
    const timer = setTimeout(() => setDrawn(drawn + AT_ONCE), 50);
    return () => clearTimeout(timer);
  }, [isGrowing, drawn]);
  const starts = Array.from({ length: Math.ceil(Math.min(drawn, rows.length) / PORTION) }, (_, i) => i * PORTION);
  return (
    <>
      {starts.map((start) => (
        <Portion key={start} rows={rows} start={start} {...row} />
      ))}
      {isGrowing && <View style={{ height: (rows.length - drawn) * row.rowHeight }} />}
    </>
  );
}

const Portion = memo(({ rows, start, renderRow, rowHeight }: GrowingRowsProps<any> & { start: number }) => {
  const portion = rows.slice(start, start + PORTION);
  const height = `${portion.length * rowHeight}px`;
  // Browsers skip what is out of sight. Those of 2021 know the first of the two sizes alone.
  const skipped = {
    contentVisibility: 'auto',
    containIntrinsicSize: `1px ${height}`,
    containIntrinsicHeight: `auto ${height}`,
  };
  return (
    <View style={isBrowser && (skipped as ViewStyle)}>
      {portion.map((row, index) => (
        <View key={index}>{renderRow(row)}</View>
      ))}
    </View>
  );
});
