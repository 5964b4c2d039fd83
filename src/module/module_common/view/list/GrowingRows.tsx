import { StyleSheet } from '@common/ui';
import { type ReactNode, useEffect, useState } from 'react';
import { View, type ViewStyle } from 'react-native';

interface GrowingRowsProps<Row> {
  rows: Row[];
  renderRow(row: Row, index: number): ReactNode;
  /** What a row usually takes, so that what stands below keeps its place. */
  rowHeight: number;
}

const AT_ONCE = 20;

/**
 * Many rows within a page that scrolls as a whole. The first ones are drawn at once and the others in small portions, so
 * that a press is answered meanwhile.
 */
export function GrowingRows<Row>({ rows, renderRow, rowHeight }: GrowingRowsProps<Row>) {
  const [drawn, setDrawn] = useState(AT_ONCE);
  const isGrowing = drawn < rows.length;
  useEffect(() => {
    if (!isGrowing) return;
    const timer = setTimeout(() => setDrawn(drawn + AT_ONCE), 50);
    return () => clearTimeout(timer);
  }, [isGrowing, drawn]);
  return (
    <>
      {rows.slice(0, drawn).map((row, index) => (
        <View key={index} style={styles.row}>
          {renderRow(row, index)}
        </View>
      ))}
      {isGrowing && <View style={{ height: (rows.length - drawn) * rowHeight }} />}
    </>
  );
}

// Browsers skip the rows that are out of sight.
const styles = StyleSheet.create({
  row: { web: { contentVisibility: 'auto', containIntrinsicHeight: 'auto 80px' } as ViewStyle },
});
