/*
 * A student searches for a teacher, looks at a week day's slots, confirms one, and later finds the
 * lesson among their own to cancel, rate or discuss it. Slots and lessons belong to the slots
 * module; here they are filtered and shaped into answers, and ratings and messages are written
 * onto the lesson itself. Whether a slot is free is worked out anew on each request from its
 * booker and the clock. Routes for a single lesson look only among the lessons of the student who
 * asks.
 */
import { type Context, Hono } from 'hono';
import { fail, ok, page, seconds, user, visitor } from '../kit';
import { labels, publish } from './comments';
import { payBack } from './orders';
import * as slots from './slots';
import { dayAt, inWords, isOver, LENGTH, type Lesson, lessonsBy, oneToOneTeachers, slotOf } from './slots';
import { teachers } from './teachers';

/**
 * The place in this array plus one is the level_id given to the app, and the search turns it back
 * by subtracting one, so both must use the same order.
 */
const levels = [...new Set(oneToOneTeachers.map(({ level }) => level))];

/** Who a teacher's lessons are for, by the teacher's number. */
const grades = ['小学', '初中', '高中', '大学', '在职'].map((name, index) => ({ id: 501 + index, name }));
/**
 * Leaves out the grades where teacher plus index divides by three. Teacher 2 loses indexes 1 and 4
 * and keeps 501, 503 and 504.
 */
const gradesOf = (teacher: number) => grades.filter((_, index) => (teacher + index) % 3 > 0).map(({ id }) => id);
/**
 * Grades take 501 to 505, so subjects from 600 upwards can share the one attr_val_id list without
 * being mistaken for them.
 */
const subjectId = (teacher: number) => 600 + teacher;

/**
 * Gives 2 for the asker's own booking, 3 for a time that has begun, 1 for a slot someone else has
 * and 0 for a free one. The own booking is tested first, so it stays 2 after the start. Without a
 * uid nothing counts as own.
 */
const stateOf = (slot: NonNullable<ReturnType<typeof slotOf>>, uid = 0) => {
  const booker = slots.bookerOf(slot);
  if (booker && booker === uid) return 2;
  if (slot.start <= seconds()) return 3;
  return booker ? 1 : 0;
};

/** "2027-1-31 08:30"; nothing without a day. */
const readTime = (text = '') => {
  // The text is in UTC+8, so eight hours are taken off, and months count from 0: "2027-1-31 08:30"
  // becomes 00:30 UTC on 31 January, in seconds. An hour below eight rolls back to the day before.
  // Text that does not match leaves year undefined.
  const [, year, month, day, hour, minute] = /^(\d+)-(\d+)-(\d+) (\d+):(\d+)/.exec(text)?.map(Number) ?? [];
  return year ? Date.UTC(year, month - 1, day, hour - 8, minute) / 1000 : undefined;
};

/** Whether a teacher can still be booked within a time. */
function hasTime(teacher: number, from?: number, to?: number) {
  // A search without both ends sets no limit on time, so every teacher passes.
  if (from === undefined || to === undefined) return true;
  return slots
    .slotsOf(teacher, dayAt(from))
    .some((slot) => slot.start >= from && slot.start <= to && stateOf(slot) === 0);
}

/**
 * Another student's lesson gives undefined, just like an unknown id, and callers answer both
 * alike.
 */
const ownLesson = (c: Context, id: unknown) => lessonsBy(user(c).id).find((lesson) => lesson.id === Number(id));

const teacherOf = (lesson: Lesson) => teachers.find(({ id }) => id === lesson.teacher) ?? teachers[0];

/** Of a lesson that is rated; each has one rating at most. */
const ratingId = (lesson: Lesson) => (lesson.rating ? lesson.id : 0);

function recordOf(c: Context, lesson: Lesson) {
  const { teacher_id, avatar, teacher_name } = teacherOf(lesson);
  const file_url = lesson.handout ? new URL('/demo/handout.pdf', c.req.url).href : '';
  return {
    id: lesson.id,
    teacher_id,
    avatar,
    nickname: teacher_name,
    course_time: inWords(lesson.start),
    chapter_time: LENGTH / 60,
    course_tips: isOver(lesson) ? '回放可以随时观看' : '开课前 15 分钟可以进入教室',
    file_status: lesson.handout ? 1 : 0,
    file_url,
    preview_url: file_url,
    file_name: lesson.handout ?? '',
    comment_info: lesson.praise ? { content: lesson.praise } : undefined,
    is_comment: ratingId(lesson),
    cancel_at: lesson.cancelled_at,
  };
}

