import { isBrowser } from '@common/style/device';
import type { FlashListRef } from '@shopify/flash-list';
import type { Line } from './lines';

type List = FlashListRef<Line>;
export type Scroll = (list: List) => void;

/** The places of the first and the last row in sight. */
export function rowsInSight(list: List | null) {
  // Before anything is drawn the toolkit fails.
  if (!list?.getLayout(0)) return { first: 0, last: 0 };
  const { startIndex, endIndex } = list.computeVisibleIndices();
  return { first: Math.max(0, startIndex), last: Math.max(0, endIndex) };
}

const linesOf = (list: List) => list.props.data ?? [];
const heightOf = (list: List, place: number) => list.getLayout(place)?.y ?? 0;

/** The rows in sight stay there, whatever comes above them. But a list that stands at its top shows what is new. */
export function holdRows(list: List | null): Scroll | undefined {
  if (!list || list.getAbsoluteLastScrollOffset() <= list.getFirstItemOffset()) return undefined;
  const { first, last } = rowsInSight(list);
  const seen = linesOf(list)
    .slice(first, last + 1)
    .map(({ key }, index) => ({ key, height: heightOf(list, first + index) }));
  return (drawn) => {
    const places = new Map(linesOf(drawn).map(({ key }, place) => [key, place]));
    const row = seen.find(({ key }) => places.has(key));
    const way = row ? heightOf(drawn, places.get(row.key) ?? 0) - row.height : 0;
    if (way !== 0) scrollTo(drawn, drawn.getAbsoluteLastScrollOffset() + way);
  };
}

/** Other rows begin with the first. Where it is in sight the list stays: what was pressed above it does not move. */
export function showFirstRow(list: List | null, headHeight = list?.getFirstItemOffset() ?? 0): Scroll | undefined {
  if (list && list.getAbsoluteLastScrollOffset() > headHeight) return (drawn) => scrollTo(drawn, headHeight);
}

function scrollTo(list: List, offset: number) {
  list.scrollToOffset({ offset, animated: false });
  // A browser tells of it only after the next picture, which would lack the rows there.
  if (isBrowser) list.getScrollableNode().dispatchEvent(new Event('scroll'));
}
