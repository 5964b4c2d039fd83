import { CommonApi } from '@common/api/CommonApi';
import { globalImages } from '@common/res/globalImages';
import { type RefreshListRef, RefreshListView } from '@common/view/list/RefreshListView';
import { type ComponentType, useRef } from 'react';

interface SearchListViewProps<Row> {
  searchText: string;
  /** The kind of records, as `getList` of CommonApi names it. */
  type: string;
  ItemView: ComponentType<{ data: Row }>;
  /** Receives the list, to load it again for another text. */
  callback?(list: RefreshListRef<Row> | null): void;
}

/** What the school finds for a text. */
export function SearchListView<Row>({ searchText, type, ItemView, callback }: SearchListViewProps<Row>) {
  /** While the user types another text, further pages still belong to the text of the first. */
  const searched = useRef(searchText);
  const onFetch = (page: number) => {
    if (page === 1) searched.current = searchText;
    return CommonApi.getList<Row>(page, type, searched.current);
  };
  return (
    <RefreshListView<Row>
      ref={callback}
      onFetch={onFetch}
      renderItem={({ item }) => <ItemView data={item} />}
      placeHolderProps={{
        emptyImage: globalImages.module_course_empty_page,
        emptyText: '没有搜索到您想要的，换个词试试吧',
      }}
    />
  );
}
