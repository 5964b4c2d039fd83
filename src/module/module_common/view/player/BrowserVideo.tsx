import { QVNVideoPlayStatusEnum as Status } from '@common/enum/PlayEnums';
import { useImperativeHandle, useRef } from 'react';
import { InAppOnly } from './InAppOnly';
import type { RCTVideoProps } from './RCTVideo';

/** A film in the browser's own player, which has full screen and speed in its menu. It takes the phone's commands. */
export function BrowserVideo({ ref, address, needDefaultUi = true, ...events }: RCTVideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  const start = useRef(0);

  useImperativeHandle(ref, () => {
    // Browsers start no film before the user has touched the page; then the play button waits for him.
    const play = () => void video.current?.play().catch(() => undefined);
    const pause = () => video.current?.pause();
    const seekTo = (seconds: string | number) => {
      start.current = Number(seconds);
      if (video.current?.duration) video.current.currentTime = start.current;
    };
    return {
      setupOnlineVideoWithId(_id: string, _token: string, _name: string, _number: string, position: number) {
        seekTo(position);
        play();
      },
      seekTo,
      startPlay: play,
      continuePlay: play,
      pausePlay: pause,
      stopPlay: pause,
      restartPlay() {
        seekTo(0);
        play();
      },
      reloadPlay() {
        start.current = video.current?.currentTime ?? 0;
        video.current?.load();
        play();
      },
    };
  }, []);

  if (!address) return <InAppOnly />;
  const tell = (playStatus: Status) => () => events.onVideoStatusCallback?.({ nativeEvent: { playStatus } });
  return (
    // biome-ignore lint/a11y/useMediaCaption: the school has no captions
    <video
      ref={video}
      src={address}
      controls={needDefaultUi}
      controlsList="nodownload"
      playsInline
      style={{ width: '100%', height: '100%', backgroundColor: 'black' }}
      onLoadStart={tell(Status.QVNVideoPlayStatusLoading)}
      onLoadedMetadata={({ currentTarget: film }) => {
        // A lesson watched to its end begins anew.
        if (start.current < Math.floor(film.duration)) film.currentTime = start.current;
        tell(Status.QVNVideoPlayStatusReady)();
      }}
      onPlaying={tell(Status.QVNVideoPlayStatusPlaying)}
      onWaiting={tell(Status.QVNVideoPlayStatusStalled)}
      onPause={({ currentTarget }) => currentTarget.ended || tell(Status.QVNVideoPlayStatusPaused)()}
      onEnded={tell(Status.QVNVideoPlayStatusReachEnd)}
      onError={tell(Status.QVNVideoPlayStatusFailed)}
      onTimeUpdate={({ currentTarget: { currentTime, duration } }) =>
        events.onVideoProgressCallback?.({
          nativeEvent: { currentTime: Math.floor(currentTime), duration: Math.floor(duration) },
        })
      }
    />
  );
}
