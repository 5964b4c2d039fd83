import { isLeft, PageGround, presentGround } from '@common/event/ground';
import { isBrowser } from '@common/style/device';
import { outOfSight } from '@common/ui/outOfSight';
import { LoginFirst } from '@common/view/state/LoginFirst';
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { Fragment, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorBoundary } from './ErrorBoundary';
import type { RouteEntry } from './routes';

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

/** A page stands on the ground that was there when somebody last looked at it. */
function useGround(isInFront: boolean, isPublic: boolean) {
  const now = presentGround();
  const [page, setPage] = useState({ isInFront, ground: now, edition: 0 });
  const { ground } = page;
  const isFormer = isLeft(ground, now);
  const isClosing = !isPublic && ground.user !== 0 && ground.user !== now.user;
  const isOld =
    isFormer ||
    ground.user !== now.user ||
    ground.logins !== now.logins ||
    ground.changes < now.news ||
    // What the user does on the page itself, the page knows.
    (!page.isInFront && ground.changes !== now.changes);
  const isRenewed = isInFront && isOld && !isClosing;
  if (isInFront !== page.isInFront || isRenewed)
    setPage({
      isInFront,
      ground: isRenewed ? now : ground,
      edition: page.edition + Number(isRenewed && isFormer && isPublic),
    });
  return { ...page, isHidden: isFormer && !isRenewed };
}

/** Only the page in front takes taps: of two quick ones, the second would open the next page once more. */
const Frame = observer(({ children, route, options }: Page) => {
  const isInFront = useIsFocused();
  useReturn(isInFront);
  const { isPublic = false, tabBarLabel } = options as PageOptions;
  const isTab = tabBarLabel !== undefined;
  const { ground, edition, isHidden } = useGround(isInFront, isTab || isPublic);
  const isForUsers = isTab && !isPublic && ground.user === 0;
  return (
    <View {...outOfSight(!isInFront)} style={[styles.page, !isInFront && styles.covered, isHidden && styles.hidden]}>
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
