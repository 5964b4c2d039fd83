/*
 * Draws the home page, the customer service window, the user centre and the agreement of a course.
 * Most signs are one call to `sign` or `entry`; the larger pictures are put together from the
 * adviser's portrait, lettering and paths. The portrait is drawn once, then scaled and cut to a
 * circle for both the typing animation and the choice card. `serverH` is a list of twelve frames,
 * the other entries are single pictures.
 */
import { box, disc, entry, grey, icon, type Picture, red, scaled, stack, svg, text, white } from '../draw';
import { person } from '../person';
import type { Pictures } from '../render';

const gold = '#FFB017';
const emblem = svg('launch/emblem');

const sign = (name: string, color = grey.dark) => icon(name, { size: 22, pad: 1, color });

/**
 * Returns markup, not a picture, so the caller sets its place. The id names the clip path: two
 * circles of different size in one picture need two ids, or both would be cut by the first.
 */
const round = (picture: Picture, id: string) => {
  // Taken from the width alone, so the picture must be square. The adviser at 0.51 is 51 wide and
  // gets a radius of 25.5; moved by 7 and 11.5, its centre meets that of the white circle at 32.5,
  // 37.
  const half = picture.width / 2;
  // The clip circle is measured in the picture's own coordinates, so a translate around the result
  // moves both together.
  return `<clipPath id="${id}"><circle cx="${half}" cy="${half}" r="${half}"/></clipPath><g clip-path="url(#${id})">${picture.content}</g>`;
};

/**
 * The box fills the whole square, so the circle cut from it has no empty corner behind the figure.
 */
const adviser = stack(
  box(100, 100, '#FFD9D4'),
  person({ hair: 'long', shirt: '#3D4654', cut: 'suit', headset: true, hairColor: '#4A3540' }),
);

/** The adviser of the home page, who is typing: the dots of her speech bubble rise one after the other. */
const typing: Picture[] = Array.from({ length: 12 }, (_, frame) => {
  // The dots share one movement, and each starts two frames after the one to its left.
  const dots = [0, 1, 2].map((dot) => {
    // One full sine wave takes 12 frames, as many as the list has, so the end runs into the start.
    // `Math.max` drops the lower half of the wave, and a dot rests there. The first dot is
    // highest, at 2.5, in frame 3, the second in frame 5 and the third in frame 7.
    const rise = Math.max(0, Math.sin(((frame - dot * 2) / 12) * 2 * Math.PI)) * 2.5;
    // The rise is subtracted because y grows downwards in SVG: a dot rests at 9.5 and peaks at 7.
    return `<circle cx="${8 + dot * 5.5}" cy="${9.5 - rise}" r="1.7" fill="${red}"/>`;
  });
  // A radius of half the height gives round ends. At 3.5 from the left its middle is 32.5, under
  // the portrait, whose foot it covers.
  const label = stack(box(58, 18, red, 9), text('在线客服', { size: 11 }));
  // All frames have the same size, and only the dots differ between them.
  return {
    width: 65,
    height: 75,
    content: `<circle cx="32.5" cy="37" r="28" fill="${white}"/><circle cx="32.5" cy="37" r="27.5" fill="none" stroke="${red}" stroke-opacity=".25"/>
      <g transform="translate(7 11.5)">${round(scaled(adviser, 0.51), 'adviser')}</g><g transform="translate(3.5 56)">${label.content}</g>
      <path fill="${white}" stroke="#F5B5B0" stroke-width=".8" d="M8 1.5h11a7 7 0 0 1 0 14h-6l-4 4-.5-4H8a7 7 0 0 1 0-14Z"/>${dots.join('')}`,
  };
});

/**
 * Here x is the middle of the words and y their baseline, so 122.5 centres a line on the card of
 * 245. The value enters the markup as it is: write & and < as entities.
 */
const lettering = (value: string, size: number, x: number, y: number, color: string, bold = true) =>
  `<text x="${x}" y="${y}" text-anchor="middle" font-family="Noto Sans CJK SC" font-weight="${bold ? 700 : 400}" font-size="${size}" fill="${color}">${value}</text>`;

