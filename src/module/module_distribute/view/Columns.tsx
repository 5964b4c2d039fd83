import { GradientView, StyleSheet } from '@common/ui';
import { Children, Fragment, type ReactNode } from 'react';
import { View } from 'react-native';

interface ColumnsProps {
  /** Of the lines between the columns, which fade out at both ends. */
  lineColor?: string;
  children: ReactNode;
}

/** Each `Column` in it takes the same share of the width. */
export const Columns = ({ lineColor = '#DDD', children }: ColumnsProps) => (
  <View style={styles.row}>
    {Children.map(children, (column, index) => (
      <Fragment key={index}>
        {index > 0 && (
          <GradientView colors={['transparent', lineColor, 'transparent']} angle={180} style={styles.line} />
        )}
        {column}
      </Fragment>
    ))}
  </View>
);

export const Column = ({ children }: { children: ReactNode }) => <View style={styles.column}>{children}</View>;

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  line: { width: 1, height: 40 },
  column: { flex: 1, alignItems: 'center', rowGap: 8 },
});
