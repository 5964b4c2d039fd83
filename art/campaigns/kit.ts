import { renderSVG } from 'uqr';
import { icon, type Picture, text } from '../draw';
import { type Look, person } from '../person';
import { at, round, star, words } from '../school/kit';

/** What all pictures of one campaign share: its ground, a darker neighbour of it, a bright colour and that of words on white. */
export interface Colors {
  ground: string;
  shade: string;
  accent: string;
  ink: string;
}

export const WIDTH = 375;

/** Words in the middle of a line, made smaller where they would not fit it. */
export function line(value: string, x: number, y: number, size: number, color: string, room = 2 * x - 20) {
  const { width } = text(value, { size });
  return words(value, { x, y, size: Math.min(size, (size * room) / width), color, anchor: 'middle' });
}

/** A stretch of the page: a headline, and smaller lines below it. `height` may leave room for what the page lays on it. */
export function band(colors: Colors, height: number, title: string, lines: string[] = [], width = WIDTH): Picture {
  const top = Math.min(height * 0.5, 70);
  const size = Math.min(38, height * 0.4);
  const notes = lines.map((note, index) => line(note, width / 2, top + 30 + index * 24, 15, '#FFF'));
  return {
    width,
    height,
    content: `<rect width="${width}" height="${height}" fill="${colors.ground}"/>
      <path fill="${colors.shade}" d="M0 0h${width * 0.4}L0 ${width * 0.5}ZM${width} ${height}v-${height * 0.4}L${width * 0.6} ${height}Z"/>
      ${star(width * 0.9, height * 0.2, 9, colors.accent)}${star(width * 0.07, height * 0.75, 6, colors.accent)}
      ${line(title, width / 2, top + size * 0.1, size, colors.accent)}${notes.join('')}`,
  };
}

/** A white sheet on the campaign's ground, with a heading; the page lays its own on it. */
export const sheet = (colors: Colors, width: number, height: number, title: string): Picture => ({
  width,
  height,
  content: `<rect width="${width}" height="${height}" fill="${colors.ground}"/>
    <rect x="6" y="14" width="${width - 12}" height="${height - 20}" rx="12" fill="#FFF"/>
    <rect x="${width * 0.2}" width="${width * 0.6}" height="34" rx="17" fill="${colors.accent}"/>
    ${line(title, width / 2, 24, 18, colors.ink, width * 0.5)}`,
});

/** A heading between two dots, on the page's own ground. */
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

/** Chosen tabs are filled, the others only outlined. */
export const tabs = (width: number, height: number, title: string, fill: string) => ({
  chosen: button(width, height, title, fill),
  other: {
    width,
    height,
    content: `<rect x=".5" y=".5" width="${width - 1}" height="${height - 1}" rx="${height / 2}" fill="#FFF" stroke="${fill}"/>
      ${line(title, width / 2, height * 0.68, height * 0.5, fill, width - height * 0.7)}`,
  },
});

/** A class or a course: its name, what it promises, and the sign of its subject. */
export const offer = (colors: Colors, width: number, height: number, title: string, note: string, sign = 'school') => {
  const size = Math.min(height * 0.5, 54);
  return {
    width,
    height,
    content: `<rect width="${width}" height="${height}" rx="8" fill="#FFF"/>
      <path fill="${colors.accent}" fill-opacity=".35" d="M${width} ${height * 0.1}v${height * 0.8}a8 8 0 0 1-8 8h-${width * 0.35}Z"/>
      ${at(width - size - 12, (height - size) / 2, icon(sign, { size, color: colors.ground, stroke: 2.5 }))}
      ${line(title, (width - size) / 2, height * 0.47, Math.min(20, height * 0.26), colors.ink, width - size - 44)}
      ${line(note, (width - size) / 2, height * 0.76, Math.min(13, height * 0.18), '#888', width - size - 44)}`,
  };
};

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
    ${words(name, { x: height + 14, y: height * 0.72, size: 18, color: colors.ink })}
    ${words(subject, { x: height + 14, y: height * 0.89, size: 12, color: '#777', bold: false })}`,
});

/** A code to scan, with what it is good for. The foot has room for the word that closes it. */
export const code = (colors: Colors, width: number, height: number, title: string, note = '长按识别二维码') => {
  const size = Math.min(width, height) * 0.5;
  const drawn = renderSVG(title, { border: 1 }).replace(
    '<svg ',
    `<svg x="${(width - size) / 2}" y="${height * 0.27}" width="${size}" height="${size}" `,
  );
  return {
    width,
    height,
    content: `<rect width="${width}" height="${height}" rx="14" fill="${colors.ground}"/>
      <rect x="12" y="${height * 0.2}" width="${width - 24}" height="${height * 0.68}" rx="10" fill="#FFF"/>
      ${line(title, width / 2, height * 0.135, 21, colors.accent)}${drawn}
      ${line(note, width / 2, height * 0.27 + size + 24, 13, '#777')}${line('关闭', width / 2, height * 0.96, 14, '#FFF')}`,
  };
};
