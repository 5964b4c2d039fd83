import { warn } from '@common/helper/failure/warn';
import { isBrowser, isWeb } from '@common/style/device';
import { StyleSheet } from '@common/ui';
import { FlashList } from '@shopify/flash-list';
import { observer } from 'mobx-react-lite';
import { type ReactElement, type ReactNode, type RefObject, startTransition, useEffect, useRef, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { headIndices, type Line, linesOf } from './lines';
import { orderRowsSoon } from './order';
import { RefreshControl } from './RefreshControl';
import { RefreshFooterView } from './RefreshFooterView';
import type { RefreshListStore } from './RefreshListStore';

interface ListRowsProps {
  store: RefreshListStore<any>;
  /** Takes the place of the rows, below what stands above them. */
  standIn?: ReactElement;
  empty: ReactElement;
}

/** In browsers, the time in which what stands above the rows is drawn and shown with its pictures. */
const HEAD_START = 50;

function useRowsLater(hasHeader: boolean) {
  const [isLater, setLater] = useState(isBrowser && hasHeader);
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setLater(false)), HEAD_START);
    return () => clearTimeout(timer);
  }, []);
  return isLater;
}

export const ListRows = observer(({ store, standIn, empty }: ListRowsProps) => {
  const { renderItem, renderSectionHeader, stickySectionHeadersEnabled, getItemType, ...props } = store.props;
  const { enableRefresh = true, enableLoadMore = true, showEmptyView = true } = props;
  const isSectioned = renderSectionHeader !== undefined;
  const isLater = useRowsLater(Boolean(props.ListHeaderComponent));
  const spot = useRef(store.spot);
  // Where the rows will begin when they take the place of `standIn` again. Until then the list stays where it is.
  if (standIn) spot.current = store.spot;
  // The toolkit draws a row anew for another record only, not for another place; so each line tells its place.
  const lines = linesOf(standIn || isLater ? [] : store.rows, isSectioned);
  const draw = ({ item, index, isHead }: Line) => (isHead ? renderSectionHeader?.(item) : renderItem({ item, index }));
  return (
    <FlashList
      showsVerticalScrollIndicator={false}
      // In browsers the toolkit draws with each event, and rows are drawn far enough ahead for every second one.
      scrollEventThrottle={isBrowser ? 32 : 16}
      onEndReachedThreshold={isWeb() ? 0.5 : 0.2}
      ListFooterComponent={enableLoadMore && !standIn && !isLater ? <Footer store={store} /> : undefined}
      // A short list has its foot at the bottom of the page. What a page adds to the rows follows them.
      ListFooterComponentStyle={props.ListFooterComponent ? undefined : styles.footer}
      // New rows above must not push the ones in sight away from the top.
      maintainVisibleContentPosition={{ disabled: true }}
      initialScrollIndex={spot.current}
      {...props}
      contentContainerStyle={[styles.content, props.contentContainerStyle]}
      ref={(view) => {
        store.listView = view;
      }}
      data={lines}
      renderItem={({ item: line }) => <Row key={line.key} line={line} draw={draw} />}
      keyExtractor={({ key }) => key}
      CellRendererComponent={Cell}
      getItemType={({ item, isHead }) => (isHead ? 'head' : getItemType?.(item))}
      stickyHeaderIndices={isSectioned && stickySectionHeadersEnabled ? headIndices(lines) : props.stickyHeaderIndices}
      ListEmptyComponent={standIn ?? (showEmptyView && !isLater ? empty : undefined)}
      onEndReached={() => store.onEndReached()}
      onCommitLayoutEffect={() => store.onRowsDrawn()}
      refreshControl={
        enableRefresh ? (
          <RefreshControl refreshing={store._isHeaderRefreshing} onRefresh={() => store.onRefresh(false)} />
        ) : undefined
      }
    />
  );
});

/** A row tells its size a moment later. If it has gone by then the toolkit fails, and on a phone the app with it. */
function Cell({ onLayout, ...props }: ViewProps & { ref?: RefObject<View | null> }) {
  useEffect(() => orderRowsSoon(props.ref?.current));
  const tellSize: ViewProps['onLayout'] = (event) => {
    try {
      onLayout?.(event);
    } catch (failure) {
      warn('a row has gone')(failure);
    }
  };
  return <View {...props} onLayout={tellSize} />;
}

/** Draws again by itself when what `renderItem` reads of a store changes. */
const Row = observer(({ line, draw }: { line: Line; draw(line: Line): ReactNode }) => draw(line));

const Footer = observer(({ store }: { store: RefreshListStore<any> }) => (
  <RefreshFooterView footRefreshState={store._footerState} onRetryLoading={() => store.loadMore()} />
));

const styles = StyleSheet.create({ content: { flexGrow: 1 }, footer: { marginTop: 'auto' } });
