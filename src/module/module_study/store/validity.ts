import { getCalendarByTimeStamp, midnightOf } from '@common/helper/date';
import { TimeManager } from '@common/network/TimeManager';

const DAY = 24 * 60 * 60 * 1000;

/** In how many days a date like 2027-01-31 comes: 0 today. */
export function daysUntil(date: string) {
  const today = getCalendarByTimeStamp(TimeManager.getInstance().getServerTimeSec()).setHours(0, 0, 0, 0);
  // A night of the summer time is not 24 hours long.
  return Math.round((midnightOf(date).getTime() - today) / DAY);
}

/** The words around and for the days that a course can still be studied; nothing where that never ends. */
export function daysLeft(validEndTime: string) {
  const days = daysUntil(validEndTime);
  if (Number.isNaN(days) || days < 0) return undefined;
  const word = ['today'.itn(), 'tomorrow'.itn(), 'after_tomorrow'.itn()][days] ?? `${days}${'day'.itn()}`;
  return { before: days > 2 ? 'also'.itn() : '(', word, after: `${'expire'.itn()})` };
}
