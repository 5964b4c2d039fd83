/*
 * Labels a post's time by comparing it with the server's clock.
 */
import { formatTime } from '@common/helper/value/date';
import { TimeManager } from '@common/network/TimeManager';

const DAY = 24 * 3600;

/** When a post was written, as short as its day allows. */
export function postTime(seconds: number): string {
  const now = new Date(TimeManager.getInstance().getServerTime());
  const midnight = new Date(now).setHours(0, 0, 0, 0) / 1000;
  // Must come first: on 1 January, a post of 31 December shows its full date instead of 昨天.
  if (new Date(seconds * 1000).getFullYear() !== now.getFullYear()) return formatTime(seconds, 'yyyy-MM-dd hh:mm');
  // Midnight itself still falls to yesterday, and a time ahead of the clock counts as today.
  if (seconds > midnight) return `今天 ${formatTime(seconds, 'hh:mm')}`;
  if (seconds > midnight - DAY) return `昨天 ${formatTime(seconds, 'hh:mm')}`;
  return formatTime(seconds, 'MM-dd hh:mm');
}
