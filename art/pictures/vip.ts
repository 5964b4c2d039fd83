/*
 * Draws the membership pictures: the rights, each a gold sign on a pale disc, the crown with and
 * without its gold, and the mark of success.
 */
import { badge, disc, grey, icon, red, stack, white } from '../draw';
import type { Pictures } from '../render';

/**
 * Also fills the crown's badge; the expired crown differs from it in colour alone.
 */
const gold = '#C99A4B';

/** What members may do. */
const right = (name: string) => stack(disc(44, '#FBF0DA'), icon(name, { size: 24, color: gold, stroke: 2 }));

/**
 * The discs of tag_success shrink from 96 to 76 to 56, and the largest must come first, because
 * each later layer covers the ones before it.
 */
export const pictures: Pictures = {
  ic_avatar: stack(disc(56, white), icon('user', { size: 30, color: grey.light })),
  ic_rights_course: right('school'),
  ic_rights_freedom: right('puzzle'),
  ic_rights_package: right('files'),
  ic_rights_random: right('arrows-shuffle'),
  ic_rights_special: right('target'),
  ic_rights_wrong: right('bookmark'),
  ic_vip: badge(gold, 'crown', { size: 20 }),
  ic_vip_expire: badge(grey.line, 'crown', { size: 20 }),
  tag_success: stack(
    disc(96, '#FFF1EF'),
    disc(76, '#FFD6D2'),
    disc(56, red),
    icon('check', { size: 28, color: white, stroke: 4 }),
  ),
};
