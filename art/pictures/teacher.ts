import { grey, icon, type Picture, red, stack, text } from '../draw';
import type { Pictures } from '../render';

/** Fits the rounded corner of the photo it lies on. */
const corner: Picture = {
  width: 31,
  height: 16,
  content: `<path fill="${red}" d="M0 0h26a5 5 0 0 1 5 5v11H5a5 5 0 0 1-5-5Z"/>`,
};

export const pictures: Pictures = {
  ic_oto: stack(corner, text('1对1', { size: 10.5 })),
  pop_close: icon('x', { size: 16, pad: 1, color: grey.dark }),
};
