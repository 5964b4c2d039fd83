import type { ComponentProps, ComponentType, ReactNode } from 'react';
import { EmptyStateView } from './EmptyStateView';
import { ErrorView, type OtherWay } from './ErrorView';
import { LoadingView } from './LoadingView';
import { LoadState } from './LoadState';

type StateView = ComponentType<ComponentProps<typeof ErrorView>>;

interface StateContainerViewProps {
  loadState: LoadState;
  /** What is shown once everything is loaded. */
  children?: ReactNode;
  initView?: ComponentType;
  loadingView?: ComponentType;
  emptyView?: ComponentType;
  errorView?: StateView;
  /** The school's own words, where it has refused and the network is not to blame. */
  refusal?: string;
  /** What the error view's button does. */
  onRetry?(): void;
  otherWay?: OtherWay;
}

/** Shows the loaded content, or the view of the state that its loading is in. */
export function StateContainerView({
  loadState,
  children,
  initView = LoadingView,
  loadingView = LoadingView,
  emptyView = EmptyStateView,
  errorView = ErrorView,
  refusal,
  onRetry,
  otherWay,
}: StateContainerViewProps) {
  if (loadState === LoadState.Finish) return children;
  const Shown: StateView = {
    [LoadState.Init]: initView,
    [LoadState.Loading]: loadingView,
    [LoadState.Empty]: emptyView,
    [LoadState.Error]: errorView,
  }[loadState];
  return <Shown onPress={onRetry} {...(refusal && { isNetError: false, errorText: refusal, otherWay })} />;
}
