/*
 * Draws the pictures of the May topic as SVG strings and gathers them in one record, keyed by
 * picture name, once when the module loads. The shared helpers take the palette, a size and texts
 * and return a picture with width, height and content, while tabs and classCards return whole
 * records that are spread into the result. If a name came twice, the later picture would silently
 * win, so names must differ across the spreads. The numbers given to classCards are keys of
 * classTitles; the title found there also decides the sign on the card.
 */
import type { Picture } from '../draw';
import { band, button, type Colors, code, line, WIDTH } from './kit';
import { barTab, boxed, caption, classCards, cover, coverTitle, ticket } from './topicKit';

/**
 * The ground fills the header and the boxed stretches, and the shade draws the two slanted corners
 * on the header. Ink is for words on white or on the coupons, accent for titles on the ground, so
 * a new value must stay readable in each of these pairs.
 */
const teal: Colors = { ground: '#0F9D8A', shade: '#0C8373', accent: '#FFE27A', ink: '#0B5A4F' };

/** Both looks of each tab, by the start of its pictures' names. */
const tabs = (height: number, names: Record<string, [width: number, name: string]>) =>
  Object.fromEntries(
    Object.entries(names).flatMap(([start, [width, name]]) => {
      // The order matters: barTab returns the filled look first, here white on teal, then teal on
      // white. With 60 by 25 for 教育学, both looks get a radius of 12.5 and a font size of min(14,
      // 12.5) = 12.5, and they end up as active2JyxS and active2JyxNoS.
      const [chosen, other] = barTab(width, height, name, teal.ground);
      return [
        [`${start}S`, chosen],
        [`${start}NoS`, other],
      ];
    }),
  );
/**
 * One size for all buy buttons, so a longer name gets no more room. The orange is set here and not
 * taken from the palette.
 */
const buy = (name: string) => button(119.5, 28.5, name, '#FF7A1F');

/** The coupons lie on it. */
const couponPanel: Picture = {
  width: 316.5,
  height: 261.5,
  content: `<rect width="316.5" height="261.5" rx="16" fill="#FFF"/>${line('五月优惠券', 158, 32, 20, teal.ink)}
    ${line('领取后在「我的优惠券」中查看', 158, 246, 12, '#888')}`,
};

/** Rounded at the top: the header ends behind it. */
const majors: Picture = {
  width: WIDTH,
  height: 620,
  content: `<path fill="#E3F6F2" d="M0 620V28Q0 0 28 0h319q28 0 28 28v592Z"/>${line('专业课热门班级', 188, 62, 28, teal.ink)}
    ${line('教育学 · 计算机 · 金融学', 188, 94, 15, '#5C8F87')}<rect x="60" y="129" width="255" height="50" rx="25" fill="#FFF"/>`,
};

/** May. */
export const may: Record<string, Picture> = {
  header: cover(
    teal,
    690,
    coverTitle(teal, 260, '五月专题', ['初夏启程，稳步上岸', '领券报班，最高立减 500 元'], 'plant-2'),
  ),
  headerContentBG: couponPanel,
  coupon1: ticket(teal, 85.5, 114.5, '¥100', '满 1000 可用'),
  coupon2: ticket(teal, 85.5, 114.5, '¥500', '满 5000 可用'),
  couponMore: ticket(teal, 85.5, 114.5, '更多', '咨询老师'),
  headerContentBottom: button(277.5, 50, '添加老师，领取隐藏福利', '#FF7A1F'),
  activeBG2: majors,
  ...tabs(25, { active2Jyx: [60, '教育学'], active2Jsj: [60, '计算机'], active2Jrx: [60, '金融学'] }),
  ...classCards(teal, 313, 135, {
    active2jyxclass3: 264,
    active2jyxclass2: 265,
    active2jyxclass1: 266,
    active2jsjclass1: 271,
    active2jsjclass2: 270,
    active2jrclass1: 276,
    active2jrclass2: 277,
  }),
  activeBG3: band(teal, 170, '五月必备好课', ['资料、四六级、公共课、规划，一次配齐']),
  activetipBG4: caption(295, 115, '限时特惠', teal.accent, 66),
  active4BG1: boxed(teal, 250, '考研真题资料礼盒', ['近十年真题', '逐题解析，随书视频', '全国包邮'], 'package'),
  active4BG2: boxed(teal, 240, '大学英语四六级', ['词汇、听力、写作', '考前预测与模考'], 'abc'),
  active4BG3: boxed(teal, 240, '数学领学班', ['每日带学', '习题当天讲透'], 'math-function'),
  active4BG4: boxed(teal, 250, '考研入门规划班', ['择校择专业', '全年复习计划', '学长经验分享'], 'map'),
  activeBtnBG: buy('立即购买'),
  activeBtn4jBG: buy('四级全程班'),
  activeBtn6jBG: buy('六级全程班'),
  activeBtnsysBG: buy('数一 数三'),
  activeBtnsrBG: buy('数二'),
  activeBtnKnwBG: buy('立即报名'),
  active5Tip: caption(295, 110, '全部班级', teal.accent),
  ...tabs(26.5, {
    active5sx: [45.5, '数学'],
    active5yy: [45.5, '英语'],
    active5zz: [45.5, '政治'],
    active5jyk: [78, '专业课1V1'],
    active5slj: [54.5, '四六级'],
  }),
  ...classCards(teal, 302.5, 77.5, {
    active5ClassSX1: 231,
    active5ClassSX2: 232,
    active5ClassSX3: 156,
    active5ClassSX4: 157,
    active5ClassYY1: 223,
    active5ClassYY2: 224,
    active5ClassYY3: 227,
    active5ClassYY4: 228,
    active5ClassZZ1: 191,
    active5ClassZZ2: 190,
    active5ClassZZ3: 189,
    active5ClassZZ4: 188,
    active5ClassJYK1: 216,
    active5ClassJYK2: 214,
    active5ClassJYK3: 217,
    active5ClassJYK4: 218,
    active5ClassJYK5: 219,
    active5ClassSLJ1: 257,
    active5ClassSLJ2: 258,
  }),
  active6BG: band(teal, 140, '一起上岸', ['思途学堂陪你走完备考的每一天']),
  teacherQcBG: code(teal, 304, 376.5, '添加老师，领取福利'),
};
