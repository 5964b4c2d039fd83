/*
 * Plays a reader who has loaded four pages, comes back after the school's rows have changed and
 * scrolls through them. Each load puts pages into `PagedRows` and checks at once that no row is
 * lost or doubled. At the end the rows must equal the school's.
 */
import { PagedRows } from './PagedRows';

const SIZE = 3;
const numbers = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** Loads what is asked for, and tells of rows that stand twice, or nowhere although the school has them now as before. */
function load(rows: PagedRows<{ id: number }>, pages: number[], school: number[], known: number[] = []) {
  for (const page of pages) {
    const sent = school.slice((page - 1) * SIZE, page * SIZE);
    rows.put(
      page,
      sent.map((id) => ({ id })),
      page * SIZE < school.length,
    );
  }
  const shown = rows.all.map(({ id }) => id);
  expect(new Set(shown).size).toBe(shown.length);
  // Only a row that the school has dropped may be missing; new ones may be absent until their page
  // comes.
  expect(known.filter((id) => school.includes(id) && !shown.includes(id))).toEqual([]);
  return shown;
}

describe.each([
  ['nothing', numbers(1, 15)],
  ['a new row', [0, ...numbers(1, 15)]],
  ['more new rows than a page holds', [...numbers(-4, 0), ...numbers(1, 15)]],
  ['the loss of a row', [1, ...numbers(3, 15)]],
  ['the loss of more rows than a page holds', numbers(6, 15)],
  ['a row that has moved up', [9, ...numbers(1, 8), ...numbers(10, 15)]],
])('after %s', (_, school) => {
  test.each([0, 4, 8, 11])('whoever comes back to row %i finds every row, and each once', (place) => {
    const rows = new PagedRows<{ id: number }>();
    // Rows 1 to 12; 13 to 15 have not been loaded yet.
    const known = load(rows, [1, 2, 3, 4], numbers(1, 15));
    rows.markOld();
    load(rows, [1], school, known);
    // `oldPages` is asked anew for each place in sight, since every load can move rows between
    // pages.
    for (const sight of [place, ...numbers(0, 14)]) load(rows, rows.oldPages(sight, sight + 1), school, known);
    while (rows.hasMore) load(rows, [rows.count + 1], school);
    expect(rows.all.map(({ id }) => id)).toEqual(school);
  });
});
