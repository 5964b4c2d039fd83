import { CourseTypeEnum as Type } from '@common/enum/CourseType';
import { classTitles } from '@feature/project_page/store/classTitles';
import type { Entry } from './catalogue';
import { pictures } from './pictures';

const forExam = { cover: 'examEnglish' } as const;

/** What the campaigns of past seasons still sell: lists leave it out, and buttons name it by these numbers. */
export const seasonCourses: Record<number, Entry> = {
  551: [Type.BIG_CLASS, 'postgraduate', '考研考后估分直播课', 0],
  614: [Type.BIG_CLASS, 'english', '大学英语四级全程班', 399],
  615: [Type.BIG_CLASS, 'english', '大学英语六级全程班', 399],
  983: [Type.BIG_CLASS, 'postgraduate', '开学第一课', 0],
  984: [Type.BIG_CLASS, 'postgraduate', '秋季复习规划课', 0],
  1069: [Type.VIDEO_CLASS, 'english', '考研英语好课：基础与强化', 0, 0, forExam],
  1070: [Type.VIDEO_CLASS, 'math', '考研数学好课：基础与强化', 0],
  1071: [Type.VIDEO_CLASS, 'postgraduate', '考研政治好课：强化与冲刺', 0],
  1072: [Type.BIG_CLASS, 'postgraduate', '考研规划课', 9.9],
  // These come with a printed book.
  405: [Type.VIDEO_CLASS, 'english', '考研英语词汇精讲', 68, 0, { ...forExam, hasGroup: true }],
  420: [Type.VIDEO_CLASS, 'english', '刘老师考研英语词汇精讲', 68, 0, { ...forExam, hasGroup: true }],
  421: [Type.VIDEO_CLASS, 'english', '刘老师考研英语语法与长难句', 68, 0, { ...forExam, hasGroup: true }],
  449: [Type.VIDEO_CLASS, 'math', '2024考研数学基础复习教材', 78, 0, { hasGroup: true }],
  450: [Type.VIDEO_CLASS, 'math', '2024数学基础训练题集（数学一)', 59, 0, { hasGroup: true }],
  451: [Type.VIDEO_CLASS, 'math', '2024数学历年真题解析（数学一)', 59, 0, { hasGroup: true }],
  452: [Type.VIDEO_CLASS, 'math', '2024数学历年真题解析（数学二)', 59, 0, { hasGroup: true }],
  453: [Type.VIDEO_CLASS, 'math', '2024数学历年真题解析（数学三)', 59, 0, { hasGroup: true }],
  454: [Type.VIDEO_CLASS, 'math', '2024数学基础训练题集（数学二)', 59, 0, { hasGroup: true }],
  455: [Type.VIDEO_CLASS, 'math', '2024数学基础训练题集（数学三)', 59, 0, { hasGroup: true }],
  // Inside the phone app the start of a term sells courses in place of classes.
  165: [Type.BIG_CLASS, 'math', '数学一三题名班', 4990],
  166: [Type.BIG_CLASS, 'math', '数学二题名班', 4990],
  168: [Type.BIG_CLASS, 'english', '英语一题名班', 4990, 0, forExam],
  169: [Type.BIG_CLASS, 'english', '英语二题名班', 4990, 0, forExam],
  170: [Type.BIG_CLASS, 'english', '英语领学班', 1080, 0, forExam],
  173: [Type.BIG_CLASS, 'math', '数学领学班', 1080],
};

const titles: Record<number, string> = {
  ...classTitles,
  ...{ 165: '数学一三题名班', 166: '数学二题名班', 168: '英语一题名班', 169: '英语二题名班' },
  ...{ 170: '英语领学班', 173: '数学领学班', 185: '英语一领学班', 186: '英语二领学班', 187: '政治全程班' },
  ...{ 192: '数学题名班', 193: '政治题名班', 194: '英语一题名班', 195: '英语二题名班', 202: '复试体验班' },
  // One campaign calls them by the first half of their names, another one by the second.
  ...{ 262: '英语一全程领学班', 263: '英语二全程领学班' },
  ...{ 301: '数学一全程领学班', 302: '数学二全程领学班', 303: '数学三全程领学班' },
};

/** In yuan, where a campaign tells the price. */
const prices: Record<number, number[]> = {
  0: [192, 193, 194, 195, 202],
  399: [413],
  420: [187],
  599: [410, 412],
  998: [414, 415],
  1080: [156, 157, 223, 224, 297],
  1198: [417],
  1380: [301, 302, 303],
  1597: [416],
  1680: [262, 263],
  3990: [296],
  4990: [227, 228, 231, 232],
  6990: [329, 330, 331, 332, 333],
  7200: [216],
  22400: [218],
  28000: [219],
};
const usualPrices = { 题名: 4990, 全科: 2980, 四科: 2980, 三科: 2480 };

function usualPrice(title: string) {
  if (title.includes('一对一')) return 320 * Number(/\d+/.exec(title) ?? 20);
  return Object.entries(usualPrices).find(([name]) => title.includes(name))?.[1] ?? 1080;
}

/** What is studied in a class, by what its name says, and the cover of those that teach nothing else. */
const taught: [names: string, courses: number[], cover: keyof typeof pictures.courses][] = [
  ['四级', [8], 'english'],
  ['六级', [39], 'english'],
  ['数学 全科 三科 四科', [5, 16], 'math'],
  ['英语一 英语二 英语领 英语入 英语突 英语数 英语政 全科 三科 四科', [39], 'examEnglish'],
  ['政治 全科 三科 四科', [6], 'postgraduate'],
  ['教育学 心理学', [17], 'teaching'],
  ['计算机', [14], 'coding'],
  ['金融学', [15], 'accounting'],
  ['专业课', [13], 'examBundle'],
  ['复试', [27], 'examBundle'],
  ['规划', [1], 'examBundle'],
];

const has = (title: string, names: string) => names.split(' ').some((name) => title.includes(name));

export const seasonClasses = Object.entries(titles).map(([number, title]) => {
  const id = Number(number);
  const told = Object.entries(prices).find(([, ids]) => ids.includes(id))?.[0];
  const parts = taught.filter(([names]) => has(title, names));
  return {
    id,
    title,
    price: Number(told ?? usualPrice(title)),
    courses: parts.flatMap(([, courses]) => courses),
    cover: pictures.courses[parts.length === 1 ? parts[0][2] : 'examBundle'],
  };
});

/** Coupons for classes: their numbers, what they take off, and from which price on, in yuan. */
export const seasonCoupons: [id: number, off: number, from: number][] = [
  [72, 100, 999],
  [84, 300, 2999],
  [96, 200, 1999],
  [161, 100, 1000],
  [162, 300, 3000],
  [163, 500, 5000],
  [644, 100, 1000],
  [645, 500, 5000],
  [872, 50, 500],
  [873, 300, 3000],
  [874, 800, 6000],
  [898, 300, 3000],
  [899, 500, 3000],
  [1306, 300, 3000],
  [1307, 500, 3000],
  [1527, 200, 2000],
  [1528, 400, 3000],
  [1744, 77, 777],
  [1745, 177, 1777],
  [1829, 500, 5000],
  [1856, 300, 3000],
  [2096, 500, 5000],
  [2097, 200, 2000],
];
