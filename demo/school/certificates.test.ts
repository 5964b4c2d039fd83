/*
 * Plays a student who buys a course and sits its exam three times, through the school's own
 * addresses. Each try opens a report, stores the answers and hands the report in, and the
 * certificates are counted after it. The tries build on one another, so their order matters.
 */
import { PracticeType } from '@feature/practise/enum/practise';
import { school } from '.';
import { askAs } from './askSchool';
import { questionOf } from './practice/bank';
import { practice, tryAt } from './practice/runs';

const ask = (path: string, body?: object) => askAs(3, path, body);
const [EXAM, COURSE] = [2, 16];

async function sitExam(isPrepared: boolean) {
  const { data: id } = await ask('/api/app/practice/report', { type: PracticeType.TEST, test_id: EXAM });
  const questions = practice.runs.find((run) => run.id === id)?.questions ?? [];
  // An unprepared student stores no answers at all, and the report is handed in all the same.
  for (const question_id of isPrepared ? questions : []) {
    const question = questionOf(question_id);
    const user_answer = question && tryAt(question, 0);
    await ask('/api/app/practice/storeQuestion', { report_id: id, question_id, user_answer });
  }
  await ask('/api/app/practice/storeReport', { id, answer_time: 60 });
}

test('a passed exam brings its certificate at once, a failed one congratulates nobody', async () => {
  await school.request('/demo/reset', { method: 'POST' });
  const shop_infos = JSON.stringify([{ shop_id: COURSE, shop_type: 5 }]);
  await ask('/api/app/order/downOrder', { order_type: 1, shop_infos });
  const certificates = async () => {
    const { list } = (await ask('/api/app/user/cert/1')).data;
    return [list.length, (await ask(`/api/app/test/cert/${EXAM}`)).data.cert.length];
  };
  await sitExam(false);
  expect(await certificates()).toEqual([0, 0]);
  await sitExam(true);
  expect(await certificates()).toEqual([1, 1]);
  // The course's own page has nothing new to tell then.
  expect((await ask(`/api/app/myStudy/course/${COURSE}`)).data.cert).toEqual([]);
  // The failed retake leaves the earned certificate in the student's list, hence 1, while the
  // exam's address has none to congratulate on, hence 0.
  await sitExam(false);
  expect(await certificates()).toEqual([1, 0]);
});
