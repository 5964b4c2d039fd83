/*
 * Opens a library document in the way that fits the platform, once the login check has passed, and
 * then reports a view.
 */
import { warn } from '@common/helper/failure/warn';
import { openLink } from '@common/helper/link/openLink';
import { notePage } from '@common/helper/page/notePage';
import { NATIVE_PATH } from '@common/host/constants';
import { NativeAction } from '@common/host/NativeAction';
import { isIOS, isWeb } from '@common/style/device';
import { LibraryApi } from '../api/LibraryApi';

/** Browsers load the file itself; Android has a page of its own for it. */
export async function openDocument(id: number) {
  if (!globalStore.accountStore.checkLogin()) return;
  if (isWeb()) {
    // Taken before the request, so that an answer that comes after the user has moved on opens
    // nothing.
    const isHere = notePage();
    const { download_url } = (await LibraryApi.getLibraryFileDownload(id)) ?? {};
    if (download_url && isHere()) openLink(download_url);
  } else if (isIOS()) globalRouter.push('libraryDetail', { id });
  else NativeAction.toNativePage(NATIVE_PATH.LIBRARY_DETAIL_PATH, { id });
  // Not awaited, and its failure ends in a warning, so counting never holds up or fails the
  // opening. A failed download request throws earlier and counts no view.
  LibraryApi.addLibraryPv(id).catch(warn('the view was not counted'));
}
