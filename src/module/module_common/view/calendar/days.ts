import { formatDate, midnightOf, schoolTime } from '@common/helper/value/date';
import { TimeManager } from '@common/network/TimeManager';
import { createAtom } from 'mobx';

// A day is a text like '2027-01-31': such texts compare as the days do, and no time zone moves them.

const LENGTH = 24 * 60 * 60 * 1000;

const dayAt = (time: number) => new Date(time).toISOString().slice(0, 10);

/** The day that a text names in some other way, such as 2027/1/31 or with an hour; an empty text for none. */
export const dayIn = (text: string) => formatDate(midnightOf(text).getTime(), 'yyyy-MM-dd');

/** The school's day at one of its times, in seconds. */
export const dayOf = (seconds: number) => schoolTime(seconds, 'yyyy-MM-dd');

const presentDay = () => dayOf(TimeManager.getInstance().getServerTimeSec());

const midnight = createAtom('midnight');

/** The school's day. Whoever draws with it does so anew when the next one has begun. */
export function today() {
  midnight.reportObserved();
  return presentDay();
}

/** The day has begun within the last minute. */
export const isMidnight = () => schoolTime(TimeManager.getInstance().getServerTimeSec(), 'hh:mm') === '00:00';

/** Notices the next day, also after a phone has slept: then the school tells the time a moment after the pages show. */
export function followDays() {
  let day = presentDay();
  const timer = setInterval(() => {
    if (day === presentDay()) return;
    day = presentDay();
    midnight.reportChanged();
  }, 1000);
  return () => clearInterval(timer);
}

/** A moment by which the school knows the day, in seconds: its morning there, wherever the student is. */
export const secondsOf = (day: string) => Date.parse(day) / 1000;

export const addDays = (day: string, count: number) => dayAt(Date.parse(day) + count * LENGTH);

/** From the one day to the other; below 0 when that has been. */
export const daysBetween = (from: string, to: string) => (Date.parse(to) - Date.parse(from)) / LENGTH;

/** From 0 for a Monday. */
export const weekdayOf = (day: string) => (new Date(day).getUTCDay() + 6) % 7;

export const mondayOf = (day: string) => addDays(day, -weekdayOf(day));

/** How many weeks ahead a day is: 0 for one of this week. */
export const weeksAhead = (day: string) => daysBetween(mondayOf(today()), mondayOf(day)) / 7;

/** The first day of the month that a day is in, or of one so many months later. */
export function monthStart(day: string, months = 0) {
  const [year, month] = day.split('-').map(Number);
  return dayAt(Date.UTC(year, month - 1 + months, 1));
}

/** The seven days from this one on. */
export const weekFrom = (day: string) => Array.from({ length: 7 }, (_, index) => addDays(day, index));

/** The weeks that hold a day's month, whole and from Monday on. */
export function weeksAround(day: string) {
  const weeks: string[][] = [];
  const first = monthStart(day);
  const end = monthStart(day, 1);
  for (let monday = mondayOf(first); monday < end; monday = addDays(monday, 7)) {
    weeks.push(weekFrom(monday));
  }
  return weeks;
}
