import { useTries } from '@common/helper/failure/tries';
import { warn } from '@common/helper/failure/warn';
import { useEffect, useState } from 'react';

/** A part of the app that few views need: `{ load: () => import('./Fragment') }`. */
interface LazyPart<Code> {
  load(): Promise<Code>;
  code?: Code;
}

/** Loads the part with the first view that needs it. */
export function useCode<Code>(part: LazyPart<Code>, isNeeded = true) {
  const [number, tryLater] = useTries();
  const [outcome, setOutcome] = useState<{ failure?: unknown }>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each number is another try
  useEffect(() => {
    if (!isNeeded || part.code) return;
    part.load().then(
      (code) => {
        part.code = code;
        setOutcome({});
      },
      (failure) => {
        warn('a part of the app is missing')(failure);
        setOutcome({ failure });
        tryLater();
      },
    );
  }, [part, isNeeded, number, tryLater]);
  return { code: isNeeded ? part.code : undefined, failure: outcome?.failure };
}
