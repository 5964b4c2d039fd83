/*
 * Gives three common file icons the names used here.
 */
import type { Pictures } from '../render';
import { pictures as common } from './common';

export const pictures: Pictures = {
  icon_doc: common.ic_file_word,
  icon_pdf: common.ic_file_pdf,
  icon_xls: common.ic_file_excel,
};