/** The card that asks whom to talk to; the two buttons are laid over its foot. */
const choice: Picture = {
  width: 245,
  height: 273,
  content: `<rect width="245" height="273" rx="10" fill="${white}"/>
    <path fill="${red}" d="M0 10A10 10 0 0 1 10 0h225a10 10 0 0 1 10 10v82c-76 26-169 26-245 0Z"/>
    <path fill="#F04A4A" d="M0 10A10 10 0 0 1 10 0h92L0 84Z"/>
    <g fill="${white}" fill-opacity=".22"><path d="M24 48h26a7 7 0 0 1 7 7v8a7 7 0 0 1-7 7H35l-8 7v-7h-3a7 7 0 0 1-7-7v-8a7 7 0 0 1 7-7Z"/>
    <path d="M196 56h24a6 6 0 0 1 6 6v7a6 6 0 0 1-6 6h-2v6l-7-6h-15a6 6 0 0 1-6-6v-7a6 6 0 0 1 6-6Z"/></g>
    <g stroke="${white}" stroke-width="2.5" stroke-linecap="round"><path d="M27 56h20M27 62h13M199 63h18M199 68h11"/></g>
    <circle cx="122.5" cy="75" r="45" fill="${white}"/><g transform="translate(81.5 34)">${round(scaled(adviser, 0.82), 'adviser')}</g>
    ${lettering('您好，很高兴为您服务', 16, 122.5, 151, grey.dark)}
    ${lettering('请选择您要咨询的类型', 12, 122.5, 172, grey.light, false)}
    <path stroke="#F0F0F0" d="M122.5 187v17"/>
    ${lettering('选课 · 报名 · 优惠', 10.5, 65, 200, grey.middle, false)}${lettering('订单 · 学习 · 退款', 10.5, 180, 200, grey.middle, false)}`,
};

/**
 * The inset of 0.5 keeps the whole stroke inside. The size equals that of the filled button beside
 * it, 78 by 30.
 */
const outline: Picture = {
  width: 78,
  height: 30,
  content: `<rect x=".5" y=".5" width="77" height="29" rx="14.5" fill="${white}" stroke="${red}"/>`,
};

/** Lies along the foot of a folded text: press to unfold. */
const unfold = stack(box(285, 18, '#FFF1EF'), icon('chevrons-down', { size: [10, 9], color: red }));

/**
 * The offset of 2 fits a head that is 56 wide after scaling; another width would leave the rim
 * uneven.
 */
const visitor: Picture = {
  width: 60,
  height: 60,
  content: `<circle cx="30" cy="30" r="30" fill="${white}"/><g transform="translate(2 2)">${round(scaled(svg('common/head_default'), 0.56), 'head')}</g>`,
};

/**
 * Several names share a look, such as `go` and `ic_right_arrow`. The two agreement pictures are
 * both 285 wide, so the bar fits across the sheet.
 */
export const pictures: Pictures = {
  // The school
  Logo: scaled(emblem, 0.4),
  qvn: scaled(emblem, 0.6),

  // Signs of the home page and of shared views
  magnifier: sign('search'),
  task: sign('calendar-check'),
  mail: sign('message-dots'),
  m: sign('device-mobile'),
  ic_down: icon('chevron-down', { size: [10, 6], color: grey.dark }),
  go: icon('chevron-right', { size: [6, 10], color: grey.light }),
  ic_right_arrow: icon('chevron-right', { size: [6, 10], color: grey.light }),
  close: icon('x', { size: 16, pad: 1, color: grey.dark }),
  addClipboard: svg('main/study_card'),

  // Customer service
  serverH: typing,
  serverClose: stack(disc(14, '#000', { opacity: 0.45 }), icon('x', { size: 6, color: white, stroke: 1.2 })),
  serverSelectBG: choice,
  serverSelectClose: icon('x', { size: 18, pad: 2, color: white, stroke: 2 }),
  serverSelectBefBtn: stack(box(78, 30, red, 15), text('售前咨询', { size: 13 })),
  serverSelectAfterBtn: stack(outline, text('售后咨询', { size: 13, color: red })),

  // User centre
  bg_person_info: svg('main/person_info'),
  ic_un_login_head: visitor,
  ic_settings: sign('settings'),
  ic_sign: stack(disc(16, gold), icon('check', { size: 8, color: white, stroke: 1.8 })),
  ic_myclass: entry('school'),
  ic_schedule: entry('calendar-time'),
  ic_homework: entry('notebook'),
  ic_exam: entry('writing'),
  ic_order: entry('clipboard-list'),
  ic_coupon: entry('ticket'),
  ic_study_card: entry('id'),
  ic_gold: entry('coin-yuan'),
  ic_download: entry('cloud-download'),
  ic_community: entry('messages'),
  apply: entry('file-pencil'),
  certificate: entry('certificate'),
  ic_certificate: entry('certificate'),
  ic_clockin: entry('calendar-heart'),
  ic_distribution: entry('sitemap'),
  ic_message: entry('bell'),
  ic_address: entry('map-pin'),
  ic_service: entry('headset'),
  ic_protect_eyes: entry('eye'),
  ic_set_pwd: entry('lock'),

  // Kinds of orders
  ic_course_order: entry('device-tv'),
  ic_classes_order: entry('users'),
  ic_period_order: entry('clock'),
  ic_appoint_order: entry('calendar-user'),
  ic_book_order: entry('book'),
  ic_paper_order: entry('file-text'),
  ic_vip_order: entry('crown'),

  // Course agreements
  applyDetailBottom: unfold,
  applyDetailBg: stack(box(285, 350, white, 10), icon('certificate', { size: 150, color: '#FFF1EF', stroke: 6 })),
};
