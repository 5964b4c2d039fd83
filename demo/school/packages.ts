import { catalogue } from './catalogue';
import { pictures } from './pictures';
import { teachers } from './teachers';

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
    has_buy: 0,
    courses: ids,
  };
};

/** Several courses for one price. */
export const packages = () => [
  bundle(1, '考研公共课大礼包：数学+政治', 1880, [5, 6, 16]),
  bundle(2, '初级会计取证无忧包', 1380, [15, 21, 25]),
  bundle(3, '教师资格笔试+面试全程包', 2880, [17, 23]),
  bundle(4, '四级听说读写全能包', 399, [8, 19, 28]),
];

const hours = (
  id: number,
  name: string,
  pack_num: number,
  price: number,
  former: number,
  sign_type: number,
  cover: string,
) => ({
  id,
  name,
  cover_img: cover,
  pack_num,
  sale_price: price * 100,
  original_price: former * 100,
  sales_num: id * 53,
  sales_base: 20,
  type: sign_type,
  sign_type,
});

/** Lesson hours to spend with any teacher of the subject. */
export const periodPackages = [
  hours(1, '英语口语一对一 20 课时', 20, 3200, 3600, 1, pictures.courses.english),
  hours(2, '高中物理一对多 30 课时', 30, 2700, 3000, 2, pictures.courses.physics),
  hours(3, '少儿绘画班课 24 课时', 24, 1680, 1680, 3, pictures.courses.painting),
  hours(4, '硬笔书法一对一 10 课时', 10, 1200, 1500, 1, pictures.courses.calligraphy),
];

const group = (id: number, name: string, price: number, former: number, cover_image: string, more = {}) => ({
  id,
  name,
  cover_image,
  price: price * 100,
  underlined_price: former * 100,
  course_num: 3 + id,
  student_num: 20 + id * 4,
  sales_num: id * 3700,
  sales_base: 0,
  marketing_language: '小班管理，班主任全程陪伴',
  teachers: teachers.slice(id, id + 2),
  has_buy: 0,
  is_has_cert: 0,
  is_has_coupon: 0,
  is_discount: 0,
  is_join_spell: 0,
  ...more,
});

/** Classes: students who take several courses together. */
export const classes = [
  group(1, '考研数学暑期强化班', 2980, 3680, pictures.courses.math, { is_has_coupon: 1 }),
  group(2, '国考冲刺集训班', 3980, 4980, pictures.courses.civil, { is_join_spell: 1 }),
  group(3, '四级打卡互助班', 0, 0, pictures.courses.english),
  group(4, '少儿编程周末班', 2680, 0, pictures.courses.coding, { is_has_cert: 1 }),
  group(5, '语文阅读写作提升班', 1580, 1980, pictures.courses.writing),
];
