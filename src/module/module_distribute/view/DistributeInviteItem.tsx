/*
 * Draws one row with the friend's picture and name, the number of orders and the commission from
 * them, all read from the mapped bean.
 */
import { DistributeInviteItemBean } from '@common/distribute/distributeBeans';
import { mapRecord } from '@common/helper/load/mapRecord';
import { ImageExt, StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';

/** A friend whom the user invited, and what came of it. */
export function DistributeInviteItem({ data }: { data: Partial<DistributeInviteItemBean> }) {
  const friend = mapRecord(DistributeInviteItemBean, data);
  // The commission is divided by 100 and rounded to a whole number: 12345 becomes 123.45 and shows
  // as 123, 50 shows as 1, and 49 as 0.
  return (
    <View style={styles.row}>
      <ImageExt source={{ uri: friend.avatar }} style={styles.avatar} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={globalStyles.titleText}>
          {friend.nickname}
        </Text>
        <View style={styles.figures}>
          <Text style={styles.text}>邀请订单：{friend.subordinate_count}笔</Text>
          <Text style={styles.text}>邀请佣金：￥{Math.round(friend.subordinate_commission / 100)}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The line is the border of `texts`, not of `row`, so it starts beside the picture and not under
 * it.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: 15, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  avatar: { width: 46, height: 46, borderRadius: 23 },
  texts: {
    flex: 1,
    height: 78,
    justifyContent: 'center',
    rowGap: 8,
    borderBottomWidth: 0.5,
    borderColor: globalColors.splitLine,
  },
  figures: { flexDirection: 'row', columnGap: 20 },
  text: { fontSize: 13, color: globalColors.supportColor },
});
