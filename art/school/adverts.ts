/*
 * Draws the school's advertising: wide banners, flat strips, a gift card for newcomers and the
 * picture for the start. Wide banners are kept as data and pass through one drawing function,
 * strips are called directly with their texts, and the two large pictures are written out whole.
 * Texts, stars, buttons and grounds come from the kit, so that all share one hand. Later parts of
 * a content string are painted over earlier ones.
 */
import { type Picture, scaled, svg } from '../draw';
import { at, card, ground, type Palette, pill, round, star, words } from './kit';
import { teacher } from './people';

/**
 * The figure is finished SVG, not a name, so a banner can show people or a card and the drawing
 * function need not know which. It must already be placed in the coordinates of a banner of 690 by
 * 293.
 */
type Banner = { title: string; line: string; button: string; colors: Palette; figure: string };

/** Side by side on the right, smaller the more they are. */
const people = (...names: Parameters<typeof teacher>[0][]) => {
  // One or two people get 205 points each, three or more 160.
  const size = names.length > 2 ? 160 : 205;
  // The function runs while the table below is being built, so it has to stand above that table: a
  // const cannot be used before its line has run.
  return names
    .map((name, index) => {
      // Counted from the right, so that the last person keeps the same place however many come
      // before. Neighbours are 0.66 of their size apart and overlap by about a third. For two
      // people of 205 the middles are 472.9 and 608.2, and both stand with their foot at y 294,
      // just at the lower edge.
      const middle = 682 - size * (0.36 + (names.length - 1 - index) * 0.66);
      return at(middle - size / 2, 294 - size, round(teacher(name), size));
    })
    .join('');
};

/**
 * The colours are the two of the ground and then the accent. The cards of exam and books repeat
 * the second and third colour of their own banner by hand, so a change to the palette must be made
 * there too.
 */
const wide: Record<string, Banner> = {
  season: {
    title: '开学季 好课八折',
    line: '新学期，从一门好课开始',
    button: '立即选课',
    colors: ['#F6524C', '#CF1A20', '#FFD45C'],
    figure: people('wang', 'li'),
  },
  live: {
    title: '名师公开课',
    line: '每晚 19:30，免费直播答疑',
    button: '预约听课',
    colors: ['#4A86F0', '#2554C0', '#FFD45C'],
    figure: people('chen', 'wu'),
  },
  exam: {
    title: '题库免费刷',
    line: '历年真题 + 智能错题本',
    button: '开始练习',
    colors: ['#27B48C', '#0F7B63', '#FFE07A'],
    figure: card(545, 146, 132, 'writing', '#0F7B63', '#FFE07A'),
  },
  books: {
    title: '教材文具节',
    line: '配套教材满 99 元包邮',
    button: '去逛逛',
    colors: ['#9470EC', '#5E3DC4', '#FFC1DC'],
    figure: card(545, 146, 132, 'books', '#5E3DC4', '#FFC1DC'),
  },
};

/**
 * The two pale circles share the middle 550, 170 and form a halo; the figure comes last in the
 * string and therefore lies over it. The button takes accent and second ground colour from the
 * palette, so a banner never names colours for it. Eight-digit colours carry their opacity in the
 * last two digits, as in E0 for the line under the title.
 */
const drawWide = ({ title, line, button, colors, figure }: Banner): Picture => ({
  width: 690,
  height: 293,
  content: `${ground(690, 293, colors)}<circle cx="550" cy="170" r="150" fill="#FFF" fill-opacity=".13"/><circle cx="550" cy="170" r="108" fill="#FFF" fill-opacity=".13"/>
    ${star(326, 232, 11, colors[2])}${star(655, 46, 14, colors[2])}${star(428, 40, 8, '#FFFFFFB0')}
    ${words(title, { x: 42, y: 112, size: 46 })}${words(line, { x: 43, y: 156, size: 22, color: '#FFFFFFE0', bold: false })}${pill(button, 42, 190, 22, colors[2], colors[1])}${figure}`,
});

/**
 * Here the third colour has another task than in the wide banners: the ground is pale, so it must
 * be dark enough to write title and line in. The card with the sign is centred on 590, 83, the
 * middle of the circle and half of the height of 166.
 */
const strip = (title: string, line: string, sign: string, colors: Palette): Picture => ({
  width: 690,
  height: 166,
  content: `${ground(690, 166, colors)}<circle cx="590" cy="83" r="100" fill="#FFF" fill-opacity=".3"/>
    ${words(title, { x: 42, y: 78, size: 36, color: colors[2] })}${words(line, { x: 43, y: 118, size: 21, color: colors[2], bold: false })}${card(590, 83, 82, sign, colors[2], colors[1])}`,
});

