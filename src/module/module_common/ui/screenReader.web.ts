import type { View } from 'react-native';

let room: ShadowRoot | undefined;

/** Closed, so that whoever looks for a text on the page finds it once. */
function makeRoom() {
  const place = document.createElement('div');
  place.setAttribute('role', 'status');
  place.style.cssText = 'position:fixed;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
  document.body.append(place);
  return place.attachShadow({ mode: 'closed' });
}

/** Has a screen reader say this once it has finished what it is saying. */
export function announce(text: string) {
  room ??= makeRoom();
  const line = document.createElement('p');
  line.textContent = text;
  // Readers say only what comes into a place that they know already, and look there a moment later.
  setTimeout(() => room?.append(line), 100);
  setTimeout(() => line.remove(), 2000);
}

/** Leads a screen reader to a view, which it reads, and the keys with it. */
export const readFrom = (view: View) => (view as unknown as HTMLElement).focus({ preventScroll: true });
