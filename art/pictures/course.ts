/*
 * Draws the labels, states, offers and empty pages of courses. Shared shapes are built first as
 * constants, then laid under words or used as they are in the map. The bars of a live lesson come
 * from the frames of `play_middle` in the common pictures: that entry must stay a list, since it
 * is mapped while this module loads, and a frame 24 wide shrinks to 15.
 */
import { badge, box, grey, icon, type Picture, red, scaled, stack, svg, tag, text, white } from '../draw';
import type { Pictures } from '../render';
import { pictures as common } from './common';

const gold = '#E8A33D';
const orange = '#FF7A1A';

/** Hangs from the top of a row whose course the user has. */
const ribbon: Picture = {
  width: 45,
  height: 34.5,
  content: `<path fill="#B31212" d="M3 0h39l3 4H0Z"/><path fill="${red}" d="M3 0h39v34.5L22.5 27 3 34.5Z"/>`,
};

/**
 * Only the `content` of the icon and the text is used, so their own sizes are lost and the offsets
 * place them by hand: an icon 10 high at 4 leaves 4 below it in a height of 18.
 */
const certificate: Picture = {
  width: 46,
  height: 18,
  content: `<rect width="46" height="18" rx="4" fill="#FFF0D6"/>
    <g transform="translate(5 4)">${icon('award', { size: [8, 10], color: '#B06A10', stroke: 1.2 }).content}</g>
    <g transform="translate(17 4)">${text('证书', { size: 11, color: '#B06A10' }).content}</g>`,
};

/**
 * The rim is no stroke but a red box that shows around a smaller white one, so the order of the
 * layers matters. For 32 by 17 the white box is 30.5 by 15.5 and the letters have size 11.22.
 */
const outlined = (value: string, width: number, height: number): Picture =>
  stack(
    box(width, height, red, 3),
    box(width - 1.5, height - 1.5, white, 2.3),
    text(value, { size: height * 0.66, color: red }),
  );

/** Bars like those of the player, small enough for a line of text. */
const onAir = (common.play_middle as Picture[]).map((frame) => scaled(frame, 15 / 24));

/**
 * The arcs of radius 4 bite into both sides between 8 and 16, the middle third of the height. It
 * holds no words.
 */
const coupon: Picture = {
  width: 60,
  height: 24,
  content: `<path fill="#FFF1EF" stroke="${red}" stroke-width=".8" d="M3 .5h54a2.5 2.5 0 0 1 2.5 2.5v5a4 4 0 0 0 0 8v5a2.5 2.5 0 0 1-2.5 2.5H3A2.5 2.5 0 0 1 .5 21v-5a4 4 0 0 0 0-8V3A2.5 2.5 0 0 1 3 .5Z"/>`,
};

/**
 * `ic_course_live_loading` is a list of frames, unlike its neighbours, and `pdf_logo` is the very
 * object of the common pictures.
 */
export const pictures: Pictures = {
  // Before a title
  ic_tag_coupon: tag('券', 17.5, 16),
  ic_tag_discount: tag('折', 17.5, 16, '#F5A623'),
  ic_tag_assemble: tag('拼', 17.5, 16, orange),
  certificate,
  chapter_test: tag('试听', 28, 14, orange),
  ic_union_discount: outlined('联报', 32, 17),
  ic_package_course: icon('packages', { size: 16, color: orange }),

  // What became of a course or a lesson
  ic_sign_up: stack(ribbon, text('已报名', { size: 11 })),
  ic_course_end_info: icon('info-circle', { size: 14, color: grey.light }),
  ic_course_status_unstart: icon('clock', { size: 15, pad: 0.5, color: '#2F9BDB', stroke: 1.2 }),
  ic_course_live_loading: onAir,
  ic_course_status_end: icon('circle-check', { size: 15, pad: 0.5, color: grey.light, stroke: 1.2 }),
  ic_live_un_start: icon('clock', { size: 9, color: white, stroke: 1 }),
  ic_live_inprogress: icon('antenna-bars-5', { size: 9, color: white, stroke: 1.3 }),
  ic_live_end: icon('circle-check', { size: 9, color: white, stroke: 1 }),
  ic_live_end_1: icon('circle-check', { size: 9, color: grey.light, stroke: 1 }),

  // Offers
  bg_coupon_small: coupon,
  discount_bottom: badge(red, 'rosette-discount', { size: 46 }),
  ic_group_buy_left_time: icon('clock', { size: 14, color: white, stroke: 1.2 }),
  ic_group_step: icon('users-plus', { size: 24, color: red }),
  vip_logo: icon('crown', { size: [20, 16], color: gold, filled: true }),
  vip_go: icon('chevron-right', { size: [6, 10], color: gold }),

  // Signs
  ic_item_service: icon('circle-check', { size: 11, color: red, filled: true }),
  ic_reminder: icon('bell', { size: 13, color: red, filled: true }),
  question: icon('help-circle', { size: 14, color: grey.light, stroke: 1.2 }),
  delete: icon('trash', { size: 16, color: grey.light }),
  delete_small: icon('circle-x', { size: 14, color: grey.line, filled: true }),
  pdf_logo: common.ic_file_pdf,

  // Empty pages
  empty_find: svg('course/off_shelf'),
  empty_page: svg('course/not_found'),
  ic_delete: icon('trash', { size: 18, color: grey.light }),
};
