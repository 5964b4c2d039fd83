import { pictures } from '../pictures';

/** One package for each thing that the school can say of it; the names count their papers. */
export const packages = ['上册', '下册', '真题', '押题', '基础', '冲刺', '会员', '内部'].map((name, index) => ({
  id: index + 1,
  name: `教师资格模拟卷 · ${name}`,
  description: '依照考试大纲命题，含客观题与主观题，交卷后查看解析。',
  practiceNum: 860 + index * 137,
  price: [4900, 0, 1990, 0, 0, 2900, 0, 0][index],
  type: index + 1,
  cover_img: pictures.courses.teaching,
  papers: [1, 2, 3].map((number) => ({ id: index * 10 + number, name: `第${number}套`, practiceNum: 120 * number })),
}));

/** Buying a package opens it. */
const bought = new Map<number, Set<number>>();
export const openPackage = (uid: number, id: number) => bought.set(uid, new Set([...(bought.get(uid) ?? []), id]));

export function packageFor(uid: number, { type, papers, price, ...record }: (typeof packages)[number]) {
  const isOpen = bought.get(uid)?.has(record.id);
  const show = { type: isOpen ? 4 : type, price: Math.round(price * 0.8), original_price: price, need_order: 0 };
  return { ...record, price, exams_count: papers.length, show, exam: papers };
}
