import { formatDate, midnightOf } from '@common/helper/value/date';
import { QvnDatePicker } from '@common/ui/picker';
import { dayIn, today } from '@common/view/calendar/days';
import { ValueRow } from './ValueRow';

interface DayRowProps {
  title: string;
  /** Where a caption above the row shows what it is for. */
  isUntitled?: boolean;
  /** Like 2000-01-31; an empty text for none. */
  day: string;
  /** Where the picker opens while there is none: today, when absent. */
  start?: string;
  /** The last one that can be chosen. */
  last?: string;
  onChoose(day: string): void;
}

/** A row that shows a day and lets the user choose another. */
export function DayRow({ title, isUntitled, day, start = today(), last, onChoose }: DayRowProps) {
  const text = dayIn(day);
  return (
    <QvnDatePicker
      accessibilityLabel={`${title} ${text || '请选择'}`}
      value={midnightOf(text || start)}
      maxDate={last ? midnightOf(last) : undefined}
      onOk={(date) => onChoose(formatDate(date.getTime(), 'yyyy-MM-dd'))}
    >
      {isUntitled ? <ValueRow title={text || '请选择'} hint="" /> : <ValueRow title={title} value={text} />}
    </QvnDatePicker>
  );
}
