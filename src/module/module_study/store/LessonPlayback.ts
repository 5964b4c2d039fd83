import { isStudyPlayBackEnd } from '@common/enum/CourseStatus';
import { isAudio, isDoubleTeacher, isMultipleClass, isVideo } from '@common/enum/CourseType';
import { PlayTyepEnum, ResponseEventStatus } from '@common/enum/PlayEnums';
import { warn } from '@common/helper/failure/warn';
import { notePage } from '@common/helper/page/notePage';
import { decide } from '@common/helper/value/decide';
import { wait } from '@common/helper/value/wait';
import { DOWNLOAD_ROOM_TYPE, NATIVE_PATH } from '@common/host/constants';
import { NativeAction } from '@common/host/NativeAction';
import { NoAnswer } from '@common/network/failures';
import { isWeb } from '@common/style/device';
import { DownloadHelper } from '@common/view/download/DownloadHelper';
import { isFastDoubleClick } from '@common/view/player/isFastDoubleClick';
import type { RoomSize } from '@common/view/player/Lesson';
import { PlayerHelper } from '@common/view/player/PlayerHelper';
import type { OnVideoReady } from '@common/view/player/PlayLauncher';
import { knownStop } from '@common/view/player/unsentStudy';
import type { VideoCommands } from '@common/view/player/VideoCommands';
import { action, observable, observableRef } from 'mobx';
import { StudyApi } from '../api/StudyApi';
import type { StudyPeriodBean } from '../bean/StudyDetailBean';
import { playGate, type Refusal } from './playGate';
import { getNextPlayItem } from './StudyChapter';
import type { StudyDetailStore } from './StudyDetailStore';

type VideoRecord = Parameters<OnVideoReady>[0];

/** The recording of a room, as the phone files it. */
const DOWNLOADS: Record<RoomSize, DOWNLOAD_ROOM_TYPE> = {
  '': DOWNLOAD_ROOM_TYPE.NORMAL_ROOM_DOWNLOAD,
  small: DOWNLOAD_ROOM_TYPE.SMALL_ROOM_DOWNLOAD,
  big: DOWNLOAD_ROOM_TYPE.BIG_ROOM_DOWNLOAD,
};

const isMedia = (type: number) => isAudio(type) || isVideo(type);

const recordedResponseEvent = () => globalStore.configStore.configs.course_setting?.recorded_response_event;

/** Which lesson of a course plays, and what follows it. */
export class LessonPlayback {
  /** A course of several kinds shows the player while one of its recordings is on. */
  @observable accessor showPlay = false;
  /** The recording that the player shows; another one each time it is to be loaded. */
  @observableRef accessor film: (VideoRecord & { lesson: StudyPeriodBean }) | undefined;
  @observable accessor isFullScreen = false;
  /** Counts how often the user has come to this page. */
  visit = 0;
  /** Whether the page has begun by itself: what loads again must not do so once more. */
  hasBegun = false;
  player: VideoCommands | null = null;
  /** The lesson that plays, or would go on: other than the marked one where that has nothing to play. */
  lastStudyChapterId = 0;
  private attempts = 0;
  /** The recording that the school was last asked for; 0 once another one is to follow. */
  private coming = 0;

  constructor(private page: StudyDetailStore) {
    if (!isWeb()) NativeAction.configApprecordedResponseEvent(String(recordedResponseEvent() ?? 1));
  }

  showPlayView() {
    const { courseInfo: course } = this.page;
    if (isWeb() || !course) return false;
    return this.showPlay || (!course.isExpired() && course.section_num > 0 && isMedia(course.course_type));
  }

  setFullScreen(isFullScreen: boolean) {
    this.isFullScreen = isFullScreen;
  }

  /** A press on a lesson, or on the button of one of its rooms. */
  async press(lesson: StudyPeriodBean, room: RoomSize = '') {
    this.page.handleChapterSelectedDatas(lesson);
    if (room && !isStudyPlayBackEnd(room === 'small' ? lesson.min_play_type : lesson.play_type)) return;
    this.player?.pausePlay();
    return this.onNativePlay(lesson, room).catch(this.goOn);
  }

  /** The user is back from another page, on which the same lesson may have gone on. */
  async comeBack() {
    this.visit += 1;
    if (isMultipleClass(this.page.courseInfo?.course_type ?? 0)) this.player?.continuePlay();
    else return this.playLast();
  }

