import { FormatTimeTypeDict, FormatTimeTypeEnum } from '@common/enum/CommonEnums';

const DATETIME = FormatTimeTypeDict[FormatTimeTypeEnum.DATETIME];

const MINUTE = 60_000;
/** The schools are in China, where the clocks never change. */
const SCHOOL = 8 * 60 * MINUTE;

/** `ahead`: how far the clock is that the moment is read from, in milliseconds. */
function write(milliseconds: number, ahead: number, pattern = DATETIME): string {
  const date = new Date(milliseconds + ahead);
  if (Number.isNaN(date.getTime())) return '';
  const numbers: [RegExp, number][] = [
    [/M+/, date.getUTCMonth() + 1],
    [/d+/, date.getUTCDate()],
    [/h+/, date.getUTCHours()],
    [/m+/, date.getUTCMinutes()],
    [/s+/, date.getUTCSeconds()],
    [/q+/, Math.floor(date.getUTCMonth() / 3) + 1],
  ];
  const withYear = pattern.replace(/y+/, (letters) => String(date.getUTCFullYear()).slice(-letters.length));
  return numbers
    .reduce(
      (text, [token, value]) =>
        text.replace(token, (letters) => String(value).padStart(Math.min(letters.length, 2), '0')),
      withYear,
    )
    .replace('S', String(date.getUTCMilliseconds()));
}

/**
 * A moment in local time. Of each token only the first is replaced: y year, M month, d day, h hour, m minute, s second,
 * q quarter, S milliseconds; two letters pad the number to two digits. A moment that is none gives an empty text.
 */
export const formatDate = (milliseconds: number, pattern?: string) =>
  write(milliseconds, -new Date(milliseconds).getTimezoneOffset() * MINUTE, pattern);

/** The server's times are seconds. */
export const formatTime = (seconds: number, pattern?: string) => formatDate(seconds * 1000, pattern);
export const formatDateSecond = formatTime;

/** The same at the school, wherever the student is: the days and hours that it sets, as for lessons and deadlines. */
export const schoolTime = (seconds: number, pattern?: string) => write(seconds * 1000, SCHOOL, pattern);

export const formatTimeByType = (seconds: number, type = FormatTimeTypeEnum.DATETIME) =>
  formatTime(seconds, FormatTimeTypeDict[type]);

export const getCalendarByTimeStamp = (seconds: number) => new Date(seconds * 1000);

/** The midnight here of a day like 2027-01-31 or 2027/1/31; an invalid date for a text that names none. */
export function midnightOf(day: string) {
  const [year, month, date] = day.split(/\D/).map(Number);
  return new Date(year || Number.NaN, month - 1, date);
}

export const getStartAndEndTimeString = (start: number, end: number, pattern = 'hh:mm') =>
  `${schoolTime(start, pattern)}-${schoolTime(end, pattern)}`;

/** From when to when lessons are, without what both moments share. */
export function getTimeRange(start: number, end: number, withTime = false): string {
  if (start === end || !start || !end) return '';
  const range = (startPattern: string, endPattern = startPattern) =>
    `${schoolTime(start, startPattern)} - ${schoolTime(end, endPattern)}`;
  const isSame = (part: string, other = end) => schoolTime(start, part) === schoolTime(other, part);
  if (!isSame('yyyy')) return range(withTime ? 'yyyy年MM月dd日 hh:mm' : 'yyyy年MM月dd日');
  if (!isSame('MMdd')) return range('MM月dd日');
  return range(isSame('yyyy', Date.now() / 1000) ? 'MM月dd日 hh:mm' : 'yyyy年MM月dd日 hh:mm', ' hh:mm');
}

export function getTimeReplaceYear(start: number, end: number, withTime = false, withSlashes = false): string {
  const range = getTimeRange(start, end, withTime);
  return withSlashes ? range.replace(/[年月]/g, '/').replaceAll('日', '') : range;
}
