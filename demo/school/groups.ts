import { type Context, Hono } from 'hono';
import { HOUR, now, ok, page, people, seconds, seed, visitor } from '../kit';
import { type Course, catalogue } from './catalogue';
import { classOf } from './classes';
import { pictures } from './pictures';
import { goods } from './shop';

/** A product at a lower price for groups. */
export interface Offer {
  id: number;
  /** A `GroupBuyType`: 1 course, 2 goods, 3 class. */
  type: number;
  product: number;
  /** In fen. */
  spell_price: number;
  head_price: number;
  user_num: number;
  stock: number;
  start_time: number;
  end_time: number;
}

/** Who opened it stands first. */
export interface Group {
  id: number;
  offer: number;
  members: { uid: number; join_at: number }[];
  end_time: number;
}

const records = seed(() => {
  const time = seconds();
  const isOffered = ({ is_join_spell }: Course) => is_join_spell === 1;
  const offers: Offer[] = catalogue.courses.filter(isOffered).map(({ id, price }, index) => ({
    id: index + 1,
    type: 1,
    product: id,
    spell_price: Math.round(price * 0.7),
    head_price: index === 0 ? Math.round(price * 0.6) : 0,
    user_num: 3,
    // One has no place left.
    stock: id === 45 ? 0 : 60,
    start_time: time - 24 * HOUR,
    end_time: time + (20 + index * 7) * HOUR,
  }));
  offers.push({ ...offers[0], id: offers.length + 1, type: 2, product: 4, spell_price: 9_900, head_price: 0 });
  offers.push({ ...offers[0], id: offers.length + 1, type: 3, product: 2, spell_price: 298_000, head_price: 0 });
  const of = (product: number) => offers.find((offer) => offer.product === product)?.id ?? 0;
  const group = (id: number, product: number, uids: number[]): Group => ({
    id,
    offer: of(product),
    members: uids.map((uid, index) => ({ uid, join_at: time - HOUR + index * 600 })),
    end_time: time + (id + 1) * HOUR,
  });
  return {
    offers,
    // The first student waits for others in one group, and has another one complete.
    groups: [
      group(1, 8, [101, 102]),
      group(2, 8, [103]),
      group(3, 43, [1, 104]),
      group(4, 44, [105, 1, 106]),
      group(5, 4, [1, 107, 108]),
      // Nobody else came.
      { ...group(6, 11, [1]), end_time: time - HOUR },
      group(7, 2, [109]),
      group(8, 4, [110]),
    ],
  };
});

const isComplete = (group: Group) => group.members.length >= (offerOf(group.offer)?.user_num ?? 0);

/** 1 complete, 2 waiting, 3 failed. */
export const groupStatus = (group: Group) => {
  if (isComplete(group)) return 1;
  return group.end_time > now() / 1000 ? 2 : 3;
};

export const allOffers = () => records.offers;

export const offerOf = (id: unknown) => records.offers.find((offer) => offer.id === Number(id));
export const groupOf = (id: unknown) => records.groups.find((group) => group.id === Number(id));

export const offerFor = (type: number, product: unknown) =>
  records.offers.find((offer) => offer.type === type && offer.product === Number(product));

const groupsOf = (offer: Offer) => records.groups.filter((group) => group.offer === offer.id);

const ownGroup = (offer: Offer, uid = 0) =>
  groupsOf(offer).findLast((group) => groupStatus(group) !== 3 && group.members.some((member) => member.uid === uid));

/** Places that are taken; those of groups that failed are free again. */
const takenOf = (offer: Offer) =>
  groupsOf(offer)
    .filter((group) => groupStatus(group) !== 3)
    .reduce((sum, { members }) => sum + members.length, 0);

export const isSoldOut = (offer: Offer) => takenOf(offer) >= offer.stock;

/** Why somebody cannot buy in a group, if there is a reason; the group 0 is one yet to be opened. */
export function groupProblem(offerId: unknown, groupId: unknown, uid: number) {
  const offer = offerOf(offerId);
  if (!offer || offer.end_time < now() / 1000) return '拼团活动已结束';
  const group = groupOf(groupId);
  if (group && groupStatus(group) !== 2) return '这个团已满，换一个团试试';
  const own = ownGroup(offer, uid);
  if (own && groupStatus(own) === 2) return '您已参加该商品的拼团';
  return isSoldOut(offer) ? '拼团名额已售罄，可单独购买' : '';
}

/** Joins the group, or opens one for the group 0; gives the group. */
export function joinGroup(offerId: number, groupId: number, uid: number): Group | undefined {
  const offer = offerOf(offerId);
  if (!offer) return undefined;
  const time = seconds();
  const member = { uid, join_at: time };
  const known = groupOf(groupId);
  if (known && groupStatus(known) === 2) {
    known.members.push(member);
    return known;
  }
  const opened = { id: records.groups.length + 1, offer: offerId, members: [member], end_time: time + 24 * HOUR };
  records.groups.push(opened);
  return opened;
}

const names = ['陈浩然', '周一诺', '吴思远', '郑可欣', '孙子墨', '何雨桐', '许嘉言'];

/** Students of the school, and others who only buy in groups. */
export function buyer(uid: number) {
  const known = people.users.find(({ id }) => id === uid);
  if (known) return { uid, nickname: known.nickname, avatar: known.avatar };
  return { uid, nickname: names[uid % 7], avatar: Object.values(pictures.students)[uid % 8] };
}

/** The offer of a product as its page shows it to this user. */
function offerInfo(c: Context, offer: Offer) {
  const taken = takenOf(offer);
  const own = ownGroup(offer, visitor(c)?.id);
  const course = catalogue.courses.find(({ id }) => offer.type === 1 && id === offer.product);
  const article = goods.find(({ id }) => offer.type === 2 && id === offer.product);
  const group = offer.type === 3 ? classOf(offer.product) : undefined;
  return {
    ...offer,
    price: (course ?? article ?? group)?.price ?? 0,
    course_type: course?.course_type ?? 0,
    goods_id: article?.id ?? 0,
    sales_num: Math.min(taken, offer.stock),
    join_num: taken,
    group_id: own?.id ?? 0,
    is_join_spell: own ? 1 : 0,
    group_status: own ? groupStatus(own) : 0,
    is_show_group: 1,
  };
}

const TYPES: Record<string, number> = { course: 1, goods: 2, class: 3 };

/** Buying in groups: offers, the groups that wait for others, and who is in them. */
export const groups = new Hono()
  .get('/api/app/spellGroupInfo/:id/:type', (c) => {
    const offer = offerFor(TYPES[c.req.param('type')], c.req.param('id'));
    return ok(offer ? offerInfo(c, offer) : null);
  })
  .get('/api/app/spellGroup/:offer', (c) => {
    const offer = offerOf(c.req.param('offer'));
    const waiting = offer ? groupsOf(offer).filter((group) => groupStatus(group) === 2) : [];
    const rows = waiting.map((group) => {
      const leader = buyer(group.members[0].uid);
      return {
        group_id: group.id,
        spell_id: group.offer,
        group_leader_avatar: leader.avatar,
        group_leader_nickname: leader.nickname,
        left_num: (offer?.user_num ?? 0) - group.members.length,
        end_time: group.end_time,
        is_join_spell_item: group.members.some(({ uid }) => uid === visitor(c)?.id) ? 1 : 0,
      };
    });
    return page(rows, c);
  });
