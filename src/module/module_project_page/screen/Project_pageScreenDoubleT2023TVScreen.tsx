/*
 * Feeds three course entries to the shared `TierPage` under the name 题名班. Each entry keeps a
 * heading picture, its lesson pictures and the course id together, while drawing them is left to
 * `TierPage`.
 */
import { type TierCourse, TierPage } from '../view/TierPage';

/**
 * Two entries share the id 1071, so `courseId` can't tell entries apart; `name` can. The pictures
 * are read from `globalImages` as this module loads, so that global has to exist before anybody
 * imports the page.
 */
const courses: TierCourse[] = [
  {
    name: '数学强化',
    courseId: 1070,
    heading: globalImages.module_Project_2023doubuleTtv_active2_header,
    lessons: [
      globalImages.module_Project_2023doubuleTtv_active2_class1,
      globalImages.module_Project_2023doubuleTtv_active2_class2,
      globalImages.module_Project_2023doubuleTtv_active2_class3,
      globalImages.module_Project_2023doubuleTtv_active2_class4,
      globalImages.module_Project_2023doubuleTtv_active2_class5,
      globalImages.module_Project_2023doubuleTtv_active2_class6,
    ],
  },
  {
    name: '政治强化',
    courseId: 1071,
    heading: globalImages.module_Project_2023doubuleTtv_active3_header,
    lessons: [
      globalImages.module_Project_2023doubuleTtv_active3_class1,
      globalImages.module_Project_2023doubuleTtv_active3_class2,
      globalImages.module_Project_2023doubuleTtv_active3_class3,
      globalImages.module_Project_2023doubuleTtv_active3_class4,
    ],
  },
  {
    name: '政治冲刺',
    courseId: 1071,
    heading: globalImages.module_Project_2023doubuleTtv_active4_header,
    lessons: [globalImages.module_Project_2023doubuleTtv_active4_class1],
  },
];

/** The courses that come with the firm classes. */
export const Project_pageScreenDoubleT2023TVScreen = () => (
  <TierPage header={globalImages.module_Project_2023doubuleTtv_header} name="题名班" courses={courses} />
);