/**
 * The types the app asks for: 1 still to come, 2 over, 3 cancelled. The first two shut out
 * cancelled lessons, so a lesson is in one list at a time.
 */
const kinds: Record<number, (lesson: Lesson) => boolean> = {
  1: (lesson) => !lesson.cancelled_at && !isOver(lesson),
  2: (lesson) => !lesson.cancelled_at && isOver(lesson),
  3: (lesson) => lesson.cancelled_at > 0,
};

const notFound = () => fail(201, '没有找到这节课');

/** One-to-one lessons: from the search for a teacher to what is said afterwards. */
export const appointments = new Hono()
  .get('/api/app/otoCourseOptions', () =>
    ok({
      otoTeacherLevel: levels.map((level_name, index) => ({ level_id: index + 1, level_name })),
      attrList: [
        { attr_name: '年级', child: grades.map(({ id, name }) => ({ attr_val_id: id, attr_val_name: name })) },
        {
          attr_name: '学科',
          child: oneToOneTeachers.map(({ id, subject }) => ({ attr_val_id: subjectId(id), attr_val_name: subject })),
        },
      ],
    }),
  )
  .get('/api/app/otoCourse', (c) => {
    const { teacher_name = '', start_time, end_time, level_id, attr_val_id } = c.req.query();
    // Grades and subjects arrive mixed in one list, and a teacher must meet all of them: "602,503"
    // finds teacher 2, who has that subject and that grade. An empty list excludes nobody.
    const wanted = attr_val_id ? attr_val_id.split(',').map(Number) : [];
    const found = oneToOneTeachers
      .filter(({ real_name }) => real_name.includes(teacher_name.trim()))
      .filter(({ level }) => !level_id || levels[Number(level_id) - 1] === level)
      .filter(({ id }) => wanted.every((value) => value === subjectId(id) || gradesOf(id).includes(value)))
      .filter(({ id }) => hasTime(id, readTime(start_time), readTime(end_time)));
    return page(
      found.map((teacher) => ({ ...teacher, is_collect: teacher.id === 2 && visitor(c)?.id === 1 ? 1 : 0 })),
      c,
    );
  })
  .post('/api/app/teacher/invite', async (c) => {
    const { teacher_id, week_day, is_next } = await c.req.json();
    if (!oneToOneTeachers.some(({ id }) => id === Number(teacher_id))) return fail(203, '该老师暂未开放约课');
    const today = dayAt(seconds());
    // Counted in whole days: back by today's weekday, then on to the wanted one. If weekdayOf
    // gives 2, week_day 5 with is_next 1 leads to today - 2 + 5 - 1 + 7, nine days from now.
    const day = today - slots.weekdayOf(today) + Number(week_day) - 1 + 7 * Number(is_next);
    const otoCourseList = slots.slotsOf(Number(teacher_id), day).map((slot) => ({
      oto_course_id: slot.id,
      start_play: slot.start,
      invite_status: stateOf(slot, visitor(c)?.id),
    }));
    return ok({ otoCourseList, weekDateList: [] });
  })
  .post('/api/app/oto/inviteConfirm', async (c) => {
    const slot = slotOf(Number((await c.req.json()).oto_course_id));
    if (!slot) return fail(203, '该时段已取消');
    // No user is passed, so a slot the asker has already booked is refused like anyone else's, and
    // so is one that has begun. This route books nothing itself.
    if (stateOf(slot) > 0) return fail(203, '该时段已被预约，请选择其他时间');
    return ok({ teacher_name: slot.teacher.real_name, section_price: slot.price / 100, chapter_interval_time: 60 });
  })
  .post('/api/app/oto/myInviteCourse/index', async (c) => {
    // What remains besides type is handed to page, since the paging fields come in the body here
    // and not in the query.
    const { type, ...asked } = await c.req.json();
    // An unknown type lists all lessons. Those to come start with the soonest, the others with the
    // latest.
    const own = lessonsBy(user(c).id)
      .filter(kinds[type] ?? (() => true))
      .sort((a, b) => (Number(type) === 1 ? a.start - b.start : b.start - a.start));
    return page(
      own.map((lesson) => recordOf(c, lesson)),
      c,
      asked,
    );
  })
  .get('/api/app/oto/cancelInvite/:id/:step', (c) => {
    const lesson = ownLesson(c, c.req.param('id'));
    if (!lesson || lesson.cancelled_at) return notFound();
    // Tested at both steps, so a lesson that starts while the student is still deciding can no
    // longer be cancelled.
    if (lesson.start <= seconds()) return fail(201, '课程已经开始，不能取消');
    // Step 1 merely returns the question to show; any other step pays back and cancels.
    if (c.req.param('step') === '1') return ok(`确定要取消${inWords(lesson.start)}的课程吗？`);
    payBack(lesson.user, lesson.id);
    slots.cancel(lesson.user, lesson.id);
    return ok();
  })
  .get('/api/app/oto/comment/info/:id', (c) => {
    const lesson = ownLesson(c, c.req.param('id'));
    if (!lesson) return notFound();
    return ok({ is_comment: ratingId(lesson), tag: labels.map((title, index) => ({ id: index + 1, title })) });
  })
  .post('/api/app/oto/comment/send', async (c) => {
    const { comment_id, oto_course_id, grade, content, tag_id } = await c.req.json();
    // The number of a rating is the number of its lesson, so either id finds it. An unrated lesson
    // has comment_id 0, which falls through to oto_course_id.
    const lesson = ownLesson(c, comment_id || oto_course_id);
    if (!lesson) return notFound();
    // With a comment_id the request reads the rating; without one it writes it.
    if (comment_id) return ok(lesson.rating);
    if (lesson.rating) return fail(201, '您已经评价过这节课');
    // Has to be set before the answer, as ratingId gives 0 for a lesson without a rating.
    lesson.rating = { grade, content, tag_id };
    publish('oto', lesson.teacher, user(c), grade, content);
    return ok({ id: ratingId(lesson) });
  })
  .post('/api/app/oto/communicate/index', async (c) => {
    const lesson = ownLesson(c, (await c.req.json()).oto_course_id);
    if (!lesson) return notFound();
    const { teacher_avatar, teacher_name } = teacherOf(lesson);
    // Builds new messages in a new array, so turning them round below leaves the order stored on
    // the lesson alone. File paths become full addresses based on the request's own.
    const messages = lesson.messages.map(({ file, ...message }) => ({
      ...message,
      teacher_name,
      file: file.map((names) =>
        Object.fromEntries(Object.entries(names).map(([path, name]) => [new URL(path, c.req.url).href, name])),
      ),
    }));
    // The newest day and message first.
    const days = [...new Set(messages.reverse().map(({ created_at }) => dayAt(created_at)))];
    // The reversal above worked on messages itself, so the filter keeps the newest first within a
    // day as well.
    const communicate = days.map((day) => messages.filter(({ created_at }) => dayAt(created_at) === day));
    return ok({ base_info: { teacher_avatar, teacher_name, course_time: inWords(lesson.start) }, communicate });
  })
  .post('/api/app/oto/communicate/send', async (c) => {
    const { oto_course_id, content, img_url } = await c.req.json();
    const lesson = ownLesson(c, oto_course_id);
    if (!lesson) return notFound();
    // The pictures come as JSON text inside the JSON body; an empty or absent value stands for
    // none.
    slots.say(lesson, content, JSON.parse(img_url || '[]'));
    return ok();
  })
  .delete('/api/app/oto/communicate/:id', (c) => {
    // Both the id and belong 0, which marks the student's own messages, must fit, so the teacher's
    // messages cannot be deleted here.
    const isIt = ({ id, belong }: Lesson['messages'][number]) => id === Number(c.req.param('id')) && belong === 0;
    const lesson = lessonsBy(user(c).id).find(({ messages }) => messages.some(isIt));
    if (!lesson) return fail(201, '只能删除自己的留言');
    lesson.messages = lesson.messages.filter((message) => !isIt(message));
    return ok();
  });
