/** At most two decimals, and none where both are zeros. */
const shorten = (value: number) => (value || 0).toFixed(2).replace('.00', '');

/** These seconds as 01:02:05; in any mode but 1 as 02分05秒, without the hours. */
export function timeMeter(duration: number, mode = 1): string {
  const total = Math.max(0, Math.floor(duration) || 0);
  const [hours, minutes, seconds] = [total / 3600, (total / 60) % 60, total % 60].map((value) =>
    String(Math.floor(value)).padStart(2, '0'),
  );
  return mode === 1 ? `${hours}:${minutes}:${seconds}` : `${minutes}分${seconds}秒`;
}

/** From a tenth of a unit on, the size is told in that unit. */
export function convertSize(bytes: number): string {
  const units = ['B', 'KB', 'MB', 'GB'];
  let size = bytes;
  while (size >= 102.4 && units.length > 1) {
    size /= 1024;
    units.shift();
  }
  return shorten(size) + units[0];
}

/** How many took part: 已领9999份, from ten thousand on 已领1.2万份+. */
export const getPersonNumber = (count: number) =>
  count < 10_000 ? `已领${count}份` : `已领${(count / 10_000).toFixed(1).replace('.0', '')}万份+`;

export const minToHour = (minutes: number) => shorten(minutes / 60);

/** Stars in place of the middle. */
export function hideCode(text: string, start: number, end: number): string {
  const hidden = Math.max(0, text.length - start - end);
  return text.slice(0, start) + '*'.repeat(hidden) + (end > 0 ? text.slice(-end) : '');
}

function toPairs(record: object, parent?: string): string[] {
  return Object.entries(record).flatMap(([key, value]) => {
    const name = parent === undefined ? key : `${parent}[${key}]`;
    if (value === null || value === undefined || typeof value === 'function') return [];
    if (typeof value === 'object') return toPairs(value, name);
    return `${encodeURIComponent(name)}=${encodeURIComponent(value)}`;
  });
}

/** The query of an address; the fields of a record inside are named a[b]. */
export const getUrlParams = (record: unknown) =>
  typeof record === 'object' && record !== null ? toPairs(record).join('&') : '';
