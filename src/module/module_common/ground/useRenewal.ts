import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { hasCode } from '@common/network/failures';
import { quietly } from '@common/network/quietly';
import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useEffect, useRef, useState } from 'react';
import { type Ground, isLeft, presentGround } from './ground';

/** The ground of the page around, from when somebody last looked at it. A sheet has none. */
export const PageGround = createContext<Ground | undefined>(undefined);

/** What is old asks again by itself: first soon, then less and less often. In milliseconds. */
const FIRST_PAUSE = 5000;
const LONGEST_PAUSE = 60_000;

/** What could not be loaded again, or may have changed while nobody saw it. */
const old = new Set<Shown>();

/** Somebody comes back to a page, or presses something on it: what is old there is asked for at once. */
export function readAgain() {
  for (const shown of old) shown.renewIfSeen();
}

/** Knows of something that was loaded whether it still tells the truth. */
export class Shown {
  private pause = FIRST_PAUSE;
  private timer?: ReturnType<typeof setTimeout>;

  /** `renew`: loads it again. `ground`: what it stands on; nothing where the loading has failed. */
  constructor(
    private readonly renew: () => void,
    private readonly isInFront = () => true,
    private ground?: Ground,
    private seen = ground,
  ) {}

  /** Whoever shows something of a former user or school leaves it to the page, which is made anew or closes. */
  get isGone() {
    return Boolean(this.ground && isLeft(this.ground, presentGround()));
  }

  /** The page is looked at on this ground. */
  follow(ground: Ground) {
    // What fails while its page opens is not old.
    if (ground === this.seen) return;
    this.seen = ground;
    const { ground: known } = this;
    const isSame = (['user', 'school', 'day'] as const).every((part) => known?.[part] === ground[part]);
    if (known && isSame && known.changes >= ground.changes) return;
    this.renewNow();
  }

  noteLoading() {
    this.stop();
    this.ground = presentGround();
  }

  noteSuccess() {
    this.pause = FIRST_PAUSE;
  }

  /** `isStanding`: what was loaded before is still shown. */
  noteFailure(failure: unknown, isStanding: boolean) {
    const isOfEarlierLogin = this.ground?.logins !== presentGround().logins;
    this.ground = undefined;
    if (hasCode(failure, HttpCodeEnum.LOGIN_TIME_OUT)) {
      // Without a new login it would only be refused again.
      if (isOfEarlierLogin) this.renewNow();
      return;
    }
    if (!isStanding) return;
    this.noteAge();
    this.timer = setTimeout(() => this.renewIfSeen(), this.pause);
    this.pause = Math.min(2 * this.pause, LONGEST_PAUSE);
  }

  /** It is asked for as soon as somebody sees it. */
  noteAge() {
    old.add(this);
  }

  renewIfSeen() {
    if (this.isInFront() && !this.isGone) this.renewNow();
  }

  stop() {
    clearTimeout(this.timer);
    old.delete(this);
  }

  private renewNow() {
    this.noteLoading();
    quietly(this.renew);
  }
}

/**
 * Calls `renew` once somebody looks at the page while what is shown is old. Whoever loads it notes so in the result.
 * `changesElsewhere`: others change it too, so it is old whenever somebody comes back.
 */
export function useRenewal(renew: () => void, changesElsewhere = false) {
  const ground = useContext(PageGround);
  const page = useContext(NavigationContext);
  const latest = useRef(renew);
  latest.current = renew;
  const [shown] = useState(
    () =>
      new Shown(
        () => latest.current(),
        () => page?.isFocused() ?? true,
        ground,
      ),
  );
  useEffect(() => {
    if (changesElsewhere) return page?.addListener('blur', () => shown.noteAge());
  }, [changesElsewhere, page, shown]);
  useEffect(() => {
    // By then, what changes elsewhere has been asked for.
    const timer = setTimeout(() => ground && shown.follow(ground));
    return () => clearTimeout(timer);
  }, [ground, shown]);
  useEffect(() => () => shown.stop(), [shown]);
  return shown;
}
