/*
 * Draws the foot of a list from the state it is handed, and keeps none of its own. A press after a
 * failure only calls `onRetryLoading`. In `ListRows` that is the store's `loadMore`, which sets
 * `Refreshing` and so brings the spinner back.
 */
import { globalColors } from '@common/style/colors';
import { StyleSheet, Text, Touchable } from '@common/ui';
import type { ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { RefreshState } from './RefreshState';

interface RefreshFooterViewProps {
  footRefreshState: RefreshState;
  onRetryLoading?(): void;
  /** Draws the whole footer instead. */
  renderFooter?(state: RefreshState): ReactNode;
  /**
   * An empty string counts as given and shows no words; only a missing text falls back to its
   * default.
   */
  refreshingText?: string;
  loadMoreText?: string;
  failureText?: string;
  noMoreDataText?: string;
}

export function RefreshFooterView({
  footRefreshState,
  onRetryLoading,
  renderFooter,
  ...texts
}: RefreshFooterViewProps) {
  // Stands before the switch, so a page's own footer is asked in `Idle` too.
  if (renderFooter) return renderFooter(footRefreshState);
  switch (footRefreshState) {
    case RefreshState.Refreshing:
      return (
        <View style={styles.footer}>
          <ActivityIndicator size="small" color={globalColors.supportColor} />
          <Text style={[styles.text, styles.refreshing]}>{texts.refreshingText ?? '努力加载中'}</Text>
        </View>
      );
    case RefreshState.CanLoadMore:
      return <FooterText text={texts.loadMoreText ?? '上拉加载更多'} />;
    case RefreshState.NoMoreData:
      return <FooterText text={texts.noMoreDataText ?? '没有更多了'} />;
    case RefreshState.Failure:
      return (
        <Touchable onPress={onRetryLoading}>
          <FooterText text={texts.failureText ?? '点击重新加载'} />
        </Touchable>
      );
    // `Idle` ends here: the store starts with it, and returns to it when page 1 brings no rows.
    default:
      return null;
  }
}

const FooterText = ({ text }: { text: string }) => (
  <View style={styles.footer}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  footer: { height: 44, flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  text: { fontSize: 13, color: globalColors.supportColor },
  refreshing: { marginLeft: 7 },
});
