import { MainApi } from '@common/api/MainApi';
import { NativeAction } from '@common/host/NativeAction';

const COUNTED = 'appDownload';

/** The school counts each phone once; when it can't be reached, the next start tries again. */
export function countInstallation() {
  if (NativeAction.getCacheForKey(COUNTED)) return;
  MainApi.getAppDownLoadLog().then(
    () => NativeAction.setCacheForKey(COUNTED, 'true'),
    () => undefined,
  );
}
