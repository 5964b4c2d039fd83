/*
 * Hands a share to the phone's native module or to the browser, and saves pictures. shareUrl and
 * shareImage add only the share type; _share then picks the way by platform. In a browser an image
 * takes the same path as a save, ending in savePicture, and onDone also runs after the user has
 * closed the sheet.
 */
import { Declined } from '@common/network/failures';
import { isIOS, isWeb } from '@common/style/device';
import { showToast } from '@common/ui/modal/dialogs';
import { callHostForUser } from './callHost';
import { copyText } from './clipboard';
import { type SharePlatForm, ShareType } from './constants';
import { savePicture } from './savePicture';

interface ShareRecord {
  scene: SharePlatForm;
  title?: string;
  desc?: string;
  url?: string;
  thumbImage?: string;
  /** An address, or the picture itself as text. */
  image?: string;
}

const ignore = () => undefined;

/** A browser shares links with its own sheet, or copies them; a picture it downloads. */
async function shareInBrowser({ title, desc, url = '', image }: ShareRecord) {
  if (image) return saveToCameraRoll(/^\w+:/.test(image) ? image : `data:image/png;base64,${image}`);
  try {
    // A browser without share throws here too, which leads to the copied link.
    await navigator.share({ title, text: desc, url });
  } catch (problem) {
    // The user closed the sheet.
    if ((problem as Error).name === 'AbortError') return;
    showToast((await copyText(url)) ? '链接已复制' : '链接复制失败，请重试');
  }
}

export function _share(record: ShareRecord & { shareType: ShareType }, onDone: (answer?: unknown) => void = ignore) {
  if (isWeb()) shareInBrowser(record).then(onDone);
  else callHostForUser(isIOS() ? 'AppShareModule' : 'WeChatModule', 'share', record, onDone);
}

export const shareUrl = (record: ShareRecord, onDone?: (answer?: unknown) => void) =>
  _share({ ...record, shareType: ShareType.WEB }, onDone);
export const shareImage = (record: ShareRecord, onDone?: (answer?: unknown) => void) =>
  _share({ ...record, shareType: ShareType.IMAGE }, onDone);

export async function saveToCameraRollCallBack(address: string, onSaved: () => void) {
  try {
    await savePicture(address);
  } catch (problem) {
    showToast(problem instanceof Declined ? problem.message : '图片保存失败');
    return;
  }
  // Outside the try, so an error in onSaved is not told as a failed save.
  onSaved();
}

export const saveToCameraRoll = (address: string) =>
  saveToCameraRollCallBack(address, () => showToast(isWeb() ? '文件已下载' : '图片已保存至相册'));
