import { RefreshListenerDelegate } from '@common/event/refresh';
import { useRenewal } from '@common/ground/useRenewal';
import { StyleSheet } from '@common/ui';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { LoadState } from '@common/view/state/LoadState';
import { StateContainerView } from '@common/view/state/StateContainerView';
import { observer } from 'mobx-react-lite';
import { useDeferredValue, useEffect, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import { ListRows } from './ListRows';
import type { RefreshListProps } from './RefreshListProps';
import { RefreshListStore } from './RefreshListStore';

/** What a page can ask of its list. */
export type RefreshListRef<Item> = RefreshListStore<Item>;

/** Rows from the server, page after page, with pull-to-refresh and a view for every state. */
function RefreshList<Item, Row = Item, Query = any>({ ref, ...props }: RefreshListProps<Item, Row, Query>) {
  const [store] = useState(() => new RefreshListStore<Item>(props));
  store.props = props;
  useImperativeHandle(ref, () => store, [store]);

  useEffect(() => {
    const listener = new RefreshListenerDelegate();
    if (store.props.openObservable) store.props.onObservableData?.(store.observableList);
    store.onRefresh();
    listener.registerListeners(store.props.refreshKeys, (keepRows) => {
      if (store.loaded.isGone) return;
      if (keepRows === true) store.handlerScrollRefresh(true);
      else store.onRefresh();
    });
    return () => {
      listener.unRegisterListeners();
      store.dispose();
    };
  }, [store]);
  useEffect(() => store.followQuery());
  store.loaded = useRenewal(() => store.handlerScrollRefresh());

  const { emptyView, initView, loadingView, errorView, ...emptyProps } = props.placeHolderProps ?? {};
  // A long list that is drawn for the first time holds up no tap meanwhile.
  const _loadState = useDeferredValue(store._loadState);
  const stateViews = { initView, loadingView, errorView, failure: store.failure, onRetry: () => store.retryLoad() };
  // Any list keeps its header when its rows fail, and while they are tried again.
  const { keepsHeader = Boolean(props.ListHeaderComponent) && _loadState !== LoadState.Init } = props;
  const standIn = (
    <View style={styles.standIn}>
      <StateContainerView {...stateViews} loadState={_loadState} />
    </View>
  );
  return (
    <StateContainerView {...stateViews} loadState={keepsHeader ? LoadState.Finish : _loadState}>
      <ListRows
        store={store}
        standIn={_loadState === LoadState.Finish ? undefined : standIn}
        empty={emptyView ?? <EmptyStateView {...emptyProps} />}
      />
    </StateContainerView>
  );
}

export const RefreshListView = observer(RefreshList) as typeof RefreshList;

const styles = StyleSheet.create({ standIn: { height: 400 } });
