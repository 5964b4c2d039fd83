/*
 * Draws the pictures for the start of the spring term: page sections, coupons, tabs, class cards
 * and the parts of a prize draw with its cards that open over the page. Everything is put together
 * once at load into one record of SVG pictures. The local box makes each of those opening cards,
 * 304 wide, with a head 44 high and optional content below. Where a sheet gets an extra line, its
 * picture is spread first and the content set after it; the other way round, the spread would
 * overwrite the added line.
 */
import type { Picture } from '../draw';
import { band, button, type Colors, code, heading, line, scanned, sheet } from './kit';
import { barTab, classCards, ticket } from './topicKit';

/**
 * Accent serves both as words on the violet ground and as the fill of the bright buttons, where
 * ink is the colour of the words. Changing accent therefore affects contrast in both directions.
 */
const violet: Colors = { ground: '#5B4FD1', shade: '#4B40B8', accent: '#FFE27A', ink: '#322A86' };
/**
 * The fifth argument sets the colour of the label: dark ink, because the fill is a light yellow.
 */
const bright = (width: number, height: number, name: string) => button(width, height, name, violet.accent, violet.ink);

/** Both looks of each tab, by the picture's name when it isn't chosen. */
const tabs = (width: number, height: number, names: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(names).flatMap(([key, name]) => {
      // The last argument replaces the white that barTab would use for the bar. Without it, the
      // tab that isn't chosen would show yellow words on white. For 英语 at 46 by 21 the font size
      // is min(14, 10.5) = 10.5, and the chosen look is stored as selectItemYY_select, the other
      // as selectItemYY.
      const [chosen, other] = barTab(width, height, name, violet.accent, violet.ink);
      return [
        [`${key}_select`, chosen],
        [key, other],
      ];
    }),
  );

/** What opens over the page: a white card with a coloured head. */
const box = (height: number, title: string, content = ''): Picture => ({
  width: 304,
  height,
  content: `<rect width="304" height="${height}" rx="14" fill="#FFF"/>
    <path fill="${violet.ground}" d="M0 14A14 14 0 0 1 14 0h276a14 14 0 0 1 14 14v30H0Z"/>
    ${line(title, 152, 30, 19, violet.accent)}${content}`,
});

/**
 * The numbers are added when the card is drawn, so they don't belong in the texts. The baselines
 * are 76 + 28 per rule: 76, 104, 132 and 160 in a card 212 high. A fifth rule would sit at 188,
 * and a sixth at 216 would fall outside.
 */
const rules = [
  '每位同学共有三次抽奖机会',
  '优惠券自动放入「我的优惠券」',
  '实物奖品请在「我的奖品」中填写地址',
  '奖品在开学后两周内寄出',
];

/**
 * The yellow square runs from 55 to 320 across, so it is centred in 375, and from 127 to 392 down.
 * It is left empty here, and the start button is a picture of its own, so moving the square means
 * moving whatever the page lays on it.
 */
const luckyGround: Picture = {
  width: 375,
  height: 515,
  content: `<rect width="375" height="515" fill="${violet.ground}"/>
    <path fill="${violet.shade}" d="M0 0h150L0 188ZM375 515V309L225 515Z"/>${line('开学抽大奖', 188, 72, 38, violet.accent)}
    ${line('每人三次机会，好礼等你来', 188, 104, 15, '#FFF')}
    <rect x="55" y="127" width="265" height="265" rx="18" fill="${violet.accent}"/>`,
};

/**
 * The red square is inset by 3 on each side, which leaves a clear margin in the 70 by 70 picture.
 * The label is split in two so that it can be set at size 17.
 */
const start: Picture = {
  width: 70,
  height: 70,
  content: `<rect x="3" y="3" width="64" height="64" rx="10" fill="#DF1B1B"/>
    ${line('开始', 35, 32, 17, '#FFF')}${line('抽奖', 35, 53, 17, '#FFF')}`,
};

