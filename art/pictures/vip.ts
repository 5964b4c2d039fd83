import { disc, icon, red, stack, white } from '../draw';
import type { Pictures } from '../render';

export const pictures: Pictures = {
  tag_success: stack(
    disc(96, '#FFF1EF'),
    disc(76, '#FFD6D2'),
    disc(56, red),
    icon('check', { size: 28, color: white, stroke: 4 }),
  ),
};
