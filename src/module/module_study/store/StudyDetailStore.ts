import { isStudyPlayBackEnd } from '@common/enum/CourseStatus';
import { isAudio, isDoubleTeacher, isFace, isImgTxt, isMultipleClass, isVideo } from '@common/enum/CourseType';
import { PlayTyepEnum, ResponseEventStatus } from '@common/enum/PlayEnums';
import { decide } from '@common/helper/decide';
import { laterOnPage } from '@common/helper/laterOnPage';
import { mapRecord, mapRecords } from '@common/helper/mapRecord';
import { notePage } from '@common/helper/notePage';
import { warn } from '@common/helper/warn';
import { NativeAction } from '@common/host/NativeAction';
import type { RouteParams } from '@common/navigation/routes';
import { isWeb } from '@common/style/device';
import type { RoomSize } from '@common/view/player/Lesson';
import { PlayerHelper } from '@common/view/player/PlayerHelper';
import type { OnVideoReady } from '@common/view/player/PlayLauncher';
import type { VideoCommands } from '@common/view/player/VideoCommands';
import { action, observable, observableRef } from 'mobx';
import { StudyApi } from '../api/StudyApi';
import { StudyCourseInfoBean } from '../bean/StudyCourseInfoBean';
import { StudyDetailBean, StudyPeriodBean } from '../bean/StudyDetailBean';
import { playGate } from './playGate';
import { getNextPlayItem, StudyChapter } from './StudyChapter';

/** About as many as a phone shows at once. */
const LINES_IN_SIGHT = 8;

const isMedia = (type: number) => isAudio(type) || isVideo(type);

const recordedResponseEvent = () => globalStore.configStore.configs.course_setting?.recorded_response_event;

type VideoRecord = Parameters<OnVideoReady>[0];

/** A course that is being studied: its lessons, and which of them plays. */
export class StudyDetailStore {
  readonly courseId: number;
  readonly title: string;
  readonly isClassCourse: boolean;
  readonly classId: number;
  @observableRef accessor courseInfo: StudyCourseInfoBean | undefined;
  @observableRef accessor studyListData: StudyChapter[] = [];
  @observableRef accessor examList: object[] = [];
  @observableRef accessor courseQrcodeInfo: { code_title?: string; code_img?: string } = {};
  /** The lesson that was pressed last, which the list marks. */
  @observable accessor selectedId = 0;
  /** A course of several kinds shows the player while one of its recordings is on. */
  @observable accessor showPlay = false;
  /** The recording that the player shows; another one each time it is to be loaded. */
  @observableRef accessor film: (VideoRecord & { title: string }) | undefined;
  @observable accessor isFullScreen = false;
  /** Counts how often the user has come to this page. */
  visit = 0;
  player: VideoCommands | null = null;
  /** The lesson that plays, or would go on: other than the marked one where that has nothing to play. */
  lastStudyChapterId = 0;
  private attempts = 0;

  constructor({ course_id = 0, title = '', isClassCourse = false, class_id = 0 }: Partial<RouteParams['studyDetail']>) {
    this.courseId = course_id;
    this.title = title;
    this.isClassCourse = isClassCourse;
    this.classId = class_id;
    if (!isWeb()) NativeAction.configApprecordedResponseEvent(String(recordedResponseEvent() ?? 1));
  }

  /** What stands around the lessons may be missing. */
  async requestStudyDetailDatas() {
    const [detail, qrcode, exams] = await Promise.all([
      this.isClassCourse ? this.loadClassCourse() : StudyApi.getMyStudyDetail(this.courseId),
      StudyApi.getStudyCourseQrcode(this.courseId).catch(warn('the QR code is missing')),
      this.isClassCourse ? [] : StudyApi.getExaminationListInfo<object>(this.courseId).catch(warn('no exams')),
    ]);
    return this.setData(mapRecord(StudyDetailBean, detail), qrcode ?? {}, exams ?? []);
  }

  private async loadClassCourse() {
    const courses = await StudyApi.getMyClassCourse<{ course_basis_id: number; course_title: string }>(this.classId);
    const own = courses?.find(({ course_basis_id }) => Number(course_basis_id) === this.courseId);
    return own && { ...own, course: { ...own, course_id: own.course_basis_id, title: own.course_title } };
  }

  @action private setData(detail: StudyDetailBean, qrcode: StudyDetailStore['courseQrcodeInfo'], exams: object[]) {
    this.courseInfo = checkEmpty(detail.course) ? undefined : mapRecord(StudyCourseInfoBean, detail.course);
    this.courseQrcodeInfo = qrcode;
    this.examList = Array.isArray(exams) ? exams : [];
    this.lastStudyChapterId = detail.lastStudyChapterId;
    this.selectedId = detail.lastStudyChapterId;
    const chapters = detail.chapter.map(({ title, child }) => ({ title, child: mapRecords(StudyPeriodBean, child) }));
    this.studyListData = detail.periods.length
      ? [new StudyChapter('', mapRecords(StudyPeriodBean, detail.periods), true)]
      : chapters.map(({ title, child }, index) => {
          const isLast = index === chapters.length - 1;
          return new StudyChapter(title, child, isLast || child.some(({ id }) => id === this.selectedId));
        });
    return { sections: this.studyListData, certificates: detail.cert };
  }

