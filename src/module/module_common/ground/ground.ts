import { frontPage } from '@common/navigation/frontPage';
import { isRefused } from '@common/network/failures';
import { isAskedQuietly } from '@common/network/quietly';
import { today } from '@common/view/calendar/days';
import { observable, reaction } from 'mobx';

/** What everything that is shown stands on. When it changes, the page in front loads again. */
export interface Ground {
  /** 0: a guest. */
  user: number;
  school: number;
  day: string;
  /** How often something has changed that the page in front could not know of. */
  news: number;
  /** Whoever logs in again can be shown what was refused before. */
  logins: number;
}

const news = observable.box(0);

export function presentGround(): Ground {
  const { isLogin, user_id, logins } = globalStore.accountStore;
  // Logins of long ago were noted without the id.
  const user = isLogin ? user_id || -1 : 0;
  const school = globalStore.campusStore.getSchoolId();
  return { user, school, day: today(), news: news.get(), logins };
}

/** For what goes on for whoever is logged in: told of each login and logout. */
export const onLogin = (follow: () => void) => reaction(() => presentGround().user, follow);

/** For what outlives the pages: what it keeps of a user goes before another one sees it. An expired login changes nothing. */
export function onNewUser(forget: () => void) {
  let last = presentGround().user;
  return onLogin(() => {
    const { user } = presentGround();
    if (user && last && user !== last) forget();
    last = user || last;
  });
}

/**
 * Whether another user has come since, or another school: nothing of the former one may be seen. A guest who logs in goes on
 * where he was, and so does who gets a school at last.
 */
export const isLeft = (before: Ground, now: Ground) =>
  (['school', 'user'] as const).some((part) => ![0, now[part]].includes(before[part]));

/** Has the page in front load again: something has changed that it cannot know of, such as a hand-in that went out by itself. */
export const tellFrontPage = () => news.set(news.get() + 1);

/**
 * Around a request by which the user buys, books, hands in or the like. The page that sends it shows by itself that it was
 * done. But another page may be in front by then, and a refusal tells that things are not as they look.
 */
export function changing<Reply>(request: Promise<Reply>) {
  const page = frontPage();
  // What a page asks as it loads would have it load for ever.
  const isQuiet = isAskedQuietly();
  return request.then(
    (reply) => {
      if (page !== frontPage()) tellFrontPage();
      return reply;
    },
    (failure) => {
      if (isRefused(failure) && !isQuiet) tellFrontPage();
      throw failure;
    },
  );
}
