import type { RouteEntry } from './routes';

/** The page in front, where it is its user's alone. The main page stays for everybody. */
export function ownPage() {
  const page: Pick<RouteEntry, 'isPublic'> | undefined = globalRouter.getNavigation()?.getCurrentOptions();
  return !page || page.isPublic || globalRouter.isCurrentRouteTop() ? undefined : globalRouter.getCurrentRoute();
}
