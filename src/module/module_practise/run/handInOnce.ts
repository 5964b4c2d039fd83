import { wait } from '@common/helper/wait';
import { NoAnswer } from '@common/network/failures';
import type { AnswerRun } from './Run';

/** A silent school may still be at work when it is asked first. In milliseconds. */
const PAUSES = [3000, 3000, 3000];

/**
 * Hands a run in. Where no answer comes, the report tells what became of it, before anything is sent again: that would be
 * refused, and sound like a failure. Unlike a `Spending` it never waits for the school's word: the time may be up.
 */
export function handInOnce({ handIn, hasReport }: Pick<AnswerRun, 'handIn' | 'hasReport'>): AnswerRun['handIn'] {
  let isInDoubt = false;
  return async (seconds) => {
    if (isInDoubt && (await hasReport())) return true;
    try {
      return await handIn(seconds);
    } catch (failure) {
      isInDoubt = failure instanceof NoAnswer;
      const isSilent = failure instanceof NoAnswer && failure.reason === 'silence';
      if (isSilent) showToast('没有收到答复，正在核对…');
      try {
        for (const pause of isSilent ? [0, ...PAUSES] : [0]) {
          await wait(pause);
          if (await hasReport()) return true;
        }
      } catch {
        // It cannot be asked now, but will be before the next try.
      }
      throw failure;
    }
  };
}
