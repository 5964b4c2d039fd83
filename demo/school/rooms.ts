import { CourseTypeEnum as Type } from '@common/enum/CourseType';
import { RoomTypeEnum } from '@common/enum/PlayEnums';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { extra, fail, now, ok, seed, user, visitor } from '../kit';
import { arrangedOf, statusOf } from './arranged';
import { type Course, courseOf } from './catalogue';
import { enrolmentOf, owns } from './enrolments';
import { type Lesson, lessonOf, lessonsOf } from './outline';
import { pictures } from './pictures';
import { inWords, isOver, lessonsBy } from './slots';

/** Where each user stopped watching, in seconds. */
const watched = seed(() => ({ times: {} as Record<string, number> }));

const RECORDED = [Type.VIDEO_CLASS, Type.AUDIO_CLASS, Type.SYSTEM_CLASS, Type.VIP_CLASS];

type Opened = Pick<Lesson, 'id' | 'periods_type' | 'live_status'>;

function roomFor(c: Context, course: { id: number }, { id: lesson, periods_type, live_status }: Opened) {
  const { id, nickname, avatar } = user(c);
  return {
    course_periods_id: lesson,
    course_chapter_id: lesson,
    video_id: lesson,
    student_code: id,
    type: RECORDED.includes(periods_type) ? 2 : 1,
    sub_type: live_status === 1 ? 'zhibo' : 'huifang',
    room_id: 7000 + course.id,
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

/** A lesson of no course; what is not known to be one is a class meeting. */
function roomOfArranged(c: Context, id: number) {
  const lesson = arrangedOf(c, id);
  const live_status = lesson && statusOf(lesson) > 2 ? 0 : 1;
  const course_type = Type.BIG_CLASS;
  const start = lesson?.start ?? 0;
  return { course: { id: 0, course_type }, lesson: { id: Number(id), periods_type: course_type, live_status, start } };
}

const isTooEarly = ({ start }: { start: number }) => start - 900 > now() / 1000;
const tooEarly = () => fail(201, '开课前 15 分钟可以进入教室');

const webRoom = (c: Context, course?: Pick<Course, 'title'>) =>
  new URL(`/demo/room?title=${encodeURIComponent(course?.title ?? '班会')}`, c.req.url).href;

/** What opens a lesson: rooms for phones, their web pages for browsers, and one film for every recording. */
export const rooms = new Hono()
  .post('/api/app/appStudentRoomCode', async (c) => {
    const { chapter_id, periods_id, type } = await c.req.json();
    const found = type >= RoomTypeEnum.CLASS ? roomOfArranged(c, chapter_id) : lessonOf(chapter_id || periods_id);
    if (!found) return fail(201, '没有找到这节课');
    const { course, lesson } = found;
    if (isTooEarly(lesson)) return tooEarly();
    const room = roomFor(c, course, lesson);
    return ok({
      token_info: [room],
      room_info: [room],
      user_info: { user_name: room.user_name, user_number: room.user_number },
      double_speed_play: 1,
      enable_live_sell: course.course_type === Type.PUBLIC_CLASS ? 1 : 0,
      course_id: course.id,
      course_type: course.course_type,
      live_type: 1,
    });
  })
  .get('/api/app/oto/getLiveRoomCode/:id/:forPhone', (c) => {
    const id = Number(c.req.param('id'));
    const course = courseOf(id);
    const booked = lessonsBy(visitor(c)?.id).find((lesson) => lesson.id === id);
    if (booked && isTooEarly(booked)) return tooEarly();
    const lesson = booked
      ? { id, periods_type: Type.OTO_CLASS, live_status: isOver(booked) ? 0 : 1 }
      : course && (lessonsOf(course).find(({ live_status }) => live_status === 1) ?? lessonsOf(course)[0]);
    if (!lesson) return fail(201, '没有找到这节课');
    if (c.req.param('forPhone') === '1') return ok(roomFor(c, { id }, lesson));
    return ok({ web_url: webRoom(c, booked ? { title: `一对一 ${inWords(booked.start)}` } : course) });
  })
  .get('/api/app/getPcRoomCode/:course/:chapter', (c) => {
    user(c);
    return ok(extra({ web_url: webRoom(c, courseOf(c.req.param('course').replace('course_id=', ''))) }));
  })
  .get('/api/app/getPlayToken/:chapter/:course', (c) => {
    const found = lessonOf(c.req.param('chapter').replace('chapter_id=', ''));
    if (!found) return fail(201, '没有找到这节课');
    const { course, lesson } = found;
    const room = roomFor(c, course, lesson);
    if (!course.is_free && !lesson.is_try_see && !owns(user(c), course)) return fail(201, '没有播放权限');
    return ok({ ...room, ...extra({ video_url: new URL('/demo/lesson.mp4', c.req.url).href }) });
  })
  .get('/api/app/video/time/:lesson', (c) => ok(watched.times[`${user(c).id}:${c.req.param('lesson')}`] ?? ''))
  .post('/api/app/remember/video/time', async (c) => {
    const { chapter_id, time } = await c.req.json();
    watched.times[`${user(c).id}:${chapter_id}`] = time;
    const { course, lesson } = lessonOf(chapter_id) ?? {};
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
