/*
 * Lists the user's challenges under a filter menu and, except on iOS, a card with the bonus total
 * that leads to the payout records. The store owns the filter state, and its load function reads
 * the chosen filter at the moment of each request. Choosing a filter therefore only has to make
 * the container load again; the reply then replaces both the total and the list.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { isIOS } from '@common/style/device';
import { Button, StyleSheet, Text } from '@common/ui';
import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { type LoadDataContainerRef, LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { PriceView } from '@common/view/price/PriceView';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { View } from 'react-native';
import { ClockinRefreshKeys } from '../enum/ClockinEnums';
import { MyClockinStore } from '../store/MyClockinStore';
import { ClockinItem } from '../view/ClockinItem';

/** The challenges that the user has joined, and what they have brought. */
export const MyClockinScreen = observer(() => {
  const store = usePageStore(() => new MyClockinStore());
  // The filter menu needs this handle because a changed filter is not a refresh key: without the
  // call to loadData the old list would stay.
  const container = useRef<LoadDataContainerRef>(null);
  // The list's own refreshing and paging are switched off, as the container does the loading and
  // one reply holds the whole list shown. The reward is already in fen, so PriceView gets it
  // unscaled.
  return wrapWithSafe(
    <>
      <HeaderView title={'clockinMine'.itn()} />
      <LoadDataContainerView
        ref={container}
        refreshKeys={ClockinRefreshKeys.Progress}
        onFetch={store.load}
        onLoadSuccess={(reply) => store.setBean(reply)}
      >
        {!isIOS() && (
          <View style={styles.card}>
            <Text style={globalStyles.normalText}>我的奖金累计</Text>
            <View style={globalStyles.rowItemBetweenCenter}>
              <PriceView price={store.reward} isNeedShowFree={false} fontSize={26} />
              <Button type="primary" size="small" onPress={() => globalRouter.push('clockinWithdrawRecord')}>
                {'clockinWithdraw'.itn()}
              </Button>
            </View>
          </View>
        )}
        <DropdownMenuWrapper data={store.classify} onSelectCallBack={() => container.current?.loadData(false, true)}>
          <RefreshListView
            data={store.list}
            enableRefresh={false}
            enableLoadMore={false}
            renderItem={({ item }) => <ClockinItem showBottom item={item} />}
          />
        </DropdownMenuWrapper>
      </LoadDataContainerView>
    </>,
  );
});

const styles = StyleSheet.create({
  card: { margin: 15, padding: 15, rowGap: 8, borderRadius: 10, backgroundColor: 'white' },
});
