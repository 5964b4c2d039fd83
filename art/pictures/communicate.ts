/*
 * Two line icons for files: a pale bin and a sheet.
 */
import { grey, icon } from '../draw';
import type { Pictures } from '../render';

export const pictures: Pictures = {
  ic_del: icon('trash', { size: 18, pad: 1, color: grey.light }),
  ic_file: icon('file-text', { size: 20, pad: 1 }),
};
