import type { ComponentType } from 'react';
import type { ParamKind } from './params';

/**
 * Every route with its parameters. Each feature adds its own in its `routes.ts`:
 * `declare module '@common/navigation/routes' { interface RouteParams { courseDetail: { id: number } } }`
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface RouteParams {}

export type RouteName = keyof RouteParams & string;

/** The parameters of a push: left out where a route needs none. */
export type ParamsOf<Name extends RouteName> = {} extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

type ParamKinds<Params> = { [Key in keyof Params]-?: ParamKind<NonNullable<Params[Key]>> };

export interface RouteEntry<Params = any> {
  screen: ComponentType<any>;
  /** The address below the link prefix; a route without one cannot be opened by a link. */
  path?: string;
  title?: string;
  gestureEnabled?: boolean;
  /** Fades in instead of sliding. */
  disableSlider?: boolean;
  /** After a login it shows the user's own data. All pages do: see `useRenewal`. */
  loginBackRefresh?: true;
  /** Guests see it too, so it stays open, and is made anew, when its user leaves. All other pages close then. */
  isPublic?: boolean;
  params?: ParamKinds<Params>;
  /** The page hands on to the server what else a link holds. */
  takesMore?: boolean;
}

/** A route whose parameters are not all described does not compile. */
type EntryOf<Params> = keyof Params extends never
  ? RouteEntry<Params>
  : RouteEntry<Params> & { params: ParamKinds<Params> };

export type RouteTable = { [Name in RouteName]?: EntryOf<RouteParams[Name]> };

/** For features whose pages are all public. */
export const publicPages = (routes: RouteTable): RouteTable =>
  Object.fromEntries(Object.entries(routes).map(([name, entry]) => [name, { ...entry, isPublic: true }]));

/** What the navigator gives the screen of a route. */
export interface ScreenProps<Name extends RouteName> {
  route: { key: string; name: string; params?: RouteParams[Name] };
  navigation: { setOptions(options: { title?: string }): void };
}
