/*
 * Collects the pictures of the promotion pages. Three large states share one local function that
 * lays a tinted disc, a white disc and an icon on each other; the rest are stamps, badges and
 * icons taken directly from draw.
 */
import { badge, disc, entry, grey, icon, red, stack, stamp, white } from '../draw';
import type { Pictures } from '../render';

const orange = '#FF8A3D';

/** How the user stands with the programme, in the middle of the page. */
const state = (name: string, color: string, light: string) =>
  stack(disc(130, light), disc(92, white), icon(name, { size: 48, color, stroke: 3 }));

/**
 * Both badges ask for size 18 themselves, so they stay equal only while the two numbers agree.
 */
export const pictures: Pictures = {
  action: badge(red, 'check', { size: 18 }),
  applyReject: state('file-x', red, '#FDE9E8'),
  applyWait: state('hourglass', orange, '#FFF1E6'),
  completed: stamp('已完成', '#1FB573'),
  down: icon('chevron-down', { size: [10, 6], color: grey.middle }),
  invalid: stamp('已失效', grey.light),
  promotion_mine_icon: entry('speakerphone'),
  repaying: state('user-off', grey.light, '#F0F0F0'),
  statistics: badge(red, 'chart-bar', { size: 18 }),
};
