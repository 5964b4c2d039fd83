/*
 * Declares the pages of the class module twice: for the compiler, as parameters merged into
 * `RouteParams`, and for the running app, as a table of screens, paths, titles and parameter
 * parsers. A page's name and its parameter names have to agree in both places, and in the calls
 * that push it.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number, ownText, text } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

/**
 * This merges into the existing interface instead of replacing it, so the module path has to stay
 * the one that `RouteTable` is imported from.
 */
declare module '@common/navigation/routes' {
  interface RouteParams {
    myClasses: {};
    myClassDetail: { id: number };
    /** All announcements of the class `id`. */
    myClassAnnoucement: { id: number };
    /** `content`: HTML. */
    myAnnoucementDetail: { title: string; content: string };
    /** `course_id`: what the phone's own viewer files the class under. */
    myClassFile: { classId: number; course_id?: number; className?: string };
    /**
     * The class is called `classId` here but `id` on the detail and announcement pages; a caller
     * has to use the name of the page it opens.
     */
    myClassesCourse: { classId: number };
    /** Asks for leave from a lesson of a class. */
    classLeave: {
      /**
       * The three ids go into the request for leave, while the two titles are only shown on the
       * page.
       */
      class_id: number;
      course_id: number;
      course_periods_id: number;
      course_title: string;
      period_title: string;
      /** 1 where somebody has to approve it. */
      is_approve: number;
    };
    myClassMeeting: { classId: number };
  }
}

/**
 * The import stands inside a function, so loading this table does not load the screens by itself.
 */
const screen = lazyScreens(() => import('./screens'));

/**
 * The titles are worked out once, as this module loads, and not at each visit.
 */
export const MyClassesRoutes: RouteTable = {
  myClasses: { screen: screen('MyClassesContaintScreen'), path: 'my_classes', title: 'myClasses'.itn() },
  myClassDetail: {
    screen: screen('MyClassDetailScreenContainer'),
    path: 'my_classes_detail',
    title: 'classDetail'.itn(),
    params: { id: number },
  },
  myClassAnnoucement: {
    screen: screen('MyClassAnnoucementScreenContainer'),
    path: 'my_classes_annoucement',
    title: 'classAnnouncement'.itn(),
    params: { id: number },
  },
  myAnnoucementDetail: {
    screen: screen('MyAnnoucementDetailScreenContainer'),
    path: 'my_annoucement_detail',
    title: 'classAnnouncement'.itn(),
    params: { title: ownText, content: ownText },
  },
  myClassFile: {
    screen: screen('MyClassFileScreenContainer'),
    path: 'my_class_file',
    title: 'classFile'.itn(),
    params: { classId: number, course_id: number, className: text },
  },
  myClassesCourse: {
    screen: screen('MyClassesCourseScreenContainer'),
    path: 'my_classes_course',
    title: 'classesCourse'.itn(),
    params: { classId: number },
  },
  classLeave: {
    screen: screen('MyClassLeaveScreenContainer'),
    path: 'my_classes_leave',
    title: 'classLeave'.itn(),
    params: {
      class_id: number,
      course_id: number,
      course_periods_id: number,
      course_title: ownText,
      period_title: ownText,
      is_approve: number,
    },
  },
  myClassMeeting: {
    screen: screen('MyClassMeetingScreen'),
    path: 'my_class_meeting',
    title: 'classMeeting'.itn(),
    params: { classId: number },
  },
};
