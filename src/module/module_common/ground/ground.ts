import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { hasCode, Refusal } from '@common/network/failures';
import { isAskedQuietly } from '@common/network/quietly';
import { today } from '@common/view/calendar/days';
import { observable, reaction } from 'mobx';

/** What everything that is shown stands on: whose records, of which school and day, and from before or after a change. */
export interface Ground {
  /** 0: a guest. */
  user: number;
  school: number;
  day: string;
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
  return { user, school, day: today(), changes: changes.get(), news: news.get(), logins };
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
 * What was shown before is none of the next one's business. A guest who logs in goes on where he was, and so does who gets
 * a school at last.
 */
export const isLeft = (before: Ground, now: Ground) =>
  (['school', 'user'] as const).some((part) => ![0, now[part]].includes(before[part]));

/**
 * Other pages tell of what the user has just done: they load anew when they are next looked at. With `isNews` the page in
 * front does so at once: it knows nothing of it.
 */
export function noteChange(isNews = false) {
  changes.set(changes.get() + 1);
  if (isNews) news.set(changes.get());
}

/**
 * Around a request by which the user buys, books, hands in or the like. Without an answer it may have been done too, and a
 * refusal tells that things are not as the page shows them. Only an expired login says nothing: the user comes back to
 * what was chosen. Nor is it news what the app was refused that it had asked `quietly`: a page that does so as it loads
 * would ask for ever.
 */
export function changing<Reply>(request: Promise<Reply>) {
  const frontPage = () => globalRouter.getCurrentRoute()?.key;
  const page = frontPage();
  const isQuiet = isAskedQuietly();
  return request.then(
    (reply) => {
      noteChange(page !== frontPage());
      return reply;
    },
    (failure) => {
      if (!hasCode(failure, HttpCodeEnum.LOGIN_TIME_OUT)) noteChange(failure instanceof Refusal && !isQuiet);
      throw failure;
    },
  );
}
