import { PractiseApi } from '../api/PractiseApi';
import { type checkUseCountKey, type PracticeType, REPORTTYPE, ScantronType } from '../enum/practise';
import { commonSubmit } from '../store/PracticeHelper';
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
  /** What the school counts the hand-in as. */
  limit: PracticeType | checkUseCountKey;
  openReport?(): void;
}

/** A run that the school keeps under a number. */
export function schoolRun({ type, report_id, limit, ...params }: SchoolRunProps): Run {
  const { is_record, is_analysis, report_type = REPORTTYPE.ALLANALYSIS } = params;
  if (is_analysis) {
    return {
      family: 'review',
      type,
      loadCard: () => PractiseApi.getRandomCard({ type: ScantronType.ISANALYSIS, report_id, status: report_type }),
      loadQuestion: (page) => PractiseApi.getRandomQuesAnalysis({ page, report_id, type: report_type }),
    };
  }
  return {
    family: 'answer',
    type,
    report_id,
    isContinue: Boolean(is_record),
    path: 'api/app/practice/storeQuestion',
    loadCard: () => PractiseApi.getRandomCard({ type: ScantronType.ANSWER, report_id, status: '' }),
    loadQuestion: (page) => PractiseApi.getRandomQues(report_id, page),
    loadAnalysis: (question_id) => PractiseApi.singleAnalysis(question_id, report_id),
    handIn: (seconds) => commonSubmit(report_id, seconds, limit),
    openReport: params.openReport ?? (() => globalRouter.replace('practiseReport', { id: report_id })),
  };
}
