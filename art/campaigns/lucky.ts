/*
 * Draws two prize draws, a wheel and a grid, with their full-screen grounds, dialogs and buttons.
 * The screens are layered from the same parts: a red ground, rays, scattered stars, then the
 * words. Many pictures are only the empty setting, with room for what the page lays on them.
 * Colours are plain constants here and are gathered into one scheme only where panel asks for it.
 */
import { icon, type Picture, white } from '../draw';
import { at, card, star } from '../school/kit';
import { button, line, panel, WIDTH } from './kit';

const ground = '#C4121A';
const shade = '#A80D16';
const gold = '#FFD45C';
const ink = '#8A1216';
/**
 * The height of both kinds of full screen. The stars have fixed places down to 750, so a lower
 * screen would lose some of them.
 */
const HEIGHT = 812;

/**
 * Made once as a string and shared by all screens. The sizes go round through 7, 10 and 13, while
 * the colours alternate, gold at odd places, so neighbours in the list never look alike.
 */
const confetti = [
  [40, 90],
  [330, 70],
  [70, 300],
  [345, 330],
  [28, 560],
  [350, 600],
  [60, 740],
  [310, 750],
]
  .map(([x, y], index) => star(x, y, 7 + (index % 3) * 3, index % 2 ? gold : '#FF8A7A'))
  .join('');

/** Rays from where the wheel or the title is. */
const rays = (y: number) =>
  Array.from(
    { length: 12 },
    (_, index) =>
      `<path fill="${shade}" d="M188 ${y}L${188 - 90} ${y - 900}h180Z" transform="rotate(${index * 30} 188 ${y})"/>`,
  ).join('');

/**
 * The order matters, since later shapes cover earlier ones: the two circles hide the middle of the
 * rays, and the gift lies on top. The radii 132 and 120 leave a gold ring 12 wide.
 */
const home: Picture = {
  width: WIDTH,
  height: HEIGHT,
  content: `<path fill="${ground}" d="M0 0h${WIDTH}v${HEIGHT}H0Z"/>${rays(420)}${confetti}
    ${line('幸运大转盘', 188, 190, 56, gold)}${line('每人三次机会，好礼等你来', 188, 232, 18, '#FFF')}
    <circle cx="188" cy="430" r="132" fill="${gold}"/><circle cx="188" cy="430" r="120" fill="#FFF3DC"/>
    ${card(188, 430, 120, 'gift', '#DF1B1B', gold)}`,
};

/** Below the words is room for the draw. */
const drawGround = (title: string, text: string): Picture => ({
  width: WIDTH,
  height: HEIGHT,
  content: `<path fill="${ground}" d="M0 0h${WIDTH}v${HEIGHT}H0Z"/>${rays(390)}${confetti}
    ${line(title, 188, 130, 46, gold)}${line(text, 188, 166, 16, '#FFF')}`,
});

/** Holds the wheel, and below it how often one may turn it. */
const wheelPanel: Picture = {
  width: 300,
  height: 335,
  content: `<rect width="300" height="335" rx="24" fill="${gold}"/><rect x="6" y="6" width="288" height="323" rx="19" fill="#F04A3C"/>
    <rect x="60" y="292" width="180" height="32" rx="16" fill="${ink}"/>`,
};

/**
 * The pointer's base is at 34, while the gold circle starts at 17 and is drawn later, so the two
 * join without a gap. The circle reaches from 1 to 83 across and down to 99, just inside 84 by
 * 100.
 */
const needle: Picture = {
  width: 84,
  height: 100,
  content: `<path fill="#DF1B1B" d="M42 0 58 34H26Z"/><circle cx="42" cy="58" r="41" fill="${gold}"/><circle cx="42" cy="58" r="35" fill="#DF1B1B"/>
    ${line('开始', 42, 55, 18, '#FFF')}${line('抽奖', 42, 76, 18, '#FFF')}`,
};

/**
 * With a sign, the text moves to 220, below the sign, which takes up 108 to 188. Without one it
 * stands at 98 and the rest of the card stays free. The sign of 80 starts at 67, which centres it
 * on 107.
 */
const result = (title: string, text: string, sign = ''): Picture => ({
  width: 214,
  height: 253,
  content: `<rect width="214" height="253" rx="16" fill="#FFF3DC"/><path fill="#DF1B1B" d="M0 16A16 16 0 0 1 16 0h182a16 16 0 0 1 16 16v50q-107 34-214 0Z"/>
    ${line(title, 107, 42, 24, gold)}${line(text, 107, sign ? 220 : 98, 12, ink)}
    ${sign && at(67, 108, icon(sign, { size: 80, color: '#E8B98A', stroke: 3 }))}`,
});

