import { isFailure } from '@common/network/failures';

/** Notes for developers that something did not happen, and as an error what only they can mend. */
export const warn = (problem: string) => (failure: unknown) => {
  if (isFailure(failure)) console.warn(`${problem}:`, failure.message);
  else console.error(`${problem}:`, failure);
};
