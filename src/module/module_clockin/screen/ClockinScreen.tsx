/*
 * Lists challenges page by page, narrowed by the dropdown menus: what is chosen there becomes
 * filters.query, which the list takes and hands to onFetch with the page number.
 */
import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import type { FilterQuery } from '@common/view/filter/FilterTab';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ClockinApi } from '../api/ClockinApi';
import { clockinFilters } from '../store/filters';
import { ClockinItem } from '../view/ClockinItem';

/** The school's challenges. */
export const ClockinScreen = observer(() => {
  // Made once for the life of the screen; a new object at each draw would forget the choice.
  const [filters] = useState(() => clockinFilters());
  // The chosen filters are spread after the page number, so none of them may be called page, or it
  // would replace that number.
  return wrapWithSafe(
    <>
      <HeaderView title={'clockin'.itn()} />
      <DropdownMenuWrapper data={filters}>
        <RefreshListView
          style={{ backgroundColor: 'white' }}
          query={filters.query}
          onFetch={(page, chosen: FilterQuery) => ClockinApi.getClockinList({ page, ...chosen })}
          renderItem={({ item }) => <ClockinItem item={item} />}
        />
      </DropdownMenuWrapper>
    </>,
  );
});
