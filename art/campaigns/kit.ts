import { renderSVG } from 'uqr';
import { icon, type Picture, text } from '../draw';
import { type Look, person } from '../person';
import { at, card, round, star, words } from '../school/kit';

/** What all pictures of one campaign share: its ground, a darker neighbour of it, a bright colour and that of words on white. */
export interface Colors {
  ground: string;
  shade: string;
  accent: string;
  ink: string;
}

export const WIDTH = 375;

/** Pictures whose names begin alike. */
export const named = (start: string, pictures: Record<string, Picture>): Record<string, Picture> =>
  Object.fromEntries(Object.entries(pictures).map(([name, picture]) => [start + name, picture]));

/** Words in the middle of a line, made smaller where they would not fit it. */
export function line(value: string, x: number, y: number, size: number, color: string, room = 2 * x - 20) {
  const { width } = text(value, { size });
  return words(value, { x, y, size: Math.min(size, (size * room) / width), color, anchor: 'middle' });
}

/** A stretch of the page: a headline, smaller lines below it, and a sign where there is room for one. */
export function band(colors: Colors, height: number, title: string, lines: string[] = [], sign = 'gift'): Picture {
  const top = Math.min(height * 0.5, 70);
  const notes = lines.map((note, index) => line(note, WIDTH / 2, top + 30 + index * 24, 15, '#FFF'));
  return {
    width: WIDTH,
    height,
    content: `<rect width="${WIDTH}" height="${height}" fill="${colors.ground}"/>
      <path fill="${colors.shade}" d="M0 0h150L0 188ZM375 ${height}v-${height * 0.4}L225 ${height}Z"/>
      ${star(345, height * 0.2, 9, colors.accent)}${star(26, height * 0.75, 6, colors.accent)}
      ${line(title, WIDTH / 2, top + 4, Math.min(38, height * 0.4), colors.accent, 290)}${notes.join('')}
      ${height < 250 ? '' : card(WIDTH / 2, height - 84, 88, sign, colors.ground, colors.accent)}`,
  };
}

/** A light sheet on the campaign's ground, with a heading; the page lays white cards on it. */
export const sheet = (colors: Colors, width: number, height: number, title: string): Picture => ({
  width,
  height,
  content: `<rect width="${width}" height="${height}" fill="${colors.ground}"/>
    <rect x="6" y="14" width="${width - 12}" height="${height - 20}" rx="12" fill="#FFF"/>
    <rect x="6" y="14" width="${width - 12}" height="${height - 20}" rx="12" fill="${colors.ground}" fill-opacity=".12"/>
    <rect x="${width * 0.2}" width="${width * 0.6}" height="34" rx="17" fill="${colors.accent}"/>
    ${line(title, width / 2, 24, 18, colors.ink, width * 0.5)}`,
});

/** A darker panel with a headline, for a form. */
export const panel = (colors: Colors, width: number, height: number, title: string): Picture => ({
  width,
  height,
  content: `<rect width="${width}" height="${height}" rx="14" fill="${colors.shade}"/>
    ${line(title, width / 2, 60, 32, colors.accent, width * 0.8)}`,
});

/** A heading on the page's own ground. */
export const heading = (width: number, height: number, title: string, color: string): Picture => ({
  width,
  height,
  content: line(title, width / 2, height * 0.72, height * 0.6, color, width * 0.8),
});

export const button = (width: number, height: number, title: string, fill: string, color = '#FFF'): Picture => ({
  width,
  height,
  content: `<rect width="${width}" height="${height}" rx="${height / 2}" fill="${fill}"/>
    ${line(title, width / 2, height * 0.68, height * 0.5, color, width - height * 0.7)}`,
});

/** Chosen tabs are bright, the others white. */
export function tabs(colors: Colors, width: number, height: number, title: string) {
  const tab = (fill: string, color: string): Picture => ({
    width,
    height,
    content: `<rect width="${width}" height="${height}" rx="14" fill="${fill}"/>
      ${line(title, width / 2, height * 0.6, 18, color, width - 14)}`,
  });
  return { chosen: tab(colors.accent, colors.ink), other: tab('#FFF', '#888') };
}

