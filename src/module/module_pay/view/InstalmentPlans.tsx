/*
 * Draws the instalment plans of the store as a grid of radio cards, and hands the index of a
 * pressed card back through choosePlan. As an observer it redraws when the list or the choice
 * changes; an empty list leaves an empty grid.
 */
import { StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { PayStore } from '../store/PayStore';

/** A share as a percentage: 0.023 are 2.3. */
const percent = (rate: number) => Number((rate * 100).toFixed(2));

export const InstalmentPlans = observer(({ store }: { store: PayStore }) => (
  <View style={styles.grid}>
    {store.fpayObj.map(({ per_amount, nper, per_charge, rate }, index) => {
      // The choice is a position in fpayObj, and paying reads the plan by the same index, so the
      // cards must not be sorted or filtered here; -1 marks none.
      const isChosen = index === store.selectFpay;
      return (
        <Touchable
          key={nper}
          accessibilityRole="radio"
          aria-checked={isChosen}
          style={[styles.plan, isChosen && styles.chosen]}
          onPress={() => store.choosePlan(index)}
        >
          <Text style={styles.amount}>{`¥${per_amount}x${nper}期`}</Text>
          <Text style={styles.terms}>{`手续费：    ${per_charge}元/期`}</Text>
          <Text style={styles.terms}>{`费率：       ${percent(rate)}%`}</Text>
        </Touchable>
      );
    })}
  </View>
));

/**
 * Each plan has a transparent border of the same width, so choosing one does not shift its
 * content.
 */
const styles = StyleSheet.create({
  grid: { padding: 10, flexDirection: 'row', flexWrap: 'wrap', backgroundColor: 'white' },
  plan: {
    width: 167,
    margin: 5,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: 'transparent',
    backgroundColor: globalColors.backgroundColor,
  },
  chosen: { borderColor: globalColors.mainColor, backgroundColor: 'white' },
  amount: { fontSize: 15, fontWeight: '600', color: globalColors.titleColor },
  terms: { marginTop: 6, fontSize: 12, color: globalColors.contentColor },
});
