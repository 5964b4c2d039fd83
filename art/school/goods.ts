/*
 * Draws the covers of the school's goods as SVG markup, put together once when the module loads.
 * Each thing is a string drawn for one frame of 340 by 476, with no ground of its own. A single
 * function then lays it on a coloured ground with a halo and a shadow and returns it as a Picture.
 * What covers what depends on the order of the markup alone.
 */
import { icon, type Picture } from '../draw';
import { at, star, words } from './kit';

const width = 340;
const height = 476;

/**
 * The thing comes last because SVG paints in document order; put first, it would vanish under the
 * ground. Halo and shadow sit at x 170, half the width, as plain numbers, so a new width would not
 * move them.
 */
const shelf = (ground: string, halo: string, thing: string): Picture => ({
  width,
  height,
  content: `<path fill="${ground}" d="M0 0h${width}v${height}H0Z"/><circle cx="170" cy="225" r="150" fill="${halo}"/><ellipse cx="170" cy="404" rx="118" ry="13" fill="#000" fill-opacity=".1"/>${thing}`,
});

/**
 * The white pages come first, so that the cover hides all but their right and lower edges. SVG
 * text does not wrap: four characters at 36 run from 100 to about 244, within a cover that ends at
 * 266. The sign, 56 wide at 176, 278, has its middle at 204, 306, that of the circle.
 */
const book = (title: [string, string], line: string, color: string, dark: string, sign: string) => `
  <path fill="#FFF" d="M262 82h16a6 6 0 0 1 6 6v302a6 6 0 0 1-6 6H84l-12-10Z"/><path stroke="#DDE1E8" stroke-width="2" d="M270 90v298M277 90v298"/>
  <path fill="${color}" d="M64 72h194a8 8 0 0 1 8 8v310H72a12 12 0 0 1-12-12V76a4 4 0 0 1 4-4Z"/><path fill="${dark}" d="M60 76a4 4 0 0 1 4-4h16v318h-8a12 12 0 0 1-12-12Z"/>
  <path fill="#FFF" fill-opacity=".1" d="M80 72h130L80 250Z"/>
  ${words(title[0], { x: 100, y: 136, size: 36 })}${words(title[1], { x: 100, y: 180, size: 36 })}${words(line, { x: 101, y: 212, size: 15, color: '#FFFFFFD9', bold: false })}
  <circle cx="204" cy="306" r="44" fill="#FFF" fill-opacity=".18"/>${at(176, 278, icon(sign, { size: 56, color: '#FFF', stroke: 3 }))}
  ${words('思途学堂', { x: 100, y: 372, size: 13 })}`;

/**
 * The wide dark rectangle must come before the body, which then leaves 24 units of it showing on
 * either side.
 */
const bag = `<path fill="none" stroke="#B31212" stroke-width="12" d="M138 112V92a32 32 0 0 1 64 0v20"/>
  <rect x="50" y="250" width="240" height="110" rx="26" fill="#B31212"/><path fill="#DF1B1B" d="M74 190c0-62 40-90 96-90s96 28 96 90v182a28 28 0 0 1-28 28H102a28 28 0 0 1-28-28Z"/>
  <path fill="#F04A4A" d="M74 190c0-62 40-90 96-90s96 28 96 90v18H74Z"/><path stroke="#B31212" stroke-width="5" d="M74 208h192"/>
  <rect x="98" y="262" width="144" height="108" rx="18" fill="#F04A4A"/><path stroke="#FFD45C" stroke-width="6" stroke-linecap="round" d="M114 288h112"/><rect x="160" y="284" width="12" height="26" rx="6" fill="#FFD45C"/>
  ${star(170, 158, 22, '#FFD45C')}`;

/**
 * Drawn about its own origin, so the turn pivots on x, 240 and not on the frame's corner. At -14
 * the tip, 142 below the pivot, swings right by about 34 while the top swings left: the pens
 * spread above and draw together below.
 */
