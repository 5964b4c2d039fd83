import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { LoginEvent } from '@common/event/eventNames';
import { type RefreshKeys, RefreshListenerDelegate } from '@common/event/refresh';
import { useRenewal } from '@common/ground/useRenewal';
import { noteLoad } from '@common/helper/failure/tries';
import { Latest } from '@common/helper/load/Latest';
import { Gone } from '@common/network/failures';
import { quietly } from '@common/network/quietly';
import { StyleSheet } from '@common/ui';
import { showToast } from '@common/ui/modal/dialogs';
import { RefreshControl } from '@common/view/list/RefreshControl';
import { LoadState } from '@common/view/state/LoadState';
import { StateContainerView } from '@common/view/state/StateContainerView';
import { NavigationContext } from '@react-navigation/native';
import { type ComponentProps, type Ref, useContext, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

type SetLoadState = (state: LoadState) => void;

interface LoadDataContainerProps<Data> extends Omit<ComponentProps<typeof StateContainerView>, 'loadState'> {
  onFetch(): Promise<Data>;
  /** May show another state, such as Empty, after a look at the data. */
  onLoadSuccess?(data: Data, setLoadState: SetLoadState): void;
  /** Not where the content stands. */
  onLoadFail?(error: unknown, setLoadState: SetLoadState): void;
  refreshKeys?: RefreshKeys;
  /** Stays as it has loaded when the user comes back: asked for again, it would count another reader, or disturb a film. */
  loadsOnce?: boolean;
  /** Makes the content scroll, and load again when pulled down. */
  enableRefresh?: boolean;
  onRefreshCallback?(): void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<LoadDataContainerRef>;
}

export interface LoadDataContainerRef {
  /**
   * Loads again. With false, what is shown stays meanwhile, and for good where that fails. But if the user has chosen
   * something else, or pulled, the failure shows: `isOtherWanted`.
   */
  loadData(isShowLoading?: boolean, isOtherWanted?: boolean): void;
  setLoadState: SetLoadState;
  onRefresh(): void;
}

/** A page below the one in front is left when the user comes back to it. What has led there must no longer do so. */
function leave({ message }: Gone, page?: { isFocused(): boolean }) {
  if (!page?.isFocused() || !globalRouter.canGoBack()) return;
  showToast(message);
  globalRouter.goBack();
}

/** Loads a page's data in one request and shows the page once it is there. */
export function LoadDataContainerView<Data>({ ref, ...props }: LoadDataContainerProps<Data>) {
  const { enableRefresh = false, refreshKeys, loadsOnce, style, children, onFetch, ...stateViews } = props;
  const [loadState, showState] = useState(LoadState.Init);
  const [failure, setFailure] = useState<unknown>();
  const [isPulled, setPulled] = useState(false);
  const latestProps = useRef(props);
  latestProps.current = props;
  const page = useContext(NavigationContext);

  const loaded = useRenewal(() => container.loadData(false));

  const [container] = useState(() => {
    const requests = new Latest();
    let shown = LoadState.Init;
    /** Since the user has asked, until something has come: another loading may overtake that one. */
    let isOtherAwaited = false;
    const setLoadState: SetLoadState = (state) => {
      shown = state;
      showState(state);
      if (state !== LoadState.Loading) setPulled(false);
    };
    const loadData = (isShowLoading = true, isOtherWanted = false) => {
      const isKept = !isShowLoading && [LoadState.Finish, LoadState.Empty].includes(shown);
      if (!isKept) setLoadState(LoadState.Loading);
      isOtherAwaited ||= isOtherWanted;
      loaded.noteLoading(!isKept);
      requests.run(
        // The page itself shows what the school refuses.
        () => quietly(() => latestProps.current.onFetch()),
        (data) => {
          isOtherAwaited = false;
          loaded.noteSuccess(latestProps.current.loadsOnce);
          setFailure(undefined);
          setLoadState(LoadState.Finish);
          latestProps.current.onLoadSuccess?.(data, setLoadState);
          noteLoad();
        },
        (error) => {
          const isGoneForGood = error instanceof Gone && !error.isRefused;
          const isStanding = isKept && !isOtherAwaited && !isGoneForGood;
          isOtherAwaited = false;
          loaded.noteFailure(error, isStanding);
          if (isStanding) return setPulled(false);
          setFailure(error);
          setLoadState(LoadState.Error);
          latestProps.current.onLoadFail?.(error, setLoadState);
          if (error instanceof Gone) leave(error, page);
        },
      );
    };
    const onRefresh = () => {
      setPulled(true);
      loadData(false, true);
      latestProps.current.onRefreshCallback?.();
    };
    return { requests, setLoadState, loadData, onRefresh };
  });
  useImperativeHandle(ref, () => container, [container]);

  useEffect(() => {
    const { loadData, requests } = container;
    const refresh = new RefreshListenerDelegate();
    loadData();
    const reload = (isShowLoading: boolean) => loaded.isGone || loadData(isShowLoading);
    refresh.registerListeners(latestProps.current.refreshKeys, (isShowLoading) => reload(isShowLoading !== false));
    const login = EventListenerHelper.addEventListener(LoginEvent.LoginSuccess, () => reload(false));
    return () => {
      refresh.unRegisterListeners();
      login.remove();
      requests.drop();
    };
  }, [container, loaded]);

  const content = (
    <StateContainerView onRetry={() => container.loadData()} {...stateViews} loadState={loadState} failure={failure}>
      {children}
    </StateContainerView>
  );
  if (!enableRefresh) return <View style={[styles.page, style]}>{content}</View>;
  return (
    <ScrollView
      style={[styles.page, style]}
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl refreshing={isPulled} onRefresh={container.onRefresh} />}
    >
      {content}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { flexGrow: 1 } });
