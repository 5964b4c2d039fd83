/** What the foot of a list says. */
export enum RefreshState {
  Idle = 0,
  CanLoadMore = 1,
  Refreshing = 2,
  NoMoreData = 3,
  Failure = 4,
}
