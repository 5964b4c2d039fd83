import { FormatTimeTypeDict, FormatTimeTypeEnum } from '@common/enum/CommonEnums';

const DATETIME = FormatTimeTypeDict[FormatTimeTypeEnum.DATETIME];

/**
 * A moment in local time. Of each token only the first is replaced: y year, M month, d day, h hour, m minute, s second,
 * q quarter, S milliseconds; two letters pad the number to two digits. A moment that is none gives an empty text.
 */
export function formatDate(milliseconds: number, pattern = DATETIME): string {
  const date = new Date(milliseconds);
  if (Number.isNaN(date.getTime())) return '';
  const numbers: [RegExp, number][] = [
    [/M+/, date.getMonth() + 1],
    [/d+/, date.getDate()],
    [/h+/, date.getHours()],
    [/m+/, date.getMinutes()],
    [/s+/, date.getSeconds()],
    [/q+/, Math.floor(date.getMonth() / 3) + 1],
  ];
  const withYear = pattern.replace(/y+/, (letters) => String(date.getFullYear()).slice(-letters.length));
  return numbers
    .reduce(
      (text, [token, value]) =>
        text.replace(token, (letters) => String(value).padStart(Math.min(letters.length, 2), '0')),
      withYear,
    )
    .replace('S', String(date.getMilliseconds()));
}

/** The server's times are seconds. */
export const formatTime = (seconds: number, pattern?: string) => formatDate(seconds * 1000, pattern);
export const formatDateSecond = formatTime;

export const formatTimeByType = (seconds: number, type = FormatTimeTypeEnum.DATETIME) =>
  formatTime(seconds, FormatTimeTypeDict[type]);

export const getCalendarByTimeStamp = (seconds: number) => new Date(seconds * 1000);

/** The midnight here of a day like 2027-01-31 or 2027/1/31; an invalid date for a text that names none. */
export function midnightOf(day: string) {
  const [year, month, date] = day.split(/\D/).map(Number);
  return new Date(year || Number.NaN, month - 1, date);
}

export const getStartAndEndTimeString = (start: number, end: number, pattern = 'hh:mm') =>
  `${formatTime(start, pattern)}-${formatTime(end, pattern)}`;

/** From when to when, without what both moments share. */
export function getTimeRange(start: number, end: number, withTime = false): string {
  if (start === end || !start || !end) return '';
  const range = (startPattern: string, endPattern = startPattern) =>
    `${formatTime(start, startPattern)} - ${formatTime(end, endPattern)}`;
  const [from, to] = [start, end].map(getCalendarByTimeStamp);
  if (from.getFullYear() !== to.getFullYear()) return range(withTime ? 'yyyy年MM月dd日 hh:mm' : 'yyyy年MM月dd日');
  if (from.toDateString() !== to.toDateString()) return range('MM月dd日');
  const isThisYear = from.getFullYear() === new Date().getFullYear();
  return range(isThisYear ? 'MM月dd日 hh:mm' : 'yyyy年MM月dd日 hh:mm', ' hh:mm');
}

export function getTimeReplaceYear(start: number, end: number, withTime = false, withSlashes = false): string {
  const range = getTimeRange(start, end, withTime);
  return withSlashes ? range.replace(/[年月]/g, '/').replaceAll('日', '') : range;
}
