/*
 * Draws the weekly timetable of a class from plain tables: the hours label the rows, the lessons
 * fill the cells, and a colour belongs to each subject.
 */
import type { Picture } from '../draw';
import { words } from './kit';

const HOURS = ['19:00', '20:00', '21:00'];
/**
 * One row for each hour above and seven lessons in each, Monday first. A further row needs a
 * further hour and more height, since three rows already end at 382 (130 + 3 × 84) of 400.
 */
const LESSONS = [
  ['高等数学', '线性代数', '高等数学', '线性代数', '高等数学', '专题测评', '休息'],
  ['高等数学', '习题课', '高等数学', '习题课', '高等数学', '错题讲评', '休息'],
  ['答疑', '答疑', '答疑', '答疑', '答疑', '班会', '休息'],
];
/**
 * A lesson without an entry, such as 班会, gets the pink fallback in cell.
 */
const COLORS: Record<string, string> = {
  高等数学: '#DCE8FF',
  线性代数: '#D9F3E5',
  习题课: '#FFF0C9',
  答疑: '#F1F2F5',
  休息: '#FAFAFB',
};
/**
 * The space left of the days holds the hours, centred on 48.
 */
const LEFT = 90;
const TOP = 130;
/**
 * Seven columns end at 790 (90 + 7 × 100), inside the width of 810.
 */
const [WIDTH, HEIGHT] = [100, 84];
/**
 * The const assertion keeps middle as a literal type, not just any string.
 */
const dark = { anchor: 'middle', color: '#333333' } as const;

/**
 * The lesson's text stands 50 below the top of its cell, the same offset as the hour at the row's
 * start, so both share a baseline.
 */
const cell = (lesson: string, day: number, hour: number) => {
  // Day 2 in hour 1 starts at 290, 214. The box is drawn 3 points further in on each side, at 293,
  // 217 with 94 by 78, which leaves gaps of 6 between neighbours.
  const [x, y] = [LEFT + day * WIDTH, TOP + hour * HEIGHT];
  return `<rect x="${x + 3}" y="${y + 3}" width="${WIDTH - 6}" height="${HEIGHT - 6}" rx="8" fill="${COLORS[lesson] ?? '#FFE0DA'}"/>
    ${words(lesson, { ...dark, x: x + WIDTH / 2, y: y + 50, size: 20, bold: false })}`;
};

/** What hangs on the wall of a class. */
export const classes = {
  timetable: {
    width: 810,
    height: 400,
    content: `<rect width="810" height="400" fill="#FFF"/>
    ${words('班级课表', { ...dark, x: 405, y: 54, size: 32 })}
    ${[...'一二三四五六日'].map((day, index) => words(`周${day}`, { ...dark, x: LEFT + (index + 0.5) * WIDTH, y: 112, size: 20 })).join('')}
    ${HOURS.map((hour, index) => words(hour, { ...dark, x: 48, y: TOP + index * HEIGHT + 50, size: 20, bold: false })).join('')}
    ${LESSONS.flatMap((row, hour) => row.map((lesson, day) => cell(lesson, day, hour))).join('')}`,
  },
} satisfies Record<string, Picture>;
