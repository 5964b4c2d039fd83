/** Old: it stands as it was when somebody came back, until it has come again. */
type Page<Row> = { rows: Row[]; isOld: boolean };

export const idOf = (row: unknown) => (row as { id?: unknown } | null)?.id;

/**
 * The pages of a long list. For whoever comes back, only those in sight load again at once. Rows may have moved from page to
 * page by then; still all are there, and only once.
 */
export class PagedRows<Row> {
  private pages: Page<Row>[] = [];
  /** More can be loaded below the last page. */
  hasMore = false;

  get all(): Row[] {
    return this.pages.flatMap(({ rows }) => rows);
  }

  get count() {
    return this.pages.length;
  }

  /** Somebody comes back. */
  markOld() {
    this.pages = this.pages.map(({ rows }) => ({ rows: [...rows], isOld: true }));
  }

  /** The numbers of the old pages around the rows from one place to another. */
  oldPages(from: number, to: number): number[] {
    let end = 0;
    return this.pages.flatMap(({ rows, isOld }, index) => {
      const start = end;
      end += rows.length;
      return isOld && start <= to && end > from ? [index + 1] : [];
    });
  }

  /** Schools that do not page a list send the same rows whatever page they are asked for. */
  isRepeated(page: number, rows: Row[]) {
    const above = this.pages[page - 2];
    return above?.isOld === false && JSON.stringify(above.rows) === JSON.stringify(rows);
  }

  /** Takes in a page that has come. Without `hasMore` it is the last one. */
  put(page: number, rows: Row[], hasMore: boolean) {
    const former = this.pages[page - 1]?.rows ?? [];
    const above = this.pages.slice(0, page - 1);
    const below = hasMore ? this.pages.slice(page) : [];
    if (below.length === 0) this.hasMore = hasMore;
    // What stood at an end of the page, and is there no more, has moved to a page beyond.
    const ids = new Set(rows.map(idOf));
    const stays = former.map((row) => ids.has(idOf(row)));
    const first = hasMore || stays.includes(true) ? Math.max(0, stays.indexOf(true)) : former.length;
    const last = hasMore ? stays.lastIndexOf(true) + 1 : former.length;
    above.findLast(({ isOld }) => isOld)?.rows.push(...former.slice(0, first));
    if (last < former.length && !below.some(({ isOld }) => isOld)) below.push({ rows: [], isOld: true });
    below.find(({ isOld }) => isOld)?.rows.unshift(...former.slice(last));
    const fresh = rows.length > 0 ? [{ rows, isOld: false }] : [];
    this.pages = [...above, ...fresh, ...below];
    this.leaveOutDoubles(rows);
  }

  /** A row that has moved to the new page still stands on its former one. There another record may have its id by right. */
  private leaveOutDoubles(latest: Row[]) {
    const others = this.pages.flatMap(({ rows, isOld }) => (isOld ? [] : rows));
    const known = new Map([...others, ...latest].map((row) => [idOf(row), row]));
    known.delete(undefined);
    for (const page of this.pages) {
      page.rows = page.rows.filter((row) => {
        const other = known.get(idOf(row)) ?? row;
        return other === row || !(page.isOld || JSON.stringify(other) === JSON.stringify(row));
      });
    }
  }
}
