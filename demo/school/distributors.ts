import { DAY, people, seconds, seed } from '../kit';
import { pictures } from './pictures';

interface Person {
  id: number;
  nickname: string;
  avatar: string;
  mobile: string;
}

/** People who never log in: their purchases stand in the records. */
const others: Person[] = ['小林', '梓涵', '一诺', '浩然', '思远', '周小舟', '陈一鸣', '雨桐'].map(
  (nickname, index) => ({
    id: 901 + index,
    nickname,
    avatar: Object.values(pictures.students)[index],
    mobile: `1390000${1208 + index * 117}`,
  }),
);

export const personOf = (id: number) => [...others, ...people.users].find((person) => person.id === id) as Person;

const records = seed(() => {
  const time = seconds();
  return {
    /** Who applied to recommend the school, and who had invited him. */
    applications: [
      { uid: 2, inviter: 0, at: time - 400 * DAY, refuse_reason: '' },
      { uid: 906, inviter: 2, at: time - 200 * DAY, refuse_reason: '' },
      { uid: 907, inviter: 2, at: time - 20 * DAY, refuse_reason: '' },
      { uid: 4, inviter: 0, at: time - 3 * DAY, refuse_reason: '请先在个人资料中完成实名认证，再重新提交。' },
    ],
    /** Whose purchases earn whom something, and from when to when. */
    customers: [901, 902, 903, 904, 905, 906, 908].map((uid, index) => ({
      uid,
      inviter: uid === 908 ? 906 : 2,
      since: time - (130 - index) * DAY,
      until: uid === 905 ? time - 60 * DAY : 0,
    })),
  };
});

/** How long the school looks at an application. */
const REVIEW = 60;

export const applicationOf = (uid = 0) => records.applications.findLast((application) => application.uid === uid);

/** 1 under review, 2 accepted, 3 refused. */
export function reviewOf({ refuse_reason, at }: { refuse_reason: string; at: number }) {
  if (refuse_reason) return { status: 3, refuse_reason };
  return { status: at + REVIEW <= seconds() ? 2 : 1, refuse_reason };
}

/** Nothing when the user never applied. */
export function applicationState(uid?: number) {
  const application = applicationOf(uid);
  return application && reviewOf(application);
}

export const isDistributor = (uid?: number) => applicationState(uid)?.status === 2;

export function applyFor(uid: number, inviter: number) {
  records.applications.push({ uid, inviter: isDistributor(inviter) ? inviter : 0, at: seconds(), refuse_reason: '' });
}

/** Whoever has come through somebody's link stays his customer. */
export function bindCustomer(uid: number, inviter: number) {
  const isBound = records.customers.some((customer) => customer.uid === uid && !customer.until);
  if (isBound || uid === inviter || !isDistributor(inviter)) return;
  records.customers.push({ uid, inviter, since: seconds(), until: 0 });
}

export const friendsOf = (uid: number) =>
  records.applications.filter(({ uid: friend, inviter }) => inviter === uid && isDistributor(friend));

export const customersOf = (uid: number) => records.customers.filter(({ inviter }) => inviter === uid);
