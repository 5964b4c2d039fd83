import { isBrowser } from '@common/style/device';
import type { View } from 'react-native';

/** In milliseconds: a list that scrolls, or a row that is pressed, is left alone. */
const PAUSE = 100;

const waiting = new WeakMap<Element, ReturnType<typeof setTimeout>>();

/**
 * Tab and screen readers follow the order of the page, but the toolkit draws a new row wherever one has gone. So in browsers the
 * rows around this one are put in order, a moment after the last drawing.
 */
export function orderRowsSoon(row?: View | null) {
  const list = isBrowser && (row as unknown as Element | null)?.parentElement;
  // Whoever holds the Tab key down comes to the next row at once.
  if (list) orderLater(list, list.contains(document.activeElement) ? 0 : PAUSE);
}

function orderLater(list: Element, pause: number) {
  clearTimeout(waiting.get(list));
  const order = () => (list.matches(':active') ? orderLater(list, PAUSE) : orderRows(list));
  waiting.set(list, setTimeout(order, pause));
}

interface PlacedRow {
  row: Element;
  top: number;
  /** Of this row and of those `above` it that stand in order before it. */
  weight: number;
  above?: PlacedRow;
}

const heaviest = (rows: PlacedRow[]) =>
  rows.reduce<PlacedRow | undefined>((best, row) => (best && best.weight >= row.weight ? best : row), undefined);

/**
 * A row that is moved in the page loses the focus, a screen reader's place and its own scrolling, and loads its frames anew. So
 * most rows stay, above all the one with the focus and those in sight, and the others are moved around them.
 */
function orderRows(list: Element) {
  const rows: PlacedRow[] = [];
  for (const row of list.children) {
    const { top, bottom } = row.getBoundingClientRect();
    const isInSight = bottom > 0 && top < window.innerHeight;
    const weight = row.contains(document.activeElement) ? 1_000_000 : isInSight ? 1000 : 1;
    const above = heaviest(rows.filter((other) => other.top <= top));
    rows.push({ row, top, weight: weight + (above?.weight ?? 0), above });
  }
  const staying = new Set<Element>();
  for (let placed = heaviest(rows); placed; placed = placed.above) staying.add(placed.row);
  let below: Element | null = null;
  for (const { row } of rows.sort((a, b) => a.top - b.top).reverse()) {
    if (!staying.has(row)) list.insertBefore(row, below);
    below = row;
  }
}
