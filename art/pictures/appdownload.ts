import { box, disc, icon, type Picture, stack, white } from '../draw';
import type { Pictures } from '../render';

/** Points at the menu in the top right corner of the WeChat browser. */
const point: Picture = {
  width: 58,
  height: 72,
  content: `<g fill="none" stroke="${white}" stroke-width="3" stroke-linecap="round" stroke-linejoin="round">
    <path stroke-dasharray="6 6" d="M3 69C30 66 47 46 49 12"/><path d="M37 17 49.5 4 56 20"/></g>`,
};

export const pictures: Pictures = {
  browser: stack(disc(34, white), icon('compass', { size: 24, color: '#2F6FDB', stroke: 2 })),
  point,
  right: stack(box(34, 20, white, 4), icon('dots', { size: [18, 4], color: '#333333', stroke: 2.5 })),
};
