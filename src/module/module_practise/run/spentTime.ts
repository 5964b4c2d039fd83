import { StorageHelper } from '@common/storage/StorageHelper';
import { keyOf, type OwnRun } from './AnswerKeeper';

const timeOf = (run: OwnRun) => `run_time/${keyOf(run)}`;

/** How long a run has taken, in seconds. The school hears of it only with an answer, so the device keeps it too. */
export const spentTime = {
  read: async (run: OwnRun) => Number(await StorageHelper.get(timeOf(run))),
  keep: (run: OwnRun, seconds: number) => StorageHelper.save(timeOf(run), seconds),
  forget: (run: OwnRun) => StorageHelper.deleteItem(timeOf(run)),
};
