import { adapterSize } from '@common/style/ScaledStyleSheet';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

interface DriftingProps {
  /** Milliseconds from the column's right to its left. With another pace it begins anew. */
  lap: number;
  children: ReactNode;
}

/** Crosses the campaign's column again and again. */
export function Drifting({ lap, children }: DriftingProps) {
  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => {
    place.setValue(0);
    const crossing = { toValue: 1, duration: lap, easing: Easing.linear, isInteraction: false, useNativeDriver: true };
    const laps = Animated.loop(Animated.timing(place, crossing));
    laps.start();
    return () => laps.stop();
  }, [lap, place]);
  const width = adapterSize(375);
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [width, -width] });
  return <Animated.View style={{ transform: [{ translateX }] }}>{children}</Animated.View>;
}
