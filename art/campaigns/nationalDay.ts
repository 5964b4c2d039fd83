/*
 * Makes two records of SVG pictures in one red palette, one for the holiday week and one for the
 * last weeks before the exam. The first is mostly separate pieces: coupons, tabs, one row per
 * class and course covers scaled by 83 over their own height. The second puts nearly everything
 * into a single background 1100 high, where boxes and class names have fixed heights. Since cover
 * uses just the content of the title picture it gets, that content has to carry the title, both
 * boxes and the white panel together.
 */
import { box, type Picture, scaled } from '../draw';
import { courses } from '../school/courses';
import { at, words } from '../school/kit';
import { looks } from './august';
import { band, button, type Colors, offer } from './kit';
import { rows } from './september';
import { boxed, caption, cover, coverTitle, ticket } from './topicKit';

/**
 * Keys are plain strings, so the compiler accepts a misspelt picture name. Names that start with a
 * digit, such as '25_header', have to be quoted.
 */
type Pictures = Record<string, Picture>;

/**
 * Ink colours the class rows, which are drawn with the ground 'none' and so show whatever lies
 * below them. It must stay readable there as well as on the white boxes.
 */
const red: Colors = { ground: '#E5482D', shade: '#D13A20', accent: '#FFE39A', ink: '#8F1F0E' };
/** Of a row in the list of classes. */
const classCover = (name: string) => scaled(courses[name], 83 / courses[name].height);
/**
 * Takes both picture names whole, the chosen one first, because they can't always be built from a
 * common start: ZYKSel is paired with JYKNoSel.
 */
const tab = (name: string, chosen: string, other: string) => looks(red.ink, 61.5, 37.5, name, [chosen, other]);

/** The week of the National Day. */
export const nationalDay: Pictures = {
  header: cover(red, 290, coverTitle(red, 280, '国庆活动', ['七天假期，稳稳提分'], 'flag')),
  coup1: ticket(red, 301, 123.5, '¥200', '24考研班级满 2000 元可用'),
  coup2: ticket(red, 301, 123.5, '¥500', '25考研班级满 5000 元可用'),
  line: box(324.5, 2, red.accent),
  active1Header: caption(300, 58, '国庆特惠', red.ink, 40),
  active1class1: offer(red, 305, 167.5, '24考研特惠班级', '考前突破，点击查看', 'target'),
  active1class2: offer(red, 305, 140, '25考研特惠班级', '早一步开始，点击查看', 'rocket'),
  active1class3: offer(red, 305, 140, '领取国庆福利', '扫码添加老师', 'gift'),
  active2Header: caption(250, 45, '24考研全部班级', red.accent, 32),
  '25_header': caption(250, 45, '25考研全部班级', red.accent, 32),
  ...tab('数学', 'SXSel', 'SXNoSel'),
  ...tab('英语', 'YYSel', 'YYNoSel'),
  ...tab('政治', 'ZZSel', 'ZZNoSel'),
  ...tab('联报', 'LBSel', 'LBNoSel'),
  ...tab('专业课', 'ZYKSel', 'JYKNoSel'),
  ...rows(305, 31, 'none', red.ink, {
    '24_item5': 427,
    '24_item6': 428,
    '24_item7': 429,
    '24_item13': 430,
    '24_item1': 425,
    '24_item2': 426,
    '24_item3': 431,
    '24_item4': 432,
    '24_item12': 433,
    '24_item8': 437,
    '24_item9': 436,
    '24_item10': 435,
    '24_item11': 434,
    '24_item14': 403,
    '24_item15': 404,
  }),
  ...rows(305, 31, 'none', red.ink, {
    '25_item1': 331,
    '25_item2': 332,
    '25_item3': 333,
    '25_item10': 301,
    '25_item11': 302,
    '25_item12': 303,
    '25_item4': 329,
    '25_item5': 330,
    '25_item6': 262,
    '25_item7': 263,
    '25_item8': 297,
    '25_item9': 296,
    '25_item14': 346,
    '25_item15': 379,
    '25_item16': 344,
    '25_item17': 345,
    '25_item18': 383,
    '25_item19': 314,
    '25_item22': 341,
    '25_item23': 361,
    '25_item24': 342,
    '25_item25': 343,
    '25_item13': 371,
    '25_item20': 378,
    '25_item21': 372,
    '25_item26': 320,
  }),
  line2: box(305, 1, red.accent),
  coverEnglish: classCover('examEnglish'),
  coverMath: classCover('math'),
  coverPolitics: classCover('postgraduate'),
  coverBundle: classCover('examBundle'),
  bottom: band(red, 238.5, '一战成硕', ['思途学堂陪你走完备考的每一天']),
};

/** Beside the button that opens the class. */
const name = (title: string, note: string, y: number) =>
  words(title, { x: 28, y, size: 20, color: red.ink }) +
  words(note, { x: 28, y: y + 26, size: 13, color: '#888', bold: false });

/**
 * The box sets line n, counted from 0, at 92 + 26n, so these five end at 196. The white part of a
 * box 250 high reaches down to 242: a sixth line at 222 would still fit, a seventh at 248 would
 * not.
 */
const maths = ['高频考点串讲', '真题限时训练', '错题逐一讲透', '公式随身手册', '考前两次模考'];
/**
 * Its box starts at 580, ten below the end of the maths box at 320 + 250 = 570. It ends at 830,
 * above the white panel at 850, so a taller box means moving everything below it.
 */
const english = ['阅读提速', '翻译与新题型', '作文模板与批改', '核心词汇回顾', '考前预测'];

/** The last weeks before the exam. */
export const beforeExam: Pictures = {
  bg: cover(red, 1100, {
    ...coverTitle(red, 300, '考前突破', ['最后几周，把分数拿稳'], 'target'),
    content: `${coverTitle(red, 300, '考前突破', ['最后几周，把分数拿稳'], 'target').content}
      ${at(0, 320, boxed(red, 250, '数学突破班', maths, 'math-function'))}
      ${at(0, 580, boxed(red, 250, '英语突破班', english, 'abc'))}
      <rect x="8" y="850" width="359" height="232" rx="12" fill="#FFF"/><path stroke="#EEE" d="M28 969h319"/>
      ${name('数学突破班', '每晚直播，考前一天结课', 904)}${name('英语突破班', '每晚直播，考前一天结课', 1031)}`,
  }),
  btn: button(108, 29, '立即报名', red.ground),
};
