import { dayIn, daysBetween, today } from '@common/view/calendar/days';

/** The words around and for the days that a course can still be studied; nothing where that never ends. */
export function daysLeft(validEndTime: string) {
  const days = daysBetween(today(), dayIn(validEndTime));
  if (Number.isNaN(days) || days < 0) return undefined;
  const word = ['today'.itn(), 'tomorrow'.itn(), 'after_tomorrow'.itn()][days] ?? `${days}${'day'.itn()}`;
  return { before: days > 2 ? 'also'.itn() : '(', word, after: `${'expire'.itn()})` };
}
