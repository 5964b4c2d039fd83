import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';

interface Spent {
  seconds: number;
  /** When this was noted, in milliseconds since the epoch. */
  at: number;
}

const KEY = StorageKeyConstant.RUN_TIMES;

/** After so long the school's own count is enough for a run that was never handed in. */
const MONTH = 31 * 24 * 3600 * 1000;

const readAll = () => Object.entries(StorageHelper.read<Record<string, Spent>>(KEY) ?? {});

/** How long a run has taken, in seconds. The school hears of it only with an answer, so the device keeps it too. */
export function spentTime(run: string) {
  const others = () => readAll().filter(([name, { at }]) => name !== run && at > Date.now() - MONTH);
  return {
    read: () => readAll().find(([name]) => name === run)?.[1].seconds ?? 0,
    keep: (seconds: number) =>
      StorageHelper.save(KEY, { ...Object.fromEntries(others()), [run]: { seconds, at: Date.now() } }),
    forget: () => StorageHelper.save(KEY, Object.fromEntries(others())),
  };
}
