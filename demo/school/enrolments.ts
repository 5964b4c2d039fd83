import { DAY, dayOf, now, seconds, seed } from '../kit';
import { type Course, courseOf, playType } from './catalogue';
import { todaysLesson } from './outline';
import type { User } from './users';

/** A course that a student has. */
export interface Enrolment {
  user: number;
  course: number;
  /** When the time to study ends, in seconds; 0 for never. */
  until: number;
  /** The class that brought it, if one did. */
  class?: number;
  isHidden?: boolean;
  isTop?: boolean;
  /** The lesson that was watched last. */
  lastLesson?: number;
  /** Given back: the course stays in the list and plays no more. */
  isRefunded?: boolean;
}

export const inDays = (days: number) => seconds() + days * DAY;

/** Until when somebody can study a course who got it at that moment; all in seconds, 0 for ever. */
export const endOfStudy = ({ valid_type, valid_time }: Course, from: number) =>
  ({ 2: valid_time, 3: from + valid_time * DAY })[valid_type] ?? 0;

const records = seed(() => {
  const has = (user: number, id: number, more: Partial<Enrolment> = {}, daysAgo = 0) => {
    const course = courseOf(id);
    return { user, course: id, until: course ? endOfStudy(course, inDays(-daysAgo)) : 0, ...more };
  };
  const list: Enrolment[] = [
    has(1, 5),
    has(1, 10),
    has(1, 13),
    has(1, 14, { lastLesson: 14_005, isTop: true }),
    has(1, 16),
    has(1, 18, { isHidden: true }),
    has(1, 19),
    has(1, 21),
    has(1, 23),
    has(1, 24),
    has(1, 26, { isRefunded: true }),
    has(1, 30),
    has(1, 32),
    // One that ends tomorrow, and one that is over.
    has(1, 34, {}, 179),
    has(1, 38, { lastLesson: 38_321 }),
    has(1, 39, {}, 183),
    has(1, 41),
    has(1, 42),
    has(1, 44),
    has(1, 48),
    ...[9, 12, 27].map((course) => has(2, course)),
  ];
  return { list };
});

export const enrolmentsOf = (user: number) => records.list.filter((enrolment) => enrolment.user === user);

export const enrolmentOf = (who: { id?: number } | undefined, course: { id: number }) =>
  records.list.find((enrolment) => enrolment.user === who?.id && enrolment.course === course.id);

/** Whoever was paid back owns the course no more. */
export function owns(who: { id?: number } | undefined, course: { id: number }) {
  const own = enrolmentOf(who, course);
  return own && !own.isRefunded ? 1 : 0;
}

export const isOver = ({ until }: Enrolment) => until > 0 && until * 1000 < now();

/** Whether a student's first list of courses shows it. */
export const isOpen = (own: Enrolment) => !isOver(own) && !own.isHidden;

/** Whether a student has a course, and time left for it. */
export function canStudy(uid: number | undefined, course: number) {
  const own = enrolmentOf({ id: uid }, { id: course });
  return own !== undefined && !own.isRefunded && !isOver(own);
}

/** Gives a student a course, or more time for it: what was learnt of it stays. */
export function enrol(user: number, courseId: number, byClass?: number) {
  const course = courseOf(courseId);
  if (!course) return;
  const old = records.list.find((other) => other.user === user && other.course === courseId);
  records.list = records.list.filter((other) => other !== old);
  const until = endOfStudy(course, inDays(0));
  records.list.push({ ...old, user, course: courseId, class: byClass, until, isRefunded: false });
}

/** After a refund. */
export function closeCourse(user: number, course: number) {
  const own = records.list.find((other) => other.user === user && other.course === course);
  if (own) own.isRefunded = true;
}

/** In how many days an enrolment ends: 0 today, below 0 once it is over. */
export const daysLeft = (until: number) =>
  until ? (Date.parse(dayOf(until)) - Date.parse(dayOf(now() / 1000))) / (DAY * 1000) : '';

/** A course as lists show it to a visitor. */
export const rowFor = (who?: User) => (course: Course) => {
  const play_type = playType(course.start_play_date, course.end_play_date);
  return {
    ...course,
    play_type,
    live_status: play_type === 2 ? 1 : 0,
    periods_id: todaysLesson(course),
    has_buy: owns(who, course),
  };
};
