/*
 * Lists the cards that the user has redeemed, with a button below that opens the exchange page.
 * `LoadDataContainerView` fetches the list and hands the reply to `setList`; an empty list shows a
 * notice in its place, while the button stays in both cases. After a card is redeemed, the
 * exchange store sends `StudyCardListRefresh`, the key given here as `refreshKeys`, and the list
 * is fetched anew.
 */
import { listOf } from '@common/helper/load/listOf';
import { FooterButton } from '@common/view/bar/FooterButton';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { type RedeemedCard, StudyCardApi } from '../api/StudyCardApi';
import { StudyCardListRefresh } from '../store/StudyCardExchangeStore';
import { StudyCardList } from '../view/StudyCardList';

/** The study cards that the user has redeemed, and the way to redeem another. */
export function StudyCardListScreen() {
  // Starts empty and is replaced as a whole by each reply that loads.
  const [list, setList] = useState<RedeemedCard[]>([]);
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'studyCard'.itn()} />
      <LoadDataContainerView
        refreshKeys={StudyCardListRefresh}
        onFetch={StudyCardApi.getList}
        onLoadSuccess={(reply) => setList(listOf(reply))}
      >
        {list.length > 0 ? (
          <ScrollView style={globalStyles.flex}>
            <StudyCardList list={list} />
          </ScrollView>
        ) : (
          <EmptyStateView emptyText="暂无兑换记录" />
        )}
        <FooterButton title="学习卡兑换" onSubmit={() => globalRouter.push('studyCardExchange')} />
      </LoadDataContainerView>
    </>,
  );
}
