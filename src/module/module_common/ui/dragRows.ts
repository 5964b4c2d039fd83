/** How far a mouse may move while it presses something, in points. */
const STILL = 5;

const goesSideways = (box: Element) =>
  box.scrollWidth > box.clientWidth && /auto|scroll/.test(getComputedStyle(box).overflowX);

/** The nearest one, unless that stops at its pages. */
function rowAround(place: Element | null) {
  let box = place;
  while (box && !goesSideways(box)) box = box.parentElement;
  return box && getComputedStyle(box).scrollSnapType === 'none' ? box : null;
}

/** In browsers, from the start on: rows that go sideways follow the mouse as they do a finger. Its wheel leaves them still. */
export function dragRows() {
  let row: Element | null = null;
  let start = { x: 0, left: 0 };
  let isDragged = false;
  const on = <Type extends keyof DocumentEventMap>(type: Type, react: (event: DocumentEventMap[Type]) => void) =>
    document.addEventListener(type, react, true);

  on('mousedown', ({ button, target, clientX }) => {
    row = button === 0 ? rowAround(target as Element) : null;
    start = { x: clientX, left: row?.scrollLeft ?? 0 };
    isDragged = false;
  });
  on('mousemove', ({ clientX, buttons }) => {
    // Where the press has opened a browser's menu, nobody tells of its end.
    if (buttons === 0) row = null;
    if (row && Math.abs(clientX - start.x) > STILL) isDragged = true;
    if (row && isDragged) row.scrollLeft = start.left + start.x - clientX;
  });
  on('mouseup', () => {
    row = null;
  });
  // Else the browser marks texts, or takes a picture along.
  on('selectstart', (event) => row && event.preventDefault());
  on('dragstart', (event) => row && event.preventDefault());
  on('click', (event) => {
    // A key presses too, and has moved nothing.
    if (!isDragged || !event.detail) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  });
}