  /** Goes on with the lesson that was played last. */
  async playLast() {
    if (isWeb() || !isMedia(this.page.courseInfo?.course_type ?? 0)) return;
    this.hasBegun = true;
    const last = this.page.studyListData.flatMap(({ child }) => child).find(({ id }) => id === this.lastStudyChapterId);
    return last && this.onNativePlay(last).catch(this.goOn);
  }

  /** The end of a recording: goes on to the next one where the school wants it so. */
  async playNext() {
    const next = getNextPlayItem(this.page.studyListData, this.lastStudyChapterId);
    if (!next || !this.isPlayLoopEvent(next.periods_type)) return;
    this.page.handleChapterSelectedDatas(next);
    return this.onNativePlay(next);
  }

  isPlayLoopEvent(type: number) {
    return isMedia(type) && Number(recordedResponseEvent()) === ResponseEventStatus.CONTINUE;
  }

  /** Without an answer the lesson that was on goes on. */
  private readonly goOn = (failure: unknown): never => {
    if (failure instanceof NoAnswer && this.film) this.player?.continuePlay();
    throw failure;
  };

  /** Plays a recording here, everything else on a page or in a room of its own; or answers why not. */
  async onNativePlay(lesson: StudyPeriodBean, chosen: RoomSize = ''): Promise<Refusal | undefined> {
    const course = this.page.courseInfo;
    if (!course) return;
    const course_type = lesson.realType();
    // Until it is over, a lesson with two teachers takes place in the small room.
    const room = isDoubleTeacher(course_type) && lesson.play_type <= PlayTyepEnum.PLAYING ? 'small' : chosen;
    const refusal = decide(playGate, { lesson, course, room });
    if (refusal) return refusal;
    this.attempts += 1;
    const attempt = this.attempts;
    const isHere = notePage();
    const isAwaited = () => attempt === this.attempts && isHere();
    const { film } = this;
    try {
      const { limit } = (await StudyApi.playLimit(course.course_id)) ?? {};
      if (!isAwaited()) return;
      if (limit) return { text: '您已被限制访问，请联系管理员' };
      if (isMedia(course_type) && !isWeb()) {
        if (![this.film?.lesson.id, this.coming].includes(lesson.id)) {
          this.coming = 0;
          // So soon after the last start it would be dropped, and the next press too.
          while (isFastDoubleClick.left() > 0) await wait(isFastDoubleClick.left());
          if (!isAwaited()) return;
        }
        this.coming = lesson.id;
      }
      await PlayerHelper.play({ ...lesson, course_type }, { ...course, course_type }, room, (record) => {
        if (lesson.id === this.coming) this.setFilm(lesson, record);
      });
    } catch (failure) {
      if (!isAwaited()) return;
      this.coming = 0;
      const isOnPhone = DownloadHelper.isDownloadedItem(lesson.video_id, DOWNLOADS[room]);
      if (!(failure instanceof NoAnswer && isOnPhone)) throw failure;
      if (isMedia(course_type)) this.playFromPhone(lesson);
      // The room of a live lesson wants an answer. The phone's own list plays its recording without one.
      else NativeAction.toNativePage(NATIVE_PATH.DOWNLOAD_PATH, {});
    }
    // By now another lesson may have taken its place.
    if (isMultipleClass(lesson.course_type) && attempt === this.attempts) this.setShowPlay(isMedia(course_type));
    // Nothing new came, as after a second tap: the lesson that was on goes on.
    if (film?.lesson.id === lesson.id && film === this.film && isHere()) this.player?.continuePlay();
  }

  /** What else the school would have told is taken from the lesson before. */
  private playFromPhone(lesson: StudyPeriodBean) {
    const { nickname, id } = globalStore.accountStore.userInfo;
    const before: Partial<VideoRecord> = this.film ?? {};
    const { user_name = nickname, user_number = id, double_speed_play = 1 } = before;
    const { video_id } = lesson;
    this.setFilm(lesson, { video_id, user_name, user_number, double_speed_play, progressTime: knownStop(lesson.id) });
  }

  @action private setShowPlay(showPlay: boolean) {
    this.showPlay = showPlay;
    if (showPlay) return;
    // Else the next player would begin with it.
    this.film = undefined;
    this.coming = 0;
  }

  @action private setFilm(lesson: StudyPeriodBean, record: VideoRecord) {
    this.lastStudyChapterId = lesson.id;
    this.film = { ...record, lesson };
  }

  /** Lets the school add up what was studied. */
  handleStatisticsStudyProgress() {
    StudyApi.getMyStudyTabs().catch(warn('the school did not add up the progress'));
  }
}
