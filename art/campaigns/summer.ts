/*
 * Draws the pictures for July and for the 18th of June, each with one set for the 24 exam and one
 * for the 25 exam. What both occasions share for a year comes from examYear, which picks the
 * coupon, the class ids and the subject cards by year and takes the colours from its caller. The
 * two sets of an export use many equal names, so each goes through named with '24_' or '25_'
 * before it is spread. The cards, kinds and tab word that other modules may need are exported as
 * functions.
 */
import { icon, type Picture } from '../draw';
import { words } from '../school/kit';
import { band, button, type Colors, line, named, offer } from './kit';
import { barTab, caption, classCards, cover, coverTitle, ticket } from './topicKit';

/**
 * Also the return type of examYear, whose two sets of classes have different names: six
 * active4item pictures for 24, three for 25. The compiler won't tell which of them exist for a
 * year.
 */
type Pictures = Record<string, Picture>;

/**
 * The 24 set of the 18th of June.
 */
const blue: Colors = { ground: '#1960FA', shade: '#1250D6', accent: '#FFE27A', ink: '#123C99' };
/**
 * The 25 set of the 18th of June; a separate palette from the 24 set tells the two years apart.
 */
const orange: Colors = { ground: '#FA6619', shade: '#E2540B', accent: '#FFE9A0', ink: '#A83A05' };
/**
 * The 24 set of July. Its ground also fills the button 24icon, which stands outside the prefixed
 * set, so the button matches the pictures of its year.
 */
const cyan: Colors = { ground: '#0B8FD9', shade: '#0779BA', accent: '#FFF09A', ink: '#075684' };
/**
 * The 25 set of July, and the ground of the button 25icon.
 */
const violet: Colors = { ground: '#7A52E8', shade: '#6840D3', accent: '#FFE27A', ink: '#46239E' };
/**
 * Belongs to no year's palette because the tabs are drawn once and used by both exports. In July
 * they keep their plain names; for the 18th of June they go in with the 24 set.
 */
const navy = '#27345F';

/** The cards of all classes by subject, each year's own. */
export const subjectCards = (colors: Colors) => ({
  24: classCards(colors, 291, 57, {
    ...{ classSX1: 321, classSX2: 322, classSX3: 323, classSX4: 324 },
    ...{ classYY1: 327, classYY2: 328, classYY3: 325, classYY4: 326 },
    ...{ classZZ1: 347, classZZ2: 348, classJYK: 316 },
  }),
  25: classCards(colors, 291, 57, {
    ...{ classSX1: 301, classSX2: 302, classSX3: 303, classSX4: 331, classSX6: 332, classSX5: 333 },
    ...{ classYY1: 262, classYY4: 263, classYY2: 329, classYY3: 330 },
    ...{ classZZ1: 297, classZZ2: 296, classJYK1: 314, classJYK2: 315, classJYK3: 320 },
  }),
});

/** A class in several kinds: the buttons for them lie at the right. */
export const choice = (colors: Colors, title: string, note: string): Picture => ({
  width: 286.5,
  height: 78.5,
  content: `<rect width="286.5" height="78.5" rx="8" fill="#FFF"/>
    ${words(title, { x: 18, y: 37, size: 20, color: colors.ink })}${words(note, { x: 18, y: 59, size: 13, color: '#888', bold: false })}`,
});

/** What July and the 18th of June have in common for one year's exam. */
const examYear = (colors: Colors, year: 24 | 25): Pictures => ({
  bg1Item: ticket(colors, 336, 104.5, `¥${year === 24 ? 300 : 500}`, `${year}考研班级满 3000 元可用`),
  active3Item1: choice(colors, '英语领学班', '每日带学，词汇到真题'),
  active3Item2: choice(colors, '数学领学班', '每日带学，基础到真题'),
  ...classCards(colors, 286.5, 78.5, { active3Item3: year === 24 ? 347 : 297 }),
  active3Btn: button(286.5, 31, '不会选？添加老师帮你选', '#FF8A1F'),
  active4BG: cover(colors, 340, band(colors, 100, `${year}考研全程陪伴`)),
  ...classCards(
    colors,
    286.5,
    78.5,
    year === 24
      ? {
          active4item1: 334,
          active4item2: 335,
          active4item3: 336,
          active4item4: 338,
          active4item5: 339,
          active4item6: 340,
        }
      : { active4item1: 341, active4item2: 342, active4item3: 343 },
  ),
  ...subjectCards(colors)[year],
  BottomBG: band(colors, 140, '一战成硕', ['思途学堂陪你走完备考的每一天']),
});

/**
 * Leaves out the last argument of caption, so the baseline is at its default of 42 in a picture
 * 63.5 high. The picture has no ground, so ink must be readable on what the page shows behind it.
 */
