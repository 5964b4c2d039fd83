/*
 * Sorts class files by the endings in their address or name, to choose a sign for a row and a way
 * to open the file. Addresses are looked at without scheme and host, and document endings are
 * looked for before the others. Opening works by exclusion: an empty address, then the web, then
 * videos, then iOS, and what is left goes to the native preview page.
 */
import { openLink } from '@common/helper/link/openLink';
import { DOWNLOAD_FILE_TYPE, NATIVE_PATH } from '@common/host/constants';
import { NativeAction } from '@common/host/NativeAction';
import type { RouteParams } from '@common/navigation/routes';
import { isIOS, isWeb } from '@common/style/device';
import { type Courseware, MyClassesFileEnum } from '../bean/classRecords';

/**
 * The icons are functions, so `globalImages` is read when a sign is wanted and not while this
 * module loads.
 */
const documents: [ending: string, icon: () => number][] = [
  ['.pdf', () => globalImages.module_myclasses_file_pdf_ic],
  ['.ppt', () => globalImages.module_myclasses_file_ppt],
  ['.doc', () => globalImages.module_myclasses_file_word_ic],
  ['.xls', () => globalImages.module_myclasses_file_xls_ic],
  ['.zip', () => globalImages.module_myclasses_file_zip_ic],
];
const VIDEO = /\.(avi|wmv|mpe?g|mov|rm|ram|swf|flv|mp4|mp3|wma|rmvb|mkv)$/i;
/**
 * The lookahead lets a query follow, as in `/a.JPG?size=2`, but no further letter, so `/a.airy` is
 * not taken for `.ai`.
 */
const PICTURE = /\.(bmp|jpe?g|png|tif|gif|pcx|tga|exif|fpx|svg|psd|cdr|pcd|dxf|ufo|eps|ai|raw|wmf|webp)(?![a-z])/i;

/** Not the school's name: that may contain anything. */
const pathOf = (address: string) => address.replace(/^\w+:\/\/[^/]*/, '');

/**
 * `includes` also finds `.docx` through `.doc`, and an ending that has a query behind it.
 */
const documentOf = (address: string) => documents.find(([ending]) => pathOf(address).includes(ending));

/** The sign of a file's kind; a picture stands for itself. */
export function getFileImage({ ware_url, ware_name }: Courseware): number | { uri: string } {
  if (ware_name === '') return globalImages.module_myclasses_file_png_ic;
  const known = documentOf(ware_url);
  if (known) return known[1]();
  return VIDEO.test(ware_name) ? globalImages.module_myclasses_file_video_ic : { uri: ware_url };
}

/**
 * `/a.png.pdf` matches PICTURE too, since a dot follows `.png`; the document test keeps it out.
 */
export const isPictureFile = (address: string) => !documentOf(address) && PICTURE.test(pathOf(address));

/** Opens a file of a class in the way that suits it and the device. */
export function openFile(file: Courseware, { classId, course_id, className }: Partial<RouteParams['myClassFile']>) {
  const { id, ware_url: uri, ware_name: title, ware_type: warkType } = file;
  if (uri === '') return showToast('请配置资源文件');
  if (isWeb()) {
    return isPictureFile(uri) ? globalRouter.push('bigImage', { images: [{ url: uri }], index: 0 }) : openLink(uri);
  }
  if (warkType === MyClassesFileEnum.VIDEO_FILE) return globalRouter.push('web', { uri, title });
  if (isIOS()) return globalRouter.push('web', { uri, title, id, className, needDownload: true, warkType });
  // `?? ''` keeps a missing course from being sent as the text "undefined".
  NativeAction.toNativePage(NATIVE_PATH.PREVIEW_DETAIL_PATH, {
    uri,
    title,
    fileType: DOWNLOAD_FILE_TYPE.QVN_CLASSWARE_FILE,
    id: String(course_id ?? ''),
    classId,
    className,
    needDownload: true,
    warkType,
  });
}
