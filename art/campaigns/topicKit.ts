import { classTitles } from '../../src/module/module_project_page/store/classTitles';
import { icon, type Picture } from '../draw';
import { at, card, star } from '../school/kit';
import { button, type Colors, line, offer, WIDTH } from './kit';

const signs = { 数学: 'math-function', 英语: 'abc', 政治: 'flag', 专业课: 'users', 计算机: 'code', 金融: 'coin' };
const signOf = (title: string) => Object.entries(signs).find(([subject]) => title.includes(subject))?.[1] ?? 'school';

/** Cards of classes, by the names of their pictures. */
export const classCards = (colors: Colors, width: number, height: number, classes: Record<string, number>) =>
  Object.fromEntries(
    Object.entries(classes).map(([name, id]) => {
      const title = classTitles[id];
      return [name, offer(colors, width, height, title, '名师带学，点击查看', signOf(title))];
    }),
  );

/** The top of a topic; the page lays more on the same ground. */
export const cover = (colors: Colors, height: number, title?: Picture): Picture => ({
  width: WIDTH,
  height,
  content: `<rect width="${WIDTH}" height="${height}" fill="${colors.ground}"/>
    <path fill="${colors.shade}" d="M0 0h150L0 188ZM375 240V70L225 240Z"/>${title?.content ?? ''}`,
});

/** The title of a topic, without a ground of its own. */
export const coverTitle = (colors: Colors, height: number, title: string, lines: string[], sign: string): Picture => ({
  width: WIDTH,
  height,
  content: `${star(32, 40, 9, colors.accent)}${star(30, height * 0.7, 7, colors.accent)}${star(300, height * 0.8, 6, '#FFF')}
    ${line(title, WIDTH / 2, 72, 40, colors.accent, 300)}
    ${lines.map((note, index) => line(note, WIDTH / 2, 102 + index * 24, 15, '#FFF')).join('')}
    ${card(WIDTH / 2, height - 60, 72, sign, colors.ground, colors.accent)}`,
});

/** A coupon: what it takes off, from which sum on, and the word to claim it. */
export const ticket = (colors: Colors, width: number, height: number, amount: string, condition: string): Picture => {
  const isNarrow = width < height * 1.6;
  const [x, room] = isNarrow ? [width / 2, width - 16] : [width * 0.36, width * 0.6];
  const claim = isNarrow
    ? at(width * 0.14, height * 0.7, button(width * 0.72, height * 0.2, '立即领取', colors.ground))
    : at(width * 0.73, height * 0.34, button(width * 0.23, height * 0.32, '领取', colors.ground));
  return {
    width,
    height,
    content: `<rect width="${width}" height="${height}" rx="8" fill="${colors.accent}"/>
      <rect x="3" y="3" width="${width - 6}" height="${height - 6}" rx="6" fill="#FFF" fill-opacity=".6"/>
      ${line(amount, x, height * (isNarrow ? 0.38 : 0.52), Math.min(40, height * 0.4), colors.ink, room)}
      ${line(condition, x, height * (isNarrow ? 0.56 : 0.78), Math.min(14, height * 0.17), colors.ink, room)}${claim}`,
  };
};

/** A tab of a bar as it looks when chosen and when not: the fill and the bar change places. */
export function barTab(width: number, height: number, name: string, fill: string, bar = '#FFF') {
  const tab = (ground: string, color: string): Picture => ({
    width,
    height,
    content: `<rect width="${width}" height="${height}" rx="${height / 2}" fill="${ground}"/>
      ${line(name, width / 2, height * 0.68, Math.min(14, height * 0.5), color, width - 10)}`,
  });
  return [tab(fill, bar), tab(bar, fill)];
}

/** A stretch of the ground with a white box, in which a picture of the page has its place. */
export const boxed = (colors: Colors, height: number, title: string, lines: string[], sign: string): Picture => ({
  width: WIDTH,
  height,
  content: `<rect width="${WIDTH}" height="${height}" fill="${colors.ground}"/>
    <rect x="8" y="8" width="359" height="${height - 16}" rx="12" fill="#FFF"/>
    ${line(title, WIDTH / 2, 52, 24, colors.ink, 290)}
    ${lines.map((note, index) => line(note, 132, 92 + index * 26, 14, '#666', 200)).join('')}
    ${at(268, 76, icon(sign, { size: 56, color: colors.ground, stroke: 2.5 }))}`,
});

/** A heading in a picture of which the page covers the rest. */
export const caption = (width: number, height: number, title: string, color: string, y = 42): Picture => ({
  width,
  height,
  content: line(title, width / 2, y, 26, color),
});
