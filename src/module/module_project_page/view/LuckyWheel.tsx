import { Picture, StyleSheet, SvgXml, Text } from '@common/ui';
import { glide } from '@common/ui/motion';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import type { Prize } from '../api/LuckApi';
import type { Lottery } from '../store/LuckStore';
import { PictureButton } from './CampaignPicture';

interface LuckyWheelProps {
  prizes: Prize[];
  /** Its width and height, in points. */
  size: number;
  /** The button in the middle was pressed; the wheel waits for `play`. */
  onStart(): void;
  /** It rests on the prize that it was told. */
  onEnd(): void;
  ref: Ref<Lottery>;
}

/** More turns than anybody waits for. */
const ENDLESS = 1000;
/** Milliseconds for a turn, and for coming to rest. */
const TURN = 500;
const SLOWING = 2500;

/** The ground of the prizes, the first one at the top. */
function sectors(count: number) {
  const edge = (index: number) => {
    const angle = ((index - 0.5) / count) * 2 * Math.PI;
    return `${50 + 50 * Math.sin(angle)} ${50 - 50 * Math.cos(angle)}`;
  };
  const paths = Array.from({ length: count }, (_, index) => {
    const color = index % 2 ? '#F5B069' : '#ffd099';
    return `<path fill="${color}" d="M50 50L${edge(index)}A50 50 0 0 1 ${edge(index + 1)}Z"/>`;
  });
  return `<svg viewBox="0 0 100 100"><circle cx="50" cy="50" r="50" fill="#ffd099"/>${paths.join('')}</svg>`;
}

/** A wheel of fortune. What is at the top when it rests, is won. */
export function LuckyWheel({ prizes, size, onStart, onEnd, ref }: LuckyWheelProps) {
  const turns = useRef(new Animated.Value(0)).current;
  const [isRunning, setRunning] = useState(false);
  const count = prizes.length;

  const spin = (toValue: number, duration: number, easing: (progress: number) => number) =>
    glide(turns, { toValue, duration, easing });

  useImperativeHandle(ref, () => ({
    play() {
      setRunning(true);
      turns.stopAnimation((now) => spin(now + ENDLESS, ENDLESS * TURN, Easing.linear).start());
    },
    stop(place) {
      turns.stopAnimation((now) => {
        // Without a prize it rests on the line between two.
        const rest = -(place ?? 0.5) / Math.max(count, 1);
        spin(Math.ceil(now) + 3 + rest, SLOWING, Easing.out(Easing.quad)).start(({ finished }) => {
          setRunning(false);
          if (finished && place !== undefined) onEnd();
        });
      });
    },
  }));

  const rotate = turns.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View style={{ width: size, height: size }}>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ rotate }] }]}>
        <SvgXml xml={sectors(count)} width={size} height={size} />
        {prizes.map(({ price_name, price_image }, index) => (
          <View
            key={index}
            style={[StyleSheet.absoluteFill, styles.prize, { transform: [{ rotate: `${(index / count) * 360}deg` }] }]}
          >
            <Text numberOfLines={1} style={[styles.name, { marginTop: size * 0.06, maxWidth: size * 0.32 }]}>
              {price_name}
            </Text>
            <Picture source={{ uri: price_image }} style={{ width: size * 0.12, height: size * 0.12, marginTop: 4 }} />
          </View>
        ))}
      </Animated.View>
      <PictureButton
        source={globalImages.module_Project_LuckyIn}
        name="开始抽奖"
        style={[styles.start, { width: size * 0.3, left: size * 0.35 }]}
        onPress={() => !isRunning && onStart()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  prize: { alignItems: 'center' },
  name: { fontSize: 10, color: '#a70c1b' },
  // The needle stands out above the round part.
  start: { position: 'absolute', top: '31%' },
});
