/*
 * Answers what campaign pages ask for: courses, written pages, a prize draw and a contact form.
 * The draw is the part with state: the awards that a student already has decide what the next draw
 * gives and when draws end, and the address for a prize is added to its award afterwards. Pages,
 * prizes and the form's fields are fixed tables that requests only read.
 */
import { type Context, Hono } from 'hono';
import { fail, ok, seed, takeCode, user, visitor } from '../kit';
import { courseOf } from './catalogue';
import { couponOf, giveCoupon } from './coupons';
import { owns } from './enrolments';
import { pictures } from './pictures';

const landing = {
  background_image: pictures.posters.books,
  btn_title: '免费领取备考资料',
  land_page_attr: [
    { id: 1, type: '2', title: '姓名' },
    { id: 2, type: '1', title: '手机号' },
    { id: 3, type: '3', title: '想了解的内容' },
  ],
};

/**
 * The lines go into the page as HTML, which is how pages pass links, pictures and forms; a plain <
 * or & in a text has to be written as an entity.
 */
const written = (name: string, ...lines: string[]) => ({
  name,
  content: `<div style="padding:15px"><h2>${name}</h2>${lines.map((line) => `<p>${line}</p>`).join('')}</div>`,
});

const tutor = (id: number, name: string) => `<a href="/pgs2308detail?index=${id}">${name}</a>`;

/** Pages that the school has written itself, by their numbers; the third is a tour. Campaigns lead to the others but the first. */
const customPages: Record<number, ReturnType<typeof written>> = {
  1: written(
    '关于思途学堂',
    '十二年专注大学生学习：考研、四六级、考证，一站学完。',
    `<img src="${pictures.banners.season}" style="width:100%">`,
    '全国 8 个校区，300 位专职老师，直播、录播、面授相结合。',
  ),
  2: written(
    '在线估分',
    '参考答案在每科考试结束后两小时公布，对照答案即可估算自己的分数。',
    '政治：单选 16 分，多选 34 分，分析题 50 分。',
    '英语：客观题 60 分，翻译与写作 40 分。',
    '数学：选择与填空 80 分，解答题 70 分。',
  ),
  4: written(
    '匹配学长学姐',
    '现在最需要帮助的是什么？',
    `数学不知从哪里下手：${tutor(0, '陈学长')}`,
    `英语作文离不开模板：${tutor(7, '沈学姐')}`,
    `背书搭不起框架：${tutor(2, '苏学姐')}`,
    `复试没有把握：${tutor(17, '邓学长')}`,
    '也可以把目标院校与专业告诉助教老师，由我们为您匹配。',
  ),
  // Codes of study groups lead here, also those in the campaigns' pictures.
  5: written(
    '学习群与助教老师',
    '告诉助教老师您的目标，老师会拉您进群，并把资料、福利和备考规划发给您。',
    '<a href="/demo/chat?mcid=school&mpid=befor">联系助教老师</a>',
    '老师每天 9:00–22:00 在线。',
  ),
  6: written(
    '隐私政策说明',
    '您留下的姓名、专业和手机号，只用于老师与您联系并制定备考规划。',
    '未经您的同意，我们不会把这些信息提供给他人。',
    '您可以随时联系客服，查询、更正或删除这些信息。',
  ),
};

/** With a film of another site, a page of this one, and a form. */
const tour = (c: Context) =>
  written(
    '走进校区',
    '先看看教室，再预约参观。',
    `<iframe src="${new URL('/demo/lesson.mp4', c.req.url).href.replace('localhost', '127.0.0.1')}" width="640" height="360" title="校区视频"></iframe>`,
    '<iframe src="/demo/room"></iframe>',
    '<form action="/demo/chat"><input name="name" aria-label="姓名" placeholder="姓名"> <button>预约参观</button></form>',
  );

/**
 * All signs share one ending, so 'ticket' becomes /pictures/icons/outline/ticket-a70c1b.svg. A new
 * sign needs a picture stored under that ending.
 */
const icon = (name: string) => `/pictures/icons/outline/${name}-a70c1b.svg`;
/**
 * Only a price_type of 1 has an effect here, as the draw then looks for a coupon to give; prizes
 * of other types are just recorded.
 */
const prize = (price_id: number, price_name: string, sign: string, price_type: number) => ({
  price_id,
  price_name,
  price_image: icon(sign),
  price_type,
});

/** What can be won at the first draw, and from the second on. */
const steps = [
  [
    prize(99, '谢谢惠顾', 'mood-smile', 0),
    prize(2, '20.5元优惠券', 'ticket', 1),
    prize(3, '考研真题集', 'book', 2),
    prize(4, '8.5折优惠券', 'ticket', 1),
    prize(5, '规划课', 'headset', 5),
    prize(6, '帆布书包', 'backpack', 2),
    prize(10, '雨伞', 'umbrella', 2),
    prize(11, '10元优惠券', 'ticket', 1),
  ],
  [
    prize(99, '谢谢惠顾', 'mood-smile', 0),
    prize(7, '保温杯', 'cup', 2),
    prize(8, '50元优惠券', 'ticket', 1),
    prize(9, '错题本', 'notebook', 2),
    prize(10, '雨伞', 'umbrella', 2),
    prize(11, '10元优惠券', 'ticket', 1),
    prize(12, '台灯', 'lamp', 2),
    prize(13, '规划课', 'headset', 5),
  ],
];

