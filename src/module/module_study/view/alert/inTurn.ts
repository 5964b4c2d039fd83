import { Portal } from '@common/ui/modal/Portal';

let last: Promise<unknown> = Promise.resolve();

/** What opens by itself waits until nothing else is open. `open` is done when its alert has gone. */
export function inTurn(open: () => Promise<void>) {
  last = last.then(Portal.whenClear).then(open);
}
