/*
 * Gives each kind of offer a tab with a list of its own, which fetches by page number.
 */
import { Tabs } from '@common/ui';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { GroupApi } from '../api/GroupApi';
import { GroupBuyType, GroupBuyTypeText, GroupBuyTypeVal } from '../enum/GroupEnums';
import { GroupOfferItem } from './GroupOfferItem';

/**
 * Titles and lists are both mapped from this array, which keeps them in step; a kind added here
 * also needs its entries in GroupBuyTypeText and GroupBuyTypeVal.
 */
const kinds = [GroupBuyType.CLASSES, GroupBuyType.COURSE, GroupBuyType.GOODS];
const tabs = kinds.map((kind) => ({ title: GroupBuyTypeText[kind] }));

/** The offers that run. */
export const GroupListPage = () => (
  <Tabs tabs={tabs} tabBarBackgroundColor="white">
    {kinds.map((kind) => (
      <RefreshListView
        key={kind}
        onFetch={(page) => GroupApi.groupList(GroupBuyTypeVal[kind], page)}
        renderItem={({ item }) => <GroupOfferItem data={item} isGoods={kind === GroupBuyType.GOODS} />}
      />
    ))}
  </Tabs>
);