const pen = (
  x: number,
  turn: number,
  color: string,
  dark: string,
) => `<g transform="translate(${x} 240) rotate(${turn})">
  <path fill="${color}" d="M-13-150a13 13 0 0 1 26 0V92h-26Z"/><path fill="#FFF" fill-opacity=".25" d="M-7-150h6V92h-6Z"/><path fill="${dark}" d="M-13-60h26v12h-26ZM13-146h6v70a4 4 0 0 1-6 0Z"/><path fill="#E6E9EE" d="M-13 92h26L4 128h-8Z"/><path fill="#3D4654" d="M-4 128h8l-4 14Z"/></g>`;

/**
 * Key 15 is tested before the last column, to which it also belongs, or it would turn orange. Key
 * 7 is in column 3, row 1: x is 96 + 117 = 213 and y is 188 + 45 = 233, and it ends at 244, flush
 * with the display.
 */
const calculator = `<rect x="76" y="84" width="188" height="312" rx="22" fill="#3D4654"/><rect x="76" y="84" width="188" height="300" rx="22" fill="#57606F"/>
  <rect x="96" y="106" width="148" height="62" rx="8" fill="#CFEBD9"/>${words('3.1416', { x: 234, y: 150, size: 34, color: '#2C4A3A', anchor: 'end' })}
  ${Array.from({ length: 16 }, (_, key) => `<rect x="${96 + (key % 4) * 39}" y="${188 + Math.floor(key / 4) * 45}" width="31" height="34" rx="7" fill="${key === 15 ? '#DF1B1B' : key % 4 === 3 ? '#F2A33C' : '#F4F5F8'}"/>`).join('')}`;

const bottle = `<rect x="132" y="70" width="76" height="46" rx="12" fill="#0F7B63"/><path fill="none" stroke="#0F7B63" stroke-width="9" d="M150 72a20 20 0 0 1 40 0"/>
  <path fill="#27B48C" d="M124 112h92c14 10 20 24 20 42v220a26 26 0 0 1-26 26h-80a26 26 0 0 1-26-26V154c0-18 6-32 20-42Z"/><path fill="#FFF" fill-opacity=".22" d="M122 158a10 10 0 0 1 20 0v190a10 10 0 0 1-20 0Z"/>
  <path fill="#FFF" d="M104 226h132v84H104Z"/>${words('好好学习', { x: 170, y: 278, size: 28, color: '#0F7B63', anchor: 'middle' })}`;

export const goods: Record<string, Picture> = {
  math_book: shelf(
    '#DCE8FC',
    '#EDF3FE',
    book(['高等数学', '精讲精练'], '配套视频 · 真题详解', '#3D7BEB', '#2257C4', 'math-function'),
  ),
  english_book: shelf(
    '#FFDFDB',
    '#FFEFED',
    book(['四级词汇', '30 天'], '词根记忆 · 随身音频', '#E9423F', '#B31212', 'language'),
  ),
  teaching_book: shelf(
    '#FFE5CF',
    '#FFF2E6',
    book(['教师资格', '考点笔记'], '综合素质 · 教育知识', '#F58A3C', '#CF5E14', 'school'),
  ),
  story_book: shelf('#E6DFFB', '#F3EFFD', book(['少年读', '科学'], '彩图注音版', '#8E6BEA', '#5F3FC2', 'rocket')),
  bag: shelf('#FFE9C9', '#FFF5E5', bag),
  pens: shelf(
    '#D9EFF4',
    '#ECF8FA',
    pen(112, -14, '#DF1B1B', '#B31212') + pen(170, 0, '#2F6FDB', '#1D4DA3') + pen(228, 14, '#27B48C', '#0F7B63'),
  ),
  calculator: shelf('#E4E8EE', '#F2F4F7', calculator),
  bottle: shelf('#D3F0E5', '#E9F8F2', bottle),
};
