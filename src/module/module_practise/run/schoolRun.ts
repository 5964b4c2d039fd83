import { mapRecord } from '@common/helper/mapRecord';
import { notePage } from '@common/helper/notePage';
import { Refusal } from '@common/network/failures';
import { ExamApi } from '../api/ExamApi';
import { PractiseApi } from '../api/PractiseApi';
import { ReportBean } from '../bean/ReportBean';
import { PracticeType, REPORTTYPE, ScantronType } from '../enum/practise';
import { commonSubmit } from '../store/PracticeHelper';
import { handInOnce } from './handInOnce';
import type { Run } from './Run';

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

/** A run that the school keeps under a number. */
export function schoolRun({ type, report_id, ...params }: SchoolRunProps): Run {
  const { is_record, is_analysis, report_type = REPORTTYPE.ALLANALYSIS } = params;
  if (is_analysis) {
    return {
      family: 'review',
      type,
      loadCard: () => PractiseApi.getRandomCard({ type: ScantronType.ISANALYSIS, report_id, status: report_type }),
      loadQuestion: (page) => PractiseApi.getRandomQuesAnalysis({ page, report_id, type: report_type }),
    };
  }
  const isExam = type === PracticeType.TEST;
  const hasReport = async () => {
    const ask = isExam ? ExamApi.getReport : PractiseApi.questionReportDetail;
    try {
      return mapRecord(ReportBean, await ask(report_id, { isQuiet: true })).submit_time > 0;
    } catch (failure) {
      if (failure instanceof Refusal) return false;
      throw failure;
    }
  };
  const openReport = () => globalRouter.replace(isExam ? 'practiseExamReport' : 'practiseReport', { id: report_id });
  return {
    family: 'answer',
    type,
    report_id,
    isContinue: Boolean(is_record),
    path: 'api/app/practice/storeQuestion',
    async loadCard() {
      const isHere = notePage();
      try {
        return await PractiseApi.getRandomCard({ type: ScantronType.ANSWER, report_id, status: '' });
      } catch (refusal) {
        // What was handed in meanwhile, on another device perhaps, has a report instead.
        if ((await hasReport()) && isHere()) openReport();
        throw refusal;
      }
    },
    loadQuestion: (page) => PractiseApi.getRandomQues(report_id, page),
    loadAnalysis: (question_id) => PractiseApi.singleAnalysis(question_id, report_id),
    handIn: handInOnce({ handIn: (seconds) => commonSubmit(report_id, seconds, type), hasReport }),
    hasReport,
    openReport,
  };
}
