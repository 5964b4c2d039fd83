/*
 * Asks the school for the room of a tapped lesson and opens it in the host's players on phones, or
 * as a page or link in a browser. The entry points drop a quick second tap before they send
 * anything. Their requests pass through whenAnswered, which opens an answer only while it is still
 * wanted and sends failures to the user or to the calling page. A counter shared by all launches
 * decides which tap is the latest.
 */
import { CommonApi } from '@common/api/CommonApi';
import type { StudentRoom } from '@common/bean/playBeans';
import { CourseTypeEnum } from '@common/enum/CourseType';
import { PlayTyepEnum, RoomTypeEnum } from '@common/enum/PlayEnums';
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { warn } from '@common/helper/failure/warn';
import { openLink } from '@common/helper/link/openLink';
import { notePage } from '@common/helper/page/notePage';
import { checkEmpty } from '@common/helper/value/checkEmpty';
import { hostingApp } from '@common/host/hostingApp';
import { NativeAction } from '@common/host/NativeAction';
import type { OnRoomClosed, PlayRecord } from '@common/host/rooms';
import { NoAnswer } from '@common/network/failures';
import { isFastDoubleClick } from './isFastDoubleClick';
import type { AppRoom, RoomQuery } from './Lesson';
import { firstOf, playRecord } from './playRecord';
import { stoppedAt } from './unsentStudy';

/**
 * Takes a recorded lesson, and where to go on in seconds, in place of the full-screen player. Who plays it also hears of a
 * failure, in place of the user.
 */
export type OnVideoReady = (record: PlayRecord & { progressTime: number }) => void;

interface WebLesson {
  course_id: number;
  chapter_id?: number;
  period_id?: number;
  play_type?: number;
  course_type: number;
  live_status?: number;
  query?: RoomQuery;
  appRoom?: AppRoom;
}

const VIDEO = 2;

let launches = 0;

/** Opens what the school answers, unless the user has left the page or tapped another lesson by then. */
async function whenAnswered<Answer>(
  request: Promise<Answer>,
  open: (answer: Answer) => void | Promise<void>,
  tell: (failure: unknown) => void = showFailure,
) {
  const isHere = notePage();
  launches += 1;
  // Keeps this launch's own number. After two taps the counter is 2, so the answer to launch 1
  // finds 1 !== 2 and opens nothing.
  const launch = launches;
  const isAwaited = () => isHere() && launch === launches;
  try {
    const answer = await request;
    // Awaited inside the try, so that an error thrown while opening, such as NoAnswer, is told
    // like a failed request.
    if (isAwaited()) await open(answer);
  } catch (failure) {
    warn('the lesson was not opened')(failure);
    // A failure that nobody waits for any more is logged but not shown.
    if (isAwaited()) tell(failure);
  }
}

/**
 * Thrown inside the catch of whenAnswered, this rejects the launcher's promise, and so the failure
 * reaches the page that gave onVideoReady.
 */
const tellPage = (failure: unknown) => {
  throw failure;
};

const reportPlayback: OnRoomClosed = (_answer, watched) => {
  // A playback closed without a watch time has nothing to report.
  if (checkEmpty(watched)) return;
  const { course_basis_id, course_periods_id, total_time, last_time, current_time } = watched;
  CommonApi.getAppCoursePlayBack(course_basis_id, course_periods_id, total_time, last_time, current_time).then(
    (answer) => console.log('the playback was reported:', answer),
    warn('the playback was not reported'),
  );
};

const isAppOffered = () => globalStore.configStore.configs.other_setting?.app_download_on === 1;

/** Small classes under way and lessons by appointment are better attended in the app. */
const isForApp = (courseType: number, playType: number, room?: RoomTypeEnum) =>
  (courseType === CourseTypeEnum.SMALL_CLASS && playType === PlayTyepEnum.PLAYING) ||
  (courseType === ShopTypeEnum.PERIODS_PACKAGE && room === RoomTypeEnum.OTOANDOTC);

