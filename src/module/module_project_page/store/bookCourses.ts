import type { Picture } from '@common/res/globalImages';

/** A course that comes with a printed book. */
export interface BookCourse {
  cid: number;
  title: string;
  uriImg: Picture;
  /** The video that introduces it. */
  vid: number;
  /** The book holds a card that gives the course; the others are ordered. */
  hasCard?: boolean;
}

const book = (cid: number, title: string, uriImg: Picture, vid: number): BookCourse => ({ cid, title, uriImg, vid });

const unnamed = book(405, '', globalImages.module_Project_BookPage, 176097676);

const courses = [
  unnamed,
  { ...book(420, '刘老师考研英语词汇精讲', globalImages.module_Project_BookPage, 176097676), hasCard: true },
  { ...book(421, '刘老师考研英语语法与长难句', globalImages.module_Project_BookPage2, 176097754), hasCard: true },
  book(450, '2024数学基础训练题集（数学一)', globalImages.module_Project_BookPage3, 177862705),
  book(454, '2024数学基础训练题集（数学二)', globalImages.module_Project_BookPage4, 177862800),
  book(455, '2024数学基础训练题集（数学三)', globalImages.module_Project_BookPage5, 177862644),
  book(451, '2024数学历年真题解析（数学一)', globalImages.module_Project_BookPage6, 177863765),
  book(452, '2024数学历年真题解析（数学二)', globalImages.module_Project_BookPage7, 177864345),
  book(453, '2024数学历年真题解析（数学三)', globalImages.module_Project_BookPage8, 177864046),
  book(449, '2024考研数学基础复习教材', globalImages.module_Project_BookPage9, 177863612),
];

/** By the number that the code in the book carries. */
export const bookCourse = (clouseType = 0): BookCourse => courses[clouseType] ?? unnamed;
