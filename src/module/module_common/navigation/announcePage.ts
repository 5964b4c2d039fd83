import { announce } from '@common/ui/screenReader';
import { navigationRef } from './navigationRef';

let inFront: string | undefined;

/** Tells who does not see it that another page has come. Of the first one browsers tell by themselves. */
export function announcePage() {
  const { key, name } = navigationRef.getCurrentRoute() ?? {};
  // The main page is one of its tabs, as soon as it has them.
  if (key === inFront || name === 'home') return;
  if (inFront) {
    // By then a page that only leads on has gone, and one that names itself has done so.
    setTimeout(() => {
      if (key !== inFront || !navigationRef.isReady()) return;
      const { title } = navigationRef.getCurrentOptions() as { title?: string };
      if (title) announce(title);
    }, 100);
  }
  inFront = key;
}
