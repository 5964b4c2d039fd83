import { ErrorView } from '@common/view/state/ErrorView';
import { Component, type ReactNode } from 'react';

/** A page that fails while drawing says so and can be tried again; the rest of the app lives on. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  componentDidCatch(error: Error) {
    console.error(error);
  }

  render() {
    if (!this.state.failed) return this.props.children;
    return (
      <ErrorView isNetError={false} errorText="页面出错了，请重试" onPress={() => this.setState({ failed: false })} />
    );
  }
}
