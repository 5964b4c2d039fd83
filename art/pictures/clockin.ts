/*
 * Supplies the pictures of one page by name: drawings from files, signs on discs, two stamps and
 * the purse card built here.
 */
import { badge, disc, grey, icon, type Picture, red, stack, stamp, svg, white } from '../draw';
import type { Pictures } from '../render';

/**
 * The circle runs past the top and right edges, and the clip path cuts it to the rounded card. The
 * clip is found by its id, so no other element in the same SVG may be called purse.
 */
const purse: Picture = {
  width: 345,
  height: 120,
  content: `<clipPath id="purse"><rect width="345" height="120" rx="10"/></clipPath><g clip-path="url(#purse)"><path fill="${red}" d="M0 0h345v120H0Z"/>
    <path fill="#F04A4A" d="M0 0h190L70 120H0Z"/><circle cx="312" cy="22" r="70" fill="#F04A4A" fill-opacity=".6"/>
    <g transform="translate(262 16)">${icon('coin-yuan', { size: 64, color: '#FFB7B0', stroke: 4 }).content}</g></g>`,
};

export const pictures: Pictures = {
  banner: svg('clockin/banner'),
  avatar_more: stack(disc(30, '#F0F2F5'), icon('dots', { size: [14, 3], color: grey.light, filled: true })),
  step: stack(disc(36, '#F0F2F5'), icon('flag', { size: 18, color: grey.light })),
  step_complete: badge(red, 'check', { size: 36 }),
  right: stamp('答对了', '#1FA463'),
  error: stamp('答错了', red),
  empty: svg('clockin/no_records'),
  withdraw: purse,
  tips: icon('help-circle', { size: 14, color: white, stroke: 1.2 }),
  alipay: badge('#1677FF', 'brand-alipay', { size: 60 }),
};
