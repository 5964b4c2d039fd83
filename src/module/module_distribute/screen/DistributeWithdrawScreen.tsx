/*
 * Shows what can be withdrawn on a card and, below it, the withdrawals of one chosen year. The
 * container fetches the summary, while the list has a fetch of its own that takes the year as its
 * query. The summary's created_at also decides how far back the year picker reaches. The button
 * that leads to the payment page is left out on iOS.
 */
import { DistributeApi } from '@common/distribute/DistributeApi';
import { DistributeWithdrawBean } from '@common/distribute/distributeBeans';
import { mapRecord } from '@common/helper/load/mapRecord';
import { schoolTime } from '@common/helper/value/date';
import { isIOS } from '@common/style/device';
import { Picture, StyleSheet, Text } from '@common/ui';
import { Picker } from '@common/ui/picker';
import { FooterButton } from '@common/view/bar/FooterButton';
import { today } from '@common/view/calendar/days';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { useState } from 'react';
import { View } from 'react-native';
import { WithdrawCard } from '../view/WithdrawCard';
import { WithdrawItem } from '../view/WithdrawItem';

/** What the user can withdraw, and what he withdrew in a year. */
export function DistributeWithdrawScreen() {
  const [info, setInfo] = useState(new DistributeWithdrawBean());
  // React calls the function for the first render only, so a page left open over New Year keeps
  // its year until the user picks another.
  const [startAt, setStartAt] = useState(presentYear);
  // Apple lets nobody withdraw money here: there is no bar at the bottom.
  const wrap = isIOS() ? wrapWithSafe : wrapWithBottomSafe;
  // getWithdrawData is handed over without its object, so it must not rely on this. In the picker
  // an empty result falls back to the year already chosen, which keeps NaN out of the query;
  // Number covers a year that comes back as text.
  return wrap(
    <>
      <HeaderView title={'distributeWithdraw'.itn()} />
      <LoadDataContainerView
        onFetch={DistributeApi.getWithdrawData}
        onLoadSuccess={(reply) => setInfo(mapRecord(DistributeWithdrawBean, reply))}
      >
        <WithdrawCard info={info} />
        <View style={styles.year}>
          <Picker
            data={yearsSince(info.created_at)}
            value={[startAt]}
            onOk={([year = startAt]) => setStartAt(Number(year))}
          >
            <View style={styles.chosen}>
              <Text style={globalStyles.titleText}>{startAt}</Text>
              <Picture source={globalImages.module_distribute_ic_withdraw_down} style={styles.arrow} />
            </View>
          </Picker>
        </View>
        <View style={styles.head}>
          <Text style={globalStyles.normalText}>提现时间</Text>
          <Text style={globalStyles.normalText}>提现金额</Text>
        </View>
        <RefreshListView
          query={startAt}
          onFetch={(page, year: number) => DistributeApi.getWithdrawList(year, page)}
          renderItem={({ item }) => <WithdrawItem data={item} />}
        />
        {!isIOS() && (
          <FooterButton title={'immediateWithdraw'.itn()} onSubmit={() => globalRouter.push('distributePayment')} />
        )}
      </LoadDataContainerView>
    </>,
  );
}

/**
 * The calendar's today() starts with the four digits of the year.
 */
const presentYear = () => Number(today().slice(0, 4));

/** This year first. */
function yearsSince(seconds: number) {
  // Both ends count: with a start in 2022 and the present year 2025 the count is 2025 - 2022 + 1 =
  // 4, which gives 2025, 2024, 2023 and 2022. A start after this year gives an empty list.
  const thisYear = presentYear();
  const count = thisYear - Number(schoolTime(seconds, 'yyyy')) + 1;
  return Array.from({ length: Math.max(count, 0) }, (_, ago) => ({
    label: String(thisYear - ago),
    value: thisYear - ago,
  }));
}

const styles = StyleSheet.create({
  year: { marginHorizontal: 15, flexDirection: 'row' },
  chosen: { height: 40, flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  arrow: { width: 10, height: 6 },
  head: {
    height: 44,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: 'white',
  },
});
