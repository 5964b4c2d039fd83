/** A headed group of rows. */
export interface Section<Row> {
  data?: Row[];
}

/** One line of a list: a row, or the head of a section. */
export interface Line {
  /** Stays with the record wherever it stands, so that nobody finds the state of another row there. */
  key: string;
  item: any;
  /** In a sectioned list a row's place within its section. */
  index: number;
  isHead: boolean;
}

type Place = Omit<Line, 'key'>;

const rowsOf = (records: any[]): Place[] => records.map((item, index) => ({ item, index, isHead: false }));

const sectionsOf = (sections: Section<any>[]): Place[] =>
  sections.flatMap((item, index) => [{ item, index, isHead: true }, ...rowsOf(item.data ?? [])]);

export function linesOf(records: any[], isSectioned: boolean): Line[] {
  const taken = new Set<string>();
  return (isSectioned ? sectionsOf(records) : rowsOf(records)).map((place, line) => {
    let key = nameOf(place.item) ?? `line ${line}`;
    // A record that moved while the list loaded comes with two pages.
    if (taken.has(key)) key += ` again in line ${line}`;
    taken.add(key);
    return { ...place, key };
  });
}

const names = new WeakMap<object, string>();
let count = 0;

/** A record's id, or a name that only this very record has; a mere text or number has none. */
function nameOf(record: unknown) {
  if (typeof record !== 'object' || record === null) return undefined;
  if ('id' in record) return `id ${record.id}`;
  const name = names.get(record) ?? `record ${++count}`;
  names.set(record, name);
  return name;
}

export const headIndices = (lines: Line[]) => lines.flatMap(({ isHead }, index) => (isHead ? [index] : []));
