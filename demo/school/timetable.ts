import { CourseTypeEnum } from '@common/enum/CourseType';
import { type Context, Hono } from 'hono';
import { dayOf, now, ok, user } from '../kit';
import { arrangedInCalendar } from './arranged';
import { type Course, courseOf } from './catalogue';
import { membershipsOf } from './classes';
import { enrolmentsOf } from './enrolments';
import { meetings } from './meetings';
import { lessonsOf } from './outline';

const LENGTH = 90 * 60;

interface Timed {
  /** In seconds. */
  start_play: number;
}

/** The lessons of a course that have hours of their own, as calendars show them. */
export const timedLessons = (course: Course) =>
  lessonsOf(course)
    .filter(({ start }) => start > 0)
    .map(({ id, start, play_type, course_type, periods_type, periods_title }) => ({
      id,
      course_type,
      periods_type,
      // Calendars count the states from 0.
      live_status: play_type - 1,
      min_live_status: play_type - 1,
      start_play: start,
      end_play: start + LENGTH,
      title: periods_title,
      course_title: course.title,
      oto_desc: course.title,
      teacher_name: course.teachers[0]?.teacher_name,
      course_chapter_id: id,
      course_basis_id: course.id,
      periods_id: id,
      periods_title,
      status: course.status,
      is_go_to_study: course.is_go_to_study,
    }));

export const daysWith = (lessons: Timed[]) => [...new Set(lessons.map(({ start_play }) => dayOf(start_play)))];

/** The lessons of the day that a moment belongs to. */
export const lessonsOn = <Lesson extends Timed>(lessons: Lesson[], seconds: string) =>
  lessons
    .filter(({ start_play }) => dayOf(start_play) === dayOf(Number(seconds)))
    .sort((a, b) => a.start_play - b.start_play);

/** A lesson of no course. */
const timedMeetings = () =>
  meetings().map(({ id, meeting_name, live_status, start_time, end_time, teacher_name }) => ({
    id,
    course_type: CourseTypeEnum.ALL,
    meeting_name,
    live_status: live_status - 1,
    start_play: start_time,
    end_play: end_time,
    class_teacher_name: teacher_name,
  }));

export const lessonsFor = (c: Context) => [
  ...(membershipsOf(user(c).id).length > 0 ? timedMeetings() : []),
  ...arrangedInCalendar(c),
  ...enrolmentsOf(user(c).id).flatMap(({ course: id, until, isRefunded }) => {
    const course = courseOf(id);
    const valid_status = until > 0 && until * 1000 < now() ? 2 : 1;
    const own = { is_buy_order: isRefunded ? 0 : 1, valid_status };
    return course ? timedLessons(course).map((lesson) => ({ ...lesson, ...own })) : [];
  }),
];

/** The days of a student. */
export const timetable = new Hono()
  .get('/api/app/study/schedule', (c) => {
    const month = c.req.query('date') ?? '';
    return ok(daysWith(lessonsFor(c)).filter((day) => day.startsWith(month)));
  })
  .get('/api/app/study/live/:seconds', (c) => ok(lessonsOn(lessonsFor(c), c.req.param('seconds'))));
