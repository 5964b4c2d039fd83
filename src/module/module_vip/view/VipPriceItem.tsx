import type { VipPriceItemBean } from '@common/bean/vipBeans';
import { VipPrice, VipPriceType } from '@common/enum/VipEnums';
import { GradientView, StyleSheet, Text, Touchable } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';

interface VipPriceItemProps {
  price: VipPriceItemBean;
  isChosen: boolean;
  onPress(): void;
}

/** A time that a membership is sold for. */
export const VipPriceItem = ({ price, isChosen, onPress }: VipPriceItemProps) => (
  <Touchable aria-selected={isChosen} onPress={onPress}>
    <GradientView colors={isChosen ? gold : plain} angle={135} style={[styles.card, isChosen && styles.chosen]}>
      <Text style={styles.time}>
        {`${price.type_open_number}${price.type === VipPriceType.YEAR ? '' : '个'}${VipPrice[price.type] ?? ''}`}
      </Text>
      <PriceView isEntityPrice price={price.price} fontSize={24} color="#8A5A14" />
    </GradientView>
  </Touchable>
);

const gold = ['#FBE9C3', '#EFC983'];
const plain = ['white', 'white'];

const styles = StyleSheet.create({
  card: {
    width: 108,
    height: 96,
    justifyContent: 'center',
    alignItems: 'center',
    rowGap: 10,
    borderWidth: 1,
    borderColor: globalColors.splitLineDark,
    borderRadius: 8,
  },
  chosen: { borderColor: '#D9A952' },
  time: { fontSize: 14, color: globalColors.titleColor },
});
