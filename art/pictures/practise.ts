/*
 * Makes the pictures for practising: home page badges, tree signs, question tools, verdicts, paper
 * and record icons, stamps. Many come straight from the helpers of draw, while the shapes those
 * lack are written here as raw SVG with their own width and height. Small local functions hold
 * size and stroke for a family of icons, so that its members differ only in name and colour. All
 * of it is built once, when the module loads, and leaves as one table of finished pictures.
 */
import { badge, disc, grey, icon, type Picture, red, stack, stamp, svg, tag, white } from '../draw';
import type { Pictures } from '../render';

/**
 * Fixes the look of the plain buttons beside a question. It has no way to fill the shape, so the
 * filled star below calls icon itself and must repeat size 22 and pad 2 to stay in line with the
 * hollow one.
 */
const tool = (name: string, color: string = grey.middle) => icon(name, { size: 22, pad: 2, color, stroke: 1.6 });
/**
 * Serves both the flag on a question and the signs in the record lists. Filling is off unless
 * asked for; the chosen flag passes true and red together.
 */
const small = (name: string, color: string, filled = false) => icon(name, { size: 18, pad: 1, color, filled });

/** A ring that turns: its gap shows that it moves. */
const ring = (color: string, pale: string): Picture => ({
  width: 200,
  height: 200,
  content: `<circle cx="100" cy="100" r="92" fill="none" stroke="${pale}" stroke-width="12"/>
    <path fill="none" stroke="${color}" stroke-width="12" stroke-linecap="round" d="M100 8a92 92 0 1 1-79.700 46"/><circle cx="100" cy="8" r="4" fill="${white}"/>`,
});

/** Words pressed onto a judged question. */
const verdict = (name: string, color: string): Picture => ({
  width: 60,
  height: 60,
  content: `<g opacity=".85" transform="rotate(-14 30 30)"><circle cx="30" cy="30" r="26" fill="none" stroke="${color}" stroke-width="2"/>
    <g transform="translate(13 13)">${icon(name, { size: 34, color, stroke: 2.4 }).content}</g></g>`,
});

/**
 * The pale circles run over the edge on purpose of the layout: the first reaches x 380 (310 + 70)
 * in a picture 345 wide, and the picture's bounds cut it off. The fill finds its gradient by the
 * id sky, and ids count for a whole SVG document, so a drawing that takes in this content needs
 * that id for itself.
 */
const ground: Picture = {
  width: 345,
  height: 150,
  content: `<defs><linearGradient id="sky" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#FF8A5C"/><stop offset="1" stop-color="${red}"/></linearGradient></defs>
    <rect width="345" height="150" fill="url(#sky)"/><g fill="${white}" fill-opacity=".1"><circle cx="310" cy="20" r="70"/><circle cx="250" cy="150" r="46"/></g>`,
};

/**
 * Only the two bars take the colour; plate and outline stay as they are. The top corners are round
 * and the foot is straight. The outline ends at y 21.5, so its stroke of 1 reaches 22, the full
 * height; a lower picture would cut it.
 */
const handle = (color: string): Picture => ({
  width: 60,
  height: 22,
  content: `<path fill="${white}" stroke="#E5E5E5" d="M8 .5h44a7 7 0 0 1 7 7v14H1v-14a7 7 0 0 1 7-7Z"/><path stroke="${color}" stroke-width="2" stroke-linecap="round" d="M20 9h20M20 14h20"/>`,
});

/**
 * Disc and icon change colour together, while their sizes stay 44 and 24, so the chosen and the
 * plain form can take each other's place without a shift.
 */
const mode = (name: string, isChosen: boolean) =>
  stack(disc(44, isChosen ? '#FFE9E6' : '#F4F4F6'), icon(name, { size: 24, color: isChosen ? red : grey.middle }));

/**
 * Loaded once and used for both empty lists, so a change to the drawing shows in the two of them.
 */
const empty = svg('common/empty_book');

/**
 * Drawn with the bar from x 0 to 18 and the rhomb at the right end, which is the left form. The
 * right form mirrors it: x becomes 30 - x, so the rhomb's middle moves from 24 to 6. The 30 in the
 * matrix is the width and has to change along with it.
 */
const flourish = (isLeft: boolean): Picture => ({
  width: 30,
  height: 12,
  content: `<g ${isLeft ? '' : 'transform="matrix(-1 0 0 1 30 0)"'} fill="${red}"><path fill-opacity=".35" d="M0 5h18v2H0z"/><path d="m24 1 5 5-5 5-5-5Z"/></g>`,
});

