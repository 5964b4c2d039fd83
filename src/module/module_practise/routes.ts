/*
 * Registers the pages for practice, papers, exams and the question books with the app's
 * navigation. It does so twice under the same names: the type declaration tells the compiler what
 * a caller may pass, and the table gives the screen, path, title and parameters used at run time.
 * A new page or parameter therefore has to be entered in both. The screens come from one module
 * that is imported on demand.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number, ownText, text } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';
import type { RunParams } from './run/schoolRun';

/**
 * Merges these names into the shared `RouteParams` interface. The block is erased when the code is
 * compiled, so it converts nothing; how a parameter is read is up to `params` in the table below.
 */
declare module '@common/navigation/routes' {
  interface RouteParams {
    /**
     * An empty type stands for a page without parameters, and its entry in the table has no
     * `params`.
     */
    practise: {};
    /** `attr_val_id`: what the student practises for. */
    practisePaper: { attr_val_id?: string };
    practisePaperDetail: { id: number };
    /**
     * Both ids are required here, and `PractiseApi.getPaperDetail` sends them under the same
     * names.
     */
    practisePaperInfo: { package_id: number; exam_id: number };
    practisePaperQuestion: RunParams;
    /**
     * The intersection is mirrored in the table, where `run` is spread and `attr_val_id` added
     * beside it.
     */
    practiseRandom: RunParams & { attr_val_id?: string };
    /** `id`: a chapter. */
    practiseSpecial: RunParams & { id?: number };
    /** `useRule`: 1 begins with the last paper's choices. */
    practiseFreedom: { attr_val_id?: string; useRule?: number };
    practiseFreedomQuestion: RunParams & { freedom_rule_id?: number; attr_val_id?: string };
    practiseMistake: {};
    /** A group of wrong questions, or all; `data_type`: a `MISTAKESDATATYPE`. */
    practiseMistakeQuestion: { is_all?: number; id?: number; data_type?: number };
    practiseCollection: {};
    /** A knowledge point's collected questions, or all. */
    practiseCollectionQuestion: { is_all?: number; id?: number };
    practiseRecord: {};
    practiseReport: { id: number };
    practiseExamMine: {};
    /** `report_id`: an attempt that is under way, 0 for none. */
    practiseExamDetail: { id: number; report_id?: number };
    /**
     * Takes exactly what a paper's run takes, so both entries in the table use `run` as it stands.
     */
    practiseTestQuestion: RunParams;
    practiseExamReport: { id: number };
    /** The attempts at an exam. */
    practiseExamRecord: { id: number; title: string };
  }
}

/**
 * The import sits inside a function, so loading this table does not by itself load the screens.
 * The names passed to `screen` below are plain strings that pick a screen from that module;
 * renaming a screen means changing its string too.
 */
const screen = lazyScreens(() => import('./screens'));

/**
 * The parameters shared by the five routes typed with `RunParams`: paper, random, special, free
 * paper and exam questions. A field added here reaches all five, and should match that type. The
 * pages for wrong and collected questions do not use it; they list their own.
 */
const run = { report_id: number, is_record: number, is_analysis: number, report_type: number };

/**
 * The keys are the route names that the types above declare. A path cannot be derived from its
 * name: `practiseCollectionQuestion` has `practise_collect_question`. The titles are keys of
 * `practiseTexts`, and the question pages of free papers, mistakes and collections borrow the key
 * of the page they belong to, having none of their own. `isPublic` is set route by route, so a new
 * entry lacks it unless it is written out.
 */
export const PractiseRoutes: RouteTable = {
  practise: {
    screen: screen('PractiseScreen'),
    path: 'practise',
    title: 'practise'.itn(),
    loginBackRefresh: true,
    isPublic: true,
  },
  practisePaper: {
    screen: screen('PractisePaperScreen'),
    path: 'practise_paper',
    title: 'practisePaper'.itn(),
    params: { attr_val_id: text },
    isPublic: true,
  },
  practisePaperDetail: {
    screen: screen('PractisePaperDetailScreen'),
    path: 'practise_paper_detail',
    title: 'practisePaperDetail'.itn(),
    params: { id: number },
    isPublic: true,
  },
  practisePaperInfo: {
    screen: screen('PractisePaperInfoScreen'),
    path: 'practise_paper_info',
    title: 'practisePaperInfo'.itn(),
    params: { package_id: number, exam_id: number },
  },
  practisePaperQuestion: {
    screen: screen('PractisePaperQuestionScreen'),
    path: 'practise_paper_question',
    title: 'practisePaperQuestion'.itn(),
    params: run,
  },
  practiseRandom: {
    screen: screen('PractiseRandomQuestionScreen'),
    path: 'practise_random',
    title: 'practiseRandom'.itn(),
    params: { ...run, attr_val_id: text },
  },
  practiseSpecial: {
    screen: screen('PractiseSpecialQuestionScreen'),
    path: 'practise_special',
    title: 'practiseSpecial'.itn(),
    params: { ...run, id: number },
  },
  practiseFreedom: {
    screen: screen('PractiseFreedomScreen'),
    path: 'practise_freedom',
    title: 'practiseFreedom'.itn(),
    params: { attr_val_id: text, useRule: number },
  },
  practiseFreedomQuestion: {
    screen: screen('PractiseFreedomQuestionScreen'),
    path: 'practise_freedom_question',
    title: 'practiseFreedom'.itn(),
    params: { ...run, freedom_rule_id: number, attr_val_id: text },
  },
  practiseMistake: {
    screen: screen('PractiseMistakeScreen'),
    path: 'practise_mistake',
    title: 'practiseMistake'.itn(),
  },
  practiseMistakeQuestion: {
    screen: screen('PractiseMistakeQuestionScreen'),
    path: 'Practise_mistake_question',
    title: 'practiseMistake'.itn(),
    params: { is_all: number, id: number, data_type: number },
  },
  practiseCollection: {
    screen: screen('PractiseCollectionScreen'),
    path: 'practise_collection',
    title: 'practiseCollection'.itn(),
  },
  practiseCollectionQuestion: {
    screen: screen('PractiseCollectionQuestionScreen'),
    path: 'practise_collect_question',
    title: 'practiseCollection'.itn(),
    params: { is_all: number, id: number },
  },
  practiseRecord: { screen: screen('PractiseRecordScreen'), path: 'practise_record', title: 'practiseRecord'.itn() },
  practiseExamMine: {
    screen: screen('PractiseExamMineScreen'),
    path: 'practise_exam_mine',
    title: 'practiseExamMine'.itn(),
  },
  practiseExamDetail: {
    screen: screen('PractiseExamDetailScreen'),
    path: 'practise_exam_detail',
    title: 'practiseExamDetail'.itn(),
    params: { id: number, report_id: number },
    isPublic: true,
  },
  practiseTestQuestion: {
    screen: screen('PractiseTestQuestionScreen'),
    path: 'practise_test_question',
    title: 'practiseTestQuestion'.itn(),
    params: run,
  },
  practiseExamReport: {
    screen: screen('PractiseExamReportScreen'),
    path: 'practise_exam_report',
    title: 'practiseExamReport'.itn(),
    params: { id: number },
  },
  practiseExamRecord: {
    screen: screen('PractiseExamRecordScreen'),
    path: 'practise_exam_record',
    title: 'practiseExamRecord'.itn(),
    params: { id: number, title: ownText },
  },
  practiseReport: {
    screen: screen('PractiseReportScreen'),
    path: 'practise_report',
    title: 'practiseReport'.itn(),
    params: { id: number },
  },
};
