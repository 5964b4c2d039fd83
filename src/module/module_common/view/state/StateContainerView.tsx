import type { ComponentType, ReactNode } from 'react';
import { EmptyStateView } from './EmptyStateView';
import { ErrorView } from './ErrorView';
import { LoadingView } from './LoadingView';
import { LoadState } from './LoadState';

interface StateContainerViewProps {
  loadState: LoadState;
  /** What is shown once everything is loaded. */
  children?: ReactNode;
  initView?: ComponentType;
  loadingView?: ComponentType;
  emptyView?: ComponentType;
  errorView?: ComponentType<{ onPress?(): void }>;
  /** What the error view's button does. */
  onRetry?(): void;
}

/** Shows the loaded content, or the view of the state that its loading is in. */
export function StateContainerView({
  loadState,
  children,
  initView = LoadingView,
  loadingView = LoadingView,
  emptyView = EmptyStateView,
  errorView = ErrorView,
  onRetry,
}: StateContainerViewProps) {
  if (loadState === LoadState.Finish) return children;
  const StateView: ComponentType<{ onPress?(): void }> = {
    [LoadState.Init]: initView,
    [LoadState.Loading]: loadingView,
    [LoadState.Empty]: emptyView,
    [LoadState.Error]: errorView,
  }[loadState];
  return <StateView onPress={onRetry} />;
}
