import { useEffectEvent } from '@common/helper/page/useEffectEvent';
import { type Ref, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

interface Layer {
  box: HTMLElement;
  close(): void;
}

/** What is open over the pages; the keyboard belongs to the last one. */
const layers: Layer[] = [];

const STOPS = 'a[href], button, input, select, textarea, iframe, video, [tabindex]';

const stopsIn = (box: HTMLElement) =>
  [...box.querySelectorAll<HTMLElement>(STOPS)].filter(
    (stop) => stop.tabIndex >= 0 && !stop.matches(':disabled, [inert] *') && stop.getClientRects().length > 0,
  );

function canScroll(box: Element) {
  const { overflowX, overflowY } = getComputedStyle(box);
  const isLonger = box.scrollHeight > box.clientHeight && /auto|scroll/.test(overflowY);
  return isLonger || (box.scrollWidth > box.clientWidth && /auto|scroll/.test(overflowX));
}

/** Keys scroll what has or holds the focus, and not every browser gives it to a page without buttons by itself. */
function leadToTexts() {
  for (const box of document.querySelectorAll<HTMLElement>('#root div'))
    if (canScroll(box) && stopsIn(box).every((stop) => stop.matches('iframe'))) box.tabIndex = 0;
}

/** Within the box the browser moves the focus by itself; at its ends the way leads round. */
function moveFocus(event: KeyboardEvent, box: HTMLElement) {
  const focused = document.activeElement;
  const stops = stopsIn(box);
  if (event.shiftKey) stops.reverse();
  const isAtEnd = !stops.length || focused === stops.at(-1) || (event.shiftKey && focused === box);
  if (box.contains(focused) && !isAtEnd) return;
  event.preventDefault();
  stops[0]?.focus();
}

/** Presses the button that agrees, unless the key was meant for another one. */
function agree({ target, defaultPrevented }: KeyboardEvent, box: HTMLElement) {
  if (defaultPrevented || (target !== box && !(target as HTMLElement).matches('input, [role=slider]'))) return;
  [...box.querySelectorAll<HTMLElement>('[data-enter]:enabled')].at(-1)?.click();
}

function onKey(event: KeyboardEvent) {
  if (event.key === 'Tab') leadToTexts();
  const top = layers.at(-1);
  // Chinese is typed with these keys too. Safari ends the word before it tells of the key, and only the code says so.
  if (!top || event.isComposing || event.keyCode === 229) return;
  if (event.key === 'Escape') top.close();
  if (event.key === 'Tab') moveFocus(event, top.box);
  // Later, for an input may know by itself what Enter does. One that is still held has opened the dialog.
  if (event.key === 'Enter' && !event.repeat) setTimeout(agree, 0, event, top.box);
}

/** From the start on: the first key may already be meant for a page. */
export const followKeys = () =>
  // Inputs let no key pass on.
  document.addEventListener('keydown', onKey, true);

/** While open, the view holds the keyboard's focus, and the Escape key does this. Then the focus goes back. */
export function useFocus(isOpen: boolean, onEscape: () => void): Ref<View> {
  const [box, setBox] = useState<HTMLElement | null>(null);
  const close = useEffectEvent(onEscape);
  const opener = useRef<Element>(null);
  // An input in the view may take the focus while it is drawn.
  if (isOpen) opener.current ??= document.activeElement;

  // Also one that is closed before it is drawn: it still fades out.
  useEffect(() => {
    if (box) box.ariaLabel ||= box.querySelector('h1')?.textContent || '弹窗';
  }, [box]);

  useEffect(() => {
    if (!isOpen || !box) return;
    const layer = { box, close: () => close() };
    layers.push(layer);
    // It has the focus until the first key only, and screen readers say where that has gone.
    box.style.outline = 'none';
    if (!box.contains(document.activeElement)) {
      // By now a dialog that led here has given the focus back.
      opener.current = document.activeElement;
      // What still slides in must not scroll into view.
      box.focus({ preventScroll: true });
    }
    return () => {
      layers.splice(layers.indexOf(layer), 1);
      const focused = document.activeElement;
      if (focused === document.body || box.contains(focused))
        (opener.current as HTMLElement | null)?.focus({ preventScroll: true });
      opener.current = null;
    };
  }, [isOpen, box]);
  return setBox as unknown as Ref<View>;
}
