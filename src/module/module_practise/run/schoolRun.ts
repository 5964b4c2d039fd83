import { mapRecord } from '@common/helper/load/mapRecord';
import { noneIfRefused } from '@common/network/failures';
import { quietly } from '@common/network/quietly';
import { ExamApi } from '../api/ExamApi';
import { PractiseApi } from '../api/PractiseApi';
import { ReportBean } from '../bean/ReportBean';
import { PracticeType, REPORTTYPE, ScantronType } from '../enum/practise';
import type { AnswerRun, Run } from './Run';

/** How the page of a run is opened. */
export interface RunParams {
  report_id?: number;
  /** Goes on with a run that was broken off. */
  is_record?: number;
  /** Looks at a run that was handed in; `report_type`: a `REPORTTYPE`. */
  is_analysis?: number;
  report_type?: number;
}

interface SchoolRunProps extends RunParams {
  type: PracticeType;
  report_id: number;
}

/** A run to answer that the school keeps under a number. */
export function answerRun({ type, report_id, is_record }: SchoolRunProps): AnswerRun {
  const isExam = type === PracticeType.TEST;
  return {
    family: 'answer',
    type,
    report_id,
    isContinue: Boolean(is_record),
    path: 'api/app/practice/storeQuestion',
    loadCard: () => PractiseApi.getRandomCard({ type: ScantronType.ANSWER, report_id, status: '' }),
    loadQuestion: (page) => PractiseApi.getRandomQues(report_id, page),
    loadAnalysis: (question_id) => PractiseApi.singleAnalysis(question_id, report_id),
    handIn: (answer_time) => PractiseApi.quesSubmit({ id: report_id, answer_time }),
    async hasReport() {
      const ask = isExam ? ExamApi.getReport : PractiseApi.questionReportDetail;
      return mapRecord(ReportBean, await quietly(() => ask(report_id)).catch(noneIfRefused)).submit_time > 0;
    },
    openReport: () => globalRouter.replace(isExam ? 'practiseExamReport' : 'practiseReport', { id: report_id }),
  };
}

/** The same, or what became of it. */
export function schoolRun(props: SchoolRunProps): Run {
  const { type, report_id, is_analysis, report_type = REPORTTYPE.ALLANALYSIS } = props;
  if (!is_analysis) return answerRun(props);
  return {
    family: 'review',
    type,
    loadCard: () => PractiseApi.getRandomCard({ type: ScantronType.ISANALYSIS, report_id, status: report_type }),
    loadQuestion: (page) => PractiseApi.getRandomQuesAnalysis({ page, report_id, type: report_type }),
  };
}
