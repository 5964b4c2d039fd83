/*
 * Two small tags, the same as `ic_tag_coupon` and `ic_tag_assemble` in course.ts.
 */
import { tag } from '../draw';
import type { Pictures } from '../render';

export const pictures: Pictures = {
  icon_coupon: tag('券', 17.5, 16),
  icon_spell: tag('拼', 17.5, 16, '#FF7A1A'),
};
