/*
 * Draws four tiles from one list, each with a picture, a count and a label, and each opening the
 * page behind its count. Two of them lead to the same order page and differ only in the type they
 * pass.
 */
import type { DistributeCenterBean } from '@common/distribute/distributeBeans';
import { DistributeOrderTypeEnum } from '@common/distribute/distributeEnums';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';

/** How many orders, customers and invited friends there are. */
export function TotalView({ data }: { data: DistributeCenterBean }) {
  // Built on each render, since the counts come from `data`. The label doubles as the React key,
  // so it must be unique.
  const tiles = [
    {
      picture: globalImages.module_distribute_ic_total_order,
      count: data.self_count,
      label: '分销订单',
      // Passes no type, so the page falls back on whatever it does without one.
      open: () => globalRouter.push('distributeOrder'),
    },
    {
      picture: globalImages.module_distribute_ic_total_customer,
      count: data.customers_count,
      label: '累计客户',
      open: () => globalRouter.push('distributeCustom'),
    },
    {
      picture: globalImages.module_distribute_ic_total_invite_order,
      count: data.subordinate_count,
      label: '邀请订单',
      // Passes INVITE, so that the page can tell this from the tile for the user's own orders.
      open: () => globalRouter.push('distributeOrder', { type: DistributeOrderTypeEnum.INVITE }),
    },
    {
      picture: globalImages.module_distribute_ic_total_invite,
      count: data.members_count,
      label: '累计邀请',
      open: () => globalRouter.push('distributeInviteStatis'),
    },
  ];
  return (
    <View style={styles.row}>
      {tiles.map(({ picture, count, label, open }) => (
        <Touchable key={label} style={styles.tile} onPress={open}>
          <Picture source={picture} style={styles.picture} />
          <Text style={styles.count}>{count}</Text>
          <Text style={globalStyles.supportText}>{label}</Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * With `flex: 1` the tiles share the width evenly, a quarter each; a fifth would narrow them all.
 */
const styles = StyleSheet.create({
  row: { marginTop: 12, paddingVertical: 18, flexDirection: 'row', backgroundColor: 'white' },
  tile: { flex: 1, alignItems: 'center', rowGap: 6 },
  picture: { width: 36, height: 36 },
  count: { fontSize: 17, fontWeight: 'bold', color: globalColors.titleColor },
});
