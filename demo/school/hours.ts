/*
 * Lets students find teachers, see a teacher's week and book a lesson that is paid in lesson
 * hours. Offers are not stored: offerOf works one out from its number, and offersOn does so for a
 * teacher's day. What is booked comes from ./arranged, through bookerOf, and a new booking goes
 * there through arrange. Days are whole numbers counted from 1970, and times are in seconds.
 */
import { Hono } from 'hono';
import { fail, HOUR, now, ok, page, user } from '../kit';
import { arrange, bookerOf, LENGTH } from './arranged';
import { dayAt, startOfDay, weekdayOf } from './slots';
import { hourOptions, hourTeacherOf, teachers } from './teachers';

/** The parts of a teacher's day, and when they begin. */
const times = [
  { id: 1, time_name: '上午 09:00-10:30', hour: 9 },
  { id: 2, time_name: '下午 14:00-15:30', hour: 14 },
  { id: 3, time_name: '傍晚 17:00-18:30', hour: 17 },
  { id: 4, time_name: '晚上 19:30-21:00', hour: 19.5 },
];

/** How the app knows lessons that are taught at the school; others are live. */
const ON_SITE = 2;

/**
 * Search, week and booking all look teachers up here, so one without is_invite_teacher is unknown
 * to all three.
 */
const hourTeachers = teachers.filter(({ is_invite_teacher }) => is_invite_teacher).map(hourTeacherOf);

/**
 * Works in UTC, so the machine's time zone does not shift the date: day 20000 gives 2024-10-04.
 */
const dateOf = (day: number) => new Date(day * 24 * HOUR * 1000).toISOString().slice(0, 10);

/** A lesson on offer. Its number tells day, part of the day and teacher. Some are taken by students whom nobody knows. */
function offerOf(id: number) {
  // 20000312 is day 20000, part 3, teacher 12. This holds while parts have one digit and teachers'
  // numbers stay below 100.
  const [day, part, teacher] = [Math.floor(id / 1000), Math.floor(id / 100) % 10, id % 100];
  const time = times.find((other) => other.id === part);
  // A number whose part is not in `times`, or NaN, is no lesson; offersOn drops it and booking
  // refuses it.
  if (!time) return undefined;
  const start_play = startOfDay(day) + time.hour * HOUR;
  return {
    id,
    teacher_id: teacher,
    start_play_date: dateOf(day),
    timetable_id: part,
    type: part === 2 ? ON_SITE : 1,
    is_expired: start_play * 1000 <= now() ? 1 : 0,
    user_id: bookerOf(id) ?? ((id % 97) % 4 === 0 ? -1 : 0),
    confirm_at: 0,
    start_play,
    end_play: start_play + LENGTH,
  };
}

/**
 * The remainder leaves gaps that stay the same on every call. For teacher 12 on day 20000 the sums
 * are 20013 to 20016, so parts 1 and 4 fall out and 2 and 3 remain.
 */
const offersOn = (teacher: number, day: number) =>
  times
    .filter(({ id }) => (day + id + teacher) % 3 > 0)
    .flatMap(({ id }) => offerOf(day * 1000 + id * 100 + teacher) ?? []);

/**
 * The user_id -1 of an unknown student is truthy and blocks a lesson as a real booker does. Lesson
 * 20000312 leaves 76 when divided by 97, and 76 divides by 4, so it is taken even if nobody booked
 * it.
 */
const isFree = ({ is_expired, user_id }: ReturnType<typeof offersOn>[number]) => !is_expired && !user_id;

/** Lessons that are paid by lesson hours. */
export const hours = new Hono()
  .get('/api/app/inviteTeacher/extra', () =>
    ok({
      grades: hourOptions.grades,
      courseClassify: hourOptions.classifies.map(({ id, name }) => ({ id, classify_name: name })),
      subjects: hourOptions.subjects.map(({ id, name }) => ({ id, sub_name: name })),
    }),
  )
  .get('/api/app/inviteTeacher', (c) => {
    const { teacher_name = '', start_time, end_time, ...wanted } = c.req.query();
    // A filter that is missing or empty lets every teacher pass.
    const has = (list: { id: number }[], id: string) => !id || list.some((entry) => entry.id === Number(id));
    // Looks at the day of start_time alone. With a start but no end_time, the comparison with NaN
    // is false and nobody is found.
    const isInTime = (id: number) =>
      !start_time ||
      offersOn(id, dayAt(Number(start_time))).some(
        (offer) => isFree(offer) && offer.start_play >= Number(start_time) && offer.start_play <= Number(end_time),
      );
    // With isInTime last, offers are worked out just for teachers who passed the other filters.
    const found = hourTeachers
      .filter(({ real_name }) => real_name.includes(teacher_name.trim()))
      .filter(({ grade }) => has(grade, wanted.grade_id))
      .filter(({ course_classify }) => has(course_classify, wanted.course_classify_id))
      .filter(({ subjects }) => has(subjects, wanted.subjects_id))
      .filter(({ id }) => isInTime(id));
    return page(
      found.map((teacher) => ({ ...teacher, real_teach_age: teacher.teach_age, invite: teacher.teach_age * 37 })),
      c,
    );
  })
  .get('/api/app/inviteTeacher/getInviteCourseList', (c) => {
    const teacher = Number(c.req.query('teacher_id'));
    const today = dayAt(now() / 1000);
    // Going back by today's weekday reaches the first day of this week; week=1 then starts seven
    // days later than week=0.
    const monday = today - weekdayOf(today) + 7 * Number(c.req.query('week'));
    const days = Array.from({ length: 7 }, (_, index) => monday + index);
    const isKnown = hourTeachers.some(({ id }) => id === teacher);
    return ok({
      date: days.map(dateOf),
      invite_course: isKnown ? days.flatMap((day) => offersOn(teacher, day)) : [],
      course_time: times,
    });
  })
  .post('/api/app/inviteTeacher/inviteTeacherCourse', async (c) => {
    const who = user(c);
    const { invite_course_id, grade_id, course_classify_id, subject_id } = await c.req.json();
    const offer = offerOf(Number(invite_course_id));
    // The teacher is read from the lesson's number, not from the request, so the two cannot
    // disagree.
    const teacher = hourTeachers.find(({ id }) => id === offer?.teacher_id);
    if (!offer || !teacher) return fail(201, '没有找到这节课');
    // A taken lesson is told in `error` of a successful reply, as are missing hours below; an
    // unknown lesson is a failed reply.
    if (!isFree(offer)) return ok({ error: '该时段已被预约，请选择其他时间' });
    const nameOf = (list: { id: number; name: string }[], id: unknown) =>
      list.find((entry) => entry.id === Number(id))?.name ?? '';
    const contract = {
      teacher,
      subject_name: nameOf(teacher.subjects, subject_id),
      classify_name: nameOf(teacher.course_classify, course_classify_id),
      grade_name: nameOf(teacher.grade, grade_id),
    };
    // The teacher's section_price is what the lesson costs in hours. The offer's number goes along
    // to tie the booking to the lesson.
    const lesson = {
      start: offer.start_play,
      hours: teacher.section_price,
      offer: offer.id,
      isOnSite: offer.type === ON_SITE,
    };
    return ok({
      error: arrange(who.id, contract, lesson) ? '' : `您的${teacher.subject}一对一课时不足，请先购买课时包`,
    });
  });
