let last: Promise<unknown> = Promise.resolve();

/** What opens by itself waits until what opened before is closed. `open` is done when its alert has gone. */
export function inTurn(open: () => Promise<void>) {
  const shown = last.then(open);
  last = shown;
  return shown;
}
