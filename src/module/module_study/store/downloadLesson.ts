/*
 * Hands a lesson's recording to DownloadHelper together with the details filed beside it, unless
 * that recording is already on the phone. Course details come from the store, the rest from the
 * lesson.
 */
import { isPublic } from '@common/enum/CourseType';
import { RoomTypeEnum } from '@common/enum/PlayEnums';
import { DOWNLOAD_FILE_TYPE, DOWNLOAD_ROOM_TYPE, DOWNLOAD_USER_INFO as Info } from '@common/host/constants';
import { DownloadHelper } from '@common/view/download/DownloadHelper';
import type { StudyPeriodBean } from '../bean/StudyDetailBean';
import type { StudyDetailStore } from './StudyDetailStore';

/** Puts a lesson on the phone; of one with two teachers, the recording of one room. */
export function downloadLesson(store: StudyDetailStore, lesson: StudyPeriodBean, room: DOWNLOAD_ROOM_TYPE) {
  // Looks for video and room together, so having one room's recording does not block the other's.
  if (DownloadHelper.isDownloadedItem(lesson.video_id, room)) return showToast('已下载完成');
  const { course_id, course_type, title, valid_end_timestamp } = store.courseInfo ?? {};
  // The lesson's id goes into just one of two places: lesson 7 gives ['', 7] if public, else [7,
  // ''].
  const [chapter, period] = isPublic(lesson.realType()) ? ['', lesson.id] : [lesson.id, ''];
  const isSmall = room === DOWNLOAD_ROOM_TYPE.SMALL_ROOM_DOWNLOAD;
  // Normal and big rooms share one room type here; the record keeps the exact one.
  return DownloadHelper.downloadNormalVideoOrPlayBackMedia(
    chapter,
    period,
    isSmall ? RoomTypeEnum.SMALLROOM : RoomTypeEnum.OTHER,
    {
      [Info.QVN_DOWNLOAD_VIDEO_ID]: lesson.video_id,
      [Info.QVN_COURSE_CLASSIFY_TITLE]: lesson.classify_name,
      [Info.QVN_COURSE_PERIOD_TITLE]: lesson.periods_title,
      [Info.QVN_CHAPTER_ID]: lesson.id,
      [Info.QVN_COURSE_CHAPTER_TITLE]: lesson.title,
      [Info.QVN_COURSE_TITLE]: (store.isChapterOutline && store.title) || title,
      [Info.QVN_COURSE_ID]: course_id,
      [Info.QVN_COURSE_TYPE]: course_type,
      [Info.QVN_COURSE_VALIABLE_TIME]: valid_end_timestamp,
      [Info.QVN_ROOM_TYPE]: room,
      [Info.QVN_FILE_CLASSIFY]: DOWNLOAD_FILE_TYPE.QVN_COURSEPLAYBACK_FILE,
    },
  );
}
