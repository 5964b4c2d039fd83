/*
 * Puts together what a student is told, without storing a single message. Each kind has a function
 * that derives its messages from enrolments, leaves, orders, lessons or answers whenever they are
 * asked for, and messagesFor holds back those whose time has not come and sorts the rest. What is
 * stored is the moment up to which a student has read a kind; the unread count compares created_at
 * with it. The routes show the kinds with their newest message, mark them as read, and list one
 * kind.
 */
import { Hono } from 'hono';
import { HOUR, ok, page, seconds, seed, user, visitor } from '../kit';
import { LENGTH, lessonsOfStudent, subjectOf } from './arranged';
import { courseOf } from './catalogue';
import { classOf, membershipsOf } from './classes';
import { answersTo } from './community';
import { enrolmentsOf } from './enrolments';
import { answeredLeaves } from './leaves';
import { meetingsOf } from './meetings';
import { purchasesOf } from './orders';
import { lessonOf, lessonsOf } from './outline';
import { markedFor } from './practice/exams';
import { inWords, lessonsBy, teacherOf } from './slots';

interface Message {
  /** In seconds; it is there from then on. */
  created_at: number;
  content: string;
  /** Without one it is only to be read. */
  template_id?: string;
  /**
   * Messages about a lesson to come carry the id of the enrolled course here, those of the oto
   * kind the id of the booked lesson.
   */
  course_id?: number;
  teacher_id?: number;
  order_id?: number;
  message_link_title?: string;
  /**
   * As used below, 1 goes with a course, 2 with goods, 3 with a news article, 4 with the address
   * of a page and 5 with the library, which needs no target.
   */
  message_link_type?: number;
  message_link_content?: string;
}

/**
 * Fixed news is dated back from this one moment, so it grows older as time passes instead of
 * keeping its distance from now.
 */
const records = seed(() => ({
  from: seconds(),
  /** Until when each student has read the messages of a kind. */
  read: {} as Record<string, number>,
}));

const link = (message_link_title: string, message_link_type: number, target: number | string = '') => ({
  message_link_title,
  message_link_type,
  message_link_content: String(target),
});

/** To a page of the app. */
const pageLink = (title: string, address: string) => link(title, 4, address);

/** What everybody is told. */
const news = (hoursAgo: number, content: string, more = {}): Message => ({
  created_at: records.from - hoursAgo * HOUR,
  content,
  ...more,
});

