import { CommonApi } from '@common/api/CommonApi';
import { globalImages } from '@common/res/globalImages';
import { RefreshListView } from '@common/view/list/RefreshListView';
import type { ComponentType } from 'react';

interface SearchListViewProps<Row> {
  searchText: string;
  /** The kind of records, as `getList` of CommonApi names it. */
  type: string;
  ItemView: ComponentType<{ data: Row }>;
}

/** What the school finds for a text. */
export const SearchListView = <Row,>({ searchText, type, ItemView }: SearchListViewProps<Row>) => (
  <RefreshListView
    query={searchText}
    onFetch={(page, text) => CommonApi.getList<Row>(page, type, text)}
    renderItem={({ item }) => <ItemView data={item} />}
    placeHolderProps={{
      emptyImage: globalImages.module_course_empty_page,
      emptyText: '没有搜索到您想要的，换个词试试吧',
    }}
  />
);
