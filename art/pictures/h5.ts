/*
 * Two grey signs of equal size, a phone and a shield.
 */
import { grey, icon } from '../draw';
import type { Pictures } from '../render';

export const pictures: Pictures = {
  mobile: icon('device-mobile', { size: 18, color: grey.middle }),
  code: icon('shield-check', { size: 18, color: grey.middle }),
};
