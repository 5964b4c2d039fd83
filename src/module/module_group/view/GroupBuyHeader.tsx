/*
 * Shows a band with the group price, the group size and the price for buying alone on one side,
 * the number who joined and a countdown on the other. All of it is read from the group context,
 * and only isGoodsPage comes from the page. TimeLeft passes the seconds that remain to its child
 * function, which turns them into text.
 */
import { countDownTimeFormat } from '@common/helper/value/duration';
import { isIOS } from '@common/style/device';
import { Picture, StyleSheet, Text } from '@common/ui';
import { TimeLeft } from '@common/view/form/TimeLeft';
import { PriceView } from '@common/view/price/PriceView';
import { useContext } from 'react';
import { View } from 'react-native';
import { GroupContextContext } from './GroupContextContext';

/** The group price of a product, and how long it lasts. */
export function GroupBuyHeader({ isGoodsPage }: { isGoodsPage: boolean }) {
  const { isShowGroup, spellGroupData: offer } = useContext(GroupContextContext);
  // This return has to stay below useContext, as React needs the same hooks to run in the same
  // order at each render.
  if (!isShowGroup) return null;
  // Both prices of the band get this one value, so they are shown in the same form.
  const isEntityPrice = isGoodsPage || !isIOS();
  return (
    <View style={styles.band}>
      <View>
        <PriceView price={offer.spell_price} isEntityPrice={isEntityPrice} fontSize={24} color="white" />
        <View style={globalStyles.rowItemCenter}>
          <Text style={styles.size}>{offer.user_num}人团</Text>
          <PriceView price={offer.price} isMidLinePrice isEntityPrice={isEntityPrice} color="white" />
        </View>
      </View>
      <View style={styles.right}>
        <Text style={styles.joined}>已拼{offer.join_num}</Text>
        <View style={globalStyles.rowItemCenter}>
          <Picture source={globalImages.module_course_ic_group_buy_left_time} style={styles.clock} />
          <TimeLeft end={offer.end_time}>
            {(seconds) => <Text style={styles.time}>{countDownTimeFormat(seconds)}</Text>}
          </TimeLeft>
        </View>
      </View>
    </View>
  );
}

/**
 * The tabular-nums variant gives digits one width, so the time does not shift sideways while it
 * counts down.
 */
const styles = StyleSheet.create({
  band: {
    height: 64,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: '#FF3859',
  },
  size: {
    marginRight: 6,
    paddingHorizontal: 7,
    borderRadius: 8,
    fontSize: 12,
    lineHeight: 16,
    color: globalColors.mainColor,
    backgroundColor: 'white',
  },
  right: { alignItems: 'flex-end', rowGap: 10 },
  joined: { fontSize: 12, color: 'white' },
  clock: { width: 14, height: 14, marginRight: 5 },
  time: { fontSize: 14, color: 'white', fontVariant: ['tabular-nums'] },
});
