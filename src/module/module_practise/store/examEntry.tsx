import { listOf } from '@common/helper/load/listOf';
import { mapRecords } from '@common/helper/load/mapRecord';
import { notePage } from '@common/helper/page/notePage';
import { NoAnswer, orNothing, Stopped } from '@common/network/failures';
import { hasMorePages } from '@common/network/pages';
import { quietly } from '@common/network/quietly';
import { ExamApi } from '../api/ExamApi';
import { Card } from '../bean/Card';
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

/** What tells the student why an exam cannot be taken now; nothing where it can. */
export async function hindranceOf(courseId: number, exam: Exam) {
  const condition = await ExamApi.getExamCondition(exam.id, courseId);
  const state: Condition = Number(condition.isFinishCondition);
  if (state === Condition.Complete) return undefined;
  return () => {
    if (state === Condition.NotComplete) showBottomModal(<ExamConditions exam={exam} condition={condition} />);
    else if (refusals[state]) showAlert(refusals[state]);
  };
}

/** The student's attempts at an exam that are under way. */
export async function openAttempts(examId: number) {
  let former = '';
  for (let page = 1; ; page += 1) {
    const reply = await ExamApi.getMineExam(0, 0, page);
    const exams = mapRecords(MineExam, listOf(reply));
    const own = exams.filter(({ id }) => id === examId);
    // Schools that do not page a list send the same rows whatever page they are asked for.
    const isLast = exams.length === 0 || JSON.stringify(exams) === former || !hasMorePages(reply);
    if (own.length > 0 || isLast) {
      const open = own.filter(({ test_status, report_id }) => test_status === TestStatusEnum.Doing && report_id > 0);
      return open.map(({ report_id }) => report_id);
    }
    former = JSON.stringify(exams);
  }
}

/**
 * The attempt to go on with, which may only have a report by now. The number may be of an address, and of another student's
 * attempt. `look` reads the attempts under way.
 */
export async function findAttempt(reportId: number, look: () => Promise<number[]>) {
  const { loadCard, hasReport } = answerRun({ type: PracticeType.TEST, report_id: reportId });
  const [card, isHandedIn] = reportId ? await Promise.all([orNothing(quietly(loadCard)), hasReport()]) : [];
  if (!isHandedIn && new Card(card).entries.length > 0) return reportId;
  const report = isHandedIn ? reportId : undefined;
  const isHere = notePage();
  try {
    // A list that cannot be read keeps nobody from an exam.
    return (await orNothing(quietly(look)))?.[0] ?? report;
  } catch (failure) {
    if (!(failure instanceof NoAnswer && failure.reason === 'silence')) throw failure;
    // The question would come over another page, and close with that.
    if (!isHere()) throw new Stopped();
    if (!report) await askToBegin();
    return report;
  }
}

const askToBegin = () =>
  new Promise<void>((goOn, stop) =>
    showConfirm({
      message: '暂时查不到您的考试记录。如果考试已在别的设备上开始，现在进入会多用一次考试机会，确定要开始吗？',
      confirmText: '开始考试',
      onConfirm: goOn,
      onCancel: () => stop(new Stopped()),
    }),
  );

/** Leads to an exam that the student may take. `reportId`: of the attempt under way. */
export async function check(courseId: number, exam: Exam, reportId = 0) {
  const isHere = notePage();
  const refuse = reportId ? undefined : await hindranceOf(courseId, exam);
  // The door is for new attempts: it may count the one under way as the last.
  const attempts = refuse && (await orNothing(quietly(() => openAttempts(exam.id))));
  const report_id = attempts?.[0] ?? reportId;
  if (!isHere()) return;
  if (refuse && !report_id) refuse();
  else globalRouter.push('practiseExamDetail', { id: exam.id, report_id });
}

/** Shows what an exam asks for. */
export async function showCondition(courseId: number, exam: Exam) {
  const isHere = notePage();
  const condition = await ExamApi.getExamCondition(exam.id, courseId);
  if (isHere()) showBottomModal(<ExamConditions exam={exam} condition={condition} />);
}
