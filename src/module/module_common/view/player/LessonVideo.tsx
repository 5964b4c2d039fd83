import { CommonApi } from '@common/api/CommonApi';
import { warn } from '@common/helper/warn';
import { isBrowser } from '@common/style/device';
import { StyleSheet } from '@common/ui';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef } from 'react';

interface LessonVideoProps {
  address: string;
  chapterId: number;
  /** Where the student stopped, in seconds. */
  startAt: number;
  onFail(): void;
}

const REPORT_INTERVAL = 60_000;

/** Plays on from where the student stopped, and tells the school how far and how long it was watched. */
export function LessonVideo({ address, chapterId, startAt, onFail }: LessonVideoProps) {
  const player = useVideoPlayer(address);
  const fail = useRef(onFail);
  fail.current = onFail;

  useEffect(() => {
    let playingSince = 0;
    const report = () => {
      if (!playingSince || !globalStore.accountStore.isLogin) return;
      const watched = (performance.now() - playingSince) / 1000;
      playingSince = performance.now();
      CommonApi.rememberVedioTime({
        chapter_id: chapterId,
        time: Math.floor(player.currentTime),
        current_time: watched,
      }).catch(warn('the time watched was not saved'));
    };

    let isReady = false;
    const listeners = [
      player.addListener('statusChange', ({ status }) => {
        if (status === 'error') fail.current();
        if (status !== 'readyToPlay' || isReady) return;
        isReady = true;
        // A lesson watched to its end begins anew.
        if (startAt < Math.floor(player.duration)) player.currentTime = startAt;
        // Browsers start no film before the user has touched the page.
        if (!isBrowser || navigator.userActivation?.hasBeenActive) player.play();
      }),
      player.addListener('playingChange', ({ isPlaying }) => {
        report();
        playingSince = isPlaying ? performance.now() : 0;
      }),
    ];
    const timer = setInterval(report, REPORT_INTERVAL);
    return () => {
      report();
      clearInterval(timer);
      for (const listener of listeners) listener.remove();
    };
  }, [player, chapterId, startAt]);

  return (
    <VideoView
      player={player}
      style={styles.video}
      contentFit="contain"
      playsInline
      fullscreenOptions={{ enable: true }}
    />
  );
}

const styles = StyleSheet.create({ video: { width: '100%', aspectRatio: 16 / 9, backgroundColor: 'black' } });
