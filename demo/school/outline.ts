import { isFace, isLive, CourseTypeEnum as Type } from '@common/enum/CourseType';
import { DAY, MINUTE, timeOf } from '../kit';
import { type Course, courseOf, playType, subjects } from './catalogue';
import { teacherOf } from './teachers';

/** A course of several kinds has a lesson of each. */
const KINDS = [
  Type.VIDEO_CLASS,
  Type.BIG_CLASS,
  Type.PICTURE_CLASS,
  Type.FACE_CLASS,
  Type.AUDIO_CLASS,
  Type.SMALL_CLASS,
];

/** Whether lessons take place at certain times. */
const isDated = (type: Type) => isLive(type) || isFace(type);

/** The first lesson of a live course was yesterday. */
const TODAY = 1;

const idAt = (course: { id: number }, index: number) => course.id * 1000 + index + 1;

export const todaysLesson = (course: { id: number }) => idAt(course, TODAY);

/** The lessons of a live course follow each other day by day; the first of each course is for everybody. */
function lesson(course: Course, periods_title: string, index: number) {
  const id = idAt(course, index);
  const start = course.start_play_date + (index - TODAY) * DAY;
  const end = start + 90 * MINUTE;
  const play_type = playType(start, end);
  const periods_type = course.course_type === Type.MULTIPLE_CLASS ? KINDS[index % KINDS.length] : course.course_type;
  const isTimed = isDated(periods_type);
  return {
    id,
    periods_id: id,
    course_id: course.id,
    course_basis_id: course.id,
    course_type: course.course_type,
    periods_type,
    periods_title,
    periods_length: 90,
    play_type,
    // A lesson with two teachers has a small room beside the hall.
    min_class: 1,
    min_play_type: play_type,
    live_status: play_type === 2 ? 1 : 0,
    /** In seconds; 0 for a lesson without hours of its own. */
    start: isTimed ? start : 0,
    end: isTimed ? end : 0,
    start_play: isTimed ? timeOf(start) : '',
    end_play: isTimed ? timeOf(end).slice(-5) : '',
    video_id: id,
    // One lesson of each course stays with the school.
    is_download: index === 1 ? 2 : 1,
    classify_name: teacherOf(subjects[course.subject].teacher).subject,
    is_try_see: index === 0 ? 1 : 0,
    teachers: course.teachers,
    datum:
      index === 0
        ? ['讲义.pdf', '课堂练习.docx', '板书.zip'].map((end, place) => ({
            datum_id: id * 10 + place,
            file_name: periods_title + end,
          }))
        : [],
    content: `<p>本节学习${periods_title}。</p>`,
  };
}

export function lessonsOf(course: Course) {
  const topics = subjects[course.subject].topics.split(' ');
  const titles = {
    none: [],
    list: topics,
    chapters: topics,
    many: Array.from({ length: 500 }, (_, index) => `第 ${index + 1} 题：${topics[index % topics.length]}`),
  }[course.lessons];
  return titles.map((title, index) => lesson(course, title, index));
}

/** How many lessons a course has, and when the first begins and the last ends. */
export function teachingPeriod(course: Course) {
  const total_periods = lessonsOf(course).length;
  if (!isDated(course.course_type)) return { total_periods, start_play_date: 0, end_play_date: 0 };
  const { start_play_date, end_play_date } = course;
  return {
    total_periods,
    start_play_date: start_play_date - TODAY * DAY,
    end_play_date: end_play_date + (total_periods - 1 - TODAY) * DAY,
  };
}

export type Lesson = ReturnType<typeof lesson>;

/** Chapters with their lessons, or the lessons alone. */
export function outline(course: Course) {
  const lessons = lessonsOf(course);
  if (course.lessons !== 'chapters') return lessons;
  return ['基础篇', '提高篇'].map((title, index) => ({
    id: course.id * 10 + index,
    title,
    child: lessons.slice(index * 3, index * 3 + 3),
  }));
}

/** Lessons are numbered within their course. */
export function lessonOf(id: unknown) {
  const course = courseOf(Math.floor(Number(id) / 1000));
  const found = course && lessonsOf(course).find((other) => other.id === Number(id));
  return found && { course, lesson: found };
}
