/*
 * Serves the course catalogue: filtered lists, the page of one course, discounts for buying
 * several, and packages of courses or lesson hours. List routes narrow an array by the query and
 * hand it to page, while detail routes look up one number and add what depends on the visitor,
 * such as ownership, coupons and commission. A filter that is absent or 0 is not applied. A number
 * that is not found gives an empty answer or a failure message, depending on the route.
 */
import { CourseTypeEnum } from '@common/enum/CourseType';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { DAY, fail, ok, page, seconds, visitor } from '../kit';
import { type Course, catalogue, courseOf, type Subject, subjects } from './catalogue';
import { commissionOf } from './commission';
import { couponsFor } from './coupons';
import { daysLeft, enrolmentOf, owns, rowFor } from './enrolments';
import { recommended } from './home';
import { covers, levelOf, levels } from './members';
import { OPEN_CLASSES } from './navigation';
import { lessonsOf, outline, teachingPeriod } from './outline';
import { hourKinds, packagesFor, periodPackages, subjectOfHours } from './packages';
import { unions } from './pricing';
import { noteClick } from './promoters';
import { courseGroupCode } from './studyGroups';
import { teacherOf } from './teachers';

/**
 * Shown with single courses and with packages alike.
 */
const services = [
  { name: '随时回放', description: '直播结束后 24 小时内提供回放，有效期内不限次数。' },
  { name: '课后答疑', description: '每节课后老师在学习群里答疑。' },
  { name: '资料下载', description: '讲义与练习可以下载打印。' },
];

/** The categories of the filter menu, with what is taught in each. */
const categories = Object.entries({
  升学考研: ['math', 'postgraduate', 'english'],
  职业考证: ['accounting', 'teaching', 'civil', 'coding'],
  中小学同步: ['physics', 'chemistry', 'writing'],
  兴趣素养: ['painting', 'calligraphy'],
} satisfies Record<string, Subject[]>).map(([name, taught], index) => ({
  id: index + 1,
  name,
  children: taught.map((subject, place) => ({
    id: (index + 1) * 100 + place,
    name: teacherOf(subjects[subject].teacher).subject,
    subject,
  })),
}));

/**
 * Values are numbered from ten times the attribute: 10 to 12 and 20 to 21. A course gets its
 * values from the remainder of its number: course 14 has 14 % 3 = 2, so 12, and 14 % 2 = 0, so 20.
 */
const attributes = [
  { id: 1, name: '难度', values: ['入门', '进阶', '冲刺'] },
  { id: 2, name: '上课时间', values: ['白天', '晚上'] },
].map(({ id, name, values }) => ({
  id,
  name,
  children: values.map((value, index) => ({ id: id * 10 + index, name: value })),
}));

/** Each course has one value of each attribute. */
const hasValue = (course: Course, value: number) =>
  attributes.some(({ children }) => children[course.id % children.length].id === value);

/** Every filter that the request names. */
function fits(c: Context) {
  // Missing, empty and non-numeric parameters become 0, which the tests below read as not asked
  // for.
  const number = (name: string) => Number(c.req.query(name)) || 0;
  const classify = number('classify_id');
  // One parameter names either a category or a subject in it, as 1 to 4 and the numbers from 100
  // on do not meet. 1 gives the three exam subjects of the first category, 101 its second subject
  // alone. An unknown number leaves the list empty, and then no course fits.
  const subjectsIn = categories
    .filter(({ id, children }) => id === classify || children.some((child) => child.id === classify))
    .flatMap(({ id, children }) => children.filter((child) => id === classify || child.id === classify))
    .map(({ subject }) => subject);
  // Open classes can be asked for directly or through their entry in the navigation.
  const isPublic = number('is_public') || number('nav_id') === OPEN_CLASSES;
  // Empty pieces are dropped before the conversion; otherwise a missing parameter would become the
  // value 0, which no course has. A course must have each value named, so "12,20" finds course 14,
  // but two values of one attribute find nothing.
  const values = (c.req.query('attr_val_id') ?? '').split(',').filter(Boolean).map(Number);
  return (course: Course) =>
    course.status === 1 &&
    course.title.includes(c.req.query('keywords') ?? '') &&
    (!number('course_type') || course.course_type === number('course_type')) &&
    (!isPublic || course.course_type === CourseTypeEnum.PUBLIC_CLASS) &&
    (!number('recommend') || recommended[number('recommend')]?.includes(course.id)) &&
    (!number('is_vip') || course.is_vip === 1) &&
    (!number('vip_id') || covers(number('vip_id'), course)) &&
    (!classify || subjectsIn.includes(course.subject)) &&
    values.every((value) => hasValue(course, value));
}

