/*
 * Draws one customer of the user: whether the bond still holds, since when, the latest order and
 * what was bought in all. The partial record is first mapped to its bean, and everything below
 * reads the bean. The card only shows; it has no press handler and no state.
 */
import { DistributeCustomerBean } from '@common/distribute/distributeBeans';
import { DistributeCustomerStatusEnum as Status } from '@common/distribute/distributeEnums';
import { mapRecord } from '@common/helper/load/mapRecord';
import { ImageExt, Picture, StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import { Money } from './Money';

export function DistributeCustomerItem({ data }: { data: Partial<DistributeCustomerBean> }) {
  // The card calls getTimeRange, getMobile and getRecentOrderTime, which belong to the class, so
  // plain data would not do.
  const customer = mapRecord(DistributeCustomerBean, data);
  // Changes only the badge, its word and its colour; the times and figures of a lost customer are
  // drawn like those of the others.
  const isLost = customer.status === Status.UNBIND;
  return (
    <View style={styles.card}>
      <Text style={[styles.badge, isLost && styles.lost]}>{isLost ? '失效' : '有效'}</Text>
      <Text style={styles.text}>绑定时间：{customer.getTimeRange()}</Text>
      <View style={styles.person}>
        <View>
          <ImageExt source={{ uri: customer.avatar }} style={styles.avatar} />
          {customer.distribute_member_status === Status.UNBIND && (
            <Picture source={globalImages.module_distribute_ic_distribute} style={styles.mark} />
          )}
        </View>
        <View style={styles.texts}>
          <View style={globalStyles.rowItemCenter}>
            <Text numberOfLines={1} style={[globalStyles.titleText, styles.name]}>
              {customer.nickname}
            </Text>
            <Text style={globalStyles.titleText}>（{customer.getMobile()}）</Text>
          </View>
          <Text style={styles.text}>最近下单时间：{customer.getRecentOrderTime()}</Text>
        </View>
      </View>
      <View style={styles.foot}>
        <Text style={[styles.text, globalStyles.flex]}>订单笔数：{customer.total}</Text>
        <Text style={styles.text}>成交金额：</Text>
        <Money price={customer.total_price} fontSize={15} />
      </View>
    </View>
  );
}

/**
 * The badge is placed absolutely in the top right corner, so it takes no room from the lines
 * beside it. `lost` follows it in the style list and replaces only its background. `name` may
 * shrink, so a long nickname is cut while the phone number next to it keeps its width.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, paddingTop: 14, paddingHorizontal: 15, backgroundColor: 'white' },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderBottomLeftRadius: 10,
    fontSize: 12,
    color: 'white',
    backgroundColor: globalColors.mainColor,
  },
  lost: { backgroundColor: '#BBB' },
  text: { fontSize: 13, color: globalColors.supportColor },
  person: { marginVertical: 14, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  avatar: { width: 46, height: 46, borderRadius: 23 },
  mark: { position: 'absolute', top: -2, right: -4, width: 18, height: 18 },
  texts: { flex: 1, rowGap: 6 },
  name: { flexShrink: 1 },
  foot: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 0.5,
    borderColor: globalColors.splitLine,
  },
});
