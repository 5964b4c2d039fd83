/*
 * Opens a booked lesson's room or its handout, each by one way on the web and another in the app.
 */
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { DOWNLOAD_FILE_TYPE } from '@common/host/constants';
import { NativeAction } from '@common/host/NativeAction';
import { isWeb } from '@common/style/device';
import { DownloadHelper } from '@common/view/download/DownloadHelper';
import { PlayLauncher } from '@common/view/player/PlayLauncher';
import type { AppointmentRecordBean } from '../bean/AppointmentRecordBean';

/**
 * live_status reaches just the web player; the app's player gets nothing but the id, as a string.
 */
export function enterRoom({ id }: AppointmentRecordBean, live_status: number) {
  if (isWeb()) PlayLauncher.webPlay({ course_id: id, course_type: ShopTypeEnum.OTO_CLASS, live_status });
  else PlayLauncher.playOTOLiveMedia(String(id));
}

export function getHandout({ id, file_url, file_name, preview_url, nickname, course_time }: AppointmentRecordBean) {
  const lesson = `一对一约课（${nickname}${course_time}）`;
  // On the web file_url goes first, and preview_url is opened when it is empty.
  if (!isWeb()) {
    DownloadHelper.downloadFile(file_url, file_name, lesson, id, '', DOWNLOAD_FILE_TYPE.QVN_OTO_COURSEWARE_FILE);
  } else if (file_url) NativeAction.saveToCameraRoll(file_url);
  else NativeAction.gotoWeb(preview_url);
}
