/*
 * Draws the pictures of three campaigns, each an exported record from a picture's key to its
 * Picture. The staff tables feed portraits, whose cards are spread into each record beside the
 * bands, offers and codes. rules and coupon are handed a colour scheme and serve two campaigns,
 * while tab, aid, check and course are tied to crimson and serve newYear alone. The records are
 * built while the module loads, so a scheme or helper must be declared above the record that uses
 * it, and one failing picture stops the whole import.
 */
import { icon, type Picture, red, white } from '../draw';
import { at, words } from '../school/kit';
import { band, button, type Colors, code, heading, line, offer, panel, sheet, tabs, teacher, WIDTH } from './kit';

/**
 * The key is the code that ends a picture's key; the pair is what the card shows. Keys are plain
 * strings, so the compiler accepts a code that its table lacks, and draw then throws as it takes
 * undefined apart.
 */
type Staff = Record<string, [name: string, subject: string]>;

/** By the last part of their pictures' names. */
const maths: Staff = {
  LYL: ['刘老师', '高等数学'],
  JQH: ['蒋老师', '概率论'],
  JXQ: ['贾老师', '线性代数'],
  LQB: ['李老师', '高等数学'],
  LXB: ['李老师', '高等数学'],
  SG: ['宋老师', '真题精讲'],
  SH: ['沈老师', '习题课'],
  SYN: ['孙老师', '线性代数'],
  WSA: ['王老师', '高等数学'],
  ZJM: ['张老师', '概率论'],
  WYM: ['吴老师', '强化冲刺'],
  WZY: ['魏老师', '答疑辅导'],
};
/**
 * HRG, HYG and HRH hold the same name and subject, but each campaign asks for a different one of
 * them, so none can be dropped as a duplicate. ZZ is a teacher here, though the same letters mark
 * politics in the prefix Teacher_ZZ_.
 */
const english: Staff = {
  LXY: ['林老师', '长难句'],
  BYK: ['白老师', '词汇'],
  GL: ['高老师', '阅读'],
  HRG: ['韩老师', '写作'],
  HYG: ['韩老师', '写作'],
  HRH: ['韩老师', '写作'],
  ML: ['马老师', '翻译'],
  YT: ['杨老师', '完形填空'],
  ZYM: ['赵老师', '词汇'],
  ZZ: ['郑老师', '阅读'],
  ZJL: ['朱老师', '新题型'],
  ZPL: ['周老师', '语法'],
};
/**
 * XHW and XHL are alike as well: doubleTwelve uses the first and christmas the second.
 */
const politics: Staff = {
  HGG: ['何老师', '马原'],
  LB: ['罗老师', '史纲'],
  MP: ['孟老师', '毛中特'],
  XHW: ['徐老师', '时政'],
  XHL: ['徐老师', '时政'],
};
const planning: Staff = { ZXS: ['钟老师', '择校规划'] };

/** The teachers whom a campaign shows, by the names of their pictures. `heard`: whose picture is itself the button. */
function portraits(
  colors: Colors,
  width: number,
  height: number,
  names: [start: string, staff: Staff, ends: string][],
  heard = '',
) {
  // Makes one card. The code serves only to look the teacher up in `heard`; it is not drawn.
  const draw = (end: string, [name, subject]: Staff[string]) => {
    const picture = teacher(colors, width, height, name, subject);
    // The button is 60 wide and starts 72 from the right edge, which leaves a margin of 12. On a
    // card of 244 by 76 it lies at x 172, y 26, halfway down.
    const play = at(width - 72, (height - 24) / 2, button(60, 24, '试听', red));
    // Splitting compares whole codes, where a search in the string would also find parts of longer
    // ones. The button comes after the card's content because SVG paints later shapes on top. The
    // code alone decides, so one that stood in two tables of the same call would mark both cards.
    return heard.split(' ').includes(end) ? { ...picture, content: picture.content + play } : picture;
  };
  // Prefix and code are joined into the key: 'Teacher_SX_' with 'LYL' gives Teacher_SX_LYL. The
  // codes must be parted by exactly one space, since a second one would yield an empty code that
  // no table has. If two groups made the same key, the later card would replace the earlier.
  return Object.fromEntries(
    names.flatMap(([start, staff, ends]) => ends.split(' ').map((end) => [`${start}${end}`, draw(end, staff[end])])),
  );
}

/**
 * The height is fixed, not worked out from the number of rules. Six of them stand at y 34, 70 and
 * so on to 214; a seventh would land at 250, on the lower edge and over the stripe. The numbers
 * are part of the strings, so moving a rule means renumbering by hand.
 */
