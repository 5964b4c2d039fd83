import type { Picture } from '@common/res/globalImages';
import type { ClassPicture } from '../view/ClassPictures';
import type { ClassTab } from '../view/ClassTabs';
import type { ExamYear } from './examYears';

/** In the order in which every topic of the summer shows them. */
const classes: Record<ExamYear, Record<string, number[]>> = {
  24: { 数学: [321, 322, 323, 324], 英语: [327, 328, 325, 326], 政治: [347, 348], 专业课: [316] },
  25: { 数学: [301, 302, 303, 331, 332, 333], 英语: [262, 263, 329, 330], 政治: [297, 296], 专业课: [314, 315, 320] },
};

/** The classes of a year by subject, with a topic's own pictures of the tabs and of the classes. */
export const summerTabs = (
  year: ExamYear,
  looks: [chosen: Picture, other: Picture][],
  pictures: Picture[][],
): ClassTab[] =>
  Object.entries(classes[year]).map(([name, ids], place) => ({
    name,
    chosen: looks[place][0],
    other: looks[place][1],
    classes: ids.map((id, index): ClassPicture => [pictures[place][index], id]),
  }));
