/*
 * Draws the November sale: one map for the main page and one for the pages of its two tiers, whose
 * names are told apart by the prefixes qc_ and tv_. Small builders make the repeated parts and
 * return maps whose names carry a section and a running number, and these are spread into the
 * result. Titles of classes and lessons come from the project page's own tables, so a change there
 * also changes the pictures.
 */
import { classTitles } from '../../src/module/module_project_page/store/classTitles';
import { lessonTitles } from '../../src/module/module_project_page/store/lessonTitles';
import { box, icon, type Picture, stack } from '../draw';
import { at, words } from '../school/kit';
import { band, button, type Colors, heading, line, named, offer, tabs, WIDTH } from './kit';
import { caption, classCards, cover, coverTitle } from './topicKit';

/**
 * Names are put together from numbers in several builders. Two runs that overlap would replace one
 * another silently when spread, so a run that continues another needs its own first number.
 */
type Pictures = Record<string, Picture>;

/**
 * The accent is both the fill of the ribbons and the thin edge round the cards; ink is for words
 * on light grounds.
 */
const red: Colors = { ground: '#E8283C', shade: '#D01A30', accent: '#FFE3A0', ink: '#A3122A' };
/**
 * The ground of the larger sheets, light enough for words in ink.
 */
const cream = '#FFF6E6';

/** The title of a white sheet, which it overlaps at the top. */
const ribbon = (title: string, note: string): Picture => ({
  width: 311,
  height: 92.5,
  content: `<rect width="311" height="92.5" rx="20" fill="${red.accent}"/>
    ${line(title, 155.5, 46, 30, red.ink)}${line(note, 155.5, 74, 14, red.ink)}`,
});

/**
 * Lines stand 44 apart, at 46, 90 and 134. Three fit both heights in use, 176 and 163.5; a fourth
 * would stand at 178 and be cut off.
 */
const tip = (height: number, lines: string[]): Picture => ({
  width: 319,
  height,
  content: lines.map((value, place) => line(value, 159.5, 46 + place * 44, 20, red.ink)).join(''),
});

/**
 * The place goes into both names: 2 gives active1S2 for the chosen look and active1nS2 for the
 * other.
 */
const tabLooks = (place: number, name: string): Pictures => {
  const { chosen, other } = tabs(red, 115, 62.5, name);
  return { [`active1S${place}`]: chosen, [`active1nS${place}`]: other };
};

/** White cards need an edge on a white sheet. */
const framed = (cards: Pictures): Pictures =>
  Object.fromEntries(
    Object.entries(cards).map(([name, { width, height, content }]) => {
      // A stroke of 1 lies half on each side of its path. Moving the path in by .5 and making it 1
      // smaller, so 162 by 148 for a card of 163 by 149, keeps the whole stroke inside the
      // picture.
      const edge = `<rect x=".5" y=".5" width="${width - 1}" height="${height - 1}" rx="8" fill="none" stroke="${red.accent}"/>`;
      // The edge comes after the content, because later shapes in an SVG cover earlier ones and
      // the card's white fill would hide it.
      return [name, { width, height, content: content + edge }];
    }),
  );

/** Classes in their order on one sheet. */
const cards = (section: number, height: number, ids: number[], first = 1) =>
  framed(
    classCards(
      red,
      163,
      height,
      Object.fromEntries(ids.map((id, place) => [`active${section}_calss${first + place}`, id])),
    ),
  );

/**
 * Names and signs are matched by place. The result is a list of SVG pieces, which active2_bg joins
 * on its sheet.
 */
const plan = ['择校定专业', '全年计划', '学长答疑'].map((name, place) => {
  // The middles of the three columns: 75, 187 and 299.
  const x = 75 + place * 112;
  const sign = icon(['map', 'calendar', 'messages'][place], { size: 52, color: red.ground, stroke: 2.5 });
  // Half of the sign's 52 is taken off so that it stands centred over its name, which is itself
  // anchored in the middle.
  return at(x - 26, 110, sign) + words(name, { x, y: 198, size: 17, color: red.ink, anchor: 'middle' });
});

/**
 * Carries the title of the class whose exercises it offers. The two cards made with it are numbers
 * 5 and 6 of section 4, between classes 1 to 4 and the run that starts at 7. The sign stands above
 * the title, since 163 is less than twice 149.
 */
const practice = (id: number) => offer(red, 163, 149, classTitles[id], '配套习题，当天讲透', 'pencil');

