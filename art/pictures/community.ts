/*
 * Draws the icons and tags of a post, of groups and of the page that writes a post. Three small
 * helpers fix size and padding, so the map below them mostly picks a name and a colour. Signs that
 * can be switched on come in pairs, a pale outline and a filled one in colour.
 */
import { badge, grey, icon, red, tag, white } from '../draw';
import type { Pictures } from '../render';

/**
 * Both forms of a pair pass through here and keep one size, so a switch from one to the other
 * moves nothing around it.
 */
const sign = (name: string, color = grey.light, filled = false) => icon(name, { size: 18, pad: 1, color, filled });
const choice = (name: string, color: string) => badge(color, name, { size: 48 });
const arrow = (color: string) => icon('chevron-right', { size: [6, 10], color });

/**
 * A tag with no colour takes the default of `tag`; the others name theirs to stay distinct.
 */
export const pictures: Pictures = {
  // The card of a post
  icon_down: icon('chevron-down', { size: 14, pad: 1, color: grey.light }),
  ic_eye: sign('eye'),
  ic_collect: sign('star'),
  ic_collect_active: sign('star', '#FFB017', true),
  ic_like: sign('thumb-up'),
  ic_like_active: sign('thumb-up', red, true),
  ic_comment: sign('message'),
  ic_like_comment: icon('thumb-up', { size: 14, pad: 1, color: '#576B95' }),
  ic_top: tag('置顶', 28, 15),
  ic_perfect: tag('精华', 28, 15, '#FF7A1A'),
  ic_tag_teacher: tag('老师', 28, 15, '#2F6FDB'),
  ic_tag_assist: tag('助教', 28, 15, '#1FA463'),
  ic_tag_official: tag('官方', 28, 15),
  ic_tag_master: tag('圈主', 36, 15, '#8A5BD6'),

  // Groups
  group_plus: icon('plus', { size: 10, color: white, stroke: 1.6 }),
  icon_fourm_right_arrow: arrow(grey.light),
  icon_more: arrow(white),
  close: icon('circle-x', { size: 30, color: white }),

  // Writing a post
  post: badge(red, 'pencil-plus', { size: 56 }),
  text: choice('typography', '#F5A623'),
  img: choice('photo', '#1FA463'),
  camera: choice('camera', '#2F6FDB'),
  video_select: choice('movie', '#8A5BD6'),
  video: choice('video', '#F0643C'),
  icon_community_close: icon('x', { size: 22, pad: 2, color: grey.light }),
  upload_video: icon('video-plus', { size: 28, color: grey.light }),
};
