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
  const counts = new Map<string, number>();
  return (isSectioned ? sectionsOf(records) : rowsOf(records)).map((place, line) => {
    const name = nameOf(place.item) ?? `line ${line}`;
    // A record that moved while the list loaded comes with two pages.
    const count = (counts.get(name) ?? 0) + 1;
    counts.set(name, count);
    return { ...place, key: count > 1 ? `${name}, number ${count}` : name };
  });
}

const contents = new WeakMap<object, string>();

/** A record's id, or else all that it says, so that it is the same one when it has loaded again; a mere text or number has none. */
function nameOf(record: unknown) {
  if (typeof record !== 'object' || record === null) return undefined;
  if ('id' in record) return `id ${record.id}`;
  const content = contents.get(record) ?? JSON.stringify(record);
  contents.set(record, content);
  return content;
}

export const headIndices = (lines: Line[]) => lines.flatMap(({ isHead }, index) => (isHead ? [index] : []));