/** Gifts for newcomers, on a card that leaves the page behind it visible. */
const gift: Picture = {
  width: 560,
  height: 720,
  content: `<rect x="50" y="30" width="460" height="450" rx="28" fill="#FFF6E6"/>
    ${words('新人专享礼包', { x: 280, y: 104, size: 46, color: '#C9161B', anchor: 'middle' })}${words('注册即领，各门课程可用', { x: 280, y: 146, size: 22, color: '#B0742B', anchor: 'middle', bold: false })}
    <rect x="84" y="190" width="392" height="180" rx="14" fill="#FFE2C2"/>
    ${words('¥50', { x: 112, y: 306, size: 76, color: '#DF1B1B' })}${words('课程优惠券', { x: 290, y: 270, size: 30, color: '#7E3A10' })}${words('满 500 元可用', { x: 290, y: 308, size: 22, color: '#B0742B', bold: false })}
    <path fill="#DF1B1B" d="M20 390c160 90 360 90 520 0v274a36 36 0 0 1-36 36H56a36 36 0 0 1-36-36Z"/><path fill="#F04A4A" d="M20 390c70 40 150 62 232 67L92 700H56a36 36 0 0 1-36-36Z"/>
    ${star(92, 520, 16, '#FFD45C')}${star(474, 548, 20, '#FFD45C')}${star(440, 490, 9, '#FFD45C')}
    <rect x="120" y="560" width="320" height="84" rx="42" fill="#FFD45C"/>${words('立即领取', { x: 280, y: 614, size: 34, color: '#B31212', anchor: 'middle' })}`,
};

/** The foot stays calm: the start page lays the school's name over it. */
const launch: Picture = {
  width: 1080,
  height: 1920,
  content: `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="#E9302F"/><stop offset=".5" stop-color="#FF8C7A"/><stop offset=".78" stop-color="#FFE9E5"/></linearGradient></defs>
    <rect width="1080" height="1920" fill="url(#sky)"/><circle cx="820" cy="560" r="330" fill="#FFF" fill-opacity=".1"/><circle cx="820" cy="560" r="220" fill="#FFF" fill-opacity=".12"/>
    ${words('新学期', { x: 96, y: 400, size: 150 })}${words('向前飞', { x: 96, y: 580, size: 150 })}
    ${words('1000+ 门好课，陪你把目标变成现实', { x: 102, y: 676, size: 42, color: '#FFFFFFE6', bold: false })}${pill('点击了解开学季', 100, 740, 42, '#FFD45C', '#B31212')}
    <path fill="none" stroke="#FFF" stroke-width="8" stroke-linecap="round" stroke-dasharray="2 26" d="M560 930c150 40 290-40 310-180"/>
    <g transform="translate(740 470)">${scaled({ ...svg('launch/plane'), content: '<path fill="#FFF" d="M48 0 0 17l14 7Z"/><path fill="#FFC9C2" d="M14 24 48 0 19 27l-2 6Z"/><path fill="#FFF" d="M48 0 19 27l15 6Z"/>' }, 5.2).content}</g>
    ${star(940, 340, 26, '#FFD45C')}${star(640, 250, 16, '#FFF')}${star(170, 960, 18, '#FFD45C')}
    <g transform="translate(0 1090)">${scaled(svg('launch/campus'), 2.88).content}</g><path fill="#FFF" d="M0 1560c300 50 780 50 1080 0v360H0Z"/>`,
};

/**
 * The keys of the wide table become the names of the banners, with the strips added after them. A
 * strip named like a wide banner would replace it without a word, so names must differ across both
 * groups.
 */
export const banners: Record<string, Picture> = {
  ...Object.fromEntries(Object.entries(wide).map(([name, banner]) => [name, drawWide(banner)])),
  group: strip('三人成团 更优惠', '叫上同学，最高省 200 元', 'users', ['#FFE3C8', '#FFC48F', '#A8480A']),
  membership: strip('开通会员 全年畅学', '300+ 门课程免费看', 'crown', ['#FBE3B0', '#F0C36D', '#7E4A0C']),
  invite: strip('邀请好友 得奖励', '好友报名，你得学习金', 'gift', ['#FFD9D4', '#FFB3AA', '#B31212']),
};

/**
 * Kept apart from the banners because their measures differ: 560 by 720 and 1080 by 1920. In
 * launch the white foot is painted last and covers whatever of the campus reaches below its curve,
 * so it must stay at the end of the content.
 */
export const adverts = { gift, launch };
