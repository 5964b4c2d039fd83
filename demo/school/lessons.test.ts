/*
 * Checks that one action shows up the same everywhere: in hours, calendar, orders, class pages and
 * messages. The tests talk to the school through its paths, note a state, act, and ask again. Time
 * matters for leave and for entering lessons, so startAtNoon runs before each test and setClock
 * moves the clock within one.
 */
import { HOUR } from '../kit';
import { school } from '.';
import { askAs, setClock, startAtNoon } from './askSchool';

/**
 * Asks as user 1, the number that a booked lesson is expected to carry as its user_id.
 */
const ask = (path: string, body?: object) => askAs(1, path, body);

const dayOf = async (time: number) => (await ask(`/api/app/study/live/${time}`)).data;
/**
 * Reads the first message of a kind, so it relies on the list having the newest first.
 */
const newest = async (message_classify: string) =>
  (await ask('/api/app/message/getMessage', { message_classify })).data.list[0].content;
/**
 * Adds up all packages, so it does not matter which of them paid for a lesson.
 */
const hoursUsed = async () => {
  const { list } = (await ask('/api/app/arrange/periods?type=1')).data;
  return list.reduce((sum: number, { consume_periods_num }: Record<string, number>) => sum + consume_periods_num, 0);
};

beforeEach(startAtNoon);

test('a lesson that is booked with hours takes them, and leave gives them and the time back', async () => {
  // Next week's lessons have not begun, so none is expired. The week is fetched on each call
  // because booking and leave change it.
  const week = async () => (await ask('/api/app/inviteTeacher/getInviteCourseList?week=1&teacher_id=1')).data;
  const offerOf = async (wanted: number) =>
    (await week()).invite_course.find(({ id }: { id: number }) => id === wanted);
  // Type 2 is a lesson at the school, which the address checked below needs. Comparing with 0 also
  // passes over lessons taken by unknown students, who have -1.
  const free = (await week()).invite_course.find(
    ({ user_id, type }: { user_id: number; type: number }) => user_id === 0 && type === 2,
  );
  const used = await hoursUsed();
  const booking = { invite_course_id: free.id, grade_id: 2, course_classify_id: 1, subject_id: 1 };
  expect((await ask('/api/app/inviteTeacher/inviteTeacherCourse', booking)).data.error).toBe('');
  // The same request again must be refused, as the first has taken the lesson.
  expect((await ask('/api/app/inviteTeacher/inviteTeacherCourse', booking)).data.error).toMatch('已被预约');
  // The second call must not have cost anything: two hours are used, not four.
  expect([await hoursUsed(), (await offerOf(free.id)).user_id]).toEqual([used + 2, 1]);
  const { list } = (await ask('/api/app/arrange/list')).data;
  const isBooked = ({ start_time }: { start_time: number }) => start_time === free.start_play;
  expect(list.find(isBooked)).toMatchObject({ class_type: 2, address: expect.stringContaining('号') });

  // Other entries of the day may begin at the same time; those with type 0 are passed over.
  const find = async () =>
    (await dayOf(free.start_play)).find(({ start_play, type }: typeof free) => start_play === free.start_play && type);
  const { student_times_id } = await find();
  expect(await ask('/api/app/arrange/leave', { student_times_id })).toMatchObject({ code: 200 });
  // A second request for leave fails, so the check of the hours below also shows that they were
  // given back once.
  expect(await ask('/api/app/arrange/leave', { student_times_id })).toMatchObject({ code: 201 });
  expect(await find()).toMatchObject({ is_leave: 1, leave_status: 2 });
  // Both are as before the booking: the hours used and the lesson's user_id.
  expect([await hoursUsed(), (await offerOf(free.id)).user_id]).toEqual([used, 0]);
  expect(await newest('contractSchedule')).toMatch('退回 2 课时');
});

