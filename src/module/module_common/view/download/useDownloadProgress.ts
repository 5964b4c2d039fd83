import { type EventHandle, EventListenerHelper } from '@common/event/EventListenerHelper';
import type { DOWNLOAD_ROOM_TYPE } from '@common/host/constants';
import { NativeAction } from '@common/host/NativeAction';
import { isIOS, isWeb } from '@common/style/device';
import { useSyncExternalStore } from 'react';
import { DownloadHelper } from './DownloadHelper';

/** The phone does not say how far its downloads are, it must be asked: once a second, by one timer for all views. */
const views = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;
let change: EventHandle | undefined;

const look = () => views.forEach((view) => view());

function watch(view: () => void) {
  if (isWeb()) return () => {};
  views.add(view);
  timer ??= setInterval(look, 1000);
  // iOS at least says when one begins, but nothing of those that were under way before the page opened.
  if (isIOS()) change ??= EventListenerHelper.addNativeEventListener('downLoadManagerPropertyChange', look);
  return () => {
    views.delete(view);
    if (views.size) return;
    clearInterval(timer);
    change?.remove();
    timer = change = undefined;
  };
}

/** How much of a lesson is on the phone, in per cent: 100 once it is all there, nothing if nobody asked for it. */
export const useDownloadProgress = (videoId: number | string, room: DOWNLOAD_ROOM_TYPE) =>
  useSyncExternalStore(watch, () => {
    if (DownloadHelper.isDownloadedItem(videoId, room)) return 100;
    return DownloadHelper.isDownloadingItem(videoId, room)
      ? DownloadHelper.downloadingProgress(videoId, room)
      : undefined;
  });

export const useIsFileDownloaded = (address: string) =>
  useSyncExternalStore(watch, () => NativeAction.isValidateCompleteItemWithFileUrl(address));
