import { TimeManager } from '@common/network/TimeManager';
import { dayOf, daysBetween } from '@common/view/calendar/days';
import type { ClockinBean } from '../bean/ClockinBean';
import { ClockinStatusEnum as Status } from '../enum/ClockinEnums';

type Period = Pick<ClockinBean, 'status' | 'start_time' | 'end_time'>;

/** How far a challenge is by now: it begins and ends while the user looks at it. */
export function statusNow({ status, start_time, end_time }: Period): Status {
  const now = TimeManager.getInstance().getServerTimeSec();
  const hasBegun = status === Status.Process || (status === Status.NotBegin && now >= start_time);
  if (!hasBegun) return status;
  return now >= end_time ? Status.End : Status.Process;
}

/** How many days it takes, the first and the last among them. */
export const getCycle = ({ start_time, end_time }: Period) =>
  start_time ? daysBetween(dayOf(start_time), dayOf(end_time)) + 1 : 0;
