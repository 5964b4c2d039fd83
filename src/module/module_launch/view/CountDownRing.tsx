/*
 * Draws a round timer: a number in the middle of a ring that shrinks with `percent`. The ring is
 * an SVG text, built anew on every draw and laid over the whole box.
 */
import { StyleSheet, SvgXml, Text } from '@common/ui';
import { View } from 'react-native';

const SIZE = 46;
const WIDTH = 2.5;
/**
 * Half of the stroke lies outside the radius, so (46 - 2.5) / 2 = 21.75 lets it end exactly at the
 * edge, at 23.
 */
const RADIUS = (SIZE - WIDTH) / 2;
/**
 * The whole way round, about 136.7. At 50 percent the dash is half of it, and the gap of a full
 * length hides the rest.
 */
const LENGTH = 2 * Math.PI * RADIUS;

/** What is left of the ring, from the top on. */
const ring = (percent: number) => `
  <svg viewBox="0 0 ${SIZE} ${SIZE}">
    <circle cx="${SIZE / 2}" cy="${SIZE / 2}" r="${RADIUS}" fill="none"
      stroke="${globalColors.mainColor}" stroke-width="${WIDTH}" stroke-dasharray="${(LENGTH * percent) / 100} ${LENGTH}"
      transform="rotate(-90 ${SIZE / 2} ${SIZE / 2})" />
  </svg>`;

export const CountDownRing = ({ seconds, percent }: { seconds: number; percent: number }) => (
  <View accessible accessibilityRole="timer" style={styles.box}>
    <View style={StyleSheet.absoluteFill}>
      <SvgXml xml={ring(percent)} width="100%" height="100%" />
    </View>
    <Text style={styles.number}>{seconds}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  number: { fontSize: 16, color: 'white' },
});
