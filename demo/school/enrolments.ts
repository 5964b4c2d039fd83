import { now, seed } from '../kit';
import { type Course, catalogue, playType } from './catalogue';
import type { User } from './users';

const DAY = 86_400;

/** A course that a student has. */
export interface Enrolment {
  user: number;
  course: number;
  /** When the time to study ends, in seconds; 0 for never. */
  until: number;
}

const inDays = (days: number) => Math.floor(now() / 1000) + days * DAY;

const records = seed(() => {
  const forEver = { 1: [5, 14, 16, 19, 41, 42, 48], 2: [9, 12, 27] };
  const list: Enrolment[] = Object.entries(forEver).flatMap(([user, courses]) =>
    courses.map((course) => ({ user: Number(user), course, until: 0 })),
  );
  // One that ends tomorrow, and one that is over.
  list.push({ user: 1, course: 34, until: inDays(1) }, { user: 1, course: 39, until: inDays(-3) });
  return { list };
});

export const enrolmentsOf = (user: number) => records.list.filter((enrolment) => enrolment.user === user);

export const enrolmentOf = (who: User | undefined, course: { id: number }) =>
  records.list.find((enrolment) => enrolment.user === who?.id && enrolment.course === course.id);

export const owns = (who: User | undefined, course: { id: number }) => (enrolmentOf(who, course) ? 1 : 0);

/** Gives a student a course, or more time for it. */
export function enrol(user: number, courseId: number) {
  const course = catalogue.courses.find(({ id }) => id === courseId);
  if (!course) return;
  const until = { 1: 0, 2: course.valid_time, 3: inDays(course.valid_time) }[course.valid_type] ?? 0;
  records.list = records.list.filter((other) => other.user !== user || other.course !== courseId);
  records.list.push({ user, course: courseId, until });
}

/** Whole days until an enrolment ends: 0 today, below 0 once it is over. */
export const daysLeft = (until: number) => (until ? Math.floor((until - now() / 1000) / DAY) : '');

/** A course as lists show it to a visitor. */
export const rowFor = (who?: User) => (course: Course) => {
  const play_type = playType(course.start_play_date, course.end_play_date);
  return {
    ...course,
    play_type,
    live_status: play_type === 2 ? 1 : 0,
    periods_id: course.id * 1000 + 1,
    has_buy: owns(who, course),
  };
};
