/*
 * Holds what students say of courses, one-to-one teachers and goods in a single list, told apart
 * by kind and about. The list starts with the first student's comments, followed by made-up ones
 * for the things on offer; publish puts new ones in front, and the addresses filter it for reading
 * or take one out. Remarks on lessons paid with hours are not in it: hourComments builds them for
 * each request from the stored remarks and some made-up ones.
 */
import { Hono } from 'hono';
import { fail, HOUR, now, ok, page, people, seconds, seed, user } from '../kit';
import { remarksOn } from './arranged';
import { catalogue } from './catalogue';
import { pictures } from './pictures';
import { goods } from './shop';
import { dayAt, inWords, lessonsBy, startOfDay } from './slots';
import { hourTeacherOf, teachers } from './teachers';
import type { User } from './users';

/** What students say, by what they speak of: the names that addresses use. */
const said: Record<string, [grade: number, content: string][]> = {
  course: [
    [5, '老师讲得特别清楚，难点会换好几种说法，我这种基础差的也跟得上。'],
    [5, '课后作业批改很及时，每次都指出错在哪一步。'],
    [4, '内容很扎实，就是晚上九点半才下课，对上班的人有点晚。'],
    [5, '回放可以倍速，通勤路上刷完了一半。'],
    [4, '讲义做得很漂亮，希望能多给几套练习题。'],
    [3, '前两节偏简单，建议有基础的同学直接从第三节开始。'],
    [5, '已经推荐给室友了，我们一起打卡。'],
    [5, '第一次把网课从头到尾听完。'],
    [4, '直播间互动很多，偶尔有点跑题，不过挺有意思。'],
    [5, '考试真的考到了最后一节讲的题型，感谢老师！'],
    [2, '手机上看板书字有点小，得横过来。'],
    [5, '报名前犹豫了很久，现在只后悔没有早点来。'],
    [4, '节奏合适，每节课后面的小结很有用。'],
  ],
  oto: [
    [5, '耐心，孩子下课还想接着聊。'],
    [5, '会先问清楚目标再安排内容，很专业。'],
    [4, '讲得好，就是时间不太好约。'],
    [5, '一个小时解决了我一学期没弄懂的问题。'],
  ],
  goods: [
    [5, '纸张厚实，不透墨，发货也快。'],
    [4, '内容不错，封面边角寄过来有一点压痕。'],
    [5, '配套视频扫码就能看，很方便。'],
  ],
};

/**
 * Place 0 belongs to the first student, whose uid is 1; places 1 to 7 are the others, with the
 * uids 101 to 107.
 */
export const authors = ['林晓雨', '陈浩然', '周一诺', '吴思远', '郑可欣', '孙子墨', '何雨桐', '许嘉言'];

/** What the first student has said: of two courses, and of the one-to-one lessons that are rated. */
const firstComments = (): [kind: string, about: number, grade: number, content: string][] => [
  ['course', 1, 5, '三个月的计划已经贴在墙上了。'],
  ['course', 19, 5, '通勤路上听刚刚好。'],
  ...lessonsBy(1).flatMap(({ teacher, rating }): [string, number, number, string][] =>
    rating ? [['oto', teacher, rating.grade, rating.content]] : [],
  ),
];

/** Some things have none yet. */
const comments = seed(() => {
  const subjects = { course: catalogue.courses, oto: teachers, goods };
  // The avatar is one place further than the author and wraps, so author 7 gets picture 0. The
  // time depends on place and subject: the third comment, index 2, on course 5 is 2 * 31 + 5 = 67
  // hours old.
  const entry = (kind: string, about: number, author: number, index: number, [grade, content]: [number, string]) => ({
    kind,
    about,
    uid: author ? 100 + author : 1,
    user_name: authors[author],
    avatar: Object.values(pictures.students)[author + 1 - (author > 6 ? 8 : 0)],
    created_at: seconds() - (index * 31 + about) * HOUR,
    grade,
    content,
  });
  // Ids that leave 3 when divided by 4, such as 3 or 7, get slice(0, 0) and stay without comments.
  // Authors go from 1 to 7 and start over, so the eighth comment is by author 1 again.
  const others = Object.entries(subjects).flatMap(([kind, things]) =>
    things.flatMap(({ id: about }) =>
      said[kind]
        .slice(0, about % 4 === 3 ? 0 : undefined)
        .map((words, index) => entry(kind, about, (index % 7) + 1, index, words)),
    ),
  );
  const own = firstComments().map(([kind, about, ...words]) => entry(kind, about, 0, 0, words));
  // Ids run through all kinds together, so one id is enough to find a comment.
  return { list: [...own, ...others].map((comment, index) => ({ id: index + 1, ...comment })) };
});

