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
import { type Ground, isLeft, presentGround } from './ground';
import { PageGroundContext } from './useRenewal';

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
 * What the page stands on. What shows a former user or school is made anew, as another `edition`. But what was for its user
 * alone is hidden: it waits for him below the login page, or `closeFormerPages` takes it away.
 */
function useGround(isInFront: boolean, isPublic: boolean) {
  const now = presentGround();
  const [page, setPage] = useState({ isInFront, edition: 0, ground: { ...now, visits: 0 } });
  const { ground } = page;
  const isClosed = !isPublic && ![0, now.user].includes(ground.user);
  const isFormer = isPublic && isLeft(ground, now);
  const isBack = isInFront && !page.isInFront;
  const isOld = isBack || (Object.keys(now) as (keyof Ground)[]).some((part) => ground[part] !== now[part]);
  const isRenewed = isInFront && isOld && !isClosed;
  if (isRenewed || isInFront !== page.isInFront)
    setPage({
      isInFront,
      edition: page.edition + Number(isRenewed && isFormer),
      ground: isRenewed ? { ...now, visits: ground.visits + Number(isBack) } : ground,
    });
  return { ...page, isHidden: !isRenewed && (isClosed || isFormer) };
}

/** By this a browser's pictures know that nobody sees them: see `tendPicture`. */
const coveredMark = (isCovered: boolean) => ({ dataSet: { covered: isCovered || undefined } });

/** Only the page in front takes taps: of two quick ones, the second would open the next page once more. */
const Frame = observer(({ children, route, options }: Page) => {
  const isInFront = useIsFocused();
  useReturn(isInFront);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another page in front is the occasion
  useEffect(() => {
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
      <PageGroundContext value={ground}>
        {/* The main page stays for everybody: its tabs are pages of their own. */}
        <Fragment key={route.name === 'home' ? 0 : edition}>{isForUsers ? <LoginFirst /> : children}</Fragment>
      </PageGroundContext>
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
