import { mapRecords } from '@common/helper/load/mapRecord';
import { ExamApi } from '../api/ExamApi';
import { type ExamPaper, PaperQuestion } from '../bean/examRecords';
import { PracticeType, QuestionTypeKey } from '../enum/practise';
import type { ReviewRun } from './Run';

/** The questions one after the other: those about a material bring it along. */
const flat = ({ question }: ExamPaper) =>
  mapRecords(PaperQuestion, question)
    .flatMap(({ children, ...asked }) =>
      asked.question_type === QuestionTypeKey.MATERIAL
        ? mapRecords(PaperQuestion, children).map((child) => ({ ...child, parent_ques_stem: asked.ques_stem }))
        : asked,
    )
    .map((asked) => ({ ...asked, ques_type: asked.question_type }));

/** Looks at the paper of an attempt, which comes as a whole. */
export function examReview(report_id: number): ReviewRun {
  let paper: Promise<ExamPaper> | undefined;
  const load = async () => {
    paper ??= ExamApi.getExamReport(report_id);
    // Another try asks anew.
    return paper.catch((failure) => {
      paper = undefined;
      throw failure;
    });
  };
  return {
    family: 'review',
    type: PracticeType.TEST,
    async loadCard() {
      const { card_info, report_info } = await load();
      const { test_name: title, test_status } = report_info;
      return { list: card_info, title, test_status, is_set_score: 2 };
    },
    loadQuestion: async (sort) => ({ list: flat(await load()).filter((question) => question.sort === sort) }),
  };
}
