import { seconds, seed } from '../kit';
import { courseOf, subjects } from './catalogue';
import { canStudy, closeCourse, enrol, enrolmentsOf, inDays } from './enrolments';
import { pictures } from './pictures';
import { seasonClasses } from './seasons';
import { teacherOf } from './teachers';
import type { User } from './users';

export const categories = ['考研考证', '大学外语', '中小学'].map((name, index) => ({ id: index + 1, name }));
export const grades = ['大学', '高中', '初中', '小学'].map((name, index) => ({ id: index + 1, name }));

export const nameOf = (list: typeof grades, id: number) => list.find((entry) => entry.id === id)?.name ?? '';

/** Who looks after the students of all classes. */
export const headTeacher = teacherOf('sun');

const teacherOfCourse = (id: number) => teacherOf(subjects[courseOf(id)?.subject ?? 'math'].teacher);

/** `kind`: the numbers of its category and grade; `courses`: what its students study together. */
const group = (
  id: number,
  name: string,
  price: number,
  former: number,
  cover_image: string,
  kind: [category: number, grade: number],
  courses: number[],
  more = {},
) => ({
  id,
  name,
  cover_image,
  price: price * 100,
  underlined_price: former * 100,
  category: kind[0],
  grade: kind[1],
  courses,
  course_num: courses.length,
  student_num: 20 + id * 4,
  sales_num: id * 3700,
  sales_base: 0,
  compilation_num: 20_000,
  marketing_language: '小班管理，班主任全程陪伴',
  teachers: [...new Set(courses.map(teacherOfCourse))],
  has_buy: 0,
  is_has_cert: 0,
  is_has_coupon: 0,
  is_discount: 0,
  is_join_spell: 0,
  /** For how many days its buyers study; 0 for ever. */
  days: 0,
  isOver: false,
  status: 1,
  is_go_to_study: 1,
  ...more,
});

const { courses: covers } = pictures;

/** Classes on sale: students who take several courses together. */
export const classes = [
  group(1, '考研数学暑期强化班', 2980, 3680, covers.math, [1, 1], [5, 16], { is_has_coupon: 1, days: 180 }),
  group(2, '国考冲刺集训班', 3980, 4980, covers.civil, [1, 1], [7, 22, 29], { is_join_spell: 1 }),
  group(3, '四级打卡互助班', 0, 0, covers.english, [2, 1], [8, 19]),
  group(4, '少儿编程周末班', 2680, 0, covers.coding, [3, 4], [26, 14], { is_has_cert: 1 }),
  // Nobody else finds a place.
  group(5, '语文阅读写作提升班', 1580, 1980, covers.writing, [3, 4], [9, 20], { compilation_num: 18_500 }),
];

const formerClasses = [
  group(6, '初升高数学衔接班', 1380, 0, covers.math, [3, 3], [30]),
  group(7, '线性代数寒假打卡班', 0, 0, covers.math, [1, 1], [16], { isOver: true }),
  group(8, '普通话测试训练班', 99, 0, covers.teaching, [1, 1], [42], { status: 2, is_go_to_study: 2 }),
];

/** Sold by campaigns alone. */
const classesOfSeasons = seasonClasses.map(({ id, title, price, courses, cover }) =>
  group(id, title, price, 0, cover, [1, 1], courses, {
    sales_num: id * 3,
    days: 365,
  }),
);

export type Group = (typeof classes)[number];

/** With those that no list shows. */
export const allClasses = [...classes, ...formerClasses, ...classesOfSeasons];

export const classOf = (id: unknown) => allClasses.find((other) => other.id === Number(id));

export const coursesOf = ({ courses }: Group) => courses.flatMap((id) => courseOf(id) ?? []);

interface Member {
  user: number;
  class: number;
  joined_at: number;
  /** When the time to study ends, in seconds; 0 for never. */
  until: number;
}

const records = seed(() => ({
  members: [1, 6, 7, 8].map(
    (id): Member => ({
      user: 1,
      class: id,
      joined_at: inDays(-id * 9),
      until: id === 1 ? inDays(171) : 0,
    }),
  ),
}));

export const membershipsOf = (user: number) => records.members.filter((member) => member.user === user);

export const membershipOf = (who: User | undefined, id: unknown) =>
  records.members.find((member) => member.user === who?.id && member.class === Number(id));

/** Makes a student a member of a class, with all its courses. */
export function joinClass(user: number, id: number) {
  const joined = classOf(id);
  if (!joined) return;
  const until = joined.days ? inDays(joined.days) : 0;
  records.members = records.members.filter((other) => other.user !== user || other.class !== id);
  records.members.unshift({ user, class: id, joined_at: seconds(), until });
  for (const course of joined.courses) if (!canStudy(user, course)) enrol(user, course, id);
}

/** After a refund: what the student has besides stays. */
export function leaveClass(user: number, id: number) {
  records.members = records.members.filter((other) => other.user !== user || other.class !== id);
  for (const own of enrolmentsOf(user)) if (own.class === id) closeCourse(user, own.course);
}

/** A class as lists show it to a visitor. */
export const classFor = (who?: User) => (found: Group) => ({
  ...found,
  sales_num: found.sales_num + records.members.filter((member) => member.class === found.id).length,
  has_buy: membershipOf(who, found.id) ? 1 : 0,
});
