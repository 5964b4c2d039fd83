import { showFailure } from '@common/helper/failure/showFailure';
import { isWebAddress, openLink } from '@common/helper/link/openLink';
import { Latest } from '@common/helper/load/Latest';
import { notePage } from '@common/helper/page/notePage';
import { NATIVE_PATH } from '@common/host/constants';
import { NativeAction } from '@common/host/NativeAction';
import { isAndroid } from '@common/style/device';
import type { DatumBean } from '@feature/course/bean/outlineBeans';
import { StudyApi } from '../api/StudyApi';

interface Handout {
  data: DatumBean;
  /** Its place among the lesson's files, from 1. */
  position: number;
  /** Android's own viewer shows it, whatever its kind. */
  isNative: boolean;
}

const opening = new Latest();

/** Opens a file that comes with a lesson, unless another one is tapped meanwhile. */
export function openHandout({ data, position, isNative }: Handout) {
  const isHere = notePage();
  const show = ({ file_url: uri, file_name: title }: { file_url: string; file_name: string }) => {
    if (!isHere()) return;
    if (!isWebAddress(uri)) showToast('文件暂时无法打开');
    else if (isAndroid() && isNative) NativeAction.toNativePage(NATIVE_PATH.PREVIEW_DETAIL_PATH, { uri, title });
    else openLink(uri, title);
  };
  opening.run(() => StudyApi.getChapterDatum(data.datum_id, position), show, showFailure);
}
