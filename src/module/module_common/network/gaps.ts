const sentLengths = new WeakMap<object, number>();

/** How many rows of a list the school has sent: it counts those that are nothing. */
export const countSent = (list: unknown[]) => sentLengths.get(list) ?? list.length;

/** Takes the rows that are nothing out of all lists of a reply: no page could show them. Lists of values keep theirs. */
export function dropGaps(data: unknown) {
  if (data === null || typeof data !== 'object') return;
  if (Array.isArray(data) && data.includes(null) && data.every((row) => typeof row === 'object')) {
    sentLengths.set(data, data.length);
    data.splice(0, data.length, ...data.filter(Boolean));
  }
  for (const part of Object.values(data)) dropGaps(part);
}
