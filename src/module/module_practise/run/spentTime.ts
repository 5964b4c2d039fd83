import { StorageHelper } from '@common/storage/StorageHelper';
import { keyOf, type OwnRun } from './AnswerKeeper';

/** How long a run has taken, in seconds. The school hears of it only with an answer, so the device keeps it too. */
export function spentTime(run: OwnRun) {
  // Named once: when another student logs in, the clock ticks until the page has closed.
  const key = `run_time/${keyOf(run)}`;
  return {
    read: async () => Number(await StorageHelper.get(key)),
    keep: (seconds: number) => StorageHelper.save(key, seconds),
    forget: () => StorageHelper.deleteItem(key),
  };
}
