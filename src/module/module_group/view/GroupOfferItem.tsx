/*
 * Reshapes a group offer into the data that the goods and course rows take, and gives them a
 * content view with the group's size, period and prices. Goods and courses differ in the fields
 * that supply the id and the name, while the prices are prepared once for both.
 */
import { schoolTime } from '@common/helper/value/date';
import { StyleSheet, Text } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { CourseItemView } from '@feature/course/view/CourseItemView';
import { GoodsItem } from '@feature/goods/view/GoodsItem';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { GroupOffer } from '../bean/groupRecords';

interface GroupOfferItemProps {
  data: GroupOffer;
  isGoods: boolean;
}

/** A product that groups get for less, as the lists of its kind show it. */
export function GroupOfferItem({ data, isGoods }: GroupOfferItemProps) {
  // An offer with price 100 and spell_price 80 becomes price 80 with an underlined_price of 100.
  const prices = { price: data.spell_price, underlined_price: data.price, is_join_spell: 0 };
  if (isGoods) {
    // The order matters: prices follows data to replace its price, and id and name come last to
    // win over fields of the same name.
    const goods = { ...data, ...prices, id: data.goods_id, name: data.goods };
    return <GoodsItem data={goods} contentView={<GroupJoinAndPrice data={data} style={styles.inGoods} />} />;
  }
  // The id is the offer's spell_id here, whereas goods take their goods_id.
  const course = {
    ...data,
    ...prices,
    id: data.spell_id,
    title: data.course,
    is_has_coupon: data.has_coupon,
    has_buy: 0,
  };
  return (
    <CourseItemView
      closePriceFlex
      data={course}
      contentView={<GroupJoinAndPrice data={data} style={styles.inCourse} />}
    />
  );
}

/**
 * Both ends of the period pass through this, so they show as days without a time.
 */
const day = (moment: number) => schoolTime(moment, 'yyyy/MM/dd');

/**
 * The join label is plain text without a press handler of its own.
 */
const GroupJoinAndPrice = ({ data, style }: { data: GroupOffer; style: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <View style={globalStyles.rowItemCenter}>
      <Text style={styles.size}>{`${data.user_num}人团`}</Text>
      <Text style={styles.period}>{`${day(data.start_time)}-${day(data.end_time)}`}</Text>
    </View>
    <View style={styles.prices}>
      <PriceView price={data.spell_price} fontSize={16} />
      <PriceView isMidLinePrice price={data.price} fontSize={12} color="#999999" />
      <Text style={styles.join}>去拼团</Text>
    </View>
  </View>
);

/**
 * The automatic left margin of join takes the free width and moves the label to the right edge;
 * its overflow clips the background to the round corners.
 */
const styles = StyleSheet.create({
  inGoods: { marginTop: 10 },
  inCourse: { marginTop: 8 },
  size: {
    height: 18,
    marginRight: 6,
    paddingHorizontal: 4,
    borderWidth: 0.5,
    borderRadius: 3,
    borderColor: globalColors.mainColor,
    fontSize: 12,
    lineHeight: 17,
    color: '#ee1f1f',
  },
  period: { fontSize: 12, color: '#999999' },
  prices: { marginTop: 6, flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  join: {
    width: 68,
    height: 27,
    marginLeft: 'auto',
    borderRadius: 13.5,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 27,
    textAlign: 'center',
    color: 'white',
    backgroundColor: globalColors.mainColor,
  },
});
