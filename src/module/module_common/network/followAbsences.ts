import { CommonApi } from '@common/api/CommonApi';
import { AppState } from 'react-native';
import { TimeManager } from './TimeManager';

/** In less nobody sets a phone's clock, and no phone falls asleep. */
const MOMENT = 5000;

const readClocks = () => [Date.now(), performance.now()];

/**
 * Android stops the clock that carries the school's on while the phone sleeps, and the user can set the other one. So
 * after an absence the school is asked; any of its replies tells the time.
 */
export function followAbsences() {
  const clock = TimeManager.getInstance();
  let left: number[] | undefined;
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') {
      left ??= readClocks();
      // Where it stands still later.
      clock.getServerTime();
      return;
    }
    const wasAway = readClocks().some((time, index) => Math.abs(time - (left?.[index] ?? time)) > MOMENT);
    left = undefined;
    if (wasAway) clock.holdFor(CommonApi.shareConfig);
  });
}