/** 11 November. */
export const doubleEleven: Pictures = {
  header: cover(red, 290, coverTitle(red, 280, '双十一', ['考研好课，一年一次的价格'], 'gift')),
  active1Heder: ribbon('三重好礼', '先领礼，再选课'),
  ...tabLooks(1, '免费领课'),
  ...tabLooks(2, '满减优惠'),
  ...tabLooks(3, '学习服务'),
  active1Bg1: box(347.5, 185, cream, 16),
  active1PImg: stack(box(108, 108, red.accent, 12), icon('gift', { size: 64, color: red.ground, stroke: 3 })),
  active1_1_Class1: button(198.5, 25, '英语好课 · 去领取 ›', red.ground),
  active1_1_Class2: button(198.5, 25, '数学好课 · 去领取 ›', red.ground),
  active1_1_Class3: button(198.5, 25, '政治好课 · 去领取 ›', red.ground),
  active1_1_Tip: heading(294.5, 29, '领取后在「学习」中查看', red.ink),
  active1_2_Tip: tip(176, ['满 1000 元减 100 元', '满 3000 元减 400 元', '满 6000 元减 1000 元']),
  active1_3_Tip: tip(163.5, ['班主任全程督学', '习题当天答疑', '真题资料包邮到家']),
  active2_bg: {
    width: WIDTH,
    height: 334,
    content: `<rect width="${WIDTH}" height="334" rx="25" fill="${cream}"/>${plan.join('')}`,
  },
  active2_header: ribbon('考研规划课', '找准方向，少走弯路'),
  active2_btn: button(135, 37.5, '立即抢购', red.ground),
  active3_header: caption(295, 58, '考前突破班', red.ink),
  ...cards(3, 160, [377, 410, 412, 413]),
  active3_line: box(346, 1, '#EEE'),
  active4_header: caption(295, 58, '全程班', red.ink),
  ...cards(4, 149, [464, 465, 489, 490]),
  ...framed({ active4_calss5: practice(489), active4_calss6: practice(490) }),
  ...cards(4, 149, [491, 297], 7),
  active4_btn: button(272.5, 62.5, '查看全部课程 ›', red.ground),
  active5_header: caption(295, 58, '题名班', red.ink),
  ...cards(5, 149, [466, 467, 331, 332, 333, 296]),
  active6_header: caption(295, 58, '专业课', red.ink),
  ...cards(6, 178, [320, 378]),
  ...cards(6, 149, [371, 372], 3),
  bottom: band(red, 217.5, '一战成硕', ['思途学堂陪你走完备考的每一天']),
};

/**
 * One row of a list. The dot and the arrow share the middle line at 12.5: the arrow is 13 high and
 * starts at 6. The title is not shrunk to fit, unlike words drawn by line, so a long one would run
 * into the arrow at 318. The function lessons numbers the rows from 1 and the courses from 2,
 * which gives names such as active2_class1.
 */
const lesson = (title: string): Picture => ({
  width: 341,
  height: 25,
  content: `<circle cx="14" cy="12.5" r="4" fill="${red.ground}"/>
    ${words(title, { x: 30, y: 18, size: 15, color: '#333', bold: false })}
    ${at(318, 6, icon('chevron-right', { size: [8, 13], color: '#999' }))}`,
});

/** The sheets of a tier, the first of which is the page's second. */
const lessons = (...courses: (keyof typeof lessonTitles)[]): Pictures =>
  Object.fromEntries(
    courses.flatMap((course, place) => [
      [`active${place + 2}_header`, caption(295, 65, course, red.ink)],
      ...lessonTitles[course].map((title, row) => [`active${place + 2}_class${row + 1}`, lesson(title)]),
    ]),
  );

/** The tiers of its classes. */
export const doubleElevenTiers: Pictures = {
  ...named('qc_', {
    header: band(red, 159, '全程班', ['从基础到冲刺，一路带学']),
    header2: band(red, 100, '双十一专享'),
    active1_BG: {
      width: 347.5,
      height: 211.5,
      content: `<rect width="347.5" height="211.5" rx="16" fill="${cream}"/>${line('双十一福利群', 173.75, 52, 26, red.ink)}
        ${line('真题资料、选课建议、限时优惠', 173.75, 88, 15, '#666')}${line('进群都能领到', 173.75, 114, 15, '#666')}`,
    },
    active1_Btn: button(135, 37.5, '扫码进群', red.ground),
    ...lessons('英语基础', '英语强化', '数学基础'),
    active2_line: box(341, 1, '#EEE'),
    bottom: tabs(red, 311, 89, '‹ 返回').chosen,
  }),
  ...named('tv_', {
    header: band(red, 159, '题名班', ['目标名校，小班精讲']),
    ...lessons('数学强化', '政治强化', '政治冲刺'),
  }),
};