/**
 * Two parts that meet at 114. The gold one has half circles of radius 6 cut into its top and
 * bottom edge between 102 and 114, like the notches of a ticket, and the red one adds 53 to reach
 * the width of 167. The words are not part of the picture.
 */
const coupon: Picture = {
  width: 167,
  height: 63,
  content: `<path fill="${gold}" d="M6 0h96a6 6 0 0 0 12 0v63a6 6 0 0 0-12 0H6a6 6 0 0 1-6-6V6a6 6 0 0 1 6-6Z"/>
    <path fill="#DF1B1B" d="M114 0h47a6 6 0 0 1 6 6v51a6 6 0 0 1-6 6h-47Z"/>`,
};

/**
 * Only a white card with two thin lines: one across at 92, and one down from it at 150 that parts
 * the foot into two fields of 150 by 48.
 */
const quit: Picture = {
  width: 300,
  height: 140,
  content: `<rect width="300" height="140" rx="14" fill="#FFF"/><path stroke="#EEE" d="M0 92h300M150 92v48"/>`,
};

/**
 * The inner square starts at 8 and is 16 smaller, which leaves a gold rim 8 wide on each side.
 */
const frame: Picture = {
  width: 315,
  height: 315,
  content: `<rect width="315" height="315" rx="28" fill="${gold}"/><rect x="8" y="8" width="299" height="299" rx="22" fill="#F04A3C"/>`,
};

/**
 * The rim is 4 wide. Words may take up 50 of the 62 inside it before line makes them smaller.
 */
const begin: Picture = {
  width: 70,
  height: 70,
  content: `<rect width="70" height="70" rx="12" fill="${gold}"/><rect x="4" y="4" width="62" height="62" rx="9" fill="#DF1B1B"/>
    ${line('开始', 35, 32, 20, '#FFF', 50)}${line('抽奖', 35, 55, 20, '#FFF', 50)}`,
};

/**
 * Only the upper corners are round; the lower edge is straight. The heights 14 and 27.5 add up to
 * the 41.5 of the picture, and 14, 275 and 14 to its width of 303.
 */
const listHeader: Picture = {
  width: 303,
  height: 41.5,
  content: `<path fill="${gold}" d="M0 41.5V14Q0 0 14 0h275q14 0 14 14v27.5Z"/>${line('我的奖品', 151.5, 28, 19, ink)}`,
};

/** The wheel of fortune and the grid of September, and what is won at them. */
export const lucky: Record<string, Picture> = {
  LuckyHomeBG: home,
  LuckHomeBack: {
    width: 22,
    height: 35,
    content: at(2, 7, icon('chevron-left', { size: [12, 21], color: white, stroke: 3 })),
  },
  LuckyHomeJoin: button(188, 41.5, '立即参与', gold, ink),
  LuckyHomeTip: button(131, 30, '登录后即可抽奖', shade, '#FFE3A8'),
  LuckScreenBg: drawGround('幸运大转盘', '转一转，奖品带回家'),
  LuckyBG: wheelPanel,
  LuckPrizeBG: button(120, 53, '我的奖品', gold, ink),
  LuckyIn: needle,
  LuckyTipNoLuckBg: result('谢谢参与', '好运也许就在下一次', 'mood-sad'),
  LuckyTipBG: result('恭喜中奖', '您抽到了'),
  LuckyTipCouBg: coupon,
  LuckyUse: button(115, 25, '立即使用', '#DF1B1B'),
  LuckQuitBG: quit,
  lucky_bg: drawGround('开学季大转盘', '每人两次机会，好礼陪你开学'),
  lucky_bg2: frame,
  lucky_begin: begin,
  lucky_btn1: button(83.5, 34.5, '扫码咨询', gold, ink),
  lucky_btn2: button(83.5, 34.5, '在线客服', gold, ink),
  lucky_address: button(83.5, 34.5, '我的奖品', gold, ink),
  lucky_myListHeader: listHeader,
  lucky_myListServe: button(83.5, 28.5, '联系客服', '#DF1B1B'),
  lucky_getImg: button(54.5, 28.5, '领取', '#DF1B1B'),
  lucky_luckyTipBG: panel({ ground, shade, accent: gold, ink }, 340, 430, '填写收货地址'),
  lucky_addressSure: button(83.5, 34.5, '确认', gold, ink),
};