/** A class or a course: the sign of its subject at the right of its name, or above it where the card is narrow. */
export function offer(colors: Colors, width: number, height: number, title: string, note: string, sign = 'school') {
  const isNarrow = width < height * 2;
  const size = Math.min(height * 0.4, 60);
  const [x, y, room] = isNarrow
    ? [width / 2, height * 0.68, width - 16]
    : [(width - size) / 2, height * 0.47, width - size - 44];
  const place = isNarrow ? [(width - size) / 2, height * 0.1] : [width - size - 16, (height - size) / 2];
  return {
    width,
    height,
    content: `<rect width="${width}" height="${height}" rx="8" fill="#FFF"/>
      <path fill="${colors.accent}" fill-opacity=".35" d="M${width} ${height * 0.1}V${height - 8}a8 8 0 0 1-8 8h-${width * 0.35}Z"/>
      ${at(place[0], place[1], icon(sign, { size, color: colors.ground, stroke: 2.5 }))}
      ${line(title, x, y, Math.min(22, height * 0.26), colors.ink, room)}
      ${line(note, x, y + Math.min(30, height * 0.24), Math.min(14, height * 0.18), '#888', room)}`,
  };
}

const looks: Look[] = [
  { hair: 'short', shirt: '#34507E', cut: 'suit', glasses: true },
  { hair: 'long', hairColor: '#6B4636', shirt: '#DF1B1B', cut: 'shirt' },
  { hair: 'swept', shirt: '#2E8B6B', cut: 'shirt' },
  { hair: 'bun', shirt: '#6F54C6', cut: 'suit' },
  { hair: 'curly', hairColor: '#6B4636', shirt: '#16A5B8' },
  { hair: 'straight', shirt: '#34507E', cut: 'suit' },
  { hair: 'swept', hairColor: '#2A2630', shirt: '#B31212', cut: 'suit', glasses: true },
];

/** A teacher at the left; the button to watch him lies at the right. */
export const teacher = (colors: Colors, width: number, height: number, name: string, subject: string): Picture => ({
  width,
  height,
  content: `<rect width="${width}" height="${height}" rx="10" fill="${colors.accent}"/>
    <rect x="3" y="3" width="${width - 6}" height="${height - 6}" rx="8" fill="#FFF" fill-opacity=".82"/>
    ${at(8, 6, round(person(looks[name.charCodeAt(0) % looks.length]), height - 6))}
    ${words(name, { x: height + 14, y: height - 31, size: 18, color: colors.ink })}
    ${words(subject, { x: height + 14, y: height - 12, size: 12, color: '#777', bold: false })}`,
});

const WEB_URL = process.env.EXPO_PUBLIC_WEB_URL ?? 'http://localhost:8080';

/** A code that leads to the school's page about its study groups and teachers. */
export const scanned = (size: number, x = 0, y = 0) =>
  renderSVG(`${WEB_URL}/custom/5`, { border: 1 }).replace(
    '<svg ',
    `<svg x="${x}" y="${y}" width="${size}" height="${size}" `,
  );

/** A code to scan, with what it is good for. `foot`: the word that closes it, where no cross does. */
export const code = (
  colors: Colors,
  width: number,
  height: number,
  title: string,
  note = '长按识别二维码',
  foot = '关闭',
) => {
  const size = Math.min(width, height) * 0.47;
  const drawn = scanned(size, (width - size) / 2, height * 0.27);
  return {
    width,
    height,
    content: `<rect width="${width}" height="${height}" rx="14" fill="${colors.ground}"/>
      <rect x="12" y="${height * 0.2}" width="${width - 24}" height="${height * 0.68}" rx="10" fill="#FFF"/>
      ${line(title, width / 2, height * 0.135, 21, colors.accent)}${drawn}
      ${line(note, width / 2, height * 0.27 + size + 18, 12, '#777')}${foot && line(foot, width / 2, height * 0.96, 14, '#FFF')}`,
  };
};
