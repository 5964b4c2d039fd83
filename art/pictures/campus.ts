/*
 * Supplies a single red tick, drawn from the icon set.
 */
import { icon, red } from '../draw';
import type { Pictures } from '../render';

export const pictures: Pictures = { gou_icon: icon('check', { size: 24, pad: 3, color: red, stroke: 2 }) };
