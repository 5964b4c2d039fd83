/*
 * Holds the packages of papers, works out what each costs a student and serves them with their
 * prices. The packages are fixed, while purchases are kept in bought: openPackage adds to it and
 * hasPapers asks it. The type of a package steers both the price in priceFor and the label that
 * packageFor shows.
 */
import { showTypeEnum as Show } from '@feature/practise/bean/paperRecords';
import { QuestionTypeKey as Kind } from '@feature/practise/enum/practise';
import { Hono } from 'hono';
import { fail, ok, page, seed, visitor } from '../../kit';
import { levelOf, paperPrices } from '../members';
import { pictures } from '../pictures';

/** What each paper is made of. */
export const parts = [
  { name: '一、单项选择题', introduce: '每题 2 分，四个选项中只有一个正确。', kind: Kind.SINGLECHOICE, count: 10 },
  { name: '二、判断题', introduce: '每题 2 分，判断说法是否正确。', kind: Kind.JUDGMENT, count: 5 },
  { name: '三、填空题', introduce: '每空 2 分，写出准确的答案。', kind: Kind.FILLBLANK, count: 3 },
  { name: '四、简答题', introduce: '每题 2 分，条理清楚，要点完整。', kind: Kind.BRIEFANSWER, count: 2 },
];

/** One package for each thing that the school can say of it; the names count their papers. */
export const packages = ['上册', '下册', '真题', '押题', '基础', '冲刺', '会员', '内部'].map((name, index) => ({
  id: index + 1,
  name: `教师资格模拟卷 · ${name}`,
  description: '依照考试大纲命题，含客观题与主观题，交卷后查看解析。',
  practiceNum: 860 + index * 137,
  price: [4900, 0, 1990, 0, 0, 2900, 3900, 0][index],
  type: index + 1,
  cover_img: pictures.courses.teaching,
  papers: [1, 2, 3].map((number) => ({ id: index * 10 + number, name: `第${number}套`, practiceNum: 120 * number })),
}));

/** Buying a package opens it. */
const bought = seed(() => ({ by: {} as Record<number, number[]> }));
/**
 * The same id may be added twice; that does no harm, because hasPapers asks only whether it is
 * there.
 */
export function openPackage(uid: number, id: number) {
  bought.by[uid] = [...(bought.by[uid] ?? []), id];
}

export const hasPapers = (uid: number, id: number) => bought.by[uid]?.includes(id) ?? false;

type Package = (typeof packages)[number];

/** What a package costs a student. Members get some for less, and some for nothing. */
export function priceFor(uid: number, { type, price }: Package) {
  // The row for the student's level, if there is one. Without it, or for a package with one price
  // for everybody, the full price stands; package 1 costs 4900, but 1960 for the member in the
  // tests.
  const own = paperPrices(price).find(({ vip_id }) => vip_id === levelOf(uid));
  if (!own || type === Show.Price) return price;
  return type === Show.VipFree ? 0 : own.vip_price;
}

function packageFor(uid: number, known: Package) {
  const { papers, price, ...record } = known;
  const isOpen = hasPapers(uid, known.id);
  const isForOthers = known.type === Show.VipFree && !levelOf(uid);
  // The order matters: a package that was bought shows as open whatever its type, and one that is
  // free for members shows a price to those without a level.
  const type = isOpen ? Show.Deblocking : isForOthers ? Show.Price : known.type;
  // The lowest price of any level, not that of this student. There must be at least one row, as
  // Math.min of nothing is Infinity.
  const lowest = Math.min(...paperPrices(price).map(({ vip_price }) => vip_price));
  const show = { type, price: lowest, original_price: price, need_order: 0 };
  return { ...record, price, exams_count: papers.length, show, exam: papers };
}

/** Packages of papers, and what they cost. */
export const paperPackages = new Hono()
  .get('/api/app/practice/package', (c) =>
    page(
      packages.map((known) => packageFor(visitor(c)?.id ?? 0, known)),
      c,
    ),
  )
  .get('/api/app/practice/package/:id', (c) => {
    const known = packages.find(({ id }) => id === Number(c.req.param('id')));
    return known ? ok(packageFor(visitor(c)?.id ?? 0, known)) : fail(201, '没有找到这套试卷');
  })
  .get('/api/app/practice/discount/:id', (c) =>
    ok(paperPrices(packages.find(({ id }) => id === Number(c.req.param('id')))?.price ?? 0)),
  );
