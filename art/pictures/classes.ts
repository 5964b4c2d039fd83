import { grey, icon, type Picture } from '../draw';
import type { Pictures } from '../render';

const height = 66;

/** The part of a coupon that is torn off: a scalloped edge left, half a notch at each corner right. */
const value: Picture = {
  width: 108,
  height,
  content: `<path fill="#F04A4A" d="M0 0h102a6 6 0 0 0 6 6v54a6 6 0 0 0-6 6H0v-3${'a4 4 0 0 0 0-8v-2'.repeat(6)}Z"/>
    <path fill="#DF1B1B" d="M40 66 84 0h18a6 6 0 0 0 6 6v54a6 6 0 0 0-6 6Z"/>`,
};

const body: Picture = {
  width: 237,
  height,
  content: `<path fill="#FFF1EF" d="M6 0h225a6 6 0 0 1 6 6v54a6 6 0 0 1-6 6H6a6 6 0 0 0-6-6V6a6 6 0 0 0 6-6Z"/>
    <path stroke="#F5B5B0" stroke-dasharray="3 3" d="M.5 9v48"/>`,
};

export const pictures: Pictures = {
  right_arrow: icon('chevron-right', { size: [6, 10], color: grey.light }),
  coupBG: body,
  coupLeft: value,
};
