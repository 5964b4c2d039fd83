/*
 * Serves a student's own courses: lists by kind and type, one course with its outline, hiding,
 * pinning and commenting. Requests for one course first look up the student's enrolment, and
 * without it the answer is a refusal. The enrolment holds what belongs to the student, such as the
 * last lesson and the flags, while the course gives titles and lessons; courseRecord joins both
 * into the shape that list and detail share.
 */
import { CourseTypeEnum as Type } from '@common/enum/CourseType';
import { type Context, Hono } from 'hono';
import { dayOf, fail, now, ok, user } from '../kit';
import { type Course, courseOf } from './catalogue';
import { newCertificatesFor } from './certificates';
import { commentBy, publish } from './comments';
import { type Enrolment, enrolmentOf, enrolmentsOf, isOpen, isOver } from './enrolments';
import { lessonOf, lessonsOf, outline, teachingPeriod } from './outline';
import { reward } from './rewards';
import { courseGroupCode } from './studyGroups';

const typeNames: Record<number, string> = {
  [Type.OTO_CLASS]: '一对一',
  [Type.BIG_CLASS]: '大班课',
  [Type.SMALL_CLASS]: '小班课',
  [Type.PUBLIC_CLASS]: '公开课',
  [Type.VIDEO_CLASS]: '点播课',
  [Type.AUDIO_CLASS]: '音频课',
  [Type.PICTURE_CLASS]: '图文课',
  [Type.FACE_CLASS]: '面授课',
  [Type.SYSTEM_CLASS]: '系统课',
  [Type.VIP_CLASS]: '会员课',
  [Type.GROUP_CLASS]: '分组课',
  [Type.DOUBLE_TEACHER_CLASS]: '双师课',
  [Type.MULTIPLE_CLASS]: '综合课',
};

const isIn: Record<string, (own: Enrolment) => boolean> = {
  open: isOpen,
  // A course that is both hidden and over is found under expire, not here.
  hidden: (own) => !isOver(own) && own.isHidden === true,
  expire: isOver,
};

/**
 * now counts in milliseconds and dayOf takes seconds, hence the division.
 */
const isToday = (seconds: number) => dayOf(seconds) === dayOf(now() / 1000);

/** A course of a student's own. */
export function courseRecord(own: Enrolment, course: Course) {
  // The progress below takes the last three digits of a lesson's id as its place in the course:
  // with lesson 17003 as the last of 12 lessons, 3 / 12 gives 25 percent. Ids built in another way
  // would break it. Without a last lesson it is 0.
  const lessons = lessonsOf(course);
  const { start_play_date, end_play_date } = teachingPeriod(course);
  const comment = commentBy(own.user, 'course', own.course);
  return {
    course_id: course.id,
    title: course.title,
    course_type: course.course_type,
    status: course.status,
    is_go_to_study: course.is_go_to_study,
    start_play_date,
    end_play_date,
    section_num: lessons.length,
    progress_rate: own.lastLesson ? Math.round(((own.lastLesson % 1000) / lessons.length) * 100) : 0,
    now_course_num: lessons.filter(({ play_type, start }) => start && play_type === 2).length,
    today_course_num: lessons.filter(({ start }) => isToday(start)).length,
    is_buy_order: own.isRefunded ? 0 : 1,
    is_top: own.isTop ? '1' : '0',
    valid_status: isOver(own) ? 2 : 1,
    valid_end_time: own.until ? dayOf(own.until) : '长期有效',
    valid_end_timestamp: own.until,
    my_study_status: own.isHidden ? 2 : 1,
    is_comment: comment ? 1 : 0,
    comment_grade: comment?.grade ?? 0,
    comment_content: comment?.content ?? '',
  };
}

