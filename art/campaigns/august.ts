/*
 * Draws the pictures of two August campaigns, one in green and one in pink, as plain maps from a
 * picture's name to its drawing. Both are built once when the module loads, from the shared
 * helpers for covers, tickets, tabs and class cards. Pictures that come in groups are made by
 * helpers that return small maps, which are spread into the large one. Classes are given by
 * number, and their wording comes from elsewhere.
 */
import { classTitles } from '../../src/module/module_project_page/store/classTitles';
import type { Picture } from '../draw';
import { words } from '../school/kit';
import { band, button, type Colors, line, named, offer, WIDTH } from './kit';
import { choice, kind, recommended, subjectCards } from './summer';
import { barTab, caption, classCards, cover, coverTitle, ticket } from './topicKit';

/**
 * Spreading keeps the last picture when a name occurs twice, without any error, so a new name must
 * differ from those that the helpers and the loop over the years produce. That loop turns 24 and
 * 25 into six names, from active2__24_img1 to active2__25_img3.
 */
type Pictures = Record<string, Picture>;

/**
 * The tabs are filled with ground, while ink serves for words that lie on the bright accent or
 * have nothing drawn behind them, as in the second line of activeNHeader.
 */
const green: Colors = { ground: '#12A36B', shade: '#0D8A59', accent: '#FFE97A', ink: '#0A5A3A' };
/**
 * Here the tabs are filled with ink instead of ground. The curve of headerbg2 is in shade: it
 * starts at height 40 on both sides and rises to 0 in the middle, and 40 plus the 365 below make
 * up the picture's height of 405.
 */
const pink: Colors = { ground: '#FF6AA1', shade: '#F4538F', accent: '#FFEDB0', ink: '#A8265C' };

/** Both looks of a tab, under the names that its pictures have. */
export function looks(
  fill: string,
  width: number,
  height: number,
  name: string,
  [chosen, other]: [string, string],
): Pictures {
  // One call draws both states. Note the order of arguments: looks takes the fill first, barTab
  // takes it last.
  const pictures = barTab(width, height, name, fill);
  // The position decides the state: the first picture goes to the first name. So the names
  // active2_24Sel and active2_24noSel must be passed in this order, or the page would show the two
  // states the wrong way round.
  return { [chosen]: pictures[0], [other]: pictures[1] };
}

/** August. */
export const august: Pictures = {
  activeBG1: cover(green, 480),
  activeH1: coverTitle(green, 230, '八月活动', ['最后的暑期，全力冲刺'], 'bolt'),
  active1Img1: ticket(green, 336, 104, '¥200', '24考研班级满 2000 元可用'),
  active1Img2: ticket(green, 336, 104, '¥400', '25考研班级满 3000 元可用'),
  activeNHeader: {
    width: 317.5,
    height: 106,
    content: `<rect x="48" y="14" width="221" height="46" rx="23" fill="${green.accent}"/>${line('暑期突破班', 158.75, 46, 24, green.ink)}${line('名师带队，每天学满八小时', 158.75, 88, 14, green.ink)}`,
  },
  ...classCards(green, 286.5, 78.5, { activeNimg: 410, activeNimg2: 412, activeNimg3: 413 }),
  '24_active3BG': cover(green, 340, band(green, 100, '考研必备班级')),
  active2H1: { width: 227.5, height: 63.5, content: words('热门班级', { x: 18, y: 42, size: 26, color: green.ink }) },
  ...looks(green.ground, 64, 21.5, '24考研', ['active2_24Sel', 'active2_24noSel']),
  ...looks(green.ground, 64, 21.5, '25考研', ['active2_25Sel', 'active2_25noSel']),
  ...Object.fromEntries(
    [24, 25].flatMap((year) => [
      [`active2__${year}_img1`, choice(green, '英语领学班', '每日带学，词汇到真题')],
      [`active2__${year}_img2`, choice(green, '数学领学班', '每日带学，基础到真题')],
      [`active2__${year}_img3`, offer(green, 286.5, 78.5, '政治全程班', '名师带学，点击查看', 'flag')],
    ]),
  ),
  '24_active2RightYY1': kind('英语一'),
  '24_active2RightYY2': kind('英语二'),
  '24_active2RightSX1': kind('数一三'),
  '24_active2RightSX2': kind('数二'),
  '25_active2RightSX1': kind('数一'),
  '25_active2RightSX2': kind('数二'),
  '25_active2RightSX3': kind('数三'),
  tuijian: recommended(green.ink),
  ...looks(green.ground, 139, 30, '2024考研', ['active4_24Sel', 'active4_24noSel']),
  ...looks(green.ground, 139, 30, '2025考研', ['active4_25Sel', 'active4_25noSel']),
  ...looks(green.ground, 60.5, 36, '数学', ['active4_titleSX', 'active4_titleNoSX']),
  ...looks(green.ground, 60.5, 36, '英语', ['active4_titleYY', 'active4_titleNoYY']),
  ...looks(green.ground, 60.5, 36, '政治', ['active4_titleZZ', 'active4_titleNoZZ']),
  ...looks(green.ground, 60.5, 36, '专业课', ['active4_titleZYK', 'active4_titleNoZYK']),
  ...named('24_', subjectCards(green)[24]),
  ...named('25_', subjectCards(green)[25]),
  bottom: band(green, 140, '一战成硕', ['思途学堂陪你走完备考的每一天']),
};

