/*
 * Lets students redeem cards for courses and lists the cards they have redeemed. The app can first
 * check a number and password, which changes nothing, and then check out, which marks the card and
 * enrols the student. Both go through freeCard, so they refuse a card for the same reasons.
 */
import { Hono } from 'hono';
import { DAY, fail, ok, seconds, seed, user } from '../kit';
import { addressOf } from './addresses';
import { courseOf } from './catalogue';
import { enrol } from './enrolments';

interface Card {
  card_number: string;
  password: string;
  /** What it gives. */
  course: number;
  /** Who has redeemed it, and when. */
  user: number;
  /**
   * In seconds; 0 as long as user is 0, which stands for nobody.
   */
  used_at: number;
}

const records = seed(() => {
  // Without daysAgo a card is free. With 12, it was redeemed by user 1 twelve days before the
  // records were made.
  const card = (card_number: string, password: string, course: number, daysAgo = 0): Card => ({
    card_number,
    password,
    course,
    ...(daysAgo ? { user: 1, used_at: seconds() - daysAgo * DAY } : { user: 0, used_at: 0 }),
  });
  return {
    cards: [
      card('10086', 'abc123', 17),
      // Books come with this one.
      card('10087', 'abc123', 25),
      // In the school's books of English words and grammar.
      card('10420', 'abc123', 420),
      card('10421', 'abc123', 421),
      card('10031', 'xk2026', 30, 12),
      card('10012', 'xk2026', 13, 75),
    ],
  };
});

/** A card that nobody has redeemed, or why it cannot be. */
function freeCard(number: string, password: string): Card | string {
  const card = records.cards.find(({ card_number }) => card_number === number);
  if (card?.password !== password) return '卡号或密码错误';
  return card.user ? '该学习卡已被使用' : card;
}

const hasBooks = ({ course }: Card) => courseOf(course)?.hasBooks;

/** Cards that give a course to whoever knows their password. */
export const studyCards = new Hono()
  .post('/api/app/myStudy', (c) => {
    // The filter copies, so sorting by latest use does not disturb the stored cards.
    const own = records.cards.filter((card) => card.user === user(c).id).sort((a, b) => b.used_at - a.used_at);
    return ok(own.map(({ password, course, ...card }) => ({ ...card, title: courseOf(course)?.title })));
  })
  .get('/api/app/check/course/:number/:password', (c) => {
    user(c);
    const card = freeCard(c.req.param('number'), c.req.param('password'));
    // 2 tells that books come with the course, for which the checkout wants an address.
    return typeof card === 'string' ? fail(201, card) : ok({ status: hasBooks(card) ? 2 : 1 });
  })
  .post('/api/app/checkout/studyCard', async (c) => {
    // The body is read before the card is looked up. From there to the marking nothing waits, so
    // no second request can redeem the same card in between. The marking comes after every
    // refusal, so a failed checkout leaves the card free.
    const who = user(c);
    const { card_number, card_pwd, address_id } = await c.req.json();
    const card = freeCard(card_number, card_pwd);
    if (typeof card === 'string') return fail(201, card);
    if (hasBooks(card) && !addressOf(who.id, address_id)) return fail(201, '请选择收货地址');
    Object.assign(card, { user: who.id, used_at: seconds() });
    enrol(who.id, card.course);
    return ok();
  });