const rules = (colors: Colors, title: string): Picture => ({
  width: 265,
  height: 250,
  content: `<rect width="265" height="250" fill="#FFF"/>${[
    `1. 本活动仅限${title}期间参加；`,
    '2. 免费班级每人每科限领一个；',
    '3. 优惠券领取后 7 天内有效；',
    '4. 优惠不与其他活动同享；',
    '5. 赠送的资料由助教老师发放；',
    '6. 其他问题请咨询在线客服。',
  ]
    .map((rule, index) => words(rule, { x: 12, y: 34 + index * 36, size: 14, color: '#555', bold: false }))
    .join('')}<path stroke="${colors.accent}" stroke-width="3" d="M0 248h265"/>`,
});

/**
 * All measures are shares of the size, so one layout serves both the wide coupons and the small
 * ones. At 188 by 100 the card runs from x 9.4 to 178.6 and the button from about 126 to 171,
 * clear of the card's edge. The button has the ground's colour, which sets it off from the card.
 */
const coupon = (colors: Colors, width: number, height: number, amount: string, condition: string): Picture => ({
  width,
  height,
  content: `<rect width="${width}" height="${height}" fill="${colors.ground}"/>
    <rect x="${width * 0.05}" y="${height * 0.08}" width="${width * 0.9}" height="${height * 0.84}" rx="8" fill="${colors.accent}"/>
    ${line(amount, width * 0.36, height * 0.6, height * 0.36, colors.ink, width * 0.5)}${line(condition, width * 0.36, height * 0.82, height * 0.13, colors.ink, width * 0.5)}
    ${at(width * 0.67, height * 0.33, button(width * 0.24, height * 0.34, '领取', colors.ground))}`,
});

/**
 * The keys become the start of picture keys in doubleTwelve, such as SXSel and SXnoSel, so
 * renaming one renames two pictures.
 */
const subjects = { SX: '数学', YY: '英语', ZZ: '政治', GH: '规划', ZYK: '专业课' };

/**
 * In coupon, ground lies behind, accent fills the card and ink writes on it, so ink has to stay
 * readable on accent.
 */
const orange: Colors = { ground: '#F2552C', shade: '#DB3E1C', accent: '#FFE08A', ink: '#8A2A10' };

/** 12 December, when everybody buys. */
export const doubleTwelve: Record<string, Picture> = {
  Header: band(orange, 300, '双 12 年终盛典', ['考研好课 0 元领', '全场优惠券限时抢']),
  Activity1: band(orange, 96, '福利一 · 免费领班级'),
  Class_SX: offer(orange, 167, 130, '数学题名班', '名师带学', 'math-function'),
  Class_YY1: offer(orange, 167, 130, '英语一题名班', '名师带学', 'abc'),
  Class_YY2: offer(orange, 167, 130, '英语二题名班', '名师带学', 'abc'),
  Class_ZZ: offer(orange, 167, 130, '政治题名班', '名师带学', 'flag'),
  Activity1Tip: button(335, 50, '添加助教老师，领取配套资料', '#FFB020', orange.ink),
  Activity1TipDetail: heading(375, 40, '活动参与须知 ›', white),
  Activity2: band(orange, 96, '福利二 · 优惠券'),
  Coupon1: coupon(orange, WIDTH, 120, '¥100', '满 999 元可用'),
  Coupon2: coupon(orange, WIDTH, 120, '¥300', '满 2999 元可用'),
  Activity2Tip: heading(375, 40, '领取后在「我的优惠券」中查看', white),
  Activity2AddTeacher: button(335, 40, '不知道怎么选？问问助教老师', '#FFB020', orange.ink),
  IntroHeader: band(orange, 96, '豪华师资'),
  ...Object.fromEntries(
    Object.entries(subjects).flatMap(([key, name]) => {
      // The name for ZYK has three characters where the others have two, hence the wider tab.
      const { chosen, other } = tabs(orange, key === 'ZYK' ? 76 : 60, 60, name);
      return [
        [`${key}Sel`, chosen],
        [`${key}noSel`, other],
      ];
    }),
  ),
  Right: button(135, 40, '免费试听', red),
  About: heading(375, 60, '关于我们', white),
  qcBg1: code(orange, 335, 350, '领取配套资料'),
  qcBg2: code(orange, 335, 350, '咨询选课老师'),
  TipContent: rules(orange, '双 12'),
  ...portraits(orange, 295, 110, [
    ['Teacher_', maths, 'LYL JQH JXQ LQB SG SH SYN WSA ZJM WYM WZY'],
    ['Teacher_YY_', english, 'LXY BYK GL HRG ML YT ZYM ZZ ZJL'],
    ['Teacher_ZZ_', politics, 'HGG LB MP XHW'],
    ['Teacher_GH_', planning, 'ZXS'],
  ]),
};

