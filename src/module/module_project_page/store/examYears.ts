import { useState } from 'react';

/** The year of the exam that somebody prepares for. */
export type ExamYear = 24 | 25;

/** The chosen year, and the tab chosen in each: it is still there on the way back. */
export function useExamYear() {
  const [year, chooseYear] = useState<ExamYear>(24);
  const [tabs, setTabs] = useState({ 24: 0, 25: 0 });
  const chooseTab = (tab: number) => setTabs({ ...tabs, [year]: tab });
  return { year, chooseYear, tab: tabs[year], chooseTab };
}
