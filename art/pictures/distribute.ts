/*
 * Draws the pages of a user who shares courses for a reward: backgrounds, cards that lead on,
 * levels, rights and totals. Backgrounds and cards start from one gradient, whose ids are fixed,
 * so a single picture should hold no more than one of them. Round signs are stacks of discs with
 * an icon on top. The seven bars of the week stand on a common foot because their top is 17 minus
 * their height; the last one ends at 30.8 of 31.
 */
import { badge, disc, grey, icon, type Picture, red, stack, tag, text, white } from '../draw';
import type { Pictures } from '../render';

const orange = '#FF8A3D';
const blue = '#3D8BFF';
const green = '#1FB573';

/**
 * Moves a finished picture inside another one. It returns bare markup without width or height, so
 * the caller must leave enough room.
 */
const place = (x: number, y: number, { content }: Picture) => `<g transform="translate(${x} ${y})">${content}</g>`;

/** A colour that grows lighter to the left, with room for what stands on it. */
const ground = (width: number, height: number, radius = 0, color = red, light = '#FF7A45'): Picture => ({
  width,
  height,
  content: `<defs><linearGradient id="glow" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${color}"/></linearGradient>
    <clipPath id="edge"><rect width="${width}" height="${height}" rx="${radius}"/></clipPath></defs>
    <g clip-path="url(#edge)"><path fill="url(#glow)" d="M0 0h${width}v${height}H0z"/>
    <g fill="${white}" fill-opacity=".1"><circle cx="${width - 24}" cy="${height}" r="${height * 0.6}"/><circle cx="${width * 0.3}" cy="0" r="${height * 0.35}"/></g></g>`,
});

/** Says by itself where it leads. */
const sign = (title: string, words: string, name: string, color: string, light: string): Picture => {
  // The light circles reach past the card and the clip path cuts them at the rounded edge. Here
  // the larger one has its centre at 141, 106 and a radius of 63.6, so much of it lies outside.
  const card = ground(165, 106, 10, color, light);
  // Both lines start 15 from the left. The icon, 42 wide and placed at 108, ends at 150 and so
  // leaves the same 15 at the right.
  const letters = place(15, 22, text(title, { size: 17 })) + place(15, 50, text(words, { size: 11 }));
  // The spread keeps the width and height of the ground. Letters and icon come after its content
  // because SVG paints later elements on top.
  return {
    ...card,
    content: card.content + letters + place(108, 50, icon(name, { size: 42, color: white, stroke: 2 })),
  };
};

const arrow = (color: string) => icon('chevron-right', { size: [6, 10], color });

/** A state of the application, in the middle of its page. */
const state = (name: string, color: string, light: string) =>
  stack(disc(130, light), disc(92, white), icon(name, { size: 48, color, stroke: 3 }));

/**
 * The disc takes a light tint of the icon's own colour, so pass the two as a pair.
 */
const right = (name: string, color: string, light: string) =>
  stack(disc(44, light), icon(name, { size: 24, color, stroke: 2 }));

/** Seven days side by side. */
const week: Picture = {
  width: 31,
  height: 17,
  content: [7, 10, 8, 12, 11, 14, 17]
    .map(
      (height, day) =>
        `<rect x="${day * 4.6}" y="${17 - height}" width="3.2" height="${height}" rx="1.2" fill="${blue}"/>`,
    )
    .join(''),
};

/**
 * Grounds without a radius have square corners and fill their area to the edge; `bg_withdraw`
 * alone passes 10 to look like a card.
 */
export const pictures: Pictures = {
  bg: ground(375, 116),
  bg_income: ground(375, 156),
  bg_invite: sign('邀请好友', '好友开单你也赚', 'user-plus', '#F0413C', '#FF8F6B'),
  bg_level: ground(375, 84),
  bg_shop: sign('分销商品', '精选好课分享赚', 'building-store', '#F08A1D', '#FFC061'),
  bg_withdraw: ground(345, 160, 10),
  ic_choosed: icon('check', { size: [16, 12], color: red, stroke: 2 }),
  ic_choose_default: tag('默认', 30, 16),
  ic_choose_alipay: badge('#1677FF', 'brand-alipay', { size: 22 }),
  ic_distribute: stack(disc(18, white), badge(orange, 'share', { size: 16 })),
  ic_finger: icon('hand-finger', { size: 20, color: grey.light }),
  ic_help: icon('help-circle', { size: 16, color: white, stroke: 1.3 }),
  ic_income: badge(red, 'coin-yuan', { size: 18 }),
  ic_info: icon('info-circle', { size: 14, color: grey.light, stroke: 1.2 }),
  ic_invite_friend: badge(red, 'user-plus', { size: 56 }),
  ic_level_before: stack(disc(16, '#FAD1CF'), disc(8, red)),
  ic_level_current: stack(disc(24, '#FAD1CF'), badge(red, 'crown', { size: 18, filled: true })),
  ic_level_after: stack(disc(16, '#F0F0F0'), disc(8, grey.line)),
  ic_person: icon('user', { size: 14, color: grey.light, stroke: 1.3 }),
  ic_rights_distribute: right('share', red, '#FDE9E8'),
  ic_rights_invite: right('user-plus', orange, '#FFF1E6'),
  ic_right_arrow: arrow(white),
  ic_right_arrow1: arrow(grey.light),
  ic_right_arrow_goods: arrow(grey.light),
  ic_total_income: icon('pig-money', { size: 17, color: red }),
  ic_yesterday_income: icon('cash', { size: 17, color: orange }),
  ic_seven_income: week,
  ic_total_order: badge(red, 'receipt', { size: 36 }),
  ic_total_customer: badge(orange, 'users', { size: 36 }),
  ic_total_invite_order: badge(blue, 'receipt', { size: 36 }),
  ic_total_invite: badge(green, 'user-plus', { size: 36 }),
  ic_withdraw_down: icon('chevron-down', { size: [10, 6], color: grey.dark }),
  status_check: state('hourglass', orange, '#FFF1E6'),
  status_fail: state('file-x', red, '#FDE9E8'),
  tag_alipay: badge('#1677FF', 'brand-alipay', { size: 60 }),
};
