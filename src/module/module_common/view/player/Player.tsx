/*
 * Fetches what a video needs, starts it, and reports its course to the study counter and to the
 * page. The container calls `load`; its result becomes `film`, and the effect on `film` gives the
 * video its commands through the ref. Status reports come back through `onStatus`. Failures part
 * in two: a refusal replaces the video with the school's words, while other failures are left to
 * the container and its error view.
 */
import { CommonApi } from '@common/api/CommonApi';
import type { VideoParams } from '@common/bean/playBeans';
import { HttpCodeEnum } from '@common/enum/CommonEnums';
import { QVNPlayTypeEnum, QVNVideoPlayStatusEnum as Status } from '@common/enum/PlayEnums';
import { itnFormat } from '@common/i18n/translations';
import { Declined, hasCode, wordsOf } from '@common/network/failures';
import { StyleSheet } from '@common/ui';
import { type LoadDataContainerRef, LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { LoadState } from '@common/view/state/LoadState';
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StudyProgressUploader } from './StudyProgressUploader';
import { stoppedAt } from './unsentStudy';
import type { VideoCommands } from './VideoCommands';
import { VideoNotice } from './VideoNotice';
import { VideoView } from './VideoView';

/**
 * `startAt` is in seconds; 0 means from the beginning.
 */
type Film = VideoParams & { startAt: number };

interface PlayerProps {
  /**
   * Id and token count only while `chapterId` is 0.
   */
  videoId?: number;
  token?: string;
  /** A lesson in place of id and token: it goes on where the student stopped, and counts as study time. */
  chapterId?: number;
  courseId?: number;
  styles?: StyleProp<ViewStyle>;
  /**
   * May be called several times in one viewing, as a player can report playing again after a
   * stall.
   */
  onPlay?(): void;
  onPause?(): void;
  onEnded?(): void;
}

/**
 * The last position is asked for before the video's parameters are awaited, so the two requests
 * overlap. Guests have no position and start at 0.
 */
async function loadLesson(chapterId: number, courseId: number) {
  const startAt = globalStore.accountStore.isLogin ? stoppedAt(chapterId) : 0;
  const film = await CommonApi.getVideoParams(chapterId, courseId);
  // Thrown as `Declined`, a missing token takes the same way as a refusal by the school:
  // `onLoadFail` shows it as a notice.
  if (!film.token) throw new Declined('没有播放权限');
  return { ...film, startAt: await startAt };
}

/** `errorText`: the school's own words, where it has refused. */
export const Unplayable = ({ errorText = '视频暂时无法播放', onPress }: { errorText?: string; onPress?(): void }) => (
  <VideoNotice text={errorText} button={itnFormat('reload')} onPress={onPress} />
);

/** One video on a page. Browsers play lessons only: no other video has an address there. */
export function Player({ videoId = 0, token = '', chapterId = 0, courseId = 0, styles: style, ...props }: PlayerProps) {
  const container = useRef<LoadDataContainerRef>(null);
  const video = useRef<VideoCommands>(null);
  const [film, setFilm] = useState<Film>();
  const [refusal, setRefusal] = useState('');
  // A ref, because a change must not render anything. It is cleared when playback fails, or the
  // reload after a failure would be thrown away in `onLoadSuccess`.
  const hasBegun = useRef(false);

  const load = async (): Promise<Film> =>
    chapterId ? loadLesson(chapterId, courseId) : { video_id: videoId, token, startAt: 0 };

  // Runs after rendering, when the ref can be filled. Each load yields a new object, so a reload
  // sets the player up again even for the same video.
  useEffect(() => {
    if (!film) return;
    const { nickname, id } = globalStore.accountStore.userInfo;
    video.current?.setupOnlineVideoWithId(film.video_id, film.token, nickname, id, film.startAt);
    // Must follow the setup. `VideoCommands` hands Android only id and token there, so of these
    // two calls it is the seek that carries the position.
    if (film.startAt) video.current?.seekTo(film.startAt);
  }, [film]);

  const onStatus = (status: Status) => {
    if (status === Status.QVNVideoPlayStatusPlaying) hasBegun.current = true;
    if (status === Status.QVNVideoPlayStatusFailed) hasBegun.current = false;
    // Progress needs no such check: the uploader drops chapter 0 itself. It hears of a pause or an
    // end before the page does, so the stretch is closed before `onPause` or `onEnded` can act.
    if (chapterId) StudyProgressUploader.onVideoPlayStatusChange(status);
    if (status === Status.QVNVideoPlayStatusPlaying) props.onPlay?.();
    if (status === Status.QVNVideoPlayStatusPaused) props.onPause?.();
    if (status === Status.QVNVideoPlayStatusReachEnd) props.onEnded?.();
    // This failure comes from the player after loading has succeeded, so the container must be
    // told of it.
    if (status === Status.QVNVideoPlayStatusFailed) container.current?.setLoadState(LoadState.Error);
  };

  return (
    <View style={[styles.box, style]}>
      <LoadDataContainerView
        loadsOnce
        ref={container}
        onFetch={load}
        onLoadSuccess={(loaded) => {
          // Loaded again, as after a login, it must not lead the student back.
          if (hasBegun.current) return;
          setRefusal('');
          setFilm(loaded);
        }}
        onLoadFail={(failure, setLoadState) => {
          if (!(failure instanceof Declined) && !hasCode(failure, HttpCodeEnum.ERROR_INTERCEPT)) return;
          setRefusal(wordsOf(failure) ?? '');
          // The notice is among the container's children, so loading has to count as finished for
          // it to show.
          setLoadState(LoadState.Finish);
        }}
        errorView={Unplayable}
      >
        {refusal ? (
          <VideoNotice text={refusal} />
        ) : (
          <VideoView
            ref={video}
            address={film?.video_url}
            playScreenType={QVNPlayTypeEnum.QVNPlayNoFullSimpleType}
            style={styles.video}
            onVideoStatusCallback={({ playStatus }) => onStatus(playStatus)}
            onVideoProgressCallback={({ currentTime, duration }) =>
              StudyProgressUploader.onVideoProgressChange(chapterId, currentTime, duration)
            }
          />
        )}
      </LoadDataContainerView>
    </View>
  );
}

/**
 * The box sets no size: the page gives it through `styles`, which comes later and can also replace
 * the black.
 */
const styles = StyleSheet.create({ box: { backgroundColor: 'black' }, video: { flex: 1 } });
