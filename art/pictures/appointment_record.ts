/*
 * Supplies the pictures of one page by name; action gives its three action icons one size and
 * margin.
 */
import { grey, icon, svg } from '../draw';
import type { Pictures } from '../render';

const action = (name: string) => icon(name, { size: 18, pad: 1 });

export const pictures: Pictures = {
  empty: svg('common/empty_classroom'),
  ic_concat: action('message-dots'),
  ic_enter: action('door-enter'),
  ic_cancel: action('calendar-x'),
  ic_time: icon('clock', { size: 14, pad: 0.5, color: grey.light }),
};
