/*
 * Describes the homework pages: their parameters for the type checker, and their screens, paths
 * and titles for the router. The two must agree, as a parameter has its type in `RouteParams` and
 * its conversion under `params`.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

/** `id`: of the student's homework record. */
declare module '@common/navigation/routes' {
  // Merges into the shared interface, which is how `ScreenProps<'answer'>` and the like know the
  // parameters.
  interface RouteParams {
    /** `classId`: shows the homework of one class. */
    homework: { classId?: number };
    homeworkSearch: {};
    /**
     * The same id serves all the way from here to the report; the requests for card, questions and
     * hand-in send it as `report_id`.
     */
    homeworkDetail: { id: number };
    /** `is_analysis`: 1 looks at the marked answers. */
    answer: { id: number; is_analysis?: number };
    homeworkReport: { id: number };
  }
}

const screen = lazyScreens(() => import('./screens'));

/**
 * Each name given to `screen` has to be an export of `./screens`.
 */
export const HomeworkRoutes: RouteTable = {
  homework: {
    screen: screen('HomeworkScreen'),
    path: 'homework',
    title: 'myHomework'.itn(),
    params: { classId: number },
  },
  homeworkSearch: {
    screen: screen('HomeworkSearchScreen'),
    path: 'homework_search',
    title: 'homeworkSearch'.itn(),
  },
  homeworkDetail: {
    screen: screen('HomeworkDetailScreen'),
    path: 'homework_detail',
    title: 'homeworkDetail'.itn(),
    params: { id: number },
  },
  answer: {
    screen: screen('AnswerScreen'),
    path: 'answer',
    title: 'answerQuestion'.itn(),
    params: { id: number, is_analysis: number },
  },
  homeworkReport: {
    screen: screen('HomeworkReportScreen'),
    path: 'homework_report',
    title: 'answerCard'.itn(),
    params: { id: number },
  },
};
