import { QVNVideoPlayStatusEnum as Status } from '@common/enum/PlayEnums';
import { type EventHandle, EventListenerHelper } from '@common/event/EventListenerHelper';
import { isAndroid } from '@common/style/device';
import { StudyProgressUploader } from './StudyProgressUploader';

/** What Android's players tell the whole app, the floating one too. */
export const AndroidVideoUtil = {
  KEY_LANDSCAPE_SCREEN: 'key_landscape_screen',
  KEY_PLAYER_STATUS_CHANGE: 'key_player_status_change',
  KEY_PLAYER_PROGRESS_CHANGE: 'key_player_progress_change',
  KEY_PLAYER_LOCK_SCREEN: 'key_player_lock_screen',
  KEY_PLAYER_CLOSE_WINDOW: 'key_player_close_window',
} as const;

/** What the host tells the main page; the first two come from the floating player of iOS. */
export const UploadRecordConsts = {
  FLOAT_PLAY_STATUS: 'floatVideoPlayStatus',
  FLOAT_PLAY_PROGRESS: 'floatVideoPlayProgress',
  PUSH_MESSAGE_ROUTER: 'pushMessageRouter',
} as const;

export interface PlayStatus {
  playStatus: Status;
}

/** Both in seconds. */
export interface PlayProgress {
  currentTime: number;
  duration: number;
}

const ANDROID_STATUS: Record<number, Status> = {
  [-1]: Status.QVNVideoPlayStatusFailed,
  0: Status.QVNVideoPlayStatusUnload,
  1: Status.QVNVideoPlayStatusLoading,
  // Or stalled: Android does not tell.
  2: Status.QVNVideoPlayStatusReady,
  3: Status.QVNVideoPlayStatusPlaying,
  4: Status.QVNVideoPlayStatusPaused,
  5: Status.QVNVideoPlayStatusStopped,
  6: Status.QVNVideoPlayStatusReachEnd,
};

export const readPlayStatus = ({ playStatus }: { playStatus: number }): PlayStatus => ({
  playStatus: isAndroid() ? ANDROID_STATUS[playStatus] : playStatus,
});

/** A lesson that goes on in a small window counts as study time too, whatever page is open. */
export function followFloatingPlayer(): EventHandle[] {
  const [status, progress] = isAndroid()
    ? [AndroidVideoUtil.KEY_PLAYER_STATUS_CHANGE, AndroidVideoUtil.KEY_PLAYER_PROGRESS_CHANGE]
    : [UploadRecordConsts.FLOAT_PLAY_STATUS, UploadRecordConsts.FLOAT_PLAY_PROGRESS];
  return [
    EventListenerHelper.addNativeEventListener<{ playStatus: number }>(status, (report) =>
      StudyProgressUploader.onVideoPlayStatusChange(readPlayStatus(report).playStatus),
    ),
    EventListenerHelper.addNativeEventListener<PlayProgress>(progress, ({ currentTime, duration }) =>
      StudyProgressUploader.onVideoProgressChange(
        StudyProgressUploader.getCurrentItem().chapter_id,
        currentTime,
        duration,
      ),
    ),
  ];
}
