import { listOf } from '@common/helper/load/listOf';
import { countSent } from './gaps';

/** The server pages in two ways; a plain list is a single page. */
export interface PagedReply<Row> {
  list?: Row[];
  current_page?: number;
  limit?: number;
  total?: number;
  last_page?: number;
}

export function hasMorePages({ limit, list = [], current_page = 1, total, last_page }: PagedReply<unknown>): boolean {
  if (limit) return countSent(list) + (current_page - 1) * limit !== Number(total);
  return Boolean(last_page) && current_page < Number(last_page);
}

/** The rows of the first and of the last page: some schools put what is new at the end. */
export async function bothEnds<Row>(ask: (page: number) => Promise<PagedReply<Row>>): Promise<Row[]> {
  const first = await ask(1);
  const { limit, total, last_page } = first ?? {};
  const last = Number(last_page) || Math.ceil(Number(total) / Number(limit));
  const others = last > 1 ? await ask(last) : [];
  return [...listOf<Row>(first), ...listOf<Row>(others)];
}
