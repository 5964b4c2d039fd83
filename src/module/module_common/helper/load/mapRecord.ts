type Fields = Record<string, unknown>;

/**
 * A record of this class with the server's data laid over its defaults. A default stays where there is none or null,
 * a list or record in place of a single value, a single value in place of a list, or no number in place of one. A
 * number sent as text becomes one, and the other way round.
 * Fields that the class does not declare are kept.
 */
export function mapRecord<Bean extends object>(Type: new () => Bean, data: unknown): Bean {
  const record = new Type() as Fields;
  if (data === null || typeof data !== 'object' || Array.isArray(data)) return record as Bean;
  for (const [key, value] of Object.entries(data)) record[key] = fieldValue(value, record[key]);
  return record as Bean;
}

/** The same for a list; anything else gives none. */
export const mapRecords = <Bean extends object>(Type: new () => Bean, data: unknown): Bean[] =>
  Array.isArray(data) ? data.map((entry) => mapRecord(Type, entry)) : [];

function fieldValue(value: unknown, initial: unknown) {
  if (initial === undefined) return value;
  if ((value ?? null) === null || Array.isArray(value) !== Array.isArray(initial)) return initial;
  if (typeof value === 'object' && typeof initial !== 'object') return initial;
  if (typeof initial === 'string' && typeof value === 'number') return String(value);
  if (typeof initial !== 'number' || typeof value !== 'string') return value;
  const number = Number(value || Number.NaN);
  return Number.isNaN(number) ? initial : number;
}