/** By the number of the order: as it comes, newest, best sold, cheapest and dearest first. */
const orders: ((a: Course, b: Course) => number)[] = [
  () => 0,
  (a, b) => b.created_at - a.created_at,
  (a, b) => b.sales_num - a.sales_num,
  (a, b) => a.price - b.price,
  (a, b) => b.price - a.price,
];

/**
 * Collects the page of one course. The course's own fields come first, so the later ones win where
 * names are equal.
 */
function detail(course: Course, c: Context) {
  const is_buy = owns(visitor(c), course);
  // Without an enrolment the end time is 0, and valid_end_days is an empty text for those who do
  // not own the course.
  const { until = 0 } = enrolmentOf(visitor(c), course) ?? {};
  // Separates the topics, a text with blanks between them, which become the list items of the
  // description.
  const { topics, ...taught } = subjects[course.subject];
  const teacher = teacherOf(taught.teacher);
  return {
    ...course,
    course_details: [
      `<p>${course.title}，由${teacher.real_name}老师主讲。${teacher.introduction}</p>`,
      `<h3>你将学到</h3><ul>${topics.replace(/\S+/g, '<li>$&</li>')}</ul>`,
      '<h3>怎么学</h3><p>先听课，再做每节课后的练习；不明白的地方，老师在学习群里答疑。</p>',
      course.cover_img && `<p><img src="${course.cover_img}" style="width:100%"></p>`,
    ].join(''),
    ...teachingPeriod(course),
    is_buy,
    is_join_study: is_buy,
    valid_end_time: until,
    valid_end_days: is_buy ? daysLeft(until) : '',
    service: services,
    province_name: '广东省',
    city_name: '广州市',
    district_name: '天河区',
    address: '体育西路 100 号 8 楼',
    code_img: courseGroupCode(c, course),
    code_title: '扫码加入学习群',
    vipData: course.is_vip
      ? {
          is_vip_course: covers(levelOf(visitor(c)?.id), course) ? 1 : 2,
          firstVip: levels().find(({ id }) => covers(id, course)),
        }
      : [],
  };
}

/** Several courses, bought together for less. */
const unionsWith = ({ is_discount }: Course) =>
  (is_discount ? unions : []).map(({ id, title, count, price }) => ({
    id,
    title,
    start_time: seconds() - DAY,
    end_time: seconds() + 20 * DAY,
    rule: '同时报名活动中的多门课程即可享受优惠，不与其他活动同享。',
    introduction: '选得越多，省得越多',
    min_course_price: 0,
    min_course_count: count,
    max_discount_price: price,
    rules: { count: [{ condition: count, price }], price: [], count_rebate: [] },
  }));

/**
 * The same categories under the field name that the pages for packages use.
 */
const packageCategories = categories.map(({ id, name }) => ({ id, classify_name: name }));

/**
 * Each name is both a query parameter and a field of a package of hours, which lets one loop
 * compare them.
 */
const hourFilters = ['sign_type', 'teaching_type', 'course_classify_id', 'grade_id', 'subject_id'] as const;

