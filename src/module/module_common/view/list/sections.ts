/** A headed group of rows. */
export interface Section<Row> {
  data?: Row[];
}

/** One line of a sectioned list: a section's head, or one of its rows. */
export interface SectionLine<Row> {
  section: Section<Row>;
  row?: Row;
  index: number;
}

export const linesOf = <Row>(sections: Section<Row>[]): SectionLine<Row>[] =>
  sections.flatMap((section, position) => [
    { section, index: position },
    ...(section.data ?? []).map((row, index) => ({ section, row, index })),
  ]);

export const isHead = <Row>({ row }: SectionLine<Row>) => row === undefined;

export const headIndices = <Row>(lines: SectionLine<Row>[]) =>
  lines.flatMap((line, index) => (isHead(line) ? [index] : []));