test('a one-to-one lesson is in the calendar until it is cancelled, which pays it back', async () => {
  const [lesson] = (await ask('/api/app/oto/myInviteCourse/index', { type: 1 })).data.list.slice(-1);
  // An order names its lesson as text in shop_ids, hence String. The limit of 50 keeps the order
  // from falling behind the first page.
  const order = async () =>
    (await ask('/api/app/myOrder', { order_type: 1, limit: 50 })).data.list.find(
      ({ shop_ids }: { shop_ids: string }) => shop_ids === String(lesson.id),
    );
  const week = async () => (await ask('/api/app/getUCenterInfo')).data;
  const before = await week();
  // Kept from before the cancellation, to compare with the refund.
  const { order_price } = await order();
  // Looks at the calendar 86,400 seconds ahead, which is tomorrow, where the lesson is expected.
  const isShown = async () =>
    (await dayOf(Date.now() / 1000 + 86_400)).some(({ course_basis_id }: Record<string, number>) => {
      return course_basis_id === lesson.id;
    });
  // A price above 0 gives the later check of the refund a meaning, since 0 would equal 0 without
  // any payment back.
  expect([await isShown(), order_price > 0]).toEqual([true, true]);

  expect(await ask(`/api/app/oto/cancelInvite/${lesson.id}/0`)).toMatchObject({ code: 200 });
  expect([await isShown(), (await week()).oto]).toEqual([false, before.oto - 1]);
  expect(await order()).toMatchObject({ pay_status: 5, refund_price: order_price });
  expect(await newest('oto')).toMatch('已取消');
});

test('a class has its own homework, and what teachers decide brings a message', async () => {
  const of = async (id: number) => (await ask(`/api/app/user/homework/list?class_id=${id}`)).data.list;
  // A class can have several pieces of homework from one course, so titles are compared without
  // repeats.
  const titles = new Set((await of(6)).map(({ title }: { title: string }) => title));
  expect([...titles]).toEqual(['初升高数学衔接双师课']);
  const [{ id }] = await of(1);
  // The last question gets a written answer, and the report is handed in before marking, so that
  // the teacher has something to mark.
  const { question_id } = (await ask('/api/app/user/homework/scantron', { report_id: id })).data.list.at(-1);
  await ask('/api/app/user/homework/storeQuestion', { report_id: id, question_id, user_answer: '见笔记' });
  await ask('/api/app/user/homework/storeReport', { report_id: id, answer_time: 60 });
  // This path lies outside /api/ and plays the teacher's part, so it is asked directly and not as
  // the student.
  await school.request('/demo/marks', { method: 'POST', body: JSON.stringify({ mobile: '13800000001' }) });
  expect(await newest('course')).toMatch('老师批改了您的“函数与极限 · 课后作业”');

  const lessons = async () => (await ask('/api/app/user/classCourse/1')).data[0].periods;
  // Needs a lesson that allows leave and whose request a teacher decides on; otherwise it would be
  // granted at once and never show status 1. The index finds the same lesson again later.
  const wanted = (await lessons()).findIndex(
    ({ leave_allow, is_approve }: Record<string, number>) => leave_allow === 1 && is_approve === 1,
  );
  const { period_id: course_periods_id, start } = (await lessons())[wanted];
  const inCalendar = async () =>
    (await dayOf(start)).find(({ periods_id }: Record<string, number>) => periods_id === course_periods_id);
  expect(await ask('/api/app/leave', { class_id: 1, course_periods_id })).toMatchObject({ code: 200 });
  // The class page and the calendar must both show the request as waiting.
  expect([(await lessons())[wanted], await inCalendar()]).toMatchObject([{ leave_status: 1 }, { leave_status: 1 }]);
  // A teacher's answer takes 10 minutes, or 600 seconds; at 700 the status has gone from 1 to 2.
  await setClock(700);
  expect((await inCalendar()).leave_status).toBe(2);
  expect(await newest('course')).toMatch('老师同意了您的请假');
});

test('nobody enters a lesson that has not begun, or that nobody recorded', async () => {
  const enter = (meeting_id: number) =>
    ask(`/api/app/getPcRoomCode/course_id=0/chapter_id=0?type=5&meeting_id=${meeting_id}`);
  // Meeting 1 is open, while 2 and 4 are both refused with 201; the next step tells them apart.
  expect([await enter(1), await enter(2), await enter(4)]).toMatchObject([{ code: 200 }, { code: 201 }, { code: 201 }]);
  // After 50 hours meeting 2 can be entered, so its earlier refusal was a matter of time.
  await setClock(50 * HOUR);
  expect(await enter(2)).toMatchObject({ code: 200 });
});
