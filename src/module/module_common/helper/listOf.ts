/** A list that the server sent; anything else counts as an empty one. */
export function listOf<Item>(list: Item[] | null | undefined): Item[];
export function listOf<Item>(list: unknown): Item[];
export function listOf(list: unknown) {
  return Array.isArray(list) ? list : [];
}
