import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { hasCode } from '@common/network/failures';
import { observable, reaction } from 'mobx';
import { createContext, useContext, useEffect, useRef } from 'react';

/** What everything that is shown stands on: whose records, of which school, and from before or after a change to them. */
export interface Ground {
  /** 0: a guest. */
  user: number;
  school: number;
  /** How often the user has bought, booked or handed in something, or done the like. */
  changes: number;
  /** The last one of these that the page in front knows nothing of. */
  news: number;
  /** Whoever logs in again can be shown what was refused before. */
  logins: number;
}

const changes = observable.box(0);
const news = observable.box(0);

export function presentGround(): Ground {
  const { isLogin, user_id, logins } = globalStore.accountStore;
  // Logins of long ago were noted without the id.
  const user = isLogin ? user_id || -1 : 0;
  const school = globalStore.campusStore.getSchoolId();
  return { user, school, changes: changes.get(), news: news.get(), logins };
}

/** For what outlives the pages: what it keeps of the former user goes before anybody else sees it. */
export const onNewUser = (forget: () => void) => reaction(() => presentGround().user, forget);

/** What was shown before is none of the next one's business. A guest who logs in goes on where he was. */
export const isLeft = (before: Ground, now: Ground) =>
  before.school !== now.school || ![0, now.user].includes(before.user);

/**
 * Other pages tell of what the user has just done: they load anew when they are next looked at. Where the answer finds the
 * user on one of them, it does so at once.
 */
export function noteChange(isNews = false) {
  changes.set(changes.get() + 1);
  if (isNews) news.set(changes.get());
}

/**
 * Around a request by which the user buys, books, hands in or the like. Without an answer it may have been done too, and a
 * refusal may tell of news. Only an expired login says nothing: the user comes back to what was chosen.
 */
export function changing<Reply>(request: Promise<Reply>) {
  const frontPage = () => globalRouter.getCurrentRoute()?.key;
  const page = frontPage();
  return request.then(
    (reply) => {
      noteChange(page !== frontPage());
      return reply;
    },
    (failure) => {
      if (!hasCode(failure, HttpCodeEnum.LOGIN_TIME_OUT)) noteChange();
      throw failure;
    },
  );
}

/** The ground that the page around stands on, from when somebody last looked at it. A sheet has none. */
export const PageGround = createContext<Ground | undefined>(undefined);

/** Who shows something that was loaded for a former user or school leaves it to the page, which is made anew or closes. */
export const isGone = ({ current }: { current?: Ground }) => Boolean(current && isLeft(current, presentGround()));

/**
 * Calls `renew` once somebody looks at the page and it stands on another ground than what is shown. That is noted in the
 * result; nothing is noted there where the loading has failed.
 */
export function useRenewal(renew: () => void) {
  const ground = useContext(PageGround);
  const shownOn = useRef(ground);
  const latest = useRef(renew);
  latest.current = renew;
  useEffect(() => {
    const isOld = () => {
      const { current: known } = shownOn;
      if (!ground || !known) return ground !== undefined;
      return known.user !== ground.user || known.school !== ground.school || known.changes < ground.changes;
    };
    // By then, a page that loads each time somebody comes back has done so.
    const timer = setTimeout(() => {
      if (!isOld()) return;
      shownOn.current = ground;
      latest.current();
    });
    return () => clearTimeout(timer);
  }, [ground]);
  return shownOn;
}
