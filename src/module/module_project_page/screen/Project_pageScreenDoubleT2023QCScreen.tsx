/*
 * Supplies the header and three courses of the full-class tier to TierPage, which does the layout.
 * The screen keeps no state and handles no presses itself, so changing what it offers means
 * editing the data below.
 */
import { type TierCourse, TierPage } from '../view/TierPage';

/**
 * The first two entries share courseId 1069, so the id does not identify an entry, while the names
 * do differ. Lessons are bare pictures with no ids, six, four and four of them, and their order is
 * the order passed on.
 */
const courses: TierCourse[] = [
  {
    name: '英语基础',
    courseId: 1069,
    heading: globalImages.module_Project_2023doubuleTqc_active2_header,
    lessons: [
      globalImages.module_Project_2023doubuleTqc_active2_class1,
      globalImages.module_Project_2023doubuleTqc_active2_class2,
      globalImages.module_Project_2023doubuleTqc_active2_class3,
      globalImages.module_Project_2023doubuleTqc_active2_class4,
      globalImages.module_Project_2023doubuleTqc_active2_class5,
      globalImages.module_Project_2023doubuleTqc_active2_class6,
    ],
  },
  {
    name: '英语强化',
    courseId: 1069,
    heading: globalImages.module_Project_2023doubuleTqc_active3_header,
    lessons: [
      globalImages.module_Project_2023doubuleTqc_active3_class1,
      globalImages.module_Project_2023doubuleTqc_active3_class2,
      globalImages.module_Project_2023doubuleTqc_active3_class3,
      globalImages.module_Project_2023doubuleTqc_active3_class4,
    ],
  },
  {
    name: '数学基础',
    courseId: 1070,
    heading: globalImages.module_Project_2023doubuleTqc_active4_header,
    lessons: [
      globalImages.module_Project_2023doubuleTqc_active4_class1,
      globalImages.module_Project_2023doubuleTqc_active4_class2,
      globalImages.module_Project_2023doubuleTqc_active4_class3,
      globalImages.module_Project_2023doubuleTqc_active4_class4,
    ],
  },
];

/** The courses that come with the full classes. */
export const Project_pageScreenDoubleT2023QCScreen = () => (
  <TierPage header={globalImages.module_Project_2023doubuleTqc_header} name="全程班" courses={courses} />
);
