import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import type { FilterQuery } from '@common/view/filter/FilterTab';
import { HeaderView } from '@common/view/header/HeaderView';
import { type RefreshListRef, RefreshListView } from '@common/view/list/RefreshListView';
import { RouteFocus } from '@common/view/load/RouteFocus';
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { ClockinApi } from '../api/ClockinApi';
import type { ClockinRow } from '../bean/clockinRecords';
import { clockinFilters } from '../store/filters';
import { ClockinItem } from '../view/ClockinItem';

/** The school's challenges. */
export const ClockinScreen = observer(() => {
  const [filters] = useState(() => clockinFilters());
  const list = useRef<RefreshListRef<ClockinRow>>(null);
  return wrapWithSafe(
    <>
      <RouteFocus callback={() => list.current?.handlerScrollRefresh()} />
      <HeaderView title={'clockin'.itn()} />
      <DropdownMenuWrapper data={filters}>
        <RefreshListView
          ref={list}
          style={{ backgroundColor: 'white' }}
          query={filters.query}
          onFetch={(page, chosen: FilterQuery) => ClockinApi.getClockinList({ page, ...chosen })}
          renderItem={({ item }) => <ClockinItem item={item} />}
        />
      </DropdownMenuWrapper>
    </>,
  );
});
