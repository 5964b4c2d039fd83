export const midnight = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());

/** A row shows its number with the unit behind; `turn` gives the date that another row leads to. */
interface DateWheel {
  unit: string;
  first: number;
  last: number;
  chosen: number;
  turn(to: number): Date;
}

/** Years, months and days between two days, these included. */
export function dayWheels(date: Date, min: Date, max: Date): DateWheel[] {
  const [year, month, day] = [date.getFullYear(), date.getMonth() + 1, date.getDate()];
  const [isFirstYear, isLastYear] = [min, max].map((limit) => limit.getFullYear() === year);
  const [isFirstMonth, isLastMonth] = [min, max].map(
    (limit) => limit.getFullYear() === year && limit.getMonth() + 1 === month,
  );
  const daysIn = (y: number, m: number) => new Date(y, m, 0).getDate();
  /** There is no 30 February: the month's last day stands in for the missing ones. */
  const dayAt = (y: number, m: number, d: number) => clampDay(new Date(y, m - 1, Math.min(d, daysIn(y, m))), min, max);
  return [
    {
      unit: '年',
      first: min.getFullYear(),
      last: max.getFullYear(),
      chosen: year,
      turn: (to) => dayAt(to, month, day),
    },
    {
      unit: '月',
      first: isFirstYear ? min.getMonth() + 1 : 1,
      last: isLastYear ? max.getMonth() + 1 : 12,
      chosen: month,
      turn: (to) => dayAt(year, to, day),
    },
    {
      unit: '日',
      first: isFirstMonth ? min.getDate() : 1,
      last: isLastMonth ? max.getDate() : daysIn(year, month),
      chosen: day,
      turn: (to) => dayAt(year, month, to),
    },
  ];
}

export function clampDay(date: Date, min: Date, max: Date): Date {
  if (date < min) return midnight(min);
  return midnight(date > max ? max : date);
}

export function timeWheels(date: Date): DateWheel[] {
  const [hour, minute] = [date.getHours(), date.getMinutes()];
  const timeAt = (h: number, m: number) => new Date(date.getFullYear(), date.getMonth(), date.getDate(), h, m);
  return [
    { unit: '时', first: 0, last: 23, chosen: hour, turn: (to) => timeAt(to, minute) },
    { unit: '分', first: 0, last: 59, chosen: minute, turn: (to) => timeAt(hour, to) },
  ];
}
