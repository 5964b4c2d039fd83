/*
 * Builds what a user passes on to others: cards with a title, text, cover and link, and posters
 * that carry the link as a QR code. A card's record is found by kind and number, cardOf evens out
 * the field names, and linkOf adds who shares it. Posters are put together as SVG from a
 * background, the code and optional extras, then turned into PNG. Group invitations take two
 * requests: the first returns the address of a picture, and the second draws it from the query in
 * that address.
 */
import { readFileSync } from 'node:fs';
import { type Context, Hono } from 'hono';
import { renderSVG } from 'uqr';
import { dayOf, fail, ok, visitor } from '../kit';
import { toPng } from '../pictures';
import { allCourses, courseOf } from './catalogue';
import { challengeOf } from './challenges';
import { allClasses } from './classes';
import { sharedPosts } from './community';
import { packagesFor, periodPackages } from './packages';
import { pictures } from './pictures';
import { library } from './reading';
import { goods } from './shop';
import { teachers } from './teachers';

/** What can be shared, by the number of its kind. */
const shared: Record<string, () => { id: number }[]> = {
  1: () => goods,
  2: () => library.documents,
  3: () => library.news,
  4: sharedPosts,
  5: () => teachers,
  6: () => periodPackages,
  7: () => packagesFor(),
  9: () => allClasses,
};

/** The first of these fields that a record has: each kind names them in its own way. */
const read = (record: object, ...names: string[]) =>
  names.map((name) => (record as Record<string, unknown>)[name]).find(Boolean) ?? '';

/**
 * An empty field counts as absent, so the search goes on to the next name and at last to the
 * default text or the emblem.
 */
const cardOf = (record: object) => ({
  title: read(record, 'title', 'package_name', 'real_name', 'name'),
  text: read(record, 'instruction', 'description', 'marketing_language') || '我在思途学堂学习，推荐给你！',
  cover_img: read(record, 'cover_img', 'cover_image', 'thumb_img', 'photo') || pictures.logos.emblem,
});

/** The link tells who shared it, and whether that should earn something. */
function linkOf(c: Context, address: string) {
  // A relative address gets the host of the request; a full one keeps its own.
  const link = new URL(address, c.req.url);
  // Visitors who are not signed in share as user 1.
  const sharer = String(visitor(c)?.id ?? 1);
  // Using set replaces an earlier sharer in the address, so a link that is passed on names only
  // the latest one. User 3 sharing /course_detail?id=5 with source=1 gets
  // ?id=5&share_source=3&distribute_uid=3.
  link.searchParams.set('share_source', sharer);
  if (c.req.query('source') === '1') link.searchParams.set('distribute_uid', sharer);
  return link.href;
}

const code = (text: string) => renderSVG(text, { border: 2 });
/**
 * Bare base64, without the data: prefix that an image address needs.
 */
const codePicture = (text: string) => toPng(code(text)).toString('base64');

/** A poster with the code of a link in its white field, and what else belongs on it. */
function poster(name: keyof typeof pictures.posters, [x, y, size]: number[], link: string, more = '') {
  // The path is relative to the directory the server was started in.
  const ground = readFileSync(`demo${pictures.posters[name]}`, 'utf8');
  // The code is itself an SVG, placed inside the poster's by giving its root tag a position and
  // size in the poster's units.
  const field = code(link).replace('<svg ', `<svg x="${x}" y="${y}" width="${size}" height="${size}" `);
  // Only the closing tag at the very end is replaced. What is in `more` comes after the code and
  // is therefore drawn above it.
  return new Uint8Array(toPng(ground.replace(/<\/svg>\s*$/, `${field}${more}</svg>`)));
}

/** Where what is recommended has its page, by the number of its kind. */
const products = [
  { page: 'course_detail', rows: allCourses },
  { page: 'goods_detail', rows: () => goods },
  { page: 'classes_detail', rows: () => allClasses },
];

