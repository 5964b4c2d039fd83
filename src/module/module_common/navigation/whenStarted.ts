import { navigationRef } from './navigationRef';

const isStarted = () => ![undefined, 'launch'].includes(globalRouter.getCurrentRoute()?.name);

/** Waits for a page that the user can come back to: there is one neither before the first, nor during the advert. */
export function whenStarted(action: () => void) {
  if (isStarted()) return action();
  const check = () => {
    if (!isStarted()) return;
    stops.forEach((stop) => stop());
    // By then a browser has noted the page in its history.
    setTimeout(action);
  };
  const stops = (['ready', 'state'] as const).map((event) => navigationRef.addListener(event, check));
}
