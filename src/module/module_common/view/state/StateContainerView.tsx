import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { hasCode, wordsOf } from '@common/network/failures';
import type { ComponentProps, ComponentType, ReactNode } from 'react';
import { EmptyStateView } from './EmptyStateView';
import { ErrorView, type OtherWay } from './ErrorView';
import { LoadingView } from './LoadingView';
import { LoadState } from './LoadState';
import { LoginFirst } from './LoginFirst';

type StateView = ComponentType<ComponentProps<typeof ErrorView>>;

interface StateContainerViewProps {
  loadState: LoadState;
  /** What is shown once everything is loaded. */
  children?: ReactNode;
  initView?: ComponentType;
  loadingView?: ComponentType;
  emptyView?: ComponentType;
  errorView?: StateView;
  /** Why it was not loaded. */
  failure?: unknown;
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
  failure,
  // Who has turned back from the login page has another way there.
  errorView = hasCode(failure, HttpCodeEnum.LOGIN_TIME_OUT) ? LoginFirst : ErrorView,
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
  const words = failure ? wordsOf(failure) : undefined;
  return <Shown onPress={onRetry} otherWay={otherWay} {...(words && { isNetError: false, errorText: words })} />;
}