/** Recommends a product to a friend, by a promoter's link if it names one, or to recommend the school too. */
function recommendation(c: Context) {
  const { id, kind, by, promoter } = c.req.query();
  // A promoter takes the credit alone; otherwise the user in `by` is named both as distributor and
  // as sharer.
  const credit = promoter ? `promoter_id=${promoter}` : `distribute_uid=${by}&share_source=${by}`;
  // The credit is appended as it is, so `page` must end in ? or &. Goods 5 recommended by user 3
  // gives /goods_detail?id=5&distribute_uid=3&share_source=3.
  const link = (page: string) => new URL(`/${page}${credit}`, c.req.url).href;
  // These kinds are places in `products`, counted from 0, and differ from those in `shared`:
  // classes are 2 here and 9 there.
  const product = products[Number(kind)];
  const found = product?.rows().find((row) => row.id === Number(id));
  // Without a matching product the poster invites people to become promoters instead of failing.
  if (!found) return poster('recruit', [235, 620, 220], link('distribute_recruit?'));
  const cover = readFileSync(`demo${read(found, 'cover_img', 'cover_image') || pictures.logos.emblem}`, 'base64');
  // The cover is embedded as data, so the poster needs no second file when it is drawn. It is
  // declared as SVG, so covers of products must be SVG files.
  const picture = `<image x="60" y="250" width="570" height="320" href="data:image/svg+xml;base64,${cover}"/>`;
  return poster('recommend', [185, 630, 320], link(`${product.page}?id=${id}&`), picture);
}

export const sharing = new Hono()
  .get('/api/app/share/content/:id', (c) => {
    const { type = '', url = '/' } = c.req.query();
    const found = shared[type]?.().find(({ id }) => id === Number(c.req.param('id')));
    if (!found) return fail(201, '内容已下架，暂时不能分享');
    // The card's text goes out as `detail` here but as `content` for courses.
    const { text: detail, ...card } = cardOf(found);
    return ok({ ...card, detail, url: linkOf(c, url) });
  })
  .get('/api/app/share/:id', (c) => {
    const course = courseOf(c.req.param('id'));
    if (!course) return fail(201, '课程已下架，暂时不能分享');
    const { text: content, ...card } = cardOf(course);
    return ok({ ...card, content, url: linkOf(c, `/course_detail?id=${course.id}`) });
  })
  .get('/api/app/shareTemplate/list', () => {
    const { together, daily, books } = pictures.posters;
    return ok([together, daily, books].map((img, index) => ({ id: index + 1, img })));
  })
  .post('/api/app/getBase64', async (c) => ok({ base64: codePicture((await c.req.json()).url) }))
  .get('/api/app/spell/group/share/:id', (c) => {
    // All that the group page must know travels in this query. An inviter of 0 stands for a
    // visitor who is not signed in.
    const invitation = `group_id=${c.req.param('id')}&invite_uid=${visitor(c)?.id ?? 0}&join_from=7`;
    return ok({ share_url: new URL(`/demo/group.png?${invitation}`, c.req.url).href });
  })
  .get('/demo/group.png', (c) => {
    // The whole query moves unchanged from the picture's address to the link in the code.
    const { origin, search } = new URL(c.req.url);
    return c.body(poster('group', [300, 330, 160], `${origin}/group_detail${search}`), 200, {
      'content-type': 'image/png',
    });
  })
  .get('/demo/recommend.png', (c) => c.body(recommendation(c), 200, { 'content-type': 'image/png' }))
  .get('/api/app/clockIn/app/share/content/:id', (c) => {
    const challenge = challengeOf(c.req.param('id'));
    if (!challenge) return fail(201, '活动不存在，暂时不能分享');
    const { id, title, content, cover_img } = challenge;
    return ok({ title, content, cover_img, url: linkOf(c, `/clockin_detail?id=${id}`) });
  })
  .get('/api/app/clockIn/share/poster/:id', (c) => {
    const challenge = challengeOf(c.req.param('id'));
    // An unknown challenge gets an empty list as a success, unlike the route for its card.
    if (!challenge) return ok([]);
    // The bonus is in hundredths of a yuan: 500 is shown as ¥5.
    const { id, title, bonus, start_time, end_time, others } = challenge;
    return ok({
      title,
      template_img: pictures.posters.clockin,
      code_pic: codePicture(linkOf(c, `/clockin_detail?id=${id}`)),
      money_award: `¥${bonus / 100}`,
      start_date: dayOf(start_time),
      end_date: dayOf(end_time),
      join_num: others,
    });
  });
