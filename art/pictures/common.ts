/*
 * Supplies a large set of shared pictures by name, and exports file and sign as building blocks.
 * Small helpers cover what recurs, such as a sign on a dark disc or a pair of sort arrows, and the
 * table at the end calls them with sizes and colours. Most of the work is layering: stack centres
 * each picture on the first one, and the later ones cover the earlier.
 */
import { badge, disc, grey, icon, type Picture, red, stack, svg, text, white } from '../draw';
import type { Pictures } from '../render';

const gold = '#FFB017';
const share = { wechat: '#07C160', qq: '#12B7F5', qzone: '#FFC300' };

/**
 * The disc is black at 40 percent, so what lies beneath shows through while the white sign keeps a
 * darker ground.
 */
const floating = (name: string) => stack(disc(25, '#000', { opacity: 0.4 }), icon(name, { size: 12, color: white }));

/** A sheet of paper with a folded corner and the sign of its kind, 40 square. */
export function file(color: string, sign: Picture): Picture {
  // The sheet fills x 5 to 35 and y 1 to 39. The second path is half-transparent white over the
  // corner at the top right, so the fold is a lighter tone of whatever colour is passed.
  const sheet = `<path fill="${color}" d="M9 1h17l9 9v25a4 4 0 0 1-4 4H9a4 4 0 0 1-4-4V5a4 4 0 0 1 4-4Z"/>
    <path fill="#fff" fill-opacity=".5" d="M26 1v6a3 3 0 0 0 3 3h6Z"/>`;
  // Moves the sign down by 3, away from the fold. Width and height stay as they were, so stack
  // still centres by the old box: a sign of 16 would lie from y 12 to 28 and now lies from 15 to
  // 31.
  const lowered = { ...sign, content: `<g transform="translate(0 3)">${sign.content}</g>` };
  return stack({ width: 40, height: 40, content: sheet }, lowered);
}
/**
 * At 16 square it fits the sheet that file draws, and its white needs a coloured ground.
 */
export const sign = (name: string, filled = false) => icon(name, { size: 16, color: white, stroke: 2, filled });

/**
 * The two triangles mirror each other about the middle at y 5.5, with a gap from 4.4 to 6.6. The
 * states of sorting differ only in which colour is red, so they can replace each other without a
 * jump.
 */
const sortArrows = (up: string, down: string): Picture => ({
  width: 8,
  height: 11,
  content: `<path fill="${up}" d="M4 0 7.6 4.4H.4Z"/><path fill="${down}" d="M4 11 .4 6.6h7.2Z"/>`,
});

/**
 * Dash and gap are 5 each, so 345 holds 34 pairs and one more dash, and the line ends with a dash
 * as it began. The height of 3 leaves a point free above and below the stroke.
 */
const dashes: Picture = {
  width: 345,
  height: 3,
  content: `<path stroke="${grey.line}" stroke-dasharray="5 5" d="M0 1.5h345"/>`,
};

/**
 * The padding shrinks the radius from 13 to 12, 11 and 5. The two faint black discs overlap, so
 * the shadow darkens towards the white knob.
 */
const sliderThumb: Picture = stack(
  disc(26, '#000', { opacity: 0.06 }),
  disc(26, '#000', { opacity: 0.08, pad: 1 }),
  disc(26, white, { pad: 2 }),
  disc(26, red, { pad: 8 }),
);

/** Three bars that swing like a sound level while a lesson is on the air. */
const levelBars: Picture[] = Array.from({ length: 12 }, (_, frame) => {
  // The bars run a third of a turn apart, 4 of 12 frames. Frame 12 would equal frame 0, so the
  // animation repeats without a jerk; another number of frames needs both the 12 and the 4
  // changed.
  const bars = [0, 1, 2].map((bar) => {
    // Swings between 4 and 18. In frame 0 the bars are 11, about 17.1 and about 4.9 high. The
    // least height equals the bar's width, so the rounded ends always have room.
    const height = 11 + 7 * Math.sin(((frame + bar * 4) / 12) * 2 * Math.PI);
    // Subtracting the height from 22 keeps the feet on one line while the tops move. The bars
    // start at x 3, 10 and 17, which leaves 3 free on either side of the 24.
    return `<rect x="${3 + bar * 7}" y="${22 - height}" width="4" height="${height}" rx="2" fill="${red}"/>`;
  });
  return { width: 24, height: 24, content: bars.join('') };
});

/**
 * Pictures that stand for two states of one control, such as ic_eye_open and ic_eye_close, share a
 * size so that the layout holds still; change them together. play_middle is the one entry with a
 * list of frames instead of a single picture.
 */
