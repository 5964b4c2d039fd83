/*
 * An agreement counts as signed once it has a user_name; there is no separate flag, and the check,
 * the two lists and the signing all rest on that. Every route looks among the agreements of the
 * student who asks. Signing changes the stored record, so the other routes see it at once.
 */
import { Hono } from 'hono';
import { DAY, fail, ok, seconds, seed, user } from '../kit';
import { courseOf } from './catalogue';

/**
 * The clauses are numbered by their place in the array, starting at 1, so a new one in the middle
 * shifts the numbers after it.
 */
const body = (title: string) =>
  `<h3>${title}</h3><p>甲方：思途学堂</p><p>乙方：学员本人</p>${[
    '课程自开课之日起提供直播、回放与资料下载服务。',
    '学员应按课程安排学习，并妥善保管账号，不得转借他人。',
    '因学校原因不能开课的，学校在七个工作日内退还全部费用。',
    '学员可在开课前申请退课；开课后按剩余课时比例退费。',
    '课程内容受著作权法保护，未经许可不得录制或传播。',
  ]
    .map((text, index) => `<p>${index + 1}. ${text}</p>`)
    .join('')}`;

/** What some courses want signed before their first lesson; one of them lacks its text. */
const records = seed(() => ({
  list: [
    { id: 1, user: 1, course: 30 },
    { id: 2, user: 1, course: 10, agreement_body: '' },
    { id: 3, user: 1, course: 5, user_name: '林晓雨', id_card: '440106200002290000', mobile: '13800000001' },
  ].map((agreement, index) => ({
    user_name: '',
    id_card: '',
    mobile: '',
    agreement_body: body(courseOf(agreement.course)?.title ?? ''),
    created_at: seconds() - index * DAY,
    ...agreement,
  })),
}));

/**
 * The array is new but its entries are the stored records, which is why signing one through it
 * lasts.
 */
const agreementsOf = (uid: number) => records.list.filter((agreement) => agreement.user === uid);

export const agreements = new Hono()
  .post('/api/app/acu/isSigned', async (c) => {
    const { course_id } = await c.req.json();
    // Other courses pass by the first half, so a course without an agreement counts as signed.
    // With the records as seeded, user 1 gets false for course 30 and true for course 5.
    return ok(agreementsOf(user(c).id).every(({ course, user_name }) => course !== Number(course_id) || user_name));
  })
  .get('/api/app/acu/index', (c) => {
    const isSigned = c.req.query('is_signed') === '1';
    // Any value but '1', or none at all, lists the agreements that still wait for a name.
    const list = agreementsOf(user(c).id).filter(({ user_name }) => Boolean(user_name) === isSigned);
    return ok({
      list: list.map(({ id, course, created_at }) => ({ id, created_at, course_name: courseOf(course)?.title })),
    });
  })
  .get('/api/app/acu/getById/:id', (c) =>
    ok(agreementsOf(user(c).id).find(({ id }) => id === Number(c.req.param('id')))),
  )
  .put('/api/app/acu/add/:id', async (c) => {
    const agreement = agreementsOf(user(c).id).find(({ id }) => id === Number(c.req.param('id')));
    // An unknown id and a signed agreement are both refused, so a stored signature is not
    // overwritten.
    if (!agreement || agreement.user_name) return fail(201, '该协议已签署');
    const { user_name, id_card, mobile } = await c.req.json();
    // Picking three fields keeps the body from changing the id, the owner or the course.
    Object.assign(agreement, { user_name, id_card, mobile });
    return ok();
  });
