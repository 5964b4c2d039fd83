import { useEffectEvent } from '@common/helper/page/useEffectEvent';
import { TimeManager } from '@common/network/TimeManager';
import { type ReactNode, useEffect, useState } from 'react';

interface TimeLeftProps {
  /** In seconds of the school's clock. */
  end: number;
  /** The end was reached while the user waited. */
  onEnd?(): void;
  children(secondsLeft: number): ReactNode;
}

const secondsTo = (end: number) => Math.max(0, Math.ceil(end - TimeManager.getInstance().getServerTimeSec()));

/** Counts down to a moment of the school's clock. What it draws is drawn again each second, and nothing else. */
export function TimeLeft({ end, onEnd, children }: TimeLeftProps) {
  const [left, setLeft] = useState(() => secondsTo(end));
  const finish = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    setLeft(secondsTo(end));
    if (secondsTo(end) === 0) return;
    // More often than it shows: a clock that ticks late would skip a second now and then.
    const timer = setInterval(() => {
      const seconds = secondsTo(end);
      setLeft(seconds);
      if (seconds > 0) return;
      clearInterval(timer);
      finish();
    }, 200);
    return () => clearInterval(timer);
  }, [end]);
  return children(left);
}
