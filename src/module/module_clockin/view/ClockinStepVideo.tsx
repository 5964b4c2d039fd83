/*
 * Fetches a token for the video, mounts the player once there is one, and calls `update` for each
 * full second of play. The player's events switch `isPlaying`, and an effect runs the interval
 * only while that is true.
 */
import { useEffectEvent } from '@common/helper/page/useEffectEvent';
import { StyleSheet } from '@common/ui';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { Player, Unplayable } from '@common/view/player/Player';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ClockinApi } from '../api/ClockinApi';

interface ClockinStepVideoProps {
  videoId: number;
  /** Another second was watched. */
  update(): void;
}

/** The video of a step, and how long it is watched. */
export function ClockinStepVideo({ videoId, update }: ClockinStepVideoProps) {
  const [token, setToken] = useState('');
  const [isPlaying, setPlaying] = useState(false);
  // Callers may pass a new function at every render. As `count` is no dependency of the effect,
  // such a render does not restart the interval and lose the second under way.
  const count = useEffectEvent(update);
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => count(), 1000);
    // Runs on pause, at the end and on unmount. A started second is dropped: 2.5 seconds of play
    // count as 2.
    return () => clearInterval(timer);
  }, [isPlaying]);
  return (
    <View style={styles.video}>
      <LoadDataContainerView
        loadsOnce
        errorView={Unplayable}
        onFetch={() => ClockinApi.getVideoToken(videoId)}
        onLoadSuccess={(reply) => setToken(reply?.token ?? '')}
      >
        {token !== '' && (
          <Player
            videoId={videoId}
            token={token}
            styles={styles.video}
            onPlay={() => setPlaying(true)}
            onPause={() => setPlaying(false)}
            onEnded={() => setPlaying(false)}
          />
        )}
      </LoadDataContainerView>
    </View>
  );
}

const styles = StyleSheet.create({ video: { height: 190 } });
