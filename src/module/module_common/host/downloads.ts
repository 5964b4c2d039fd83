/*
 * Passes download orders and questions about downloads on to the app's host. Orders of the user go
 * through callAppForUser, so where the host lacks the method a toast says so; questions and the
 * token go through callApp and then just yield undefined. Records are converted by hostRecord on
 * the way, and yes-or-no answers are read by isYes, so a missing answer counts as no.
 */
import { isIOS } from '@common/style/device';
import { callApp, callAppForUser, hostRecord, isYes } from './callHost';
import type { DOWNLOAD_FILE_TYPE, DOWNLOAD_ROOM_TYPE, DOWNLOAD_USER_INFO } from './constants';
import type { PlayRecord } from './rooms';

export type DownloadInfo = { [Key in DOWNLOAD_USER_INFO]?: string | number };

interface DownloadFile {
  fileName: string;
  fileUrl: string;
  className?: string;
  course_id?: string;
  wareType?: string;
  fileType?: DOWNLOAD_FILE_TYPE;
  secFileName?: string;
}

/**
 * Each record is converted by itself: on Android the host gets two JSON texts, on iOS two objects.
 */
export const downloadQVNVideoOrPlayBackMedia = (info: DownloadInfo, play: PlayRecord) =>
  callAppForUser('downloadVideoInfo', hostRecord(info), hostRecord(play));

export const downloadQVNFile = (file: DownloadFile) => callAppForUser('downloadFileInfo', hostRecord(file));

/** The iOS host asks for the next download with this room token. */
export function configDownloadRequestToken(token: string) {
  if (isIOS()) callApp('configDownloadRequestToken', token);
}

/** Android's host takes an id as text only. */
const askOfVideo = <Answer>(question: string, videoId: string | number, room: DOWNLOAD_ROOM_TYPE) =>
  callApp<Answer>(question, String(videoId), room);

/** A host that cannot tell has no such download. */
function isKnownVideo(question: string, videoId: string | number, room: DOWNLOAD_ROOM_TYPE) {
  // Without a host the answer is undefined, which isYes already takes for no; the catch is for a
  // host method that throws.
  try {
    return isYes(askOfVideo(question, videoId, room));
  } catch {
    return false;
  }
}

export const isValidateCompleteItemWithVideoId = (videoId: string | number, room: DOWNLOAD_ROOM_TYPE) =>
  isKnownVideo('isValidateCompleteItemWithVideoId', videoId, room);
export const isValidateDownloadingItemWithVideoId = (videoId: string | number, room: DOWNLOAD_ROOM_TYPE) =>
  isKnownVideo('isValidateDownloadingItemWithVideoId', videoId, room);

/**
 * An error of the host reaches the caller here, and without a host the result is undefined, not 0.
 */
export const getValidateDownloadingProgressWithVideoId = (videoId: string | number, room: DOWNLOAD_ROOM_TYPE) =>
  askOfVideo<string | number>('getValidateDownloadingProgressWithVideoId', videoId, room);
export const getValidateDownloadingItemWithVideoId = (videoId: string | number, room: DOWNLOAD_ROOM_TYPE) =>
  askOfVideo<unknown>('getValidateDownloadingItemWithVideoId', videoId, room);

/**
 * Asked by address instead of video id and room, and without a catch: an error thrown by the host
 * passes through.
 */
export const isValidateCompleteItemWithFileUrl = (address: string) =>
  isYes(callApp('isValidateCompleteItemWithFileUrl', address));
/** The host spells its method so. */
export const isValidateDowningItemWithFileUrl = (address: string) =>
  isYes(callApp('isValidateDownloaingItemWithFileUrl', address));
