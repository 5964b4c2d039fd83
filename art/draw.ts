import { readFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';

/** SVG content that fills a box from 0,0 to width,height, in the app's points. */
export type Picture = { width: number; height: number; content: string };
/** Its colours are dimmed by their transparency already. */
export type Drawing = { width: number; height: number; pixels: Buffer };
type Size = number | [width: number, height: number];

export const red = '#DF1B1B';
export const white = '#FFFFFF';
export const grey = { dark: '#333333', middle: '#666666', light: '#999999', line: '#CCCCCC' };

export const toSvg = ({ width, height, content }: Picture, scale = 1) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** Looking up the machine's fonts is slow, so only drawings with text do it. */
export const resvg = (svg: string) => new Resvg(svg, { font: { loadSystemFonts: svg.includes('<text') } });

function edges(content: string) {
  const box = resvg(toSvg({ width: 24, height: 24, content })).getBBox();
  if (!box) throw new Error(`Nothing to see in ${content}`);
  return box;
}

type IconOptions = { size: Size; color?: string; filled?: boolean; stroke?: number; pad?: number };

/** An icon of @tabler/icons, drawn up to the edges of its size (less `pad`). `stroke` is in points, whatever the size. */
export function icon(name: string, { size, color = grey.middle, filled, stroke = 1.5, pad = 0 }: IconOptions): Picture {
  const [width, height] = typeof size === 'number' ? [size, size] : size;
  const file = readFileSync(`node_modules/@tabler/icons/icons/${filled ? 'filled' : 'outline'}/${name}.svg`, 'utf8');
  const shape = file.replace(/^[^>]*>|<path stroke="none"[^>]*>|<\/svg>/g, '').trim();
  const box = edges(`<g fill="${color}">${shape}</g>`);
  const line = filled ? 0 : stroke;
  const room = 2 * pad + line;
  const scale = Math.min((width - room) / (box.width || 1e-3), (height - room) / (box.height || 1e-3));
  const paint = filled
    ? `fill="${color}"`
    : `fill="none" stroke="${color}" stroke-width="${line / scale}" stroke-linecap="round" stroke-linejoin="round"`;
  const place = `translate(${width / 2} ${height / 2}) scale(${scale}) translate(${-box.x - box.width / 2} ${-box.y - box.height / 2})`;
  return { width, height, content: `<g ${paint} transform="${place}">${shape}</g>` };
}

/** A drawing of our own: art/svg/<path>.svg, whose view box starts at 0 0. */
export function svg(path: string): Picture {
  const file = readFileSync(`art/svg/${path}.svg`, 'utf8');
  const [, width, height] = /viewBox="0 0 ([\d.]+) ([\d.]+)"/.exec(file) ?? [];
  return { width: Number(width), height: Number(height), content: file.replace(/^[^>]*>|<\/svg>\s*$/g, '') };
}

/** Bold lettering, cut to the edges of its letters. */
export function text(value: string, { size, color = white }: { size: number; color?: string }): Picture {
  const letters = `<text font-family="Noto Sans CJK SC" font-weight="700" font-size="${size}" fill="${color}">${value}</text>`;
  const { x, y, width, height } = edges(letters);
  return { width, height, content: `<g transform="translate(${-x} ${-y})">${letters}</g>` };
}

export function disc(size: number, fill: string, { opacity = 1, pad = 0 } = {}): Picture {
  const half = size / 2;
  const content = `<circle cx="${half}" cy="${half}" r="${half - pad}" fill="${fill}" fill-opacity="${opacity}"/>`;
  return { width: size, height: size, content };
}

/** Lays pictures over the first one, each in its middle. */
export function stack(ground: Picture, ...above: Picture[]): Picture {
  const layers = above.map(
    ({ width, height, content }) =>
      `<g transform="translate(${(ground.width - width) / 2} ${(ground.height - height) / 2})">${content}</g>`,
  );
  return { ...ground, content: ground.content + layers.join('') };
}

export const scaled = ({ width, height, content }: Picture, factor: number): Picture => ({
  width: width * factor,
  height: height * factor,
  content: `<g transform="scale(${factor})">${content}</g>`,
});

export const box = (width: number, height: number, fill: string, radius = 0): Picture => ({
  width,
  height,
  content: `<rect width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`,
});

/** The white sign of an action or a subject on a coloured disc. */
export const badge = (color: string, name: string, { size = 48, filled = false } = {}) =>
  stack(disc(size, color), icon(name, { size: size * 0.52, color: white, filled, stroke: size / 24 }));

/** A word in a small coloured box, for the start of a title. */
export const tag = (value: string, width: number, height: number, color = red) =>
  stack(box(width, height, color, 3), text(value, { size: height * 0.7 }));

/** A round rubber stamp, pressed on a little askew. */
export function stamp(value: string, color: string): Picture {
  const ring = `<g fill="none" stroke="${color}"><circle cx="30" cy="30" r="28.5" stroke-width="2"/>
    <circle cx="30" cy="30" r="24" stroke-dasharray="2 2.5"/><path d="M14 20.5h32M14 39.5h32"/></g>`;
  const { content } = stack({ width: 60, height: 60, content: ring }, text(value, { size: 13, color }));
  return { width: 60, height: 60, content: `<g transform="rotate(-18 30 30)">${content}</g>` };
}

/** An entry of the user centre: a line drawing over a blush of the school's colour. */
export const entry = (name: string): Picture => {
  const { content } = icon(name, { size: 25, color: grey.dark, stroke: 1.6 });
  return {
    width: 30,
    height: 30,
    content: `<circle cx="20" cy="20" r="9.5" fill="#FFC9C4"/><g transform="translate(1.5 1.5)">${content}</g>`,
  };
};