/**
 * Every entry of christmas except PlayBG is handed this scheme.
 */
const green: Colors = { ground: '#0F7A4F', shade: '#0A5F3D', accent: '#FFE3A8', ink: '#7A1414' };

/** Christmas and New Year's Day. */
export const christmas: Record<string, Picture> = {
  HeaderBG: band(green, 300, '双旦狂欢季', ['圣诞元旦，学习礼包送不停', '12.24 – 1.3'], 'christmas-tree'),
  FirstBG: band(green, 150, '考后估分直播课', ['名师逐题讲解，点击免费预约']),
  GFBG: band(green, 130, '在线估分', ['对答案，看排名 ›']),
  TipBG1: band(green, 80, '复试抢先学'),
  ExpeBG: band(green, 150, '复试体验班', ['听力口语 · 专业面试 · 导师联系，点击进入']),
  AddTeacherBG: band(green, 110, '添加老师，领复试资料'),
  ChackClassBG: band(green, 70, '活动参与须知 ›'),
  TipBG2: band(green, 80, '优惠券限时领'),
  coup1BG: coupon(green, 188, 100, '¥100', '满 999 元可用'),
  coup2BG: coupon(green, 188, 100, '¥200', '满 1999 元可用'),
  TipBG3: band(green, 80, '新一年，新计划'),
  TipBG4: band(green, 110, '一对一备考规划', ['扫码预约 ›']),
  TeacherSelectHeaderBG: band(green, 140, '名师阵容'),
  aboutBG: band(green, 160, '关于我们', ['专注考研辅导：数学、英语、政治、专业课', '研发、教学、答疑、服务，一站完成']),
  PlayBG: button(84, 25, '免费试听', red),
  qcBG: code(green, 335, 350, '领取复试资料'),
  qcBG2: code(green, 335, 350, '预约备考规划'),
  tipBG: rules(green, '双旦'),
  ...portraits(green, 335, 110, [
    ['Teacher_SX_', maths, 'JQH JXQ LXB LYL SG SH SYN WSA WYM WZY ZJM'],
    ['Teacher_YY_', english, 'LXY BYK GL HYG ML YT ZPL ZYM ZZ'],
    ['Teacher_ZZ_', politics, 'HGG LB MP XHL'],
    ['Teacher_GH_', planning, 'ZXS'],
  ]),
};

/**
 * The four helpers below read this scheme themselves instead of taking it as an argument, so they
 * can't be used for another campaign as they are.
 */
const crimson: Colors = { ground: '#C8161D', shade: '#A90F16', accent: '#FFD98A', ink: '#8A1216' };
/**
 * One button in a single state, unlike the imported tabs, which returns a chosen and an unchosen
 * picture.
 */
const tab = (width: number, height: number, name: string) => button(width, height, name, crimson.accent, crimson.ink);
/**
 * The disc is centred on 23,20. The sign is 22 square, so placing it at 12,9 gives it the same
 * centre; a change of its size needs a new offset. The name stands below the disc, which ends at y
 * 38.
 */
const aid = (name: string, sign: string): Picture => ({
  width: 46,
  height: 54,
  content: `<circle cx="23" cy="20" r="18" fill="${crimson.accent}"/>${at(12, 9, icon(sign, { size: 22, color: crimson.ink, stroke: 1.8 }))}${line(name, 23, 51, 10, white, 46)}`,
});
/**
 * Both states have the same box and border, so nothing shifts when one replaces the other. The
 * border is 1.5 thick and drawn half outside its rectangle, so the inset of .75 lets it reach the
 * edge of the 14 points without being cut. The tick of 8 by 6 at 3,4 is centred on 7,7.
 */
const check = (isChosen: boolean): Picture => ({
  width: 14,
  height: 14,
  content: `<rect x=".75" y=".75" width="12.5" height="12.5" rx="3" fill="${isChosen ? crimson.accent : 'none'}" stroke="${crimson.accent}" stroke-width="1.5"/>
    ${isChosen ? at(3, 4, icon('check', { size: [8, 6], color: crimson.ink, stroke: 1.8 })) : ''}`,
});
/**
 * Gives the Class_LX_ and Class_TM_ entries one common size.
 */
