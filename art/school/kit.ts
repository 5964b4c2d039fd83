import { icon, type Picture, scaled } from '../draw';

/** Two neighbouring colours of a ground and a bright one to set off against them. */
export type Palette = [from: string, to: string, accent: string];

export const at = (x: number, y: number, picture: Picture, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn} ${picture.width / 2} ${picture.height / 2})">${picture.content}</g>`;

type Words = {
  x: number;
  y: number;
  size: number;
  color?: string;
  anchor?: 'start' | 'middle' | 'end';
  bold?: boolean;
  serif?: boolean;
};

export const words = (value: string, { x, y, size, color = '#FFF', anchor = 'start', bold = true, serif }: Words) =>
  `<text x="${x}" y="${y}" font-family="Noto ${serif ? 'Serif' : 'Sans'} CJK SC" font-weight="${bold ? 700 : 400}" font-size="${size}" fill="${color}" text-anchor="${anchor}">${value}</text>`;

/** Words in a pill as wide as they need. */
export const pill = (value: string, x: number, y: number, size: number, fill: string, color: string) => {
  const width = size * (value.replace(/[ -~·]/g, '').length + value.replace(/[^ -~·]/g, '').length * 0.55 + 1.6);
  return `<rect x="${x}" y="${y}" width="${width}" height="${size * 1.9}" rx="${size * 0.95}" fill="${fill}"/>
    ${words(value, { x: x + width / 2, y: y + size * 1.32, size, color, anchor: 'middle' })}`;
};

/** A ground in one colour with a lighter fold, as in the school's emblem. */
export const ground = (width: number, height: number, [from, to]: Palette) => `
  <defs><linearGradient id="ground" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
  <rect width="${width}" height="${height}" fill="url(#ground)"/>
  <path fill="#FFF" fill-opacity=".08" d="M0 0h${width * 0.52}L${width * 0.52 - height * 0.8} ${height}H0Z"/>`;

/** The subject's sign on a white card that lies askew on another. */
export const card = (x: number, y: number, size: number, name: string, color: string, accent: string) => `
  <g transform="translate(${x} ${y})">
    <rect x="${size * -0.55}" y="${size * -0.55}" width="${size * 1.1}" height="${size * 1.1}" rx="${size * 0.22}" fill="${accent}" transform="rotate(-13)"/>
    <rect x="${size * -0.5}" y="${size * -0.5}" width="${size}" height="${size}" rx="${size * 0.2}" fill="#FFF" transform="rotate(7)"/>
    ${at(size * -0.31, size * -0.31, icon(name, { size: size * 0.62, color, stroke: size * 0.045 }), 7)}
  </g>`;

export const star = (x: number, y: number, size: number, color: string) =>
  `<path fill="${color}" transform="translate(${x} ${y}) scale(${size / 10})" d="m0-10 2.8 7.2L10 0 2.8 2.8 0 10l-2.8-7.2L-10 0l7.2-2.8Z"/>`;

export const round = (picture: Picture, size: number) => scaled(picture, size / picture.width);
