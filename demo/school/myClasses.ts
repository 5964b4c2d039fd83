/*
 * Answers for the classes of the student who asks: the list, the details, announcements, course
 * ware, meetings, courses, calendar and requests for leave. Every route except the list first goes
 * through ownClass, which yields the membership and the class together, and replies with notIn
 * when either is absent. Nothing is stored here; the rows are assembled from the other modules on
 * each request, and a request for leave is handed on to askLeave.
 */
import { type Context, Hono } from 'hono';
import { fail, HOUR, ok, page, seconds, user } from '../kit';
import {
  categories,
  classOf,
  coursesOf,
  type Group,
  grades,
  headTeacher,
  membershipOf,
  membershipsOf,
  nameOf,
} from './classes';
import { enrolmentsOf } from './enrolments';
import { askLeave, leaveFrom } from './leaves';
import { meetingsOf } from './meetings';
import { type Lesson, lessonsOf } from './outline';
import { pictures } from './pictures';
import { dayAt, inWords, startOfDay } from './slots';
import { courseRecord } from './study';
import { groupCode } from './studyGroups';
import { daysWith, lessonsOn, timedLessons } from './timetable';

/**
 * Meetings still to come go first, since the route dates the entries by their position. Only class
 * 1 has meetings, so other classes start with the notice about the test.
 */
const announcementsOf = (found: Group) => [
  ...meetingsOf(found)
    .filter(({ live_status }) => live_status === 1)
    .map(({ meeting_name, start_time }) => [
      `${inWords(start_time)} ${meeting_name}，请提前五分钟进入教室`,
      '请大家准备好本周的错题本，我们会一起讲评作业。',
    ]),
  ['第一阶段测评已经开始', '测评在周日 22:00 截止，成绩会计入结业评定。'],
  ['入班须知', '请把群昵称改为"姓名+城市"，有问题随时联系班主任。'],
];

const wares = (c: Context) => {
  // The links need a full address, so they are built on the host that the request came to.
  const { origin } = new URL(c.req.url);
  // Documents and the picture share type 1; the video alone is given 3.
  const file = (ware_name: string, ware_url: string, ware_type = 1) => ({ ware_name, ware_url, ware_type });
  return [
    file('第一讲讲义.pdf', `${origin}/demo/handout.pdf`),
    file('学习方法分享.mp4', `${origin}/demo/lesson.mp4`, 3),
    file('班级课表.svg', `${origin}${pictures.classes.timetable}`),
    file('课后练习.docx', ''),
  ].map((ware, index) => ({ id: index + 1, ...ware }));
};

/** What a meeting list is asked for: all, live, to come, over. */
const meetingStates: Record<string, (live: number) => boolean> = {
  // The numbers in the address differ from live_status: 3 asks for meetings to come, whose status
  // is 1, and 4 for those that are over, whose status is 3.
  1: () => true,
  2: (live) => live === 2,
  3: (live) => live === 1,
  4: (live) => live === 3,
};

/** A class of the user's own; others are told so. */
function ownClass(c: Context, id: unknown) {
  const member = membershipOf(user(c), id);
  const found = classOf(id);
  // A membership whose class cannot be found counts as none, so callers may use both parts without
  // checking them again.
  return member && found && { member, found };
}

/**
 * A function rather than a constant, because the body of a response can be sent only once.
 */
const notIn = () => fail(201, '您还没有加入这个班级');

