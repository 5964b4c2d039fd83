/**
 * The states of loading by which `StateContainerView` picks what to show.
 */
export enum LoadState {
  Loading = 0,
  Error = 1,
  Finish = 2,
  Empty = 3,
  Init = 4,
}
