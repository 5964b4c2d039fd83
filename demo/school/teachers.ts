/*
 * Holds the school's teachers and answers searches and profile requests about them. Each row of a
 * compact table grows into a record that repeats some values under several names. A teacher's id
 * is the row's place counted from 1, and the same number serves as the id of the teacher's subject
 * in searches and hour options. Teachers who can be invited have a second form, with a price in
 * lesson hours.
 */
import { Hono } from 'hono';
import { fail, ok, page } from '../kit';
import { pictures } from './pictures';

/**
 * Ties the table to the pictures: a row with a face that has no portrait does not compile.
 */
type Face = keyof typeof pictures.teachers;

/** Portrait, name, level, subject, years of teaching, motto, story. */
const people: [Face, string, string, string, number, string, string][] = [
  [
    'li',
    '李明远',
    '特级讲师',
    '数学',
    18,
    '把难题讲成常识',
    '理学博士，曾任高校数学系副教授，主讲高等数学与线性代数。',
  ],
  ['wang', '王若溪', '高级讲师', '英语', 11, '听懂、说出、写对', '英语专业八级，口译硕士，带过两百多个四六级冲刺班。'],
  ['zhang', '张恒', '高级讲师', '物理', 13, '先看现象，再谈公式', '省重点中学物理教研组长，擅长用实验串起力学与电学。'],
  [
    'chen',
    '陈静怡',
    '特级讲师',
    '会计',
    15,
    '分录背后都是生意',
    '注册会计师，曾在会计师事务所从业八年，讲课案例多、口诀少。',
  ],
  [
    'liu',
    '刘国栋',
    '特级讲师',
    '考研政治',
    26,
    '框架清楚，自然好记',
    '马克思主义理论专业教授，考研政治命题研究二十余年。',
  ],
  ['zhao', '赵晓楠', '讲师', '语文', 7, '先读懂，再动笔', '汉语言文学硕士，作文课堂以学生习作为教材，逐句批改。'],
  ['sun', '孙佳宁', '', '化学', 6, '看得见的反应最难忘', '化学教育硕士，每节课都有一个可以在家完成的小实验。'],
  ['zhou', '周雅琴', '高级讲师', '教师资格', 12, '试讲十分钟，台下十年功', '小学高级教师，多次担任教师资格面试考官。'],
  [
    'wu',
    '吴振华',
    '特级讲师',
    '公务员',
    14,
    '申论写的是解决办法',
    '曾在机关从事文字工作，专攻行测数量关系与申论大作文。',
  ],
  ['zheng', '郑雨桐', '', '绘画', 5, '每个孩子都会画画', '美术学院毕业，少儿美育课程研发人，作品多次入选画展。'],
  ['feng', '冯雪', '讲师', '书法', 9, '一笔一画见性情', '中国书法家协会会员，从执笔、坐姿教起，适合零基础。'],
  ['he', '何子轩', '高级讲师', '编程', 8, '写出来，跑起来', '软件工程师出身，带学员从第一行代码做到能上线的小项目。'],
];

/**
 * The timetable finds teachers by id - 1, so a new row belongs at the end: put in between, it
 * would shift the ids of those after it. Age and price follow from the years: 18 years make 43 and
 * 12,000 + 9,000 = 21,000.
 */
export const teachers = people.map(([face, name, level, subject, years, motto, story], index) => ({
  id: index + 1,
  teacher_id: index + 1,
  real_name: name,
  teacher_name: name,
  level,
  level_name: level,
  photo: pictures.teachers[face],
  avatar: pictures.teachers[face],
  teacher_avatar: pictures.teachers[face],
  marketing_language: motto,
  introduction: story,
  is_invite_teacher: ['liu', 'zhou'].includes(face) ? 0 : 1,
  sex: ['li', 'zhang', 'liu', 'wu', 'he'].includes(face) ? 0 : 1,
  age: 25 + years,
  teach_age: years,
  section_price: 12_000 + years * 500,
  tag_content: [subject, '耐心细致', '课堂有趣'],
  subject,
}));

/**
 * Numbers the words of a text split at its spaces: five grades from 1 on get the ids 1 to 5. A
 * name must therefore hold no space itself.
 */
const named = (first: number, names: string) => names.split(' ').map((name, index) => ({ id: first + index, name }));

/** What lessons for lesson hours can be about. */
export const hourOptions = {
  grades: named(1, '小学 初中 高中 大学 成人'),
  classifies: named(1, '同步辅导 考前冲刺 兴趣拓展'),
  subjects: teachers.map(({ id, subject }) => ({ id, name: subject })),
};

/** The same person as a teacher for lesson hours; such lessons cost one hour or two. */
export const hourTeacherOf = (teacher: (typeof teachers)[number]) => ({
  ...teacher,
  section_price: teacher.level === '特级讲师' ? 2 : 1,
  grade: hourOptions.grades.filter(({ id }) => (id + teacher.id) % 3 > 0),
  course_classify: hourOptions.classifies,
  subjects: hourOptions.subjects.filter(({ id }) => id === teacher.id),
});

/**
 * Rows and records share their order, so a place found in one holds for the other. A face without
 * a row would give place -1, and with it undefined.
 */
export const teacherOf = (face: Face) => teachers[people.findIndex(([name]) => name === face)];

export const teaching = new Hono()
  .get('/api/app/attribute/3', () =>
    ok([{ attr: '学科', value: teachers.map(({ id, subject }) => ({ id, name: subject })) }]),
  )
  .get('/api/app/teacher/search/attrs', (c) => {
    // A missing value becomes NaN, which like 0 means no choice and lets all teachers through. As
    // subjects carry their teacher's id, 3 finds teacher 3 alone.
    const subject = Number(c.req.query('attr_val_id'));
    return page(
      teachers.filter(({ id }) => !subject || id === subject),
      c,
    );
  })
  .get('/api/app/teacher/:id{\\d+}', (c) => {
    // Teacher 1 can be invited and gets the second form too: two hours a lesson, and grades 1, 3
    // and 4, since 2 + 1 and 5 + 1 divide by 3. Teachers 5 and 8 cannot, and get an empty list in
    // its place.
    const teacher = teachers.find(({ id }) => id === Number(c.req.param('id')));
    if (!teacher) return fail(201, '没有找到这位老师');
    return ok({ teacher, inviteTeacher: teacher.is_invite_teacher ? hourTeacherOf(teacher) : [] });
  })
  .get('/api/app/teacher/info/:id', (c) => {
    const teacher = teachers.find(({ id }) => id === Number(c.req.param('id')));
    if (!teacher) return fail(201, '没有找到这位老师');
    const attr = [{ attr_name: '学科', attr_value: [{ attr_value_name: teacher.subject }] }];
    return ok({ attr, intro: teacher.introduction });
  });
