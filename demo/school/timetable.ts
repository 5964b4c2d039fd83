/*
 * Gathers all that has an hour in a student's calendar: class meetings, arranged lessons, booked
 * one-to-one lessons and the timed lessons of courses. Each source is brought to entries with a
 * start in seconds, so that one list can be searched by day. The schedule route reduces that list
 * to days, and the live route picks the entries of a single day. The list itself is unsorted;
 * lessonsOn puts a day in order.
 */
import { CourseTypeEnum } from '@common/enum/CourseType';
import { type Context, Hono } from 'hono';
import { dayOf, now, ok, user } from '../kit';
import { arrangedInCalendar } from './arranged';
import { type Course, courseOf, playType } from './catalogue';
import { classOf, membershipsOf } from './classes';
import { enrolmentsOf } from './enrolments';
import { leaveOf } from './leaves';
import { meetingsOf } from './meetings';
import { type Lesson, lessonsOf } from './outline';
import { LENGTH, lessonsBy } from './slots';
import { teachers } from './teachers';

/**
 * All that the day functions need of an entry, so entries of different sources can pass through
 * them together.
 */
interface Timed {
  /** In seconds. */
  start_play: number;
}

/** The lessons of a course that have hours of their own, as calendars show them, with what is known of leave. */
export const timedLessons = (course: Course, leave: (lesson: Lesson) => object = () => ({})) =>
  lessonsOf(course)
    .filter(({ start }) => start > 0)
    .map((lesson) => ({
      id: lesson.id,
      course_type: lesson.course_type,
      periods_type: lesson.periods_type,
      // Calendars count the states from 0.
      live_status: lesson.play_type - 1,
      min_live_status: lesson.play_type - 1,
      start_play: lesson.start,
      end_play: lesson.end,
      title: lesson.periods_title,
      course_title: course.title,
      oto_desc: course.title,
      teacher_name: course.teachers[0]?.teacher_name,
      course_chapter_id: lesson.id,
      course_basis_id: course.id,
      periods_id: lesson.id,
      periods_title: lesson.periods_title,
      status: course.status,
      is_go_to_study: course.is_go_to_study,
      ...leave(lesson),
    }));

/**
 * Each day comes once, in the order in which the lessons first touch it, which need not be the
 * order of the calendar.
 */
export const daysWith = (lessons: Timed[]) => [...new Set(lessons.map(({ start_play }) => dayOf(start_play)))];

/** The lessons of the day that a moment belongs to. */
export const lessonsOn = <Lesson extends Timed>(lessons: Lesson[], seconds: string) =>
  lessons
    .filter(({ start_play }) => dayOf(start_play) === dayOf(Number(seconds)))
    .sort((a, b) => a.start_play - b.start_play);

/** Meetings belong to no course. Calendars count their states from 0, too, and know one more: over, and recorded. */
const timedMeetings = (uid: number) =>
  membershipsOf(uid)
    .flatMap((member) => classOf(member.class) ?? [])
    .flatMap(meetingsOf)
    .map(({ id, meeting_name, live_status, qvn_encode_status, start_time, end_time, teacher_name }) => ({
      id,
      course_type: CourseTypeEnum.ALL,
      meeting_name,
      live_status: qvn_encode_status ? 3 : live_status - 1,
      start_play: start_time,
      end_play: end_time,
      class_teacher_name: teacher_name,
    }));

/** The one-to-one lessons that a student has booked. */
const bookedLessons = (uid: number) =>
  lessonsBy(uid)
    .filter(({ cancelled_at }) => !cancelled_at)
    .map(({ id, teacher, start }) => {
      // Teachers are numbered from 1 and the array from 0: teacher 3 is at place 2.
      const { real_name, subject } = teachers[teacher - 1];
      return {
        id,
        course_basis_id: id,
        course_type: CourseTypeEnum.OTO_CLASS,
        live_status: playType(start, start + LENGTH) - 1,
        start_play: start,
        end_play: start + LENGTH,
        title: '一对一约课',
        oto_desc: subject,
        teacher_name: real_name,
      };
    });

export function lessonsFor(c: Context) {
  const { id: uid } = user(c);
  // Refunded and expired enrolments stay in the calendar and are only marked, by is_buy_order 0
  // and valid_status 2. An enrolment whose course cannot be found adds nothing.
  const ofCourses = enrolmentsOf(uid).flatMap(({ course: id, until, isRefunded }) => {
    const course = courseOf(id);
    // until is in seconds and now in milliseconds. An until of 0 sets no end, so it must not be
    // compared with the clock, which would make it long over.
    const valid_status = until > 0 && until * 1000 < now() ? 2 : 1;
    const own = { is_buy_order: isRefunded ? 0 : 1, valid_status };
    return course ? timedLessons(course, (lesson) => ({ ...own, ...leaveOf(uid, lesson) })) : [];
  });
  // What leaveOf gives is spread last in an entry, so it wins over fields of the same name.
  return [...timedMeetings(uid), ...arrangedInCalendar(c), ...bookedLessons(uid), ...ofCourses];
}

/** The days of a student. */
export const timetable = new Hono()
  .get('/api/app/study/schedule', (c) => {
    // The text is matched with the beginning of each day, so it must be written as dayOf writes
    // days. Without a date, all days are sent.
    const month = c.req.query('date') ?? '';
    return ok(daysWith(lessonsFor(c)).filter((day) => day.startsWith(month)));
  })
  .get('/api/app/study/live/:seconds', (c) => ok(lessonsOn(lessonsFor(c), c.req.param('seconds'))));
