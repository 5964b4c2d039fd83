import type { NavigationState, PartialState } from '@react-navigation/native';
import { createAtom } from 'mobx';
import { navigationRef } from './navigationRef';

let stop = () => {};
const moves = createAtom(
  'moves',
  () => {
    stop = navigationRef.addListener('state', () => moves.reportChanged());
  },
  () => stop(),
);

/**
 * The key of the page in front, or of the main page's tab. There is none before the first page, during the advert, nor while
 * the main page has no tabs yet.
 */
export function frontPage() {
  const page = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  return page && !['launch', 'home'].includes(page.name) ? page.key : '';
}

const keysIn = (stack?: NavigationState | PartialState<NavigationState>): (string | undefined)[] =>
  (stack?.routes ?? []).flatMap(({ key, state }) => [key, ...keysIn(state)]);

/** Whether a page has not been left for good. Whoever draws with it does so anew when another page comes to the front. */
export function isPageThere(key: string) {
  moves.reportObserved();
  return navigationRef.isReady() && keysIn(navigationRef.getRootState()).includes(key);
}

/** Whether a page is there, but out of sight below another one, or on another tab. */
export const isPageCovered = (key: string) => isPageThere(key) && key !== frontPage();