/**
 * The title is looked up by the number of the class. In a button 31 high the words are 15.5 in
 * size, and line shrinks them once they are wider than 264.5 less 0.7 times 31, that is 242.8.
 */
const bar = (id: number): Picture => button(264.5, 31, `${classTitles[id]} ›`, pink.ground);
/**
 * Fifteen dots, 25 apart: the centres run from 12 to 362, so the row stays inside the width of
 * 375. Even places are white, odd ones bright. The height of 12.5 in tip3 holds them, as they
 * reach from 3 to 9.
 */
const hearts = Array.from(
  { length: 15 },
  (_, index) => `<circle cx="${12 + index * 25}" cy="6" r="3" fill="${index % 2 ? pink.accent : '#FFF'}"/>`,
);

/** Qixi, the day of those in love. */
export const qixi: Pictures = {
  headerbg1: cover(pink, 335, coverTitle(pink, 230, '七夕活动', ['喜欢的人，一起上岸'], 'heart')),
  headerbg2: { width: WIDTH, height: 405, content: `<path fill="${pink.shade}" d="M0 40q188-80 375 0v365H0Z"/>` },
  headerbg22: {
    width: 288.5,
    height: 385,
    content: `<rect width="288.5" height="385" rx="16" fill="#FFF"/>${line('双人同行', 144.25, 44, 24, pink.ink)}${line('两人报名，各减 200 元', 144.25, 67, 13, '#888')}`,
  },
  header2Item1: bar(414),
  header2Item2: bar(415),
  header2Item3: bar(417),
  header2Item4: bar(416),
  header2Connet: button(263, 23, '联系老师，领取七夕福利', pink.accent, pink.ink),
  header2Tip: {
    width: 264.5,
    height: 2.5,
    content: `<path stroke="${pink.ground}" stroke-dasharray="6 5" d="M0 1.25h264.5"/>`,
  },
  header2Tip2: { width: 154, height: 21.5, content: line('七夕优惠券', 77, 17, 16, pink.ink) },
  header2Coup1: ticket(pink, 131, 50, '¥77', '满 777 可用'),
  header2Coup2: ticket(pink, 131, 50, '¥177', '满 1777 可用'),
  header2H: { width: WIDTH, height: 70, content: line('七夕心愿墙', WIDTH / 2, 50, 30, pink.accent) },
  tip2: { width: 245.5, height: 50, content: line('说出你的心愿', 122.75, 33, 22, '#FFF') },
  tip3: { width: WIDTH, height: 12.5, content: hearts.join('') },
  tip4: button(133.5, 33, '我也要许愿', pink.accent, pink.ink),
  tip5: caption(300.5, 37, '和 TA 一起选班', pink.accent, 28),
  tuijian: recommended('#FFF'),
  ...looks(pink.ink, 139, 30, '2024考研', ['select24Btn', 'noselect24Btn']),
  ...looks(pink.ink, 139, 30, '2025考研', ['select25Btn', 'noselect25Btn']),
  ...looks(pink.ink, 67, 37, '全科', ['qkSel', 'qkNoSel']),
  ...looks(pink.ink, 67, 37, '全程', ['qcSel', 'qcNoSel']),
  ...looks(pink.ink, 67, 37, '题名', ['tvSel', 'tvNoSel']),
  ...classCards(pink, 291, 57, {
    ...{ '24_qkitem1': 389, '24_qkitem2': 380, '24_qkitem3': 390 },
    ...{ '24_qcitem1': 362, '24_qcitem2': 336, '24_qcitem3': 335, '24_qcitem5': 334 },
    ...{ '24_tvitem1': 363, '24_tvitem2': 340, '24_tvitem3': 339, '24_tvitem4': 338 },
    ...{ '25_qkitem1': 401, '25_qkitem2': 388 },
    ...{ '25_qcitem4': 342, '25_qcitem2': 343, '25_qcitem3': 361, '25_qcitem6': 341 },
    ...{ '25_tvitem1': 379, '25_tvitem2': 346, '25_tvitem3': 345, '25_tvitem4': 344 },
  }),
  bottom: band(pink, 140, '愿你们都上岸', ['思途学堂祝天下有情人终成同学']),
};
