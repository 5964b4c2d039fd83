import type { PageBean } from '@common/bean/commonBeans';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { observer } from 'mobx-react-lite';
import { type ComponentProps, createContext, type ReactElement, useContext } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

interface StickListViewProps<Item, Query>
  extends Pick<ComponentProps<typeof RefreshListView<Item, Item, Query>>, 'query' | 'refreshKeys' | 'renderItem'> {
  /** Scrolls away. */
  renderTop(): ReactElement;
  /** Stays at the top once the part above it has gone. */
  renderStick(): ReactElement;
  onFetch(page: number, query: Query): Promise<PageBean<Item>>;
  alwaysShowListView?: boolean;
}

const Above = createContext<ReactElement[]>([]);

/** The list scrolls in this: what sticks must be a child of the very view that scrolls. */
function Scroller({ children, ...props }: ScrollViewProps) {
  const [top, bar] = useContext(Above);
  return (
    <ScrollView {...props} stickyHeaderIndices={[1]}>
      {top}
      {bar}
      {children}
    </ScrollView>
  );
}

function StickList<Item, Query>({ renderTop, renderStick, ...list }: StickListViewProps<Item, Query>) {
  return (
    <Above value={[renderTop(), renderStick()]}>
      <RefreshListView<Item, Item, Query> keepsHeader renderScrollComponent={Scroller} {...list} />
    </Above>
  );
}

/** A list below a part that scrolls away and a bar that does not. */
export const StickListView = observer(StickList) as typeof StickList;