  get isChapterOutline() {
    return this.studyListData.some(({ title }) => title !== '');
  }

  /** The line that stands at the top when the page opens: in a long list the one above the last studied lesson. */
  firstLine() {
    const lines = this.studyListData.flatMap(({ data }) => [0, ...data.map(({ id }) => id)]);
    const line = lines.indexOf(this.lastStudyChapterId || -1);
    return line > LINES_IN_SIGHT ? line - 1 : 0;
  }

  showPlayView() {
    if (isWeb() || !this.courseInfo) return false;
    const { course_type, section_num } = this.courseInfo;
    return this.showPlay || (!this.courseInfo.isExpired() && section_num > 0 && isMedia(course_type));
  }

  showProgressView() {
    const type = this.courseInfo?.course_type;
    return type !== undefined && !isFace(type) && !isImgTxt(type);
  }

  setCourseInfo(change: Partial<StudyCourseInfoBean>) {
    this.courseInfo = Object.assign(new StudyCourseInfoBean(), this.courseInfo, change);
  }

  setFullScreen(isFullScreen: boolean) {
    this.isFullScreen = isFullScreen;
  }

  handleChapterSelectedDatas(lesson: StudyPeriodBean) {
    this.selectedId = lesson.id;
  }

  /** A press on a lesson, or on the button of one of its rooms. */
  async press(lesson: StudyPeriodBean, room: RoomSize = '') {
    this.handleChapterSelectedDatas(lesson);
    if (room && !isStudyPlayBackEnd(room === 'small' ? lesson.min_play_type : lesson.play_type)) return;
    this.player?.pausePlay();
    return this.onNativePlay(lesson, room);
  }

  /** The user is back from another page, on which the same lesson may have gone on. */
  async comeBack() {
    this.visit += 1;
    if (isMultipleClass(this.courseInfo?.course_type ?? 0)) this.player?.continuePlay();
    else return this.playLast();
  }

  /** Goes on with the lesson that was played last. */
  async playLast() {
    if (isWeb() || !isMedia(this.courseInfo?.course_type ?? 0)) return;
    const last = this.studyListData.flatMap(({ child }) => child).find(({ id }) => id === this.lastStudyChapterId);
    return last && this.onNativePlay(last);
  }

  /** The end of a recording: goes on to the next one where the school wants it so. */
  async playNext() {
    const next = getNextPlayItem(this.studyListData, this.lastStudyChapterId);
    if (!next || !this.isPlayLoopEvent(next.periods_type)) return;
    this.handleChapterSelectedDatas(next);
    return this.onNativePlay(next);
  }

  isPlayLoopEvent(type: number) {
    return isMedia(type) && Number(recordedResponseEvent()) === ResponseEventStatus.CONTINUE;
  }

  /**
   * Plays a lesson, or says why not: a recording here, everything else on a page or in a room of its own. The answer
   * tells what the page has to show instead.
   */
  async onNativePlay(lesson: StudyPeriodBean, chosen: RoomSize = ''): Promise<'home' | 'offShelf' | undefined> {
    const course = this.courseInfo;
    if (!course) return;
    const course_type = lesson.realType();
    // Until it is over, a lesson with two teachers takes place in the small room.
    const room = isDoubleTeacher(course_type) && lesson.play_type <= PlayTyepEnum.PLAYING ? 'small' : chosen;
    const refusal = decide(playGate, { lesson, course, room });
    if (refusal?.text) showToast(refusal.text);
    if (refusal?.next === 'home') laterOnPage(1000, () => globalRouter.replace('home'));
    if (refusal) return refusal.next;
    this.attempts += 1;
    const attempt = this.attempts;
    const isHere = notePage();
    const { limit } = (await StudyApi.playLimit(course.course_id)) ?? {};
    if (attempt !== this.attempts || !isHere()) return;
    if (limit) return void showToast('您已被限制访问，请联系管理员');
    if (isMultipleClass(lesson.course_type)) this.setShowPlay(isMedia(course_type));
    const { film } = this;
    await PlayerHelper.play({ ...lesson, course_type }, { ...course, course_type }, room, (record) =>
      this.setFilm(lesson, record),
    );
    // Nothing new came, as after a second tap: the lesson that was on goes on.
    const isOn = film !== undefined && film === this.film && lesson.id === this.lastStudyChapterId;
    if (isOn && isHere()) this.player?.continuePlay();
  }

  @action private setShowPlay(showPlay: boolean) {
    this.showPlay = showPlay;
    // Else the next player would begin with it.
    if (!showPlay) this.film = undefined;
  }

  @action private setFilm(lesson: StudyPeriodBean, record: VideoRecord) {
    this.lastStudyChapterId = lesson.id;
    this.film = { ...record, title: lesson.periods_title };
  }

  /** Lets the school add up what was studied. */
  handleStatisticsStudyProgress() {
    StudyApi.getMyStudyTabs().catch(warn('the school did not add up the progress'));
  }
}
