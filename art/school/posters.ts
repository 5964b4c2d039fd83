/*
 * Draws the posters that students share and those for recommending the school. The tall ones come
 * from one layout that is given texts, a palette and a figure already placed as markup; the others
 * have frames of their own and leave white fields for codes. Heights are measured against a foot
 * at four fifths of the tall poster, where the teachers stand.
 */
import type { Picture } from '../draw';
import { at, card, ground, type Palette, pill, round, star, words } from './kit';
import { teacher } from './people';

/**
 * The layout also uses plain numbers that assume this width, such as 345 for the middle, and they
 * have to be changed along with it.
 */
const WIDTH = 690;
/**
 * Puts the foot at 944 and leaves 236 below it.
 */
const HEIGHT = 1180;
/** The app writes over what lies below. */
const FOOT = HEIGHT * 0.8;

/**
 * Each title line is set at 88 from x 60 and does not wrap: five characters already reach about
 * 500 of the 690. The figure must carry its own position.
 */
type Poster = { title: [string, string]; line: string; note: string; colors: Palette; figure: string };

/** Side by side on the foot, the middle one in front. */
const people = (...names: Parameters<typeof teacher>[0][]) =>
  names
    .map((name, index) => {
      // The last name gets the larger size and, being painted last, covers the shoulders of the
      // others.
      const size = index === names.length - 1 ? 430 : 350;
      // Takes exactly three names, in the order left, right, middle, for there is no place for a
      // fourth. In a width of 690 the places are 165.6, 524.4 and 345.
      const middle = [WIDTH * 0.24, WIDTH * 0.76, WIDTH / 2][index];
      // Turns the middle into a left edge and stands the figure on the foot: the first of three
      // goes to 165.6 - 175 = -9.4, 944 - 350 = 594, the last to 130, 514.
      return at(middle - size / 2, FOOT - size, round(teacher(name), size));
    })
    .join('');

/**
 * The foot is painted last to cut off what reaches below 944, such as the large disc, which would
 * go on to 720 + 330 = 1050. The note reverses the palette, with the accent as its fill and the
 * darker ground colour for its text.
 */
const draw = ({ title, line, note, colors, figure }: Poster): Picture => ({
  width: WIDTH,
  height: HEIGHT,
  content: `${ground(WIDTH, HEIGHT, colors)}<circle cx="345" cy="720" r="330" fill="#FFF" fill-opacity=".13"/><circle cx="345" cy="720" r="240" fill="#FFF" fill-opacity=".13"/>
    ${star(606, 300, 24, colors[2])}${star(84, 470, 16, '#FFFFFFB0')}${star(560, 400, 12, '#FFFFFFB0')}
    ${words(title[0], { x: 60, y: 160, size: 88 })}${words(title[1], { x: 60, y: 268, size: 88 })}
    ${words(line, { x: 63, y: 332, size: 31, color: '#FFFFFFE6', bold: false })}${pill(note, 60, 366, 28, colors[2], colors[1])}${figure}
    <path fill="${colors[1]}" d="M0 ${FOOT}h${WIDTH}v${HEIGHT - FOOT}H0Z"/>`,
});

/** Room for a code in its white field, from 300, 330 to 460, 490. */
const group: Picture = {
  width: 510,
  height: 574,
  content: `${ground(510, 574, ['#F6524C', '#CF1A20', '#FFD45C'])}${star(452, 70, 18, '#FFD45C')}${star(400, 216, 10, '#FFFFFFB0')}
    ${words('邀你一起拼团', { x: 40, y: 112, size: 62 })}${words('好友同学，立享拼团价', { x: 42, y: 162, size: 28, color: '#FFFFFFE6', bold: false })}${pill('名额有限', 40, 196, 26, '#FFD45C', '#CF1A20')}
    ${at(10, 574 - 290, round(teacher('zheng'), 290))}<rect x="288" y="318" width="184" height="216" rx="16" fill="#FFF"/>
    ${words('扫码参团', { x: 380, y: 520, size: 22, color: '#CF1A20', anchor: 'middle' })}`,
};

/** What those send who earn by recommending the school. */
const earning = (height: number, title: string, line: string, colors: Palette, content: string): Picture => ({
  width: 690,
  height,
  content: `${ground(690, height, colors)}${star(620, 70, 18, colors[2])}${star(560, 190, 10, '#FFFFFFB0')}
    ${words(title, { x: 50, y: 126, size: 72 })}${words(line, { x: 53, y: 184, size: 30, color: '#FFFFFFE6', bold: false })}${content}`,
});

/** Room for the product's cover from 60, 250 to 630, 570, and for a code from 185, 630 to 505, 950. */
const recommend = earning(
  1130,
  '真心推荐给你',
  '学得好，更要一起学',
  ['#F6524C', '#CF1A20', '#FFD45C'],
  `<rect x="40" y="230" width="610" height="840" rx="20" fill="#FFF"/>
    ${words('扫码了解详情', { x: 345, y: 1020, size: 34, color: '#CF1A20', anchor: 'middle' })}`,
);

/** Room for a code from 235, 620 to 455, 840. */
const recruit = earning(
  1000,
  '邀你一起赚学费',
  '分享好课，好友报名你有奖',
  ['#FF9A4D', '#EE6A1F', '#FFF0B8'],
  `${at(185, 230, round(teacher('wang'), 320))}<rect x="195" y="550" width="300" height="390" rx="20" fill="#FFF"/>
    ${words('扫码加入', { x: 345, y: 892, size: 28, color: '#EE6A1F', anchor: 'middle' })}`,
);

/** What students send to their friends. */
export const posters = {
  together: draw({
    title: ['好课分享', '一起来学'],
    line: '名师直播，随时回看，不懂就问',
    note: '扫码免费试听',
    colors: ['#F6524C', '#CF1A20', '#FFD45C'],
    figure: people('wang', 'li', 'zhou'),
  }),
  daily: draw({
    title: ['每天一小时', '看见进步'],
    line: '直播、题库、答疑，一站学完',
    note: '扫码了解详情',
    colors: ['#4A86F0', '#2554C0', '#FFD45C'],
    figure: people('he', 'chen', 'zhao'),
  }),
  books: draw({
    title: ['学有所成', '从这里开始'],
    line: '1000+ 门好课，总有一门适合你',
    note: '扫码选课',
    colors: ['#27B48C', '#0F7B63', '#FFE07A'],
    figure: card(345, 700, 290, 'books', '#0F7B63', '#FFE07A'),
  }),
  clockin: draw({
    title: ['坚持打卡', '瓜分奖金'],
    line: '和我一起，把好习惯变成现实',
    note: '扫码参加',
    colors: ['#FF9A4D', '#EE6A1F', '#FFF0B8'],
    figure: card(345, 700, 290, 'calendar-check', '#EE6A1F', '#FFF0B8'),
  }),
  group,
  recommend,
  recruit,
};
