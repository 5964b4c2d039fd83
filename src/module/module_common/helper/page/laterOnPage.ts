import { notePage } from './notePage';

/** Does something after a moment, unless the user has left the page by then or opened another one above it. */
export function laterOnPage(milliseconds: number, action: () => void) {
  const isHere = notePage();
  return setTimeout(() => isHere() && action(), milliseconds);
}