/** Lies under a score, as a teacher's pen leaves it. */
const underline: Picture = {
  width: 60,
  height: 36,
  content: `<path fill="none" stroke="${red}" stroke-width="1.600" stroke-linecap="round" d="M8 30q22-4 44-2M12 34q20-3 34-2"/>`,
};

/**
 * Each _hover picture has the same size and padding as its plain partner, since one replaces the
 * other; keep that when changing either. A pair given as size sets width and height apart, as 10
 * by 6 for the arrow down. Some looks are repeated by hand: papers, random practice and the puzzle
 * have the same sign and colour on their home badge and in the record icons, so a new colour has
 * to be entered in both places.
 */
export const pictures: Pictures = {
  // Practice home
  bg_info: ground,
  ic_nologin_avatar: stack(disc(44, white), icon('user', { size: 26, color: grey.light })),
  ic_paper: badge('#FF7A45', 'files'),
  ic_random: badge('#4C8DF6', 'arrows-shuffle'),
  ic_freedom: badge('#8C6CF0', 'puzzle'),
  ic_wrong: badge('#F25555', 'file-x'),
  ic_collection: badge('#F7B52C', 'star'),
  ic_record: badge('#27B58A', 'history'),

  // Trees and books
  ic_tree_open: icon('square-minus', { size: 16, color: red, stroke: 1.6 }),
  ic_tree_close: icon('square-plus', { size: 16, color: red, stroke: 1.6 }),
  ic_tree_end: icon('point', { size: 16, pad: 4, color: red, filled: true }),
  ic_tree_none: icon('circle', { size: 16, pad: 3, color: grey.light }),
  ic_tree_do: icon('pencil', { size: 18, color: red, stroke: 1.6 }),
  circle_collection: ring('#F7B52C', '#FEF3D9'),
  circle_wrong: ring(red, '#FDE7E5'),
  empty_collection: empty,
  empty_wrong: empty,
  ic_arrow_down: icon('chevron-down', { size: [10, 6], color: grey.dark }),
  ic_option: icon('settings', { size: 20, color: grey.middle }),

  // A question and its tools
  icon_ques_card: tool('layout-grid'),
  icon_ques_collect: tool('star'),
  icon_ques_collect_hover: icon('star', { size: 22, pad: 2, color: '#F7B52C', filled: true }),
  icon_ques_remove: tool('trash'),
  icon_ques_wrong: tool('alert-circle'),
  icon_ques_tag: small('flag', grey.light),
  icon_ques_tag_hover: small('flag', red, true),
  icon_ques_answer_remark: icon('flag', { size: 14, color: '#F7B52C', filled: true }),
  icon_ques_user_right: verdict('check', '#13CC59'),
  icon_ques_user_error: verdict('x', '#FF2D28'),
  icon_ques_user_no_done: verdict('minus', grey.light),
  icon_ques_finger: handle('#CCCCCC'),
  icon_ques_finger_hover: handle(red),
  question_footer_mode: icon('settings', { size: 20, color: grey.middle }),
  exam_mode: mode('clipboard-text', false),
  exam_mode_hover: mode('clipboard-text', true),
  test_mode: mode('pencil', false),
  test_mode_hover: mode('pencil', true),
  icon_facility: icon('star', { size: 16, color: grey.line, filled: true }),
  icon_facility_hover: icon('star', { size: 16, color: '#F7B52C', filled: true }),
  check: stack(disc(18, red), icon('check', { size: 10, color: white, stroke: 2.2 })),
  un_check: icon('circle', { size: 18, color: grey.line, stroke: 1.2 }),

  // Papers, records, reports
  deblocking: tag('已获取', 48, 18, '#27B58A'),
  vip_free: tag('会员价', 48, 18, '#C49A55'),
  ic_paper_item: small('file-text', red),
  ic_paper_item_arrow_right: icon('chevron-right', { size: [6, 10], color: grey.light }),
  ic_vip_tro: icon('help-circle', { size: 14, color: '#C49A55' }),
  icon_paper_tro_left: flourish(true),
  icon_paper_tro_right: flourish(false),
  ic_record_random: small('arrows-shuffle', '#4C8DF6'),
  ic_record_paper: small('files', '#FF7A45'),
  ic_record_special: small('book', '#27B58A'),
  icon_notes_freedom: small('puzzle', '#8C6CF0'),
  ic_record_arrow_right: icon('chevron-right', { size: [6, 10], color: red }),
  exam_score: underline,
  exam_wait: stamp('待批阅', '#F5A623'),
  exam_pass: stamp('已通过', '#13CC59'),
  exam_notpass: stamp('未通过', '#FF2D28'),
  icon_practise_course: stack(disc(36, red), icon('player-play', { size: 16, color: white, filled: true })),
};
