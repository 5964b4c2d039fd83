/*
 * Asks for permission, lets the user pick and checks the result before the caller gets it. The
 * four methods differ only in the `Picking` they hand to `pick`, which awaits `isAllowed`, then
 * `pickFiles`, then asks `refusalOf`. It ends in `ok`, `fail`, a toast or silence.
 */
import type { PickedFile } from '@common/bean/commonBeans';
import { showPermissionDialog } from '@common/host/showPermissionDialog';
import { Declined } from '@common/network/failures';
import { isAndroid } from '@common/style/device';
import { showToast } from '@common/ui/modal/dialogs';
import { Platform } from 'react-native';
import { type Picking, pickFiles } from './pickFiles';

/** In megabytes. */
export const MAX_VIDEO_SIZE = 50;

/**
 * Gets at least one file.
 */
type Ok = (files: PickedFile[]) => void;
type Fail = (reason: unknown) => void;

/** Lets the user take or choose pictures and videos. Nothing is called when a permission is refused. */
export class MediaPickerHelper {
  static showOpenImageCamera(ok: Ok, fail: Fail) {
    return pick({ kind: 'image', camera: true }, ok, fail);
  }

  static showOpenVideoCamera(ok: Ok, fail: Fail) {
    return pick({ kind: 'video', camera: true }, ok, fail);
  }

  /**
   * The default needs an explicit `undefined`, as `ok` and `fail` come after it.
   */
  static showOpenImagePicker(several = true, ok: Ok, fail: Fail) {
    return pick({ kind: 'image', several }, ok, fail);
  }

  static showOpenVideoPicker(ok: Ok, fail: Fail) {
    return pick({ kind: 'video' }, ok, fail);
  }
}

async function pick(picking: Picking, ok: Ok, fail: Fail) {
  let files: PickedFile[];
  try {
    // An empty list stands for a refused permission, so the end of this function stays silent.
    files = (await isAllowed(picking)) ? await pickFiles(picking) : [];
  } catch (reason) {
    return reason instanceof Declined ? showToast(reason.message) : fail(reason);
  }
  // One unfit file turns the whole choice away.
  const refusal = refusalOf(files, picking);
  if (refusal) showToast(refusal);
  else if (files.length > 0) ok(files);
}

function isAllowed({ camera }: Picking) {
  if (camera) {
    const reason = '此功能需要获取摄像头权限, 用于头像、作业等场景拍照或录制视频';
    return showPermissionDialog(['android.permission.CAMERA'], reason);
  }
  // Since version 13 Android refuses this permission to every app, and its library needs none.
  if (isAndroid() && Number(Platform.Version) >= 33) return true;
  // Platforms other than Android come here too, whatever their version.
  const reason = '此功能需要获取文件的读取权限, 用于选择头像、作业等场景图片或视频';
  return showPermissionDialog(['android.permission.WRITE_EXTERNAL_STORAGE'], reason);
}

function refusalOf(files: PickedFile[], { kind }: Picking) {
  if (kind === 'image') return;
  // Browsers let their users choose any file.
  if (files.some(({ type }) => !type.startsWith('video/'))) return '请选择视频';
  // Decimal megabytes: 50,000,000 bytes pass, 50,000,001 do not.
  if (files.some(({ size }) => size > MAX_VIDEO_SIZE * 1_000_000)) return `最大${MAX_VIDEO_SIZE}M`;
}