/** Made from what has happened to a student, by the names of their kinds. */
const sources: Record<string, (uid: number) => Message[]> = {
  // Several of these are dated ahead and appear by themselves: a lesson two hours before it
  // starts, a class meeting 72 hours before. A meeting planned 50 hours after the start of the
  // demo was therefore announced 22 hours before it and shows at once.
  course: (uid) => [
    news(30, '新课上线，老学员专享优惠。', link('查看课程', 1, 8)),
    ...enrolmentsOf(uid)
      .filter(({ isRefunded }) => !isRefunded)
      .flatMap(({ course: id }) => {
        const course = courseOf(id);
        // A course that is not in the catalogue gives no reminders, nor does a lesson whose start
        // is 0.
        return (course ? lessonsOf(course) : [])
          .filter(({ start }) => start > 0)
          .map(({ start, periods_title }) => ({
            created_at: start - 2 * HOUR,
            template_id: 'live_open_course',
            content: `您报名的《${course?.title}》${inWords(start)} 上课：${periods_title}。`,
            course_id: id,
          }));
      }),
    ...membershipsOf(uid)
      .flatMap((member) => classOf(member.class) ?? [])
      .flatMap((found) => meetingsOf(found).map((meeting) => ({ found, ...meeting })))
      .map(({ found, meeting_name, start_time }) => ({
        created_at: start_time - 72 * HOUR,
        content: `${found.name}：${inWords(start_time)} ${meeting_name}，请准时参加。`,
        ...pageLink('查看班会', `/my_class_meeting?classId=${found.id}`),
      })),
    ...answeredLeaves(uid).map(({ lesson, answered_at, isRefused }) => ({
      created_at: answered_at,
      content: `老师${isRefused ? '没有同意' : '同意了'}您的请假：${lessonOf(lesson)?.lesson.periods_title}。`,
    })),
    ...markedFor(uid).map(({ title, marked_at = 0, address }) => ({
      created_at: marked_at,
      content: `老师批改了您的“${title}”。`,
      ...pageLink('查看结果', address),
    })),
  ],
  // One lesson can give two messages, one for the leave and one for the teacher's remark, each
  // with a time of its own.
  contractSchedule: (uid) =>
    lessonsOfStudent(uid).flatMap((lesson) => {
      const { start, left_at, t_remark, hours, paidBy } = lesson;
      const about = `${inWords(start)}的${subjectOf(lesson)}`;
      const schedule = pageLink('我的排课', '/schedule');
      // Returned hours are mentioned just for lessons that have paidBy set.
      const back = paidBy ? `，退回 ${hours} 课时` : '';
      // No time comes with the remark, so its message is dated an hour after start plus LENGTH and
      // stays hidden until then.
      return [
        ...(left_at ? [{ created_at: left_at, content: `您已请假：${about}${back}。`, ...schedule }] : []),
        ...(t_remark ? [{ created_at: start + LENGTH + HOUR, content: `老师点评了${about}。`, ...schedule }] : []),
      ];
    }),
  // The fixed news here is at least 50 hours old, which is before the first read mark of three
  // hours, so an answer to the student is what can make this kind unread.
  system: (uid) => [
    news(50, '四级报名开始了。', link('查看资讯', 3, 1)),
    news(70, '备考资料已更新。', link('去文库看看', 5)),
    news(90, '教材第二版到货。', link('查看商品', 2, 1)),
    news(900, '欢迎加入思途学堂！'),
    ...answersTo(uid).map(({ post, group, username, content, created_at }) => ({
      created_at,
      content: `${username}回复了您：${content}`,
      ...pageLink('查看帖子', `/community_post_detail?groupId=${group}&postId=${post}`),
    })),
  ],
  // A reminder lasts as long as order_time_out is above 0. After that it drops out of the list and
  // the unread count without being deleted anywhere.
  order: (uid) =>
    purchasesOf(uid)
      .filter(({ order_time_out }) => order_time_out > 0)
      .map(({ id, title, created_at }) => ({
        created_at,
        template_id: 'order_no_pay',
        content: `您的订单“${title}”待支付，请在 30 分钟内完成。`,
        order_id: id,
      })),
  // Each booking gives one message, a cancellation adds another, and so does every note with
  // belong 1, which is worded as the teacher's answer.
  oto: (uid) =>
    lessonsBy(uid).flatMap(({ id, teacher, start, booked_at, cancelled_at, messages }) => {
      const name = teacherOf(teacher)?.real_name;
      const lesson = `${name}老师${inWords(start)}的一对一课程`;
      return [
        { created_at: booked_at, template_id: 'oto_pay_success', content: `您已成功预约${lesson}。` },
        ...(cancelled_at ? [{ created_at: cancelled_at, content: `您已取消${lesson}，费用已原路退回。` }] : []),
        ...messages
          .filter(({ belong }) => belong === 1)
          .map(({ created_at }) => ({
            created_at,
            template_id: 'oto_connect_new_msg',
            content: `${name}老师回复了您的留言。`,
            course_id: id,
            teacher_id: teacher,
          })),
      ];
    }),
};

/** The newest first. */
const messagesFor = (uid: number, kind: string) =>
  (sources[kind]?.(uid) ?? [])
    .filter(({ created_at }) => created_at <= seconds())
    .sort((a, b) => b.created_at - a.created_at);

/** What was there when the school opened in the morning is read. */
const readUntil = (uid: number, kind: string) => records.read[`${uid} ${kind}`] ?? records.from - 3 * HOUR;

/**
 * A message that is dated ahead still turns up as unread later, because its created_at is above
 * the mark set now.
 */
const markRead = (uid: number, ...kinds: string[]) => {
  for (const kind of kinds) records.read[`${uid} ${kind}`] = seconds();
};

export const messaging = new Hono()
  .post('/api/app/message/classifyMessage', (c) => {
    const who = visitor(c);
    // A refusal would open the login page wherever a guest is.
    if (!who) return ok([]);
    // A kind without messages is left out altogether. The first of the others is the newest, as
    // messagesFor has sorted them, and serves as the preview.
    const kinds = Object.keys(sources).flatMap((message_classify) => {
      const own = messagesFor(who.id, message_classify);
      const not_read = own.filter(({ created_at }) => created_at > readUntil(who.id, message_classify)).length;
      return own.length ? [{ message_classify, content: own[0].content, not_read }] : [];
    });
    return ok(kinds);
  })
  .post('/api/app/message/mark/read', (c) => {
    markRead(user(c).id, ...Object.keys(sources));
    return ok();
  })
  .post('/api/app/message/getMessage', async (c) => {
    const { message_classify, ...asked } = await c.req.json();
    const { id } = user(c);
    // Asking for one page marks the whole kind as read, including messages on pages that were not
    // fetched.
    markRead(id, message_classify);
    // The default stands before the spread so that a message with a template_id of its own keeps
    // it. An unknown kind simply gives an empty list.
    const sent = messagesFor(id, message_classify).map((message) => ({ template_id: 'system_message', ...message }));
    return page(sent, c, asked);
  });
