/** Nothing, an empty text or list, or a record without fields. Numbers and truth values are never empty. */
export function checkEmpty(value: unknown): value is null | undefined | '' | readonly [] {
  if (value === null || value === undefined) return true;
  const { length } = value as { length?: unknown };
  if (typeof length === 'number') return length <= 0;
  return Object.getPrototypeOf(value) === Object.prototype && Object.keys(value).length === 0;
}
