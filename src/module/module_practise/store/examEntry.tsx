import { notePage } from '@common/helper/notePage';
import { ExamApi } from '../api/ExamApi';
import { ExamFinishConditionEnum as Condition } from '../bean/examRecords';
import { ExamConditions } from '../view/exam/ExamConditions';

interface Exam {
  id: number;
  name?: string;
  test_title?: string;
}

const refusals: { [State in Condition]?: string } = {
  [Condition.NotBuy]: '请先报名课程，才能参与考试！',
  [Condition.CourseExpire]: '考试已过期，无法继续参加，请联系客服了解详情',
  [Condition.NotPublish]: '考试未发布',
  [Condition.CountLimit]: '考试次数已达上限',
};

/** Whether the student may take an exam now; if not, says why, unless another page is in front by then. */
export async function mayTake(courseId: number, exam: Exam) {
  const isHere = notePage();
  const condition = await ExamApi.getExamCondition(exam.id, courseId);
  const state: Condition = Number(condition.isFinishCondition);
  if (!isHere()) return false;
  if (state === Condition.NotComplete) showBottomModal(<ExamConditions exam={exam} condition={condition} />);
  else if (refusals[state]) showAlert(refusals[state]);
  return state === Condition.Complete;
}

/** Leads to an exam that the student may take. `reportId`: of the attempt under way. */
export async function check(courseId: number, exam: Exam, reportId = 0) {
  if (await mayTake(courseId, exam)) globalRouter.push('practiseExamDetail', { id: exam.id, report_id: reportId });
}

/** Shows what an exam asks for. */
export async function showCondition(courseId: number, exam: Exam) {
  const isHere = notePage();
  const condition = await ExamApi.getExamCondition(exam.id, courseId);
  if (isHere()) showBottomModal(<ExamConditions exam={exam} condition={condition} />);
}
