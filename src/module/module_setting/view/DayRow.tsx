import { midnightOf } from '@common/helper/date';
import { QvnDatePicker } from '@common/ui/picker';
import type { ComponentProps } from 'react';
import { dayText } from '../store/attributeValue';
import { ValueRow } from './ValueRow';

interface DayRowProps extends Pick<ComponentProps<typeof QvnDatePicker>, 'maxDate'> {
  title?: string;
  /** In seconds; 0 for none. */
  day: number;
  /** Where the picker opens while there is none: today, when absent. */
  start?: Date;
  onChoose(day: number): void;
}

/** The midnight here of a date like 2000-01-31, in seconds; 0 for none. */
export const dayOf = (date: string) => midnightOf(date).getTime() / 1000 || 0;

/** A row that shows a day and lets the user choose another. */
export function DayRow({ title, day, start, maxDate, onChoose }: DayRowProps) {
  const text = dayText(day);
  return (
    <QvnDatePicker
      value={day ? new Date(day * 1000) : start}
      maxDate={maxDate}
      onOk={(date) => onChoose(date.getTime() / 1000)}
    >
      {title ? <ValueRow title={title} value={text} /> : <ValueRow title={text || '请选择'} hint="" />}
    </QvnDatePicker>
  );
}
