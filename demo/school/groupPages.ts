/*
 * Serves the pages about group buying: one group in detail, offers by kind, a student's counts of
 * group orders, and the members of a group. The handlers take groups and offers from ./groups and
 * join them to the product that an offer points to by type and number. Type 1 is looked up among
 * courses, 2 among goods and 3 among classes. The handlers answer GET requests and change no
 * record themselves.
 */
import { Hono } from 'hono';
import { DAY, fail, now, ok, page, visitor } from '../kit';
import { courseOf } from './catalogue';
import { classOf } from './classes';
import { allOffers, buyer, groupOf, groupStatus, isSoldOut, offerOf } from './groups';
import { orderOfGroup, purchasesOf } from './orders';
import { lessonsOf } from './outline';
import { goods } from './shop';

/**
 * At most one of the three lookups is made, so each fallback picks whatever was found. The reply
 * has the same keys for every type; a product that is not found gives empty text and zeros.
 */
function productOf(type: number, id: number) {
  const course = type === 1 ? courseOf(id) : undefined;
  const item = type === 2 ? goods.find((article) => article.id === id) : undefined;
  const group = type === 3 ? classOf(id) : undefined;
  return {
    course: course?.title ?? group?.name ?? '',
    course_basis_id: (course ?? group)?.id ?? 0,
    course_type: course?.course_type ?? 0,
    period_number: course ? lessonsOf(course).length : 0,
    book: item?.title ?? '',
    book_id: item?.id ?? 0,
    goods_id: item?.id ?? 0,
    cover_img: (course ?? item)?.cover_img ?? group?.cover_image ?? '',
    price: (course ?? item ?? group)?.price ?? 0,
  };
}

/** The offers of one kind as lists show them. */
const offersOf = (type: number) =>
  allOffers()
    .filter((offer) => offer.type === type)
    .map((offer) => {
      const product = productOf(type, offer.product);
      // Placed after the spread of the offer, this replaces its stored start_time, so lists show a
      // start seven days before the end.
      const start_time = offer.end_time - 7 * DAY;
      return {
        ...product,
        ...offer,
        spell_id: offer.id,
        course_id: product.course_basis_id,
        goods: product.book,
        start_time,
      };
    });

/** The groups' own pages, for members and for those whom they invite. */
export const groupPages = new Hono()
  .get('/api/app/spell/group/detail/:id', (c) => {
    const group = groupOf(c.req.param('id'));
    const offer = offerOf(group?.offer);
    // An unknown group leaves offerOf with undefined, which becomes NaN and matches no offer, so
    // one check covers both.
    if (!group || !offer) return fail(201, '没有找到这个团');
    // This end_time is the group's own deadline; the offer's goes out as spell_group_end_time, and
    // the two can differ.
    const { members, end_time } = group;
    const uid = visitor(c)?.id;
    const order = orderOfGroup(uid, group.id);
    return ok({
      ...productOf(offer.type, offer.product),
      type: offer.type,
      spell_id: offer.id,
      spell_price: offer.spell_price,
      spell_group_status: offer.end_time > now() / 1000 ? 1 : 3,
      spell_group_end_time: offer.end_time,
      sold_out: isSoldOut(offer) ? 1 : 0,
      user_num: offer.user_num,
      join_num: members.length,
      end_time,
      group_status: groupStatus(group),
      group_users: members.map((member) => buyer(member.uid)),
      is_join_group: members.some((member) => member.uid === uid) ? 1 : 0,
      order_id: order?.id ?? 0,
      pay_status: order?.pay_status ?? 0,
    });
  })
  .get('/api/app/spell/group', (c) => page(offersOf({ course: 1, goods: 2 }[c.req.query('type') ?? ''] ?? 3), c))
  .get('/api/app/mysqlSpell/also/like', () => ok({ book: offersOf(2), course: offersOf(1) }))
  .get('/api/app/my/spell/group', (c) => {
    const own = purchasesOf(visitor(c)?.id ?? 0).filter(({ spell_id }) => spell_id > 0);
    // The counts can overlap: an unpaid order with order_status 1, pay_status 1 and group_status 2
    // is in the first and the second.
    const count = (isWanted: (order: (typeof own)[number]) => boolean) => own.filter(isWanted).length;
    return ok({
      wait_for_pay: count(({ order_status, pay_status }) => order_status === 1 && pay_status === 1),
      spelling: count(({ order_status, group_status }) => order_status === 1 && group_status === 2),
      finished: count(({ order_status }) => order_status === 2),
    });
  })
  .get('/api/app/spell/group/users/:id', (c) => {
    // An unknown group gives an empty list, not a failure. Index 0 marks the opener because
    // joinGroup adds members at the end, so the order must be kept.
    const members = groupOf(c.req.param('id'))?.members ?? [];
    return ok(
      members.map(({ uid, join_at }, index) => ({ ...buyer(uid), join_at, is_open_user: index === 0 ? 1 : 2 })),
    );
  });
