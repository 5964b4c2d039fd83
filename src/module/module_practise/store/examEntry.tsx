import { listOf } from '@common/helper/listOf';
import { mapRecords } from '@common/helper/mapRecord';
import { notePage } from '@common/helper/notePage';
import { orNothing } from '@common/network/failures';
import { hasMorePages } from '@common/network/pages';
import { quietly } from '@common/network/quietly';
import { ExamApi } from '../api/ExamApi';
import { ExamFinishConditionEnum as Condition, MineExam, TestStatusEnum } from '../bean/examRecords';
import { PracticeType } from '../enum/practise';
import { answerRun } from '../run/schoolRun';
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

/** The student's attempts at an exam that are under way. */
export async function openAttempts(examId: number) {
  let former = '';
  for (let page = 1; ; page += 1) {
    const reply = await ExamApi.getMineExam(0, 0, page);
    const exams = mapRecords(MineExam, listOf(reply));
    const found = exams.filter(
      ({ id, test_status, report_id }) => id === examId && test_status === TestStatusEnum.Doing && report_id > 0,
    );
    // Schools that do not page a list send the same rows whatever page they are asked for.
    const isLast = exams.length === 0 || JSON.stringify(exams) === former || !hasMorePages(reply);
    if (found.length > 0 || isLast) return found.map(({ report_id }) => report_id);
    former = JSON.stringify(exams);
  }
}

/** A list that cannot be read keeps nobody from an exam. */
const latestAttempt = async (examId: number) => (await orNothing(quietly(() => openAttempts(examId))))?.[0];

/** The attempt to go on with, which may only have a report by now. That of an address may be another student's. */
export async function findAttempt(examId: number, reportId: number) {
  const found = await latestAttempt(examId);
  if (found || !reportId) return found;
  const { loadCard, hasReport } = answerRun({ type: PracticeType.TEST, report_id: reportId });
  return (await hasReport()) || (await orNothing(quietly(loadCard))) ? reportId : undefined;
}

/** Leads to an exam that the student may take. `reportId`: of the attempt under way. */
export async function check(courseId: number, exam: Exam, reportId = 0) {
  const isHere = notePage();
  // The door is for new attempts: it may count this one as the last.
  const report_id = reportId || (await latestAttempt(exam.id)) || 0;
  if (!isHere()) return;
  if (report_id || (await mayTake(courseId, exam))) globalRouter.push('practiseExamDetail', { id: exam.id, report_id });
}

/** Shows what an exam asks for. */
export async function showCondition(courseId: number, exam: Exam) {
  const isHere = notePage();
  const condition = await ExamApi.getExamCondition(exam.id, courseId);
  if (isHere()) showBottomModal(<ExamConditions exam={exam} condition={condition} />);
}
