/*
 * Ties the study pages to their paths, titles and parameters. `RouteParams` tells the compiler
 * what a page may be opened with, and `params` in `StudyRoutes` names the reader of each value, so
 * a new parameter belongs in both.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { flag, number, ownText, text } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** `type`: a `MY_STUDY_COURSE_TYPE`. */
    study: { type?: number };
    /** `class_id`: of the class whose course it is, with `isClassCourse`. */
    studyDetail: { course_id: number; title?: string; isClassCourse?: boolean; class_id?: number };
    studyPictureCourse: { chapter_id: number; content: string };
    studyCalendar: {};
  }
}

/**
 * `import()` stands inside a function, so the screens load when `lazyScreens` calls it and not
 * together with this table.
 */
const screen = lazyScreens(() => import('./screens'));

export const StudyRoutes: RouteTable = {
  study: { screen: screen('StudyScreen'), path: 'study', title: 'my_study'.itn(), params: { type: number } },
  studyDetail: {
    screen: screen('StudyDetailScreen'),
    path: 'study_detail',
    title: 'study_detail'.itn(),
    gestureEnabled: false,
    params: { course_id: number, title: text, isClassCourse: flag, class_id: number },
  },
  studyPictureCourse: {
    screen: screen('StudyPictureCourseView'),
    path: 'study_picture_course',
    title: 'studyPictureCourseView'.itn(),
    params: { chapter_id: number, content: ownText },
  },
  studyCalendar: {
    screen: screen('StudyCalendarScreen'),
    path: 'study_calendar',
    title: 'studyCalendar'.itn(),
    isPublic: true,
  },
};
