import {
  MY_STUDY_COURSE_TYPE_EXPIRE,
  MY_STUDY_COURSE_TYPE_HIDE,
  MY_STUDY_COURSE_TYPE_OPEN,
} from '@common/enum/StudyConstants';

/** Where the menus of my courses lead. */
export const studyTypes = () => [
  {
    type: MY_STUDY_COURSE_TYPE_OPEN,
    title: 'my_study'.itn(),
    image: globalImages.module_study_my_course,
    chosenImage: globalImages.module_study_hightlight_my_course,
  },
  {
    type: MY_STUDY_COURSE_TYPE_HIDE,
    title: 'hide_study'.itn(),
    image: globalImages.module_study_hide_course,
    chosenImage: globalImages.module_study_hightlight_hide_course,
  },
  {
    type: MY_STUDY_COURSE_TYPE_EXPIRE,
    title: 'expire_study'.itn(),
    image: globalImages.module_study_expire_course,
    chosenImage: globalImages.module_study_hightlight_expire_course,
  },
];
