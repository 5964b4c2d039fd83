/*
 * Checks that `bothEnds` joins the first and the last page, however the server tells which is
 * last, and does not repeat a lone page.
 */
import { bothEnds, type PagedReply } from './pages';

const rows = ['1', '2', '3', '4', '5'];
/**
 * Two rows a page: page 3 is `rows.slice(4, 6)`, just '5', and 5 / 2 rounds up to 3.
 */
const slice = (page: number) => rows.slice(2 * page - 2, 2 * page);

test.each<[string, (page: number) => PagedReply<string> | string[] | null, string[]]>([
  ['tells how many rows there are', (page) => ({ list: slice(page), limit: 2, total: 5 }), ['1', '2', '5']],
  ['tells its last page', (page) => ({ list: slice(page), last_page: 3 }), ['1', '2', '5']],
  ['has a single page', () => ({ list: rows, limit: 10, total: 5 }), rows],
  ['is a plain list', () => rows, rows],
  ['is nothing', () => null, []],
])('what is new stands at an end of a list that %s', async (_, reply, ends) => {
  expect(await bothEnds(async (page) => reply(page) as PagedReply<string>)).toEqual(ends);
});
