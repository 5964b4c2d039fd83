import { formatTime } from '@common/helper/date';
import { addDays, today, weekdayOf, weekFrom } from '@common/view/calendar/days';

/** This week and the next one: so far ahead lessons are offered. */
export function weekTime() {
  const monday = addDays(today(), -weekdayOf(today()));
  return [weekFrom(monday), weekFrom(addDays(monday, 7))];
}

export const weekdays = ['周一', '周二', '周三', '周四', '周五', '周六', '周日'];

export const weekdayName = (day: string) => weekdays[weekdayOf(day)];

const BEIJING = 8 * 60;

/** Slots are offered in Beijing's time, wherever the student is. */
export function beijingTime(seconds: number, pattern: string) {
  const minutesBehind = BEIJING + new Date(seconds * 1000).getTimezoneOffset();
  return formatTime(seconds + minutesBehind * 60, pattern);
}