/** Asks the school for a lesson's room and opens it: on phones in the host's players, in a browser as a page. */
export class PlayLauncher {
  static playOTOLiveMedia(courseId: string) {
    if (isFastDoubleClick()) return;
    return whenAnswered(CommonApi.getLiveRoomCode(courseId), (room) => {
      if (checkEmpty(room)) throw new NoAnswer('the school named no room');
      // Anything but 'huifang' counts as live here, even no sub_type. The other launcher does the
      // opposite and treats a room as live only when it says 'zhibo'.
      const isLive = room.sub_type !== 'huifang';
      NativeAction.playOTOLiveOrPlayBackMedia({ ...room }, isLive, (answer) => console.log('room closed:', answer));
    });
  }

  static playNormalVideoORLive(
    chapterId = '',
    periodsId = '',
    type = RoomTypeEnum.OTHER,
    arrangeId?: number | '',
    meetingId?: number,
    onVideoReady?: OnVideoReady,
  ) {
    if (isFastDoubleClick()) return;
    const request = CommonApi.getAppStudentRoomCode(chapterId, periodsId, type, arrangeId, meetingId);
    const open = (room: StudentRoom) => {
      const record = playRecord(room, chapterId, periodsId);
      const token = firstOf(room.token_info);
      if (token?.type === VIDEO) {
        if (!onVideoReady) return NativeAction.playFullScreenVideo(record);
        // This second wait is a launch of its own, so another lesson tapped while the stopping
        // point loads still takes precedence.
        return whenAnswered(stoppedAt(Number(chapterId)), (progressTime) => onVideoReady({ ...record, progressTime }));
      }
      const isLive = token?.sub_type === 'zhibo';
      const isSelling = (room.enable_live_sell ?? 0) !== 0;
      // Only playbacks report their watch time on closing.
      const onClosed = isLive ? undefined : reportPlayback;
      NativeAction.playQVNLiveOrPlayBackMedia(record, room.course_type, isLive, isSelling, onClosed);
    };
    // Without onVideoReady this passes undefined, and the default showFailure applies.
    return whenAnswered(request, open, onVideoReady && tellPage);
  }

  static webPlay({ course_type, query = {}, appRoom, ...lesson }: WebLesson) {
    if (isFastDoubleClick()) return;
    const { period_id = 0, play_type = 0, live_status = 0 } = lesson;
    // One-to-one lessons have their own request, and the tap was already checked above, so
    // webPlayOto doesn't check it again.
    if (course_type === ShopTypeEnum.OTO_CLASS) return PlayLauncher.webPlayOto(lesson.course_id, live_status);
    const isMeeting = query.type === RoomTypeEnum.CLASSMEETING;
    // A meeting is found by the meeting_id in the query, so course 7 and chapter 71 both become 0.
    const { course_id, chapter_id = 0 } = isMeeting ? { course_id: 0 } : lesson;
    // The answer itself isn't used: a success opens the page, and a refusal is told to the user
    // instead.
    return whenAnswered(CommonApi.getPcRoomCode(course_id, chapter_id, query, { showLoading: true }), () => {
      if (isAppOffered() && isForApp(course_type, play_type, query.type)) {
        hostingApp.open('playMiddle', appRoom ?? { chapter_id, period_id, arrange_id: query.arrange_id ?? '' });
      } else hostingApp.open('livePlay', { course_id, chapter_id, period_id, ...query });
    });
  }

  static async webPlayOto(course_id: number, liveStatus: number) {
    // A live lesson goes to the app page without any request. Otherwise the school is asked for a
    // web address to open.
    if (isAppOffered() && liveStatus === 1) hostingApp.open('playMiddle', { course_id });
    else await whenAnswered(CommonApi.getWebLiveRoomCode(course_id), ({ web_url }) => openLink(web_url));
  }
}
