/*
 * Picks an icon for a file name by looking up its lower-cased ending in a table, with a general
 * icon for endings that are not listed.
 */
import { globalImages } from '@common/res/globalImages';

/**
 * The first matching row wins, so an ending belongs in one row only; ogg counts as video here.
 */
const kinds: [extensions: string, icon: () => number][] = [
  ['doc docx', () => globalImages.module_common_ic_file_word],
  ['ppt pptx', () => globalImages.module_common_ic_file_ppt],
  ['xls xlsx', () => globalImages.module_common_ic_file_excel],
  ['mp3 wav wma aac flac m4a oga opus', () => globalImages.module_common_ic_file_audio],
  [
    'mp4 3gp mpg mpeg 3g2 avi flv wmv h264 m4v mj2 mov ogg ogv rm rmvb qt webm',
    () => globalImages.module_common_ic_file_video,
  ],
  ['pdf', () => globalImages.module_common_ic_file_pdf],
  ['txt', () => globalImages.module_common_ic_file_txt],
];

/** The sign of a file's kind, by the end of its name. */
export function fileIcon(name: string) {
  // "Notes.v2.PDF" gives "pdf". A name without a dot is taken whole.
  const extension = name.split('.').pop()?.toLowerCase() ?? '';
  const kind = kinds.find(([extensions]) => extensions.split(' ').includes(extension));
  return kind ? kind[1]() : globalImages.module_common_ic_file_undefined;
}
