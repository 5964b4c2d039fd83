import { QVNVideoPlayStatusEnum as Status } from '@common/enum/PlayEnums';
import { onLogin } from '@common/ground/ground';
import { AppState } from 'react-native';
import { saveWatched, sendUnsent, type Watched } from './unsentStudy';

/** Seconds from one upload to the next. Who stops so near the end has finished the lesson. */
const INTERVAL = 60;
const NOTHING: Watched = { chapter_id: 0, current_time: 0, time: 0 };

/** The lesson that plays: its position and its length, in seconds. */
let currentItem = NOTHING;
/** When the present stretch of watching began; 0 while nobody watches. */
let studyStartTime = 0;
/** Who watches: somebody else may have logged in by the end. */
let watcher = 0;
/** Whether the player has told a position since then. */
let isMoving = false;
let loop: ReturnType<typeof setInterval> | undefined;

/** Tells the school how far and how long a lesson is watched: once a minute, and whenever watching ends. */
export class StudyProgressUploader {
  static start() {
    onLogin(() => sendUnsent());
    AppState.addEventListener('change', (state) => {
      if (state === 'active') sendUnsent();
      if (state === 'background') StudyProgressUploader.onHide();
    });
    sendUnsent();
  }

  /** Whoever closes or reloads the page hides it first. The lesson may also go on. */
  private static onHide() {
    const wasMoving = isMoving;
    StudyProgressUploader.recordLearnEndTime();
    isMoving = wasMoving;
  }

  static getCurrentItem() {
    return currentItem;
  }

  static init() {
    currentItem = NOTHING;
  }

  static onVideoProgressChange(chapterId: number | string, position: number, duration: number) {
    const chapter_id = Number(chapterId);
    if (!chapter_id) return;
    if (isMoving && studyStartTime && currentItem.chapter_id !== chapter_id) {
      StudyProgressUploader.recordLearnEndTime();
      StudyProgressUploader.recordLearnStartTime();
    }
    currentItem = { chapter_id, current_time: position, time: duration };
    isMoving = true;
  }

  static onVideoPlayStatusChange(status: Status) {
    switch (status) {
      case Status.QVNVideoPlayStatusReady:
        // Within a stretch it is Android's word for a stall.
        if (!studyStartTime) StudyProgressUploader.init();
        break;
      case Status.QVNVideoPlayStatusUnload:
        StudyProgressUploader.stopPollingUpload();
        StudyProgressUploader.init();
        break;
      case Status.QVNVideoPlayStatusPlaying:
        // Said again after each stall.
        if (studyStartTime) break;
        StudyProgressUploader.recordLearnStartTime();
        StudyProgressUploader.startPollingUpload();
        break;
      case Status.QVNVideoPlayStatusPaused:
      case Status.QVNVideoPlayStatusStopped:
      case Status.QVNVideoPlayStatusReachEnd:
        StudyProgressUploader.stopPollingUpload();
    }
  }

  static startPollingUpload() {
    clearInterval(loop);
    loop = setInterval(StudyProgressUploader.recordLearnEndTime, INTERVAL * 1000);
  }

  /** Nobody watches any more: the last stretch is uploaded too. */
  static stopPollingUpload() {
    clearInterval(loop);
    StudyProgressUploader.recordLearnEndTime();
    studyStartTime = 0;
  }

  static recordLearnStartTime() {
    studyStartTime = performance.now();
    watcher = globalStore.accountStore.user_id;
    isMoving = false;
  }

  static recordLearnEndTime() {
    if (studyStartTime) StudyProgressUploader.uploadProgressToServer();
  }

  static uploadProgressToServer() {
    const { isLogin, user_id } = globalStore.accountStore;
    const { chapter_id, time } = currentItem;
    // A player that tells no position is taken to be a minute on.
    const current_time = currentItem.current_time + (isMoving ? 0 : INTERVAL);
    if (!isLogin || user_id !== watcher || !chapter_id || !time || time < current_time) return;

    const position = current_time >= time - INTERVAL ? time : current_time;
    const watched = (performance.now() - studyStartTime) / 1000;
    StudyProgressUploader.recordLearnStartTime();
    saveWatched({ chapter_id, time: position, current_time: watched });
  }
}
