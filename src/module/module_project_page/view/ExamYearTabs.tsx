/*
 * Translates between exam years and places in PictureTabs: 24 is place 0 and 25 is place 1, so the
 * tabs must come in that order.
 */
import type { ComponentProps } from 'react';
import type { ExamYear } from '../store/examYears';
import { PictureTabs } from './PictureTabs';

interface ExamYearTabsProps extends Omit<ComponentProps<typeof PictureTabs>, 'value' | 'onChange'> {
  year: ExamYear;
  onChoose(year: ExamYear): void;
}

/** Two tabs: this year's exam and the next. */
export const ExamYearTabs = ({ year, onChoose, ...bar }: ExamYearTabsProps) => (
  <PictureTabs {...bar} value={year - 24} onChange={(place) => onChoose(place ? 25 : 24)} />
);
