import { QvnDatePicker } from '@common/ui';
import { SettingItem } from '@common/view/bar/SettingItem';
import type { ComponentProps } from 'react';
import { dayText } from '../store/attributeValue';

interface DayRowProps extends Pick<ComponentProps<typeof QvnDatePicker>, 'maxDate'> {
  title?: string;
  /** In seconds; 0 for none. */
  day: number;
  onChoose(day: number): void;
}

/** The midnight here of a date like 2000-01-31, in seconds; 0 for none. */
export const dayOf = (date: string) => new Date(date.replaceAll('-', '/')).getTime() / 1000 || 0;

/** A row that shows a day and lets the user choose another. */
export function DayRow({ title, day, maxDate, onChoose }: DayRowProps) {
  const text = dayText(day) || '请选择';
  return (
    <QvnDatePicker
      value={day ? new Date(day * 1000) : undefined}
      maxDate={maxDate}
      onOk={(date) => onChoose(date.getTime() / 1000)}
    >
      <SettingItem isShowSplitLine clickEnable={false} title={title ?? text} rightText={title && text} />
    </QvnDatePicker>
  );
}
