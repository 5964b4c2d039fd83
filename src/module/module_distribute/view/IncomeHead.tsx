/*
 * Draws the total and a row of periods over a picture. The chosen period lives in the store: a
 * press calls setCurTab, and the observer then draws again with the new curTab marked. The same
 * comparison with curTab drives both the look and aria-selected, so screen readers hear what
 * others see.
 */
import { DistributeDateTypeEnum as Period } from '@common/distribute/distributeEnums';
import { ImageBackground, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { DistributeIncomeStore } from '../store/DistributeIncomeStore';
import { Help } from './Help';
import { Money } from './Money';

/**
 * Shown in this order. The value is also the React key, so no two entries may share one.
 */
const tabs = [
  { name: '今日', value: Period.TODAY },
  { name: '昨日', value: Period.YESTERDAY },
  { name: '本月', value: Period.MONTH },
  { name: '上月', value: Period.LAST_MONTH },
];

/** What was earned in total, and the periods to choose from. */
export const IncomeHead = observer(({ store }: { store: DistributeIncomeStore }) => (
  <ImageBackground source={globalImages.module_distribute_bg_income} style={styles.head}>
    <Help text="收益包含待结算佣金，订单包含已完成、已关闭、待支付及已支付的订单" />
    <Text style={styles.label}>通过平台我已累计赚了</Text>
    <Money price={store.data.income} color="white" fontSize={22} />
    <View role="tablist" style={styles.tabs}>
      {tabs.map(({ name, value }) => (
        <Touchable
          key={value}
          accessibilityRole="tab"
          aria-selected={value === store.curTab}
          style={styles.tab}
          onPress={() => store.setCurTab(value)}
        >
          <Text style={[styles.period, value === store.curTab && styles.chosen]}>{name}</Text>
        </Touchable>
      ))}
    </View>
  </ImageBackground>
));

/**
 * The tabs are fixed to the bottom of the head, whatever the height of the lines above. Four of 75
 * take 300; in a head 375 wide, 345 remain between the margins, which leaves three gaps of 15.
 */
const styles = StyleSheet.create({
  head: { height: 156, paddingTop: 28, alignItems: 'center', rowGap: 8, backgroundColor: globalColors.mainColor },
  label: { fontSize: 14, color: 'white' },
  tabs: {
    position: 'absolute',
    bottom: 10,
    left: 15,
    right: 15,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  tab: { width: 75, height: 32, justifyContent: 'center', alignItems: 'center' },
  period: { fontSize: 14, color: globalColors.unEnableColor },
  chosen: { fontSize: 16, color: 'white' },
});
