/*
 * Turns each discount rule into one centred line of a coloured strip. The type of a rule decides
 * its wording and which of its numbers are read. Type and condition together form the key of a
 * line, so no two rules may share both.
 */
import { StyleSheet, Text } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { View } from 'react-native';
import type { DiscountRule } from '../../bean/ShopInfoBean';
import { DiscountRuleTypeEnum } from '../../enum/DiscountRuleTypeEnum';

const { CountPrice, AmountPrice } = DiscountRuleTypeEnum;

/**
 * `condition` is a number of courses for the first two wordings, but an amount of money for the
 * last, where `PriceView` formats it. A `price` of 500 reads as 5 off, and a `rebate` of 85 as
 * 8.5折, which means paying 85 percent.
 */
function Rule({ type, condition, price, rebate }: DiscountRule) {
  if (type === CountPrice) return <Text style={styles.text}>{`已满${condition}门课程，优惠${price / 100}`}</Text>;
  if (type !== AmountPrice) return <Text style={styles.text}>{`已满${condition}门课程，打${rebate / 10}折`}</Text>;
  return (
    <>
      <Text style={styles.text}>已满</Text>
      <PriceView price={condition} style={styles.price} />
      <Text style={styles.text}>，优惠</Text>
      <PriceView price={price} style={styles.price} />
    </>
  );
}

/** What buying several courses together has earned. */
export const DiscountRules = ({ rules }: { rules: DiscountRule[] }) => (
  <View style={styles.strip}>
    {rules.map((rule) => (
      <View key={`${rule.type} ${rule.condition}`} style={styles.rule}>
        <Rule {...rule} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  strip: { paddingVertical: 6, backgroundColor: '#FFF1C6' },
  rule: { minHeight: 22, flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  text: { fontSize: 13, color: globalColors.mainColor },
  price: { fontSize: 13, color: globalColors.mainColor },
});
