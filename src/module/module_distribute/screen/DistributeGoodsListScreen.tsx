/*
 * Lists one kind of product page by page, under a bar of filters and sort orders. The `type` param
 * sets the kind, which goes into each request and decides which filters there are. What the user
 * picks changes `menu.query`, which the list hands back to onFetch as `chosen`. Each reply also
 * tells the commission type, which all rows need to show what they earn.
 */
import { DistributeApi } from '@common/distribute/DistributeApi';
import { type CommissionTypeEnum, ShareGoodsTypeEnum as Kind } from '@common/distribute/distributeEnums';
import { OpenCourseType } from '@common/enum/CourseType';
import type { ScreenProps } from '@common/navigation/routes';
import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import { FilterMenu } from '@common/view/filter/FilterMenu';
import { type FilterTab, SORT_STATUS } from '@common/view/filter/FilterTab';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { DistributableBean } from '../bean/DistributableBean';
import { DistributableItem } from '../view/DistributableItem';

/** All courses, classes or goods that can be recommended. */
export const DistributeGoodsListScreen = observer((screen: ScreenProps<'distributeGoodsList'>) => {
  // Number() also takes a param that came as text; `filtersOf` compares the kind by ===, which a
  // text would never pass.
  const kind: Kind = Number(globalRouter.getParamsByKey(screen, 'type', Kind.COURSE));
  // Built once and kept, since it holds the user's choices: setCommissionType causes a render, and
  // a new menu there would lose them.
  const [menu] = useState(() => filtersOf(kind));
  const [commissionType, setCommissionType] = useState<CommissionTypeEnum>();
  return wrapWithSafe(
    <>
      <HeaderView title={'distributeGoods'.itn()} />
      <DropdownMenuWrapper data={menu}>
        <RefreshListView
          query={menu.query}
          onFetch={async (page, chosen) => {
            const reply = await DistributeApi.getGoodsList<DistributableBean>(kind, page, chosen);
            // The type belongs to the reply as a whole, not to its items, so it is taken out here,
            // while the list gets the reply unchanged. It is undefined before the first reply, or
            // if one comes empty.
            setCommissionType(reply?.commission_type);
            return reply;
          }}
          renderItem={({ item }) => <DistributableItem data={item} kind={kind} commissionType={commissionType} />}
        />
      </DropdownMenuWrapper>
    </>,
  );
});

/**
 * Courses get the type filter first; every kind gets the three sort orders after it, in the order
 * written. The first becomes { tabType: 'sort', title: '价格', queryKey: 'price' } with the INIT
 * state.
 */
function filtersOf(kind: Kind) {
  const orders = { 价格: 'price', 佣金: 'commission', 销量: 'sales_num' };
  // A selectIndex of -1 points at no entry, not even at 'all', which is 0.
  const types: FilterTab = {
    tabType: 'single',
    title: '类型',
    queryKey: 'course_type',
    selectIndex: -1,
    data: [{ id: '', text: 'all'.itn() }, ...OpenCourseType()],
  };
  return new FilterMenu([
    ...(kind === Kind.COURSE ? [types] : []),
    ...Object.entries(orders).map(
      ([title, queryKey]): FilterTab => ({ tabType: 'sort', title, queryKey, selectIndex: SORT_STATUS.INIT }),
    ),
  ]);
}
