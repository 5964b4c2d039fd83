import { DistributeApi } from '@common/distribute/DistributeApi';
import { type CommissionTypeEnum, ShareGoodsTypeEnum as Kind } from '@common/distribute/distributeEnums';
import { OpenCourseType } from '@common/enum/CourseType';
import type { ScreenProps } from '@common/navigation/routes';
import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import { type FilterQuery, type FilterTab, SORT_STATUS } from '@common/view/filter/FilterTab';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { useState } from 'react';
import type { DistributableBean } from '../bean/DistributableBean';
import { DistributableItem } from '../view/DistributableItem';

/** All courses, classes or goods that can be recommended. */
export function DistributeGoodsListScreen(screen: ScreenProps<'distributeGoodsList'>) {
  const kind: Kind = Number(globalRouter.getParamsByKey(screen, 'type', Kind.COURSE));
  const [tabs] = useState(() => tabsOf(kind));
  const [query, setQuery] = useState<FilterQuery>({});
  const [commissionType, setCommissionType] = useState<CommissionTypeEnum>();
  return wrapWithSafe(
    <>
      <HeaderView title={'distributeGoods'.itn()} />
      <DropdownMenuWrapper data={tabs} onSelectCallBack={(_choice, chosen) => setQuery(chosen)}>
        <RefreshListView
          query={query}
          onFetch={async (page, chosen) => {
            const reply = await DistributeApi.getGoodsList<DistributableBean>(kind, page, chosen);
            setCommissionType(reply?.commission_type);
            return reply;
          }}
          renderItem={({ item }) => <DistributableItem data={item} kind={kind} commissionType={commissionType} />}
        />
      </DropdownMenuWrapper>
    </>,
  );
}

function tabsOf(kind: Kind): FilterTab[] {
  const orders = { 价格: 'price', 佣金: 'commission', 销量: 'sales_num' };
  const types: FilterTab = {
    tabType: 'single',
    title: '类型',
    queryKey: 'course_type',
    selectIndex: -1,
    data: [{ id: '', text: 'all'.itn() }, ...OpenCourseType()],
  };
  return [
    ...(kind === Kind.COURSE ? [types] : []),
    ...Object.entries(orders).map(
      ([title, queryKey]): FilterTab => ({ tabType: 'sort', title, queryKey, selectIndex: SORT_STATUS.INIT }),
    ),
  ];
}
