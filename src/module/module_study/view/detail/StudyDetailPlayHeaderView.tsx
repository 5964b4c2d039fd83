/*
 * Hosts the video player of the study page and feeds it the film held by the LessonPlayback. A new
 * film starts a timer that sets the player up, from the phone if it was downloaded and else
 * online. Turning the phone switches the layout and the player together, unless the screen is
 * locked. Status and progress from the player go to StudyProgressUploader, and the end of a film
 * also to onPlayEnd.
 */
import { QVNVideoPlayStatusEnum } from '@common/enum/PlayEnums';
import { MY_STUDY_COURSE_PLAY_SCALE } from '@common/enum/StudyConstants';
import { useEffectEvent } from '@common/helper/page/useEffectEvent';
import { DOWNLOAD_ROOM_TYPE } from '@common/host/constants';
import { type Orientation, OrientationHelper } from '@common/host/OrientationHelper';
import { StyleSheet } from '@common/ui';
import { DownloadHelper } from '@common/view/download/DownloadHelper';
import { StudyProgressUploader } from '@common/view/player/StudyProgressUploader';
import { VideoView } from '@common/view/player/VideoView';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StatusBar, useWindowDimensions, View } from 'react-native';
import type { LessonPlayback } from '../../store/LessonPlayback';

interface StudyDetailPlayHeaderViewProps {
  playback: LessonPlayback;
  onPlayEnd(): void;
}

/**
 * Reads film and player when the timer fires and not when it was set, because the player may be
 * mounted in between. With either missing it does nothing.
 */
function setUp({ film, player }: LessonPlayback) {
  if (!film || !player) return;
  const [id, name, number] = [String(film.video_id), String(film.user_name ?? ''), String(film.user_number ?? '')];
  const speed = Number(film.double_speed_play);
  player.resetVideoPlayerView();
  // Only the download of the normal room is looked for here. A film on the phone needs no token,
  // while the online one is given its token, time and title.
  if (DownloadHelper.isDownloadedItem(id, DOWNLOAD_ROOM_TYPE.NORMAL_ROOM_DOWNLOAD)) {
    player.setupLocalVideoWithDownloadModel(id, DOWNLOAD_ROOM_TYPE.NORMAL_ROOM_DOWNLOAD, name, number, speed);
  } else {
    player.setupOnlineVideoWithId(
      id,
      String(film.token),
      name,
      number,
      film.progressTime,
      speed,
      film.lesson.periods_title,
    );
  }
  // The local setup is given no time, so this is what takes a downloaded film to where the student
  // left off.
  player.seekTo(film.progressTime);
}

/** Plays the recorded lessons of a course above their list, or over the whole screen of a phone on its side. */
export const StudyDetailPlayHeaderView = observer(({ playback, onPlayEnd }: StudyDetailPlayHeaderViewProps) => {
  const { width, height } = useWindowDimensions();
  // A ref and not state, since the lock is only read when the phone turns and changes nothing that
  // is drawn.
  const isLocked = useRef(false);
  // Serves as the key of VideoView, so changing it throws the old player away and mounts another.
  const [view, setView] = useState(playback.visit);
  const { film, visit, isFullScreen } = playback;

  // As an effect event it sees the latest visit and view without being a dependency, so a new
  // visit alone does not load the film again.
  const load = useEffectEvent(() => {
    // A player that another page has covered does not start again by itself: a new one takes its place.
    setView(visit);
    // The view read here is still that of the last render. With view 1 and visit 2 a new player is
    // on its way, and the 100 ms let it mount and set playback.player first; with both equal the
    // player is there already and the wait is 0.
    return setTimeout(() => setUp(playback), view === visit ? 0 : 100);
  });
  // Clearing the timer when the film changes or the page goes means that of two films chosen
  // quickly only the last is set up.
  useEffect(() => {
    const timer = film && load();
    return () => clearTimeout(timer);
  }, [film]);

  useEffect(() => {
    const turn = (orientation: Orientation) => {
      // A locked screen keeps its present layout however the phone is turned.
      if (isLocked.current) return;
      // Every orientation other than PORTRAIT counts as full screen.
      const isUpright = orientation === 'PORTRAIT';
      playback.setFullScreen(!isUpright);
      if (isUpright) playback.player?.setupHalfVerticalPlayScreen();
      else playback.player?.setupFullHorizonPlayScreen();
    };
    OrientationHelper.addOrientationListener(turn);
    // The listener must be removed by the same function that was added, which is why turn is a
    // constant inside the effect. The study progress is handled on leaving, or when another
    // playback is given.
    return () => {
      OrientationHelper.removeOrientationListener(turn);
      playback.handleStatisticsStudyProgress();
    };
  }, [playback]);

  return (
    <View
      style={[
        styles.player,
        isFullScreen ? [styles.full, { width, height }] : { height: width * MY_STUDY_COURSE_PLAY_SCALE },
      ]}
    >
      <StatusBar hidden={isFullScreen} />
      <VideoView
        key={view}
        ref={(player) => {
          // React passes null here when the view goes away, as it does on a change of key, so
          // whoever uses playback.player has to check it first.
          playback.player = player;
        }}
        style={globalStyles.flex}
        onVideoStatusCallback={({ playStatus }) => {
          // The uploader hears of the end before onPlayEnd runs, so it is told while the film that
          // ended is still the current one.
          StudyProgressUploader.onVideoPlayStatusChange(playStatus);
          if (playStatus === QVNVideoPlayStatusEnum.QVNVideoPlayStatusReachEnd) onPlayEnd();
        }}
        onVideoProgressCallback={({ currentTime, duration }) =>
          StudyProgressUploader.onVideoProgressChange(playback.film?.lesson.id ?? 0, currentTime, duration)
        }
        onLockScreenCallBack={({ locked }) => {
          isLocked.current = locked;
        }}
        onCloseWindowCallback={() => StudyProgressUploader.stopPollingUpload()}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  player: { width: '100%', backgroundColor: 'rgba(0,0,0,0.6)' },
  full: { position: 'absolute', top: 0, left: 0, zIndex: 100 },
});
