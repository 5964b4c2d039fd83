import { warn } from '@common/helper/failure/warn';
import { wordsOf } from '@common/network/failures';
import { ErrorView } from '@common/view/state/ErrorView';
import { Component, type ReactNode } from 'react';

/** A page that fails while drawing, or whose code has not come, says so and can be tried again; the rest lives on. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { failure?: unknown }> {
  state: { failure?: unknown } = {};

  static getDerivedStateFromError = (failure: unknown) => ({ failure });

  componentDidCatch = warn('a page failed');

  render() {
    const { failure } = this.state;
    if (!failure) return this.props.children;
    const words = wordsOf(failure);
    return <ErrorView isNetError={!words} errorText={words} onPress={() => this.setState({ failure: undefined })} />;
  }
}
