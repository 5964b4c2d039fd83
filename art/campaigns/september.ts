/*
 * Draws two sets of September pictures, a blue one and a red one for the end of the month, and
 * offers rows, which the National Day pictures use too. For each name and id, rows looks up the
 * class title and returns a picture with the title at the left and a button at the right. The tabs
 * are made through looks, one record of two pictures per tab, and merged into one. Both kinds of
 * record are then spread into the exports, so picture names must be unique within a set.
 */
import { classTitles } from '../../src/module/module_project_page/store/classTitles';
import type { Picture } from '../draw';
import { at, words } from '../school/kit';
import { looks } from './august';
import { band, button, type Colors, offer } from './kit';
import { caption, cover, coverTitle, ticket } from './topicKit';

/**
 * Gives the merged result of tabs a definite type, since Object.assign with a spread list of
 * sources returns any and would switch off checking of what it yields.
 */
type Pictures = Record<string, Picture>;

/**
 * The rows of this set have the ground 'none' and white words, so they rely on this ground lying
 * behind them. In a row of 305 by 31 the title's baseline is at 31 / 2 + 6 = 21.5, and the button
 * of 64 by 24 starts at 229 and 3.5, which leaves 12 free at the right. A row lower than 24 would
 * cut the button off.
 */
const blue: Colors = { ground: '#4C9BF5', shade: '#3B8AE6', accent: '#FFE97A', ink: '#123C80' };
/**
 * Here the rows are white with words in ink, the reverse of the blue set, so ink must be dark
 * enough for white. The same ink fills the tabs. The National Day has a red of its own, which a
 * change here does not reach.
 */
const red: Colors = { ground: '#ED5757', shade: '#DC4545', accent: '#FFE9B0', ink: '#9A2222' };

/** Lines of a list of classes, by the names of their pictures. */
export const rows = (width: number, height: number, ground: string, color: string, classes: Record<string, number>) =>
  Object.fromEntries(
    Object.entries(classes).map(([name, id]): [string, Picture] => [
      name,
      {
        width,
        height,
        content: `<rect width="${width}" height="${height}" rx="8" fill="${ground}"/>
          ${words(classTitles[id], { x: 12, y: height / 2 + 6, size: 17, color })}
          ${at(width - 76, height / 2 - 12, button(64, 24, '去看看', '#FF8A1F'))}`,
      },
    ]),
  );

/** Both looks of each tab. `other` ends the name of the one that is not chosen. */
const tabs = (fill: string, width: number, height: number, other: string, names: Record<string, string>): Pictures =>
  Object.assign(
    {},
    ...Object.entries(names).map(([start, name]) =>
      looks(fill, width, height, name, [`${start}Sel`, `${start}${other}`]),
    ),
  );

/** September, when the students come back. */
export const september: Pictures = {
  bg1: cover(blue, 490, coverTitle(blue, 340, '开学季', ['新学期，从一堂好课开始', '领券报班，立减 300 元'], 'school')),
  coup1: ticket(blue, 329.5, 73, '¥300', '考研班级满 3000 元可用'),
  bg2: cover(blue, 265),
  liveImg: offer(blue, 335.5, 175.5, '开学第一课', '名师直播，点击预约', 'video'),
  active3Header: caption(345.5, 69, '考前突破班', blue.accent),
  ...tabs('#1A69D2', 80.5, 37.5, 'NoSel', {
    active3sx: '数学',
    active3yy: '英语',
    active3zz: '政治',
    active3lb: '联报',
  }),
  ...rows(305, 31, 'none', '#FFF', {
    ...{ active3Item1: 412, active3Item2: 410, active3Item3: 413 },
    ...{ active3Item4: 417, active3Item5: 416, active3Item6: 415, active3Item7: 414 },
  }),
  line: { width: 305, height: 1, content: '<path fill="#FFF" fill-opacity=".4" d="M0 0h305v1H0Z"/>' },
  active4header: caption(318, 69, '秋季公开课', blue.accent),
  active4Item: offer(blue, 322, 120, '秋季复习规划课', '十一月前，每周学什么', 'map'),
  active5header: caption(345.5, 69, '秋季全部班级', blue.accent),
  ...tabs('#1A69D2', 61.5, 37.5, 'NoSel', {
    active5sx: '数学',
    active5yy: '英语',
    active5zz: '政治',
    active5lb: '联报',
    active5jyk: '专业课',
  }),
  ...rows(305, 31, 'none', '#FFF', {
    ...{ active5Item1: 429, active5Item2: 430, active5Item3: 427, active5Item4: 428 },
    ...{ active5Item5: 431, active5Item6: 432, active5Item7: 426, active5Item8: 425 },
    ...{ active5Item9: 437, active5Item10: 436, active5Item11: 435, active5Item12: 414, active5Item13: 433 },
  }),
  ...rows(305, 33.5, 'none', '#FFF', {
    ...{ active5Item14: 404, active5Item15: 385, active5Item16: 261, active5Item17: 351 },
  }),
  bottom: band(blue, 272, '一战成硕', ['思途学堂陪你走完备考的每一天']),
};

/** The end of September. */
export const september25: Pictures = {
  bg1: cover(
    red,
    340,
    coverTitle(red, 340, '开学季', ['早一步开始，多一分把握', '领券报班，再送开学礼包'], 'backpack'),
  ),
  coup1: ticket(red, 375, 101, '¥500', '25考研班级满 5000 元可用'),
  coup2: ticket(red, 375, 111, '开学礼包', '扫码添加老师，免费领取'),
  active3Header: caption(350, 42, '领学班与全程班', red.ink, 30),
  ...tabs(red.ink, 75, 33, 'noSel', { active3_YY: '英语', active3_SX: '数学', active3_ZZ: '政治', active3_LB: '联报' }),
  ...rows(326.5, 50, '#FFF', red.ink, {
    ...{ active3_item1: 262, active3_item2: 263, active3_item3: 301, active3_item4: 302, active3_item5: 303 },
    ...{ active3_item6: 297, active3_item7: 343, active3_item8: 342, active3_item9: 361, active3_item10: 341 },
    ...{ active4_item1: 329, active4_item2: 330, active4_item3: 331, active4_item4: 332, active4_item5: 333 },
    ...{ active4_item6: 296, active4_item7: 344, active4_item8: 345, active4_item9: 346, active4_item10: 379 },
    ...{ active4_item11: 314, active4_item12: 383, active4_item13: 320 },
    ...{ active4_item14: 371, active4_item15: 378, active4_item16: 372 },
  }),
  active4Header: caption(350, 42, '题名班与专业课', red.ink, 30),
  ...tabs(red.ink, 50, 35, 'noSel', {
    active4_YY: '英语',
    active4_SX: '数学',
    active4_ZZ: '政治',
    active4_LB: '联报',
    active4_JYK: '专业课',
  }),
  bottom: band(red, 219.5, '一战成硕', ['思途学堂陪你走完备考的每一天']),
};
