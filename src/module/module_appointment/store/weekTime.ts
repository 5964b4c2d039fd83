import { addDays, mondayOf, today, weekdayOf, weekFrom } from '@common/view/calendar/days';

/** This week and the next one: so far ahead lessons are offered. */
export function weekTime() {
  const monday = mondayOf(today());
  return [weekFrom(monday), weekFrom(addDays(monday, 7))];
}

export const weekdays = ['周一', '周二', '周三', '周四', '周五', '周六', '周日'];

export const weekdayName = (day: string) => weekdays[weekdayOf(day)];
