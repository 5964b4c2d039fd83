import { ErrorBoundary } from '@common/navigation/ErrorBoundary';
import type { RouteEntry } from '@common/navigation/routes';
import { isBrowser } from '@common/style/device';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import { outOfSight } from '@common/ui/outOfSight';
import { tendPictures } from '@common/ui/web/waitingPictures';
import { LoginFirst } from '@common/view/state/LoginFirst';
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { Fragment, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { type Ground, presentGround } from './ground';
import { PageGround, readAgain } from './useRenewal';

interface Page {
  children: ReactNode;
  route: { name: string };
  options: object;
}

/** `isPublic` comes from the route table; only a tab has a label. */
type PageOptions = Pick<RouteEntry, 'isPublic'> & { tabBarLabel?: string };

/** Whoever walks through the app by keys comes back to the button that led away. */
function useReturn(isInFront: boolean) {
  const left = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    if (!isBrowser || !isInFront) return;
    left.current?.focus({ preventScroll: true });
    return () => {
      // Older browsers fail at what they do not know. An input would open a phone's keyboard.
      left.current = CSS.supports('selector(:focus-visible)')
        ? document.querySelector<HTMLElement>(':focus-visible:not(input):not(textarea)')
        : null;
    };
  }, [isInFront]);
}

/**
 * How a page stands to whoever looks at it now. What is `old` loads again, and what was chosen or typed stays. What shows a
 * `former` user or school is made anew. What is `closed` was for its user alone: it waits for him below the login page, or
 * `closeFormerPages` takes it away.
 */
type Standing = 'present' | 'old' | 'former' | 'closed';

function standingOf(page: Ground & { wasInFront: boolean }, now: Ground, isPublic: boolean): Standing {
  if (page.user !== 0 && page.user !== now.user) return isPublic ? 'former' : 'closed';
  if (![0, now.school].includes(page.school) && isPublic) return 'former';
  const isSame = (['user', 'school', 'day', 'logins'] as const).every((part) => page[part] === now[part]);
  // What the user does on the page itself, the page knows.
  const isTold = page.wasInFront ? page.changes >= now.news : page.changes === now.changes;
  return isSame && isTold ? 'present' : 'old';
}

/** A page stands on the ground that was there when somebody last looked at it. */
function useGround(isInFront: boolean, isPublic: boolean) {
  const now = presentGround();
  const [page, setPage] = useState({ wasInFront: isInFront, ground: now, edition: 0 });
  const standing = standingOf({ ...page.ground, wasInFront: page.wasInFront }, now, isPublic);
  const isRenewed = isInFront && (standing === 'old' || standing === 'former');
  if (isRenewed || isInFront !== page.wasInFront)
    setPage({
      wasInFront: isInFront,
      ground: isRenewed ? now : page.ground,
      edition: page.edition + Number(isRenewed && standing === 'former'),
    });
  const isHidden = !isRenewed && (standing === 'former' || standing === 'closed');
  return { ...page, isHidden };
}

/** By this a browser's pictures know that nobody sees them: see `tendPicture`. */
const coveredMark = (isCovered: boolean) => ({ dataSet: { covered: isCovered || undefined } });

/** Only the page in front takes taps: of two quick ones, the second would open the next page once more. */
const Frame = observer(({ children, route, options }: Page) => {
  const isInFront = useIsFocused();
  useReturn(isInFront);
  useEffect(() => {
    if (isInFront) readAgain();
    if (isBrowser) tendPictures();
  }, [isInFront]);
  const { isPublic = false, tabBarLabel } = options as PageOptions;
  const isTab = tabBarLabel !== undefined;
  const { ground, edition, isHidden } = useGround(isInFront, isTab || isPublic);
  const isForUsers = isTab && !isPublic && ground.user === 0;
  return (
    <View
      {...outOfSight(!isInFront)}
      {...coveredMark(!isInFront)}
      style={[styles.page, !isInFront && styles.covered, isHidden && styles.hidden]}
    >
      <PageGround value={ground}>
        {/* The main page stays for everybody: its tabs are pages of their own. */}
        <Fragment key={route.name === 'home' ? 0 : edition}>{isForUsers ? <LoginFirst /> : children}</Fragment>
      </PageGround>
    </View>
  );
});

/** Around every page, so that one which fails leaves the others alone. */
export const screenLayout = ({ children, ...page }: Page) => (
  <Frame {...page}>
    <ErrorBoundary>{children}</ErrorBoundary>
  </Frame>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  covered: { pointerEvents: 'none' },
  hidden: { opacity: 0 },
});
