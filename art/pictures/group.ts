import type { Picture } from '../draw';
import type { Pictures } from '../render';

/** A group that waits for others: its members gather at the right. */
const row: Picture = {
  width: 345,
  height: 56,
  content: `<rect width="345" height="56" rx="28" fill="#FFF6EE"/>
    <g fill="#FFE6D0"><circle cx="236" cy="50" r="20"/><circle cx="268" cy="56" r="26"/></g>
    <rect x=".5" y=".5" width="344" height="55" rx="27.5" fill="none" stroke="#FFE0C4"/>`,
};

export const pictures: Pictures = {
  join_item_bg: row,
};