/** Lets everybody read what a student thinks of something. */
export function publish(kind: string, about: number, who: User, grade: number, content: string) {
  // The length would not do as a measure here, since a deletion shortens the list while higher ids
  // remain in use.
  const id = Math.max(...comments.list.map((comment) => comment.id)) + 1;
  const created_at = seconds();
  const { id: uid, nickname: user_name, avatar } = who;
  comments.list.unshift({ id, kind, about, uid, user_name, avatar, created_at, grade, content });
}

/** What a student has said of something, if anything. */
export const commentBy = (uid: number, kind: string, about: number) =>
  comments.list.find((comment) => comment.uid === uid && comment.kind === kind && comment.about === about);

const commentsOn = (kind: string, about: unknown) =>
  comments.list.filter((comment) => comment.kind === kind && comment.about === Number(about));

/** What students say of the lessons that they paid with hours, each with its own time and subject. */
function hourComments(teacher: number) {
  // A remark whose author is not among the users is shown under the first user's name and avatar.
  const own = remarksOn(teacher).map(({ user: uid, start, s_remark, remarked_at, ...lesson }) => {
    const { nickname, avatar } = people.users.find(({ id }) => id === uid) ?? people.users[0];
    const { grade_name: name, classify_name, subject_name: sub_name } = lesson;
    return { nickname, avatar, s_created_at: remarked_at, s_remark, start, name, classify_name, sub_name };
  });
  // A teacher's id is taken as the place in teachers counted from 1; an id outside the list, or
  // NaN, falls back to the first teacher.
  const { grade, course_classify, subjects } = hourTeacherOf(teachers[teacher - 1] ?? teachers[0]);
  // Each line of said.oto needs its own hour in the list of four below; a fifth line without one
  // would get NaN as its start.
  const others = said.oto.map(([, s_remark], index) => {
    // For teacher 6 and index 1 this is 5 + 1 + 2 = 8 days ago. The remark is dated 21:30 of that
    // day, after even the lesson that starts at 19:30.
    const day = dayAt(now() / 1000) - 5 * index - (teacher % 5) - 2;
    return {
      nickname: authors[((teacher + index) % 7) + 1],
      avatar: Object.values(pictures.students)[(teacher + index) % 8],
      s_created_at: startOfDay(day) + 21.5 * HOUR,
      s_remark,
      start: startOfDay(day) + [19.5, 14, 17, 9][index] * HOUR,
      name: grade[index % grade.length].name,
      classify_name: course_classify[index % course_classify.length].name,
      sub_name: subjects[0].name,
    };
  });
  // The raw start was only needed to word course_time, so it is not sent.
  return [...own, ...others].map(({ start, ...comment }) => ({ ...comment, course_time: inWords(start) }));
}

/** What students praise in a teacher. */
export const labels = ['讲解清晰', '耐心细致', '课堂有趣', '准时上课', '作业认真'];

export const commenting = new Hono()
  .post('/api/app/courseComment', async (c) => {
    const { id, ...asked } = await c.req.json();
    return page(commentsOn('course', id), c, asked);
  })
  .get('/api/app/goods/comments/:id', (c) => page(commentsOn('goods', c.req.param('id')), c))
  .post('/api/app/teacher/comment', async (c) => {
    // A request without a readable JSON body may name the teacher in its query instead.
    const { teacher_id } = await c.req.json().catch(() => c.req.query());
    const list = commentsOn('oto', teacher_id);
    // The counts are derived, not recorded: 4 comments give 20, 16, 12, 8 and 4 for the five
    // labels.
    const tag = labels.map((title, index) => ({ title, count: list.length * (5 - index) }));
    return ok({
      tag,
      comment: { list, total: list.length },
      inviteComment: { list: hourComments(Number(teacher_id)) },
    });
  })
  .post('/api/app/teacher/mainCourse', async (c) => {
    const { teacher_id, ...asked } = await c.req.json();
    const isTaught = ({ teachers: who }: (typeof catalogue.courses)[number]) =>
      who.some((teacher) => teacher.teacher_id === Number(teacher_id));
    return page(catalogue.courses.filter(isTaught), c, asked);
  })
  .delete('/api/app/:kind{course|oto|goods}/comment/:id', (c) => {
    const found = comments.list.find(({ id }) => id === Number(c.req.param('id')));
    // A comment that does not exist has no uid and gets the same refusal as somebody else's.
    if (found?.uid !== user(c).id) return fail(201, '只能删除自己的评论');
    comments.list = comments.list.filter((comment) => comment !== found);
    return ok();
  });
