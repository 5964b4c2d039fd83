/*
 * Serves the list of classes and the page of a single one, both passed through classFor so that
 * they carry what the visitor has bought. The list draws on the classes on sale alone, while the
 * page looks up by classOf and so also finds former classes and those of campaigns. A membership,
 * where there is one, decides how long the class is valid.
 */
import { type Context, Hono } from 'hono';
import { HOUR, ok, page, seconds, visitor } from '../kit';
import { categories, classes, classFor, classOf, coursesOf, type Group, grades, membershipOf, nameOf } from './classes';
import { commissionOf } from './commission';
import { couponsFor } from './coupons';
import { daysLeft } from './enrolments';
import { teachingPeriod } from './outline';

/**
 * The value of order_by is a place in this list; without it the request gets place 0, the order by
 * id.
 */
const ORDERS: ((a: Group, b: Group) => number)[] = [
  (a, b) => a.id - b.id,
  (a, b) => b.id - a.id,
  (a, b) => b.sales_num - a.sales_num,
  (a, b) => a.price - b.price,
  (a, b) => b.price - a.price,
];

/** The class as its page shows it to a visitor. */
function infoFor(c: Context, found: Group) {
  const own = membershipOf(visitor(c), found.id);
  // A member's until of 0 means for ever, and ?? keeps it where || would not. For others the time
  // counts from now, as if they bought at this moment.
  const valid_time = own?.until ?? (found.days ? seconds() + found.days * 24 * HOUR : 0);
  return {
    ...classFor(visitor(c))(found),
    min_class_id: found.id,
    course_classify_name: nameOf(categories, found.category),
    grade_name: nameOf(grades, found.grade),
    valid_type: found.days ? 2 : 1,
    valid_time,
    valid_end_days: String(daysLeft(own?.until ?? 0)),
    courses: coursesOf(found).map((course) => {
      const { total_periods, ...period } = teachingPeriod(course);
      return { ...course, ...period, section_num: total_periods };
    }),
    introduction:
      found.id === 3
        ? ''
        : `<p><b>${found.name}</b>由班主任全程带班：每天督学，每周测评，每月一次班会。</p><p>入班后即可学习全部班级课程，并加入班级学习群。</p>`,
  };
}

/** The classes that are sold. */
export const classPages = new Hono()
  .get('/api/app/stateSchool/class/index', (c) => {
    const number = (name: string) => Number(c.req.query(name)) || 0;
    // 0 stands for no filter, and number also gives 0 for a missing or unreadable value.
    const isWanted = (found: Group) =>
      [0, found.category].includes(number('course_classify_id')) && [0, found.grade].includes(number('grade_id'));
    // The filter makes a new array, so sorting it does not reorder the shared classes.
    return page(
      classes
        .filter(isWanted)
        .sort(ORDERS[number('order_by')])
        .map(classFor(visitor(c))),
      c,
    );
  })
  .get('/api/app/stateSchool/class/show/:id', (c) => {
    const found = classOf(c.req.param('id'));
    if (!found) return ok([]);
    return ok({
      info: infoFor(c, found),
      coupon: couponsFor(visitor(c), 5, found.id),
      recommend: [],
      distribute_item: commissionOf(visitor(c), found.price),
    });
  });
