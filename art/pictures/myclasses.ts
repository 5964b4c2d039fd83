/*
 * Draws the entries, signs and file types of a class. Entries are badges of one size in different
 * colours. Most file types are the very objects of the common pictures, so a change there shows
 * here as well. Images and archives are made here with the helpers `file` and `sign` of that
 * module.
 */
import { badge, grey, icon, red, svg } from '../draw';
import type { Pictures } from '../render';
import { pictures as common, file, sign } from './common';

const tile = (name: string, color: string) => badge(color, name, { size: 44 });

/**
 * `icon_class_right_hover` differs from `icon_class_right` in colour alone, so nothing shifts when
 * one replaces the other.
 */
export const pictures: Pictures = {
  // Entries of a class
  class_course_ic: tile('book', '#F0643C'),
  class_homework_ic: tile('pencil', '#2F6FDB'),
  class_file_ic: tile('folder', '#F5A623'),
  class_comminuty_ic: tile('messages', '#1FA463'),
  icon_class_qrcode: tile('qrcode', '#07C160'),
  class_table_ic: tile('calendar', '#8A5BD6'),
  icon_class_meeting: tile('video', '#12B7F5'),
  main_ic_myclass: icon('users', { size: 23, pad: 1, color: grey.dark }),

  // Signs
  announcement_ic: tile('speakerphone', red),
  notice_ic: icon('speakerphone', { size: 16, color: red }),
  leave_tip_ic: icon('info-circle', { size: 14, color: red }),
  arrow_right_ic: icon('chevron-right', { size: [6, 10], color: grey.light }),
  icon_class_right: icon('chevron-right', { size: [6, 10], color: grey.light }),
  icon_class_right_hover: icon('chevron-right', { size: [6, 10], color: red }),
  class_ic_empty: svg('common/empty_classroom'),

  // Files
  file_ic: common.ic_file_undefined,
  file_pdf_ic: common.ic_file_pdf,
  file_png_ic: file('#1FA463', sign('photo')),
  file_ppt: common.ic_file_ppt,
  file_video_ic: common.ic_file_video,
  file_word_ic: common.ic_file_word,
  file_xls_ic: common.ic_file_excel,
  file_zip_ic: file('#B28850', sign('file-zip')),
};
