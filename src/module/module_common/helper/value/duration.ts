/** A duration in whole units; one that is over or unknown counts as none. */
function split(duration: number) {
  const total = Math.max(0, Math.floor(duration) || 0);
  return {
    days: Math.floor(total / 86400),
    hours: Math.floor(total / 3600) % 24,
    minutes: Math.floor(total / 60) % 60,
    seconds: total % 60,
  };
}

export function secondsToTime(duration = 0): string {
  const { days, hours, minutes, seconds } = split(duration);
  return `${days}天${hours}时${minutes}分${seconds}秒`;
}

/** 1时0分, 5分30秒, 0秒: nothing above the largest unit, no seconds on the full minute. */
export function formatSeconds(
  duration: number,
  { hourText = '时', minuteText = '分', secondText = '秒' }: DurationTexts = {},
): string {
  const { days, hours, minutes, seconds } = split(duration);
  const allHours = days * 24 + hours;
  let text = '';
  if (allHours > 0) text += allHours + hourText;
  if (allHours > 0 || minutes > 0) text += minutes + minuteText;
  if (seconds > 0 || text === '') text += seconds + secondText;
  return text;
}

export interface DurationTexts {
  hourText?: string;
  minuteText?: string;
  secondText?: string;
}

export function countDownTimeFormat(duration: number): string {
  if (!(duration >= 0.01)) return '00:00:00';
  const { days, ...clock } = split(duration);
  const [hours, minutes, seconds] = [clock.hours, clock.minutes, clock.seconds].map((n) => String(n).padStart(2, '0'));
  if (days > 0) return `${days}天 ${hours} : ${minutes} : ${seconds}`;
  return hours === '00' ? `${minutes} : ${seconds}` : `${hours} : ${minutes} : ${seconds}`;
}

/** 01:05, 100:00: a video's time in minutes and seconds. */
export const formatMediaTime = (seconds: number) =>
  [seconds / 60, seconds % 60].map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');

/** A started minute counts as a whole one. */
export const practiseTime = (duration?: number) => `${Math.ceil((duration || 0) / 60)}分钟`;
