/*
 * Puts together the home page and answers for banners, launch adverts and search. Slides, offers
 * and adverts are fixed lists made on loading, while blocks and search lists are built per
 * request, because rows for courses, classes and packages depend on the visitor. The home page
 * ranks recommended courses by the student's goals and then cuts the list. Search picks a list by
 * the number of its kind and filters it by the fields that hold names.
 */
import { BannerLinkTypeEnum as Link } from '@common/enum/BannerLink';
import { CourseTypeEnum } from '@common/enum/CourseType';
import { type Context, Hono } from 'hono';
import { ok, page, visitor } from '../kit';
import { type Course, catalogue, courseOf } from './catalogue';
import { classes, classFor } from './classes';
import { rowFor } from './enrolments';
import { packagesFor, periodPackages } from './packages';
import { pictures } from './pictures';
import { library } from './reading';
import { goods } from './shop';
import { fitsGoals } from './student';
import { teachers } from './teachers';

/**
 * Targets go out as text, so course 8 becomes '8' beside paths such as '/vip'; link_type tells how
 * to read them.
 */
const banner = (banner_img: string, link_type: Link, link_content: string | number = '') => ({
  banner_img,
  link_type,
  link_content: String(link_content),
});

const { banners, adverts } = pictures;

/**
 * Sent for any banner `type` but '2', and when none is given.
 */
const slides = [
  banner(banners.season, Link.LINK, '/course_list'),
  banner(banners.live, Link.COURSE, 1),
  banner(banners.exam, Link.LINK, '/practise'),
  banner(banners.books, Link.GOODS, 1),
];

const offers = [
  banner(banners.group, Link.COURSE, 8),
  banner(banners.membership, Link.LINK, '/vip'),
  banner(banners.invite, Link.LINK, '/distribute_recruit'),
];

/** Active adverts have the status 1; their type is the kind of their target plus one, and 3 refers to `count_type`. */
const launchAdverts = [
  { status: 1, cover_img: adverts.launch, type: 2, count_type: 0, link: '/projectBeginStudy', title: '开学季' },
  { status: 2, cover_img: adverts.gift, type: 1, count_type: 0, link: '', title: '已结束的活动' },
];

/** The courses of each block by its number; the home page shows the first of them. */
export const recommended: Record<number, number[]> = {
  1: [5, 14, 8, 15, 7, 25, 30, 43, 9, 17, 6, 32],
  2: [2, 16, 20, 1, 3, 4],
  11: [17, 25, 32, 7, 15, 21, 22, 23, 29],
  12: [11, 26, 34, 9, 20, 24, 33, 45],
};

/**
 * A block for every kind of row, with courses for the student's exam goals first. "More" leads to the block's own
 * records, or to all.
 */
function blocks(c: Context) {
  const row = rowFor(visitor(c));
  // The number goes out as both id and type. Where firstOf fills the list it takes the same number
  // as its key in `recommended`, so the two arguments must agree.
  const block = (type: number, name: string, list: object[], show_more_url = 2) => ({
    channel_info: { id: type, name, type, show_more: 1, show_more_url },
    list,
  });
  // A number instead of a boolean, so that the sort can subtract: 1 for a course that fits, 0 for
  // one that does not.
  const fits = (course: Course) => Number(fitsGoals(visitor(c)?.id ?? 0, course));
  // Sorting comes before the cut, so a course late in the list can still be shown. The sort is
  // stable: if just 25 and 43 fit in block 1, it shows 25, 43, 5, 14. Numbers without a course are
  // dropped by flatMap, which also makes a new array, so `recommended` keeps its order.
  const firstOf = (id: number) =>
    recommended[id]
      .flatMap((course) => courseOf(course) ?? [])
      .sort((a, b) => fits(b) - fits(a))
      .slice(0, 4)
      .map(row);
  const isOpen = ({ course_type }: Course) => course_type === CourseTypeEnum.PUBLIC_CLASS;
  return [
    block(5, '今日直播', catalogue.courses.filter(isOpen).map(row)),
    block(1, '热门好课', firstOf(1), 1),
    block(10, '精品班级', classes.slice(0, 3).map(classFor(visitor(c)))),
    block(3, '名师推荐', teachers.slice(0, 3)),
    block(2, '免费试听', firstOf(2), 1),
    block(9, '超值课程包', packagesFor(visitor(c)).slice(0, 2)),
    block(8, '约课课时包', periodPackages.slice(0, 2)),
    block(7, '教材文具', goods.slice(0, 3)),
    block(4, '口语与写作老师', [teachers[1], teachers[5]], 1),
    block(11, '考证专区', firstOf(11), 1),
    block(12, '亲子时光', firstOf(12), 1),
    block(6, '学堂资讯', library.news.slice(0, 4)),
  ];
}

/** What a search of each kind looks through, by the number of the kind. */
const searched = (c: Context): Record<string, object[]> => ({
  1: catalogue.courses.map(rowFor(visitor(c))),
  3: teachers,
  4: goods,
  5: packagesFor(visitor(c)),
  6: periodPackages,
  7: classes.map(classFor(visitor(c))),
});

/**
 * Kinds of records keep their names under different keys. A search reads these keys alone, so a
 * new kind with another key is not found until that is added.
 */
const NAMES = ['title', 'name', 'package_name', 'real_name', 'subject'];

export const home = new Hono()
  .get('/api/app/recommend/appIndex', (c) => ok(blocks(c)))
  .get('/api/app/banner', (c) => ok(c.req.query('type') === '2' ? offers : slides))
  .get('/api/app/banner2', () => ok([banner(adverts.gift, Link.LINK, '/couponAdd?id=1')]))
  .get('/api/app/startApp', () => ok(launchAdverts))
  .get('/api/app/appDownLoadLog', () => ok())
  .get('/api/app/search', (c) => {
    // Without keywords, each record with one of the NAMES matches, since any text includes the
    // empty one. A type that is no key of the lists, such as 2, gives an empty page.
    const { type = '1', keywords = '' } = c.req.query();
    const isFound = (record: object) =>
      Object.entries(record).some(([name, text]) => NAMES.includes(name) && String(text).includes(keywords));
    // Filtering comes before paging, so pages are cut from the matches.
    return page((searched(c)[type] ?? []).filter(isFound), c);
  });
