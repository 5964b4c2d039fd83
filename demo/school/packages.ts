import { seed } from '../kit';
import { catalogue } from './catalogue';
import { canStudy } from './enrolments';
import { pictures } from './pictures';
import type { User } from './users';

const bundle = (id: number, package_name: string, price: number, ids: number[]) => {
  const items = catalogue.courses.filter((course) => ids.includes(course.id));
  return {
    id,
    package_name,
    cover_img: items[0].cover_img,
    price: price * 100,
    sale_money: items.reduce((sum, course) => sum + course.price, 0),
    sales_num: id * 137,
    course_total: items.length,
    courses: ids,
  };
};

/** Several courses for one price. */
const bundles = seed(() => [
  bundle(1, '考研公共课大礼包：数学+政治', 1880, [5, 6, 16]),
  bundle(2, '初级会计取证无忧包', 1380, [15, 21, 25]),
  bundle(3, '教师资格笔试+面试全程包', 2580, [17, 23]),
  bundle(4, '四级听说读写全能包', 399, [8, 19, 28]),
]);

export const packageOf = (id: unknown) => bundles.find((known) => known.id === Number(id));

/** The packages as a visitor sees them: whoever can study all courses of one has bought it. */
export const packagesFor = (who?: User) =>
  bundles.map((known) => ({ ...known, has_buy: known.courses.every((id) => canStudy(who?.id, id)) ? 1 : 0 }));

/** Why somebody cannot buy a package now, if there is a reason. */
export function packageProblem(who: User, id: unknown) {
  const found = packagesFor(who).find((known) => known.id === Number(id));
  if (!found) return '课程包不存在';
  return found.has_buy === 1 && '您已报名该课程包';
}

const hours = (
  id: number,
  name: string,
  pack_num: number,
  price: number,
  former: number,
  sign_type: number,
  cover: string,
  course_classify_id: number,
  grade_id = 0,
) => ({
  id,
  name,
  cover_img: cover,
  pack_num,
  sale_price: price * 100,
  original_price: former * 100,
  sales_num: id * 53 + 20,
  sales_base: 0,
  type: sign_type,
  sign_type,
  teaching_type: sign_type === 3 ? 2 : 1,
  course_classify_id,
  grade_id,
  subject_id: id,
  // Of calligraphy there are none left.
  is_stock: id === 4 ? 0 : 1,
});

const ALL_SUBJECTS = '全科';

/** What packages of lesson hours can be chosen by, beside their kind. */
export const hourKinds = {
  grades: ['高一', '高二'].map((name, index) => ({ id: index + 1, name })),
  subjects: ['英语', '物理', '绘画', '书法', ALL_SUBJECTS].map((sub_name, index) => ({ id: index + 1, sub_name })),
};

/** Lesson hours to spend with any teacher of the subject; the last ones with everybody. */
export const periodPackages = seed(() => [
  hours(1, '英语口语一对一 20 课时', 20, 3200, 3600, 1, pictures.courses.english, 1, 2),
  hours(2, '高中物理一对多 30 课时', 30, 2700, 3000, 2, pictures.courses.physics, 3, 1),
  hours(3, '少儿绘画班课 24 课时', 24, 1680, 1680, 3, pictures.courses.painting, 4),
  hours(4, '硬笔书法一对一 10 课时', 10, 1200, 1500, 1, pictures.courses.calligraphy, 4),
  hours(5, '全科一对一 30 课时', 30, 4800, 5400, 1, pictures.courses.math, 1),
]);

export const subjectOfHours = ({ subject_id }: { subject_id: number }) => hourKinds.subjects[subject_id - 1].sub_name;

export const paysFor = (pack: { subject_id: number }, subject: string) =>
  [subject, ALL_SUBJECTS].includes(subjectOfHours(pack));