export const pictures: Pictures = {
  // Arrows
  back: icon('chevron-left', { size: [8, 16], color: grey.dark }),
  back_white: icon('chevron-left', { size: [8, 16], color: white }),
  ic_back_init: floating('chevron-left'),
  return_back: icon('arrow-back-up', { size: 14, color: white }),
  go: icon('chevron-right', { size: [6, 10], color: grey.light }),
  ic_arrow_right: icon('chevron-right', { size: [6, 10], color: grey.light }),
  icon_drop: icon('chevron-down', { size: 18, pad: 3 }),
  icon_up: icon('chevron-up', { size: 18, pad: 3 }),
  ic_filter_down: icon('chevron-down', { size: [10, 7.5] }),
  ic_filter_up: icon('chevron-up', { size: [10, 7.5] }),
  dropdown_arrow: icon('caret-down', { size: [8, 5], filled: true }),
  dropup_arrow: icon('caret-up', { size: [8, 5], filled: true }),
  course_detail_comment_down: icon('chevron-down', { size: 14, pad: 1, color: grey.light }),
  ic_sort_defualt: sortArrows(grey.line, grey.line),
  ic_sort_up: sortArrows(red, grey.line),
  ic_sort_down: sortArrows(grey.line, red),

  // Choosing
  ic_checked: stack(disc(16, red), icon('check', { size: 8, color: white })),
  ic_un_check: icon('circle', { size: 16, color: grey.line, stroke: 1 }),
  ic_checkbox_checked: icon('check', { size: 15, pad: 1.5, color: white, stroke: 2 }),
  ic_filter_select: icon('check', { size: [19, 13], color: red }),
  tip_choose: icon('check', { size: [19, 13], color: red }),
  menu_check: icon('check', { size: [19, 13], color: red }),
  ic_menu_select: icon('layout-grid', { size: 18, color: red }),
  ic_menu_un_select: icon('layout-grid', { size: 18, color: grey.light }),
  ic_menu_down_select: icon('caret-down', { size: [8, 5], color: red, filled: true }),
  icon_tab_select: icon('layout-grid', { size: 16 }),
  icon_ques_collect: icon('star', { size: 12, color: grey.line, filled: true }),
  icon_ques_collect_hover: icon('star', { size: 12, color: gold, filled: true }),
  slider_thumb_icon: sliderThumb,
  slider_normal_icon: disc(26, white, { pad: 6 }),

  // Actions and signs
  ic_close: icon('x', { size: 16, pad: 1, color: grey.dark }),
  ic_img_close: stack(disc(30, '#000', { opacity: 0.5, pad: 4 }), icon('x', { size: 9, color: white })),
  clear: icon('trash', { size: 16, color: grey.light }),
  img: icon('refresh', { size: 16, color: red }),
  ic_search: icon('search', { size: 16, color: grey.light }),
  search_icon: icon('search', { size: 16, color: grey.light }),
  ic_eye_open: icon('eye', { size: [19, 16], color: grey.light }),
  ic_eye_close: icon('eye-closed', { size: [19, 16], color: grey.light }),
  ic_camera: icon('camera', { size: 28, color: grey.light }),
  ic_video: icon('video', { size: 28, color: grey.light }),
  ic_info: icon('info-circle', { size: 14, color: grey.light }),
  info: icon('info-circle', { size: 16, color: red }),
  ic_address: icon('map-pin', { size: 20 }),
  ic_fingerprint: icon('fingerprint', { size: 24, color: red }),
  icon_coupon: icon('ticket', { size: 20, color: red }),
  ic_concat: icon('headset', { size: 23, pad: 1 }),
  server: icon('headset', { size: 25, pad: 1.5 }),
  ic_person_service: badge(red, 'headset'),
  circular_point: disc(8, red),
  dashed: dashes,

  // Sharing
  ic_share: icon('share', { size: 25, pad: 3, color: grey.dark }),
  ic_share_init: floating('share'),
  ic_share_distribution: icon('share', { size: 15, color: red }),
  ic_wechat: badge(share.wechat, 'brand-wechat'),
  ic_wechat_moment: badge(share.wechat, 'aperture'),
  ic_qq: badge(share.qq, 'brand-qq'),
  ic_qzone: badge(share.qzone, 'star', { filled: true }),
  ic_generating_code: badge(red, 'photo'),
  save_download: badge(red, 'download'),

  // Playing
  ic_player_play: icon('player-play', { size: 44, pad: 6, color: white, filled: true }),
  ic_player_pause: icon('player-pause', { size: 44, pad: 6, color: white, filled: true }),
  ic_player_close: icon('x', { size: 20, pad: 2, color: white }),
  ic_player_volume_open: icon('volume', { size: 22, color: white }),
  ic_player_volume_close: icon('volume-3', { size: 22, color: white }),
  ic_video_action: stack(
    disc(44, '#000', { opacity: 0.45 }),
    icon('player-play', { size: 18, color: white, filled: true }),
  ),
  play_middle: levelBars,
  play_middle_bg: disc(60, '#FDECEC'),
  play_middle_logo: icon('school', { size: 36, color: red, stroke: 2 }),

  // Kinds of files
  ic_file_word: file('#2F6FDB', text('W', { size: 18 })),
  ic_file_excel: file('#1FA463', text('X', { size: 18 })),
  ic_file_ppt: file('#F2752F', text('P', { size: 18 })),
  ic_file_pdf: file(red, text('PDF', { size: 11 })),
  ic_file_txt: file('#7B8798', text('TXT', { size: 11 })),
  ic_file_audio: file('#8C62D9', sign('music')),
  ic_file_video: file('#16A5B8', sign('player-play', true)),
  ic_file_undefined: file('#A9B1BD', sign('paperclip')),
  ic_file_unkonw: file('#A9B1BD', sign('question-mark')),

  // People and empty pages
  ic_head_default: svg('common/head_default'),
  empty: svg('common/empty_book'),
  new_empty: svg('common/empty_classroom'),
  new_empty2: svg('common/empty_clipboard'),
  ic_error: svg('common/error_network'),
  ic_error_copy: svg('common/error_page'),
};
