import { globalColors } from '@common/style/colors';
import { StyleSheet, Text } from '@common/ui';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { PriceView } from './PriceView';

interface AmountRowProps extends Pick<ComponentProps<typeof PriceView>, 'color' | 'isEntityPrice' | 'isNeedShowFree'> {
  label: string;
  fen: number;
  /** For what is taken off the price; such a line is red. */
  sign?: '-';
}

/** A line of a bill. Nothing reads as an amount there, unless told otherwise, and not as "free". */
export function AmountRow({
  label,
  fen,
  sign,
  color = sign ? globalColors.mainColor : globalColors.titleColor,
  isNeedShowFree = false,
  isEntityPrice,
}: AmountRowProps) {
  const text = [styles.amount, { color }];
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      {sign && <Text style={text}>{sign}</Text>}
      <PriceView
        price={fen}
        isNeedShowFree={isNeedShowFree}
        isEntityPrice={isEntityPrice}
        style={text}
        freeStyle={text}
        unitStyle={styles.unit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 30, flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, fontSize: 14, color: globalColors.contentColor },
  amount: { fontSize: 14 },
  unit: { fontSize: 12, alignSelf: 'center', marginBottom: 0 },
});
