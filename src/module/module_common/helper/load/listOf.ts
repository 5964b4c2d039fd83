/** The rows that the server sent, as a list or as a page of one; anything else counts as none. */
export function listOf<Item>(reply: { list?: Item[] } | Item[] | null | undefined): Item[];
export function listOf<Item>(reply: unknown): Item[];
export function listOf(reply: unknown) {
  const rows = (reply as { list?: unknown } | null)?.list ?? reply;
  return Array.isArray(rows) ? rows : [];
}
