import { StorageHelper } from '@common/storage/StorageHelper';

/** How long a run has taken, in seconds. The school hears of it only with an answer, so the device keeps it too. */
export function spentTime(run: string) {
  const key = `run_time/${run}`;
  return {
    read: async () => Number(await StorageHelper.get(key)),
    keep: (seconds: number) => StorageHelper.save(key, seconds),
    forget: () => StorageHelper.deleteItem(key),
  };
}
