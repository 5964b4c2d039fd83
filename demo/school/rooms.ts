/*
 * Turns a request for a lesson into what is needed to play it. Three routes work in two steps:
 * find or findOneToOne yields an Opened or a text that says why not, and enter answers with that
 * text as a failure or hands the lesson to the route's own callback. From the same Opened, roomFor
 * builds the data for phones and webRoom an address for browsers. The play token route looks up
 * its lesson itself and does not pass through enter, so neither the opening time nor points play a
 * part there. The two routes for watching times share `watched`, keyed by user and lesson.
 */
import { CourseTypeEnum as Type } from '@common/enum/CourseType';
import { RoomTypeEnum } from '@common/enum/PlayEnums';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { extra, fail, now, ok, seed, user, visitor } from '../kit';
import { arrangedOf, LENGTH, statusOf, teacherFor } from './arranged';
import { type Course, courseOf } from './catalogue';
import { canStudy, enrolmentOf } from './enrolments';
import { meetingOf } from './meetings';
import { type Lesson, lessonOf, lessonsOf, todaysLesson } from './outline';
import { pictures } from './pictures';
import { reward } from './rewards';
import { LENGTH as HOUR, inWords, lessonsBy } from './slots';

/** Where each user stopped watching, in seconds. */
const watched = seed(() => ({ times: {} as Record<string, number> }));

/**
 * Lessons of these types get room type 2 in roomFor, all others type 1.
 */
const RECORDED = [Type.VIDEO_CLASS, Type.AUDIO_CLASS, Type.SYSTEM_CLASS, Type.VIP_CLASS];

/** What a room is for. Times are in seconds, 0 for what can be watched at any time. */
interface Opened {
  id: number;
  title: string;
  type: Type;
  start: number;
  end: number;
  /**
   * Set only by ofCourse. Without it, as for class meetings, arranged lessons and booked
   * one-to-one lessons, no points are given and the course number falls back to 0.
   */
  course?: Course;
}

interface Asked {
  chapter_id?: unknown;
  periods_id?: unknown;
  /** A `RoomTypeEnum`: what the number of a lesson means depends on it. */
  type?: unknown;
  arrange_id?: unknown;
  meeting_id?: unknown;
}

const NOT_BOUGHT = '没有播放权限';

/**
 * Any one of the three is enough: a free course, a lesson open for trial, or the right to study
 * the course. The user is looked up only when the first two fail.
 */
const mayWatch = (c: Context, { course, lesson }: { course: Course; lesson: Lesson }) =>
  course.is_free || lesson.is_try_see || canStudy(user(c).id, course.id);

const ofCourse = ({ course, lesson }: { course: Course; lesson: Lesson }): Opened => ({
  id: lesson.id,
  title: `${course.title} ${lesson.periods_title}`,
  type: lesson.periods_type,
  start: lesson.start,
  end: lesson.end,
  course,
});

/** The lesson that a request names, or why it cannot be entered. */
function find(c: Context, { type, arrange_id, meeting_id, ...asked }: Asked): Opened | string {
  // The type may come as text from a query or as a number from JSON, hence Number. A request
  // without one gives NaN, fails both comparisons and is looked up as a lesson of a course.
  if (Number(type) === RoomTypeEnum.CLASSMEETING) {
    const meeting = meetingOf(meeting_id);
    if (!meeting) return '没有找到这次班会';
    // A meeting with status 3 can be entered only once its recording is encoded.
    if (meeting.live_status === 3 && !meeting.qvn_encode_status) return '这次班会没有回放';
    const { id, meeting_name: title, start_time: start, end_time: end } = meeting;
    return { id, title, type: Type.BIG_CLASS, start, end };
  }
  if (Number(type) >= RoomTypeEnum.CLASS) {
    // The number in arrange_id wins; chapter_id is used when it is absent, empty or 0.
    const lesson = arrangedOf(c, arrange_id || asked.chapter_id);
    if (!lesson) return '没有找到这节课';
    // Status 4 covers two cases: left_at is set when the student asked for leave, otherwise the
    // lesson itself was cancelled.
    if (statusOf(lesson) === 4) return lesson.left_at ? '您已请假，不能进入教室' : '这节课已取消';
    const { id, start } = lesson;
    return { id, title: `${teacherFor(lesson).real_name}老师的课`, type: Type.BIG_CLASS, start, end: start + LENGTH };
  }
  const found = lessonOf(asked.chapter_id || asked.periods_id);
  if (!found) return '没有找到这节课';
  return mayWatch(c, found) ? ofCourse(found) : NOT_BOUGHT;
}

/** A one-to-one lesson goes by its number, or by its course: then the one that runs, or the last one. */
function findOneToOne(c: Context, id: number): Opened | string {
  // Own bookings come before courses, so a booked lesson wins over a course with the same number.
  // A visitor who is not signed in has none, since no lesson has an undefined user.
  const booked = lessonsBy(visitor(c)?.id).find((lesson) => lesson.id === id);
  if (booked) {
    const { start } = booked;
    return { id, title: `一对一 ${inWords(start)}`, type: Type.OTO_CLASS, start, end: start + HOUR };
  }
  const course = courseOf(id);
  // Relies on lessonsOf giving lessons in order of their start: the last one that has begun is the
  // one that runs or ran last. With starts at 10:00, 12:00 and 14:00, a request at 12:30 gets the
  // second.
  const lesson = course && lessonsOf(course).findLast(({ start }) => start <= now() / 1000);
  if (!lesson) return '没有找到这节课';
  return mayWatch(c, { course, lesson }) ? ofCourse({ course, lesson }) : NOT_BOUGHT;
}

