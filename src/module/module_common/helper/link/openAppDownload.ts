import { NativeAction } from '@common/host/NativeAction';

/** Where the phone app is to be had: on the app's own page, or on one that the school names. */
function appDownload() {
  const { download_type, landing_url } = globalStore.configStore.configs.app_download ?? {};
  if (Number(download_type) === 1) return () => globalRouter.push('download');
  return landing_url ? () => NativeAction.gotoWeb(landing_url) : undefined;
}

export const hasAppDownload = () => Boolean(appDownload());

export async function openAppDownload() {
  await globalStore.configStore.need('app_download');
  appDownload()?.();
}