const course = (name: string, note: string, sign = 'school') => offer(crimson, 237, 84, name, note, sign);

/** The new year, with a form for those who want advice. */
export const newYear: Record<string, Picture> = {
  Header: band(crimson, 300, '新年开学礼', ['复试 · 初试 · 四六级', '新年第一课，从这里开始'], 'confetti'),
  Adv1BG: sheet(crimson, 341, 360, '复试上岸计划'),
  Adv1ClassBG: offer(crimson, 136, 126, '复试标准班', '点击查看', 'certificate'),
  Adv1Class2BG: offer(crimson, 136, 126, '复试专业课', '点击查看', 'book'),
  Adv1Class3BG: offer(crimson, 136, 126, '复试题名班', '点击查看', 'trophy'),
  Adv1Class4BG: offer(crimson, 136, 126, '模拟面试班', '点击查看', 'messages'),
  Server: tab(327, 27, '咨询复试老师'),
  Adv2BG: sheet(crimson, WIDTH, 230, '四六级抢先学'),
  Adv2Class2BG: offer(crimson, 280, 64, '英语四级全程班', '词汇到真题', 'abc'),
  Adv2Class3BG: offer(crimson, 280, 64, '英语六级全程班', '听力到写作', 'abc'),
  Adv3BG: panel(crimson, 330, 330, '一对一备考规划'),
  ServerBtn: tab(160, 32, '免费领取规划'),
  adv3NoSel: check(false),
  adv3Sel: check(true),
  Adv3KYSJ: aid('考研数据', 'chart-bar'),
  Adv3JCXX: aid('基础信息', 'id'),
  Adv3ZXZJ: aid('择校专家', 'school'),
  Adv3BKGH: aid('备考规划', 'calendar'),
  Adv3KYZL: aid('考研资料', 'folder'),
  Adv3JYFX: aid('经验分享', 'messages'),
  ServerTeacher: tab(159, 24, '咨询规划老师'),
  Adv4HeaderBG: band(crimson, 90, '初试全程班'),
  Adv4TipBG: tab(76, 24, '全程班'),
  Adv4Tip2BG: tab(76, 24, '题名班'),
  Adv4Tip3BG: tab(76, 24, '更多'),
  LeftArrBG: icon('chevron-left', { size: [12, 20], color: crimson.accent, stroke: 2.5 }),
  RightArrBG: icon('chevron-right', { size: [12, 20], color: crimson.accent, stroke: 2.5 }),
  Class_LX_QCB: course('政治全程班', '2024 考研', 'flag'),
  Class_LX_YY2: course('英语二领学班', '2024 考研', 'abc'),
  Class_LX_YY1: course('英语一领学班', '2024 考研', 'abc'),
  Class_LX_SX2: course('数学二领学班', '2024 考研', 'math-function'),
  Class_LX_SX1_3: course('数学一三领学班', '2024 考研', 'math-function'),
  Class_TM_ZZ: course('政治题名班', '2024 考研', 'flag'),
  Class_TM_YY2: course('英语二题名班', '2024 考研', 'abc'),
  Class_TM_YY1: course('英语一题名班', '2024 考研', 'abc'),
  Class_TM_SX2: course('数学二题名班', '2024 考研', 'math-function'),
  Class_TM_SX1_3: course('数学一三题名班', '2024 考研', 'math-function'),
  Adv6HeaderBG: band(crimson, 90, '名师阵容'),
  Adv6TipBG: tab(62, 24, '英语'),
  Adv6Tip2BG: tab(62, 24, '政治'),
  Adv6Tip3BG: tab(62, 24, '数学'),
  Adv6Tip4BG: tab(62, 24, '专业课'),
  Adv6Tip5BG: tab(62, 24, '规划'),
  BannerTeacherBG: sheet(crimson, 290, 290, '试听名师课'),
  BottomBG: band(crimson, 150, '新的一年，金榜题名', ['思途学堂陪你一起上岸']),
  qcBG: code(crimson, 320, 230, '咨询复试老师'),
  qc2BG: code(crimson, 320, 230, '查看更多班级'),
  qc3BG: code(crimson, 320, 230, '添加规划老师'),
  ...portraits(
    crimson,
    244,
    76,
    [
      ['Teacher_SX_', maths, 'LYL WSA LXB SYN ZJM WZY'],
      ['Teacher_YY_', english, 'LXY YT ML HRH ZZ GL'],
      ['Teacher_ZZ_', politics, 'HGG LB MP'],
    ],
    'LYL WSA LXB SYN ZJM LXY ML MP',
  ),
};