/** Opens what was found, unless it is too early. Whoever comes to a course's lesson while it is live earns points. */
function enter(c: Context, found: Opened | string, open: (lesson: Opened) => Response) {
  if (typeof found === 'string') return fail(201, found);
  // HOUR counts seconds, so a quarter of it is 900: a lesson at 19:00 opens at 18:45. A start of 0
  // is never too early.
  if (found.start - HOUR / 4 > now() / 1000) return fail(201, '开课前 15 分钟可以进入教室');
  const uid = visitor(c)?.id;
  // The key holds user and lesson, such as live_integral/5/12, so coming back to the same lesson
  // earns nothing more. Recordings have an end of 0 and never pass the time check.
  if (uid && found.course && now() / 1000 < found.end) reward(uid, 'live_integral', `${uid}/${found.id}`);
  return open(found);
}

/**
 * The lesson's number fills three fields, while room_id depends on the course alone: course 12
 * gives 7012 for each of its lessons, and lessons without a course share 7000. The sub_type
 * changes from live to playback at the lesson's end, so an end of 0 means playback from the start.
 */
function roomFor(c: Context, { id: lesson, type, end, course }: Opened) {
  const { id, nickname, avatar } = user(c);
  return {
    course_periods_id: lesson,
    course_chapter_id: lesson,
    video_id: lesson,
    student_code: id,
    type: RECORDED.includes(type) ? 2 : 1,
    sub_type: now() / 1000 < end ? 'zhibo' : 'huifang',
    room_id: 7000 + (course?.id ?? 0),
    token: `room-${lesson}-${id}`,
    user_number: id,
    user_name: nickname,
    user_role: 0,
    user_avatar: avatar,
    sign: 'demo',
    group_id: 0,
    class_type: 0,
  };
}

/**
 * The title is encoded so that a space or an & in it stays inside the one parameter.
 */
const webRoom = (c: Context, { title }: Opened) =>
  new URL(`/demo/room?title=${encodeURIComponent(title)}`, c.req.url).href;

/** What opens a lesson: rooms for phones, their web pages for browsers, and one film for every recording. */
export const rooms = new Hono()
  .post('/api/app/appStudentRoomCode', async (c) =>
    enter(c, find(c, await c.req.json()), (lesson) => {
      const room = roomFor(c, lesson);
      // A lesson without a course is reported as course 0 of the type BIG_CLASS.
      const { id = 0, course_type = Type.BIG_CLASS } = lesson.course ?? {};
      return ok({
        token_info: [room],
        room_info: [room],
        user_info: { user_name: room.user_name, user_number: room.user_number },
        double_speed_play: 1,
        enable_live_sell: course_type === Type.PUBLIC_CLASS ? 1 : 0,
        course_id: id,
        course_type,
        live_type: 1,
      });
    }),
  )
  .get('/api/app/oto/getLiveRoomCode/:id/:forPhone', (c) =>
    enter(c, findOneToOne(c, Number(c.req.param('id'))), (lesson) =>
      ok(c.req.param('forPhone') === '1' ? roomFor(c, lesson) : { web_url: webRoom(c, lesson) }),
    ),
  )
  .get('/api/app/getPcRoomCode/:course/:chapter', (c) => {
    user(c);
    // Both parts of the path look like name=number: course=12 gives 12. A part without "=" becomes
    // NaN, which for the chapter has the same effect as 0: today's lesson of the course is taken.
    // The query is spread last, so a chapter_id there replaces the one from the path.
    const [course, chapter] = ['course', 'chapter'].map((name) => Number(c.req.param(name)?.split('=')[1]));
    // Open classes go by their course alone.
    const lesson = { chapter_id: chapter || todaysLesson({ id: course }), ...c.req.query() };
    return enter(c, find(c, lesson), (found) => ok(extra({ web_url: webRoom(c, found) })));
  })
  .get('/api/app/getPlayToken/:chapter/:course', (c) => {
    // Takes the number with or without its prefix: chapter_id=34 and 34 name the same lesson.
    const found = lessonOf(c.req.param('chapter').replace('chapter_id=', ''));
    if (!found) return fail(201, '没有找到这节课');
    if (!mayWatch(c, found)) return fail(201, NOT_BOUGHT);
    return ok({ ...roomFor(c, ofCourse(found)), ...extra({ video_url: new URL('/demo/lesson.mp4', c.req.url).href }) });
  })
  .get('/api/app/video/time/:lesson', (c) => ok(watched.times[`${user(c).id}:${c.req.param('lesson')}`] ?? ''))
  .post('/api/app/remember/video/time', async (c) => {
    const { chapter_id, time } = await c.req.json();
    watched.times[`${user(c).id}:${chapter_id}`] = time;
    // The time is kept even when no lesson has this number; then there is no course, and no
    // enrolment is touched.
    const { course, lesson } = lessonOf(chapter_id) ?? {};
    // Only an enrolled user has a record to note the last lesson in. Whoever watches a free or
    // trial lesson without one keeps just the time.
    const own = course && enrolmentOf(user(c), course);
    if (own) own.lastLesson = lesson?.id;
    return ok();
  })
  .post('/api/app/course/playBack', () => ok())
  .get('/demo/room', serveStatic({ path: 'demo/room.html' }))
  // A still of it, as the school's store of videos makes them.
  .get('/demo/lesson.mp4', (c, next) =>
    c.req.query('x-oss-process') ? Promise.resolve(c.redirect(pictures.courses.coding)) : next(),
  )
  .get('/demo/lesson.mp4', serveStatic({ path: 'demo/lesson.mp4' }));
