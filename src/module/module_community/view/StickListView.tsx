import type { PageBean } from '@common/bean/commonBeans';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { observer } from 'mobx-react-lite';
import { type ComponentProps, createContext, type ReactElement, useContext, useState } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';

interface StickListViewProps<Item, Query>
  extends Pick<
    ComponentProps<typeof RefreshListView<Item, Item, Query>>,
    'query' | 'keepsRows' | 'refreshKeys' | 'renderItem' | 'onFetchFilters'
  > {
  /** Scrolls away. */
  renderTop(): ReactElement;
  /** Stays at the top once the part above it has gone. */
  renderStick(): ReactElement;
  onFetch(page: number, query: Query): Promise<PageBean<Item>>;
}

const Above = createContext({} as { top: ReactElement; bar: ReactElement; topHeight: number });

/** The list scrolls in this: what sticks must be a child of the very view that scrolls. */
function Scroller({ children, contentContainerStyle, ...props }: ScrollViewProps) {
  const { top, bar, topHeight } = useContext(Above);
  const [height, setHeight] = useState(0);
  return (
    <ScrollView
      {...props}
      stickyHeaderIndices={[1]}
      // The bar stays where it is while other rows load, and the first of them comes right below it.
      contentContainerStyle={[contentContainerStyle, { minHeight: topHeight + height }]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      {top}
      {bar}
      {children}
    </ScrollView>
  );
}

function StickList<Item, Query>({ renderTop, renderStick, ...list }: StickListViewProps<Item, Query>) {
  const [topHeight, setTopHeight] = useState(0);
  const top = <View onLayout={({ nativeEvent }) => setTopHeight(nativeEvent.layout.height)}>{renderTop()}</View>;
  return (
    <Above value={{ top, bar: renderStick(), topHeight }}>
      <RefreshListView<Item, Item, Query>
        keepsHeader
        headHeight={topHeight}
        renderScrollComponent={Scroller}
        {...list}
      />
    </Above>
  );
}

/** A list below a part that scrolls away and a bar that does not. */
export const StickListView = observer(StickList) as typeof StickList;