export const courses = new Hono()
  .get('/api/app/courseBasis', (c) => {
    // A missing order_by becomes NaN and finds no comparison, so the first one applies, which
    // keeps the order of the catalogue. 3 puts the cheapest first.
    const found = catalogue.courses.filter(fits(c)).toSorted(orders[Number(c.req.query('order_by'))] ?? orders[0]);
    return page(found.map(rowFor(visitor(c))), c);
  })
  .get('/api/app/courseClassify', () => {
    // Put before the subjects of each category. Its number 0 is what fits takes as no filter.
    const all = { id: 0, name: '全部' };
    const classify = categories.map((category) => ({ ...category, children: [all, ...category.children] }));
    return ok({ classify, attrclassify: attributes });
  })
  .get('/api/app/courseInfo/:basis', (c) => {
    // The app may send "basis_id=8" or plain "8" in the path; both lead to course 8.
    const course = courseOf(c.req.param('basis').replace('basis_id=', ''));
    if (!course) return ok([]);
    // Comes after the check, so a visit to a course that does not exist is not noted.
    noteClick(c);
    // A free course has no distribute_item, since undefined is left out of the JSON. For a price
    // of 9900 at the first level, with 10 percent, the commission is 990. The 1 given to
    // couponsFor stands for courses.
    return ok({
      info: detail(course, c),
      teachers: course.teachers,
      couponList: couponsFor(visitor(c), 1, course.id),
      distribute_item: course.price > 0 ? commissionOf(visitor(c), course.price) : undefined,
    });
  })
  .post('/api/app/courseChapter', async (c) => {
    const course = courseOf((await c.req.json()).id);
    return course ? ok(outline(course)) : fail(201, '没有找到这门课程');
  })
  .get('/api/app/packageCourse/info/:id', (c) =>
    ok(packagesFor(visitor(c)).filter(({ courses: ids }) => ids.includes(Number(c.req.param('id'))))),
  )
  .get('/api/app/discount/course/discounts/', (c) => {
    const course = courseOf(c.req.query('course_basis_id'));
    // The list is also empty for a course that takes no part in discounts.
    return ok(course ? unionsWith(course) : []);
  })
  .get('/api/app/discount/course/discounts/:id', (c) => {
    const current = courseOf(c.req.query('course_basis_id'));
    // Courses to combine with the current one: those with a discount and four more by number. The
    // current course and free ones are dropped below, and course 15 is marked as required.
    const others = catalogue.courses.filter((course) => course.is_discount || [14, 15, 17, 21].includes(course.id));
    return ok(
      others
        .filter(({ id, price }) => id !== current?.id && price > 0)
        .map((course) => ({
          ...course,
          is_required: course.id === 15 ? 1 : 0,
          has_buy: owns(visitor(c), course),
          valid_end_time: enrolmentOf(visitor(c), course)?.until ?? 0,
          is_sold_out: 0,
          disabled: 0,
        })),
    );
  })
  .get('/api/app/course/limit/visit/:id', (c) => ok({ limit: courseOf(c.req.param('id'))?.isLocked === true }))
  .get('/api/app/chapterDatum/:id/:position', (c) => {
    // The app needs a full address, so the path is resolved against that of the request. Chapter
    // and position make no difference to the file.
    const file_url = new URL('/demo/handout.pdf', c.req.url).href;
    return ok({ file_name: '讲义.pdf', file_url });
  })
  .get('/demo/handout.pdf', serveStatic({ path: 'demo/handout.pdf' }))
  .get('/api/app/packageCourseClassify/index', () => ok(packageCategories))
  .get('/api/app/packageCourse', (c) => {
    const kind = categories.find(({ id }) => id === Number(c.req.query('classify_id')));
    // Compares subjects, because packages have no category of their own here: one course of a
    // fitting subject is enough to keep the package. Without a known category the list is not
    // narrowed.
    const isOfKind = (id: number) => kind?.children.some(({ subject }) => subject === courseOf(id)?.subject);
    return page(
      packagesFor(visitor(c)).filter(({ courses }) => !kind || courses.some(isOfKind)),
      c,
    );
  })
  .get('/api/app/packageCourse/:id', (c) => {
    const found = packagesFor(visitor(c)).find(({ id }) => id === Number(c.req.param('id')));
    if (!found) return fail(201, '课程包不存在');
    // Returning an empty list skips a course number that the catalogue does not have, so the
    // remaining courses are still shown.
    const package_course_items = found.courses.flatMap((id) => {
      const course = courseOf(id);
      if (!course) return [];
      // The first teacher stands for the course; without teachers both fields are empty texts.
      const { teacher_name: teachers_name = '', avatar = '' } = course.teachers[0] ?? {};
      const section_num = lessonsOf(course).length;
      const has_buy = owns(visitor(c), course);
      // has_buy tells here whether the visitor owns this single course; the package has its own
      // has_buy, sent as packageCourseStatus.
      return [{ ...course, has_buy, course_id: id, course_title: course.title, section_num, teachers_name, avatar }];
    });
    const detail = '<p>按顺序学习效果最好，所有课程在有效期内可以反复观看。</p>';
    return ok({
      ...found,
      package_course_items,
      packageCourseStatus: found.has_buy,
      detail,
      course_service: services,
      stock: 0,
    });
  })
  .get('/api/app/classpack/screen', () =>
    ok({
      courseClassify: packageCategories,
      ...hourKinds,
    }),
  )
  .get('/api/app/classpack/packdetail/:id', (c) => {
    const found = periodPackages.find(({ id }) => id === Number(c.req.param('id')));
    if (!found) return fail(201, '课时包不存在');
    // Numbers are turned into names for display. A package without a known grade gets an empty
    // text.
    return ok({
      ...found,
      classify_name: packageCategories.find(({ id }) => id === found.course_classify_id)?.classify_name,
      grade_name: hourKinds.grades.find(({ id }) => id === found.grade_id)?.name ?? '',
      dispatch_type: 1,
      pack_item: [{ sub_name: subjectOfHours(found), class_hours: found.pack_num }],
      content_detail: '<p>购买后在“约课”中选择老师和时间，每节课消耗 1 至 2 课时，以老师的页面为准。</p>',
    });
  })
  .get('/api/app/classpack/packlist/index', (c) => {
    // For each filter the wanted number must be 0 or equal the field. With grade_id=3 and nothing
    // else, the other four are 0 and pass, so packages of grade 3 remain.
    const fits = (pack: (typeof periodPackages)[number]) =>
      hourFilters.every((key) => [0, pack[key]].includes(Number(c.req.query(key) ?? 0)));
    return page(periodPackages.filter(fits), c);
  });
