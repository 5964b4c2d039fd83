/*
 * Shows the ways to earn points as a table of three columns: what is done, how often it counts and
 * what it brings. The heading stands outside the list, so it stays in place while the rows scroll.
 * Loading more is off, since `getEvents` takes no page number.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { StyleSheet, Text } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { View } from 'react-native';
import { IntegralApi } from '../api/IntegralApi';
import { EarningWay } from '../bean/EarningWay';
import { IntegralEarnStatus } from '../enum/IntegralEnums';

/** What earns points, and how many. */
export const IntegralEarnScreen = () =>
  wrapWithSafe(
    <>
      <HeaderView title={'integralEarn'.itn()} />
      <View style={styles.row}>
        {['积分行为', '奖励周期', '奖励积分'].map((title) => (
          <Text key={title} style={[styles.cell, styles.head]}>
            {title}
          </Text>
        ))}
      </View>
      <RefreshListView
        enableLoadMore={false}
        onFetch={IntegralApi.getEvents}
        renderItem={({ item }) => <Way data={item} />}
      />
    </>,
  );

function Way({ data }: { data: Partial<EarningWay> }) {
  // `period_type` is looked up as text: '1' reads 一次 and '3' reads 不限. An unknown code finds
  // nothing and leaves the cell empty.
  const { name, period_type, key, integral } = mapRecord(EarningWay, data);
  // Credits of live lessons are shown as an exchange at one to one: with `integral` 5 the cell
  // reads 5学分=5积分, for other keys just 5.
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} style={styles.cell}>
        {name}
      </Text>
      <Text style={styles.cell}>{IntegralEarnStatus[period_type]}</Text>
      <Text style={[styles.cell, styles.reward]}>
        {key === 'live_integral' ? `${integral}学分=${integral}积分` : integral}
      </Text>
    </View>
  );
}

/**
 * Heading and rows share `row` and `cell`, and equal `flex` splits the width in three, so the
 * columns line up whatever the texts are.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    borderBottomWidth: 0.5,
    borderColor: globalColors.splitLine,
    backgroundColor: 'white',
  },
  cell: { flex: 1, fontSize: 14, textAlign: 'center', color: globalColors.contentColor },
  head: { fontWeight: 'bold', color: globalColors.titleColor },
  reward: { color: globalColors.mainColor },
});
