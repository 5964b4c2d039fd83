import { NativeAction } from '@common/host/NativeAction';

const OWN_PAGE = 1;

/** Where the phone app is to be had: on the app's own page, or on one that the school names. */
export async function openAppDownload() {
  await globalStore.configStore.need('app_download');
  const { download_type, landing_url } = globalStore.configStore.configs.app_download ?? {};
  if (download_type === OWN_PAGE) globalRouter.push('download');
  else if (landing_url) NativeAction.gotoWeb(landing_url);
}
