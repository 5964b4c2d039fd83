import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { wait } from '@common/helper/value/wait';
import { hasCode, NoAnswer } from '@common/network/failures';
import { quietly } from '@common/network/quietly';
import type { AnswerRun } from './Run';

/** A silent school may still be at work when it is asked first. In milliseconds. */
const PAUSES = [3000, 3000, 3000];

/**
 * Hands a run in. False where the school had it before: that is refused, and would sound like a failure. Unlike a
 * `SendOnce` this never waits for the school's word: the time may be up.
 */
export async function handInOnce(run: AnswerRun, seconds: number, isQuiet: boolean) {
  const handIn = () => run.handIn(seconds);
  try {
    await (isQuiet ? quietly(handIn) : handIn());
    return true;
  } catch (failure) {
    if (hasCode(failure, HttpCodeEnum.LOGIN_TIME_OUT)) throw failure;
    const isSilent = failure instanceof NoAnswer && failure.reason === 'silence';
    if (isSilent && !isQuiet) showToast('没有收到答复，正在核对…');
    try {
      for (const pause of isSilent ? [0, ...PAUSES] : [0]) {
        await wait(pause);
        if (await run.hasReport()) return failure instanceof NoAnswer;
      }
    } catch {
      // It cannot be asked now, but will be before the next try.
    }
    throw failure;
  }
}