const heading = (colors: Colors, title: string) => caption(295, 63.5, title, colors.ink);
/** The button that opens one kind of a class. */
export const kind = (name: string) => button(64, 21.5, name, '#FF5A36');

/** Tabs that each year's bar shows as chosen in its own way, dark on white or white on dark; and the word before them. */
const subjectTabs: Pictures = Object.fromEntries(
  Object.entries({ SX: '数学', YY: '英语', ZZ: '政治', JYK: '专业课' }).flatMap(([key, name]) => {
    // The first look is navy with a white word, the second white with a navy word, and they are
    // stored under Sel and NoS in that order. Because a year's bar may show either as chosen, Sel
    // names a look here and not a state. At 50 by 30 the font size is min(14, 15) = 14.
    const [dark, light] = barTab(50, 30, name, navy);
    return [
      [`active5title${key}Sel`, dark],
      [`active5title${key}NoS`, light],
    ];
  }),
);
/** Stands before the tabs. */
export const recommended = (color: string): Picture => ({
  width: 27.5,
  height: 30,
  content: line('推荐', 13.75, 20, 13, color, 27),
});
/**
 * Must stay below recommended and subjectTabs: both are constants that are read while the module
 * loads, and using them earlier would throw. The two pictures of the word have no fill behind
 * them, unlike the tabs, so navy needs a light bar and white a dark one. Their height of 30 is
 * that of the tabs, which keeps the bar even.
 */
const barPictures: Pictures = {
  active5titleTJSel: recommended(navy),
  active5titleTJNoS: recommended('#FFF'),
  ...subjectTabs,
};

/** July. */
export const july: Pictures = {
  headerlogo: { width: 65, height: 20, content: line('思途学堂', 32.5, 16, 15, navy, 64) },
  '24icon': button(66, 27.5, '24考研', cyan.ground),
  '25icon': button(66, 27.5, '25考研', violet.ground),
  activeHeader1: coverTitle(cyan, 230, '七月专题', ['24考研 · 暑期强化正当时'], 'flame'),
  ...named('24_', {
    bg1: cover(cyan, 455),
    ...examYear(cyan, 24),
    active4Header: heading(cyan, '全程与题名班'),
  }),
  ...barPictures,
  ...named('25_', {
    bg1: cover(violet, 560),
    activeHeader1: coverTitle(violet, 230, '七月专题', ['25考研 · 早一步，稳一年'], 'rocket'),
    ...examYear(violet, 25),
    active3Header: heading(violet, '领学班'),
    active5_header: heading(violet, '全程班'),
  }),
};

/**
 * The tickets hold words in place of a sum and use the wide layout, since 286.5 is more than 1.6
 * times either height: 208.8 for 130.5 and 246.4 for 154. The button then sits at the right, from
 * 0.73 × 286.5, about 209. From a height of about 179 on, the ticket would switch to the narrow
 * layout with the button below the words. The year appears just in the first condition.
 */
const benefits = (colors: Colors, year: number): Pictures => ({
  active2Header: heading(colors, '618 福利群'),
  active2Item1: ticket(colors, 286.5, 130.5, '真题大礼包', `${year}考研，扫码进群领取`),
  active2Item2: ticket(colors, 286.5, 130.5, '择校规划课', '学长一对一，扫码预约'),
  active2Item3: ticket(colors, 286.5, 154, '抽免单', '6 月 18 日 20:00 群内开奖'),
});

/** The 18th of June, when everybody buys. */
export const june18: Pictures = {
  arrimg: icon('chevron-down', { size: 12.5, color: '#FFF', stroke: 2, pad: 1 }),
  ...named('24_', {
    bg1: cover(blue, 460),
    bg2: coverTitle(blue, 230, '618', ['24考研 · 全年最低价'], 'gift'),
    ...benefits(blue, 24),
    active3Header: heading(blue, '领学班'),
    active3RightYY1: kind('英语一'),
    active3RightYY2: kind('英语二'),
    active3RightSY1: kind('数一三'),
    active3RightSY2: kind('数二'),
    ...examYear(blue, 24),
    active4Header: heading(blue, '全程与题名班'),
    ...barPictures,
  }),
  ...named('25_', {
    bg1: cover(orange, 570),
    bg2: coverTitle(orange, 230, '618', ['25考研 · 早鸟价'], 'gift'),
    bg3: offer(orange, 336, 80, '早鸟专享', '现在报名，多学半年', 'clock'),
    ...benefits(orange, 25),
    active3Header: heading(orange, '领学班'),
    active3RightYY1: kind('英语一'),
    active3RightYY2: kind('英语二'),
    active3RightSY1: kind('数一'),
    active3RightSY2: kind('数二'),
    active3RightSY3: kind('数三'),
    ...examYear(orange, 25),
    active5_header: heading(orange, '全程班'),
  }),
};
