/*
 * Draws what the sign-in page shows: a banner, the calendar for a day that is signed, and the
 * small marks and arrows around them. The two scenes are raw SVG; the small ones are stacked from
 * discs and icons.
 */
import { disc, grey, icon, type Picture, red, stack, white } from '../draw';
import type { Pictures } from '../render';

/**
 * Shared by the calendar's rings and tick and by the disc of an active day, so these change colour
 * together.
 */
const gold = '#FFB017';

/**
 * The wash runs from corner to corner and lies under two circles of faint white. Both circles
 * cross the border, the first up to y -54 (6 - 60), and only the part inside 375 by 84 is seen.
 */
const ground: Picture = {
  width: 375,
  height: 84,
  content: `<defs><linearGradient id="morning" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#FF9A3D"/><stop offset="1" stop-color="${red}"/></linearGradient></defs>
    <path fill="url(#morning)" d="M0 0h375v84H0z"/><g fill="${white}" fill-opacity=".1"><circle cx="330" cy="6" r="60"/><circle cx="250" cy="84" r="36"/></g>`,
};

/** A calendar with today's page ticked off, among confetti; the words are laid over its foot. */
const signed: Picture = {
  width: 280,
  height: 300,
  content: `<rect y="40" width="280" height="260" rx="16" fill="${white}"/><path fill="#FFF1E0" d="M0 150V56a16 16 0 0 1 16-16h248a16 16 0 0 1 16 16v94q-140 70-280 0Z"/>
    <rect x="85" y="72" width="110" height="104" rx="12" fill="${white}"/><path fill="${red}" d="M85 100V84a12 12 0 0 1 12-12h86a12 12 0 0 1 12 12v16Z"/>
    <path stroke="${gold}" stroke-width="7" stroke-linecap="round" d="M113 62v20M167 62v20"/><path fill="none" stroke="${gold}" stroke-width="10" stroke-linecap="round" stroke-linejoin="round" d="m118 138 16 16 30-32"/>
    <g fill="${gold}"><circle cx="52" cy="92" r="5"/><path d="m224 76 9 12-14 3Z"/></g><g fill="${red}"><circle cx="236" cy="140" r="4"/><path d="m40 140 12 3-8 10Z"/></g><g fill="#4C8DF6"><circle cx="64" cy="64" r="4"/><path d="m214 112 11-5 1 12Z"/></g>`,
};

/**
 * The disc behind the closing cross is black at 0.4 opacity, so the page shines through it while
 * the white cross stays readable. The two arrows have the same narrow size, 8 by 14, and differ
 * only in direction.
 */
export const pictures: Pictures = {
  active: stack(disc(20, gold), icon('check', { size: 11, color: white, stroke: 2 })),
  bg_img: ground,
  bg_signed: signed,
  close: stack(disc(28, '#000', { opacity: 0.4 }), icon('x', { size: 12, color: white })),
  left: icon('chevron-left', { size: [8, 14], color: grey.middle }),
  right: icon('chevron-right', { size: [8, 14], color: grey.middle }),
  sign: icon('calendar-check', { size: 22, pad: 1, color: red }),
  sign_person: stack(disc(54, white), icon('user', { size: 30, color: grey.light })),
};