/** Draws tell their numbers as text. */
const inWords = (record: object) =>
  Object.fromEntries(
    Object.entries(record).map(([key, value]) => [key, typeof value === 'number' ? String(value) : value]),
  );

/** Everybody wins the same, one after the other: a book, the first of the school's coupons, and nothing. */
const LUCK = [3, 8, 99];

/**
 * Ids run through the awards of all students together, from 1 and without gaps, because awards are
 * only ever appended.
 */
const draws = seed(() => ({ awards: [] as { id: number; user: number; prize: object; address: string }[] }));
/**
 * The filtered list is new but holds the stored awards themselves, so a change to one of them is
 * kept.
 */
const awardsOf = (c: Context) => draws.awards.filter((award) => award.user === user(c).id);

/** The pages of the school's campaigns, as far as they ask for anything. */
export const campaigns = new Hono()
  .get('/api/app/customTopic/:id', (c) => {
    const id = c.req.param('id');
    const course = courseOf(id);
    if (!course) return fail(201, '页面已下架');
    const info = { ...course, course_details: `<p>随书附赠：${course.title}</p>`, is_buy: owns(visitor(c), course) };
    return ok({
      course_name: course.title,
      video_id: id === '1' ? '176097676' : '',
      course_id: course.id,
      course: { info },
    });
  })
  .post('/api/app/activity2023/addActivity', () => ok())
  .post('/api/app/activity/getActiveStatus', (c) => ok({ result: awardsOf(c).length }))
  .get('/api/app/activity/getPriceFromStep/:step', (c) => ok(steps[Number(c.req.param('step')) - 1] ?? steps[1]))
  .post('/api/app/activity/addResultFromStep', (c) => {
    // A draw that wins nothing is recorded as an award too, so this counts all draws so far and
    // serves as the index into LUCK. After three draws the next is refused.
    const drawn = awardsOf(c).length;
    if (drawn === LUCK.length) return fail(201, '您的抽奖次数已用完');
    // The first draw takes prize 3 from the first list, the second prize 8 from the second list.
    // For the third, Math.min(2, 1) stays at the second list, which holds 99. A number in LUCK
    // must be in the list of its draw, or an empty prize is recorded.
    const won = steps[Math.min(drawn, 1)].find(({ price_id }) => price_id === LUCK[drawn]);
    // push returns the new length, which equals the id just given. Removing awards would break
    // this match and could give an id twice.
    const id = draws.awards.push({ id: draws.awards.length + 1, user: user(c).id, prize: won ?? {}, address: '' });
    // The coupon given is number 1 whatever the prize is called; if there is none, the prize is
    // still recorded and answered.
    const coupon = won?.price_type === 1 && couponOf(1);
    if (coupon) giveCoupon(user(c), coupon);
    // The prize is spread after the coupon so that its fields win where both have the same name.
    // Without a coupon, that spread adds nothing.
    return ok(inWords({ ...coupon, ...won, active_award_id: id }));
  })
  .get('/api/app/activity/getList', (c) =>
    ok({ list: awardsOf(c).map(({ prize: won, id, address }) => inWords({ ...won, id, address })) }),
  )
  .post('/api/app/activity/updateFormByActiveId', async (c) => {
    const { active_award_id, address } = await c.req.json();
    const award = awardsOf(c).find(({ id }) => id === active_award_id);
    if (!award) return fail(201, '没有找到这个奖品');
    award.address = address;
    return ok();
  })
  .get('/api/app/customPage/:id', (c) => {
    const id = Number(c.req.param('id'));
    // The tour is built for each request because the address of its film depends on the request's
    // own. Numbers without a page, and ids that are not numbers, get page 1.
    return ok(id === 3 ? tour(c) : (customPages[id] ?? customPages[1]));
  })
  .get('/api/app/linkAttr/getLandPageDetail/:id', () => ok(landing))
  .post('/api/app/linkAttr/setTotal/:id/:channel', () => ok())
  .post('/api/app/linkAttr/add', async (c) => {
    // The form arrives as JSON text inside the JSON body, hence the second parse.
    const values: { type: number; content: string; code?: string }[] = JSON.parse((await c.req.json()).content);
    // Only fields of type 1 are looked at, with an empty code where none was sent. The result of
    // takeCode is not used, so nothing but an exception from it keeps the form from being
    // accepted.
    for (const { type, content, code = '' } of values) if (type === 1) takeCode(content, 'landPageChannelLink', code);
    return ok();
  });
