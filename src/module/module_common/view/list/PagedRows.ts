/** Rows that follow one another: either a page as it has come, or old rows in the place of several pages. */
interface Stretch<Row> {
  firstPage: number;
  /** Infinity: nobody knows how many pages follow. */
  lastPage: number;
  rows: Row[];
  isOld: boolean;
}

/**
 * The rows of a long list. When somebody comes back they are all old, and stand until their page has come again: first the one
 * in sight, others when they are scrolled to. Rows may have moved from page to page by then; still all are there, and only once.
 */
export class PagedRows<Row> {
  private stretches: Stretch<Row>[] = [{ firstPage: 1, lastPage: Infinity, rows: [], isOld: true }];
  private pageSize = 1;
  /** More can be loaded below the last row. */
  hasMore = false;

  get all(): Row[] {
    return this.stretches.flatMap(({ rows }) => rows);
  }

  /** The pages that have come. */
  get loadedPages(): number[] {
    return this.stretches.flatMap(({ firstPage, isOld }) => (isOld ? [] : firstPage));
  }

  /** The page below the last row. */
  get nextPage(): number {
    const { firstPage, rows, isOld } = this.end;
    return firstPage + (isOld ? Math.ceil(rows.length / this.pageSize) : 1);
  }

  /** Somebody comes back. */
  markOld() {
    this.stretches = [{ firstPage: 1, lastPage: Infinity, rows: this.all, isOld: true }];
  }

  /** The old pages around the rows from one place to another. */
  oldPages(from: number, to: number): number[] {
    const pages = this.stretches.flatMap(({ firstPage, lastPage, rows }) =>
      rows.map((_, place) => Math.min(firstPage + Math.floor(place / this.pageSize), lastPage)),
    );
    if (pages.length === 0) return [];
    const [first, last] = [from, to].map((place) => pages[Math.min(Math.max(0, place), pages.length - 1)]);
    return Array.from({ length: last - first + 1 }, (_, index) => first + index).filter((page) =>
      this.stretches.some((stretch) => stretch.isOld && holds(stretch, page)),
    );
  }

  /** Schools that do not page a list send the same rows whatever page they are asked for. */
  isRepeated(page: number, rows: Row[]) {
    const before = this.stretches.find(({ firstPage, isOld }) => !isOld && firstPage === page - 1);
    return before !== undefined && JSON.stringify(before.rows) === JSON.stringify(rows);
  }

  /** Puts a page that has come in the place of its old rows. Without `hasMore` it is the last one. */
  put(page: number, rows: Row[], hasMore: boolean) {
    this.pageSize = Math.max(this.pageSize, rows.length);
    this.stretches = this.stretches
      .flatMap((stretch) => {
        if (!holds(stretch, page)) return withoutDoubles(stretch, rows);
        const [above, below] = divide(stretch.rows, rows, (page - stretch.firstPage) * this.pageSize);
        return [
          withoutDoubles({ ...stretch, lastPage: page - 1, rows: above }, rows),
          { firstPage: page, lastPage: page, rows, isOld: false },
          withoutDoubles({ ...stretch, firstPage: page + 1, rows: below }, rows),
        ];
      })
      .filter(({ firstPage, lastPage }) => firstPage <= lastPage && (hasMore || firstPage <= page));
    // Where old rows stand below the page, what follows them is not known anew.
    if (!this.end.isOld || this.end.rows.length === 0) this.hasMore = hasMore;
  }

  private get end() {
    return this.stretches[this.stretches.length - 1];
  }
}

const holds = ({ firstPage, lastPage }: Stretch<unknown>, page: number) => firstPage <= page && page <= lastPage;

export const idOf = (row: unknown) => (row as { id?: unknown } | null)?.id;

/** The old rows above and below a page that has come. `guess`: how many are above, if all rows of the page are new. */
function divide<Row>(old: Row[], page: Row[], guess: number): Row[][] {
  const places = new Map(old.map((row, place) => [idOf(row), place]));
  // A single row may have gone anywhere, but most have moved equally far.
  const starts = page.flatMap((row, index) => (places.has(idOf(row)) ? Number(places.get(idOf(row))) - index : []));
  const start = starts.sort((a, b) => a - b)[Math.floor(starts.length / 2)];
  if (start === undefined) return [old.slice(0, guess), old.slice(guess)];
  return [old.slice(0, Math.max(0, start)), old.slice(Math.max(0, start + page.length))];
}

/** A row that has moved to this page still stands on its former one. There another record may have the same id by right. */
function withoutDoubles<Row>(stretch: Stretch<Row>, page: Row[]): Stretch<Row> {
  const moved = new Map(page.map((row) => [idOf(row), row]));
  moved.delete(undefined);
  const isDouble = (row: Row) =>
    moved.has(idOf(row)) && (stretch.isOld || JSON.stringify(moved.get(idOf(row))) === JSON.stringify(row));
  return { ...stretch, rows: stretch.rows.filter((row) => !isDouble(row)) };
}
