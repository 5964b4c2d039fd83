import { notePage } from '@common/helper/notePage';
import { isWebAddress, openLink } from '@common/helper/openLink';
import { NATIVE_PATH } from '@common/host/constants';
import { NativeAction } from '@common/host/NativeAction';
import { accepted } from '@common/pay/readRefusal';
import { isAndroid, isWeb } from '@common/style/device';
import type { DatumBean } from '@feature/course/bean/outlineBeans';
import { StudyApi } from '../api/StudyApi';

interface Handout {
  data: DatumBean;
  /** Its place among the lesson's files, from 1. */
  position: number;
  /** Android's own viewer shows it. */
  isNative: boolean;
}

/** Opens a file that comes with a lesson. */
export async function openHandout({ data, position, isNative }: Handout) {
  const isHere = notePage();
  const { file_url: uri, file_name: title } = accepted(await StudyApi.getChapterDatum(data.datum_id, position));
  if (!isHere()) return;
  if (!isWebAddress(uri)) showToast('文件暂时无法打开');
  else if (isWeb()) openLink(uri);
  else if (isAndroid() && isNative) NativeAction.toNativePage(NATIVE_PATH.PREVIEW_DETAIL_PATH, { uri, title });
  else globalRouter.push('web', { uri, title });
}
