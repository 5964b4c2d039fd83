import type { ReactNode } from 'react';
import { ErrorBoundary } from './ErrorBoundary';

/** Around every page, so that one which fails leaves the others alone. */
export const screenLayout = ({ children }: { children: ReactNode }) => <ErrorBoundary>{children}</ErrorBoundary>;
