import { Portal } from '@common/ui/modal/Portal';

let last: Promise<unknown> = Promise.resolve();

/** What opens by itself waits until nothing else is open. `open` is done as soon as its alert shows, or when it has gone. */
export function inTurn(open: () => Promise<void>) {
  last = last.then(Portal.whenClear).then(open);
}
