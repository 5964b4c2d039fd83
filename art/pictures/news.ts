/*
 * A single red tick, wider than it is high.
 */
import { icon, red } from '../draw';
import type { Pictures } from '../render';

export const pictures: Pictures = { select: icon('check', { size: [19, 13], color: red }) };
