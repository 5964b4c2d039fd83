import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import type { PracticeType } from '../enum/practise';

/** An answer or a hand-in that the school does not have yet. It names its run, whose page may be closed when it is sent. */
export interface UnsentEntry {
  /** Where the school takes the run's answers. */
  path: string;
  type: PracticeType;
  record: { report_id: number };
}

/** By run and question. */
export type Unsent = Record<string, UnsentEntry | undefined>;

const KEY = StorageKeyConstant.UNSENT_ANSWERS;

/** What the device keeps until the school has it. */
export const readUnsent = (): Unsent => ({ ...StorageHelper.read<Unsent>(KEY) });

/** In one step, as other tabs of the browser keep answers there too. */
export function changeUnsent(change: (unsent: Unsent) => void) {
  const unsent = readUnsent();
  change(unsent);
  StorageHelper.save(KEY, unsent);
}