/**
 * The side of 255 stands here three times and must be changed in all three places. The code is
 * apart from the sheet AddteacherBG, whose hint to scan it has its baseline at 350 of 380.
 */
const teacherCode: Picture = {
  width: 255,
  height: 255,
  content: scanned(255),
};

/** The start of the term in spring 2023. */
export const spring: Record<string, Picture> = {
  Header: band(violet, 300, '开学季', ['新学期，新起点', '好课、好礼、优惠券，一次领齐'], 'school'),
  item1: bright(77.5, 28.5, '好课'),
  item2: bright(77.5, 28.5, '抽奖'),
  item3: bright(77.5, 28.5, '优惠券'),
  item4: bright(77.5, 28.5, '选课'),
  adv1BG: sheet(violet, 341, 315, '开学好课'),
  ...classCards(violet, 305, 84, { adv1Class1: 225, adv1Class2: 226 }),
  adv1Serve: bright(163, 37.5, '添加老师领资料'),
  LuckyBg: luckyGround,
  LuckyBeginBtn: start,
  LuckyMyPr: bright(117.5, 33, '我的奖品'),
  LuckyServe: bright(117.5, 33, '活动规则'),
  AddteacherBG: {
    ...sheet(violet, 339, 380, '添加老师'),
    content: `${sheet(violet, 339, 380, '添加老师').content}${line('长按保存二维码，用微信扫一扫', 169.5, 350, 14, '#777')}`,
  },
  AddteacherQC: teacherCode,
  adv3BG: sheet(violet, 329, 180, '开学优惠券'),
  adv3Coupn1: ticket(violet, 105.5, 103, '¥100', '满 1000 可用'),
  adv3Coupn2: ticket(violet, 89, 103, '¥300', '满 3000 可用'),
  adv3Coupn3: ticket(violet, 89, 103, '¥500', '满 5000 可用'),
  MoreTeacherBG: bright(162, 20, '更多优惠，咨询老师'),
  advSelectHeaderTip: heading(170, 42.5, '选一门好课', violet.accent),
  ...tabs(50, 27.5, { selectItem24KY: '24考研', selectItem23KY: '23复试', selectItemSLJ: '四六级' }),
  ...tabs(46, 21, { selectItemYY: '英语', selectItemSS: '数学', selectItemZZ: '政治', selectItemJYK: '全科' }),
  ...classCards(violet, 362.5, 110, {
    ...{ '24ky_lx_yy1': 223, '24ky_lx_yy2': 224, '24ky_tm_yy1': 227, '24ky_tm_yy2': 228 },
    ...{ '24ky_lx_sx1_3': 156, '24ky_lx_sx2': 157, '24ky_qc_sx1_3': 158, '24ky_qc_sx2': 159 },
    ...{ '24ky_tm_sx1_3': 231, '24ky_tm_sx2': 232, '24ky_zz': 184, '24ky_zyk': 222 },
    ...{ '23ky_bzb': 206, '23ky_tmb': 209, '23ky_msb_3v1': 208, '23ky_zyk_1v1': 207, yy_4ji: 200, yy_6ji: 201 },
  }),
  about: band(violet, 140, '新学期，一起加油', ['思途学堂陪你走完备考的每一天']),
  QC1: code(violet, 304, 376.5, '领取开学资料'),
  QC2: code(violet, 304, 376.5, '咨询更多优惠'),
  LuckyGetPriceBG: box(212, '恭喜中奖'),
  LuckyNoGetPriceBG: box(212, '谢谢参与', line('好运也许就在下一次', 152, 132, 17, violet.ink)),
  TipBG: box(
    212,
    '活动规则',
    rules.map((rule, index) => line(`${index + 1}. ${rule}`, 152, 76 + index * 28, 14, '#555')).join(''),
  ),
  KnowrBG: bright(156, 37, '我知道了'),
  MypriceBG: box(321.5, '我的奖品'),
  SaveAddressBtn: bright(156, 37, '保存地址'),
};
