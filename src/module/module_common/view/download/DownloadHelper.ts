/*
 * Passes downloads to the phone's native side and asks it about their state. For a lesson, the
 * room and token are fetched first and then merged into one record for the phone. For a file, the
 * address decides: media opens in the web page, anything else goes to the phone. The state methods
 * take a video id with a kind of room and keep nothing themselves.
 */
import { CommonApi } from '@common/api/CommonApi';
import type { RoomInfo } from '@common/bean/playBeans';
import type { RoomTypeEnum } from '@common/enum/PlayEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { warn } from '@common/helper/failure/warn';
import type { DOWNLOAD_FILE_TYPE, DOWNLOAD_ROOM_TYPE } from '@common/host/constants';
import type { DownloadInfo } from '@common/host/downloads';
import { NativeAction } from '@common/host/NativeAction';
import { showToast } from '@common/ui/modal/dialogs';
import { firstOf } from '@common/view/player/playRecord';

type Id = number | string;

/** Films and sounds are watched in place of being downloaded. */
const MEDIA = /^(avi|wmv|mpg|mpeg|mov|rm|ram|swf|flv|mp4|mp3|wma|rmvb|mkv)$/i;
const MEDIA_WARE = '3';

/**
 * Leaves out missing and empty values but keeps a zero: 0 becomes "0".
 */
const textOf = (value?: Id) => (value === undefined || value === '' ? undefined : String(value));

/** Lessons and their files for use without a network. The phone keeps them; browsers have none. */
export class DownloadHelper {
  /** `info`: what the phone's list of downloads says of the lesson. */
  static async downloadNormalVideoOrPlayBackMedia(
    chapterId: Id,
    periodsId: Id,
    type: RoomTypeEnum,
    info: DownloadInfo,
    arrangeId?: number,
  ) {
    try {
      const room = await CommonApi.getAppStudentRoomCode(chapterId, periodsId, type, arrangeId);
      const token = firstOf(room.token_info);
      const place: Partial<RoomInfo> = firstOf(room.room_info);
      // Throws if the reply has no user. That happens before the first native call, so the phone
      // never gets a half-filled lesson.
      const { user_name, user_number } = room.user_info;
      const { enable_live_sell, course_id, course_type } = room;
      // The phone gets the token before the download that is requested with it.
      NativeAction.configDownloadRequestToken(token?.token);
      // Later entries win: the user's number replaces the one in the token, and the room's fields
      // replace all before them. Only the picked fields of the reply go along.
      NativeAction.downloadQVNVideoOrPlayBackMedia(info, {
        ...token,
        user_name,
        user_number,
        enable_live_sell,
        course_id,
        course_type,
        ...place,
      });
    } catch (failure) {
      // Failures end here, so the promise resolves either way and callers cannot tell from it
      // whether the download began.
      warn('the download did not start')(failure);
      showFailure(failure);
    }
  }

  static isDownloadedItem = NativeAction.isValidateCompleteItemWithVideoId;
  static isDownloadingItem = NativeAction.isValidateDownloadingItemWithVideoId;

  static hasDownloadItem(videoId: Id, room: DOWNLOAD_ROOM_TYPE) {
    return DownloadHelper.isDownloadedItem(videoId, room) || DownloadHelper.isDownloadingItem(videoId, room);
  }

  /** In per cent. */
  static downloadingProgress(videoId: Id, room: DOWNLOAD_ROOM_TYPE) {
    // Cuts off decimals instead of rounding: "35.6" gives 35.
    return Number.parseInt(String(NativeAction.getValidateDownloadingProgressWithVideoId(videoId, room)), 10);
  }

  static getDownloadStateText(videoId: Id, room: DOWNLOAD_ROOM_TYPE) {
    // Asked first, so a finished item reads as finished even if the phone still reports it as
    // loading.
    if (DownloadHelper.isDownloadedItem(videoId, room)) return '已下载';
    return DownloadHelper.isDownloadingItem(videoId, room) ? '下载中' : '下载';
  }

  static downloadFile(
    fileUrl: string,
    fileName: string,
    className: string,
    courseId: Id | undefined,
    wareType: Id | undefined,
    fileType: DOWNLOAD_FILE_TYPE,
    secFileName = '',
  ) {
    if (!fileUrl) return showToast('请上传课件');
    // Takes up to eight characters after the last dot, or nothing if more follow it.
    const [, ending] = /\.([^.]{1,8})$/.exec(fileUrl) ?? [];
    // In longer addresses the dot must be among the last five characters, so endings have four at
    // most: ".data" passes, ".database" does not. This also keeps a dot further ahead from passing
    // for the start of an ending.
    const hasEnding = fileUrl.length <= 7 || fileUrl.slice(-5).includes('.');
    // The ware kind opens endings that `MEDIA` does not know, but an address without an ending is
    // downloaded even then.
    if (ending && hasEnding && (MEDIA.test(ending) || wareType === MEDIA_WARE)) {
      return globalRouter.push('web', { uri: fileUrl, title: fileName });
    }
    const course_id = textOf(courseId);
    NativeAction.downloadQVNFile({
      fileName,
      fileUrl,
      className,
      course_id,
      wareType: textOf(wareType),
      fileType,
      secFileName,
    });
  }
}
