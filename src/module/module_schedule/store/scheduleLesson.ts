/*
 * Enters the room of an arranged lesson, plays its recording, and downloads its handout or replay.
 * Playing and downloading on phones both take their numbers from `roomNumbers`, so a replay is
 * fetched under the same chapter, period and arrangement as it is played. `play` does not check
 * the lesson itself; callers ask `canPlay` first.
 */
import { TeachingType } from '@common/enum/CourseStatus';
import { isPublic } from '@common/enum/CourseType';
import { RoomTypeEnum } from '@common/enum/PlayEnums';
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { schoolTime } from '@common/helper/value/date';
import { DOWNLOAD_FILE_TYPE, DOWNLOAD_ROOM_TYPE, DOWNLOAD_USER_INFO as Info } from '@common/host/constants';
import { isWeb } from '@common/style/device';
import { DownloadHelper } from '@common/view/download/DownloadHelper';
import { arrangedRoom } from '@common/view/player/PlayerHelper';
import { PlayLauncher } from '@common/view/player/PlayLauncher';
import { type ScheduleList, TimesStatus } from '../bean/ScheduleList';

const { QVN_COURSE_PACKAGE_FILE } = DOWNLOAD_FILE_TYPE;
const { NORMAL_ROOM_DOWNLOAD } = DOWNLOAD_ROOM_TYPE;

export const canPlay = ({ times_status, class_type }: ScheduleList) =>
  times_status !== TimesStatus.CANCEL && class_type !== TeachingType.FACE;

/** The numbers by which phones ask for the lesson's room: chapter, period and arrangement. */
function roomNumbers({ id, student_times_id, class_type, course_type }: ScheduleList): [string, string, number] {
  // With `id` 9 and `student_times_id` 70, a lesson that has a `class_type` gives ['70', '9', 9].
  // Without one, a public course gives ['', '9', 70] and any other ['9', '', 70]; the empty string
  // marks the number that does not apply.
  if (class_type) return [String(student_times_id), String(id), id];
  return isPublic(course_type) ? ['', String(id), student_times_id] : [String(id), '', student_times_id];
}

/** Enters the lesson's room, or plays its recording. */
export function play(lesson: ScheduleList) {
  const type = arrangedRoom(lesson.type);
  const [chapter, period, arrange_id] = roomNumbers(lesson);
  if (!isWeb()) return PlayLauncher.playNormalVideoORLive(chapter, period, type, arrange_id);
  // The web finds the room by `query`, where a missing or zero `arrange_id` gives way to the
  // lesson's `id`. In `appRoom` an empty chapter or period becomes 0, since Number('') is 0.
  return PlayLauncher.webPlay({
    course_id: 0,
    course_type: ShopTypeEnum.PERIODS_PACKAGE,
    query: { type, arrange_id: lesson.arrange_id || lesson.id },
    appRoom: { chapter_id: Number(chapter), period_id: Number(period), arrange_id },
  });
}

/**
 * The day stands only before the start, as in "2030/05/01 09:00-10:30"; `between` changes just the
 * separator.
 */
export const timeOf = ({ start_time, end_time }: ScheduleList, between = '-') =>
  `${schoolTime(start_time, 'yyyy/MM/dd hh:mm')}${between}${schoolTime(end_time, 'hh:mm')}`;

/** What the phone's list of downloads calls the lesson. */
const nameOf = (lesson: ScheduleList) =>
  [timeOf(lesson), lesson.classify_name, lesson.grade_name, lesson.subject_name].filter(Boolean).join('-');

export function downloadHandout(lesson: ScheduleList) {
  const { notes_url, notes_name, classify_name, id } = lesson;
  DownloadHelper.downloadFile(notes_url, notes_name, classify_name, id, '', QVN_COURSE_PACKAGE_FILE, nameOf(lesson));
}

export function downloadReplay(lesson: ScheduleList) {
  const { room_video_id, subject_name } = lesson;
  // Looks up the same `room_video_id` that is stored below as the video's id. If the two differed,
  // a finished download would not be recognised and would start again.
  if (DownloadHelper.isDownloadedItem(room_video_id, NORMAL_ROOM_DOWNLOAD)) return showToast('已下载完成');
  const [chapter, period, arrangement] = roomNumbers(lesson);
  const info = {
    [Info.QVN_DOWNLOAD_VIDEO_ID]: room_video_id,
    [Info.QVN_COURSE_CLASSIFY_TITLE]: subject_name,
    [Info.QVN_COURSE_PERIOD_TITLE]: subject_name,
    [Info.QVN_COURSE_CHAPTER_TITLE]: subject_name,
    [Info.QVN_COURSE_TITLE]: subject_name,
    [Info.QVN_COURSE_ID]: lesson.id,
    [Info.QVN_ROOM_TYPE]: NORMAL_ROOM_DOWNLOAD,
    [Info.QVN_COURSEPACKAGE_FILE_NAME]: nameOf(lesson),
    [Info.QVN_FILE_CLASSIFY]: QVN_COURSE_PACKAGE_FILE,
  };
  return DownloadHelper.downloadNormalVideoOrPlayBackMedia(chapter, period, RoomTypeEnum.OTOANDOTC, info, arrangement);
}
