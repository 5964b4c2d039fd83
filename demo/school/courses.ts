import { CourseTypeEnum } from '@common/enum/CourseType';
import { type Context, Hono } from 'hono';
import { fail, ok, page, visitor } from '../kit';
import { type Course, catalogue, outline, owns, rowFor, type Subject, subjects } from './catalogue';
import { packages, periodPackages } from './packages';
import { teacherOf } from './teachers';

/** The categories of the filter menu, by number. */
const groups: Record<string, Subject[]> = {
  升学考研: ['math', 'postgraduate', 'english'],
  职业考证: ['accounting', 'teaching', 'civil', 'coding'],
  中小学同步: ['physics', 'chemistry', 'writing'],
  兴趣素养: ['painting', 'calligraphy'],
};

const find = (id: string | number) => catalogue.courses.find((course) => course.id === Number(id));

const has = (c: Context, name: string) => Boolean(Number(c.req.query(name)));

/** Every filter that the request names. */
function fits(c: Context) {
  const number = (name: string) => Number(c.req.query(name));
  const keywords = c.req.query('keywords') ?? '';
  const group = Object.values(groups)[number('classify_id') - 1];
  return (course: Course) =>
    course.title.includes(keywords) &&
    (!has(c, 'course_type') || course.course_type === number('course_type')) &&
    (!has(c, 'is_public') || course.course_type === CourseTypeEnum.PUBLIC_CLASS) &&
    (!has(c, 'is_vip') || course.is_vip === 1) &&
    (!group || group.includes(course.subject));
}

function detail(course: Course, c: Context) {
  const mine = owns(visitor(c), course);
  const { topics, ...taught } = subjects[course.subject];
  const teacher = teacherOf(taught.teacher);
  return {
    ...course,
    course_details: `<p><img src="${course.cover_img}" style="width:100%"></p><h3>课程介绍</h3><p>${course.title}，由${teacher.real_name}老师主讲。${teacher.introduction}</p><h3>你将学到</h3><p>${topics.replaceAll(' ', '、')}。</p>`,
    total_periods: 6,
    status: 1,
    is_buy: mine,
    is_join_study: mine,
    is_go_to_study: 1,
    store_num: 0,
    stock: 0,
    valid_type: 1,
    valid_time: 0,
    valid_end_days: '',
    valid_end_time: 0,
    service: [{ name: '随时回放', description: '直播结束后 24 小时内提供回放。' }],
    enter_end_date: course.end_play_date,
    province_name: '广东省',
    city_name: '广州市',
    district_name: '天河区',
    address: '体育西路 100 号 8 楼',
    code_img: '',
    code_title: '',
    is_allow_sold: 0,
    vipData: course.is_vip ? { is_vip_course: 1, firstVip: { name: '月度会员' } } : [],
  };
}

export const courses = new Hono()
  .get('/api/app/courseBasis', (c) => page(catalogue.courses.filter(fits(c)).map(rowFor(visitor(c))), c))
  .get('/api/app/courseClassify', () =>
    ok({
      classify: Object.keys(groups).map((name, index) => ({ id: index + 1, name, children: [] })),
      attrclassify: [],
    }),
  )
  .get('/api/app/courseInfo/:basis', (c) => {
    const course = find(c.req.param('basis').replace('basis_id=', ''));
    if (!course) return ok([]);
    const distribute_item = { commission_type: 1, commission_rate: 10, commission: 0 };
    return ok({ info: detail(course, c), teachers: course.teachers, couponList: [], distribute_item });
  })
  .post('/api/app/courseChapter', async (c) => {
    const course = find((await c.req.json()).id);
    return course ? ok(outline(course)) : fail(201, '没有找到这门课程');
  })
  .get('/api/app/packageCourse', (c) => page(packages(), c))
  .get('/api/app/classpack/packlist/index', (c) => page(periodPackages, c));
