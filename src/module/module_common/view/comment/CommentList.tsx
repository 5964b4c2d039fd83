/*
 * Loads comments page by page through the caller's `onFetch` and shows them below a head with
 * their average. `RefreshListView` drives the loading; each reply is turned into beans, and
 * `onHookData` keeps them in this component's state, from which the head is computed. Rows and
 * footer reach back to the list through its ref, to reload after a deletion or to load the next
 * page.
 */
import { mapRecords } from '@common/helper/load/mapRecord';
import { isBrowser } from '@common/style/device';
import { StyleSheet, Touchable } from '@common/ui';
import { RefreshFooterView } from '@common/view/list/RefreshFooterView';
import { type RefreshListRef, RefreshListView } from '@common/view/list/RefreshListView';
import { RefreshState } from '@common/view/list/RefreshState';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { observer } from 'mobx-react-lite';
import { type RefObject, useRef, useState } from 'react';
import { View } from 'react-native';
import { CommentBean, CommentTypeEnun } from './CommentBean';
import { CommentHead } from './CommentHead';
import { CommentItem } from './CommentItem';

interface CommentListProps {
  type: CommentTypeEnun;
  /** Asks for a page: 1, 2, … */
  onFetch(page: number): Promise<unknown>;
  /** For a list that scrolls with the page around it: its end is always drawn, so more comments come by a press. */
  isInPage?: boolean;
}

/** What students say of a course, a teacher or an article. */
export function CommentList({ type, onFetch, isInPage = false }: CommentListProps) {
  const list = useRef<RefreshListRef<CommentBean>>(null);
  const [comments, setComments] = useState<CommentBean[]>([]);
  const [total, setTotal] = useState(0);
  // The average covers the comments loaded so far, so it can move with each page: grades 5, 4, 4
  // give 13 / 3 = 4.3, and two more of 3 give 19 / 5 = 3.8. Without comments the division yields
  // NaN, but then the head is not drawn.
  const grades = comments.reduce((sum, { grade }) => sum + grade, 0);
  const head = { comment_grade: (grades / comments.length).toFixed(1), comment_count: total };
  // Page 1 replaces the known comments and later pages are appended, so a refresh does not double
  // them. Inside a page the automatic loading is off, and the footer calls `loadMore` through the
  // ref instead.
  return (
    <RefreshListView<CommentBean>
      ref={list}
      style={styles.list}
      enableRefresh={false}
      onFetch={onFetch}
      resultCovertToList={(reply) => {
        setTotal(Number(reply?.total) || 0);
        return mapRecords(CommentBean, reply?.list);
      }}
      hookData={comments}
      onHookData={(more, page) => setComments((known) => (page === 1 ? more : [...known, ...more]))}
      placeHolderProps={{ emptyView: <NoComments /> }}
      ListHeaderComponent={
        type !== CommentTypeEnun.TEACHER && comments.length > 0 ? <CommentHead data={head} /> : undefined
      }
      renderItem={({ item }) => <CommentItem type={type} data={item} onRefreshList={() => list.current?.onRefresh()} />}
      {...(isInPage && {
        enableLoadMore: false,
        scrollEnabled: isBrowser,
        ListFooterComponent: <MoreComments list={list} />,
      })}
    />
  );
}

const NoComments = () => (
  <View style={styles.empty}>
    <EmptyStateView />
  </View>
);

/**
 * A failed load changes no state of `CommentList`, so `observer` lets the footer follow
 * `_footerState` by itself. Until the ref is set, the state counts as idle.
 */
const MoreComments = observer(({ list }: { list: RefObject<RefreshListRef<CommentBean> | null> }) => {
  const state = list.current?._footerState ?? RefreshState.Idle;
  const load = () => list.current?.loadMore();
  const footer = <RefreshFooterView footRefreshState={state} loadMoreText="查看更多评价" onRetryLoading={load} />;
  // Only this state makes the whole footer a button, so a press while a page is loading asks for
  // nothing; after a failure the footer's own retry calls `load`.
  return state === RefreshState.CanLoadMore ? <Touchable onPress={load}>{footer}</Touchable> : footer;
});

const styles = StyleSheet.create({ list: { backgroundColor: 'white' }, empty: { height: 400 } });
