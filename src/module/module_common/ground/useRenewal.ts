import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { hasCode } from '@common/network/failures';
import { quietly } from '@common/network/quietly';
import { isMidnight } from '@common/view/calendar/days';
import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { type Ground, isLeft, presentGround, tellFrontPage } from './ground';

/** What a page stands on, as it was when the page was last in front. */
export interface PageGround extends Ground {
  /** How often somebody has come back to the page. */
  visits: number;
}

/** Of the page around. A sheet has none. */
export const PageGroundContext = createContext<PageGround | undefined>(undefined);

type State = 'loaded' | 'loaded once' | 'failed' | 'without login';

/** It loads again when one of these has changed. */
const REASONS: Record<State, (keyof PageGround)[]> = {
  loaded: ['visits', 'news', 'day', 'school', 'user'],
  'loaded once': ['school', 'user'],
  failed: ['visits', 'news', 'day', 'school', 'user', 'logins'],
  'without login': ['logins'],
};

/** What is stale is asked for again: first soon, then less and less often. In milliseconds. */
const FIRST_PAUSE = 5000;
const LONGEST_PAUSE = 300_000;

/** Other devices wait for the same server: each has pauses of its own, or together they would keep it down. */
const spread = (pause: number) => pause * (1 + Math.random());

/** What is still shown although it has not been loaded again. */
const stale = new Set<Loaded>();

/** The user presses something: the page in front asks at once for what is stale. */
export function renewStale() {
  for (const loaded of stale) loaded.renewInFront();
}

/** Whoever comes back to the app comes back to the page in front: anything may have changed meanwhile. */
export function followReturns() {
  let last = AppState.currentState;
  const listener = AppState.addEventListener('change', (state) => {
    // An iPhone's app is only inactive while a question of the phone lies over it.
    if (state === 'active' && last === 'background') tellFrontPage();
    if (state === 'active') renewStale();
    last = state;
  });
  return () => listener.remove();
}

/** Something that a page has loaded, and loads again when there is a reason, such as a visit. */
export class Loaded {
  private pause = FIRST_PAUSE;
  private timer?: ReturnType<typeof setTimeout>;
  private state: State = 'loaded';
  /** Nothing is shown before the answer that is on its way. */
  private isAwaited = false;

  constructor(
    private readonly load: () => void,
    private readonly isInFront: () => boolean,
    public page?: PageGround,
    /** As it was when this was last asked for. */
    private ground = page,
  ) {}

  /** It shows a former user or school: its page will be made anew, or close. */
  get isGone() {
    return Boolean(this.ground && isLeft(this.ground, presentGround()));
  }

  /** Somebody has come back to the page, or something has changed below it. */
  follow(page: PageGround) {
    const isNew = page !== this.page;
    this.page = page;
    const reasons = isNew ? REASONS[this.state].filter((reason) => page[reason] !== this.ground?.[reason]) : [];
    // Whoever comes back so soon would only wait longer.
    if (this.isAwaited && reasons.join() === 'visits') return;
    // At midnight all pages that are open anywhere have this reason in the same second.
    if (reasons.join() === 'day' && isMidnight()) this.renewWithin(LONGEST_PAUSE * Math.random());
    else if (reasons.length > 0) this.renew();
  }

  noteLoading(isAwaited = false) {
    this.stop();
    this.isAwaited = isAwaited;
    this.ground = { ...presentGround(), visits: this.page?.visits ?? 0 };
  }

  noteSuccess(loadsOnce = false) {
    this.pause = FIRST_PAUSE;
    this.isAwaited = false;
    this.state = loadsOnce ? 'loaded once' : 'loaded';
  }

  /** `isStanding`: what was loaded before is still shown. */
  noteFailure(failure: unknown, isStanding: boolean) {
    this.isAwaited = false;
    if (hasCode(failure, HttpCodeEnum.LOGIN_TIME_OUT)) {
      this.state = 'without login';
      // Somebody has logged in meanwhile.
      if (this.ground?.logins !== presentGround().logins) this.renew();
      return;
    }
    this.state = 'failed';
    if (!isStanding) return;
    this.renewWithin(spread(this.pause));
    this.pause = Math.min(2 * this.pause, LONGEST_PAUSE);
  }

  /** Sooner if the user does something. */
  private renewWithin(pause: number) {
    stale.add(this);
    this.timer = setTimeout(() => this.renewInFront(), pause);
  }

  renewInFront() {
    if (this.isInFront() && !this.isGone) this.renew();
  }

  stop() {
    clearTimeout(this.timer);
    stale.delete(this);
  }

  private renew() {
    this.noteLoading();
    quietly(this.load);
  }
}

/**
 * Calls `load` whenever somebody comes back to the page, and when something changes below it: see `Ground`. Whoever loads
 * tells the result how that goes.
 */
export function useRenewal(load: () => void) {
  const ground = useContext(PageGroundContext);
  const page = useContext(NavigationContext);
  const latest = useRef(load);
  latest.current = load;
  const [loaded] = useState(
    () =>
      new Loaded(
        () => latest.current(),
        () => page?.isFocused() ?? true,
        ground,
      ),
  );
  useEffect(() => {
    if (!ground) return;
    if (ground.visits !== loaded.page?.visits) return loaded.follow(ground);
    // By then, a page that knows of the change has asked by itself.
    const timer = setTimeout(() => loaded.follow(ground));
    return () => clearTimeout(timer);
  }, [ground, loaded]);
  useEffect(() => () => loaded.stop(), [loaded]);
  return loaded;
}
