/*
 * Arrows to turn the weeks, a large green tick for success and a small red warning.
 */
import { badge, grey, icon, red } from '../draw';
import type { Pictures } from '../render';

/**
 * Both directions share size and colour and so stay a matching pair.
 */
const arrow = (name: string) => icon(name, { size: [10, 16], pad: 1, color: grey.middle });

export const pictures: Pictures = {
  last_week: arrow('chevron-left'),
  next_week: arrow('chevron-right'),
  submit_success: badge('#13CC59', 'check', { size: 90 }),
  warning: icon('alert-circle', { size: 16, pad: 0.5, color: red }),
};
