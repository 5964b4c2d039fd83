/*
 * Shows the bonus balance above a table of past payouts. LoadDataContainerView fetches the reply
 * and hands it to setSummary, and both the card and the rows are drawn from that one state. The
 * button at the bottom only navigates to the withdraw page, so no money moves from here.
 * Refreshing the Progress key, which the withdraw store does after a payout, is what brings a new
 * row and a lower balance onto this page.
 */
import { listOf } from '@common/helper/load/listOf';
import { ImageBackground, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { PriceView } from '@common/view/price/PriceView';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ClockinApi } from '../api/ClockinApi';
import type { WithdrawalRecord, WithdrawalSummary } from '../bean/clockinRecords';
import { ClockinRefreshKeys } from '../enum/ClockinEnums';
import { ClockinButton } from '../view/ClockinButton';

/**
 * Keyed by drawal_type. A type other than 1 or 2 finds no text here, so its status cell stays
 * blank while the row keeps its time and amount.
 */
const states: Record<number, string> = { 1: '提现成功', 2: '提现失败' };

/** What is left of the user's bonuses, and what was paid out. */
export function ClockinWithdrawRecordScreen() {
  // Undefined until a reply has arrived, hence the fallbacks below: the balance reads 0 and listOf
  // gets undefined instead of an array.
  const [summary, setSummary] = useState<WithdrawalSummary>();
  // Both prices go to PriceView as they come, in fen, so a balance of 1250 stands for 12.5 yuan.
  // Multiplying by 100, as the withdraw page does with its yuan total, would be wrong here.
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'clockinWithdraw'.itn()} />
      <LoadDataContainerView
        refreshKeys={ClockinRefreshKeys.Progress}
        onFetch={ClockinApi.getWidthdrawRecord}
        onLoadSuccess={(reply) => setSummary(reply)}
      >
        <ScrollView>
          <ImageBackground source={globalImages.module_clockin_withdraw} style={styles.card}>
            <Text style={styles.cardText}>待提现奖金</Text>
            <PriceView price={summary?.reward_balance ?? 0} isNeedShowFree={false} color="white" fontSize={32} />
            <Touchable
              hitSlop={12}
              style={styles.rule}
              onPress={() => showAlert('奖金余额=累计奖金-已提现奖金', 'rule')}
            >
              <Picture source={globalImages.module_clockin_tips} style={styles.sign} />
              <Text style={styles.cardText}>{'rule'.itn()}</Text>
            </Touchable>
          </ImageBackground>
          <View style={styles.line}>
            {['提现时间', '提现金额', '提现状态'].map((title) => (
              <Text key={title} style={[styles.cell, styles.head]}>
                {title}
              </Text>
            ))}
          </View>
          {listOf<WithdrawalRecord>(summary?.info).map(({ id, drawal_time, drawal_price, drawal_type }) => (
            <View key={id} style={styles.line}>
              <Text style={styles.cell}>{formatTime(drawal_time, 'yyyy-MM-dd hh:mm:ss')}</Text>
              <View style={[globalStyles.flex, globalStyles.center]}>
                <PriceView price={drawal_price} fontSize={15} />
              </View>
              <Text style={styles.cell}>{states[drawal_type]}</Text>
            </View>
          ))}
        </ScrollView>
        <ClockinButton title="立即提现" onPress={() => globalRouter.push('clockinWithdraw')} />
      </LoadDataContainerView>
    </>,
  );
}

/**
 * The titles and the records share `line` and `cell`, which keeps the three columns aligned. The
 * amount sits in a flex View of its own because PriceView is not given the cell style. `head` must
 * follow `cell` in the style array, or its colour would lose.
 */
const styles = StyleSheet.create({
  card: {
    height: 120,
    margin: 15,
    paddingHorizontal: 20,
    justifyContent: 'center',
    rowGap: 8,
    borderRadius: 10,
    backgroundColor: globalColors.mainColor,
  },
  cardText: { fontSize: 14, color: 'white' },
  rule: { position: 'absolute', right: 15, bottom: 12, flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  sign: { width: 14, height: 14 },
  line: {
    minHeight: 48,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 0.5,
    borderColor: globalColors.splitLine,
    backgroundColor: 'white',
  },
  cell: { flex: 1, fontSize: 13, textAlign: 'center', color: globalColors.contentColor },
  head: { fontWeight: 'bold', color: globalColors.titleColor },
});