/** The student's courses of one kind, the pinned ones first. */
function listOf(c: Context) {
  // The kind comes from the query, the course type from the path. A missing or unknown kind, such
  // as 'abc', lists the open courses.
  const isWanted = isIn[c.req.query('type') ?? 'open'] ?? isIn.open;
  // The filter makes a new array, so sorting leaves the records' own order alone. Sorting is
  // stable: courses that are equally pinned keep the order they came in. An enrolment whose course
  // cannot be found is dropped.
  return enrolmentsOf(user(c).id)
    .filter(isWanted)
    .sort((a, b) => Number(b.isTop ?? false) - Number(a.isTop ?? false))
    .flatMap((own) => {
      const course = courseOf(own.course);
      return course ? [courseRecord(own, course)] : [];
    });
}

/**
 * Gives undefined both for a course that does not exist and for one that the student lacks, so
 * callers answer the two alike. The routes that hide and pin write to the enrolment returned here,
 * so it has to be the stored record and not a copy.
 */
function ownCourse(c: Context) {
  const course = courseOf(c.req.param('id'));
  const own = course && enrolmentOf(user(c), course);
  return own && { own, course };
}

const notOwned = () => fail(201, '您还没有这门课程');

function detail(own: Enrolment, course: Course) {
  const entries = outline(course);
  // The first entry speaks for all: if it has children, the outline goes out as chapters,
  // otherwise as periods. An empty outline counts as periods.
  const hasChapters = entries.length > 0 && 'child' in entries[0];
  return {
    course: courseRecord(own, course),
    [hasChapters ? 'chapter' : 'periods']: entries,
    lastStudyChapterId: own.lastLesson ?? 0,
    cert: newCertificatesFor(own.user, course.id),
  };
}

/** What students do with the courses that they have. */
export const study = new Hono()
  .get('/api/app/myStudy/:type', (c) => {
    const list = listOf(c);
    // The types are counted over the whole list, before the path's type narrows it, so the other
    // tabs keep their numbers. Without the comparison, numbers would sort as text, 10 before 2.
    const types = [...new Set(list.map(({ course_type }) => course_type))].sort((a, b) => a - b);
    const typeNum = types.map((type) => ({
      type,
      name: typeNames[type],
      num: list.filter(({ course_type }) => course_type === type).length,
    }));
    return ok({ typeNum, courseList: list.filter(({ course_type }) => course_type === Number(c.req.param('type'))) });
  })
  .get('/api/app/myStudy/course/:id', (c) => {
    const found = ownCourse(c);
    return found ? ok(detail(found.own, found.course)) : notOwned();
  })
  .delete('/api/app/myStudy/course/:id', (c) => {
    const found = ownCourse(c);
    if (!found) return notOwned();
    // Nothing is deleted: the flag turns over, so the same request sent again brings the course
    // back.
    found.own.isHidden = !found.own.isHidden;
    return ok();
  })
  .put('/api/app/myStudy/course/top/:id', (c) => {
    const found = ownCourse(c);
    if (!found) return notOwned();
    found.own.isTop = !found.own.isTop;
    return ok(true);
  })
  .get('/api/app/myStudy/courseQrcode/:id', (c) => {
    const course = courseOf(c.req.param('id'));
    const code_img = course && courseGroupCode(c, course);
    return ok(code_img ? { code_title: '学习群', code_img } : {});
  })
  .post('/api/app/myStudy/comment', async (c) => {
    const { grade, content, course_id } = await c.req.json();
    const own = enrolmentOf(user(c), { id: Number(course_id) });
    if (!own) return notOwned();
    // This has to come before publish, whose comment would otherwise be found as an earlier one.
    // The reward is filed under student and course, as in '1/17' for user 1 and course 17.
    if (commentBy(own.user, 'course', own.course)) return fail(201, '您已经评价过这门课程');
    publish('course', own.course, user(c), grade, content);
    reward(own.user, 'comment', `${own.user}/${own.course}`);
    return ok({ id: own.course });
  })
  .get('/api/app/chapterInfo/:id', (c) => {
    const found = lessonOf(c.req.param('id'));
    return found ? ok({ course_content: found.lesson.content }) : fail(201, '没有找到这节课');
  });
