/*
 * Draws the backgrounds of the points shop and three small signs, one of them a placeholder for a
 * portrait.
 */
import { disc, grey, icon, type Picture, red, stack, white } from '../draw';
import type { Pictures } from '../render';

/**
 * The stroke follows the size, about 4.3 for 60 and 2.1 for 30, so large and small coins look
 * alike. On a ground of 345 by 165 the large one lands at 253, 91.
 */
const coin = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y})">${icon('coin-yuan', { size, color: white, stroke: size / 14 }).content}</g>`;

/** The school's colour with a shimmer of coins. */
const ground = (width: number, height: number): Picture => ({
  width,
  height,
  content: `<defs><linearGradient id="glow" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#FF7A45"/><stop offset="1" stop-color="${red}"/></linearGradient></defs>
    <path fill="url(#glow)" d="M0 0h${width}v${height}H0z"/><g fill="${white}" fill-opacity=".1"><circle cx="${width - 30}" cy="${height}" r="70"/><circle cx="30" cy="0" r="50"/></g>
    <g opacity=".2">${coin(width - 92, height - 74, 60)}${coin(22, height - 46, 30)}</g>`,
});

export const pictures: Pictures = {
  detail: ground(345, 165),
  storeheader: ground(375, 110),
  search: icon('search', { size: 16, color: grey.light }),
  avatar: stack(disc(54, white), icon('user', { size: 30, color: grey.light })),
  close: icon('x', { size: 16, pad: 1, color: grey.dark }),
};