/** The classes that a student belongs to, and what happens in them. */
export const myClasses = new Hono()
  .get('/api/app/myClassList', (c) => {
    // 1 asks for running classes and 2 for those that are over. A missing value, 0 or text that is
    // no number becomes 3, which means both.
    const wanted = Number(c.req.query('is_processing')) || 3;
    const rows = membershipsOf(user(c).id).flatMap(({ class: id, until }) => {
      const found = classOf(id);
      if (!found) return [];
      const { name: class_name, cover_image, course_num: courseNum, isOver } = found;
      // A membership without an end date has no until and gets type 1; with one it gets type 2 and
      // the date.
      const valid = { valid_type: until ? 2 : 1, valid_time: until };
      return [{ class_id: id, class_name, cover_image, courseNum, is_processing: isOver ? 2 : 1, ...valid, rate: 0 }];
    });
    return page(
      rows.filter(({ is_processing }) => wanted === 3 || is_processing === wanted),
      c,
    );
  })
  .get('/api/app/user/class/:id', (c) => {
    const own = ownClass(c, c.req.param('id'));
    if (!own) return notIn();
    const { found, member } = own;
    return ok({
      id: found.id,
      class_name: found.name,
      cover_image: found.cover_image,
      head_teacher_name: headTeacher.real_name,
      course_num: found.course_num,
      course_classify_name: nameOf(categories, found.category),
      grade_name: nameOf(grades, found.grade),
      join_time: member.joined_at,
      valid_type: member.until ? 2 : 1,
      valid_end_time: member.until,
      schedule_image: found.id === 1 ? pictures.classes.timetable : '',
      qrcode_url: found.isOver ? '' : groupCode(c),
      group_id: found.id,
      is_go_to_study: found.is_go_to_study,
      status: found.status,
      progress_rate: 0,
    });
  })
  .get('/api/app/announcement/list', (c) => {
    const own = ownClass(c, c.req.query('class_id'));
    if (!own) return notIn();
    // A class that is over has no announcements, and the course ware below follows the same rule.
    const list = own.found.isOver ? [] : announcementsOf(own.found);
    // The dates go back 3, 73 and 143 hours from now and are cut to the start of the day, so the
    // list is always newest first and never looks old.
    return page(
      list.map(([title, text], index) => ({
        title,
        content: `<p>${text}</p>`,
        created_at: startOfDay(dayAt(seconds() - (index * 70 + 3) * HOUR)),
      })),
      c,
    );
  })
  .get('/api/app/user/classCourseWare/:id', (c) => {
    const own = ownClass(c, c.req.param('id'));
    return own ? ok({ courseWare: own.found.isOver ? [] : wares(c) }) : notIn();
  })
  .get('/api/app/user/classMeeting/:id/:state', (c) => {
    const own = ownClass(c, c.req.param('id'));
    if (!own) return notIn();
    // A state that the table does not know shows all meetings.
    const isWanted = meetingStates[c.req.param('state')] ?? meetingStates[1];
    return ok(meetingsOf(own.found).filter(({ live_status }) => isWanted(live_status)));
  })
  .get('/api/app/user/classCourse/:id', (c) => {
    const own = ownClass(c, c.req.param('id'));
    if (!own) return notIn();
    const uid = user(c).id;
    const rows = coursesOf(own.found).flatMap((course) => {
      // A course of the class in which the student is not enrolled is left out, since the progress
      // comes from the enrolment.
      const enrolment = enrolmentsOf(uid).find((other) => other.course === course.id);
      if (!enrolment) return [];
      // The id leaves the record under its old name and returns as course_basis_id. In the lessons
      // below, the fields about leave are spread last and win over equal names.
      const { course_id: course_basis_id, ...record } = courseRecord(enrolment, course);
      return [
        {
          ...record,
          course_basis_id,
          course_title: course.title,
          periods: lessonsOf(course).map((lesson) => ({
            ...lesson,
            period_id: lesson.id,
            ...leaveFrom(uid, own.found, lesson),
          })),
          lastStudyChapterId: enrolment.lastLesson ?? 0,
          cert: [],
        },
      ];
    });
    return ok(rows);
  })
  .get('/api/app/user/classCalendar/:id', (c) => {
    const own = ownClass(c, c.req.param('id'));
    return own ? ok(daysWith(coursesOf(own.found).flatMap((course) => timedLessons(course)))) : notIn();
  })
  .get('/api/app/user/classCalendar/:id/:seconds', (c) => {
    const own = ownClass(c, c.req.param('id'));
    if (!own) return notIn();
    // The lessons of a single day are made with the student's leave, which the calendar above does
    // without.
    const leave = (lesson: Lesson) => leaveFrom(user(c).id, own.found, lesson);
    const lessons = coursesOf(own.found).flatMap((course) => timedLessons(course, leave));
    return ok(lessonsOn(lessons, c.req.param('seconds')));
  })
  .post('/api/app/leave', async (c) => {
    const { class_id, course_periods_id } = await c.req.json();
    const own = ownClass(c, class_id);
    if (!own) return notIn();
    // askLeave returns the reason for a refusal, which is shown as it is; an empty result means
    // that the request went through.
    const problem = askLeave(user(c).id, own.found, Number(course_periods_id));
    return problem ? fail(201, problem) : ok();
  });
