/*
 * Supplies the pictures of the settings pages: the certification card, the farewell scene and a
 * few icons. Two larger scenes are written as raw SVG, and the others are stacked from the shapes
 * of draw.
 */
import { box, disc, grey, icon, red, stack, svg, white } from '../draw';
import type { Pictures } from '../render';

/**
 * Both circles reach past the card, the first to x 420 of 365, and are cut at its edge. The
 * gradient's id has to stay equal to the one named in the fill, or the ground loses its colour.
 */
const card = {
  width: 365,
  height: 205,
  content: `<defs><linearGradient id="card" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#F0553F"/><stop offset="1" stop-color="${red}"/></linearGradient></defs>
    <rect width="365" height="205" fill="url(#card)"/><g fill="${white}" fill-opacity=".08"><circle cx="330" cy="30" r="90"/><circle cx="300" cy="190" r="60"/></g>`,
};

/** A figure that leaves through a door. */
const farewell = {
  width: 206,
  height: 140,
  content: `<ellipse cx="103" cy="126" rx="92" ry="9" fill="#F4F4F6"/><rect x="70" y="16" width="66" height="108" rx="4" fill="#FFE3DF"/>
    <path fill="${white}" d="M78 24h50v100H78z"/><path fill="${red}" fill-opacity=".85" d="m78 24 30 10v96l-30-6Z"/><circle cx="102" cy="80" r="2.500" fill="${white}"/>
    <g transform="translate(140 62)">${icon('arrow-right', { size: 34, color: grey.light, stroke: 1.4 }).content}</g>`,
};

/**
 * In a stack the first layer lies lowest: the white box goes before the emblem and the red disc
 * before its tick, which would otherwise be hidden.
 */
export const pictures: Pictures = {
  certified: icon('shield-check', { size: 21, color: red, filled: true }),
  certify_pass_bg: card,
  certify_pass_protect: icon('shield-check', { size: [11, 14], color: white }),
  question_to_cs: icon('help-circle', { size: 14, color: grey.light }),
  default_logo_icon: stack(box(100, 100, white, 22), svg('launch/emblem')),
  warning: icon('alert-triangle', { size: 18, color: '#F5A623' }),
  remove: farewell,
  select: stack(disc(16, red), icon('check', { size: 9, color: white, stroke: 2 })),
};
