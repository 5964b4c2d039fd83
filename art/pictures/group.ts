/*
 * Draws what a group purchase needs: the row of an open group, the card with its members, the wait
 * for a payment and the signs of a user's own groups. Most entries are single pictures, but
 * `loading` is a list of twelve frames. Backgrounds are written as plain SVG, while small signs
 * are stacked from boxes, text and icons.
 */
import { box, grey, icon, type Picture, red, stack, text, white } from '../draw';
import type { Pictures } from '../render';

/** A group that waits for others: its members gather at the right. */
const row: Picture = {
  width: 345,
  height: 56,
  content: `<rect width="345" height="56" rx="28" fill="#FFF6EE"/>
    <g fill="#FFE6D0"><circle cx="236" cy="50" r="20"/><circle cx="268" cy="56" r="26"/></g>
    <rect x=".5" y=".5" width="344" height="55" rx="27.5" fill="none" stroke="#FFE0C4"/>`,
};

/**
 * The radius of 19.25 plus half the stroke makes exactly 20, so the dashed line touches the edge
 * and is not cut.
 */
const seat: Picture = {
  width: 40,
  height: 40,
  content: `<circle cx="20" cy="20" r="19.25" fill="#F7F7F7" stroke="${grey.line}" stroke-width="1.5" stroke-dasharray="4 3"/>`,
};

/** The ground of a group's card, under its members. */
const card: Picture = {
  width: 273,
  height: 335,
  content: `<defs><linearGradient id="top" x2="0" y2="1"><stop stop-color="#FFE3DF"/><stop offset="1" stop-color="#FFF" stop-opacity="0"/></linearGradient></defs>
    <rect width="273" height="335" rx="20" fill="${white}"/><rect width="273" height="150" rx="20" fill="url(#top)"/>
    <g fill="${red}" fill-opacity=".05"><circle cx="20" cy="18" r="52"/><circle cx="262" cy="60" r="34"/></g>`,
};

/**
 * The turn is about 6.5, 6.5, the middle of the square. The three lines look the same upside down,
 * so 180 degrees gives a mirror image for the other side of the title.
 */
const ornament = (angle: number): Picture => ({
  width: 13,
  height: 13,
  content: `<g transform="rotate(${angle} 6.5 6.5)" fill="none" stroke="#E74D3D" stroke-width="1.8" stroke-linecap="round"><path d="M1.5 6.5h10M4 2.5h7M4 10.5h7" stroke-opacity=".8"/></g>`,
});

/** The school looks for a payment: an arc runs around a coin. */
const looking: Picture[] = Array.from({ length: 12 }, (_, frame) => {
  // The arc covers a quarter of the circle and moves on by 30 degrees a frame. Frame 3 stands at
  // 90 and frame 11 at 330, so the step back to frame 0 is as large as the others and the loop has
  // no jump.
  const ring = `<circle cx="50" cy="50" r="46" fill="none" stroke="#FFE3E0" stroke-width="5"/>
    <path d="M50 4a46 46 0 0 1 46 46" fill="none" stroke="${red}" stroke-width="5" stroke-linecap="round" transform="rotate(${frame * 30} 50 50)"/>`;
  // The coin lies outside the turned path and therefore stands still.
  return stack({ width: 100, height: 100, content: ring }, icon('coin-yuan', { size: 46, color: red, stroke: 2.4 }));
});

export const pictures: Pictures = {
  join_item_bg: row,
  team_leader: stack(box(30, 14, '#FF7A1A', 7), text('团长', { size: 9 })),
  default_spell: stack(seat, icon('question-mark', { size: 16, color: grey.light })),
  loading: looking,
  detail_bg: card,
  detail_title_left: ornament(0),
  detail_title_right: ornament(180),
  fingerprint: icon('fingerprint', { size: 25, color: white }),
  // My group buys
  bg: {
    width: 375,
    height: 110,
    content: `<rect width="375" height="110" fill="${red}"/><g fill="${white}" fill-opacity=".1"><circle cx="330" cy="16" r="64"/><circle cx="262" cy="112" r="38"/></g>`,
  },
  pay: icon('wallet', { size: 21, color: red }),
  spell: icon('users', { size: 21, color: red }),
  already: icon('circle-check', { size: 21, color: red }),
  order: icon('clipboard-list', { size: 21, color: red }),
  love: icon('heart', { size: 15, color: red, filled: true }),
};
