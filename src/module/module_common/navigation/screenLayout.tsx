import { LoadingView } from '@common/view/state/LoadingView';
import { type ReactNode, Suspense } from 'react';
import { ErrorBoundary } from './ErrorBoundary';

/** Around every page: while its code loads, and when it fails. */
export const screenLayout = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary>
    <Suspense fallback={<LoadingView />}>{children}</Suspense>
  </ErrorBoundary>
);
