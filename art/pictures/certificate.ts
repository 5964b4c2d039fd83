/*
 * Supplies a drawn certificate, a delete sign and two stamps that differ in word and colour.
 */
import { grey, icon, type Picture, red, stamp, white } from '../draw';
import type { Pictures } from '../render';

/**
 * Only the icon's content is used, so the translation alone places it: 24 square from 88,58 it
 * ends at 112,82, within the inner frame.
 */
const certificate: Picture = {
  width: 125,
  height: 93,
  content: `<rect width="125" height="93" rx="4" fill="#FFF8E6"/><rect x="4" y="4" width="117" height="85" rx="2" fill="${white}" stroke="#E8A317" stroke-width="1.500"/>
    <path stroke="#E8A317" stroke-linecap="round" stroke-width="3" d="M42 22h41"/><path stroke="#E5E5E5" stroke-linecap="round" stroke-width="2.500" d="M24 38h77M24 47h77M24 56h48"/>
    <g transform="translate(88 58)">${icon('rosette', { size: 24, color: red, filled: true }).content}</g>`,
};

export const pictures: Pictures = {
  certificate,
  delete: icon('x', { size: 16, pad: 1, color: grey.dark }),
  notObtain: stamp('未获取', grey.light),
  withdrawn: stamp('已撤回', red),
};
